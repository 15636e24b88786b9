using System.Diagnostics;

namespace Bench;

/// <summary>Measures one thing that has a budget. Each runs on a thread of its own.</summary>
abstract class Benchmark
{
    public abstract void Run();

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
