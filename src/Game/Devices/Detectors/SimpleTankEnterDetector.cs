using Game.Combat;

namespace Game.Devices.Detectors;

/// <summary>A region that knows whether the player's own tank is in it.</summary>
public class SimpleTankEnterDetector : VComponent
{
    /// <summary>How far a tank may hover above the region and still be in it, as a share of its height.</summary>
    const float Headroom = 0.52f;

    bool activated, tankEntered;

    /// <summary>The player's tank has come (true), or gone.</summary>
    public event Action<bool>? onTankEnterEvent;

    /// <summary>The box of one metre on this object is the region; its own object, unless given.</summary>
    public SceneObject? regionBox { get; set; }

    /// <summary>Or a box round this object that never turns, so long, in metres.</summary>
    public Vector3? simpleBound { get; init; }

    /// <summary>Whether it tells of every change, or only of the first.</summary>
    protected virtual bool ActivateMultiTimes => true;

    protected virtual void OnTankEnter(bool enter) => onTankEnterEvent.Tell(enter);

    protected override void OnCreate() => regionBox ??= Object;

    protected override void OnUpdate()
    {
        if (activated && !ActivateMultiTimes || BaseCampObject.localCampObject is not { } player || IsInside(player.Object.Position) == tankEntered)
            return;
        (activated, tankEntered) = (true, !tankEntered);
        OnTankEnter(tankEntered);
    }

    bool IsInside(Vector3 place)
    {
        if (simpleBound is { } size)
        {
            var way = Vector3.Abs(place - Object.Position);
            return way.X <= size.X / 2 && way.Y <= size.Y / 2 && way.Z <= size.Z / 2;
        }
        var inBox = Vector3.Abs(regionBox!.PointToLocal(place));
        return inBox.X < 0.5f && inBox.Z < 0.5f && inBox.Y < Headroom;
    }
}
