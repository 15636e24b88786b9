/*
 * Checks the tanks and their components. Find puts the tanks without a row first, then what
 * FaultsOf says of each row, then the faults of the components, all in one finished list. A
 * component's id holds its tank in the thousands, and both ComponentFaults and WrongPlace rely on
 * that. WrongPlace returns only the name of a column, and its caller makes the sentence.
 */
using Game.Account;

namespace Game.Data.Checks;

/// <summary>Tanks and their components.</summary>
sealed class TankCheck : TableCheck
{
    const string Table = "TankProperties";

    public override IEnumerable<string> Find() =>
        [.. Missing<TankType, TankPropertiesTableData>(Table, TableReader.TankPropertiesTable), .. TableReader.TankPropertiesTable.Values.SelectMany(FaultsOf),
            .. ComponentFaults()];

    static IEnumerable<string> FaultsOf(TankPropertiesTableData tank)
    {
        if (!IsName<ExplosionObjectType>(tank.weapon_type))
            yield return Fault(Table, tank.id, "weapon_type", $"there is no shell \"{tank.weapon_type}\".");
        if (tank.second_weapon_type != null && !IsName<ExplosionObjectType>(tank.second_weapon_type))
            yield return Fault(Table, tank.id, "second_weapon_type", $"there is no shell \"{tank.second_weapon_type}\".");
        if (!Resources.HasText($"icons/{tank.tank_class}"))
            yield return Fault(Table, tank.id, "tank_class", $"there is no icon \"{tank.tank_class}\".");
        // Tank and amount are matched as a pair, so T1 with 1 is as wrong as any other tank with
        // 2.
        if (tank.unlock_type == "condition" && ((TankType)tank.id, tank.unlock_amount) is not ((TankType.T1, 2) or (TankType.E101, 1)))
            yield return Fault(Table, tank.id, "unlock_amount", "only T1 (2) and E101 (1) have a condition.");
        // The length pattern refuses null, so Rises only gets an array of the right length. Each
        // number must be above the one before.
        if (tank.upgrade_cost is not { Length: Config_Common.MaxTankLevel } || !Rises(tank.upgrade_cost))
            yield return Fault(Table, tank.id, "upgrade_cost", $"it needs {Config_Common.MaxTankLevel} numbers that rise.");
        (string, float)[] needed =
            [("base_hp", tank.base_hp), ("base_damage", tank.base_damage), ("speed", tank.speed), ("cd", tank.cd), ("usual_hits", tank.usual_hits)];
        foreach (var (column, value) in needed)
            if (value <= 0)
                yield return Fault(Table, tank.id, column, "it must be above 0.");
        // A tank of exactly the current version passes; only a later one is a fault.
        if (TankEnumTool.GetTankLimitVersion((TankType)tank.id) is var version && version > BaseAppController.CurrentIntVersion)
            yield return Fault(Table, tank.id, "id", $"this game has the version {Application.Version}, and the tank is for a later one ({version}).");
        // Four properties are no skills: health, armor, damage and inner_defence. A count of 5
        // thus leaves one skill, and only skill1_cd is checked; 6 leaves two, and 4 none, so the
        // skill columns of such a tank may hold anything.
        var skills = Config.TankPropertyCount(tank.id) - 4;
        if (skills > 0 && !(tank.skill1_cd > 0 && tank.skill1_cd <= tank.skill1_max_cd))
            yield return Fault(Table, tank.id, "skill1_cd", "it must be above 0, and not above skill1_max_cd.");
        if (skills > 1 && !(tank.skill2_cd > 0 && tank.skill2_cd <= tank.skill2_max_cd))
            yield return Fault(Table, tank.id, "skill2_cd", "it must be above 0, and not above skill2_max_cd.");
    }

    static IEnumerable<string> ComponentFaults()
    {
        foreach (var component in TableReader.TankComponentTable.Values)
        {
            // Only the first wrong column is named, in the order id, cost_type, tank_level_limit.
            // A row with two faults shows the second once the first is gone.
            if (WrongPlace(component.id, component.cost_type, component.tank_level_limit) is { } fault)
                yield return Fault("TankComponent", component.id, fault, "it makes no sense.");
            if (component.second_weapon_type != null && !IsName<ExplosionObjectType>(component.second_weapon_type))
                yield return Fault("TankComponent", component.id, "second_weapon_type", $"there is no shell \"{component.second_weapon_type}\".");
            // Whole division drops the last three digits: 3004 becomes 3000, the id of the first
            // component of tank 3.
            var first = component.id / 1000 * 1000;
            // A negative cost_count is what makes a component everybody's, so a price of 0 is a
            // fault. This runs for each component, so the same sentence may come several times for
            // one tank.
            if (!TableReader.TankComponentTable.TryGetValue(first, out var own) || own.cost_count >= 0)
                yield return Fault("TankComponent", first, "cost_count", "the first component of a tank must be everybody's.");
        }
    }

    /// <summary>The column in which something for a single tank says what cannot be; null if there is none.</summary>
    public static string? WrongPlace(int id, string? costType, int tankLevel) =>
        !Enum.IsDefined((TankType)(id / 1000)) ? "id"
        : !IsName<CurrencyType>(costType) && costType != "part" ? "cost_type"
        : tankLevel is < 0 or > Config_Common.MaxTankLevel ? "tank_level_limit"
        : null;
}
