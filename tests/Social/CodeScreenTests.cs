/*
 * Types codes into the exchange screen and plays the server through a MemoryClient: what the
 * screen sends is read from Line.Sent, and answers are put in with Line.Receive. Open loads the
 * screen and places the network modules, so it comes before Send. Two phrases are handled on the
 * device and guests are turned away before anything is sent, so there the tests look for an empty
 * line. The last test calls the reward text directly and needs no scene.
 */
using Game.Account;
using Game.Battle.Peers;
using Game.Data.Store;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Social;

public sealed class CodeScreenTests
{
    readonly MemoryClient client = new();

    static TextField Field => Scene.FindNamed("entry")!.FindBelow<TextField>()!;

    /// <summary>
    /// Empty whenever no alert is visible, even if an old text is still in it, so an empty result
    /// means that nothing is being told.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    void Open()
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/CodeScreen");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetExchangeCodeModule() });
    }

    static void Send(string typed)
    {
        UiPlay.Click(Field);
        UiPlay.Write(typed);
        UiPlay.Click(Scene.FindNamed("exchange")!.Get<Button>());
    }

    [GameTest]
    public void A_code_goes_out_in_small_letters_and_what_it_brings_is_told()
    {
        Open();
        Assert.That(Field.IsFocused, "one can write at once");
        Send(" WELCOME ");
        // The code is put in small letters but keeps its blanks. A sent line is the message number
        // directly followed by JSON, and the field is cleared at once, before any answer.
        Assert.That((client.Line.Sent.Single(), Field.Text), Is.EqualTo(("""700{"0":" welcome "}""", "")));
        // The reward is JSON text within the JSON answer, which is why its quotes are escaped.
        client.Line.Receive(Msg.EXCHANGECODE, """{"0":0,"1":"{\"coin\":100,\"cube\":2}"}""");
        Assert.That(Alert, Is.EqualTo(Localization.Get("Alt_CongratulationsGot", "\r\nCoins : 100\r\nCubes : 2\r\n")));
        Frames(10);
        Assert.That(Scene.FindNamed("windfall"), Is.Not.Null, "it flies into the purse");
    }

    /// <summary>
    /// Codes 11, 12 and 13 have a text of their own; 10 and 14 share the general one.
    /// </summary>
    [GameTest]
    [TestCase(10, "redeem_failed")]
    [TestCase(11, "redeem_failed_already_redeemed")]
    [TestCase(12, "redeem_failed_same_code_once")]
    [TestCase(13, "redeem_code_expired")]
    [TestCase(14, "redeem_failed")]
    public void A_refusal_says_why(int code, string key)
    {
        Open();
        Send("old");
        client.Line.Receive(Msg.EXCHANGECODE, $$"""{"0":{{code}},"1":"{}"}""");
        Assert.That(Alert, Is.EqualTo(Localization.Get(key)));
    }

    [GameTest]
    public void Two_phrases_are_for_developers_and_stay_here()
    {
        Open();
        // On first, then off, which also leaves the static property switched off at the end.
        foreach (var isWanted in new[] { true, false })
        {
            // The first phrase has blanks around it and still counts, unlike a code, which goes
            // out with its blanks.
            Field.Text = isWanted ? "  启用弹道监视 " : "停用弹道监视";
            UiPlay.Click(Scene.FindNamed("exchange")!.Get<Button>());
            Assert.That((TankNetWorkManager.ShellDebugProperty.V, Field.Text, Alert), Is.EqualTo((isWanted, "", Localization.Get(isWanted ? "弹道监视已启用" : "弹道监视已停用"))));
            // The alert is closed before the next pass presses the same button.
            AlertView.instance!.OnConfirmButtonClick();
            Frames(40);
        }
        Assert.That(client.Line.Sent, Is.Empty);
    }

    /// <summary>A guest is who could log in elsewhere and has not.</summary>
    [GameTest]
    [TestCase(MarketChannelType.Test, SocialType.None, false)]
    [TestCase(MarketChannelType.Google, SocialType.None, false)]
    [TestCase(MarketChannelType.Official, SocialType.None, true)]
    [TestCase(MarketChannelType.Official, SocialType.TapTap, false)]
    public void Only_guests_are_sent_to_log_in_first(MarketChannelType channel, SocialType platform, bool isGuest)
    {
        Open();
        // Channel and platform are changed after the screen is open, so whether he is a guest must
        // be found out when the button is pressed.
        BuildSettings.Current.channel = $"{channel}";
        PlayerData.Singleton.playerData!.social_type = (int)platform;
        Send("welcome");
        // A guest keeps what he typed and nothing goes out; for the others one line is sent and
        // the field is emptied.
        Assert.That((PlayerData.Singleton.IsGuest, client.Line.Sent.Count, Field.Text), Is.EqualTo(isGuest ? (true, 0, "welcome") : (false, 1, "")));
        Assert.That(Alert, Is.EqualTo(isGuest ? Localization.Get("guest_mode_cannot_use_codes_quick_play_warning") : ""));
    }

    [GameTest]
    public void Rewards_are_lines_and_one_of_a_thing_is_not_many()
    {
        Localization.language = "English";
        // The lines follow the order of the keys, and only the amount 1 takes the singular.
        Assert.That(NetExchangeCodeModule.GetJsonContent(new() { ["cube"] = 1, ["coin"] = 1200 }), Is.EqualTo("Cube : 1\r\nCoins : 1200"));
        // Null, a list, a bare number and an object without entries give an empty text instead of
        // an exception.
        Assert.That(new[] { null, JsonValue.Array(1, 2), 5, new JsonValue() }.Select(NetExchangeCodeModule.GetJsonContent), Is.All.Empty);
    }
}
