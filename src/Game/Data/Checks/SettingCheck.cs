/*
 * Checks values that stand alone: the default config rows, row 0 of the tank config and the
 * key-value table. Find is an iterator, so its body runs only while the caller goes through the
 * faults, and it reads the tables as they are at that time. The key-value table is gone through
 * twice: first for the keys the game needs, then for rows whose text doesn't fit their type.
 */
namespace Game.Data.Checks;

/// <summary>Tables with a single row, and single values.</summary>
sealed class SettingCheck : TableCheck
{
    static readonly (string Key, string Type)[] Needed =
    [
        ("ComboHEShell_DamageMulti", "float"), ("Combo4HEShell_DamageMulti", "float"), ("ItalianCannon_MainShell_Damage_A", "float"),
        ("ItalianCannon_MainShellCD", "float"), ("ItalianCannon_HEShellCount", "int"),
        ("Level_FirstPass_Coin", "int"), ("Level_Exp", "int"), ("Level_Cube", "int"), ("Level_Chapter_Point", "int"),
        ("Level_Replay_Coin", "int"), ("Level_Replay_CoinsPerExp", "int"), ("Level_Replay_DailyCount", "int"),
        ("Level_Shortest_Seconds", "int"), ("Battle_Shortest_Seconds", "int"),
        ("Victory_DailyCount", "int"), ("Victory_Diamonds", "int"), ("Victory_Parts", "int"), ("MonthCard_DailyCubes", "int"),
        ("Honor_Victory", "int"), ("Honor_Draw", "int"), ("Honor_Defeat", "int"), ("Honor_Best", "int"), ("Honor_Victory_Computer", "int"),
    ];

    public override IEnumerable<string> Find()
    {
        var config = TableReader.DefaultConfig;
        // A null array fails the pattern, and an empty one is caught by All, which is true of an
        // empty sequence. Both ends of the range, 0 and 10, are allowed.
        if (config.pvp_map_rate is not { } rates || rates.All(rate => rate == 0) || rates.Any(rate => rate is < 0 or > 10))
            yield return Fault("Config", 0, "pvp_map_rate", "it needs chances from 0 to 10, and one above 0: else no battle finds a map.");
        if (config.pvp_half_bonus_limit >= config.pvp_none_bonus_limit)
            yield return Fault("Config", 0, "pvp_half_bonus_limit", "it must be below pvp_none_bonus_limit.");
        var game = TableReader.DefaultGameConfig;
        if (game.add_blood_weight <= 0)
            yield return Fault("GameConfig", 0, "add_blood_weight", "it must be above 0: the first trick is the one that is always possible.");
        if (TableReader.TankConfigTable[0].maus_small_hp_percent is < 0.1f or > 1)
            yield return Fault("TankConfig", 0, "maus_small_hp_percent", "it must be from 0.1 to 1.");
        // A missing key gives null, which differs from each type named in Needed, so a missing row
        // and a wrong type end in the same fault.
        foreach (var (key, type) in Needed)
            if (TableReader.KeyValueConfigTable.GetValueOrDefault(key)?.type_str != type)
                yield return Fault("KeyValueConfig", key, "type_str", $"the game needs this value, as {type}.");
        // A row passes as soon as one of the three readers can make something of it.
        foreach (var row in TableReader.KeyValueConfigTable.Values)
            if (!TableReader.TryGetIntKV(row.id!, out _) && !TableReader.TryGetFloatKV(row.id!, out _) && !TableReader.TryGetStringKV(row.id!, out _))
                yield return Fault("KeyValueConfig", row.id!, "value_str", $"\"{row.value_str}\" is no {row.type_str}.");
    }
}
