namespace Game.Data;

/// <summary>Formulas that the game and the game server have in common: levels, and what upgrades cost.</summary>
public static partial class ValueAlgorithmCommon
{
    /// <summary>The price of a step that does not exist: more than anybody has.</summary>
    const int Unreachable = 99999;

    /// <summary>The player's level. Level L takes 2(L² + 4L) experience.</summary>
    public static int Algorithm_PlayerLevelBy_Exp(int exp) => (int)(Math.Sqrt(exp * 0.5f + 4) - 2);

    /// <summary>Diamonds for the next step of a tank's property. Only the steps taken so far count.</summary>
    public static int GetDiamondCostByTankProperty(int tankType, int tankLevel, int property, int propertyLevel) => propertyLevel + 1;

    /// <summary>Parts of the tank that lead to its next level.</summary>
    public static int GetUpgradeTankCostParts(int tankType, int tankLevel) => TableReader.TankPropertiesTable[tankType].upgrade_cost![tankLevel];

    /// <summary>Coins for the next level of a shell.</summary>
    public static int UpgradeShellCostCoinCount(int shellType, int shellLevel)
    {
        var cost = UpgradeCostOf(shellType);
        return Step(shellLevel, cost.cost_coin1, cost.cost_coin2, cost.cost_coin3, cost.cost_coin4);
    }

    /// <summary>Fragments for the next level of a shell.</summary>
    public static int UpgradeShellCostFragCount(int shellType, int shellLevel)
    {
        var cost = UpgradeCostOf(shellType);
        return Step(shellLevel, cost.cost_count1, cost.cost_count2, cost.cost_count3, cost.cost_count4);
    }

    static ShellRarityCostTableData UpgradeCostOf(int shellType) => TableReader.ShellRarityCostTable[TableReader.ShellPropertiesTable[shellType].rarity_int];

    static int Step(int level, params ReadOnlySpan<int> costs) => level >= 0 && level < costs.Length ? costs[level] : Unreachable;
}
