/*
 * Plays the server's part in the exchange of tables. On connecting, the game sends message 80 with
 * a hash for each table; the answer, also message 80, brings the texts of newer ones, which go to
 * TableReader and into LocalDBCtrl. Begin builds the game's side, Told reads the hashes and Answer
 * sends tables. To imitate a restart, a test destroys the old network object and calls Begin
 * again, with InitAllTable in between where the stored tables must be read anew.
 */
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Data;

public class TableSyncTests
{
    /// <summary>Starts the game's side anew, as if the program had begun again, and connects.</summary>
    static MemoryClient Begin()
    {
        Scene.Active.Name = "0Start";
        var client = new MemoryClient();
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client }, new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(),
            new("tables") { new NetTableSyncModule() },
        });
        // This comes last because the hashes are sent upon the connection; the sync module must be
        // in the scene by then.
        client.Connect();
        return client;
    }

    /// <summary>What the game has told the server last.</summary>
    static Dictionary<string, string> Told(MemoryClient client)
    {
        // A sent message is its number with the JSON right behind it, so two characters are cut
        // off. Field "0" is itself a text that holds JSON, hence the second parsing.
        Assert.That(client.Line.Sent[^1], Does.StartWith("80"));
        return JsonValue.Parse(JsonValue.Parse(client.Line.Sent[^1][2..])["0"]!.ToString()).To<Dictionary<string, string>>();
    }

    /// <summary>
    /// Wraps the tables as the game wraps its hashes: an object turned into text and put into field
    /// "0". Without tables that text is an empty object.
    /// </summary>
    static void Answer(MemoryClient client, params (string Name, string Json)[] tables) =>
        client.Line.Receive(80, new JsonValue { ["0"] = JsonValue.From(tables.ToDictionary(table => table.Name, table => table.Json)).ToJson() }.ToJson());

    [GameTest]
    public void The_server_hears_of_all_tables_at_each_connection()
    {
        var client = Begin();
        var hashes = Told(client);
        Assert.That(hashes, Has.Count.EqualTo(20));
        // The hash is stored even for the game's own table, while its text is not, as the end of
        // this test shows. A stored hash therefore does not prove that there is a stored table.
        Assert.That(hashes["Task"], Is.EqualTo(STool.GetMD5(TableReader.LoadTxtFile("Task"))).And.EqualTo(LocalDBCtrl.GetString("TABLE_MD5_Task")));
        Answer(client);
        // An answer without any content must be borne as well as one that names no table.
        client.Line.Receive(80, "");
        Assert.That(LocalDBCtrl.HasKey("TABLE_Task"), Is.False);
    }

    [GameTest]
    public void A_newer_table_counts_at_once_and_after_the_next_start()
    {
        const string Newer = """{"1":{"id":1,"parameters":"77"}}""";
        var client = Begin();
        TableReader.onTaskTableRefresh += () => Probe.Write(TableReader.TaskTable[1].parameters!);
        Answer(client, ("Task", Newer));
        AssertJournal("77");
        client.Disconnect();
        client.Connect();
        Assert.That(Told(client)["Task"], Is.EqualTo(STool.GetMD5(Newer)), "the server need not send it again");

        // The old objects must be gone before the second Begin, or two sets of modules would stand
        // in the scene.
        client.Object.DestroyNow();
        TableReader.InitAllTable();
        Assert.That((TableReader.TaskTable[1].parameters, Told(Begin())["Task"]), Is.EqualTo(("77", STool.GetMD5(Newer))));
    }

    [GameTest]
    public void A_broken_table_is_not_kept_and_hinders_no_other()
    {
        var client = Begin();
        var first = Told(client);
        // The broken table is named before the good one, so giving up at the first failure would
        // show as a missing 9.
        Answer(client, ("Task", """{"1":{"id":"""), ("TaskConfig", """{"0":{"finish_need_count":9}}"""));
        AssertError("Task");
        Assert.That((LocalDBCtrl.HasKey("TABLE_Task"), TableReader.TaskTable.ContainsKey(1)), Is.EqualTo((false, true)));
        Assert.That(TableReader.TaskConfigTable[0].finish_need_count, Is.EqualTo(9));
        // A null in place of the text must do no more harm than a broken one: it is logged, and
        // the other table still moves from 9 to 8.
        Answer(client, ("Task", null!), ("TaskConfig", """{"0":{"finish_need_count":8}}"""));
        AssertError("Task");
        Assert.That(TableReader.TaskConfigTable[0].finish_need_count, Is.EqualTo(8));
        client.Object.DestroyNow();
        Assert.That(Told(Begin())["Task"], Is.EqualTo(first["Task"]), "the server will send it again");
    }

    /// <summary>Somebody else's server could fill the file with them for good.</summary>
    [GameTest]
    public void A_table_of_which_the_game_knows_nothing_is_not_kept()
    {
        var client = Begin();
        Answer(client, ("Ballast", """{"1":{"id":1}}"""), ("TaskConfig", """{"0":{"finish_need_count":9}}"""));
        Assert.That(new[] { "TABLE_Ballast", "TABLE_MD5_Ballast", "TABLE_TaskConfig" }.Select(LocalDBCtrl.HasKey), Is.EqualTo(new[] { false, false, true }));
    }

    [GameTest]
    public void A_damaged_table_is_asked_for_again()
    {
        LocalDBCtrl.SetString("TABLE_Task", """{"1":{"id":""");
        // This hash matches no text. If it were sent as it is, the server could not learn that the
        // table is damaged; the hash of the game's own table must go out instead.
        LocalDBCtrl.SetString("TABLE_MD5_Task", "what the server has");
        Assert.That(Told(Begin())["Task"], Is.EqualTo(STool.GetMD5(TableReader.LoadTxtFile("Task"))));
    }
}
