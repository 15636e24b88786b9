using Game.Combat.Surroundings;

namespace Game.Devices.Tides;

/// <summary>Carries what floats round and round in a tub, along its walls. The tub lies around the middle of its object.</summary>
public sealed class Current : VComponent
{
    /// <summary>Of the tub, in metres.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>How fast the water runs along the longer walls, in metres per second.</summary>
    public float Speed { get; init; } = 1.4f;

    BaseWaterSurface Surface => field ??= Object.Get<BaseWaterSurface>();

    protected override void OnFixedUpdate()
    {
        foreach (var floater in Surface.floatObjects)
            if (floater is { IsDestroyed: false, inWater: true } && floater.Object.Find<Body>() is { } body)
                body.Accelerate(FlowAt(Object.PointToLocal(floater.Object.Position)) * body.Drag);
    }

    /// <summary>Metres per second: the lines on which the water runs are closed, and none of them meets a wall.</summary>
    Vector3 FlowAt(Vector3 place)
    {
        var (x, z) = (place.X / Size.X * 2, place.Z / Size.Y * 2);
        return Speed * new Vector3(z * (1 - x * x), 0, -x * (1 - z * z) * Size.Y / Size.X);
    }
}
