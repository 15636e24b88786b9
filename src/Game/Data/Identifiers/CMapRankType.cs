namespace Game.Data.Identifiers;

/// <summary>The lists of workshop maps.</summary>
public enum CMapRankType { NewMap, RandomHighScore, MostPlayed }
