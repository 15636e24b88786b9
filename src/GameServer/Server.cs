using System.Diagnostics;
using System.Net;
using Game.Net.Addresses;
using Game.Net.Despatch;
using Game.Net.Servers;
using GameServer.Accounts;
using GameServer.Desks;
using GameServer.Stores;

namespace GameServer;

/// <summary>A game server on a thread of its own. It runs until it is disposed; and if the program is killed, nobody has lost what was answered.</summary>
public sealed class Server : IDisposable
{
    /// <summary>Milliseconds after which it looks at its clocks, even if nobody has said anything.</summary>
    const int LongestRest = 100;

    /// <summary>Players behind one address: a whole school.</summary>
    const int MostFromOneAddress = 200;

    /// <summary>Bytes that a message of a stranger may have: many can come, and fill memory with what they never finish.</summary>
    const int LongestGreeting = 16 * 1024;

    /// <summary>Bytes that a message of a player may have. The longest are his maps; what is longer would keep all others waiting while it is read.</summary>
    internal const int LongestRequest = 128 * 1024;

    readonly Thread thread;
    readonly TaskCompletionSource<(int Port, string Address, Invitation? Invitation)> start = new();
    volatile bool isEnding;
    Application? application;
    SceneObject? desks;
    Invitation? invitation;

    Server(ServerSettings settings)
    {
        thread = new(() => Run(settings)) { Name = "game server", IsBackground = true };
        thread.Start();
    }

    /// <summary>Waits until it listens.</summary>
    /// <exception cref="IOException">The port is taken, or the accounts or the certificate cannot be read.</exception>
    public int Port => start.Task.GetAwaiter().GetResult().Port;

    /// <summary>Where a game on this machine finds it, as "address:port". Waits as <see cref="Port"/> does.</summary>
    public string Address => start.Task.GetAwaiter().GetResult().Address;

    /// <summary>What the player has to tell his friends, so that they find it; null if nobody can come from elsewhere. Waits as <see cref="Port"/> does.</summary>
    public Invitation? Invitation => start.Task.GetAwaiter().GetResult().Invitation;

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

    /// <summary>Does what somebody types into its terminal, on its own thread.</summary>
    /// <param name="answer">What he is to read then.</param>
    public void Obey(string order, Action<string> answer) => Post(() => answer(desks!.Get<TerminalDesk>().Do(order)));

    /// <summary>Lets players in from elsewhere, too, from now on. Whoever asks again gets the same invitation.</summary>
    /// <param name="settings">Where they come in, and where their battles are fought.</param>
    /// <returns>Fails with an <see cref="IOException"/> if the port is taken.</returns>
    public Task<Invitation> Invite(ServerSettings settings)
    {
        var answer = new TaskCompletionSource<Invitation>();
        Post(() =>
        {
            try
            {
                answer.SetResult(invitation ??= OpenGate(settings));
            }
            catch (Exception error)
            {
                answer.SetException(error);
            }
        });
        return answer.Task;
    }

    /// <summary>Does something on its own thread, where its clock is. Before it listens, nothing is done.</summary>
    internal void Post(Action action) => application?.Post(action);

    public void Dispose()
    {
        isEnding = true;
        thread.Join();
    }

