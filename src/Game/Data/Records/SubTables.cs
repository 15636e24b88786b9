/*
 * Holds one table for each kind of record a player can have, and finds it by its name or by its
 * record type. Both lookups search the same list, so a kind without an entry there is unknown to
 * both.
 */
namespace Game.Data.Records;

/// <summary>All that a player has, kind by kind.</summary>
sealed class SubTables
{
    /// <summary>In the order in which the player is told.</summary>
    public ISubTable[] All { get; } =
    [
        new SubTable<TankDataClass>("tank"),
        new SubTable<Tank_extraDataClass>("tank_extra"),
        new SubTable<ShellDataClass>("shell"),
        new SubTable<PaintDataClass>("paint"),
        new SubTable<Paint_extraDataClass>("paint_extra"),
        new SubTable<ComponentDataClass>("component"),
        new SubTable<Component_extraDataClass>("component_extra"),
        new SubTable<FriendDataClass>("friend"),
        new SubTable<Cmap_infoDataClass>("cmap_info"),
        new SubTable<Cmap_favosDataClass>("cmap_favos"),
        new SubTable<Player_extraDataClass>("player_extra"),
        new SubTable<StoreDataClass>("store"),
        new SubTable<TaskDataClass>("task"),
        new SubTable<Task_recordDataClass>("task_record"),
    ];

    /// <summary>
    /// The match is exact, case included; an unknown name gives null, which the caller must handle.
    /// </summary>
    public ISubTable? Find(string name) => All.FirstOrDefault(table => table.Name == name);

    public SubTable<T> Of<T>() where T : SubDataFlager, new()
    {
        // The type alone decides here, so of two entries with the same T the second would never be
        // found.
        foreach (var table in All)
            if (table is SubTable<T> found)
                return found;
        throw new ArgumentException($"Players have no {typeof(T).Name}.");
    }
}
