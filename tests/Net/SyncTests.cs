namespace Tests.Net;

public class SyncTests
{
    [GameTest]
    public void Changes_arrive_together_and_run_their_hooks_once()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var tank = Template.Make("Tests/Heavy").FindBelow<HeavyTestTank>()!;
        Network.Spawn(tank.Net.Object);
        battle.Frames(2);
        client.Do(Probe.Read);

        tank.Health = 50;
        tank.Health = 40;
        (tank.Name, tank.Gear, tank.Skills, tank.Plates, tank.Target) = ("Größe", Gear.Reverse, [1, -2], 9, tank);
        tank.Launch = Payload.Of(new Movement(7, default, default, -1));
        battle.Frames(2);
        client.Do(() =>
        {
            AssertJournal("body.Health 100>40");
            var seen = Scene.Find<HeavyTestTank>()!;
            Assert.That((seen.Name, seen.Gear, seen.Plates, seen.Target), Is.EqualTo(("Größe", Gear.Reverse, (byte)9, seen)));
            Assert.That(seen.Skills, Is.EqualTo(new[] { 1, -2 }));
            Assert.That(seen.Launch.TryRead(out Movement movement) && movement is { Frame: 7, Forward: -1 });
        });
        (tank.Target, tank.Skills) = (null, null);
        battle.Frames(2);
        Assert.That(client.Do(() => (Scene.Find<TestTank>()!.Target, Scene.Find<TestTank>()!.Skills)), Is.EqualTo(((TestTank?)null, (int[]?)null)));
    }

    [GameTest]
    public void Hooks_run_where_a_client_is([Values] bool isHost)
    {
        using var battle = new TestBattle(isHost: isHost);
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        Network.Spawn(tank.Object);
        Probe.Read();
        tank.Health = 1;
        AssertJournal(isHost ? "Light.Health 100>1" : "");
    }

    [GameTest]
    public void A_client_cannot_set_what_the_server_decides()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        Network.Spawn(Template.Make("Tests/Light"));
        battle.Frames(2);
        client.Do(() => Scene.Find<TestTank>()!.Health = 1);
        Assert.That(client.Do(() => Scene.Find<TestTank>()!.Health), Is.EqualTo(100));
        client.ExpectErrors("only the server sets Health");
    }

    [GameTest]
    public void Quiet_writes_reach_only_those_who_come_later()
    {
        using var battle = new TestBattle();
        var early = battle.Join();
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        Network.Spawn(tank.Object);
        tank.SetQuietly(5);
        battle.Frames(2);
        var late = battle.Join();
        Assert.That((early.Do(() => Scene.Find<TestTank>()!.Health), late.Do(() => Scene.Find<TestTank>()!.Health)), Is.EqualTo((100f, 5f)));
    }

    [GameTest]
    public void Only_what_has_changed_travels()
    {
        using var battle = new TestBattle();
        battle.Join();
        var tank = Template.Make("Tests/Heavy").FindBelow<HeavyTestTank>()!;
        Network.Spawn(tank.Net.Object);
        tank.Health = 1;
        using var writer = PacketWriter.Rent();
        tank.WriteChanges(writer);
        Assert.That(writer.Bytes.ToArray(), Is.EqualTo(new byte[] { 2, 0, 0, 128, 63, 0 })); // a mask and its values for each class, the base first
    }
}
