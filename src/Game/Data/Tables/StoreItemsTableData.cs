namespace Game.Data.Tables;

/// <summary>An offer of the store.</summary>
public sealed class StoreItemsTableData
{
    public int id { get; init; }
    /// <summary>The tab that shows it.</summary>
    public string? class_type { get; init; }
    /// <summary>What the game server is asked for.</summary>
    public string? item_id { get; init; }
    /// <summary>"tank", "shell", "package" if there are only the extras, "permission", or the column of the player's record that counts it.</summary>
    public string? get_type { get; init; }
    public int get_count { get; init; }
    /// <summary>The shells of a pack.</summary>
    public string[]? contents { get; init; }
    /// <summary>A <see cref="CurrencyType"/>.</summary>
    public string? cost_type { get; init; }
    public int cost_count { get; init; }
    /// <summary>Sold once to each player.</summary>
    public bool limit_once { get; init; }
    /// <summary>The first purchase brings twice as much.</summary>
    public bool first_time_double { get; init; }

    /// <summary>What comes with it.</summary>
    public int extra_coin { get; init; }
    public int extra_diamond { get; init; }
    public int extra_com_component { get; init; }
    public int extra_cube { get; init; }
}
