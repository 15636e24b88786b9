/*
 * Holds one kind of a player's things by number and gathers what must be told to the player and
 * stored. Put and Drop alter the table without queuing anything; Add and Remove queue their ids
 * once StartSync has run. TakeChanges merges both id sets with the records' own changes, then
 * clears them.
 */
namespace Game.Data.Records;

/// <inheritdoc cref="ISubTable"/>
sealed class SubTable<T>(string name) : ISubTable where T : SubDataFlager, new()
{
    readonly OrderedDictionary<int, T> records = [];

    /// <summary>What the player has not been told of yet.</summary>
    readonly HashSet<int> added = [], removed = [];

    bool sync;

    public string Name => name;
    public IReadOnlyDictionary<int, T> Records => records;

    public SubDataFlager? Find(int id) => records.GetValueOrDefault(id);

    public void Put(int id, JsonValue columns, int owner)
    {
        var record = new T { player_id = owner, Key = id };
        record.Set(columns);
        records[id] = record;
    }

    public void Drop(int id) => records.Remove(id);

    public void StartSync()
    {
        sync = true;
        foreach (var record in records.Values)
            record.StartSync();
    }

    /// <summary>The player gets a thing, or the one that he has becomes like it.</summary>
    public void Add(T record)
    {
        // Setting columns on the known record lets it note them itself, so the player hears of a
        // change, not of a new thing.
        if (records.TryGetValue(record.Key, out var known))
        {
            known.Set(record.ToJson());
            return;
        }
        records[record.Key] = record;
        record.Sync = sync;
        if (sync)
            added.Add(record.Key);
    }

    /// <summary>False if the player does not have it.</summary>
    public bool Remove(int id)
    {
        if (!records.Remove(id))
            return false;
        // A thing added and removed between two calls of TakeChanges cancels out; only one from
        // before goes into removed.
        if (sync && !added.Remove(id))
            removed.Add(id);
        return true;
    }

    public void TakeChanges(PlayerChanges changes)
    {
        // Must precede the added loop: for an id removed and added again, the new columns then
        // replace this null.
        foreach (var id in removed)
            Part(changes.Stored)[$"{id}"] = JsonValue.Null;
        // TakeChanges runs before the check of added, so a new record's changes are emptied too
        // and not sent again next time.
        foreach (var (id, record) in records)
            if (record.HasChanges && record.TakeChanges() is var (told, stored) && !added.Contains(id))
            {
                Put(changes.Changed, id, told);
                Put(changes.Stored, id, stored);
            }
        foreach (var id in added)
        {
            Part(changes.Added)[$"{id}"] = records[id].ToJson().ToJson();
            Put(changes.Stored, id, records[id].ToStoredJson());
        }
        if (removed.Count > 0)
            changes.Removed[name] = JsonValue.From(removed);
        added.Clear();
        removed.Clear();
    }

    public JsonValue ToJson() => JsonValue.From(records.ToDictionary(record => record.Key, record => record.Value.ToJson()));

    void Put(JsonValue all, int id, JsonValue columns)
    {
        // A change of friend_clientstate alone has nothing to store, so Stored gets no empty
        // entry.
        if (columns.Members.Count > 0)
            Part(all)[$"{id}"] = columns;
    }

    JsonValue Part(JsonValue all) => all[name] ?? (all[name] = new());
}
