/*
 * Gives typed access to the rows of the current thread's tables and finds the listeners of a table
 * by its name. A row property goes through Tables, whose first use on a thread loads the whole
 * set, so the first read may be slow and later ones only follow references. ReloadTable and
 * TakeOver first exchange a table's rows, then call what ListenersOf returns, so a handler already
 * reads the new rows here. InitAllTable and UseAuthoredTables exchange rows without raising any of
 * these events.
 */
namespace Game.Data.Tables;

/// <summary>The tables by their names, and who hears that one was replaced.</summary>
public static partial class TableReader
{
    /// <summary>
    /// A replacement puts a new dictionary in place of the old one and leaves the old one as it
    /// was. Code that keeps the returned dictionary, or a row of it, goes on seeing the earlier
    /// values until it asks this property again.
    /// </summary>
    public static IReadOnlyDictionary<int, CMapConfigTableData> CMapConfigTable => Tables.CMapConfig.Rows;
    /// <summary>
    /// DefaultConfig takes the row with key 0 from here, as DefaultGameConfig does from
    /// GameConfigTable. Stored texts get a missing row 0 from the authored table, but ReloadTable
    /// adds nothing, so its text must contain that row or the lookup throws.
    /// </summary>
    public static IReadOnlyDictionary<int, ConfigTableData> ConfigTable => Tables.Config.Rows;
    public static IReadOnlyDictionary<int, ConstructConfigTableData> ConstructConfigTable => Tables.ConstructConfig.Rows;
    public static IReadOnlyDictionary<int, ConstructItemsTableData> ConstructItemsTable => Tables.ConstructItems.Rows;
    public static IReadOnlyDictionary<int, GameConfigTableData> GameConfigTable => Tables.GameConfig.Rows;
    public static IReadOnlyDictionary<int, Game_RandomCubeTableData> Game_RandomCubeTable => Tables.Game_RandomCube.Rows;
    /// <summary>
    /// Keyed by text, not by number. TryGet compares this reference with the one its parsed values
    /// came from and clears them when it differs, so a replacement must bring a new dictionary;
    /// changing rows in place would leave old numbers in use.
    /// </summary>
    public static IReadOnlyDictionary<string, KeyValueConfigTableData> KeyValueConfigTable => Tables.KeyValueConfig.Rows;
    public static IReadOnlyDictionary<int, ShellPropertiesTableData> ShellPropertiesTable => Tables.ShellProperties.Rows;
    public static IReadOnlyDictionary<int, ShellRarityCostTableData> ShellRarityCostTable => Tables.ShellRarityCost.Rows;
    public static IReadOnlyDictionary<int, SignInNewPlayerRewardTableData> SignInNewPlayerRewardTable => Tables.SignInNewPlayerReward.Rows;
    public static IReadOnlyDictionary<int, SignInRewardTableData> SignInRewardTable => Tables.SignInReward.Rows;
    public static IReadOnlyDictionary<int, GiftBoxRateTableData> GiftBoxRateTable => Tables.GiftBoxRate.Rows;
    public static IReadOnlyDictionary<int, StoreItemsTableData> StoreItemsTable => Tables.StoreItems.Rows;
    public static IReadOnlyDictionary<int, TankComponentTableData> TankComponentTable => Tables.TankComponent.Rows;
    public static IReadOnlyDictionary<int, TankConfigTableData> TankConfigTable => Tables.TankConfig.Rows;
    public static IReadOnlyDictionary<int, TankPaintTableData> TankPaintTable => Tables.TankPaint.Rows;
    public static IReadOnlyDictionary<int, TankPropertiesTableData> TankPropertiesTable => Tables.TankProperties.Rows;
    public static IReadOnlyDictionary<int, TankUpgradeCostTableData> TankUpgradeCostTable => Tables.TankUpgradeCost.Rows;
    public static IReadOnlyDictionary<int, TaskTableData> TaskTable => Tables.Task.Rows;
    public static IReadOnlyDictionary<int, TaskConfigTableData> TaskConfigTable => Tables.TaskConfig.Rows;

