/*
 * Checks on which side networked calls and messages run, and in what order they arrive. The test
 * itself is the server or host, and each joined client runs its code inside Do. What runs writes
 * to the journal of its own side, which AssertJournal compares. Nothing crosses between the sides
 * until battle.Frames is called, so each step is a call, some frames, and a look at the journals.
 */
namespace Tests.Net;

public class CallTests
{
    /// <summary>Who hears what, if a tank that belongs to somebody fires: here, at the first client, and at the second.</summary>
    [GameTest]
    public void Calls_run_where_they_belong()
    {
        using var battle = new TestBattle();
        var (driver, other) = (battle.Join(), battle.Join());
        var (tank, target) = (Template.Make("Tests/Heavy"), Template.Make("Tests/Light"));
        // The first client owns the tank; the target is spawned without an owner.
        Network.SetPlayer(Network.Clients[0], tank);
        Network.Spawn(target);
        battle.Frames(2);
        Clear();

        driver.Do(() => Scene.Find<HeavyTestTank>()!.Fire(Scene.Active.Children[1].Get<TestTank>(), Payload.Of(new Movement()), ["a", "b"]));
        battle.Frames(2);
        AssertJournal("body.Fire Light a+b True");
        // Flash and DropPlate reach both clients, ShowHit only the owner of the tank. The number
        // after Flash is 2 here, where two words were sent, and 0 below, where there were none.
        driver.Do(() => AssertJournal("body.Flash 2 body.ShowHit 7 body.DropPlate 3"));
        other.Do(() => AssertJournal("body.Flash 2 body.DropPlate 3"));

        tank.FindBelow<TestTank>()!.Fire(null, default, []); // on the server a command simply runs
        battle.Frames(2);
        AssertJournal("body.Fire   False");
        driver.Do(() => AssertJournal("body.Flash 0 body.ShowHit 7 body.DropPlate 2"));

        // The second client doesn't own the tank, so the call is refused on his own side with an
        // error, and the journal of the server stays empty.
        other.Do(() => Scene.Find<TestTank>()!.Fire(null, default, []));
        other.ExpectErrors("Fire is for the owner or the server");
        other.Do(() => Scene.Find<TestTank>()!.Flash(1));
        other.ExpectErrors("Flash is for the server");
        battle.Frames(2);
        AssertJournal("");

        void Clear()
        {
            Probe.Read();
            driver.Do(Probe.Read);
            other.Do(Probe.Read);
        }
    }

    [GameTest]
    public void Single_player_calls_nobody_and_a_host_itself([Values] bool isHost)
    {
        using var battle = new TestBattle(isHost: isHost);
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        if (isHost)
            Network.SetPlayer(Network.Clients[0], tank.Object);
        else
            Network.Spawn(tank.Object);
        // Drops what making and spawning the tank may have written.
        Probe.Read();
        tank.Fire(tank, default, ["x"]);
        tank.Explode(); // the host has done it already
        tank.Drive(new(5, default, default, 0)); // and skips the owner
        // A host is also the owning client and so hears Flash and ShowHit, without any frames in
        // between. In single player only the command itself runs.
        AssertJournal(isHost ? "Light.Fire Light x False Light.Flash 1 Light.ShowHit 7" : "Light.Fire Light x False");
        // Drive carried frame 5, but the owner doesn't get back his own movement.
        Assert.That(tank.Movement.Frame, Is.Zero);
    }

    [GameTest]
    public void The_unreliable_may_be_lost_and_late_but_the_reliable_arrive_in_order()
    {
        using var battle = new TestBattle();
        (battle.Net.Delay, battle.Net.Jitter, battle.Net.Loss) = (3, 4, 0.3);
        var (driver, other) = (battle.Join(), battle.Join());
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        other.Do(Probe.Read);
        // In each round the driver sends a movement, which may get lost, and the server a flash,
        // which may not.
        for (var i = 1; i <= 50; i++)
        {
            driver.Do(() => Scene.Find<TestTank>()!.Drive(new(i, default, default, 0)));
            tank.Flash(i);
            battle.Frames();
        }
        // Time for what is late or has to be sent again.
        battle.Frames(20);
        other.Do(() => AssertJournal(string.Join(" ", Enumerable.Range(1, 50).Select(i => $"Light.Flash {i}"))));
        // All 50 flashes have to be there in order, but of the movements just one of the last ten,
        // since even the last may be lost.
        Assert.That(other.Do(() => Scene.Find<TestTank>()!.Movement.Frame), Is.GreaterThan(40));
    }

    [GameTest]
    public void Messages_outside_objects_reach_the_handlers_of_the_other_side([Values] bool isHost)
    {
        using var battle = new TestBattle(isHost: isHost);
        var client = battle.Join();
        // The answer goes to the sender alone, with the 2 in place of his own number.
        Network.FromClients<Enter>((from, enter) =>
        {
            Probe.Write($"{from.Id}:{enter.Name}");
            Network.SendTo(from, enter with { Tanks = 2 });
        });
        if (isHost)
        {
            Network.FromServer<Enter>(enter => Probe.Write($"own {enter.Tanks}"));
            // The host is connection 0, and both handlers have run before SendToServer returns.
            Network.SendToServer(new Enter("host", 1));
            AssertJournal("0:host own 2");
        }
        client.Do(() =>
        {
            Network.FromServer<Enter>(enter => Probe.Write($"{enter.Name} {enter.Tanks}"));
            // A name of 3000 letters is too long for the unreliable channel. The client logs that
            // as an error, and the message arrives all the same.
            Network.SendToServer(new Enter(new('x', 3000), 1), Channel.Unreliable);
        });
        client.ExpectErrors("goes the reliable way");
        battle.Frames(2);
        // "1:" and 3000 letters.
        Assert.That(Probe.Read(), Has.Length.EqualTo(3002));
        Network.SendToAll(new Enter("all", 3));
        battle.Frames(2);
        Assert.That(client.Do(Probe.Read), Does.EndWith("x 2 all 3"));
    }
}
