/*
 * Bobs, turns and scales its object by overwriting its local transform in every update, so
 * whatever else sets those values is lost; only the height found at creation survives, as the
 * middle of the bobbing.
 */
namespace Game.Devices;

/// <summary>Turns slowly, up and down. It comes with a bounce.</summary>
public sealed class Hovering : Component
{
    /// <summary>
    /// Radians per second: one bob takes 2π / 2.2, about 2.9 seconds.
    /// </summary>
    const float Pace = 2.2f;

    Spring size = new(180, 11);
    float height, seconds;

    public float DegreesPerSecond { get; init; } = 70;

    /// <summary>Metres.</summary>
    public float Height { get; init; } = 0.18f;

    protected override void OnCreate() => height = Object.LocalPosition.Y;

    protected override void OnEnable()
    {
        size.Jump(0.2f);
        Object.LocalScale = new(0.2f);
    }

    protected override void OnUpdate()
    {
        seconds += Time.Delta;
        size.Follow(1, Time.Delta);
        Object.LocalScale = new(size.Value);
        Object.LocalPosition = Object.LocalPosition with { Y = height + Height * MathF.Sin(seconds * Pace) };
        Object.LocalRotation = Space.Turn(0, seconds * DegreesPerSecond);
    }
}
