/*
 * Checks the diagnostic tools of the game: the log panel, the logo taps that reveal it, the
 * controller that ends a game that keeps failing, the free text, and the module that reports
 * faults to the server. The tests place objects in a scene, let frames pass so that queued work is
 * done, and then compare texts, flags or sent messages. Build must run before a test uses Console,
 * which reads the logger's static instance.
 */
using Game.Account;
using Game.Account.Diagnostics;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Account;

public sealed class DiagnosticsTests
{
    static DebugLogger Console => DebugLogger.instance!;

    static void Build()
    {
        Place(DebugLogger.Build());
        DLoger.SetCurrentLevel(LogLevel.Error);
    }

    [GameTest]
    public void The_panel_takes_24_lines_and_the_others_wait_until_it_is_cleared()
    {
        Build();
        for (var i = 1; i <= 30; i++)
            DebugLogger.Log($"line {i}");
        Frames();
        Assert.That((Console.totalLines, Console.text.Text.Split('\n')[^1]), Is.EqualTo((24, "line 24")));
        Console.ClearContent();
        Frames();
        // The text begins with a line break because one is put before each line, the first
        // included.
        Assert.That(Console.text.Text, Is.EqualTo("\nline 25\nline 26\nline 27\nline 28\nline 29\nline 30"));
    }

    [GameTest]
    public void A_long_line_fills_the_panel_and_of_too_many_that_wait_the_oldest_go()
    {
        Build();
        DebugLogger.Log(new('x', 3000));
        Frames();
        for (var i = 1; i <= 600; i++)
            DebugLogger.Log($"line {i}");
        Frames();
        Assert.That(Console.totalLines, Is.EqualTo(1));
        Console.ClearContent();
        Frames();
        Assert.That(Console.text.Text, Does.StartWith("\nline 101\n"));
    }

    /// <summary>
    /// Sixteen taps half a second apart are enough and fifteen are not. With 1.1 seconds between
    /// them even forty fail, so a long pause breaks the series.
    /// </summary>
    [GameTest, TestCase(0.5f, 15, false), TestCase(0.5f, 16, true), TestCase(1.1f, 40, false)]
    public void Sixteen_quick_taps_on_the_logo_show_the_panel(float pause, int taps, bool isShown)
    {
        Build();
        var logo = new LogoOption { activate = true };
        Place(new UiObject("logo") { logo });
        for (var i = 0; i < taps; i++)
        {
            logo.OnClick();
            Application.Current.Frame(pause);
        }
        Assert.That(Console.Panel.IsSwitchedOn, Is.EqualTo(isShown));
    }

    /// <summary>Five that came right after another end the game, whatever was between.</summary>
    [GameTest, TestCase(false, 0, 1, 3, 4, 100, 101, 102), TestCase(true, 0, 1, 3, 4, 100, 101, 102, 103), TestCase(false, 0, 0, 0, 0, 0, 0, 0, 1)]
    public void A_game_that_fails_frame_after_frame_ends(bool ends, params int[] frames)
    {
        Place(new("controller") { new ExceptionCollectorController() });
        Frames();
        // Only a frame that fails directly after another failing frame counts, and once however
        // many errors it has. 0, 1, 3, 4, 100, 101, 102 gives four (1, 4, 101, 102), and 103 makes
        // the fifth. Seven errors in frame 0 and one in frame 1 give just one.
        for (var frame = 0; frame <= frames[^1]; frame++)
        {
            foreach (var _ in frames.Where(when => when == frame))
                Log.Error("A part failed.", new InvalidOperationException("Out of tea"));
            Frames();
        }
        GameTestAttribute.Errors.Clear();
        Assert.That((Application.Current.IsQuitting, Application.Current.Failure?.Message), Is.EqualTo((ends, ends ? "Out of tea" : null)));
    }

    [GameTest]
    public void Any_screen_can_have_a_text_to_try_things_out()
    {
        // There is no LogText in the scene yet, so this text is lost and not kept for later.
        LogText.Log("nobody sees it");
        Scene.Active.Add(new UiObject("text") { new Label().As(out var text), new LogText { text = text } });
        LogText.Log("speed ");
        LogText.LogAppend("40");
        LogText.AddLog("done");
        Assert.That(text.Text, Is.EqualTo("speed 40\ndone"));
    }

    [GameTest]
    public void The_server_hears_of_a_fault_once_a_minute_if_it_wants_to_and_can_show_the_panel()
    {
        Build();
        var client = new MemoryClient();
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetExceptionCollectorModule() });
        // A fault reported while collecting is off is neither sent nor remembered as sent, or the
        // next "one" would be held back too.
        PlayerData.Singleton.playerData!.allow_excep_collect = false;
        NetExceptionCollectorModule.ColExc("one");
        PlayerData.Singleton.playerData.allow_excep_collect = true;
        foreach (var text in new[] { "one", "one", "two" })
            NetExceptionCollectorModule.ColExc(text);
        // With 61 seconds gone the minute for "one" is over, and the same text is sent a second
        // time.
        Application.Current.Frame(61);
        NetExceptionCollectorModule.ColExc("one");
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """2410{"0":"one"}""", """2410{"0":"two"}""", """2410{"0":"one"}""" }));
        client.Line.Receive(Msg.EXCEP_OPEN_DEBUG_VIEW, """{"0":true}""");
        Assert.That((Console.Panel.IsSwitchedOn, LocalDBCtrl.GetBool("ActivateDebugLogger")), Is.EqualTo((true, true)));
        // The panel is hidden first, so that its staying hidden below proves that the second
        // command had no effect.
        Console.Switch(false);
        FriendServer.Current = new("friend.example.org", 1034, "K7QF-2M9D-0123-4567-89AB");
        NetExceptionCollectorModule.ColExc("in /home/ada/Clatterfield");
        client.Line.Receive(Msg.EXCEP_OPEN_DEBUG_VIEW, """{"0":true}""");
        Assert.That((client.Line.Sent.Count, Console.Panel.IsSwitchedOn, LocalDBCtrl.GetBool("ActivateDebugLogger")), Is.EqualTo((3, false, false)), "a friend is no developer");
    }
}
