/*
 * Logs in 1000 players to a server in this process and measures how long their heartbeats take
 * while the load grows: nobody fights, comments go round, battles begin, battles run. Measure lets
 * its players beat side by side for about 15 seconds and sums up all their answers. Play asks for
 * a battle over a player's line, and Fight then plays it on a thread of its own. A line may have
 * one reader at a time, because Caller.Read drops every message it does not wait for; this decides
 * who beats when.
 */
using System.Diagnostics;
using Bench.Net;
using Game.Battle.Peers;
using Game.Data;
using Game.Framework.Json;
using Game.Net;
using GameServer;

namespace Bench.GameServer;

/// <summary>
/// A thousand players and twenty battles in one process: whether any of the players waits too long for a sign of life. One person fights in each battle, against
/// the computer. He and all others are here too, and take their share of the time.
/// </summary>
sealed class CrowdedServer : Benchmark
{
    const int Players = 1000, Battles = 20;

    /// <summary>Seconds between two questions of a player whether the server is there. A game asks every 40.</summary>
    const double Interval = 4;

    /// <summary>Seconds of each measurement.</summary>
    const double Span = 15;

    public override void Run()
    {
        var settings = new ServerSettings
        {
            Folder = Directory.CreateTempSubdirectory("clatterfield-bench-").FullName,
            StartBattle = static (order, listener) => BattleRoom.Begin(order, listener),
        };
        using (var server = Server.Start(settings))
        {
            var players = Enumerable.Range(0, Players).Select(_ => new Caller(server.Port)).ToArray();
            // All logins are sent before the first is awaited, so the server meets them together.
            Array.ForEach(players, static player => player.SendLogin());
            Task.WaitAll(players.Select(static player => player.ReadLogin()));
            Measure("nobody fights", players);
            foreach (var talker in players[..20])
                for (var i = 0; i < 5; i++)
                    talker.Send(Msg.BARRAGES_REQUEST, Caller.Arguments("""{"barrageType":1,"content":"Hello!"}"""));
            Measure("a hundred comments, each to everybody", players);
            var (fighters, others) = (players[..(Battles * Config.maxPlayerCount)], players[(Battles * Config.maxPlayerCount)..]);
            var places = Task.WhenAll(fighters.Select(Play));
            // The fighters are left out here, since Play may still be reading their lines.
            Measure($"{Battles} battles begin", others);
            // Several fighters can get the same battle. The results keep the order of the
            // fighters, so Zip pairs them rightly, and DistinctBy leaves the first fighter of each
            // battle to play it.
            var drivers = places.Result.Zip(fighters).DistinctBy(static found => found.First).Select(static found => new Thread(() => Fight(found.Second, found.First))).ToList();
            drivers.ForEach(static driver => driver.Start());
            // Fighters may beat again: Play is over, and Fight uses the login data but not the
            // line.
            Measure($"{drivers.Count} players come to their battles", players);
            Measure($"{drivers.Count} battles", players);
            // The battles must end before the players and the server are disposed.
            drivers.ForEach(static driver => driver.Join());
            Array.ForEach(players, static player => player.Dispose());
        }
        Directory.Delete(settings.Folder, recursive: true);
    }

    static void Measure(string what, Caller[] players)
    {
        var pause = GC.GetTotalPauseDuration();
        var millis = Task.WhenAll(players.Select(Beat)).Result.SelectMany(static times => times).Order().ToList();
        // With 1000 players there are 3750 answers, since 750 players ask four times and 250 three
        // times. The median is then number 1875 of the sorted times, and the slowest hundredth
        // begins at 3712.
        Console.WriteLine($"  {what,-40} answer after {millis[millis.Count / 2]:F1} ms, slowest hundredth from {millis[millis.Count * 99 / 100]:F0}, slowest {millis[^1]:F0}; " +
            $"garbage was collected for {(GC.GetTotalPauseDuration() - pause).TotalMilliseconds:F0} ms");
    }

    /// <returns>The milliseconds until each answer.</returns>
    static async Task<List<double>> Beat(Caller player, int number)
    {
        var (clock, times) = (Stopwatch.StartNew(), new List<double>());
        // Spreads the players evenly over the interval, 250 questions a second for 1000 players.
        // Number 500 asks at 2, 6, 10 and 14 seconds.
        for (var next = number * Interval / Players; next < Span; next += Interval)
        {
            // The wait is reckoned from the common schedule, so delays do not add up. After a late
            // answer the difference is negative, which Task.Delay would refuse; the next question
            // goes out at once instead.
            await Task.Delay(TimeSpan.FromSeconds(Math.Max(0, next - clock.Elapsed.TotalSeconds)));
            var start = Stopwatch.GetTimestamp();
            player.Send(Msg.HEARTBEAT);
            await player.Read(Msg.HEARTBEAT);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return times;
    }

    /// <summary>Presses PLAY.</summary>
    /// <returns>His battle.</returns>
    static async Task<(int Port, int Number)> Play(Caller player)
    {
        player.Send(Msg.MATCH_TEAM_REQUEST_MATCH, Caller.Arguments("""{"tank":1}"""));
        var answer = JsonValue.Parse(await player.Read(Msg.MATCH_TEAM_REQUEST_MATCH));
        // Field "2" holds the port and "3" the number of the battle. Without a port above 0 the
        // whole run stops with the server's answer.
        return answer["2"]!.To<int>() is > 0 and var port ? (port, answer["3"]!.To<int>()) : throw new InvalidOperationException($"There is no battle: {answer.ToJson()}");
    }

    static void Fight(Caller player, (int Port, int Number) battle)
    {
        using var application = new Application(typeof(BattleRoom).Assembly) { IsQuiet = true };
        PlayerData.Singleton.InitByJsonString(player.Data);
        Network.Port = battle.Port;
        TankNetWorkManager.SharedManager.ApiStartClient_Online(new(battle.Number));
        // 31 seconds outlast the two measurements of about 15 seconds that run meanwhile.
        BattleNetwork.Loop(application, 2 * Span + 1, []);
        if (Network.Role != Role.Client)
            Console.WriteLine($"  somebody has lost his battle at port {battle.Port}");
    }
}
