namespace Game.Data.Identifiers;

/// <summary>What players report of others.</summary>
public enum ReportType { HangUp = 1, UseScript = 2, Negative = 3 }
