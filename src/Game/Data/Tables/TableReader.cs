using System.Text.Json;

namespace Game.Data.Tables;

/// <summary>
/// The designers' tables: tanks, shells, prices, rewards. They come with the game, in <c>content/Tables</c>; the game server may send newer ones,
/// which are then used at once and kept for later starts.
/// </summary>
public static partial class TableReader
{
    internal const string Folder = "Tables/";

    const string StoredText = "TABLE_", StoredHash = "TABLE_MD5_";

    [ThreadStatic] static TableSet? tables;

    static TableSet Tables
    {
        get
        {
            if (tables == null)
                InitAllTable();
            return tables!;
        }
    }

    public static ConfigTableData DefaultConfig => ConfigTable[0];
    public static GameConfigTableData DefaultGameConfig => GameConfigTable[0];

    /// <summary>All tables that come with the game.</summary>
    public static string[] Names => Resources.Read(Folder + "TableList", static text => JsonValue.Parse(text).To<string[]>());

    /// <summary>Loads every table anew. The first one who asks for a table has it done.</summary>
    public static void InitAllTable()
    {
        tables ??= new();
        foreach (var table in tables.All)
            Load(table);
    }

    /// <summary>Has another thread read what comes with the game, while the window opens: the first look into a table takes a tenth of a second.</summary>
    /// <returns>Fails if one is missing or damaged, and names it.</returns>
    public static Task ReadAhead() => Task.Run(() =>
    {
        _ = Names;
        foreach (var table in new TableSet().All)
            table.UseAuthored();
    });

    /// <summary>For a game server, which is to go by what comes with the game, whatever a player's machine has kept.</summary>
    public static void UseAuthoredTables()
    {
        tables ??= new();
        foreach (var table in tables.All)
            table.UseAuthored();
    }

    /// <summary>Replaces one table for now. A name that no table has does nothing.</summary>
    /// <exception cref="JsonException">The text is no such table; the old one stays.</exception>
    public static void ReloadTable(string tableName, string json)
    {
        Find(tableName)?.Replace(json);
        ListenersOf(tableName)?.Invoke();
    }

    /// <summary>
    /// Takes over a table that the game server has sent, for now and for later starts. One that has no name here, or cannot be read, changes nothing.
    /// </summary>
    /// <returns>Whether it was taken.</returns>
    public static bool TakeOver(string tableName, string json)
    {
        if (Find(tableName) is not { } table)
            return false;
        try
        {
            table.UseStored(json);
        }
        catch (JsonException error)
        {
            DLogError.L(() => $"The game server sent a table {tableName} that cannot be read: {error.Message}");
            return false;
        }
        LocalDBCtrl.SetString(StoredText + tableName, json);
        LocalDBCtrl.SetString(StoredHash + tableName, STool.GetMD5(json)); // after its text: a hash alone would keep the game server from sending it again
        ListenersOf(tableName)?.Invoke();
        return true;
    }

    /// <summary>For each table, the hash of the text that the game goes by. The game server compares them with its own.</summary>
    public static Dictionary<string, string> Hashes()
    {
        _ = Tables; // drops damaged ones together with their hashes
        var hashes = new Dictionary<string, string>();
        foreach (var name in Names)
        {
            if (!LocalDBCtrl.HasKey(StoredText + name))
                LocalDBCtrl.SetString(StoredHash + name, STool.GetMD5(LoadTxtFile(name)));
            hashes[name] = LocalDBCtrl.GetString(StoredHash + name);
        }
        return hashes;
    }

    /// <summary>A file of the designers' tables, as it is.</summary>
    public static string LoadTxtFile(string fileName) => Resources.ReadText(Folder + fileName);

    static ITable? Find(string tableName) => Tables.All.FirstOrDefault(table => table.Name == tableName);

    static void Load(ITable table)
    {
        var key = StoredText + table.Name;
        if (LocalDBCtrl.HasKey(key))
            try
            {
                table.UseStored(LocalDBCtrl.GetString(key));
                return;
            }
            catch (JsonException error)
            {
                DLogWarning.L(() => $"The stored table {table.Name} is damaged; the game uses its own. ({error.Message})");
                LocalDBCtrl.DeleteKey(key);
                LocalDBCtrl.DeleteKey(StoredHash + table.Name);
            }
        table.UseAuthored();
    }
}
