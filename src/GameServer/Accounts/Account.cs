namespace GameServer.Accounts;

/// <summary>What is kept of a player.</summary>
/// <param name="Data">His own columns, and his things under the names of their tables, as in content/1Data/PLAYER_DATA.json.</param>
/// <param name="Password">A hash: see <see cref="Passwords"/>.</param>
/// <param name="HasIdentity">Whether he can also log in with the account of a store.</param>
sealed record Account(int Id, JsonValue Data, byte[] Password, bool HasIdentity);
