/*
 * Opens 20 battle rooms in this process, disposes them, and opens 20 more, so that the second time
 * shows the start without first-time costs. It then measures the processor time of the rooms
 * twice: while they are empty, and while one client plays in each, on a thread of its own. Used
 * finds the rooms' threads by their names, so the clients' threads are not counted.
 */
using System.Diagnostics;
using Bench.Net;
using Game.Battle.Peers;

namespace Bench.Battle;

/// <summary>Twenty battles in one process, as a game server has them: how soon they can be joined, and what each takes of a core.</summary>
sealed class ManyRooms : Benchmark
{
    const int Count = 20;

    /// <summary>Seconds that are measured.</summary>
    const int Span = 10;

    public override void Run()
    {
        Open("the first 20 battles").ForEach(static room => room.Dispose());
        var rooms = Open("20 more");
        Thread.Sleep(3000);
        Measure("a battle without anybody");
        var players = rooms.ConvertAll(static room => new Thread(() => Play(room.Port)));
        players.ForEach(static player => player.Start());
        Thread.Sleep(12_000); // until all fight
        Measure("a battle of one person and five computers");
        players.ForEach(static player => player.Join());
        rooms.ForEach(static room => room.Dispose());
    }

    static List<BattleRoom> Open(string what)
    {
        var clock = Stopwatch.StartNew();
        // Ten scenes, Game_OL_0 to Game_OL_9, are opened twice each. ToList begins all rooms at
        // once instead of one by one when they are asked.
        var rooms = Enumerable.Range(0, Count).Select(static i => BattleRoom.Begin(new($"Game_OL_{i % 10}"))).ToList();
        // A tuple is evaluated from left to right, so the port is asked for first and the clock
        // read afterwards; only the time is kept.
        var ready = rooms.ConvertAll(room => (room.Port, clock.Elapsed.TotalSeconds).Item2);
        Console.WriteLine($"  {what} listen after (budget 1 s) {ready.Max():F2} s");
        return rooms;
    }

    static void Measure(string what)
    {
        var before = Used();
        Thread.Sleep(Span * 1000);
        // For example, 4 s of processor time in 10 s and 20 rooms are 4 / 10 / 20, or 2 % of a
        // core for each.
        Console.WriteLine($"  {what} takes of a core {(Used() - before).TotalSeconds / Span / Count:P1}");
    }

    /// <summary>The time that all threads of battles have had; Linux knows their names.</summary>
    static TimeSpan Used()
    {
        // Only threads that live now are summed, so no room may end between two calls whose
        // difference is taken.
        var sum = TimeSpan.Zero;
        foreach (ProcessThread thread in Process.GetCurrentProcess().Threads)
            if (File.Exists(NameOf(thread)) && File.ReadAllText(NameOf(thread)).StartsWith("battle on", StringComparison.Ordinal))
                sum += thread.TotalProcessorTime;
        return sum;

        static string NameOf(ProcessThread thread) => $"/proc/self/task/{thread.Id}/comm";
    }

    static void Play(int port)
    {
        using var application = new Application(typeof(BattleRoom).Assembly) { IsQuiet = true };
        _ = TankNetWorkManager.SharedManager;
        Network.Port = port;
        Network.StartClient();
        // 12 s until all fight, the measured 10 s, and one more, so that no client leaves before
        // the measurement is over.
        BattleNetwork.Loop(application, 12 + Span + 1, []);
    }
}
