namespace Game.Data.Tables;

/// <summary>
/// A configuration table of any kind of row. A text that is no such table is a <see cref="System.Text.Json.JsonException"/> and changes nothing.
/// </summary>
interface ITable
{
    string Name { get; }

    /// <summary>Takes the rows that come with the game.</summary>
    void UseAuthored();

    /// <summary>Takes the rows that the game server sends, or once sent. The game keeps those of its own that it cannot miss.</summary>
    void UseStored(string json);

    /// <summary>Takes these rows and no others.</summary>
    void Replace(string json);
}
