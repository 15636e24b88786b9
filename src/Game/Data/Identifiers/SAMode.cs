namespace Game.Data.Identifiers;

/// <summary>What a single-player map of the workshop asks for.</summary>
public enum SAMode { Battle, Puzzle, Parkour, Casual }
