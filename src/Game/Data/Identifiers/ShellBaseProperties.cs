namespace Game.Data.Identifiers;

/// <summary>What a player has of a shell.</summary>
public enum ShellBaseProperties
{
    ShellLevel,
    ShellFragCount,
}
