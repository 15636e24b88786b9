using System.Diagnostics;

namespace Tests.Playthrough;

/// <summary>The program as players start it: a game with a window on a screen, or a server without. It has never run before, and has a home of its own.</summary>
/// <param name="screen">Where its window is, if it has one.</param>
sealed class RunningProgram(VirtualScreen? screen = null) : IDisposable
{
    /// <summary>Seconds that each part may take, however busy the machine is.</summary>
    const double Patience = 120;

    readonly List<string> log = [];
    Process? process;
    int heard;

    /// <summary>What it keeps from one start to the next.</summary>
    public string Home { get; } = Directory.CreateTempSubdirectory("clatterfield-player").FullName;

    public Stopwatch Clock { get; } = Stopwatch.StartNew();

    public string Log
    {
        get
        {
            lock (log)
                return string.Join('\n', log);
        }
    }

    public RunningProgram Start(params string[] arguments)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield"), [.. arguments, "--log"])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        (start.Environment["DISPLAY"], start.Environment["CLATTERFIELD_HOME"]) = (screen?.Name, Home);
        start.Environment.Remove("WAYLAND_DISPLAY");
        process = Process.Start(start)!;
        process.OutputDataReceived += Hear;
        process.ErrorDataReceived += Hear;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        return this;
    }

    /// <summary>Ends it as a crash does: it can do nothing about it.</summary>
    public void Kill()
    {
        process?.Kill();
        process?.WaitForExit();
        process?.Dispose();
        process = null;
    }

    /// <summary>Asks it to end, as a machine does that is shut down.</summary>
    public void Terminate()
    {
        Process.Start("kill", [$"{process!.Id}"]).WaitForExit();
        Assert.That(process.WaitForExit(TimeSpan.FromSeconds(Patience)), "it goes on");
    }

    /// <summary>Does what its screen wants most.</summary>
    public void PressEnter() => screen!.Do("keydown", "Return", "sleep", 0.1, "keyup", "Return", "sleep", 0.4);

    /// <summary>Types a line into its terminal.</summary>
    public void Type(string line) => process!.StandardInput.WriteLine(line);

    /// <summary>Waits until it says something, after all that it has been heard saying.</summary>
    /// <param name="play">Is called again and again meanwhile.</param>
    /// <returns>The whole line.</returns>
    public string PlayUntil(string word, Action play)
    {
        var patience = Stopwatch.StartNew();
        while (true)
        {
            lock (log)
                if (log.FindIndex(heard, line => line.Contains(word)) is >= 0 and var found)
                {
                    heard = found + 1;
                    return log[found];
                }
            if (process!.HasExited || patience.Elapsed.TotalSeconds > Patience)
                Assert.Fail($"\"{word}\" does not come. The last picture is {screen?.Look().Keep()}, and this is what the program said:\n{Log}");
            play();
        }
    }

    public void Dispose()
    {
        Kill();
        Directory.Delete(Home, recursive: true);
    }

    void Hear(object sender, DataReceivedEventArgs line)
    {
        lock (log)
            log.Add(line.Data ?? "(the end)");
    }
}
