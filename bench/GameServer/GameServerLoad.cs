/*
 * Runs a server twice on the same folder. In the first life 1000 new players register, ask
 * questions and earn rewards; then the server is closed, its restart is timed, and the same
 * players log in again with the accounts they kept. Callers live in this process, and Report times
 * each step as a whole, until the last player has his answer.
 */
using System.Diagnostics;
using Game.Net;
using GameServer;

namespace Bench.GameServer;

/// <summary>How many players one game server bears, and how soon it is back after its end. The players are here too, and take their share of the time.</summary>
sealed class GameServerLoad : Benchmark
{
    const int Players = 1000;

    /// <summary>As many questions as a player may ask in a second.</summary>
    static readonly ushort[] Questions = [.. Enumerable.Repeat(new[] { Msg.HEARTBEAT, Msg.TASK_FINISH_EXTRA_DAILY_TASK, Msg.TASK_FINISH_EXTRA_WEEKLY_TASK }, 5).SelectMany(all => all)];

    public override void Run()
    {
        var settings = new ServerSettings { Folder = Directory.CreateTempSubdirectory("clatterfield-bench-").FullName };
        string[] accounts;
        using (var server = Server.Start(settings))
        {
            var players = Call(server);
            Report($"{Players} new players at once", Players, () => LogIn(players));
            // Kept for the second life of the server, where they prove who the players are.
            accounts = Array.ConvertAll(players, static player => player.Account);
            // 1000 players with 15 questions each make 15,000 answers.
            Report("questions without a change", Players * Questions.Length, () =>
            {
                foreach (var question in Questions)
                    Ask(players, question);
            });
            Report("rewards, each on disk before its answer", Players, () => Ask(players, Msg.TASK_FINISH_TASK, """{"0":1}"""));
            Array.ForEach(players, static player => player.Dispose());
        }
        Server? again = null;
        // The first server must be closed by now, because this one opens the same folder.
        Report($"restart with {Players} accounts", 1, () => again = Server.Start(settings));
        using (again)
        {
            var players = Call(again!);
            Report("known players at once", Players, () => LogIn(players, accounts));
            Array.ForEach(players, static player => player.Dispose());
        }
        Directory.Delete(settings.Folder, recursive: true);
    }

    static void Report(string what, int count, Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        var time = Stopwatch.GetElapsedTime(start);
        // The rate is the count over the whole time: 1000 answers in 250 ms make 4000 a second.
        Console.WriteLine($"  {what,-45}{time.TotalMilliseconds,8:F0} ms{count / time.TotalSeconds,10:F0} a second");
    }

    static Caller[] Call(Server server) => [.. Enumerable.Range(0, Players).Select(_ => new Caller(server.Port))];

    static void LogIn(Caller[] players, string[]? accounts = null)
    {
        // Without accounts every player sends null and so registers as a new one; otherwise player
        // i shows account i.
        for (var i = 0; i < players.Length; i++)
            players[i].SendLogin(accounts?[i]);
        Array.ForEach(players, static player => player.ReadLogin().Wait());
    }

    /// <summary>All ask, and then all wait for their answers.</summary>
    static void Ask(Caller[] players, ushort question, string text = "")
    {
        Array.ForEach(players, player => player.Send(question, text));
        // Waiting in turn is enough, since the time runs until the slowest answer anyway.
        Array.ForEach(players, player => player.Read(question).Wait());
    }
}
