namespace Game.Data.Tables;

/// <summary>An object that players can put into their maps.</summary>
public sealed class ConstructItemsTableData
{
    public int id { get; init; }
    /// <summary>The page of the palette that shows it.</summary>
    public int group { get; init; }
    /// <summary>The store item that has to be bought first, or 0.</summary>
    public int need_unlock { get; init; }
    /// <summary>Its name in reports about a map.</summary>
    public string? content { get; init; }
    public string? content_key { get; init; }
    /// <summary>Two opposite cells of its box, seen from its own cell, as "x,y,z;x,y,z".</summary>
    public string? corners { get; init; }

    /// <summary>1 if other things can stand on it as on ground.</summary>
    public int gound { get; init; }
    public int must_on_ground { get; init; }
    /// <summary>1 if no tank may stand on top.</summary>
    public int no_tank_upside { get; init; }
    public int is_tank { get; init; }
    /// <summary>How many a map may hold: 0 as many as usual, -1 none.</summary>
    public int limit_count_sa { get; init; }
    public int limit_count_pve { get; init; }
    public int limit_count_pvp { get; init; }
    public int ver { get; init; }
}
