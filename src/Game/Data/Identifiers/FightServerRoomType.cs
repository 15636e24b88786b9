namespace Game.Data.Identifiers;

/// <summary>What a battle server's room is for.</summary>
public enum FightServerRoomType { Normal = 0, FightWithBots = 10, CasualMode = 11, IsolatedMode = 12, Customize = 20, PVE = 30 }
