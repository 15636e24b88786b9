using System.Buffers.Binary;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Game.Framework.Json;
using Game.Net;
using Game.Net.Connections;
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
        var accounts = new string[Players];
        using (var server = Server.Start(settings))
        {
            var players = Call(server);
            Report($"{Players} new players at once", Players, () => Ask(players, Msg.REGISTER, _ => """{"0":"{}"}""", Msg.LOGIN, (i, answer) => accounts[i] = AccountOf(answer)));
            Report("questions without a change", Players * Questions.Length, () =>
            {
                foreach (var question in Questions)
                    Ask(players, question);
            });
            Report("rewards, each on disk before its answer", Players, () => Ask(players, Msg.TASK_FINISH_TASK, _ => """{"0":1}"""));
            Array.ForEach(players, player => player.Dispose());
        }
        Server? again = null;
        Report($"restart with {Players} accounts", 1, () => again = Server.Start(settings));
        using (again)
        {
            var players = Call(again!);
            Report("known players at once", Players, () => Ask(players, Msg.LOGIN, i => accounts[i]));
            Array.ForEach(players, player => player.Dispose());
        }
        Directory.Delete(settings.Folder, recursive: true);
    }

    static void Report(string what, int count, Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        var time = Stopwatch.GetElapsedTime(start);
        Console.WriteLine($"  {what,-45}{time.TotalMilliseconds,8:F0} ms{count / time.TotalSeconds,10:F0} a second");
    }

    static Socket[] Call(Server server) => [.. Enumerable.Range(0, Players).Select(_ =>
    {
        var player = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        player.Connect(IPAddress.Loopback, server.Port);
        return player;
    })];

    /// <summary>All ask, and then all wait for their answers.</summary>
    static void Ask(Socket[] players, ushort question, Func<int, string>? text = null, ushort? answer = null, Action<int, string>? use = null)
    {
        for (var i = 0; i < players.Length; i++)
        {
            byte[] message = [.. BitConverter.GetBytes(question), .. Encoding.UTF8.GetBytes(text?.Invoke(i) ?? "")];
            players[i].Send([.. BitConverter.GetBytes(message.Length), .. VEncryption.Encrypt(message)]);
        }
        for (var i = 0; i < players.Length; i++)
        {
            var message = Read(players[i]);
            while (BinaryPrimitives.ReadUInt16LittleEndian(message) != (answer ?? question))
                message = Read(players[i]);
            use?.Invoke(i, Encoding.UTF8.GetString(message.AsSpan(2)));
        }
    }

    static byte[] Read(Socket player) => VEncryption.Decrypt(Read(player, BinaryPrimitives.ReadInt32LittleEndian(Read(player, 4))));

    static byte[] Read(Socket player, int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;)
            read += player.Receive(bytes.AsSpan(read)) is > 0 and var some ? some : throw new IOException("The server has hung up.");
        return bytes;
    }

    static string AccountOf(string answer)
    {
        var player = JsonValue.Parse(JsonValue.Parse(JsonValue.Parse(answer)["0"]!.ToString())["content"]!["player"]!.ToString());
        return new JsonValue { ["0"] = new JsonValue { ["id"] = player["id"], ["ppw"] = player["ppw"] }.ToJson() }.ToJson();
    }
}
