using System.Net;
using System.Net.Sockets;
using Game.Battle.Peers;
using Game.Data;
using Game.Data.Battles;
using GameServer;

namespace Clatterfield;

/// <summary>Runs a game server: alone, or beside the game of a player who has no other.</summary>
static class HostGame
{
    /// <summary>Where friends come in.</summary>
    const int UsualPort = 1034;

    /// <summary>Opens the certificate of <c>--certificate</c>. A command line is for everybody to read.</summary>
    const string Password = "CLATTERFIELD_CERTIFICATE_PASSWORD";

    /// <summary>The number by which WeChat knows the game, and the secret that belongs to it, with a blank between.</summary>
    const string WeChatWords = "CLATTERFIELD_WECHAT";

    /// <summary>Where this machine's accounts are.</summary>
    static string OwnFolder => Path.Combine(Folders.Data, "server");

    public static Verb Verb { get; } = new("game-server", "keeps the accounts of players, and lets friends in if you like: --address 0.0.0.0", Run,
        ("--port N", $"{UsualPort}, unless given"),
        ("--data FOLDER", "where it keeps the accounts"),
        ("--address IP", "where friends reach it, such as 0.0.0.0 for all networks; without it, only this machine can"),
        ("--name HOST", "by which name or address they do, if a router stands between"),
        ("--certificate FILE", $"a PKCS #12 file to use instead of the server's own; {Password} opens it. With a new one, friends need a new invitation, and begin anew"),
        Journal.Option)
    {
        IsServer = true,
    };

    /// <summary>Runs one until somebody ends the program.</summary>
    static void Run(Arguments arguments)
    {
        var address = Checked(arguments["--address"] ?? $"{IPAddress.Loopback}");
        using var end = new ManualResetEventSlim();
        using var signals = new EndSignals(() =>
        {
            end.Set();
            return true;
        });
        using var server = Server.Start(new()
        {
            Port = arguments.Number("--port", UsualPort, 0, ushort.MaxValue),
            Folder = arguments["--data"] ?? OwnFolder,
            Address = address,
            Name = arguments["--name"] ?? "",
            Certificate = arguments["--certificate"] ?? "",
            CertificatePassword = Environment.GetEnvironmentVariable(Password) ?? "",
            WeChat = Environment.GetEnvironmentVariable(WeChatWords)?.Split(' ') switch
            {
                null => null,
                [var id, var secret] => new(id, secret),
                _ => throw new UsageException($"{WeChatWords} should be a number and a secret, with a blank between."),
            },
            StartBattle = StartBattleAt(address),
        });
        Console.WriteLine($"The game server listens on {server.Address}.");
        if (server.Invitation is { } invitation)
            Console.WriteLine($"""

                Your friends paste this line into "Game server", in the settings of their game:

                    {invitation}

                Your own game on this machine finds the server by itself, with your account.
                If your friends are not in your network, your router has to let through TCP {server.Port}, and UDP from {TankNetWorkManager.UsualPort} on, a port for each battle.
                So has the firewall of this machine. If Windows asks whether others may reach clatterfield, say yes.
                """);
        new Thread(Listen) { IsBackground = true }.Start();
        end.Wait();

        void Listen()
        {
            try
            {
                while (Console.ReadLine() is { } order) // none ever comes if nobody sits there
                    server.Obey(order, Console.WriteLine);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // the terminal is closed, or nohup has taken it away
            }
        }
    }

    /// <summary>Begins to start one for a game that knows of no other. It comes up while the window opens.</summary>
    public static HomeServer? BeginIfNeeded()
    {
        var build = BuildSettings.Current;
        if (build.server.Length + build.gate.Length > 0)
            return null;
        var (alone, everywhere) = (new ServerSettings { Folder = OwnFolder, StartBattle = StartBattleAt($"{IPAddress.Loopback}") }, $"{IPAddress.Any}");
        return new(alone, friends: alone with { Address = everywhere, Port = UsualPort, StartBattle = StartBattleAt(everywhere) });
    }

    /// <summary>Battles of this machine's own players take any port; those of others begin where a router lets them through.</summary>
    static Func<BattleOrder, IBattleListener, IBattleRoom> StartBattleAt(string address) => IPAddress.IsLoopback(IPAddress.Parse(address))
        ? static (order, listener) => BattleRoom.Begin(order, listener)
        : static (order, listener) => BattleRoom.Begin(order, listener, TankNetWorkManager.UsualPort, isPublic: true);

    static string Checked(string address) => IPAddress.TryParse(address, out var ip) && ip.AddressFamily == AddressFamily.InterNetwork ? address
        : throw new UsageException($"\"{address}\" is no address such as 192.168.0.1.");
}
