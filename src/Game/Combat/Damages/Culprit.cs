namespace Game.Combat.Damages;

/// <summary>Something that can end a tank and is none itself.</summary>
public sealed class Culprit : Component
{
    /// <summary>The key of what the player is told then.</summary>
    [TextKey] public required string Words { get; init; }
}
