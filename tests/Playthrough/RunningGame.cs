using System.Diagnostics;

namespace Tests.Playthrough;

/// <summary>The program as a player starts it, for the first time in his life.</summary>
sealed class RunningGame : IDisposable
{
    /// <summary>Seconds that each part may take, however busy the machine is.</summary>
    const double Patience = 120;

    readonly VirtualScreen screen;
    readonly Process program;
    readonly string home = Directory.CreateTempSubdirectory("clatterfield-player").FullName;
    readonly List<string> log = [];

    public RunningGame(VirtualScreen screen)
    {
        this.screen = screen;
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield"), ["--log"]) { RedirectStandardError = true };
        (start.Environment["DISPLAY"], start.Environment["CLATTERFIELD_HOME"]) = (screen.Name, home);
        start.Environment.Remove("WAYLAND_DISPLAY");
        program = Process.Start(start)!;
        program.ErrorDataReceived += (_, line) =>
        {
            lock (log)
                log.Add(line.Data ?? "(the end)");
        };
        program.BeginErrorReadLine();
    }

    public Stopwatch Clock { get; } = Stopwatch.StartNew();

    public string Log
    {
        get
        {
            lock (log)
                return string.Join('\n', log);
        }
    }

    /// <summary>Plays until the program says something.</summary>
    /// <param name="play">Is called again and again.</param>
    public void PlayUntil(string word, Action play)
    {
        var patience = Stopwatch.StartNew();
        while (!Log.Contains(word))
        {
            if (program.HasExited || patience.Elapsed.TotalSeconds > Patience)
                Assert.Fail($"\"{word}\" does not come. The last picture is {screen.Look().Keep()}, and this is what the game said:\n{Log}");
            play();
        }
    }

    public void Dispose()
    {
        program.Kill();
        program.WaitForExit();
        program.Dispose();
        Directory.Delete(home, recursive: true);
    }
}
