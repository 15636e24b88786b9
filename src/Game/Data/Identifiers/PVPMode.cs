namespace Game.Data.Identifiers;

/// <summary>The rules of an online battle, with the numbers of <see cref="GamePlayModeType"/>.</summary>
public enum PVPMode { ChaosFight, TeamFight, Occupied }
