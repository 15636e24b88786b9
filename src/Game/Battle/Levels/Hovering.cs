/*
 * Bobs and spins its object, computing both from the seconds passed, so no error builds up from
 * frame to frame.
 */
namespace Game.Battle.Levels;

/// <summary>Turns slowly, up and down.</summary>
sealed class Hovering : Component
{
    const float DegreesPerSecond = 70, Height = 0.18f, Pace = 2.2f;

    float height, seconds;

    protected override void OnCreate() => height = Object.LocalPosition.Y;

    protected override void OnUpdate()
    {
        seconds += Time.Delta;
        // Only Y is replaced; it swings 0.18 around the height found at creation.
        Object.LocalPosition = Object.LocalPosition with { Y = height + Height * MathF.Sin(seconds * Pace) };
        Object.LocalRotation = Space.Turn(0, seconds * DegreesPerSecond);
    }
}
