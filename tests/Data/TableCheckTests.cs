/*
 * Proves that the table checks notice wrong data. The first test puts one slip at a time into the
 * authored tables through TableReader, runs the TableCheck subclasses over them and looks for the
 * expected words among their complaints. The other two call ColumnCheck.FaultsOf and
 * NewPlayerCheck.FaultsOf directly, with a small JSON text and with an edited copy of the new
 * player's data, and compare the complaints word for word. Wordings and authored numbers are thus
 * part of the contract: a rebalanced table or a rephrased complaint can fail these tests.
 */
using System.Text.Json.Nodes;
using Game.Data.Checks;

namespace Tests.Data;

public class TableCheckTests
{
    /// <summary>What a designer may get wrong, and words of the complaint. A null takes the row or the column away.</summary>
    static readonly (string Table, string Row, string? Column, string? Value, string? Complaint)[] Slips =
    [
        ("TankProperties", "1034", null, null, "there is no row for T34 (1034)"),
        ("TankProperties", "5", "cd", "0", "row 5, cd: it must be above 0"),
        ("TankProperties", "2001", "skill2_cd", "0", "row 2001, skill2_cd"),
        ("TankProperties", "3", "tank_class", "\"scout\"", "row 3, tank_class: there is no icon \"scout\""),
        ("TankProperties", "1001", "unlock_amount", "3", "row 1001, unlock_amount"),
        ("TankProperties", "3", "weapon_type", "\"SMB\"", "row 3, weapon_type: there is no shell \"SMB\""),
        ("TankProperties", "3", "upgrade_cost", "[10, 24, 24, 90]", "row 3, upgrade_cost"),
        ("TankProperties", "3", "base_damage", "2500", "E3 needs"),
        ("TankProperties", "100", "base_hp", "9000", "E100 dies of"),
        ("TankProperties", "11", "unlock_type", "\"coins\"", "there is no way to get E11"),
        ("TankProperties", "100", "unlock_amount", "900000", "hours of play to get E100"),
        ("TankProperties", "1100", "unlock_amount", "9999", "T100 must be sold here once, for 9999 diamonds"),
        ("ShellProperties", "1302", "ap_arr", "[40, 46, 52, 58]", "row 1302, ap_arr"),
        ("ShellProperties", "1302", "extra_per_damage_arr", "[0, 0, 0, 0, 200]", "with APFSDS, E1 needs"),
        ("ShellRarityCost", "4", "cost_coin2", "100", "row 4, cost_coin"),
        ("TankPaint", "1034000", null, null, "T34 has no paint of its own"),
        ("TankPaint", "1001", "cost_type", "\"gold\"", "row 1001, cost_type"),
        ("TankComponent", "11000", "cost_count", "5", "row 11000, cost_count: the first component of a tank must be everybody's"),
        ("TankComponent", "11001", "second_weapon_type", "\"HS\"", "row 11001, second_weapon_type: there is no shell \"HS\""),
        ("GiftBoxRate", "1", "rate", "31", "the rates of a normal_gift_box add up to 101"),
        ("GiftBoxRate", "21", "count", "900", "what is in a royal_gift_box can be sold for"),
        ("GiftBoxRate", "7", "extra_params", "[]", "there is no way to get T1500"),
        ("StoreItems", "2100", "item_id", "\"vampire\"", "row 2100, item_id: p_vampire_shell must be sold here"),
        ("StoreItems", "402", "cost_count", "400", "what is in a battle_gift_box can be sold for"),
        ("StoreItems", "105", "cost_count", "1000", "whoever turns these diamonds into coins again gets rich"),
        ("SignInReward", "30", null, null, "it needs the rows 0 to 30"),
        ("SignInNewPlayerReward", "6", "content", "\"Spoon\"", "1 \"Spoon\" is no tank"),
        ("Task", "5", "parameters", "\"two\"", "row 5, parameters"),
        ("Task", "8", "parameter_limit", "\"\"", "row 8, parameter_limit: its rule needs \"tank_has\""),
        ("TaskConfig", "0", "finish_need_count", "6", "a player has fewer tasks"),
        ("Config", "0", "pvp_map_rate", "[0, 0]", "no battle finds a map"),
        ("KeyValueConfig", "Level_Exp", "value_str", "\"ten\"", "\"ten\" is no int"),
        ("KeyValueConfig", "Level_Replay_Coin", "value_str", "\"400\"", "400 coins for a level that was won before"),
        ("KeyValueConfig", "Level_Shortest_Seconds", "value_str", "\"0\"", "whoever reports the same victory each second"),
        ("KeyValueConfig", "Victory_Parts", "value_str", "\"1\"", "hours of play to bring FireTank to its full level"),
        ("KeyValueConfig", "ItalianCannon_MainShellCD", "type_str", "\"int\"", "row ItalianCannon_MainShellCD, type_str: the game needs this value, as float"),
        ("ConstructItems", "51", "limit_count_pvp", "-1", null),
        ("ConstructItems", "60", "is_tank", "0", "row 60, is_tank"),
        ("ConstructItems", "7", "need_unlock", "4002", "the store has no item 4002"),
        ("ConstructConfig", "0", "map_max_length", "70000", "map_max_length"),
        ("CMapConfig", "2", null, null, "there is no row for PVP (2)"),
        ("Task", "5", "des_key", "\"task_win\"", "Task.json: there is no text \"task_win\""),
    ];

