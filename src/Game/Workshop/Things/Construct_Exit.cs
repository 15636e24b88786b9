using Game.Combat;
using Game.Workshop.Guards;

namespace Game.Workshop.Things;

/// <summary>A way out of a map, for who has left no enemy behind.</summary>
public sealed class Construct_Exit : ConstructObject
{
    /// <summary>Metres from the middle of its top, on each axis. Who leans on the bar is there, too.</summary>
    const float tolarance = 0.8f;

    /// <summary>Seconds between two looks.</summary>
    const float Interval = 0.2f;

    float f;
    bool isWatching, alertShowed;

    /// <summary>The one that was reached last.</summary>
    [field: ThreadStatic] public static Construct_Exit? current { get => field.Alive(); private set; }

    /// <summary>The player leaves through <see cref="current"/>.</summary>
    [field: ThreadStatic] public static event Action? onTankEnterExit;

    public required ExitBar Bar { get; init; }

    /// <summary>The mat, with the bar before its right side: there one leaves.</summary>
    public required SceneObject Way { get; init; }

    /// <summary>The map's tanks, but for the wrecks: they let him out.</summary>
    public int EnemiesLeft => MyRoot.Things.OfType<Construct_Tank>().Count(static tank => !tank.IsBeaten);

    public bool AllEnemyTankDead() => EnemiesLeft == 0;

    /// <summary>How a bridge lies that leads away from here: over the nearest edge of the map, and not across it.</summary>
    public Quaternion ExitBridgeShouldRotation()
    {
        var (map, bound) = (MyRoot.Object, MyRoot.boundXZ);
        return Space.Look(pos.x == bound.x - 1 ? map.Forward : pos.z == 0 ? map.Right : pos.z == bound.z - 1 ? -map.Right : pos.x == 0 ? -map.Forward : map.Forward);
    }

    public override void OnPutInScene()
    {
        base.OnPutInScene();
        (isWatching, alertShowed) = (true, false);
        Turn();
        Bar.Guard(this);
    }

    /// <summary>In the editor, the edge of the map may move away from it.</summary>
    public override void OnMapChanged() => Turn();

    /// <summary>It leads off the map, and its counter looks to the player, however the map lies.</summary>
    void Turn() => (Way.Rotation, Bar.Counter.Rotation) = (ExitBridgeShouldRotation(), Quaternion.Identity);

    protected override void OnUpdate()
    {
        if (!isWatching || (f += Time.Delta) < Interval)
            return;
        f = 0;
        if (BaseCampObject.localCampObject is not BaseLifeObject { hp: > 0 } player || !IsHere(player.Object.Position))
            return;
        if (AllEnemyTankDead())
        {
            (current, isWatching) = (this, false);
            onTankEnterExit.Tell();
        }
        else if (!alertShowed)
        {
            alertShowed = true;
            Run(ReadInPeace.Show(Localization.Get("destroy_all_enemies_to_open_exit"), isBrief: true));
        }
    }

    bool IsHere(Vector3 place)
    {
        var way = Vector3.Abs(place - Object.Position - new Vector3(0, CMapCommon.RECT_HEIGHT, 0));
        return way.Y < tolarance && (MathF.Max(way.X, way.Z) < tolarance || Bar.IsTouchedFrom(place));
    }
}
