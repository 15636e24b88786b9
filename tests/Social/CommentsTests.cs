/*
 * Lets comments arrive through a MemoryClient and watches the pooled texts that fly over the home
 * screen, then sends lines and cards and checks what goes out and what the player is told. Open
 * loads the scene and places NetBarragesModule, so it precedes both Hear and the Singleton. Hear
 * plays a broadcast to everybody, while the answers to one's own lines come under other message
 * numbers. The pool and OpenState are static, so they are read and set without a controller at
 * hand.
 */
using Game.Net;
using Game.Net.Despatch;
using Game.Social.Comments;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Social;

public sealed class CommentsTests
{
    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>What flies now, from left to right.</summary>
    static string Sky => string.Join(" ", BarragesController.barrageTextPool.Where(static text => text.used && text.Object.IsActive)
        .OrderBy(static text => text.Object.LocalPosition.X).Select(static text => text.currentText.Text));

    void Open()
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetBarragesModule() });
    }

    /// <summary>
    /// The comment is serialized to text, put under "0" and serialized again with the whole
    /// message, so the receiver has to parse twice.
    /// </summary>
    void Hear(string content, BarrageType type = BarrageType.Normal) =>
        client.Line.Receive(Msg.BARRAGES_BROADCAST, new JsonValue { ["0"] = JsonValue.From(new BarrageInfo { barrageType = type, content = content }).ToJson() }.ToJson());

    [GameTest]
    public void A_card_fills_the_screen_with_twenty_copies_and_lets_others_speak_between()
    {
        Open();
        Hear("A", BarrageType.FullScreen);
        Hear("B", BarrageType.FullScreen);
        var isSaid = false;
        var copies = new List<(string Text, double At)>();
        // Holds the texts in flight. One that is no longer used is taken out, so when the pool
        // hands it out again it counts as a new copy.
        var known = new HashSet<BarrageText>();
        // Ends at 22 texts, which are twenty copies of A, the line "me" and the first B; the bound
        // on frames stops the loop if they never come.
        for (var i = 0; i < 60 * Second && copies.Count < 22; i++)
        {
            Frames();
            foreach (var text in BarragesController.barrageTextPool)
                if (!text.used)
                    known.Remove(text);
                else if (known.Add(text))
                    copies.Add((text.currentText.Text, Time.Now));
            // Said once, when three copies of A are out. It must come as the fourth, at index 3,
            // ahead of the seventeen copies still waiting.
            if (copies.Count == 3 && !isSaid)
            {
                Hear("me");
                isSaid = true;
            }
        }
        Assert.That(copies[3].Text, Is.EqualTo("me"));
        // The first 21 texts are the twenty copies and "me", so no B may be among them.
        Assert.That(copies.Take(21).Count(static copy => copy.Text == "A"), Is.EqualTo(20));
        Assert.That(copies[21].Text, Is.EqualTo("B"), "the next card has to wait");
        // Copies start 0.6 seconds apart; the tolerance takes in the length of a frame.
        Assert.That(copies[1].At - copies[0].At, Is.EqualTo(0.6).Within(0.05));
    }

    [GameTest]
    public void Who_wants_no_comments_sees_none_and_misses_none()
    {
        Open();
        Hear("Hello");
        Frames(Second);
        Assert.That(Sky, Is.EqualTo("Hello"));
        // Hides what flies and holds it in place. "Later" arrives while it is off and must be
        // kept, not dropped.
        BarragesController.OpenState = false;
        Hear("Later");
        Frames(10 * Second);
        Assert.That(Sky, Is.Empty);
        BarragesController.OpenState = true;
        Frames(Second);
        // Sky lists from left to right, so "Hello" in front means that it kept its lead over
        // "Later", which starts only now.
        Assert.That(Sky, Is.EqualTo("Hello Later"), "the first one flies on from where it was");
        HomeView.PresentView(false);
        Frames(Second);
        Assert.That(Sky, Is.Empty, "other screens have no sky");
    }

    /// <summary>
    /// Looked up anew at each use, because the controller belongs to the loaded scene; it needs
    /// HomeTank to be there.
    /// </summary>
    static BaseView HomeView => Game.Garage.Home.HomeSceneController.instance!.canvas3D.defaultView!;

    [GameTest]
    public void What_was_said_before_comes_after_the_login_without_the_invitation_to_the_group()
    {
        Open();
        // The first entry is the invitation in the current language, so Open must have set the
        // language before this line.
        var last = new[] { Localization.Get("player_group_number"), "One", "Two" }.Select(static text => new BarrageInfo { barrageType = BarrageType.Normal, content = text });
        NetBarragesModule.Singleton!.GetBarrages();
        client.Line.Receive(Msg.BARRAGES_GET, new JsonValue { ["0"] = JsonValue.From(last.ToList()).ToJson() }.ToJson());
        // Time enough for both remaining lines to come in, yet short enough that "One" is still in
        // flight.
        Frames(6 * Second);
        Assert.That(Sky, Is.EqualTo("One Two"));
    }

    /// <summary>
    /// Code 0 is success, and 10, 12, 13 and 14 each have their own reason. Any number without one,
    /// here 5, gives the general failure.
    /// </summary>
    [GameTest]
    [TestCase(0, "danmaku_sent_success")]
    [TestCase(10, "danmaku_fail_content_too_long")]
    [TestCase(12, "danmaku_fail_unsafe_string")]
    [TestCase(13, "danmaku_fail_no_fullscreen_card")]
    [TestCase(14, "danmaku_fail_send_limit")]
    [TestCase(5, "Alt_Failed")]
    public void The_answer_says_what_has_become_of_it(int code, string key)
    {
        Open();
        NetBarragesModule.Singleton!.SendABarrage(BarrageType.Normal, "Hello");
        client.Line.Receive(Msg.BARRAGES_REQUEST, $$"""{"0":{{code}},"1":""}""");
        Assert.That(Alert, Is.EqualTo(Localization.Get(key)));
    }

    [GameTest]
    public void A_line_goes_out_as_long_as_the_day_has_any_left_and_a_card_is_only_spent_after_a_question()
    {
        Open();
        var player = PlayerData.Singleton.playerData!;
        UiPlay.Click(Scene.FindNamed("comments")!.FindBelow<Button>()!);
        Frames(30);
        var field = SendBarrageController.instance!.Object.Get<TextField>();
        UiPlay.Click(field);
        UiPlay.Write("Hi <3");
        UiPlay.Click(Scene.FindNamed("send")!.Get<Button>());
        // The text goes out just as typed, with its angle bracket, as type 1, and the field is
        // emptied without waiting for an answer.
        Assert.That((client.Line.Sent.Single(), field.Text), Is.EqualTo((Said(1, "Hi <3"), "")));

        (player.bullet_one_text_count, field.Text) = (TableReader.DefaultConfig.bullet_text_one_max_limit, "more");
        // The day's count is at the limit, so the line is refused, but the text stays in the field
        // for him.
        SendBarrageController.instance.SendNormalBarrage();
        Assert.That((Alert, field.Text, client.Line.Sent.Count), Is.EqualTo((Localization.Get("danmaku_daily_limit_reached"), "more", 1)));
        // Without a card there is no question, only the alert that he has none.
        SendBarrageController.instance.SendFullScreenBarrage();
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("Alt_NoFullScreenCard"), 1)));
        player.bullet_fs_text_count = 1;
        // He says no first, then yes. The second pass starts with the text still there and one
        // line sent, which shows that the refusal cost nothing.
        foreach (var isSure in new[] { false, true })
        {
            SendBarrageController.instance.SendFullScreenBarrage();
            Assert.That((Alert, field.Text, client.Line.Sent.Count), Is.EqualTo((Localization.Get("Alt_IfConsumeFullScreenCard"), "more", 1)));
            if (isSure)
                AlertView.instance!.OnConfirmButtonClick();
            else
                AlertView.instance!.OnCancelButtonClick();
        }
        // Only the confirmed question sends the card, as type 2, and only then is the field
        // emptied.
        Assert.That((field.Text, client.Line.Sent[^1]), Is.EqualTo(("", Said(2, "more"))));
        SendBarrageController.instance.SendNormalBarrage();
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2), "nothing is not said");

        static string Said(int type, string text) =>
            $"{Msg.BARRAGES_REQUEST}{new JsonValue { ["0"] = JsonValue.From(new BarrageInfo { barrageType = (BarrageType)type, content = text }).ToJson() }.ToJson()}";
    }
}
