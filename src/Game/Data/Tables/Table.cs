using System.Collections.Concurrent;
using System.Text.Json;

namespace Game.Data.Tables;

/// <summary>One configuration table as this application knows it.</summary>
/// <param name="needsAllRows">Whether the program looks up rows that it knows by name, such as its tanks, and so cannot miss one.</param>
sealed class Table<TKey, TRow>(string name, bool needsAllRows = false) : ITable where TKey : notnull where TRow : class
{
    /// <summary>What comes with the game never changes: all applications share it.</summary>
    static readonly ConcurrentDictionary<string, IReadOnlyDictionary<TKey, TRow>> Authored = new();

    public string Name => name;
    public IReadOnlyDictionary<TKey, TRow> Rows { get; private set; } = new OrderedDictionary<TKey, TRow>();

    public void UseAuthored() => Rows = AuthoredRows();

    public void UseStored(string json)
    {
        var rows = Parse(json);
        if (needsAllRows)
            foreach (var (key, row) in AuthoredRows())
                rows.TryAdd(key, row);
        Rows = rows;
    }

    public void Replace(string json) => Rows = Parse(json);

    IReadOnlyDictionary<TKey, TRow> AuthoredRows() => Authored.GetOrAdd(name, _ => Resources.Read(TableReader.Folder + name, Parse));

    static OrderedDictionary<TKey, TRow> Parse(string json)
    {
        var rows = JsonSerializer.Deserialize<OrderedDictionary<TKey, TRow>>(json) ?? throw new JsonException("The table is null.");
        return rows.Values.Contains(null!) ? throw new JsonException("A row is null.") : rows;
    }
}
