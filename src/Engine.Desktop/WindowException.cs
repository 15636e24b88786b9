namespace Engine.Desktop;

/// <summary>The game cannot be shown on this machine. The message tells the player why.</summary>
public sealed class WindowException(string message) : Exception(message);
