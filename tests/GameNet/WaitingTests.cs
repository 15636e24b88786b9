/*
 * Checks what the player sees and can click while a request is unanswered or the connection is
 * lost. Begin builds the scene and must come first, as it sets the client and the button that the
 * other helpers use. Answers are put in by hand through the client's Line, and IsServed decides
 * whether a new connection succeeds. Time passes only by frames, so the limits are tested by
 * looking shortly before and after them.
 */
using Game.Account;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.Ui;
using static Game.Net.Waiting.NetRequestWaitingView;

namespace Tests.GameNet;

public class WaitingTests
{
    /// <summary>
    /// Two requests that make the player wait, unlike the heartbeat. The first has the number 2801,
    /// which appears in the failure texts.
    /// </summary>
    const ushort Claim = Msg.TASK_FINISH_TASK, Upgrade = Msg.SHELLS_UPGRADE;

    /// <summary>
    /// Read through a lambda by the network manager, so a test may change it before or after Begin.
    /// </summary>
    Reach reach = Reach.LocalNetwork;
    MemoryClient client = null!;
    Button key = null!;

    static NetRequestWaitingView View => instance!;

    /// <summary>
    /// Null while no toast is on show, so a text left over from earlier does not count.
    /// </summary>
    static string? Failure => Toast.instance!.Object.IsActive ? Toast.instance.contentText!.Text : null;

