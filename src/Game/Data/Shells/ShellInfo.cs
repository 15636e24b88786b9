namespace Game.Data.Shells;

/// <summary>A shell at a level of its own, counted from 0.</summary>
public readonly record struct ShellInfo(ExplosionObjectType shellType, int level)
{
    /// <summary>Fragments and coins for the next level.</summary>
    public int UpgradeCostCount => ValueAlgorithmCommon.UpgradeShellCostFragCount((int)shellType, level);

    /// <inheritdoc cref="UpgradeCostCount"/>
    public int UpgradeCostCoinCount => ValueAlgorithmCommon.UpgradeShellCostCoinCount((int)shellType, level);

    public ShellPropertiesTableData tableData => TableReader.ShellPropertiesTable[(int)shellType];

    /// <summary>What a fragment too many is sold for.</summary>
    public ShellRarityCostTableData rarityCostTable => TableReader.ShellRarityCostTable[tableData.rarity_int];

    /// <summary>What it is worth at this level.</summary>
    public int this[ShellUpgradeableProperty property] => LevelsOf(property).ElementAtOrDefault(level);

    /// <summary>As the player has it; new, if he does not.</summary>
    public static ShellInfo GetShellInfo(ExplosionObjectType shell) =>
        new(shell, PlayerData.Singleton.TryGetOneShellData((int)shell, out var record) ? record.shell_level : 0);

    /// <summary>What it is worth at each level.</summary>
    public int[] LevelsOf(ShellUpgradeableProperty property) => property switch
    {
        ShellUpgradeableProperty.ShellDamage => tableData.extra_damage_arr,
        ShellUpgradeableProperty.ExtraDamage => tableData.extra_per_damage_arr,
        ShellUpgradeableProperty.CritRate => tableData.crit_rate_arr,
        ShellUpgradeableProperty.ArmorPiercing => tableData.ap_arr,
        ShellUpgradeableProperty.MaxAP => tableData.max_ap_arr,
        _ => tableData.suck_rate_arr,
    } ?? [];
}
