namespace Tests;

/// <summary>What things cost by the tables, as they are today: whoever changes a price has no test to mend.</summary>
static class Price
{
    /// <summary>What a player pays for maps of his own on which one plays alone.</summary>
    public static CMapConfigTableData OfMaps => TableReader.CMapConfigTable[(int)CMapGameMode.SinglePlay];

    public static int Of(TankType tank) => TableReader.TankPropertiesTable[(int)tank].unlock_amount;

    /// <param name="offer">What the store calls it.</param>
    public static int Of(string offer) => TableReader.StoreItemsTable.Values.Single(row => row.item_id == offer).cost_count;

    public static int OfPaint(int paint) => TableReader.TankPaintTable[paint].cost_count;

    /// <summary>Of the step from a level of a shell to the next one.</summary>
    public static (int Fragments, int Coins) OfLevel(ExplosionObjectType shell, int level) =>
        (ValueAlgorithmCommon.UpgradeShellCostFragCount((int)shell, level), ValueAlgorithmCommon.UpgradeShellCostCoinCount((int)shell, level));

    /// <summary>What a fragment of a shell brings.</summary>
    public static int OfFragment(ExplosionObjectType shell) => TableReader.ShellRarityCostTable[TableReader.ShellPropertiesTable[(int)shell].rarity_int].sell_count;
}
