/*
 * Checks that shells and rarities have their rows, that a shell's rarity number and name agree,
 * that its values per level don't fall and that upgrades get dearer. Find reports missing rows
 * first, then goes through the shells and then the costs. Levels pairs each array with its column,
 * so one loop can check them all and still name the column at fault.
 */
namespace Game.Data.Checks;

/// <summary>Shells, and what their upgrades cost.</summary>
sealed class ShellCheck : TableCheck
{
    const string Table = "ShellProperties", Costs = "ShellRarityCost";

    public override IEnumerable<string> Find()
    {
        foreach (var fault in Missing<ExplosionObjectType, ShellPropertiesTableData>(Table, TableReader.ShellPropertiesTable, except: ExplosionObjectType.None))
            yield return fault;
        foreach (var fault in Missing<RarityType, ShellRarityCostTableData>(Costs, TableReader.ShellRarityCostTable))
            yield return fault;
        foreach (var shell in TableReader.ShellPropertiesTable.Values)
        {
            // A number that no member has turns into its own digits here, and so doesn't match a
            // rarity's name.
            if (shell.rarity != ((RarityType)shell.rarity_int).ToString())
                yield return Fault(Table, shell.id, "rarity", $"{shell.rarity_int} has another name.");
            // Sorting leaves an array unchanged only if it never falls: 0, 5, 5, 8, 9 passes, and
            // 0, 5, 4, 8, 9 doesn't. A null array already fails the length pattern, so it's never
            // sorted.
            foreach (var (column, levels) in Levels(shell))
                if (levels is not { Length: Config_Common.MAX_SHELL_LEVEL + 1 } || !levels.Order().SequenceEqual(levels))
                    yield return Fault(Table, shell.id, column, "it needs a number for each level from 0 to 4, and none may fall.");
        }
        foreach (var cost in TableReader.ShellRarityCostTable.Values)
        {
            // Unlike the levels above, equal neighbours are a fault: Rises refuses 10, 20, 20, 40.
            if (!Rises(cost.cost_count1, cost.cost_count2, cost.cost_count3, cost.cost_count4))
                yield return Fault(Costs, cost.id, "cost_count", "it must rise from level to level.");
            if (!Rises(cost.cost_coin1, cost.cost_coin2, cost.cost_coin3, cost.cost_coin4))
                yield return Fault(Costs, cost.id, "cost_coin", "it must rise from level to level.");
            if (!IsName<CurrencyType>(cost.sell_type))
                yield return Fault(Costs, cost.id, "sell_type", $"there is no currency \"{cost.sell_type}\".");
        }
    }

    static (string Column, int[]? Levels)[] Levels(ShellPropertiesTableData shell) =>
    [
        ("extra_damage_arr", shell.extra_damage_arr), ("extra_per_damage_arr", shell.extra_per_damage_arr), ("crit_rate_arr", shell.crit_rate_arr),
        ("ap_arr", shell.ap_arr), ("max_ap_arr", shell.max_ap_arr), ("suck_rate_arr", shell.suck_rate_arr),
    ];
}
