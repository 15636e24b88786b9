/*
 * Measures a networked battle from both ends, in real time. Run starts a server on its own thread
 * and six clients on theirs, lets them warm up, then times each server step. Server and clients go
 * through the same Loop, which paces them by the clock at 50 steps a second. Each client writes
 * its results at the end of its thread, so Run joins them before it prints.
 */
using System.Diagnostics;

namespace Bench.Net;

/// <summary>A battle of six over the loopback of this machine, at its real pace: a server here, and each client on a thread of its own.</summary>
sealed class BattleNetwork : Benchmark
{
    const int Players = 6, Seconds = 8, StepsPerSecond = 50;

    public override void Run()
    {
        using var application = new Application(typeof(BattleNetwork).Assembly);
        Network.Port = 0;
        Network.StartServer();
        Network.ClientConnected += client => Network.SetPlayer(client, Template.Make("Bench/Tank", at: new(100 + 10 * client.Id, 1, 150)));
        // Read only after the server has started, since the port was set to 0 before; the clients
        // connect to this number.
        var port = Network.Port;
        var clients = Enumerable.Range(0, Players).Select(_ => new Client(port)).ToArray();

        // Three seconds, or 150 steps, in which clients join; their times go into a list that
        // nobody reads.
        Loop(application, 3, []);
        var micros = new List<double>(Seconds * StepsPerSecond);
        // Counts this thread alone, so what the clients allocate stays out. The list above has its
        // full size already and does not grow while it is measured.
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        Loop(application, Seconds, micros);
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        foreach (var client in clients)
            client.Thread.Join();
        micros.Sort();
        // Of 400 sorted times the median is number 200, and the slowest tenth starts at 360.
        Console.WriteLine($"  step of the server with 6 tanks, 50 movements a second each (budget 50 us)   median {micros[micros.Count / 2]:F0} us, " +
            $"slowest tenth from {micros[micros.Count * 9 / 10]:F0}, {garbage / micros.Count} B");
        Console.WriteLine($"  to one client {clients.Max(client => client.BytesPerSecond) / 1000:F1} kB/s, " +
            $"{clients.Min(client => client.StepsPerSecond):F0} of {(Players - 1) * StepsPerSecond} movements a second arrive, {clients.Max(client => client.Garbage)} B a step");
    }

    /// <summary>Lets an application go on at its real pace.</summary>
    /// <param name="micros">Takes the time of each step.</param>
    /// <param name="before">What somebody does before each step.</param>
    internal static void Loop(Application application, double seconds, List<double> micros, Action? before = null)
    {
        // Step n is due n * 20 ms after the start, not 20 ms after the last one. A late step is
        // thus followed at once, and delays don't add up.
        var clock = Stopwatch.StartNew();
        for (var number = 1; number <= seconds * StepsPerSecond; number++)
        {
            while (number * 1000.0 / StepsPerSecond - clock.Elapsed.TotalMilliseconds is > 0 and var wait)
                Thread.Sleep((int)Math.Ceiling(wait));
            before?.Invoke();
            var start = Stopwatch.GetTimestamp();
            application.Frame();
            micros.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }
    }

    sealed class Client
    {
        public Client(int port)
        {
            Thread = new(() => Play(port));
            Thread.Start();
        }

        public Thread Thread { get; }
        public double BytesPerSecond { get; private set; }
        public double StepsPerSecond { get; private set; }
        public long Garbage { get; private set; }

        /// <summary>
        /// Four seconds of warm-up and five of measuring fit into the server's eleven, which leaves
        /// two for starting. The counters only grow, so the difference over the five seconds gives
        /// the rates.
        /// </summary>
        void Play(int port)
        {
            using var application = new Application(typeof(BattleNetwork).Assembly);
            Network.Port = port;
            Network.StartClient();
            Loop(application, 4, []);
            var (bytes, steps, garbage) = (application.Session.Server!.BytesReceived, BenchTank.StepsSeen, GC.GetAllocatedBytesForCurrentThread());
            var micros = new List<double>(5 * BattleNetwork.StepsPerSecond);
            Loop(application, 5, micros);
            Garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / micros.Count;
            BytesPerSecond = (application.Session.Server!.BytesReceived - bytes) / 5.0;
            StepsPerSecond = (BenchTank.StepsSeen - steps) / 5.0;
        }
    }
}
