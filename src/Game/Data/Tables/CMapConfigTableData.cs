namespace Game.Data.Tables;

/// <summary>What maps of one workshop mode may hold, and what their reviews cost. A cost type is the name of a <see cref="CurrencyType"/>.</summary>
public sealed class CMapConfigTableData
{
    /// <summary>A <see cref="CMapGameMode"/>.</summary>
    public int id { get; init; }
    /// <summary>Bytes of the map's text.</summary>
    public int map_max_length { get; init; }
    public int default_max_count { get; init; }
    public int max_tank_count { get; init; }

    public string? cost_type_modify_base_info { get; init; }
    public int cost_modify_base_info { get; init; }
    public string? cost_type_upload_map { get; init; }
    public int cost_upload_map { get; init; }
    public string? cost_type_request_review { get; init; }
    public int cost_request_review { get; init; }
    public string? cost_type_cancel_review { get; init; }
    public int cost_cancel_review { get; init; }
    public string? cost_type_modify_after_reject { get; init; }
    public int cost_modify_after_reject { get; init; }
    public string? cost_type_modity_after_pass_review { get; init; }
    public int cost_modity_after_pass_review { get; init; }
}
