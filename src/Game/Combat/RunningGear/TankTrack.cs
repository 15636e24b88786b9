namespace Game.Combat.RunningGear;

/// <summary>Rolls a track, and turns the wheels that go with it, as its tank drives. It lies on the track's part of the model.</summary>
public sealed class TankTrack : BaseBehaviour
{
    /// <summary>Seven links, in metres.</summary>
    internal const float TextureLength = 0.903f;

    RollingLinks? links;
    NetTankBody? tankBody;
    Vector3 lastPos;
    bool moveFoward = true;

    /// <summary>The way after which a track looks the same again, in metres: longer than its links are long, and they seem to slip.</summary>
    public float trackTextureLength { get; init; } = TextureLength;

    public TankWheelsGroup[] wheelGroups { get; init; } = [];

    /// <summary>Whether it rolls at all. Tanks that change their shape lift their tracks.</summary>
    public bool EnableTrack { get; set; } = true;

    /// <summary>Whether it goes by the way that it has really come, and not by the speed of the tank: for tanks that are carried or pulled.</summary>
    public bool AutoCalculateDis { get; set; }

    /// <param name="moveDis">Metres; below 0 it rolls backwards.</param>
    public void UpdateTankTrackByMoveDis(float moveDis)
    {
        links?.Roll(moveDis * TextureLength / trackTextureLength);
        foreach (var group in wheelGroups)
            group.UpdateRotate(moveDis);
    }

    public override void MLateUpdate()
    {
        if (!EnableTrack || tankBody.Alive() is not { IsMoving: true } tank)
            return;
        var way = Object.Position - lastPos;
        lastPos += way;
        UpdateTankTrackByMoveDis(!AutoCalculateDis ? Math.Abs(tank.EndSpeed) * Time.Delta * (moveFoward ? 1 : -1)
            : way.Length() * (Vector3.Dot(way, tank.Object.Forward) < 0 ? -1 : 1));
    }

    protected override void OnEnable()
    {
        tankBody ??= Object.FindAbove<NetTankBody>();
        lastPos = Object.Position;
    }

    protected override void OnStart()
    {
        IsEnabled = Config.activateFX;
        if (Object.Find<ModelView>() is { } view && RollingLinks.CanRoll(view))
            links = new(view);
        tankBody?.onMove += Note;
    }

    protected override void OnDestroy() => tankBody?.onMove -= Note;

    void Note(Vector2 dir, bool forward) => moveFoward = forward;
}
