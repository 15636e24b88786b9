namespace GameServer.Stores;

/// <summary>Another game server keeps its accounts there already, such as that of a player's first game.</summary>
sealed class FolderInUseException(string path, Exception reason) : IOException($"Another game server uses {path}. If it is that of your own game, close the game first.", reason);
