using System.Diagnostics;

namespace Bench;

/// <summary>Measures one thing that has a budget. Each runs on a thread of its own.</summary>
abstract class Benchmark
{
    /// <summary>What the program was given.</summary>
    public static string[] Words { get; set; } = [];

    public abstract void Run();

    /// <summary>Those of several names that hold one of the given words; all if none does.</summary>
    protected static string[] Chosen(IEnumerable<string> names)
    {
        string[] all = [.. names], chosen = [.. all.Where(name => Words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase)))];
        return chosen.Length > 0 ? chosen : all;
    }

    /// <summary>Prints the median time and the garbage of an action; other work on the machine shows in the slowest tenth.</summary>
    /// <param name="what">What is measured, and its budget if it has one.</param>
    /// <param name="times">How often each of the runs repeats the action, if one is too short to measure.</param>
    protected static void Measure(string what, Action action, int times = 1, int runs = 1000)
    {
        var micros = new double[runs];
        Repeat(action, times, micros); // lets the compiler find its best code
        Thread.Sleep(200);
        Repeat(action, times, micros);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        Repeat(action, times, micros);
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(micros);
        Console.WriteLine($"  {what,-80}{micros[runs / 2],10:F3} us, slowest tenth from {micros[runs * 9 / 10]:F3}, {garbage / runs / times} B");
    }

    /// <summary>
    /// Prints what a long run of steps costs: also the slowest of a thousand, and how many leave no garbage, since some always make something new.
    /// </summary>
    protected static void MeasureSteps(string what, Action step, int steps = 10_000)
    {
        for (var i = 0; i < steps / 5; i++)
            step(); // lets the compiler find its best code, and lists grow to their size
        var (micros, garbage) = (new List<double>(steps), new List<long>(steps + 1) { GC.GetAllocatedBytesForCurrentThread() });
        for (var i = 0; i < steps; i++)
        {
            var start = Stopwatch.GetTimestamp();
            step();
            micros.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
            garbage.Add(GC.GetAllocatedBytesForCurrentThread());
        }
        PrintSteps(what, micros, garbage);
    }

    /// <summary>Prints what a frame takes of its own thread and of the others, who share the pixels: that can be compared even while others work on the machine.</summary>
    protected static void PrintWork(Action frame)
    {
        const int Processors = 8;
        var (own, all) = WorkOf(frame);
        var estimate = own + (all - own) / Processors;
        Console.WriteLine($"{"of all processors",82}{all.TotalMicroseconds,10:F0} us, of its own thread {own.TotalMicroseconds:F0}: {estimate.TotalMicroseconds:F0} at most if they are free");
    }

    /// <summary>What a frame takes of its own thread, and of all.</summary>
    protected static (TimeSpan Own, TimeSpan All) WorkOf(Action frame)
    {
        const int Frames = 100;
        var (own, all) = (OwnTime(), Environment.CpuUsage.TotalTime);
        for (var i = 0; i < Frames; i++)
            frame();
        return ((OwnTime() - own) / Frames, (Environment.CpuUsage.TotalTime - all) / Frames);
    }

    /// <summary>What this thread has had of a processor so far. Only Linux tells.</summary>
    protected static TimeSpan OwnTime() =>
        OperatingSystem.IsLinux() ? TimeSpan.FromMicroseconds(long.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0]) / 1000) : default;

    /// <param name="garbage">All bytes so far: before the first step, and after each.</param>
    protected static void PrintSteps(string what, List<double> micros, List<long> garbage)
    {
        var clean = garbage.Zip(garbage.Skip(1)).Count(static step => step.First == step.Second);
        micros.Sort();
        Console.WriteLine($"  {what,-60}{micros[micros.Count / 2],8:F0} us, slowest hundredth from {micros[micros.Count * 99 / 100]:F0}, thousandth from " +
            $"{micros[micros.Count * 999 / 1000]:F0}; {(garbage[^1] - garbage[0]) / micros.Count} B, {100.0 * clean / micros.Count:F1} of 100 make none");
    }

    static void Repeat(Action action, int times, double[] micros)
    {
        for (var i = 0; i < micros.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var j = 0; j < times; j++)
                action();
            micros[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / times;
        }
    }
}
