namespace Game.Framework.Logging;

/// <summary>How much of the log is written: each level brings those above it too. The names stand in its lines.</summary>
public enum LogLevel { None, Error, warning, Module, Detail, Test }
