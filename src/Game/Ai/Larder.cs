namespace Game.Ai;

/// <summary>What there is to steal in a scene, and to nibble at, which is where this lies: a <see cref="Minds.Thief"/> knows it.</summary>
public sealed class Larder : Component
{
    /// <summary>Where something lies that it wants. Null if there is nothing, or if it has that already.</summary>
    public Vector3? Loot { get; set; }

    /// <summary>Where it stands when it nibbles at the cheese.</summary>
    public required Vector3 Cheese { get; init; }
}
