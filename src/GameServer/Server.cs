using System.Diagnostics;
using System.Net;
using Game.Net.Despatch;
using Game.Net.Servers;
using GameServer.Accounts;
using GameServer.Stores;

namespace GameServer;

/// <summary>A game server on a thread of its own. It runs until it is disposed; and if the program is killed, nobody has lost what was answered.</summary>
public sealed class Server : IDisposable
{
    /// <summary>Milliseconds after which it looks at its clocks, even if nobody has said anything.</summary>
    const int LongestRest = 100;

    readonly Thread thread;
    readonly string host;
    readonly TaskCompletionSource<int> start = new();
    volatile bool isEnding;

    Server(ServerSettings settings)
    {
        thread = new(() => Run(settings)) { Name = "game server", IsBackground = true };
        thread.Start();
        host = settings.Address;
    }

    /// <summary>Waits until it listens.</summary>
    /// <exception cref="IOException">The port is taken, or the accounts or the certificate cannot be read.</exception>
    public int Port => start.Task.GetAwaiter().GetResult();

    /// <summary>Where a game on this machine finds it, as "address:port". Waits as <see cref="Port"/> does.</summary>
    public string Address => $"{host}:{Port}";

    /// <summary>Begins to start one, so that others can do something else meanwhile.</summary>
    public static Server Begin(ServerSettings settings) => new(settings);

    /// <summary>Finds the server that uses a folder already, as that of a second game on this machine does. Empty if there is none.</summary>
    public static string FindIn(string folder) => File.Exists(Note(folder)) ? File.ReadAllText(Note(folder)) : "";

    /// <exception cref="IOException">The port is taken, or the accounts or the certificate cannot be read.</exception>
    public static Server Start(ServerSettings settings)
    {
        var server = Begin(settings);
        _ = server.Port;
        return server;
    }

    public void Dispose()
    {
        isEnding = true;
        thread.Join();
    }

    /// <summary>All that a server is, in the application of this thread.</summary>
    internal static SceneObject Build(BaseServer door, Database database)
    {
        TableReader.UseAuthoredTables();
        var server = new SceneObject("game server")
        {
            new Actor(), door, new Reception(), new MsgDespatcherBinder(), new AccountRegister(database),
        };
        foreach (var type in typeof(Desk).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Desk)) && !type.IsAbstract))
            server.Add((Desk)Activator.CreateInstance(type)!);
        return server;
    }

    /// <summary>Lets a server begin its work, in the application of this thread.</summary>
    internal static void Open(SceneObject server)
    {
        Scene.Active.Add(server);
        var door = server.Get<BaseServer>();
        if (!door.IsListening)
            throw new IOException($"The game server cannot listen on port {door.port}; the log says why.");
        if (server.Get<Reception>().Disputed is [var message, ..])
            throw new InvalidOperationException($"two desks answer message {message}, {Msg.GetMsgName(message)}.");
    }

    static string Note(string folder) => Path.Combine(folder, "address.txt");

    void Run(ServerSettings settings)
    {
        try
        {
            using var application = new Application(typeof(Actor).Assembly) { Folder = Directory.CreateDirectory(settings.Folder).FullName };
            DLoger.SetCurrentLevel(LogLevel.Module); // not each visit
            var door = Door(settings);
            Open(Build(door, Database.Open(Path.Combine(settings.Folder, "accounts.db"))));
            File.WriteAllText(Note(settings.Folder), $"{settings.Address}:{door.port}");
            start.SetResult(door.port);
            for (var last = Stopwatch.GetTimestamp(); !isEnding; application.Rest(LongestRest))
            {
                var now = Stopwatch.GetTimestamp();
                application.Frame((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
                last = now;
            }
            if (File.Exists(Note(settings.Folder))) // or somebody has cleared the folder away
                File.Delete(Note(settings.Folder));
        }
        catch (Exception error) when (!start.Task.IsCompleted)
        {
            start.SetException(error as IOException ?? new IOException($"The game server cannot start: {error.Message}", error));
        }
    }

    /// <summary>Only what stays on this machine may be readable.</summary>
    static BaseServer Door(ServerSettings settings) => settings.IsLocal
        ? new TcpServer { port = settings.Port }
        : new TcpTlsServer
        {
            port = settings.Port,
            Own = IPAddress.Parse(settings.Address),
            certPath = settings.Certificate,
            certPassword = settings.CertificatePassword,
        };
}
