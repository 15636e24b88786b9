namespace Game.Data.Battles;

/// <summary>A kind of shell that a player has taken along, and how far he has improved it.</summary>
public record struct ShellDataStruct(int shell_id, int shell_level);
