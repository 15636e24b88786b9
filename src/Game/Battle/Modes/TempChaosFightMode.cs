namespace Game.Battle.Modes;

/// <summary>The same while a battle waits for its players.</summary>
public sealed class TempChaosFightMode : ChaosFightMode;
