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

        client.Do(() => Network.Stop());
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
}
