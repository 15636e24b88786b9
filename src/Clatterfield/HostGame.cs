using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Game.Data;
using GameServer;

namespace Clatterfield;

/// <summary>Runs a game server: alone, or beside the game of a player who has no other.</summary>
static class HostGame
{
    /// <summary>Opens the certificate of <c>--certificate</c>. A command line is for everybody to read.</summary>
    const string Password = "CLATTERFIELD_CERTIFICATE_PASSWORD";

    /// <summary>Where this machine's accounts are.</summary>
    static string OwnFolder => Path.Combine(Folders.Data, "server");

    public static Verb Verb { get; } = new("game-server", "keeps the accounts of players: those of this machine, or by TLS of all others", Run,
        ("--port N", "1034, unless given"),
        ("--data FOLDER", "where it keeps the accounts"),
        ("--address IP", "where it listens; 127.0.0.1, which only this machine can reach, unless given"),
        ("--certificate FILE", $"a PKCS #12 file, by which it proves its name to others; {Password} opens it"),
        Journal.Option)
    {
        IsServer = true,
    };

    /// <summary>Runs one until somebody ends the program.</summary>
    static void Run(Arguments arguments)
    {
        using var server = Server.Start(new()
        {
            Port = arguments.Number("--port", 1034, 0, ushort.MaxValue),
            Folder = arguments["--data"] ?? OwnFolder,
            Address = Checked(arguments["--address"] ?? $"{IPAddress.Loopback}"),
            Certificate = arguments["--certificate"] ?? "",
            CertificatePassword = Environment.GetEnvironmentVariable(Password) ?? "",
        });
        Console.WriteLine($"The game server listens on {server.Address}.");
        using var end = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        end.Wait();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
    }

    /// <summary>Begins to start one for a game that knows of no other. It comes up while the window opens.</summary>
    public static HomeServer? BeginIfNeeded()
    {
        var build = BuildSettings.Current;
        return build.server.Length + build.gate.Length > 0 ? null : new HomeServer(new() { Folder = OwnFolder });
    }

    static string Checked(string address) => IPAddress.TryParse(address, out var ip) && ip.AddressFamily == AddressFamily.InterNetwork ? address
        : throw new UsageException($"\"{address}\" is no address such as 192.168.0.1.");
}
