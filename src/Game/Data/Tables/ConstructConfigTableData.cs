namespace Game.Data.Tables;

/// <summary>Limits and costs that all maps of the workshop share. There is one row.</summary>
public sealed class ConstructConfigTableData
{
    public int id { get; init; }
    /// <summary>Bytes of the map's text.</summary>
    public int map_max_length { get; init; }
    /// <summary>How many of an object a map may hold if the object's own row says 0.</summary>
    public int default_max_count_sa { get; init; }
    public int default_max_count_pve { get; init; }
    public int default_max_count_pvp { get; init; }
    public int max_tank_count_sa { get; init; }
    public int max_tank_count_pve { get; init; }
    /// <summary>Metres per second.</summary>
    public float conveyor_speed { get; init; }

    /// <summary>Coins.</summary>
    public int cost_modify_base_info { get; init; }
    public int cost_upload_map { get; init; }
    /// <summary>Reviews cost what the map's mode says: <see cref="CMapConfigTableData"/>.</summary>
    public int cost_request_review { get; init; }
    public int cost_cancel_review { get; init; }
    public int cost_modify_after_reject { get; init; }
    public int cost_modity_after_pass_review { get; init; }
}
