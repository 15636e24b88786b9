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
    static ServerSettings Default => new() { Folder = Path.Combine(Folders.Data, "server") };

    /// <summary>Runs one until somebody ends the program.</summary>
    public static void Run(string[] options)
    {
        var settings = Default with { Port = 1034, CertificatePassword = Environment.GetEnvironmentVariable(Password) ?? "" };
        for (var i = 0; i < options.Length; i += 2)
            settings = (options[i], options.ElementAtOrDefault(i + 1)) switch
            {
                ("--port", var port) when ushort.TryParse(port, out var number) => settings with { Port = number },
                ("--data", { } folder) => settings with { Folder = folder },
                ("--address", var address) when IPAddress.TryParse(address, out var ip) && ip.AddressFamily == AddressFamily.InterNetwork => settings with { Address = address! },
                ("--certificate", { } file) => settings with { Certificate = file },
                var (option, value) => throw new ArgumentException($"\"{option} {value}\" is no option of game-server."),
            };
        using var server = Server.Start(settings);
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
        return build.server.Length + build.gate.Length > 0 ? null : new HomeServer(Default);
    }
}
