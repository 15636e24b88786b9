namespace Tests.GameServer;

public class TablesTests
{
    [GameTest]
    public void A_game_gets_the_tables_in_which_it_is_behind()
    {
        using var guest = new Place().Enter();
        var known = TableReader.Names.ToDictionary(name => name, name => STool.GetMD5(TableReader.LoadTxtFile(name)));
        Assert.That(Ask(), Is.Empty);
        (known["Task"], known["OfAnotherGame"]) = ("old", "new");
        Assert.That(Ask(), Is.EqualTo(new Dictionary<string, string> { ["Task"] = TableReader.LoadTxtFile("Task") }));

        foreach (var name in known.Keys)
            known[name] = "";
        Assert.That(Ask().Keys, Is.EquivalentTo(known.Keys.Except(["OfAnotherGame"])), "all fit into one message");

        Dictionary<string, string> Ask() => guest.AskFor(80, JsonValue.From(known)).To<Dictionary<string, string>>();
    }
}
