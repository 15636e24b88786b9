/*
 * Checks where TableReader takes its tables from and when it lets go of them. A table may lie in
 * LocalDBCtrl as text under "TABLE_" and its name, with a hash under "TABLE_MD5_" and the name;
 * otherwise the game's own counts. TakeOver brings in a server's text, InitAllTable reads the
 * tables as at a start, ReloadTable replaces one in memory, and UseAuthoredTables turns away from
 * the stored ones. The last test covers the typed lookups in KeyValueConfig.
 */
namespace Tests.Data;

public class TableReaderTests
{
    /// <summary>
    /// The hit points of 5 tell this row from the game's own, which has 3000. The unknown column
    /// holds an array to show that the reader passes over what it has no place for.
    /// </summary>
    const string OneTank = """{"1": {"id": 1, "base_hp": 5, "speed": 40, "cd": 1, "no_such_column": [1]}}""";

    [GameTest]
    public void A_stored_table_comes_before_the_game_s_own_but_lacks_no_tank_and_a_game_server_ignores_it()
    {
        LocalDBCtrl.SetString("TABLE_TankProperties", OneTank);
        LocalDBCtrl.SetString("TABLE_StoreItems", """{"7": {"id": 7, "cost_count": 3}}""");
        // The stored row is taken as it is: weapon_type, which it lacks, stays null.
        Assert.That(TableReader.TankPropertiesTable[1], Has.Property("base_hp").EqualTo(5).And.Property("cd").EqualTo(1f).And.Property("weapon_type").Null);
        // T34 is not in the stored text, so its row must come from the game's own table. The store
        // below is not filled up in this way and has item 7 alone.
        Assert.That(TableReader.TankPropertiesTable[(int)TankType.T34].base_hp, Is.GreaterThan(1000));
        Assert.That(TableReader.StoreItemsTable.Keys, Is.EqualTo(new[] { 7 }), "what the server no longer sells stays away");

        TableReader.UseAuthoredTables();
        Assert.That((TableReader.TankPropertiesTable[1].base_hp, TableReader.StoreItemsTable.ContainsKey(7)), Is.EqualTo((3000, false)));
    }

    [GameTest]
    public void A_damaged_table_is_dropped_at_the_start()
    {
        // In turn: a text cut short, an array, a bare null, a row that is null, a key that is no
        // number, a word where a number belongs, and nothing at all. The first three and the last
        // have no rows to offer; the others fail inside one.
        foreach (var damage in (string[])["{\"1\": {\"base", "[]", "null", "{\"1\": null}", "{\"one\": {}}", "{\"1\": {\"base_hp\": \"many\"}}", ""])
        {
            LocalDBCtrl.SetString("TABLE_TankProperties", damage);
            // The hash has to go together with the text. Left behind, it would tell the server
            // that this game has a table which was in fact dropped.
            LocalDBCtrl.SetString("TABLE_MD5_TankProperties", "0123");
            TableReader.InitAllTable();
            Assert.That(TableReader.TankPropertiesTable[1].base_hp, Is.EqualTo(3000), damage);
            Assert.That((LocalDBCtrl.HasKey("TABLE_TankProperties"), LocalDBCtrl.HasKey("TABLE_MD5_TankProperties")), Is.EqualTo((false, false)), damage);
        }
    }

    [GameTest]
    public void A_table_from_the_game_server_is_used_at_once_and_after_the_next_start()
    {
        var heard = new List<int>();
        // The listener reads the table itself, so the 5 it notes proves that the new table is in
        // place before the event is raised. A -1 would mean that the store's event was raised for
        // a table of tanks.
        TableReader.onTankPropertiesTableRefresh += () => heard.Add(TableReader.TankPropertiesTable[1].base_hp);
        TableReader.onStoreItemsTableRefresh += () => heard.Add(-1);
        Assert.That(TableReader.TakeOver("TankProperties", OneTank));
        Assert.That(heard, Is.EqualTo(new[] { 5 }));
        Assert.That(TableReader.TankPropertiesTable.Count, Is.EqualTo(TankEnumTool.AllTankTypes.Length), "a server that knows fewer tanks takes none away");
        // The hash belongs to the exact text of OneTank; even another space in that constant
        // changes it.
        Assert.That(LocalDBCtrl.GetString("TABLE_MD5_TankProperties"), Is.EqualTo("15580E2B1E72A98C674F9D3486DCDEC7"));
        TableReader.InitAllTable();
        Assert.That(TableReader.TankPropertiesTable[1].base_hp, Is.EqualTo(5));
        // Still one entry: reading the stored table at a start raises no event.
        Assert.That(heard, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void A_table_that_cannot_be_read_is_neither_used_nor_kept()
    {
        var before = TableReader.TaskTable;
        TableReader.onTaskTableRefresh += () => Assert.Fail("nothing was replaced");
        Assert.That(TableReader.TakeOver("Task", "{\"1\": {\"id\": "), Is.False);
        AssertError("Task", "cannot be read");
        // The very same object must still be there, not an equal one read again.
        Assert.That(TableReader.TaskTable, Is.SameAs(before));
        Assert.That((LocalDBCtrl.HasKey("TABLE_Task"), LocalDBCtrl.HasKey("TABLE_MD5_Task")), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void Capitals_count_in_names_of_tables()
    {
        var before = TableReader.ConfigTable;
        // A name that fits no table is passed over without an exception. The same empty object
        // under the right name is a valid table and leaves no rows.
        TableReader.ReloadTable("config", "{}");
        Assert.That(TableReader.ConfigTable, Is.SameAs(before));
        TableReader.ReloadTable("Config", "{}");
        Assert.That(TableReader.ConfigTable, Is.Empty);
    }

    [GameTest]
    public void Single_values_have_a_type_and_a_new_table_replaces_those_already_read()
    {
        TableReader.ReloadTable("KeyValueConfig", """
            {
              "shots": {"id": "shots", "type_str": "int", "value_str": "10"},
              "share": {"id": "share", "type_str": "float", "value_str": "0.5"},
              "words": {"id": "words", "type_str": "string", "value_str": "10"},
              "wrong": {"id": "wrong", "type_str": "int", "value_str": "ten"}
            }
            """);
        // The declared type decides, not the look of the value: "words" holds 10 but is a string,
        // and "share" is not rounded to an int. A value that does not fit its type and a key
        // without a row both give false and 0.
        var ints = new[] { "shots", "share", "words", "wrong", "none" }.Select(key => (TableReader.TryGetIntKV(key, out var number), number));
        Assert.That(ints, Is.EqualTo(new[] { (true, 10), (false, 0), (false, 0), (false, 0), (false, 0) }));
        var floats = new[] { "share", "shots" }.Select(key => (TableReader.TryGetFloatKV(key, out var number), number));
        Assert.That(floats, Is.EqualTo(new[] { (true, 0.5f), (false, 0f) }));
        var texts = new[] { "words", "shots" }.Select(key => (TableReader.TryGetStringKV(key, out var text), text));
        Assert.That(texts, Is.EqualTo(new[] { (true, "10"), (false, "") }));

        // Both keys were read above, so values remembered from the old table would show here as 10
        // for shots and as a share that still exists.
        TableReader.ReloadTable("KeyValueConfig", """{"shots": {"id": "shots", "type_str": "int", "value_str": "12"}}""");
        Assert.That((TableReader.TryGetIntKV("shots", out var shots), shots, TableReader.TryGetFloatKV("share", out _)), Is.EqualTo((true, 12, false)));
    }
}
