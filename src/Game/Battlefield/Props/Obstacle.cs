namespace Game.Battlefield.Props;

/// <summary>Makes a thing solid that never moves. The computer's drivers know that they have to go round it.</summary>
public sealed class Obstacle : Component
{
    /// <summary>How far it reaches into the ground, in metres: a flat tank would be pressed under it otherwise.</summary>
    const float Root = 2;

    /// <summary>How high it is, in metres, if only tanks meet it: nobody sees it then, and nobody is to land on top of it.</summary>
    public const float Sky = 25;

    /// <summary>One has gone, and there is a new way; or one has come, and an old way is closed.</summary>
    [field: ThreadStatic] public static event Action? Changed;

    /// <summary>Of the box that stands on the ground, in metres. How high it is doesn't matter where only tanks meet it.</summary>
    public required Vector3 Size { get; init; }

    /// <summary>0 lets go whoever drives along it.</summary>
    public float Friction { get; init; } = 0.6f;

    /// <summary>Whether it stands in the way just now. Drivers go round its place in any case: it may come back.</summary>
    public bool IsThere
    {
        get;
        set
        {
            field = value;
            box?.IsEnabled = value;
        }
    } = true;

    Collider? box;

    /// <summary>How far a place is from its nearest side, in metres.</summary>
    public float WayFrom(Vector3 place) => box is { Bounds: var bounds } ? Vector3.Distance(Vector3.Clamp(place, bounds.Min, bounds.Max), place) : float.MaxValue;

    /// <summary>It has broken down: from now on there is a way.</summary>
    public void Vanish()
    {
        box?.IsEnabled = false;
        Object.Remove(this);
    }

    protected override void OnCreate()
    {
        var height = Object.Layer == Layer.TankBigBound ? Sky : Size.Y;
        box = Object.Add(new BoxCollider { Size = Size with { Y = height + Root }, Center = new(0, (height - Root) / 2, 0), Friction = Friction, IsEnabled = IsThere });
        Changed.Tell();
    }

    /// <summary>It may go with all that it belongs to.</summary>
    protected override void OnDestroy() => Changed.Tell();
}
