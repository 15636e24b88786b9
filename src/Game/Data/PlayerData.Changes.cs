namespace Game.Data;

/// <content>The server's side: it changes the records, and then tells the player and the database what has become of them.</content>
public partial class PlayerData
{
    /// <summary>From now on, and until the next login, all changes are noted for <see cref="TakeChanges"/>.</summary>
    public void StartSync()
    {
        playerData?.StartSync();
        foreach (var table in subTables.All)
            table.StartSync();
    }

    /// <summary>Gives the player a thing. If he has it already, it becomes like this one, in all its columns.</summary>
    public void Add<T>(T thing) where T : SubDataFlager, new()
    {
        thing.player_id = GetInt("id");
        subTables.Of<T>().Add(thing);
    }

    /// <summary>A thing of the player's, to change it. If he does not have it yet, he gets it.</summary>
    public T FindOrAdd<T>(int id) where T : SubDataFlager, new()
    {
        if (GetAll<T>().TryGetValue(id, out var known))
            return known;
        var thing = new T { Key = id };
        Add(thing);
        return thing;
    }

    /// <summary>Takes a thing from the player. False if he does not have it.</summary>
    public bool Remove<T>(int id) where T : SubDataFlager, new() => subTables.Of<T>().Remove(id);

    /// <summary>All that has happened since the last call.</summary>
    public PlayerChanges TakeChanges()
    {
        var changes = new PlayerChanges();
        if (playerData is { HasChanges: true })
        {
            var (told, stored) = playerData.TakeChanges();
            Copy(told, changes.Changed);
            Copy(stored, changes.Stored);
        }
        foreach (var table in subTables.All)
            table.TakeChanges(changes);
        return changes;
    }

    /// <summary>All that the player is told when he logs in, as <see cref="InitByJsonString"/> reads it.</summary>
    public JsonValue ToContent()
    {
        var content = new JsonValue { ["player"] = (playerData ?? new()).ToJson().ToJson() };
        foreach (var table in subTables.All)
            content[table.Name] = table.ToJson().ToJson();
        return content;
    }

    static void Copy(JsonValue columns, JsonValue all)
    {
        foreach (var (name, value) in columns.Members)
            all[name] = value;
    }
}
