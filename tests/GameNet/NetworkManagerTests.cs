/*
 * Tests how the game's connection is kept alive: connecting again after a break, logging in again,
 * watching the network, and the heartbeat. Begin builds a network around VNetworkManager with a
 * MemoryClient and a Login that merely notes requests, and has the manager's events written to the
 * Probe journal. Tests then break or restore the line, let time go by with Pass, and compare what
 * the journal gained since it was last read. Two tests use the game's own ClientNetwork template
 * instead.
 */
using System.Reflection;
using Game.Account;
using Game.Net;
using Game.Net.Clients;
using Game.Net.Despatch;
using Game.Net.Servers;
using Game.Net.Upkeep;

namespace Tests.GameNet;

public class NetworkManagerTests
{
    MemoryClient client = null!;
    /// <summary>
    /// The manager reads this through its Look delegate, so a test changes the network by assigning
    /// it.
    /// </summary>
    Reach reach = Reach.LocalNetwork;

    VNetworkManager Begin(bool isInStartScene = false, params Component[] more)
    {
        // The name of the scene decides whether the manager asks for a login when connected; in
        // "0Start" it does not.
        Scene.Active.Name = isInStartScene ? "0Start" : "1Home";
        // The events are static and are subscribed to before the network enters the scene, or the
        // first report of its reach would be lost.
        VNetworkManager.onNetWorkStateChanged += state => Probe.Write($"reach:{state}");
        VNetworkManager.onConnected += () => Probe.Write("connected");
        VNetworkManager.onDisconnected += () => Probe.Write($"disconnected,{VNetworkManager.Logined}");
        VNetworkManager.onLogin += () => Probe.Write($"login,{VNetworkManager.Logined}");
        client = new();
        var login = new Login();
        var network = new SceneObject("network")
        {
            new VNetworkManager { client = client, loginModule = login, Look = () => reach }.As(out var manager),
            new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(),
            new("login") { login, new Diligent() },
        };
        foreach (var component in more)
            network.Add(component);
        // Adding the object to the scene sets its components going, so the extra ones must be in
        // it by then.
        Scene.Active.Add(network);
        return manager;
    }

    /// <summary>Lets real time go by in small frames.</summary>
    static void Pass(double seconds)
    {
        // Counting in real time makes this work with Time.Scale at 0 as well. The millisecond
        // taken off keeps rounding from adding a frame.
        for (var end = Time.RealNow + seconds - 0.001; Time.RealNow < end;)
            Application.Current.Frame(0.05f);
    }

    [GameTest]
    public void The_player_is_logged_in_again_after_a_break()
    {
        Begin();
        client.Connect();
        client.Line.Receive(Msg.LOGIN, """{"0":"{\"state\":\"success\"}"}""");
        // The login is requested before onConnected is raised, and the components that wait for
        // the connection come after both.
        AssertJournal("reach:LocalNetwork request connected ready login,True greeted");
        // With game time stopped, only real time can bring the next try: nothing happens after 0.9
        // seconds, and the line is back after 1.1.
        Time.Scale = 0;
        client.Disconnect();
        Pass(0.9);
        AssertJournal("disconnected,False");
        Pass(0.2);
        AssertJournal("request connected ready");
    }

    /// <summary>The line comes back while his home still darkens.</summary>
    [GameTest]
    public void Who_leaves_his_account_during_a_break_stays_outside()
    {
        Begin();
        client.Connect();
        client.Disconnect();
        VNetworkManager.OnLogOut();
        Probe.Read();
        Pass(1.1);
        // No "request" here: after OnLogOut the connection returns without a login. The success
        // that follows makes the manager ask again at the next break.
        AssertJournal("connected ready");
        client.Line.Receive(Msg.LOGIN, """{"0":"{\"state\":\"success\"}"}""");
        client.Disconnect();
        Probe.Read();
        Pass(1.1);
        AssertJournal("request connected ready");
    }

    /// <summary>It may fail while the network is still being made, as when its server has no address.</summary>
    [GameTest]
    public void The_very_first_try_is_heard_too()
    {
        // Hasty connects during its own Init and fails; the manager must hear of that break and
        // try again a second later.
        Begin(more: new Hasty());
        AssertJournal("reach:LocalNetwork disconnected,False");
        client.IsServed = true;
        Pass(1.1);
        AssertJournal("request connected ready");
    }

    /// <summary>He chooses his account there.</summary>
    [GameTest]
    public void In_the_start_scene_nobody_is_logged_in_unasked()
    {
        Begin(isInStartScene: true);
        client.Connect();
        AssertJournal("reach:LocalNetwork connected ready");
    }

