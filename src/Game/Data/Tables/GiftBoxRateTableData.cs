namespace Game.Data.Tables;

/// <summary>One of the things that may be in a loot box.</summary>
public sealed class GiftBoxRateTableData
{
    public int id { get; init; }
    /// <summary>A <see cref="GiftBoxType"/>.</summary>
    public int gift_box_type { get; init; }
    /// <summary>"tank", or the text key of what it is.</summary>
    public string? content_name { get; init; }
    /// <summary>Percent.</summary>
    public float rate { get; init; }
    public int count { get; init; }
    /// <summary>Comes instead of what the player cannot use.</summary>
    public bool is_default { get; init; }
    /// <summary>This many boxes in a row never miss it; 0 if they may.</summary>
    public int protect_count { get; init; }
    /// <summary>The tanks that it may be.</summary>
    public string[]? extra_params { get; init; }
}
