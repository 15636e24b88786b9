/*
 * Checks the application as a whole: that it belongs to its thread, when it reports pauses,
 * returns and its end, which links it lets through, and what a failing listener does to the
 * others. Tests marked GameTest use the application that is already current and write what they
 * hear into the Probe's journal, which AssertJournal compares and empties. The others make threads
 * of their own, bring the results back after Join and assert on the test's thread.
 */
namespace Tests;

public class ApplicationTests
{
    [Test]
    public void Two_applications_live_side_by_side()
    {
        var results = new (string Path, double Now, int Heard)[2];
        using var together = new Barrier(2);
        var threads = Enumerable.Range(0, 2).Select(i => new Thread(() =>
        {
            using var application = new Application(typeof(ApplicationTests).Assembly);
            var heard = 0;
            Scene.Loaded += _ => heard++;
            Time.Scale = i + 1;
            Scene.Load(i == 0 ? "Tests/Yard" : "Tests/Music");
            for (var frame = 0; frame < 50; frame++)
            {
                // Both threads wait for each other before each frame, so that their frames overlap
                // and anything shared between them would show.
                together.SignalAndWait();
                application.Frame();
            }
            results[i] = (Scene.Active.Path, Math.Round(Time.Now, 3), heard);
        })).ToArray();
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        // Fifty frames of 0.02 s make one second at scale 1 and two at scale 2. Each has heard one
        // scene load, its own; with shared events it would be two.
        Assert.That(results, Is.EqualTo(new[] { ("Yard", 1.0, 1), ("Music", 2.0, 1) }));
    }

    [Test]
    public void A_thread_without_an_application_is_told_so()
    {
        // A fresh thread surely has no application, whatever the test's own thread has.
        Exception? error = null;
        var thread = new Thread(() => error = Assert.Catch(() => _ = Scene.Active));
        thread.Start();
        thread.Join();
        Assert.That(error?.Message, Does.StartWith("No application runs on this thread"));
    }

    [GameTest]
    public void One_resume_comes_when_the_first_scene_has_started_and_then_one_for_each_pause()
    {
        Application.Paused += () => Probe.Write("paused");
        Application.Resumed += () => Probe.Write("resumed");
        Application.FocusChanged += has => Probe.Write($"focus {has}");
        var application = Application.Current;
        // Frames without a scene greet nobody; the greeting waits for the first scene.
        Frames(2);
        AssertJournal("");
        Scene.Load("Tests/Yard");
        Frames(3);
        AssertJournal("resumed");
        // Focus is set before the pause, which gives the order in the journal. The repeated values
        // must not be reported again.
        foreach (var isPaused in (bool[])[true, true, false, false])
            (application.HasFocus, application.IsPaused) = (!isPaused, isPaused);
        Frames();
        AssertJournal("focus False paused focus True resumed");
    }

    [GameTest]
    public void Who_was_away_before_the_first_scene_is_greeted_once_and_his_next_return_is_heard()
    {
        Application.Resumed += () => Probe.Write("resumed");
        (Application.Current.IsPaused, Application.Current.IsPaused) = (true, false);
        Frames(2);
        AssertJournal("");
        Scene.Load("Tests/Yard");
        Frames(3);
        AssertJournal("resumed");
        (Application.Current.IsPaused, Application.Current.IsPaused) = (true, false);
        // No frame has passed since the return, so it is reported at once, when the property is
        // set.
        AssertJournal("resumed");
    }

    [Test]
    public void The_end_is_a_pause_and_then_a_farewell_while_the_scene_still_stands()
    {
        var heard = new List<string>();
        var thread = new Thread(() =>
        {
            using var application = new Application();
            Application.Paused += () => heard.Add($"paused in {Scene.Active.Name}");
            Application.Quitting += () => heard.Add($"quitting {Scene.Active.Name}");
            // Quit only notes the wish. The pause and the farewell come when the application is
            // disposed at the end of this block, after the last line has been written.
            application.Quit();
            heard.Add($"asked: {application.IsQuitting}");
        });
        thread.Start();
        thread.Join();
        Assert.That(heard, Is.EqualTo(new[] { "asked: True", "paused in no scene", "quitting no scene" }));
    }

    [GameTest]
    public void Only_pages_of_the_web_are_opened()
    {
        Application.Current.LinkOpening += link => Probe.Write(link.Host);
        foreach (var address in (string[])["https://example.org/news?id=1", "file:///etc/passwd", "calc.exe"])
            Application.Current.OpenLink(address);
        AssertJournal("example.org");
        // The file and the program leave one error each. They are expected here and are taken off
        // the list.
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(2));
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void A_listener_that_fails_keeps_nobody_else_from_hearing()
    {
        var probe = new Probe { Only = [""] };
        Place(new("a") { probe });
        // Added first, so that it throws before the probe has its turn.
        Application.Paused += () => throw new InvalidOperationException("no room");
        Application.Paused += probe.Hear;
        Application.Current.IsPaused = true;
        AssertJournal("a hears");
        AssertError("failed", "no room");
        Application.Paused -= probe.Hear;
    }
}