    /// <summary>
    /// The list of subscribers belongs to the thread that adds them: a handler hears only of
    /// replacements made on that same thread, and must be removed there too. Being static, the
    /// event keeps its subscribers alive until they are removed.
    /// </summary>
    [field: ThreadStatic] public static event Action? onCMapConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onConstructConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onConstructItemsTableRefresh;
    [field: ThreadStatic] public static event Action? onGameConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onGame_RandomCubeTableRefresh;
    [field: ThreadStatic] public static event Action? onKeyValueConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onShellPropertiesTableRefresh;
    [field: ThreadStatic] public static event Action? onShellRarityCostTableRefresh;
    [field: ThreadStatic] public static event Action? onSignInNewPlayerRewardTableRefresh;
    [field: ThreadStatic] public static event Action? onSignInRewardTableRefresh;
    [field: ThreadStatic] public static event Action? onGiftBoxRateTableRefresh;
    [field: ThreadStatic] public static event Action? onStoreItemsTableRefresh;
    [field: ThreadStatic] public static event Action? onTankComponentTableRefresh;
    [field: ThreadStatic] public static event Action? onTankConfigTableRefresh;
    [field: ThreadStatic] public static event Action? onTankPaintTableRefresh;
    [field: ThreadStatic] public static event Action? onTankPropertiesTableRefresh;
    [field: ThreadStatic] public static event Action? onTankUpgradeCostTableRefresh;
    [field: ThreadStatic] public static event Action? onTaskTableRefresh;
    [field: ThreadStatic] public static event Action? onTaskConfigTableRefresh;

    /// <summary>
    /// Null means an unknown name or a table nobody listens to, which is why the callers use a
    /// conditional call. The names come from the fields of TableSet, so "Task" leads to
    /// onTaskTableRefresh and "TaskConfig" to onTaskConfigTableRefresh. A new table needs its own
    /// case here, or its replacement goes unannounced without an error.
    /// </summary>
    static Action? ListenersOf(string tableName) => tableName switch
    {
        nameof(TableSet.CMapConfig) => onCMapConfigTableRefresh,
        nameof(TableSet.Config) => onConfigTableRefresh,
        nameof(TableSet.ConstructConfig) => onConstructConfigTableRefresh,
        nameof(TableSet.ConstructItems) => onConstructItemsTableRefresh,
        nameof(TableSet.GameConfig) => onGameConfigTableRefresh,
        nameof(TableSet.Game_RandomCube) => onGame_RandomCubeTableRefresh,
        nameof(TableSet.KeyValueConfig) => onKeyValueConfigTableRefresh,
        nameof(TableSet.ShellProperties) => onShellPropertiesTableRefresh,
        nameof(TableSet.ShellRarityCost) => onShellRarityCostTableRefresh,
        nameof(TableSet.SignInNewPlayerReward) => onSignInNewPlayerRewardTableRefresh,
        nameof(TableSet.SignInReward) => onSignInRewardTableRefresh,
        nameof(TableSet.GiftBoxRate) => onGiftBoxRateTableRefresh,
        nameof(TableSet.StoreItems) => onStoreItemsTableRefresh,
        nameof(TableSet.TankComponent) => onTankComponentTableRefresh,
        nameof(TableSet.TankConfig) => onTankConfigTableRefresh,
        nameof(TableSet.TankPaint) => onTankPaintTableRefresh,
        nameof(TableSet.TankProperties) => onTankPropertiesTableRefresh,
        nameof(TableSet.TankUpgradeCost) => onTankUpgradeCostTableRefresh,
        nameof(TableSet.Task) => onTaskTableRefresh,
        nameof(TableSet.TaskConfig) => onTaskConfigTableRefresh,
        _ => null,
    };
}
