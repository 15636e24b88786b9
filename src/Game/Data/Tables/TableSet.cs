/*
 * Creates the tables, still empty, and lists them for the code that loads or searches them.
 * TableReader keeps one set per thread, fills it by walking All, and finds a table by comparing
 * names in the same list. ReadAhead makes a set of its own only to fill the cache of authored rows
 * that the sets share.
 */
namespace Game.Data.Tables;

/// <summary>All configuration tables of one application.</summary>
sealed class TableSet
{
    /// <summary>
    /// The field's name is also the name of the authored file and the end of the keys for the
    /// stored text and hash, so renaming the field changes where its data is looked for.
    /// </summary>
    public readonly Table<int, CMapConfigTableData> CMapConfig = new(nameof(CMapConfig), needsAllRows: true);
    public readonly Table<int, ConfigTableData> Config = new(nameof(Config), needsAllRows: true);
    public readonly Table<int, ConstructConfigTableData> ConstructConfig = new(nameof(ConstructConfig), needsAllRows: true);
    public readonly Table<int, ConstructItemsTableData> ConstructItems = new(nameof(ConstructItems), needsAllRows: true);
    public readonly Table<int, GameConfigTableData> GameConfig = new(nameof(GameConfig), needsAllRows: true);
    /// <summary>
    /// Without needsAllRows a stored text alone decides which rows exist. If the authored rows are
    /// 1 and 2 and the stored one is 2, this table has only 2, while a table that needs all rows
    /// has 2, then 1 appended.
    /// </summary>
    public readonly Table<int, Game_RandomCubeTableData> Game_RandomCube = new(nameof(Game_RandomCube));
    public readonly Table<string, KeyValueConfigTableData> KeyValueConfig = new(nameof(KeyValueConfig), needsAllRows: true);
    public readonly Table<int, ShellPropertiesTableData> ShellProperties = new(nameof(ShellProperties), needsAllRows: true);
    public readonly Table<int, ShellRarityCostTableData> ShellRarityCost = new(nameof(ShellRarityCost), needsAllRows: true);
    public readonly Table<int, SignInNewPlayerRewardTableData> SignInNewPlayerReward = new(nameof(SignInNewPlayerReward));
    public readonly Table<int, SignInRewardTableData> SignInReward = new(nameof(SignInReward));
    public readonly Table<int, GiftBoxRateTableData> GiftBoxRate = new(nameof(GiftBoxRate));
    public readonly Table<int, StoreItemsTableData> StoreItems = new(nameof(StoreItems));
    public readonly Table<int, TankComponentTableData> TankComponent = new(nameof(TankComponent), needsAllRows: true);
    public readonly Table<int, TankConfigTableData> TankConfig = new(nameof(TankConfig), needsAllRows: true);
    public readonly Table<int, TankPaintTableData> TankPaint = new(nameof(TankPaint), needsAllRows: true);
    public readonly Table<int, TankPropertiesTableData> TankProperties = new(nameof(TankProperties), needsAllRows: true);
    public readonly Table<int, TankUpgradeCostTableData> TankUpgradeCost = new(nameof(TankUpgradeCost));
    public readonly Table<int, TaskTableData> Task = new(nameof(Task));
    public readonly Table<int, TaskConfigTableData> TaskConfig = new(nameof(TaskConfig), needsAllRows: true);

    /// <summary>In the order in which they are loaded.</summary>
    public IReadOnlyList<ITable> All { get; }

    /// <summary>
    /// Field initializers run before this body, so the tables exist when the list is built. A table
    /// left out here would keep its empty rows, and neither ReloadTable nor TakeOver would find it.
    /// </summary>
    public TableSet() => All =
    [
        CMapConfig, Config, ConstructConfig, ConstructItems, GameConfig, Game_RandomCube, KeyValueConfig, ShellProperties, ShellRarityCost,
        SignInNewPlayerReward, SignInReward, GiftBoxRate, StoreItems, TankComponent, TankConfig, TankPaint, TankProperties, TankUpgradeCost, Task,
        TaskConfig,
    ];
}
