namespace Game.Data.Identifiers;

/// <summary>What a map of the workshop is built for.</summary>
public enum CMapGameMode { SinglePlay, PVE, PVP }
