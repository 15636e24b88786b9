using System.Diagnostics;

namespace Tests.Storage;

/// <summary>A game in a process of its own, for tests that end it in the middle of its work.</summary>
static class Victim
{
    /// <summary>Starts the game; it has saved for the first time when this returns.</summary>
    /// <param name="goesOn">Whether it saves again and again, or has something unsaved from then on.</param>
    public static Process Start(string folder, bool goesOn)
    {
        string[] words = [Path.Combine(AppContext.BaseDirectory, "Tests"), folder, goesOn.ToString()];
        if (OperatingSystem.IsLinux())
            words = ["env", "--default-signal=INT", .. words]; // what was started in the background would be deaf to it
        var process = Process.Start(new ProcessStartInfo(words[0], words[1..])
        {
            RedirectStandardOutput = true,
        })!;
        Assert.That(process.StandardOutput.ReadLine(), Is.EqualTo("ready"));
        return process;
    }

    static void Main(string[] words)
    {
        if (words is [var folder])
        {
            GameServer.Place.Host(folder);
            return;
        }
        using var application = new Application { Folder = words[0] };
        for (var i = 1; ; i++)
        {
            Preferences.SetInt("count", i);
            Preferences.SetString("text", new string('x', 300_000) + i);
            Preferences.Save();
            if (i == 1)
                Console.WriteLine("ready");
            if (i > 1 || bool.Parse(words[1]))
                continue;
            Preferences.SetInt("count", 7);
            Thread.Sleep(Timeout.Infinite);
        }
    }
}
