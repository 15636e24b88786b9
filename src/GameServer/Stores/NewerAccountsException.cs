namespace GameServer.Stores;

/// <summary>A newer version has kept its accounts there. They stay as they are, and it opens them.</summary>
public sealed class NewerAccountsException(string path) :
    IOException($"A newer version of the game has made {path}. That one opens it, and all accounts in it are safe.");