    [GameTest]
    public void Slips_in_the_tables_are_found()
    {
        // Reflection finds the checks, so a new subclass takes part without being listed here. It
        // must not be abstract and needs a public parameterless constructor, or CreateInstance
        // throws. The same instances serve for the whole list, so a check that remembered anything
        // between two calls of Find would carry one slip over into the next.
        var checks = typeof(TableCheck).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TableCheck)))
            .Select(type => (TableCheck)Activator.CreateInstance(type)!).ToArray();
        foreach (var (table, row, column, value, complaint) in Slips)
        {
            // Going back to the authored tables undoes the slip before this one. Without it the
            // faults would pile up, and the entry that expects no complaint would fail on those of
            // its predecessors.
            TableReader.UseAuthoredTables();
            var rows = JsonNode.Parse(TableReader.LoadTxtFile(table))!.AsObject();
            if (column == null)
                rows.Remove(row);
            else
                rows[row]![column] = JsonNode.Parse(value!);
            // The value was parsed as JSON, which is why texts in the list carry quotes of their
            // own: "0" becomes a number, "\"scout\"" a string. Find takes no argument, so the
            // edited table has to be in TableReader before the checks run.
            TableReader.ReloadTable(table, rows.ToJsonString());
            var faults = checks.SelectMany(check => check.Find()).ToArray();
            // One complaint with these words is enough, and others may stand beside it, since one
            // wrong number can break several rules. An entry without a complaint (limit_count_pvp
            // of -1) is stricter: no check may find anything, which also shows that the remaining
            // authored tables pass.
            Assert.That(faults, complaint == null ? Is.Empty : Has.Some.Contains(complaint), $"{table}, row {row}, {column}: {value}");
        }
    }

    [GameTest]
    public void A_slip_in_a_column_s_name_or_a_row_s_number_is_found()
    {
        // Row 1 has the right id but an unknown column, row 2 carries the id 3, and row 3 has no
        // id, which counts as a wrong one. The complaints must come in the order of the rows.
        var faults = ColumnCheck.FaultsOf("Task", """{"1": {"id": 1, "bonus": 5}, "2": {"id": 3}, "3": {}}""", typeof(TaskTableData));
        Assert.That(faults, Is.EqualTo(new[]
        {
            "row 1: a Task has no \"bonus\".", "row 2, id: it is not the row's number.", "row 3, id: it is not the row's number.",
        }));
    }

    [GameTest]
    public void A_new_player_has_all_that_the_first_battle_takes()
    {
        var player = JsonNode.Parse(Resources.ReadText("1Data/PLAYER_DATA"))!.AsObject();
        // The untouched player must pass first, so that whatever is found below stems from the
        // edits.
        Assert.That(NewPlayerCheck.FaultsOf(player), Is.Empty);
        // Five edits lead to six complaints. The shell that KongFuTank lacks has no edit of its
        // own; it is a consequence of the others, as the player had no fault before.
        player["tank"]!["2008"] = new JsonObject { ["tank_id"] = 2007 };
        player["task"]!["3"]!["task_table_id"] = 99;
        player["e1_levels"] = "00000";
        player["coins"] = 5;
        player["shell"]!["1000"]!["level"] = 2;
        // The file's name is cut off by its length, without a look at the text, so a complaint
        // that began otherwise would show up here mangled. Their order is compared too.
        Assert.That(NewPlayerCheck.FaultsOf(player).Select(fault => fault["1Data/PLAYER_DATA.json, ".Length..]), Is.EqualTo(new[]
        {
            "tank, row 2008: it must begin with its number.", "shell, row 1000, level: there is no such column.", "coins: players have no such column.",
            "shell: KongFuTank needs KF_YONGCHUN_DORSAK (7300).",
            "task, row 3, task_table_id: there is no such task.", "e1_levels: the first level must be open.",
        }));
    }
}
