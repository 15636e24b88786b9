namespace Game.Devices.Belts;

/// <summary>Finds out whether a belt is a corner, and lays it round then.</summary>
sealed class BeltCourse : Component, ITriggerListener
{
    Conveyor belt = null!;

    /// <summary>Makes the belt that fits.</summary>
    public required Func<ConveyorType, SceneObject> Lay { get; init; }

    /// <summary>Tells whether another belt leads here that runs in a direction of the world. Unless given, it looks round in the scene.</summary>
    public Func<Vector3, bool>? LeadsHere { get; set; }

    protected override void OnStart()
    {
        var type = TypeFor(Object, LeadsHere ?? FindNeighbours());
        if (type != ConveyorType.moveRight)
            Replace(Object, Lay(type));
        belt = Object.Part("belt").Get<Conveyor>();
    }

    /// <summary>How it runs there.</summary>
    /// <param name="leadsHere">As <see cref="LeadsHere"/>.</param>
    public static ConveyorType TypeFor(SceneObject place, Func<Vector3, bool> leadsHere) =>
        leadsHere(place.Forward) ? ConveyorType.moveRight : leadsHere(place.Right) ? ConveyorType.turnLeft : leadsHere(-place.Right) ? ConveyorType.turnRight : ConveyorType.moveRight;

    public static void Replace(SceneObject place, SceneObject belt)
    {
        place.Part("belt").DestroyNow();
        place.Add(belt);
    }

    Func<Vector3, bool> FindNeighbours()
    {
        var others = Scene.FindAll<BeltCourse>();
        return way => others.Any(other => Vector3.Distance(other.Object.Position + other.Object.Forward * BeltModel.Size, Object.Position) < 0.5f && Vector3.Dot(other.Object.Forward, way) > 0.9f);
    }

    void ITriggerListener.OnTriggerStay(Collider other) => (belt as ITriggerListener)?.OnTriggerStay(other);
}
