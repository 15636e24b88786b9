namespace Game.Ai;

/// <summary>What there is to steal and to nibble at in a scene: a <see cref="Minds.Thief"/> knows it.</summary>
public sealed class Larder : Component
{
    /// <summary>Where it fetches its loot at first.</summary>
    public required Vector3 Loot { get; init; }

    /// <summary>Where it stands when it nibbles at the cheese.</summary>
    public required Vector3 Cheese { get; init; }
}
