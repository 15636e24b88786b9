namespace Game.Data.Tables;

/// <summary>A paint of one tank. Its number is the tank's times 1000, plus its place; the first one is everybody's.</summary>
public sealed class TankPaintTableData
{
    public int id { get; init; }
    /// <summary>The oldest version of the game that has it, as a number.</summary>
    public int version_limit { get; init; }
    public string? icon { get; init; }
    /// <summary>It changes the tank's shape too.</summary>
    public bool has_mesh { get; init; }
    public int tank_level_limit { get; init; }
    public int cost_token { get; init; }
    /// <summary>A <see cref="CurrencyType"/>, or "part" for parts of the tank.</summary>
    public string? cost_type { get; init; }
    public int cost_count { get; init; }
}
