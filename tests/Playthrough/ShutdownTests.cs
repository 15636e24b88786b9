/*
 * Starts the real program on a virtual screen, clicks until preferences.json in its home holds
 * "_0_Local", then ends the process with or without a chance to react and looks at the file again.
 */
using System.Diagnostics;

namespace Tests.Playthrough;

/// <summary>The game ends while somebody builds: he shuts his machine down, or the power fails.</summary>
public sealed class ShutdownTests
{
    [Test, Platform("Linux")]
    public void He_finds_the_map_again_that_he_has_not_saved([Values] bool isAsked)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        using var screen = new VirtualScreen();
        // Declared after the screen and so disposed before it: the program ends while its display
        // still exists.
        using var game = new RunningProgram(screen);
        game.Start("play", "ConstructDesignScene").PlayUntil("场景：ConstructDesignScene", static () => Thread.Sleep(100));
        var patience = Stopwatch.StartNew();
        // Twenty seconds without success end the loop quietly and leave the verdict to the last
        // assertion.
        while (!IsKept() && patience.Elapsed.TotalSeconds < 20)
            screen.Do("mousemove", VirtualScreen.Width / 2, VirtualScreen.Height / 2, "sleep", 0.2, "mousedown", 1, "sleep", 0.2, "mouseup", 1, "sleep", 1);
        if (isAsked)
            game.Terminate();
        else
            game.Kill();
        Assert.That(IsKept());

        bool IsKept() => Path.Combine(game.Home, "preferences.json") is var file && File.Exists(file) && File.ReadAllText(file).Contains("_0_Local", StringComparison.Ordinal);
    }
}
