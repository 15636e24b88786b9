namespace Game.Combat.Cooldowns;

/// <summary>Forbids a gun or a skill until it is taken off.</summary>
public sealed class NegativeCDBuffer : BaseCDBuffer;
