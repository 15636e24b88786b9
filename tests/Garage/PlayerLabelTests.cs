/*
 * Checks the labels that show the player's coins, diamonds and level. Tests set PlayerData
 * directly, place a label beside its component through Show, and read the text after a number of
 * frames, since counts run towards their value gradually. Later values come through
 * ReceiveChangeJdata or by setting a field.
 */
using Game.Social;
using Game.Social.Labels;

namespace Tests.Garage;

public class PlayerLabelTests
{
    /// <summary>
    /// Label and component share one object; the label is handed to make so that the component can
    /// write into it.
    /// </summary>
    static Label Show(Func<Label, Component> make)
    {
        Place(new UiObject("label") { new Label("").As(out var text), make(text) });
        return text;
    }

    [GameTest]
    public void Counts_go_on_from_what_the_player_has_seen_last()
    {
        PlayerData.Singleton.playerData = new() { coin = 300, diamond = 20 };
        var first = Show(static text => new CoinsText { text = text });
        Frames(25);
        // After 25 frames the count is about halfway to 300.
        Assert.That(int.Parse(first.Text), Is.EqualTo(150).Within(10));
        Frames(40);
        PlayerData.Singleton.playerData.coin = 400; // won meanwhile
        // The new label goes on from the 300 that the first one reached. After two frames it is
        // still near there, not near 0 and not yet at 400.
        var next = Show(static text => new CoinsText { text = text });
        Frames(2);
        Assert.That(int.Parse(next.Text), Is.InRange(300, 320));
        Frames(60);
        Assert.That(next.Text, Is.EqualTo("400"));
    }

    [GameTest]
    public void Who_buys_quickly_sees_the_count_go_down_all_the_time()
    {
        PlayerData.Singleton.playerData = new() { diamond = 200 };
        var text = Show(static text => new DiamondsText { text = text });
        Frames(60);
        var last = 200;
        for (var i = 0; i < 8; i++)
        {
            // Targets fall from 180 to 40 in steps of 20, one every 15 frames.
            PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse($$"""{"diamond":{{180 - 20 * i}}}"""));
            for (var frame = 0; frame < 15; frame++, last = int.Parse(text.Text))
            {
                Frames();
                // Compares with the frame before, as the loop updates last only after this check.
                // A count that jumped back up at a new target would fail here.
                Assert.That(int.Parse(text.Text), Is.LessThanOrEqualTo(last));
            }
        }
        // Guards against a label that never rises only because it hardly moves.
        Assert.That(last, Is.LessThan(100));
    }

    /// <summary>
    /// Ten points make a level and the rest is dropped: 9 gives 0, 10 gives 1 and 24 gives 2.
    /// </summary>
    [TestCase(0, "0")]
    [TestCase(9, "0")]
    [TestCase(10, "1")]
    [TestCase(24, "2")]
    [GameTest]
    public void Experience_makes_the_level(int exp, string level)
    {
        PlayerData.Singleton.playerData = new() { exp = exp };
        var (plain, captioned) = (Show(static text => new PlayerExprienceText { text = text }), Show(static text => new PlayerExprienceText { text = text, localizeKey = "coin" }));
        Frames();
        Assert.That((plain.Text, captioned.Text), Is.EqualTo((level, $"{Localization.Get("coin")} {level}")));
    }

    [GameTest]
    public void The_word_beside_a_value_follows_the_player_s_language()
    {
        (PlayerData.Singleton.playerData, Localization.language) = (new() { exp = 10 }, "English");
        var text = Show(static text => new PlayerExprienceText { text = text, localizeKey = "coin" });
        Frames();
        var before = text.Text;
        Localization.language = Localization.knownLanguages[0];
        // No frame passes after the language changes, so the label must follow at once. Comparing
        // with the text before makes sure that the word really differs.
        Assert.That(text.Text, Is.EqualTo($"{Localization.Get("coin")} 1").And.Not.EqualTo(before));
    }

    [GameTest]
    [TestCase("English", 1, "1 Coin, 1 Cube, 1 Part"), TestCase("English", 2, "2 Coins, 2 Cubes, 2 Parts"), TestCase("Tiếng việt nam", 1, "1 Xu, 1 Khối, 1 Linh kiện")]
    public void The_purse_names_one_and_many(string language, int count, string said)
    {
        PlayerData.Singleton.playerData = new() { coin = count, cube = count, common_components = count };
        UiObject[] pills = [.. new[] { "coin", "cube", "common_components" }.Select(CurrencyPill.Build)];
        foreach (var pill in pills)
            Place(pill);
        // The counts get time to run to their end before the language is set, so the pills must
        // also rename themselves afterwards.
        Frames(60);
        Localization.language = language;
        Frames(60);
        Assert.That(string.Join(", ", pills.Select(static pill => $"{Word(pill, "count")} {Word(pill, "name")}")), Is.EqualTo(said));

        static string Word(UiObject pill, string part) => ((UiObject)pill.Find(part)!).Get<Label>().Text;
    }

    [GameTest]
    public void Who_cares_hears_how_many_diamonds_there_are()
    {
        PlayerData.Singleton.playerData = new() { diamond = 20 };
        Place(new("listener") { new DiamondsChangedListener() });
        Frames();
        var heard = new List<int>();
        // Subscribed after the first frame, so the 20 at the start is not heard. The change to 15
        // must arrive during the call itself, as no frame follows it.
        DiamondsChangedListener.onDiamondsChanged += heard.Add;
        PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse("""{"diamond":15}"""));
        Assert.That(heard, Is.EqualTo(new[] { 15 }));
    }
}
