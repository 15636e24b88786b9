/*
 * Starts the game as a process of its own with a scene that does not exist, and checks that a
 * window shows the error and stays until its key is clicked. The same message must reach standard
 * error, and the exit code must be 1.
 */
using System.Diagnostics;

namespace Tests.Playthrough;

/// <summary>Somebody has started the game by a double click, and it cannot go on.</summary>
public sealed class NoticeTests
{
    [GameTest, Platform("Linux")]
    public void A_window_says_so_until_it_has_been_read()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        using var screen = new VirtualScreen();
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield"), ["play", "Nowhere"]) { RedirectStandardError = true };
        (start.Environment["DISPLAY"], start.Environment["CLATTERFIELD_HOME"]) = (screen.Name, Application.Current.Folder);
        // Otherwise the window could open in a Wayland session of the desktop, where the virtual
        // screen does not see it.
        start.Environment.Remove("WAYLAND_DISPLAY");
        using var game = Process.Start(start)!;
        // Reading starts at once, because a full pipe would block the game.
        var words = game.StandardError.ReadToEndAsync();
        var clock = Stopwatch.StartNew();
        while (screen.Look().MainKey() == null && !game.HasExited && clock.Elapsed.TotalSeconds < 60)
            Thread.Sleep(100);
        // Comes before the look for the key, so that an early exit is reported as such.
        Assert.That(game.HasExited, Is.False, "it waits for its reader");
        var (x, y) = screen.Look().MainKey()!.Value;
        screen.Do("mousemove", x, y, "mousedown", 1, "sleep", 0.1, "mouseup", 1);
        Assert.That(game.WaitForExit(20000), Is.True, "and for nobody else");
        Assert.That(game.ExitCode, Is.EqualTo(1));
        Assert.That(words.Result, Does.Contain("There is no scene \"Nowhere\""), "the terminal has it too");
    }
}
