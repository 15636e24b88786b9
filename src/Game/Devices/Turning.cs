namespace Game.Devices;

/// <summary>Turns about its own upright axis.</summary>
sealed class Turning : Component
{
    public float DegreesPerSecond { get; init; } = 30;

    protected override void OnUpdate() => Object.LocalRotation *= Space.Turn(0, DegreesPerSecond * Time.Delta);
}
