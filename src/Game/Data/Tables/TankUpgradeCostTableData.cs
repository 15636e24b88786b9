namespace Game.Data.Tables;

/// <summary>Nobody reads this table: <see cref="TankPropertiesTableData.upgrade_cost"/> has the costs.</summary>
public sealed class TankUpgradeCostTableData
{
    public int id { get; init; }
    public string? tank_level { get; init; }
    public int component_cost { get; init; }
}
