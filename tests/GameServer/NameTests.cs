/*
 * Asks the server for one new name per case and compares the answer's code, the nickname, the
 * cards left and the pushes. A refused name must leave all of them as they were.
 */
namespace Tests.GameServer;

public class NameTests
{
    /// <summary>
    /// Blanks and line breaks are cut off at the ends only, so "Otto\n" passes and "Ot\nto" does
    /// not.
    /// </summary>
    [GameTest]
    [TestCase("Otto_88", 0, "")]
    [TestCase(" Jürgen D. ", 0, "")]
    [TestCase("坦克大王", 0, "")]
    [TestCase("Otto of the East", 12, "")]
    [TestCase("煞笔x", 13, "**x")]
    [TestCase("", 14, "")]
    [TestCase("<b>Otto", 14, "")]
    [TestCase("Otto\n", 0, "")]
    [TestCase("Ot\nto", 14, "")]
    [TestCase("Otto 🚜", 14, "")]
    [TestCase("Otto\ud83d", 14, "")]
    public void A_name_that_others_can_read_costs_a_card_and_any_other_nothing(string name, int code, string word)
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        var (old, cards) = (player.MainData!.nickname, player.MainData.rename_card);
        Assert.That(Ask(name), Is.EqualTo($$"""{"0":{{code}},"1":"{{word}}"}"""));
        Assert.That((player.MainData.nickname, player.MainData.rename_card), Is.EqualTo(code == 0 ? (name.Trim(), cards - 1) : (old, cards)));
        Assert.That(guest.Pushes, Has.Count.EqualTo(code == 0 ? 1 : 0));
        if (code != 0)
            return;
        // The only card is spent by now, so a 0 shows that repeating one's present name costs
        // nothing.
        Assert.That(Ask(name), Does.StartWith("""{"0":0"""), "who has not heard the answer asks again");
        Assert.That(Ask("Tom"), Does.StartWith("""{"0":11"""), "he had one card");

        string Ask(string name) => guest.Ask(100, new JsonValue { ["0"] = name }.ToJson());
    }
}
