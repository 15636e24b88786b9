using System.Diagnostics;

namespace Tests;

public class ProgramTests
{
    /// <summary>The window library would crash there, and say nothing that a player understands.</summary>
    [GameTest, Platform("Linux")]
    public void Without_a_display_it_says_so()
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield")) { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = ":no such";
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["CLATTERFIELD_HOME"] = Application.Current.Folder;
        using var program = Process.Start(start)!;
        program.OutputDataReceived += static (_, _) => { };
        program.BeginOutputReadLine();
        Assert.That(program.StandardError.ReadToEnd(), Does.Contain("there is no display"));
        program.WaitForExit();
        Assert.That(program.ExitCode, Is.EqualTo(1));
    }
}
