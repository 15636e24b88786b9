/*
 * Tests the widgets that show player data as text: a number that counts up to its new value and a
 * text that follows a named key. Show places a widget beside its label and runs a frame so that it
 * can start listening, and Receive then sends it a change through PlayerData. The last test
 * replaces the login through a small network scene, to see which listeners are told afterwards.
 * The nested classes at the end supply only the property name and the count that the abstract
 * widgets need.
 */
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Data;

public class PlayerInfoTests
{
    static T Show<T>(Func<Label, T> make) where T : Component
    {
        // The label starts as "-", so a test can tell a widget that never wrote from one that
        // wrote an empty text.
        Place(new UiObject("widget") { new Label("-").As(out var text), make(text).As(out var widget) });
        Frames();
        return widget;
    }

    static void Receive(string key, JsonValue value)
    {
        // A record is needed to take the change, but a full login is not, so an empty one is put
        // in if there is none.
        PlayerData.Singleton.playerData ??= new();
        PlayerData.Singleton.ReceiveChangeJdata(new() { [key] = value });
    }

    [GameTest]
    public void Coins_count_up_for_a_second_and_arrive_exactly()
    {
        Receive("coin", 100);
        var coins = Show(text => new CoinsText { text = text, CurrentCount = 100 });
        // With game time stopped, the count must run on unscaled time to move at all.
        Time.Scale = 0;
        Receive("coin", 160);
        var shown = new List<int>();
        for (var i = 0; i < 50; i++)
        {
            // CurrentCount keeps the old value while the text is counting and takes the new one
            // only at the end.
            Assert.That(coins.CurrentCount, Is.EqualTo(100));
            Frames();
            shown.Add(int.Parse(coins.text.Text));
        }
        Assert.That(shown, Is.Ordered);
        // The way from 100 to 160 takes 50 frames, 1.2 a frame. The first shows 101.2 cut to 101,
        // the 25th shows 130.
        Assert.That((shown[0], shown[24]), Is.EqualTo((101, 130)));
        Frames(2);
        Assert.That((coins.text.Text, coins.CurrentCount), Is.EqualTo(("160", 160)));
        // Counting down works alike: 160 - 10 * 24 / 50 is 155.2, shown as 155.
        Receive("coin", 150);
        Frames(24);
        Assert.That(coins.text.Text, Is.EqualTo("155"));
        Receive("coin", 261);
        Frames(24);
        // A new value in mid-count starts from the visible 155: 155 + 106 * 24 / 50 is 205.88,
        // shown as 205. Starting from 150 would give 203, from 160 it would give 208.
        Assert.That(coins.text.Text, Is.EqualTo("205"), "it goes on from what he sees");
    }

    [GameTest]
    public void A_text_shows_the_value_as_it_is_and_follows_the_name_it_is_given()
    {
        PlayerData.SetValueByKey("nickname", "Otto");
        PlayerData.SetValueByKey("honor", 12);
        var widget = Show(text => new NamedText { text = text, Name = "nickname" });
        Assert.That(widget.text.Text, Is.EqualTo("Otto"));
        widget.Name = "honor";
        // Refresh is what makes the widget read and follow its new name. After it, changes of the
        // old key no longer reach the text.
        widget.Refresh();
        Assert.That(widget.text.Text, Is.EqualTo("12"));
        Receive("nickname", "Nova");
        Assert.That(widget.text.Text, Is.EqualTo("12"));
        Receive("honor", 13);
        Assert.That(widget.text.Text, Is.EqualTo("13"));
        // A key without a value leaves the last text standing instead of clearing it.
        widget.Name = "unknown";
        widget.Refresh();
        Assert.That(widget.text.Text, Is.EqualTo("13"));
    }

    [GameTest]
    public void What_is_destroyed_hears_of_nothing()
    {
        var widget = Show(text => new NamedText { text = text, Name = "nickname" });
        // Destroying the object must end the listening; otherwise the label, still readable here,
        // would turn to "Nova".
        widget.Object.DestroyNow();
        Receive("nickname", "Nova");
        Assert.That(widget.text.Text, Is.EqualTo("-"));
    }

    /// <summary>The server can tell nothing while the line is broken. Nobody hears of what is as before: some screens celebrate what is new.</summary>
    [GameTest]
    public void Whoever_listens_hears_what_has_changed_until_the_next_login()
    {
        var client = new MemoryClient();
        var entrance = new Entrance();
        Place(new("network") { new VNetworkManager { client = client, loginModule = entrance }, new Actor(), client, new ClientMsgDespatcher(), entrance });
        var widget = Show(text => new NamedText { text = text, Name = "nickname" });
        LogIn("Otto");
        foreach (var key in new[] { "nickname", "coin", "tank" })
            PlayerData.AddListener(key, value => Probe.Write($"{key}={value}"));
        // InitByJsonString itself calls no listener, so the comparison with the state before is
        // told after the entrance reports the login. Coins and tanks came back the same, hence
        // only the nickname is heard.
        LogIn("Nova");
        AssertJournal("nickname=Nova");
        Assert.That(widget.text.Text, Is.EqualTo("Nova"));
        LogIn("Nova");
        AssertJournal("");

        void LogIn(string name)
        {
            // The new login is made from the present state, with only the nickname exchanged. The
            // player's part is text, so it is parsed, altered and written back as text.
            var content = PlayerData.Singleton.ToContent();
            var player = JsonValue.Parse($"{content["player"]}");
            player["nickname"] = name;
            content["player"] = player.ToJson();
            PlayerData.Singleton.InitByJsonString(content);
            entrance.LogIn();
        }
    }

    sealed class CoinsText : BaseGrowContentInfoListener
    {
        public override string PropertyName => "coin";
        public override int CurrentCount { get; set; }
    }

    sealed class NamedText : BasePlayerInfoText
    {
        public required string Name { get; set; }
        public override string PropertyName => Name;
    }
}
