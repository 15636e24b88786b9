namespace Game.Data;

/// <summary>What the game server knows of the player who is logged in.</summary>
public sealed class PlayerData
{
    readonly JsonValue mainJData = new();
    readonly SetListeners<JsonValue> dicEvent = new();

    [field: ThreadStatic] public static PlayerData Singleton => field ??= new();

    /// <summary>Null until the first login.</summary>
    public PlayerDataClass? playerData { get; set; }

    /// <summary>A property by the server's name for it, or null if there is none.</summary>
    public static JsonValue? GetValueByKey(string key) => Singleton.mainJData[key];

    /// <summary>Sets a property without telling anybody.</summary>
    public static void SetValueByKey(string key, JsonValue value) => Singleton.mainJData[key] = value;

    /// <summary>Calls somebody each time the server has sent a property.</summary>
    public static void AddListener(string key, Action<JsonValue> listener) => Singleton.dicEvent.Add(key, listener);

    public static void RemoveListener(string key, Action<JsonValue> listener) => Singleton.dicEvent.Remove(key, listener);

    /// <summary>Tells all who listen to these properties what they are now.</summary>
    public void SendEvent(params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            if (mainJData[key] is { } value)
                dicEvent.Notify(key, value);
    }
}