    [GameTest]
    public void A_dead_server_is_tried_once_a_second_however_often_it_drops()
    {
        var manager = Begin();
        client.Connect();
        // Two breaks in quick succession must not leave two retries running, which would double
        // the count below.
        client.Disconnect();
        client.Connect();
        client.Disconnect();
        (client.IsServed, var before) = (false, client.Tries.Count);
        // One try a second gives five in 5.5 seconds; the half second keeps the count clear of the
        // edge.
        Pass(5.5);
        Assert.That(client.Tries.Count - before, Is.EqualTo(5));
        client.IsServed = true;
        Pass(1.1);
        Probe.Read();
        manager.TestDisconnect();
        AssertJournal("disconnected,False");
    }

    [GameTest]
    public void Without_a_network_the_game_waits_for_one()
    {
        Begin();
        client.Connect();
        Probe.Read();
        reach = Reach.None;
        // The manager looks at the network often enough to notice a change within 0.6 seconds, and
        // drops the line itself.
        Pass(0.6);
        AssertJournal("reach:None disconnected,False");
        Pass(12);
        // The one try is the test's own Connect, so twelve seconds without a network brought no
        // other.
        Assert.That(client.Tries, Has.Count.EqualTo(1));
        reach = Reach.Carrier;
        Pass(5);
        AssertJournal("reach:Carrier request connected ready");
        // Going from one kind of network to another also ends the line, though both can reach the
        // server; the usual retry then makes a new one.
        reach = Reach.LocalNetwork;
        Pass(0.6);
        AssertJournal("reach:LocalNetwork disconnected,False");
        Pass(1.1);
        AssertJournal("request connected ready");
    }

    [GameTest]
    public void A_listener_that_fails_keeps_nobody_else_from_beginning()
    {
        // These are subscribed before those of Begin and so are called first. That "connected" and
        // the rest still reach the journal shows that each listener is called on its own.
        VNetworkManager.onConnected += () => throw new InvalidOperationException("deaf");
        VNetworkManager.onLogin += () => throw new InvalidOperationException("blind");
        VNetworkManager.onDisconnected += () => throw new InvalidOperationException("dumb");
        Begin();
        client.Connect();
        AssertError("deaf");
        AssertJournal("reach:LocalNetwork request connected ready");
        client.Line.Receive(Msg.LOGIN, """{"0":"{\"state\":\"success\"}"}""");
        AssertError("blind");
        AssertJournal("login,True greeted");
        client.Disconnect();
        AssertError("[诊断] OnDisconnected：onDisconnected 订阅者抛出异常：dumb\r\n");
        AssertJournal("disconnected,False");
    }

