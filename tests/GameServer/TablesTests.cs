/*
 * Checks that request 80, which carries the MD5 of each table a game knows, returns the text of
 * those that differ and ignores names the server does not have.
 */
namespace Tests.GameServer;

public class TablesTests
{
    [GameTest]
    public void A_game_gets_the_tables_in_which_it_is_behind()
    {
        var place = new Place();
        using var guest = place.Enter();
        var known = TableReader.Names.ToDictionary(name => name, name => STool.GetMD5(TableReader.LoadTxtFile(name)));
        Assert.That(Ask(guest), Is.Empty);
        (known["Task"], known["OfAnotherGame"]) = ("old", "new");
        Assert.That(Ask(guest), Is.EqualTo(new Dictionary<string, string> { ["Task"] = TableReader.LoadTxtFile("Task") }));

        // Ask reads known anew at each call. Overwriting values while going through the keys is
        // allowed in current .NET; adding a key would throw.
        foreach (var name in known.Keys)
            known[name] = "";
        Assert.That(Ask(guest), Is.Empty, "once for each connection");
        using var next = place.Enter();
        Assert.That(Ask(next).Keys, Is.EquivalentTo(known.Keys.Except(["OfAnotherGame"])), "all fit into one message");

        Dictionary<string, string> Ask(Guest guest) => guest.AskFor(80, JsonValue.From(known)).To<Dictionary<string, string>>();
    }
}
