namespace Game.Data.Identifiers;

/// <summary>What has happened to an entry of a leaderboard.</summary>
public enum RankUpdateAction { None, Update, Add, Remove }
