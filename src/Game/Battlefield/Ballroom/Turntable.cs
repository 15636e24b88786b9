using Game.Battlefield.Props;

namespace Game.Battlefield.Ballroom;

/// <summary>Turns the ball, and all light that comes from it.</summary>
sealed class Turntable : Component
{
    public const float DegreesPerSecond = 12;

    public required SceneObject Turning { get; init; }

    /// <summary>The beams burn nobody any more. The little lights go on.</summary>
    public void PutOut()
    {
        foreach (var beam in Turning.FindAllBelow<BunkerTurret>())
        {
            beam.turret?.CloseLasers();
            beam.Object.Parent!.SetActive(false);
        }
    }

    protected override void OnUpdate() => Turning.LocalRotation *= Space.Turn(0, DegreesPerSecond * Time.Delta);
}
