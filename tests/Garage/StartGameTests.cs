/*
 * Follows PLAY from the click to the request for a match and to its end. ComeHome fixes the date
 * and the language, loads the home scene and adds the network objects; it has to run before Start,
 * which clicks a button of its own. The tests then read Alert, the number of requests in Asked and
 * whether the screen is dark.
 */
using Game.Battle;
using Game.Garage.Play;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>From PLAY to a battle with others.</summary>
public class StartGameTests
{
    const string Announced = "PVP_ALERT_DATE";

    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// A sent message is its number with the body right behind it, so the prefix is enough to count
    /// the requests.
    /// </summary>
    int Asked => client.Line.Sent.Count(static message => message.StartsWith("2100", StringComparison.Ordinal));

    void ComeHome()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetMatchTeamModule() });
    }

    static void Start() => new StartGameButton().OnClick();

    /// <summary>
    /// With nothing stored, or a date seven days back, the notice is due; with one a day back it is
    /// not. A text that is no date counts as not due and stays stored as it is.
    /// </summary>
    [GameTest]
    [TestCase("", true), TestCase("2026-12-24", false), TestCase("2026-12-18", true), TestCase("tomorrow", false)]
    public void Once_a_week_one_reads_what_is_fair_before_one_fights_others(string last, bool isDue)
    {
        ComeHome();
        LocalDBCtrl.SetString(Announced, last);
        Start();
        Assert.That((Alert, Asked), Is.EqualTo(isDue ? (StartGameButton.strFirstTimeAlert, 0) : ("", 1)));
        // The day is stored as soon as the notice appears, before it is confirmed.
        Assert.That(LocalDBCtrl.GetString(Announced), Is.EqualTo(isDue ? "2026-12-25" : last));
        if (isDue)
            AlertView.instance!.OnConfirmButtonClick();
        Assert.That(Asked, Is.EqualTo(1));
    }

    /// <summary>
    /// The notice must be due here, or Start would ask the server at once.
    /// </summary>
    [GameTest]
    public void Who_reads_that_and_turns_back_is_in_no_battle()
    {
        ComeHome();
        Start();
        Frames(40);
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That((Alert, Asked), Is.EqualTo(("", 0)));
    }

    /// <summary>The time runs from the moment when the server is asked, however long one reads before.</summary>
    [GameTest]
    [TestCase(7.5f, false), TestCase(8.5f, true)]
    public void A_search_without_an_answer_ends_and_home_is_there_again(float seconds, bool isOver)
    {
        ComeHome();
        LocalDBCtrl.SetString(Announced, "");
        Start();
        Frames(600);
        AlertView.instance!.OnConfirmButtonClick();
        // Turns seconds into frames. The limit lies between 7.5 and 8.5 seconds.
        Frames((int)(seconds / Time.Delta));
        Assert.That((BlackImageController.IsDark, Alert), Is.EqualTo((!isOver, isOver ? Localization.Get(AltKey.Alt_Failed) : "")));
        // In the second case this answer comes after the search has ended, and it must still be
        // told.
        client.Line.Receive(Msg.MATCH_TEAM_REQUEST_MATCH, """{"0":21,"1":"","2":0}""");
        Frames(600);
        Assert.That((BlackImageController.IsDark, Alert), Is.EqualTo((false, Localization.Get("no_empty_rooms"))));
    }

    [GameTest]
    public void Whoever_holds_PLAY_gets_keys_and_begins_with_the_one_on_which_he_lets_go()
    {
        ComeHome();
        var play = UiPlay.CentreOf((UiObject)Scene.Active.FindNamed("play")!);
        UiPlay.Press(play);
        Frames(3);
        // Three frames of holding are too short to bring up the keys.
        Assert.That(Scene.Active.FindNamed("quick"), Is.Null);
        Frames(6);
        Frames(20);
        var key = UiPlay.CentreOf((UiObject)Scene.Active.FindNamed("quick_training")!);
        InputDevices.TouchMove(0, key);
        // One frame lets the move be seen before the finger lifts.
        Frames();
        UiPlay.Release(key);
        Frames(200);
        Assert.That(Scene.Active.Name, Is.EqualTo(GoToTrainningScene.Place));
    }
}
