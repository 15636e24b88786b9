namespace Game.Battle.Modes;

/// <summary>Everybody against everybody, to warm up while a battle waits for its players.</summary>
public sealed class TempChaosFightMode : ChaosFightMode;
