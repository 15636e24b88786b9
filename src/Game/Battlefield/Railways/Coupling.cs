using Game.Combat;

namespace Game.Battlefield.Railways;

/// <summary>Shows what holds a car to the one before it, as long as both are where they belong.</summary>
sealed class Coupling : VComponent
{
    /// <summary>Metres: the longest that it can be, and its height above the rails.</summary>
    const float Longest = 1.7f, Height = 0.36f;

    Rails? rails;
    BaseTankBody? car;

    /// <summary>A bar of a metre along its forward.</summary>
    public required SceneObject Look { get; init; }

    /// <summary>Metres from the middle of the car to its bow, and from that of the next one to its tail.</summary>
    public required float Bow { get; init; }

    /// <inheritdoc cref="Bow"/>
    public required float Tail { get; init; }

    protected override void OnStart() => (rails, car) = (Scene.Find<Rails>(), Object.Get<BaseTankBody>());

    protected override void OnLateUpdate()
    {
        var next = car is { hp: > 0 } ? rails?.CarBefore(car) : null;
        var from = Object.Position + Object.Forward * Bow + new Vector3(0, Height, 0);
        var to = next == null ? default : next.Object.Position - next.Object.Forward * Tail + new Vector3(0, Height, 0);
        Look.SetActive(next != null && Vector3.Distance(from, to) < Longest);
        if (!Look.IsActive)
            return;
        Look.Position = (from + to) / 2;
        Look.Rotation = Space.Look(to - from, Vector3.UnitY);
        Look.LocalScale = new(1, 1, Vector3.Distance(from, to) + 0.3f);
    }
}
