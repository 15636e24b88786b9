namespace Game.Data.Identifiers;

/// <summary>The leaderboards.</summary>
public enum RankType { Honor, Tank, Shell }