    [GameTest]
    public void The_server_hears_a_heartbeat_every_40_seconds_and_is_given_up_after_120_without_an_answer()
    {
        Begin();
        client.Object.Add(new("upkeep") { new NetHeartBeatModule().As(out var beat) });
        // The module joins a network that is already running, so the actor has to be initialised
        // again to take it in.
        client.Object.Get<Actor>().InitActor();
        client.Connect();
        Probe.Read();
        // 39 seconds stop just short of the first beat. Had the count gone on over the break, the
        // next 39 would bring one.
        Pass(39);
        client.Disconnect();
        Pass(1.2);
        client.Line.Sent.Clear();
        Pass(39);
        Assert.That(client.Line.Sent, Is.Empty, "a new connection counts anew");
        // About 81 seconds after the new connection, the beats due at 40 and 80 have been sent.
        Pass(42);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "60", "60" }));
        client.Line.Receive(Msg.HEARTBEAT, "");
        Probe.Read();
        // The answer starts the 120 seconds anew: 118 pass quietly, and the next 2.5 go beyond the
        // limit.
        Pass(118);
        AssertJournal("");
        Pass(2.5);
        AssertJournal("disconnected,False");
        Assert.That(beat.IsActive);
    }

    [GameTest]
    public void A_slow_machine_beats_as_often()
    {
        Begin();
        client.Object.Add(new("upkeep") { new NetHeartBeatModule() });
        client.Object.Get<Actor>().InitActor();
        client.Connect();
        client.Line.Sent.Clear();
        // 43 frames of 2 seconds make 86, so beats fall due at 40 and 80 as with small frames.
        for (var i = 0; i < 43; i++)
            Application.Current.Frame(2);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "60", "60" }), "86 seconds, two for each frame");
        Probe.Read();
    }

    [GameTest]
    public void The_server_hears_when_the_player_puts_the_game_aside()
    {
        Begin();
        Scene.Active.Add(new("app") { new AppController() });
        client.Object.Add(new("state") { new NetClientStateModule() });
        client.Object.Get<Actor>().InitActor();
        client.Connect();
        Application.Current.IsPaused = false;
        Scene.Load("Tests/Scenes/Home");
        Frames(2);
        client.Line.Sent.Clear();
        Application.Current.IsPaused = true;
        Application.Current.IsPaused = false;
        // Putting the game aside sends 1210 and coming back sends 1220.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "1210", "1220" }));
        // The game stays aside during the break and the new login, and the server must be told
        // again. Clearing Sent after Connect leaves only what the login itself causes.
        Application.Current.IsPaused = true;
        client.Disconnect();
        client.Connect();
        client.Line.Sent.Clear();
        client.Line.Receive(Msg.LOGIN, """{"0":"{\"state\":\"success\"}"}""");
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "1210" }), "or his friends would see him there");
        Probe.Read();
    }

    /// <summary>The whole way, with the network as the game has it.</summary>
    [GameTest]
    public void The_server_can_be_killed_and_started_again()
    {
        // Port 0 lets the system choose a free one, which server.port then tells.
        var (server, ups, downs) = (Serve(0), 0, 0);
        BuildSettings.Current.server = $"localhost:{server.port}";
        VNetworkManager.onConnected += () => ups++;
        VNetworkManager.onDisconnected += () => downs++;
        Template.Make("System/ClientNetwork");
        Visitor.Until(() => ups == 1);
        // The port is kept so that the second server can open at the address the client goes on
        // trying.
        var port = server.port;
        server.Object.DestroyNow();
        // A second "disconnected" means that at least one new try has failed while the server was
        // away.
        Visitor.Until(() => downs > 1);
        Serve(port);
        Visitor.Until(() => ups == 2);

        static TcpServer Serve(int port)
        {
            Place(new("server") { new Actor(), new TcpServer { port = port }.As(out var server) });
            return server;
        }
    }

    [GameTest]
    public void Every_module_is_there_without_being_named()
    {
        var network = Template.Make("System/ClientNetwork");
        var marked = typeof(ClientMsgHandler).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ClientModuleAttribute))).ToArray();
        Assert.That(marked, Does.Contain(typeof(NetHeartBeatModule)).And.Contain(typeof(Game.Data.Tasks.NetTaskModule)));
        // The comparison counts duplicates, so each marked module must be there exactly once. The
        // login module is added to the list because it comes without the attribute.
        Assert.That(network.FindAllBelow<ClientMsgHandler>().Select(static module => module.GetType()), Is.EquivalentTo(marked.Append(typeof(NetPlayerLoginModule))));
    }

    [GameTest]
    public void A_simple_manager_connects_again_after_a_second_of_game_time()
    {
        Place(new("network") { new Actor(), new MemoryClient().As(out client), new SimpleClientManager() });
        client.Connect();
        client.Disconnect();
        Pass(0.5);
        // The client is connected by hand before the second is over; the waiting retry must then
        // be dropped, which leaves two tries.
        client.Connect();
        Pass(2);
        Assert.That(client.Tries, Has.Count.EqualTo(2), "somebody else was faster");
        client.Disconnect();
        // This manager counts game time: with the scale at 0 no try is made, however much real
        // time goes by, and the third comes once time runs again.
        Time.Scale = 0;
        Pass(2);
        Assert.That(client.Tries, Has.Count.EqualTo(2));
        Time.Scale = 1;
        Pass(3);
        Assert.That(client.Tries, Has.Count.EqualTo(3));
    }

    sealed class Login : BaseLoginModule
    {
        /// <summary>
        /// The test plays the server: the login succeeds only when it lets a LOGIN message arrive.
        /// </summary>
        public override void Init() => RegisterHandler(Msg.LOGIN, answer => TellLogin(answer!));

        public override void RequestLogin() => Probe.Write("request");
    }

    /// <summary>
    /// Connects to a server that is not there while the network is still being initialised.
    /// </summary>
    sealed class Hasty : VBehaviour
    {
        public override void Init()
        {
            var client = Object.Get<MemoryClient>();
            client.IsServed = false;
            client.Connect();
        }
    }

    /// <summary>
    /// Stands for the components that begin their work after connection or login, and notes when
    /// each call comes.
    /// </summary>
    sealed class Diligent : VComponent, IInitAfterConnected, IInitAfterLogin
    {
        public void InitAfterConnected() => Probe.Write("ready");

        public void InitAfterLogin() => Probe.Write("greeted");
    }
}
