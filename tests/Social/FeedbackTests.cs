/*
 * Writes to the developers through the feedback screen and checks the answer's way back to the
 * player, with a MemoryClient in place of the server. Open loads a screen, places the network
 * parts and connects last; Write then fills the field and presses the send key. An outcome is told
 * when the server answers or the connection breaks. The reply to read is part of the player's
 * data, and it decides about the red dot and, together with the server's name, whether the screen
 * can be reached.
 */
using Game.Net;
using Game.Net.Despatch;
using Game.Social.Feedback;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Social;

public sealed class FeedbackTests
{
    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// Searches below the feedback screen only, and hidden objects too, because on the home screen
    /// the feedback screen is not open yet.
    /// </summary>
    static UiObject Part(string name) => (UiObject)Scene.Active.FindBelow<FeedbackScreen>(inactive: true)!.Object.FindNamed(name, inactive: true)!;

    void Open(string screen = "FeedbackScreen")
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{screen}");
        Frames(60);
        Place(new("network") { new VNetworkManager { client = client }, new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder() });
        // Connected only when the despatchers are in place; the case without a state needs a
        // connection that it can break.
        client.Connect();
    }

    /// <summary>
    /// Hands back the field, so the caller can see what is left in it after sending.
    /// </summary>
    static TextField Write(string text)
    {
        var field = Part("field").Get<TextField>();
        UiPlay.Click(field);
        UiPlay.Write(text);
        UiPlay.Click(Part("send").Get<Button>());
        return field;
    }

    [GameTest]
    [TestCase("success", "FeedBack_Appreciate")]
    [TestCase("failed", "Alt_Failed")]
    [TestCase(null, "Alt_Failed", Description = "the line breaks before the answer")]
    public void What_is_written_goes_out_once_and_the_player_hears_whether_it_has_arrived(string? state, string key)
    {
        Open();
        // A single blank is cleared away like a sent text, but nothing goes out.
        Assert.That((Write(" ").Text, client.Line.Sent.Count), Is.EqualTo(("", 0)), "nothing is not sent");
        // JSON may write the angle brackets as they are or as escapes, and both mean the same
        // text, so either form passes.
        Assert.That((Write("More <b>horns").Text, client.Line.Sent.Single()), Is.EqualTo(("", """630{"0":"More \u003Cb\u003Ehorns"}""")).Or.EqualTo(("", """630{"0":"More <b>horns"}""")));
        // Sending alone tells nothing; the alert waits for the answer or the break.
        Assert.That(Alert, Is.Empty);
        if (state == null)
            client.Disconnect();
        else
            client.Line.Receive(Msg.FEEDBACK, $$"""{"0":"{\"state\":\"{{state}}\"}"}""");
        Frames();
        Assert.That(Alert, Is.EqualTo(Localization.Get(key)));
    }

    [GameTest]
    public void A_red_dot_stays_until_the_answer_has_been_seen()
    {
        Open("HomeTank");
        // Two things go by this name: the key among "others", meant here, and the screen that it
        // opens.
        var key = (UiObject)Scene.FindNamed("others")!.FindNamed("FeedbackScreen")!;
        var dot = key.FindNamed("news", inactive: true)!;
        Assert.That(dot.IsActive, "the gallery's player has an answer");
        UiPlay.Click(key.Get<Button>());
        Frames(60);
        Assert.That(Part("text").Get<Label>().Text, Does.Contain("horn"));
        UiPlay.Click(Part("back").Get<Button>());
        Frames(60);
        // Reading the answer puts out the dot but leaves the key, so he can open the screen again.
        Assert.That((key.IsActive, dot.IsActive), Is.EqualTo((true, false)));
        // A new reply lights the dot and replaces the text at once, without opening the screen.
        // Its tags stay in the text as written.
        PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse("""{"feedback":2,"feed_back_reply":"And <i>bells</i>."}"""));
        Assert.That((dot.IsActive, Part("text").Get<Label>().Text), Is.EqualTo((true, "And <i>bells</i>.")));
    }

    [GameTest]
    public void Where_nobody_would_read_it_one_cannot_write()
    {
        Open();
        Assert.That(Part("desk").IsActive);
        BuildSettings.Current.server_name = "";
        var screen = Scene.Active.FindBelow<FeedbackScreen>()!;
        // Presented again after the server's name was emptied, and only then is the desk looked
        // at.
        screen.PresentView(true);
        Assert.That((Part("desk").IsActive, screen.HasKey), Is.EqualTo((false, true)), "but there is an answer to read");
        PlayerData.Singleton.playerData!.feed_back_reply = "";
        // With neither a server nor a reply there is nothing to do on the screen, so it has no
        // key. Either one is enough to give it one.
        Assert.That(screen.HasKey, Is.False);
    }
}
