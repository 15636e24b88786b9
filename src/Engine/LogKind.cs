namespace Engine;

/// <summary>How grave a line of the log is.</summary>
public enum LogKind : byte { Info, Warning, Error, Exception }
