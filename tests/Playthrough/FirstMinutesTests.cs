namespace Tests.Playthrough;

/// <summary>Somebody starts the game who has never seen it. He has eyes, a mouse and a keyboard, and does what the screen shows him.</summary>
public sealed class FirstMinutesTests
{
    VirtualScreen screen = null!;
    RunningProgram game = null!;
    bool isDriving;

    [Test, Platform("Linux")]
    public void A_stranger_learns_to_play_wins_and_comes_home()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        using (screen = new())
        using (game = new(screen))
        {
            game.Start();
            game.PlayUntil("场景：Game_SA_E1_0", PressMainKey);
            var begin = game.Clock.Elapsed;
            game.PlayUntil("教学步骤完成：0", () => Drive(true));
            Drive(false);
            game.PlayUntil("教学步骤完成：1", FireAtTargets);
            game.PlayUntil("教学步骤完成：2", Fight);
            var kill = game.Clock.Elapsed;
            game.PlayUntil("教学步骤完成：3", Fight);
            Drive(false);
            game.PlayUntil("场景：1Home", PressMainKey);
            TestContext.Out.WriteLine($"The first level after {begin.TotalSeconds:0} s, the first kill after {kill.TotalSeconds:0} s, home after {game.Clock.Elapsed.TotalSeconds:0} s.");
            Assert.That(game.Log, Does.Not.Contain("Exception"));
        }
    }

    void PressMainKey()
    {
        if (screen.Look().MainKey() is var (x, y))
            screen.Do("mousemove", x, y, "click", 1);
        Thread.Sleep(300);
    }

    /// <summary>The way leads to the right.</summary>
    void Drive(bool on)
    {
        if (on != isDriving)
            screen.Do(on ? "keydown" : "keyup", "d");
        isDriving = on;
        Thread.Sleep(30);
    }

    /// <summary>On a slow machine he has driven so far that the first target is out of the picture: he goes back, step by step.</summary>
    void FireAtTargets()
    {
        var targets = screen.Look().Targets().ToList();
        Fire(targets);
        if (targets.Count == 0)
            screen.Do("keydown", "a", "sleep", 0.2, "keyup", "a", "sleep", 0.3);
    }

    void Fight()
    {
        var isInSight = screen.Look().Enemies().Any();
        Drive(!isInSight);
        if (isInSight)
            Fire(screen.Look().Enemies());
    }

    void Fire(IEnumerable<(int X, int Y)> targets)
    {
        foreach (var (x, y) in targets.Take(1))
            screen.Do("mousemove", x, y, "mousedown", 1, "sleep", 0.1, "mouseup", 1);
    }
}
