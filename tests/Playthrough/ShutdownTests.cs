namespace Tests.Playthrough;

/// <summary>Somebody shuts his machine down, and the game with it.</summary>
public sealed class ShutdownTests
{
    [Test, Platform("Linux")]
    public void He_finds_the_map_again_that_he_has_not_saved()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        using var screen = new VirtualScreen();
        using var game = new RunningProgram(screen);
        game.Start("play", "ConstructDesignScene").PlayUntil("场景：ConstructDesignScene", static () => Thread.Sleep(100));
        game.Terminate();
        Assert.That(File.ReadAllText(Path.Combine(game.Home, "preferences.json")), Does.Contain("_0_Local"));
    }
}
