namespace Engine.Net;

/// <summary>One application's part in a battle: its role, and who else takes part. The game sees it as <see cref="Network"/>.</summary>
sealed partial class Session : IDisposable
{
    readonly Application application;
    readonly List<Connection> clients = [];
    ITransport? transport;
    Connection? server;
    int lastClient;

    public Session(Application application)
    {
        this.application = application;
        (Objects, Scenes, Mail) = (new(this), new(this), new(this));
        application.Receiving += Receive;
        application.Sending += Send;
    }

    /// <summary>Opens the way to others; tests set another.</summary>
    public Func<ITransportListener, ITransport> OpenTransport { get; set; } = static listener => new UdpTransport(listener);

    public NetObjects Objects { get; }
    public NetScenes Scenes { get; }
    public Mail Mail { get; }

    public Role Role { get; private set; }
    public bool IsServer => Role is Role.Server or Role.Host;
    public bool IsClient => Role is Role.Client or Role.Host;
    public string Address { get; set; } = "127.0.0.1";
    public int Port { get; set; } = 2077;

    /// <summary>All clients of this server, a host's own first.</summary>
    public List<Connection> Clients => clients;

    /// <summary>The server, as this client sees it.</summary>
    public Connection? Server => server;

    /// <summary>Whether anybody far away would hear of a change.</summary>
    public bool HasRemoteClients => clients.Count > (Role == Role.Host ? 1 : 0);

    public void StartServer(bool withClient, bool isPublic)
    {
        if (!Begin(withClient ? Role.Host : Role.Server, way => Port = way.Listen(Port, isPublic)))
            return;
        if (withClient)
        {
            var own = new Connection(this, 0, null) { IsReady = true };
            clients.Add(own);
            Network.ReportClientConnected(own);
            Network.ReportConnected();
        }
        Scenes.Begin();
    }

    public void StartClient() => Begin(Role.Client, way => way.Connect(Address, Port));

    /// <param name="keepObjects">Whether what was spawned stays in the scene, as a picture of the end.</param>
    public void Stop(bool keepObjects) => Stop(keepObjects, leaves: true);

    /// <param name="leaves">Whether a client gives up his place in the battle. Who ends his program, or crashes, can come back to it.</param>
    void Stop(bool keepObjects, bool leaves)
    {
        if (Role == Role.Offline)
            return;
        if (Role == Role.Client && (!leaves || Application.Current.Failure != null))
            transport?.Abandon();
        else
        {
            foreach (var client in clients)
                client.Disconnect();
            server?.Disconnect();
            transport?.Dispose();
        }
        var role = Role;
        (Role, transport, server) = (Role.Offline, null, null);
        clients.Clear();
        Objects.Clear(keepObjects);
        Mail.Clear();
        Network.ReportStopped(role);
        Scenes.End();
    }

    public void Dispose()
    {
        Scenes.OfflineScene = null;
        Stop(keepObjects: true, leaves: false);
        Scenes.Dispose();
    }

    bool Begin(Role role, Action<ITransport> open)
    {
        if (Role != Role.Offline)
            return Refuse($"This is a {Role} already: stop it before it becomes a {role}.", false);
        IsOtherVersion = false;
        var way = OpenTransport(this);
        try
        {
            open(way);
        }
        catch
        {
            way.Dispose();
            throw;
        }
        (Role, transport) = (role, way);
        Network.ReportStarted(role);
        return Role == role;
    }
}