    /// <summary>All that a server is, in the application of this thread.</summary>
    /// <param name="doors">Through which players come.</param>
    internal static SceneObject Build(Database database, params BaseServer[] doors)
    {
        TableReader.UseAuthoredTables();
        var server = new SceneObject("game server") { new Actor() };
        Component[] parts = [.. doors, new Reception(), new MsgDespatcherBinder(), new AccountRegister(database)];
        foreach (var part in parts)
            server.Add(part);
        foreach (var type in typeof(Desk).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Desk)) && !type.IsAbstract))
            server.Add((Desk)Activator.CreateInstance(type)!);
        return server;
    }

    /// <summary>Lets a server begin its work, in the application of this thread.</summary>
    internal static void Open(SceneObject server)
    {
        Scene.Active.Add(server);
        if (server.FindAllBelow<BaseServer>().Find(static door => !door.IsListening) is { } closed)
            throw Closed(closed);
        if (server.Get<Reception>().Disputed is [var message, ..])
            throw new InvalidOperationException($"two desks answer message {message}, {Msg.GetMsgName(message)}.");
    }

    static IOException Closed(BaseServer door) => new($"The game server cannot listen on port {door.port}{(door.Obstacle is { } reason ? $": {reason}." : "; the log says why.")}");

    static string Note(string folder) => Path.Combine(folder, "address.txt");

    void Run(ServerSettings settings)
    {
        try
        {
            using var application = new Application(typeof(Actor).Assembly) { Folder = Directory.CreateDirectory(settings.Folder).FullName };
            DLoger.SetCurrentLevel(LogLevel.Module); // not each visit
            Log.Writer = new CalmLog(Log.Writer ?? (static line => Console.Error.WriteLine(line.Text))).Write;
            var database = Database.Open(Path.Combine(settings.Folder, "accounts.db"));
            var own = new TcpServer { port = settings.IsLocal ? settings.Port : 0, LongestGreeting = LongestGreeting };
            var server = Build(database, own);
            server.Get<MatchDesk>().StartBattle = settings.StartBattle;
            server.Get<LoginDesk>().WeChat = settings.WeChat;
            Open(server);
            (this.application, desks) = (application, server);
            invitation = settings.IsLocal ? null : OpenGate(settings);
            var address = $"{IPAddress.Loopback}:{own.port}";
            File.WriteAllText(Note(settings.Folder), address);
            start.SetResult((invitation?.Port ?? own.port, address, invitation));
            for (var last = Stopwatch.GetTimestamp(); !isEnding; application.Rest(LongestRest))
            {
                var now = Stopwatch.GetTimestamp();
                application.Frame((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
                last = now;
            }
            server.FindNamed("gate")?.DestroyNow(); // friends leave before the accounts are put away
            if (File.Exists(Note(settings.Folder))) // or somebody has cleared the folder away
                File.Delete(Note(settings.Folder));
        }
        catch (Exception error) when (!start.Task.IsCompleted)
        {
            start.SetException(error as IOException ?? new IOException($"The game server cannot start: {error.Message}", error));
        }
    }

    /// <summary>A door for players from elsewhere. Only what stays on this machine may be readable.</summary>
    /// <exception cref="IOException">The port is taken.</exception>
    Invitation OpenGate(ServerSettings settings)
    {
        var hasOther = settings.Certificate.Length > 0 || File.Exists(Path.Combine(settings.Folder, TcpTlsServer.CERT_CONFIG_PATH));
        var gate = new TcpTlsServer
        {
            msgHandler = desks!.Get<Reception>().HandlerMsg,
            port = settings.Port,
            Own = IPAddress.Parse(settings.Address),
            LongestGreeting = LongestGreeting,
            MostFromOneAddress = MostFromOneAddress,
            certPath = hasOther ? settings.Certificate : OwnCertificate.FileIn(settings.Folder),
            certPassword = settings.CertificatePassword,
        };
        var place = desks.Add(new SceneObject("gate") { new Actor(), gate });
        if (!gate.IsListening)
        {
            place.Destroy();
            throw Closed(gate);
        }
        var matches = desks.Get<MatchDesk>();
        (matches.StartBattle, matches.IsAtHome, matches.Name) = (settings.StartBattle, false, settings.Name);
        return InvitationTo(gate, settings);
    }

    static Invitation InvitationTo(TcpTlsServer gate, ServerSettings settings)
    {
        var own = gate.Own.Equals(IPAddress.Any) ? Machine.Address ?? $"{IPAddress.Loopback}" : settings.Address;
        return new(settings.Name.Length > 0 ? settings.Name : own, gate.port, Invitation.SealOf(gate.ServerCertificate!.RawData));
    }
}
