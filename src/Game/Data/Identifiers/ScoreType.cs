namespace Game.Data.Identifiers;

/// <summary>What a tank's score counts: the tanks it has destroyed, or the seconds it has held control points.</summary>
public enum ScoreType { KillCount, OccupiedTime }
