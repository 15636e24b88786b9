namespace Tests.Net;

/// <summary>The real way, over the loopback of this machine.</summary>
public class UdpTests
{
    [GameTest]
    public void A_battle_works_over_a_bad_line()
    {
        Network.Port = 0;
        Network.StartServer();
        using var line = new BadLine(Network.Port, lossPercent: 10, delay: 15);
        using var client = new Peer();
        client.Do(() =>
        {
            Network.Port = line.Port;
            Network.StartClient();
        });
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        tank.Map = new('x', 65_000);
        Network.Spawn(tank.Object);
        Until(() => client.Do(() => Network.Objects.Count == 1), "the tank is there");
        Assert.That(client.Do(() => Scene.Find<TestTank>()!.Map), Has.Length.EqualTo(65_000));

        Network.SetPlayer(Network.Clients[0], tank.Object);
        Until(() => client.Do(() => Scene.Find<TestTank>()!.IsMine), "and handed over");
        var frame = 0;
        Until(() =>
        {
            client.Do(() => Scene.Find<TestTank>()!.Drive(new(++frame, default, default, 0)));
            tank.Health = frame;
            return client.Do(() => Scene.Find<TestTank>()!.Health > 20 && Network.RoundTripTime > 0.02f);
        }, "changes arrive, and the time they take is known");

        line.LossPercent = 0; // nobody says goodbye twice
        client.Do(() => Network.FromServer<Enter>(_ => Network.Stop())); // in the midst of what has come in
        Network.SendToAll(new Enter("go", 0));
        Network.SendToAll(new Enter("go", 0));
        Until(() => Network.Clients.Count == 0 && tank.IsDestroyed, "it leaves");

        void Until(Func<bool> condition, string what)
        {
            for (var end = Environment.TickCount64 + 10_000; !condition(); Thread.Sleep(1))
            {
                Assert.That(Environment.TickCount64, Is.LessThan(end), what);
                Frames();
                client.Do(() => Application.Current.Frame());
                line.Pump();
            }
        }
    }

    [GameTest]
    public void A_line_that_is_silent_for_seconds_may_come_back()
    {
        Network.Port = 0;
        Network.StartServer();
        using var line = new BadLine(Network.Port, lossPercent: 0, delay: 0);
        using var client = new Peer();
        client.Do(() =>
        {
            Network.Port = line.Port;
            Network.StartClient();
        });
        Pass(10, isUp: true, until: () => client.Do(static () => Network.RoundTripTime) > 0);
        Pass(6, isUp: false, until: static () => false);
        Assert.That((Network.Clients.Count, Network.Clients[0].Silence, client.Do(static () => Network.Silence)), Is.EqualTo((1, 6f, 6f)).Within(1.5f));
        Pass(10, isUp: true, until: () => client.Do(static () => Network.Silence) + Network.Clients[0].Silence < 1);
        Assert.That(Network.Clients, Has.Count.EqualTo(1));

        void Pass(int seconds, bool isUp, Func<bool> until)
        {
            for (var end = Environment.TickCount64 + seconds * 1000; Environment.TickCount64 < end && !until(); Thread.Sleep(5))
            {
                Frames();
                client.Do(static () => Application.Current.Frame());
                if (isUp)
                    line.Pump();
            }
        }
    }

    /// <summary>Who says nothing finds his place again.</summary>
    [GameTest]
    public void Who_leaves_says_goodbye_and_who_crashes_or_ends_his_program_does_not([Values("leaves", "crashes", "ends his program")] string way)
    {
        Network.Port = 0;
        Network.StartServer();
        using var client = new Peer();
        var port = Network.Port;
        client.Do(() =>
        {
            Network.Port = port;
            Network.StartClient();
        });
        Pass(2000, static () => Network.Clients is [{ IsReady: true }]);
        var seen = Network.Clients[0];
        client.Do(() =>
        {
            if (way == "crashes")
                Application.Current.Quit(new IOException("no more memory"));
            if (way == "ends his program")
                Application.Current.Session.Dispose();
            else
                Network.Stop();
        });
        Pass(1000, static () => Network.Clients.Count == 0);
        Assert.That((Network.Clients.Count, seen.HasLeft), Is.EqualTo(way == "leaves" ? (0, true) : (1, false)));

        void Pass(int milliseconds, Func<bool> until)
        {
            for (var end = Environment.TickCount64 + milliseconds; Environment.TickCount64 < end && !until(); Thread.Sleep(5))
            {
                Frames();
                client.Do(static () => Application.Current.Frame());
            }
        }
    }

    [GameTest]
    public void Servers_that_begin_at_the_same_moment_share_out_the_ports_without_a_word()
    {
        using var start = new Barrier(16);
        var (from, ports) = (Network.Port, new int[start.ParticipantCount]);
        var servers = ports.Select(_ => new UdpTransport(new Silent(0))).ToArray();
        var threads = servers.Select((server, i) => new Thread(() =>
        {
            start.SignalAndWait();
            ports[i] = server.Listen(from, isPublic: false);
        })).ToArray();
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        foreach (var server in servers)
            server.Dispose();
        Assert.That(ports, Is.Unique);
        Frames(2); // what the threads have written is heard here, and would fail the test
    }
}
