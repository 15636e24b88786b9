namespace Game.Data.Tables;

/// <summary>What shells of one rarity cost to upgrade, from level 0, 1, 2 and 3.</summary>
public sealed class ShellRarityCostTableData
{
    /// <summary>A <see cref="RarityType"/>.</summary>
    public int id { get; init; }
    public string? rarity_name { get; init; }

    /// <summary>Fragments of the shell.</summary>
    public int cost_count1 { get; init; }
    public int cost_count2 { get; init; }
    public int cost_count3 { get; init; }
    public int cost_count4 { get; init; }
    public int total_cost { get; init; }

    public int cost_coin1 { get; init; }
    public int cost_coin2 { get; init; }
    public int cost_coin3 { get; init; }
    public int cost_coin4 { get; init; }
    public int total_coin_cost { get; init; }

    /// <summary>What one fragment too many is sold for.</summary>
    public string? sell_type { get; init; }
    public int sell_count { get; init; }
}
