namespace Tests.Net;

/// <summary>A battle in memory: the test's own application is the server, and clients join on threads of their own.</summary>
public sealed class TestBattle : IDisposable
{
    readonly List<Peer> clients = [];

    /// <param name="scene">Where the server begins; where it is, unless given.</param>
    public TestBattle(string? scene = null, bool isHost = false)
    {
        Net.Join();
        Network.OnlineScene = scene;
        if (isHost)
            Network.StartHost();
        else
            Network.StartServer();
        Frames();
    }

    /// <summary>What lies between them.</summary>
    public MemoryNet Net { get; } = new();

    /// <summary>Makes a client, and waits until it stands in the scene.</summary>
    /// <param name="setOut">How it sets out for the server, if not by the network alone.</param>
    public Peer Join(Action? setOut = null)
    {
        var ready = Network.Clients.Count(other => other.IsReady);
        var client = Start(setOut);
        Until(() => Network.Clients.Count(other => other.IsReady) > ready);
        Frames(Net.Delay + Net.Jitter + 1);
        return client;
    }

    /// <summary>Makes a client that sets out for the server.</summary>
    public Peer Start(Action? setOut = null)
    {
        var port = Network.Port;
        var client = new Peer();
        clients.Add(client);
        client.Do(() =>
        {
            Net.Join();
            Network.Port = port;
            (setOut ?? Network.StartClient)();
        });
        return client;
    }

    /// <summary>Lets all go on together, the server first.</summary>
    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Net.Step();
            Application.Current.Frame();
            foreach (var client in clients)
                client.Do(() => Application.Current.Frame());
        }
    }

    public void Until(Func<bool> condition)
    {
        for (var i = 0; i < 500 && !condition(); i++)
            Frames();
        Assert.That(condition(), "it has not come about in 500 frames");
    }

    public void Dispose()
    {
        foreach (var client in clients)
            client.Dispose();
    }
}
