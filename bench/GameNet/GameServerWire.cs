/*
 * Connects 1000 sockets to a server in the same process and lets all of them ask at once, 200
 * times over. This thread turns the frames in which the server works, and the handler in Desk
 * answers and counts. A round is timed from its first frame until the count shows that every
 * request was handled; sending and receiving by the players stay outside the clock.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Game.Framework;
using Game.Framework.Logging;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Servers;

namespace Bench.GameNet;

/// <summary>What its players cost the thread of a game server, before it has done anything for them.</summary>
sealed class GameServerWire : Benchmark
{
    const int Players = 1000, Rounds = 200;

    /// <summary>Message 2801 with <c>{"0":5}</c>.</summary>
    static readonly byte[] Request = Convert.FromHexString("09000000ABC96CAC1BD653E541");

    public override void Run()
    {
        using var application = new Application(typeof(TcpServer).Assembly);
        DLoger.SetCurrentLevel(LogLevel.Error);
        Scene.Active.Add(new SceneObject("server")
        {
            new Actor(), new TcpServer().As(out var server), new MsgDespatcher(), new MsgDespatcherBinder(), new Desk().As(out var desk),
        });

        var start = Stopwatch.GetTimestamp();
        // The players connect on another thread while this one keeps the server running, until its
        // pool holds all of them.
        var calls = Task.Run(() => Enumerable.Range(0, Players).Select(_ => Call(server.port)).ToArray());
        while (server.DicOnLinePool.Count < Players)
            application.Frame();
        Console.WriteLine($"  {Players} players connect   {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F0} ms");

        var micros = new List<double>();
        var answer = new byte[64];
        var garbage = 0L;
        for (var round = 1; round <= Rounds; round++)
        {
            foreach (var player in calls.Result)
                player.Send(Request);
            // Gives the requests time to arrive, so that the clock measures the server's work and
            // not the way there.
            Thread.Sleep(2);
            start = Stopwatch.GetTimestamp();
            var before = GC.GetAllocatedBytesForCurrentThread();
            // Done is not reset between rounds, so the goal grows: 3000 in round 3.
            while (desk.Done < round * Players)
                application.Frame();
            garbage += GC.GetAllocatedBytesForCurrentThread() - before;
            micros.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds / Players);
            foreach (var player in calls.Result)
                player.Receive(answer);
        }
        micros.Sort();
        // Of 200 sorted rounds, number 100 is the median and number 180 begins the slowest tenth.
        Console.WriteLine($"  a request and its answer, when all ask at once   median {micros[Rounds / 2]:F1} us, slowest tenth from {micros[Rounds * 9 / 10]:F1}, " +
            $"{garbage / Rounds / Players} B");
    }

    static Socket Call(int port)
    {
        var player = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        player.Connect(IPAddress.Loopback, port);
        return player;
    }

    sealed class Desk : BaseMsgHandler
    {
        public int Done { get; private set; }

        public override void Init() => RegisterHandler<int>(Msg.TASK_FINISH_TASK, (conn, task) =>
        {
            // Sends before it counts, so once the goal is reached every answer has been handed
            // over.
            conn.Send(Msg.TASK_FINISH_TASK, task);
            Done++;
        });
    }
}