    void Begin()
    {
        UiPlay.Canvas().Add(new UiObject("key", size: new(100, 50)) { new Button { Clicked = () => Probe.Write("clicked") }.As(out key) });
        Template.Make("System/Dialogs");
        client = new();
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client, Look = () => reach },
            new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new MsgNeedShowWaitingViewHelper(),
            Template.Draft("System/NetworkViews"),
        });
        client.Connect();
        Frames();
    }

    /// <summary>
    /// Rounded, because the division may come out just below a whole number and a plain cast would
    /// then lose a frame.
    /// </summary>
    static void Pass(float seconds) => Frames((int)MathF.Round(seconds / Time.Step));

    /// <summary>
    /// Really clicks the button and then reads the journal, which empties it. A false therefore
    /// also proves that nothing else has pressed the button since the last reading.
    /// </summary>
    bool CanClick()
    {
        UiPlay.Click(key);
        return Probe.Read().Contains("clicked");
    }

    [GameTest]
    public void A_quick_answer_is_never_waited_for_in_sight()
    {
        Begin();
        Focus.Set(key.Rect);
        client.Send(Msg.HEARTBEAT);
        Assert.That((state, CanClick()), Is.EqualTo((State.idle, true)));
        Focus.Set(key.Rect);
        client.Send(Claim);
        // The focused button must not react to the keyboard either. If it did, "clicked" would be
        // in the journal and CanClick below would give true.
        UiPlay.Strike(Key.Enter);
        Assert.That((state, CanClick()), Is.EqualTo((State.requestButViewNotPresented, false)));
        // Still hidden after 0.8 s, though clicks are blocked from the start. The next test finds
        // the view shown after 1.1 s.
        Pass(0.8f);
        Assert.That(View.tTarget!.IsActive, Is.False);
        client.Line.Receive(Claim, "");
        Assert.That((state, CanClick()), Is.EqualTo((State.idle, true)));
    }

    [GameTest]
    public void A_slow_answer_lets_the_player_see_that_he_waits()
    {
        Begin();
        client.Send(Claim);
        Pass(1.1f);
        Assert.That((state, View.contentText.Text, View.tTarget!.IsActive), Is.EqualTo((State.requestAndViewPresented, Localization.Get("NRWV_Requesting"), true)));
        Pass(2);
        client.Line.Receive(Claim, "");
        // While the view closes, clicks remain blocked. A request sent in this phase starts a new
        // wait, which the end of the old closing must not set to idle.
        Assert.That((state, CanClick()), Is.EqualTo((State.canceling, false)));
        client.Send(Upgrade);
        Assert.That(state, Is.EqualTo(State.requestButViewNotPresented), "the next wait begins at once");
        Pass(0.5f);
        Assert.That((state, CanClick()), Is.EqualTo((State.requestButViewNotPresented, false)));
        client.Line.Receive(Upgrade, "");
        Assert.That((state, CanClick()), Is.EqualTo((State.idle, true)));
    }

    [GameTest]
    public void Without_an_answer_the_game_gives_up_after_7_seconds_and_connects_anew()
    {
        Begin();
        client.Send(Claim);
        client.Send(Upgrade);
        // The two looks at 6.9 s and 7.1 s enclose the limit. Of the two open requests, the
        // failure text names only the first.
        Pass(6.9f);
        Assert.That(client.Line.IsWorking);
        Pass(0.2f);
        Assert.That((client.Line.IsWorking, View.contentText.Text, state), Is.EqualTo((false, $"{Localization.Get("NRVW_RequestFailed")}：2801", State.canceling)));
        Pass(1.2f);
        Assert.That((client.Line.IsWorking, state, CanClick()), Is.EqualTo((true, State.idle, true)));
    }

    /// <summary>It may be lost already, and the next attempt to connect fails.</summary>
    [GameTest]
    public void Whoever_loses_the_connection_while_he_waits_reads_that_nobody_has_answered([Values] bool isLost)
    {
        Begin();
        client.IsServed = false;
        if (isLost)
            client.Disconnect();
        client.Send(Claim);
        Assert.That(Failure, Is.Null);
        if (!isLost)
            client.Disconnect();
        // Gives up after 3 s, well before the limit of 7 s, so the failure can only come from the
        // lost connection.
        for (var time = 0f; Failure == null && time < 3; time += 0.1f)
            Pass(0.1f);
        Assert.That((Failure, CanClick()), Is.EqualTo(($"{Localization.Get("NRVW_RequestFailed")}：2801", true)));
    }

    [GameTest]
    public void Where_no_connection_can_break_the_player_sends_the_view_away()
    {
        Begin();
        client.IsServed = false;
        client.Disconnect();
        // Stops the manager's attempts to connect, so no further break comes along to end the
        // wait. That leaves the cancel button as the way out, even after 7.5 s.
        Scene.Find<VNetworkManager>()!.StopRoutines();
        client.Send(Claim);
        Pass(7.5f);
        Assert.That((state, View.cancelButtonCtrl.Object.IsActive), Is.EqualTo((State.requestAndViewPresented, true)));
        UiPlay.Click(View.cancelButtonCtrl.Object.FindBelow<Button>()!);
        Pass(0.5f);
        Assert.That((state, CanClick()), Is.EqualTo((State.idle, true)));
    }

    [GameTest]
    public void A_new_scene_waits_for_nothing_and_battles_are_not_disturbed()
    {
        Begin();
        client.Send(Claim);
        Scene.Load("Tests/Scenes/Game_OL_3");
        Frames(2);
        // The request of the old scene is forgotten on loading. In the battle scene neither a new
        // request nor a lost connection brings up a view.
        Assert.That(state, Is.EqualTo(State.idle));
        Place(new("app") { new AppController() });
        client.Send(Claim);
        client.Disconnect();
        Assert.That((state, Scene.Find<ReConnectServerView>()!.viewState), Is.EqualTo((State.idle, ViewState.Idle)));
    }

    [GameTest]
    public void A_lost_connection_is_told_once_and_only_if_it_lasts()
    {
        Begin();
        var banner = Scene.Find<ReConnectServerView>()!;
        banner.onTweenFinished += isOpen => Probe.Write(isOpen ? "open" : "closed");
        client.Disconnect();
        Pass(1.1f);
        // The connection is restored within this time, so the banner stays transparent, and the
        // journal then shows a closing without an opening.
        Assert.That(banner.tTarget!.Get<UiGroup>().Alpha, Is.Zero, "it was back at once");
        Pass(2);
        AssertJournal("closed");
        client.IsServed = false;
        client.Disconnect();
        Pass(4.5f);
        AssertJournal("open");
        Assert.That((banner.textLocalize.Key, banner.netNotReachableText.IsActive), Is.EqualTo(("RCSV_ConnBroken", false)));
        client.IsServed = true;
        Pass(1.1f);
        // The good news stays readable for a moment after the connection is back, and only then
        // does the banner close.
        Assert.That((banner.textLocalize.Key, banner.tTarget!.Get<UiGroup>().Alpha), Is.EqualTo(("RCSV_Connected", 1f)));
        Pass(2);
        AssertJournal("closed");
    }

    [GameTest]
    public void The_player_sees_that_his_own_network_is_the_trouble_as_long_as_it_is()
    {
        // Set before Begin, so that the hint has to be right from the first look and not only
        // after a change.
        reach = Reach.None;
        Begin();
        var hint = Scene.Find<ReConnectServerView>()!.netNotReachableText;
        Assert.That(hint.IsSwitchedOn, "it began without one");
        foreach (var (next, isShown) in new[] { (Reach.Carrier, false), (Reach.None, true), (Reach.LocalNetwork, false) })
        {
            reach = next;
            // Long enough for the manager to look again. The cases switch the hint off, on and
            // off, and mobile data counts as a network.
            Pass(0.6f);
            Assert.That(hint.IsSwitchedOn, Is.EqualTo(isShown), $"{next}");
        }
    }
}
