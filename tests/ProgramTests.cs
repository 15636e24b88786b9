using System.Diagnostics;
using Clatterfield;

namespace Tests;

public class ProgramTests
{
    /// <summary>Here it is that this thread has an application already.</summary>
    [GameTest]
    public void A_fault_of_its_own_is_kept_for_the_developers()
    {
        Assert.That(Commands.Run(["balance"]), Is.EqualTo(1));
        Assert.That(File.ReadAllText(Path.Combine(Folders.Data, "crash.txt")), Does.Contain("has an application already").And.Contain("   at "));
    }

    [GameTest, Platform("Linux")]
    [TestCase("DISPLAY", ":no such", "there is no display", TestName = "Where no window can be opened, the library would crash")]
    [TestCase("CLATTERFIELD_HOME", "/dev/null", "/dev/null", TestName = "Where nothing can be kept")]
    public void It_ends_with_a_word_that_a_player_understands(string name, string value, string word)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield")) { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = ":no such";
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["CLATTERFIELD_HOME"] = Application.Current.Folder;
        start.Environment[name] = value;
        using var program = Process.Start(start)!;
        program.OutputDataReceived += static (_, _) => { };
        program.BeginOutputReadLine();
        Assert.That(program.StandardError.ReadToEnd(), Does.Contain(word).And.Not.Contain("   at "));
        program.WaitForExit();
        Assert.That(program.ExitCode, Is.EqualTo(1));
    }

    /// <summary>Before a window opens.</summary>
    [TestCase("--after"), TestCase("--after", "NaN"), TestCase("--size", "0x0"), TestCase("--size", "80"), TestCase("--language", "Klingon")]
    public void A_picture_of_nonsense_is_refused(params string[] options)
    {
        var code = -1;
        var thread = new Thread(() => code = Commands.Run(["look", "ProvingGround", "picture.png", .. options]));
        thread.Start();
        thread.Join();
        Assert.That(code, Is.EqualTo(1));
    }
}
