using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Bench.Start;

/// <summary>How long a player waits for the game, and for an arena. It needs a display, if only a virtual one.</summary>
sealed class StartBenchmark : Benchmark
{
    const int Starts = 9;

    string program = "";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("clatterfield-start").FullName;
        var home = Path.Combine(folder, "home");
        try
        {
            program = Publish(Path.Combine(folder, "game"));
            Print("the very first start", Start(home));
            var starts = Enumerable.Range(0, Starts).Select(_ => Start(home)).OrderBy(start => start[^1].Seconds).ToArray();
            Print($"any other, median of {Starts}", starts[Starts / 2]);
            Print("the fastest", starts[0]);
            foreach (var arena in new[] { "Game_OL_2", "Game_OL_13" })
            {
                PrintArena($"from a press to {arena}, the first time", Start(home, arena));
                PrintArena("and again", Start(home, arena));
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Makes the program as players get it: most of it is compiled before.</summary>
    /// <param name="here">This file.</param>
    static string Publish(string folder, [CallerFilePath] string here = "")
    {
        var project = Path.Combine(here, "../../../src/Clatterfield");
        using var make = Process.Start("dotnet", ["publish", project, "-c", "Release", "-r", RuntimeInformation.RuntimeIdentifier, "--self-contained", "-v", "q", "-o", folder]);
        make.WaitForExit();
        return make.ExitCode == 0 ? Path.Combine(folder, "clatterfield") : throw new InvalidOperationException("The game can't be published.");
    }

    /// <summary>Starts the program that players have, and lets a <see cref="StartupHook"/> tell how far it is.</summary>
    /// <param name="arena">Where it goes as soon as one could press; else it ends there.</param>
    List<(string Stage, double Seconds)> Start(string home, string? arena = null)
    {
        var start = new ProcessStartInfo(program) { RedirectStandardOutput = true };
        start.Environment["CLATTERFIELD_HOME"] = home;
        start.Environment[StartupHook.Arena] = arena;
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(StartBenchmark).Assembly.Location;
        var begin = Stopwatch.GetTimestamp();
        using var game = Process.Start(start)!;
        var stages = new List<(string, double)>();
        while (game.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith(StartupHook.Mark, StringComparison.Ordinal))
                stages.Add((line[StartupHook.Mark.Length..], Stopwatch.GetElapsedTime(begin).TotalSeconds));
        game.WaitForExit();
        return stages.Count > 0 ? stages : throw new InvalidOperationException("The game has ended before it began.");
    }

    static void PrintArena(string what, List<(string Stage, double Seconds)> stages)
    {
        var press = stages.Find(static stage => stage.Stage == "press").Seconds;
        Console.WriteLine($"  {what,-50}{stages.Find(static stage => stage.Stage == "map").Seconds - press:F2} s, driving after {stages[^1].Seconds - press:F2} s");
    }

    static void Print(string what, List<(string Stage, double Seconds)> stages) =>
        Console.WriteLine($"  {what,-50}{stages[^1].Seconds:F2} s: {string.Join(", ", stages.Select(stage => $"{stage.Stage} {stage.Seconds:F2}"))}");
}
