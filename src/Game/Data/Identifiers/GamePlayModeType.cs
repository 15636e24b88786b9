namespace Game.Data.Identifiers;

/// <summary>The rules of a battle.</summary>
public enum GamePlayModeType { ChaosFight = 0, TeamFight = 1, Occupied = 2, StandAlone = 3, PVE = 4, Training = 100 }
