using Game.Net.Connections;

namespace Game.Data;

/// <summary>
/// What the game server knows of a player. The game has one of them, for who is logged in, and the server keeps it in step. Whoever shows a property
/// listens to its name. The server has one for each connection.
/// </summary>
public partial class PlayerData : BaseConnData, IPlayerData
{
    SubTables subTables = new();

    /// <summary>What <see cref="MainJData"/> was before a login, until <see cref="TellLogin"/>.</summary>
    JsonValue? old;

    [field: ThreadStatic] public static PlayerData Singleton => field ??= new();

    [field: ThreadStatic] static SetListeners<JsonValue> dicEvent => field ??= new();

    /// <summary>Null until the first login.</summary>
    public PlayerDataClass? playerData { get; set; }

    public PlayerDataClass? MainData => playerData;

    /// <summary>
    /// The same as JSON, with whatever else the server has told: his own properties by their names, and his things under the names of their tables.
    /// </summary>
    public JsonValue MainJData { get; private set; } = new();

    /// <summary>A property by the server's name for it, or null if there is none.</summary>
    public static JsonValue? GetValueByKey(string key) => Singleton.MainJData[key];

    /// <summary>Sets a property without telling anybody.</summary>
    public static void SetValueByKey(string key, JsonValue value) => Singleton.MainJData[key] = value;

    /// <summary>Calls somebody each time the server has sent a property, or anything of a table, and after a login that has brought another value.</summary>
    public static void AddListener(string key, Action<JsonValue> listener) => dicEvent.Add(key, listener);

    public static void RemoveListener(string key, Action<JsonValue> listener) => dicEvent.Remove(key, listener);

    public IReadOnlyDictionary<int, T> GetAll<T>() where T : SubDataFlager, new() => subTables.Of<T>().Records;

    /// <summary>Takes all that a login brings, and tells nobody yet: see <see cref="TellLogin"/>. Records from before stay as they were, and belong to nobody.</summary>
    /// <param name="content">The texts of the player and of each of his tables.</param>
    public void InitByJsonString(JsonValue content)
    {
        var root = Part("player");
        var player = new PlayerDataClass();
        player.Set(root);
        foreach (var name in content.Members.Keys)
            if (name != "player")
                root[name] = Part(name);
        var tables = new SubTables();
        foreach (var table in tables.All)
            foreach (var (id, record) in (root[table.Name] ?? throw Missing(table.Name)).Members)
                table.Put(ToId(id), record, player.id);
        (playerData, subTables, MainJData, old) = (player, tables, root, MainJData);

        JsonValue Part(string name) => JsonValue.Parse((content[name] ?? throw Missing(name)).ToString());
        static Exception Missing(string name) => new InvalidDataException($"登入数据缺少{name}");
    }

    /// <summary>Sends a document to whom this is about.</summary>
    public void Send(ushort msgType, JsonValue document) => conn?.Send(msgType, document);

    /// <inheritdoc cref="DataFlager.GetInt"/>
    public int GetInt(string name) => playerData?.GetInt(name) ?? 0;

    /// <inheritdoc cref="DataFlager.GetString"/>
    public string GetString(string name) => playerData?.GetString(name) ?? "";

    /// <inheritdoc cref="DataFlager.GetBool"/>
    public bool GetBool(string name) => playerData?.GetBool(name) ?? false;

    /// <inheritdoc cref="DataFlager.GetDate"/>
    public DateTime GetDate(string name) => playerData?.GetDate(name) ?? Time.Date.LocalDateTime;

    /// <inheritdoc cref="DataFlager.GetFloat"/>
    public float GetFloat(string name) => playerData?.GetFloat(name) ?? 0;

    /// <inheritdoc cref="DataFlager.Set(string, JsonValue)"/>
    public void Set(string name, JsonValue value) => playerData?.Set(name, value);

    public void Set(string name, DateTime value) => playerData?.Set(name, value);
}
