namespace Game.Data.Identifiers;

/// <summary>What a room for matchmaking is for.</summary>
public enum MatchTeamType { Single = 0, Team = 10, Customize = 20 }
