namespace Engine.Storage;

/// <summary>What the player's machine remembers between two starts.</summary>
public static class Preferences;
