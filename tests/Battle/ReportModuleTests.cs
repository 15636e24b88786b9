/*
 * Tests NetReportHangUpModule, which sends reports and shows what the server says about them, and
 * the view in which a reason is chosen. Begin logs in player 5 and places the module beside a
 * MemoryClient. The tests then read what was sent from client.Line.Sent, and play the server with
 * client.Line.Receive. What the player gets to read is taken from the one AlertView through Alert.
 */
using Game.Account;
using Game.Battle.Reports;
using Game.Data.Scenes;
using Game.Net;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;

namespace Tests.Battle;

/// <summary>What the game says, and hears, of players who do not play fair.</summary>
public sealed class ReportModuleTests
{
    /// <summary>
    /// The message number stands before its body: "0" is the reported player, 7, and "1" the
    /// reason, 3 for Negative. HangUp goes out as 1.
    /// </summary>
    const string Asked = """3001{"0":7,"1":3}""";

    readonly MemoryClient client = new();
    readonly NetReportHangUpModule module = new();

    /// <summary>
    /// Gives an empty text when there is no dialog or it is hidden, so that tests can compare
    /// without asking first.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// Has to run first in each test. The fixed date is what the remaining time of a punishment is
    /// counted from: from noon on the 25th to 15:30 on the 26th is 1 d 3 h 30 min.
    /// </summary>
    void Begin()
    {
        Localization.language = "English";
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), module });
    }

    [GameTest]
    public void One_reports_a_player_once_for_each_reason_and_what_was_lost_again()
    {
        Begin();
        module.RequestReport(7, ReportType.Negative);
        module.RequestReport(7, ReportType.Negative);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { Asked, Asked }), "the first had no answer");
        // The player joins the stored list with this answer and not with the request, so a lost
        // request can be repeated.
        client.Line.Receive(Msg.REPORT_USER_HANGE_UP, """{"0":0}""");
        Assert.That((Alert, LocalDBCtrl.GetString(NetReportHangUpModule.strReportNegativePool)), Is.EqualTo((Localization.Get("report_successful"), "[7]")));
        module.RequestReport(7, ReportType.Negative);
        module.RequestReport(7, ReportType.HangUp);
        // The third Negative report of player 7 sends nothing, while HangUp is another reason and
        // goes out.
        Assert.That(client.Line.Sent.Skip(2), Is.EqualTo(new[] { """3001{"0":7,"1":1}""" }));
        FriendServer.Current = new("friend.example.org", 1034, "ABCD");
        // Init runs again after the server has changed, and the list kept for the first server no
        // longer holds player 7 back.
        module.Init();
        module.RequestReport(7, ReportType.Negative);
        Assert.That(client.Line.Sent.Skip(3), Is.EqualTo(new[] { Asked }), "on a friend's server that is somebody else");
    }

    [GameTest]
    [TestCase(5, 1), TestCase(6, 0)]
    public void Who_reports_too_many_is_not_heard_unless_he_looks_after_the_others(int before, int sent)
    {
        Begin();
        // Five earlier reports still let one through, six do not.
        PlayerData.Singleton.playerData!.report_times = before;
        module.RequestReport(7, ReportType.Negative);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(sent));
        client.Line.Receive(Msg.REPORT_SET_ADMINISTRATOR_ACCOUNT, """{"0":6,"1":true}""");
        module.RequestReport(8, ReportType.Negative);
        // The right was given to player 6, but this is player 5, so the limit stays: 2 messages
        // after five reports, 0 after six.
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2 * sent), "that was somebody else");
        // Now the right is his own, and one more goes out in both cases: 3 or 1 in all. Player 7
        // may be named again because no answer has come.
        client.Line.Receive(Msg.REPORT_SET_ADMINISTRATOR_ACCOUNT, """{"0":5,"1":true}""");
        module.RequestReport(7, ReportType.Negative);
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2 * sent + 1));
    }

    [GameTest]
    [TestCase(3005, """{"0":1}""", "idle"), TestCase(3005, """{"0":2}""", "program"), TestCase(3005, """{"0":3}""", "spoil"), TestCase(3005, """{"0":9}""", "")]
    [TestCase(3006, """{"0":"2026-12-26 15:30:00"}""", "1 d 3 h 30 min"), TestCase(3006, """{"0":"some day"}""", "")]
    public void Who_is_reported_hears_what_follows(int message, string body, string words)
    {
        Begin();
        client.Line.Receive((ushort)message, body);
        Frames(2);
        // An unknown reason such as 9, or a date that cannot be read, must show no dialog at all.
        Assert.That(Alert, words == "" ? Is.Empty : Does.Contain(words));
    }

    /// <summary>Others report him whenever they like, and he may just be asked whether his run shall count.</summary>
    [GameTest]
    public void A_question_is_answered_before_one_reads_that_one_was_reported()
    {
        Begin();
        var answers = new List<bool>();
        AlertView.ShowQueryView("Tell it again?", answers.Add);
        client.Line.Receive(Msg.REPORT_BE_REPORT_ALERT, """{"0":1}""");
        Frames(Second);
        // The news has arrived, but it must not take the place of the open question. It follows
        // once that is answered.
        Assert.That(Alert, Is.EqualTo("Tell it again?"));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(Second);
        Assert.That((answers.Single(), Alert), Is.EqualTo((true, Localization.Get("afk_reported_warning"))));
    }

    /// <summary>It is about his last fight, and while he reads, his tank stands still.</summary>
    [GameTest]
    [TestCase(3005, """{"0":1}""", "idle"), TestCase(3006, """{"0":"2026-12-26 15:30:00"}""", "1 d 3 h 30 min")]
    public void Nobody_has_to_read_in_a_fight_that_he_was_reported(int message, string body, string words)
    {
        Begin();
        var fight = new Fight();
        Place(new("fight") { fight });
        client.Line.Receive((ushort)message, body);
        Frames(Second);
        // The news is kept back and not lost: it appears when the scene has time for it.
        Assert.That(Alert, Is.Empty);
        fight.IsOver = true;
        Frames(Second);
        Assert.That(Alert, Does.Contain(words));
    }

    [GameTest]
    public void A_report_has_exactly_one_reason()
    {
        Begin();
        Ui.UiPlay.Canvas().Add(GameReportViewController.Build());
        Frames(2);
        var (view, heard) = (Scene.FindAll<GameReportViewController>(inactive: true).Single(), new List<bool>());
        view.PresentViewWithPlayerID("Ann", 7, heard.Add);
        view.OnReportOrCancelButton(true);
        (view.reportHangeUpToggle.IsOn, view.reportNegativeToggle.IsOn) = (true, true);
        // No reason and two reasons are refused alike: the callback is not called and nothing is
        // sent.
        view.OnReportOrCancelButton(true);
        Assert.That((Alert, heard.Count, client.Line.Sent.Count), Is.EqualTo((Localization.Get("please_select_one"), 0, 0)));
        view.reportHangeUpToggle.IsOn = false;
        view.OnReportOrCancelButton(true);
        view.PresentViewWithPlayerID("Bob", 8, heard.Add);
        view.OnReportOrCancelButton(false);
        // Ann's report gives true and one message; cancelling Bob's gives false and no message.
        Assert.That((heard, client.Line.Sent), Is.EqualTo((new[] { true, false }, new[] { Asked })));
    }

    /// <summary>
    /// A scene that has time for news just when the test says that the fight is over.
    /// </summary>
    sealed class Fight : TankBaseSceneController
    {
        public bool IsOver { get; set; }

        public override bool HasTimeForNews => IsOver;
    }
}
