/*
 * Checks the life of each role: what starting, connecting, disconnecting and stopping set off, and
 * in which order. Listen turns the events of the network into journal entries, and it must run
 * before the events that a test wants to see. Server and client keep separate journals, so the
 * client's is read inside client.Do. The last test uses real sockets instead of MemoryNet.
 */
using System.Net;
using System.Net.Sockets;

namespace Tests.Net;

public class RoleTests
{
    /// <summary>Writes down all that the network on this thread tells.</summary>
    static void Listen()
    {
        Network.Started += role => Probe.Write($"{role} started");
        Network.Stopped += role => Probe.Write($"{role} stopped");
        Network.ClientConnected += client => Probe.Write($"client {client.Id} in");
        Network.ClientDisconnected += client => Probe.Write($"client {client.Id} out");
        Network.Connected += () => Probe.Write("connected");
        Network.Disconnected += () => Probe.Write("disconnected");
        Network.ServerSceneChanged += () => Probe.Write("server scene");
        Network.ClientSceneChanged += () => Probe.Write("client scene");
    }

    [GameTest]
    public void Each_role_tells_what_happens_to_it()
    {
        Listen();
        using var battle = new TestBattle("Tests/NetScene", isHost: true);
        // A host is its own client 0, so the hooks of server and client both run here, tank by
        // tank. The Start entries are missing because they come only with the next frames.
        AssertJournal("Host started client 0 in connected bunker.Create tower.Create bunker.ServerStart bunker.ClientStart 100 " +
            "tower.ServerStart tower.ClientStart 100 server scene client scene");

        // Start is used here, not Join, so that Listen can subscribe before the frames below bring
        // the connection about.
        var client = battle.Start();
        client.Do(Listen);
        battle.Frames(4);
        AssertJournal("client 1 in bunker.Start tower.Start");
        client.Do(() => AssertJournal("connected bunker.Create tower.Create client scene bunker.ClientStart 100 tower.ClientStart 100 bunker.Start tower.Start"));

        Network.Stop();
        AssertJournal("Host stopped");
        // The host stops at once, but the client learns of it only from what arrives in the next
        // frames.
        battle.Frames(2);
        client.Do(() => AssertJournal("disconnected Client stopped"));
        Assert.That((Network.Role, client.Do(() => Network.Role)), Is.EqualTo((Role.Offline, Role.Offline)));
    }

    [GameTest]
    public void A_client_hears_that_nobody_is_there()
    {
        Listen();
        // No server has been added to this network, so Connect puts a refusal into the inbox. The
        // client therefore starts normally and hears of the failure when it polls.
        new MemoryNet().Join();
        Network.StartClient();
        Frames(2);
        AssertJournal("Client started disconnected Client stopped");
    }

    [GameTest]
    public void One_role_at_a_time()
    {
        using var battle = new TestBattle();
        // The second start does not throw: it logs an error and leaves the running server as it
        // is.
        Network.StartClient();
        AssertError("This is a Server already");
        Assert.That(Network.Role, Is.EqualTo(Role.Server));
    }

    [GameTest]
    public void What_was_spawned_goes_with_the_server_unless_the_client_keeps_it([Values] bool keeps)
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        client.Do(() =>
        {
            // Without keeping, the client falls back to this scene, whose first tank is the
            // bunker.
            Network.OfflineScene = keeps ? null : "Tests/NetScene";
            Network.Disconnected += () =>
            {
                // The client has to ask for its objects while Disconnected is being raised; the
                // other case leaves the stop to the network.
                if (keeps)
                    Network.Stop(keepObjects: true);
            };
        });
        Network.Spawn(Template.Make("Tests/Light"));
        battle.Frames(2);
        Network.Clients[0].Disconnect();
        battle.Frames(3);
        // Kept objects stay in the scene but are no longer registered with the network, hence
        // Light together with a count of 0.
        Assert.That(client.Do(() => (Scene.Active.Name, Scene.Find<TestTank>()!.Object.Name, Network.Objects.Count)), Is.EqualTo(keeps ? ("no scene", "Light", 0) : ("NetScene", "bunker", 0)));
        client.Do(() => Scene.Find<TestTank>()!.Health = 3); // it is nobody's now
        Assert.That(client.Do(() => Scene.Find<TestTank>()!.Health), Is.EqualTo(3));
    }

    [GameTest]
    public void A_server_takes_the_next_free_port_of_this_machine_alone()
    {
        // Port 0 lets the system choose a free one. The socket stays open during the test, so the
        // server finds that port taken and must move on.
        using var taken = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        var port = ((IPEndPoint)taken.Client.LocalEndPoint!).Port;
        Network.Port = port;
        Network.StartServer();
        Assert.That(Network.Port, Is.GreaterThan(port).And.LessThan(port + 100));
        using var outside = new UdpClient(new IPEndPoint(IPAddress.Parse("127.0.0.2"), Network.Port)); // would be taken too, if it listened everywhere
    }
}
