/*
 * Follows networked objects from spawning to destruction, as the server, a host and remote clients
 * see them. The journals show the order of the hooks: creation and the network hooks come first,
 * and Start follows when frames run. Spawning and SetPlayer happen on the thread of the test;
 * clients see the result after some frames and are asked through Do, each with its own scene and
 * journal. SetPlayer also spawns an object that is not spawned yet.
 */
namespace Tests.Net;

public class SpawnTests
{
    [GameTest]
    public void A_spawned_tree_comes_to_a_client_with_its_state()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        // The tank sits below the root of the template, so the position given here belongs to its
        // parent, and that parent is what gets spawned.
        var heavy = Template.Make("Tests/Heavy", at: new(1, 2, 3)).FindBelow<HeavyTestTank>()!;
        var light = Template.Make("Tests/Light").Get<TestTank>();
        (heavy.Health, heavy.Plates, heavy.Target, heavy.Map) = (90, 3, light, new('x', 65_000));
        Network.Spawn(heavy.Object.Parent!); // refers to what the client gets later
        Network.Spawn(light.Object);
        AssertJournal("body.Create Light.Create body.ServerStart Light.ServerStart");

        battle.Frames(2);
        client.Do(() =>
        {
            // The synced health is applied before ClientStart, so the hook already sees 90. Start
            // waits until both trees have been created.
            AssertJournal("body.Create body.Health 100>90 body.ClientStart 90 Light.Create Light.ClientStart 100 body.Start Light.Start");
            var seen = Scene.Find<HeavyTestTank>()!;
            Assert.That((seen.Health, seen.Plates, seen.Map.Length, seen.Net.Object.Position), Is.EqualTo((90f, (byte)3, 65_000, new Vector3(1, 2, 3))));
            // The heavy tank arrived before its target, so the reference can be resolved only once
            // Light is there too.
            Assert.That(seen.Target?.Object.Name, Is.EqualTo("Light"));
            Assert.That(seen.Net, Is.SameAs(Network.Find(heavy.Net.Id)));
        });
    }

    [GameTest]
    public void A_late_client_gets_what_there_is_and_what_is_destroyed_goes_everywhere()
    {
        using var battle = new TestBattle();
        var early = battle.Join();
        var first = Template.Make("Tests/Light");
        // Copied before either is spawned, so each gets its own identity on the network.
        var second = first.Copy();
        Network.Spawn(first);
        Network.Spawn(second);
        var late = battle.Join();
        // No frames run between the join and this question: a client that has joined already has
        // the objects.
        Assert.That((early.Do(() => Network.Objects.Count), late.Do(() => Network.Objects.Count)), Is.EqualTo((2, 2)));

        first.Destroy();
        battle.Frames(3);
        // Counting the children of the scene as well proves that the object itself is gone, not
        // just its entry in the network.
        foreach (var application in new[] { early, late })
            Assert.That(application.Do(() => (Network.Objects.Count, Scene.Active.Children.Count)), Is.EqualTo((1, 1)));
    }

    [GameTest]
    public void A_host_starts_each_object_once_and_in_order()
    {
        using var battle = new TestBattle(isHost: true);
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        // Set before the spawn, so ClientStart reports 50 and the journal has no separate change
        // of health.
        tank.Health = 50;
        Network.SetPlayer(Network.Clients[0], tank.Object);
        Frames();
        AssertJournal("Light.Create Light.ServerStart Light.ClientStart 50 Light.LocalPlayerStart Light.Start");
        Assert.That((tank.IsMine, tank.IsLocalPlayer), Is.EqualTo((true, true)));

        var other = Template.Make("Tests/Light").Get<TestTank>();
        // Owned by the client but not yet its player. The journal is emptied next, so that only
        // what SetPlayer adds remains.
        Network.Spawn(other.Object, Network.Clients[0]);
        Probe.Read();
        Network.SetPlayer(Network.Clients[0], other.Object);
        AssertJournal("Light.LocalPlayerStart");
        // Becoming the player of one tank takes the other away: the first is no longer owned by
        // anybody here, let alone the local player.
        Assert.That((tank.IsMine, tank.IsLocalPlayer, other.IsMine, other.IsLocalPlayer), Is.EqualTo((false, false, true, true)));
    }

    [GameTest]
    public void Single_player_runs_the_hooks_of_the_server_alone()
    {
        using var battle = new TestBattle();
        Network.Spawn(Template.Make("Tests/Light"));
        Frames();
        AssertJournal("Light.Create Light.ServerStart Light.Start");
        // Ids start at 1 on a new server.
        Assert.That((Network.IsServer, Network.IsClient, Network.Objects.First().Id), Is.EqualTo((true, false, 1u)));
    }

    [GameTest]
    public void A_player_gets_another_tank_and_the_old_one_stays_without_an_owner()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        var (old, next) = (Template.Make("Tests/Light"), Template.Make("Tests/Heavy"));
        Network.SetPlayer(Network.Clients[0], old);
        battle.Frames(2);
        Network.SetPlayer(Network.Clients[0], next);
        battle.Frames(2);

        // The change clears the owner of the old tank on the server, while the tank itself stays
        // spawned.
        Assert.That((old.Get<NetObject>().Owner, Network.Clients[0].Player), Is.EqualTo(((Connection?)null, next.Get<NetObject>())));
        client.Do(() =>
        {
            AssertJournal("Light.Create Light.ClientStart 100 Light.LocalPlayerStart Light.Start body.Create body.ClientStart 100 body.LocalPlayerStart body.Start");
            // The client still has both tanks, in the order in which they came, and only the
            // second is its own.
            Assert.That(Network.Objects.Select(thing => (thing.IsMine, thing == Network.LocalPlayer)), Is.EqualTo(new[] { (false, false), (true, true) }));
        });

        Network.SetPlayer(Network.Clients[0], old); // which the client knows already
        battle.Frames(2);
        // The object is not created or started again; only the hook for the local player runs a
        // second time.
        client.Do(() => AssertJournal("Light.LocalPlayerStart"));
    }

    [GameTest]
    public void What_a_client_owned_goes_with_it_and_the_others_hear_of_it_while_it_is_there()
    {
        using var battle = new TestBattle();
        battle.Join();
        var other = battle.Join();
        var tank = Template.Make("Tests/Light");
        Network.SetPlayer(Network.Clients[0], tank);
        battle.Frames(2);
        // The handler reads Player while the event is raised, which shows that the tank is still
        // there at that moment. It is destroyed only afterwards.
        Network.ClientDisconnected += client => Probe.Write($"{client.Id} owned {client.Player?.Object.Name}");
        Probe.Read();
        Network.Clients[0].Disconnect();
        battle.Frames(3);
        AssertJournal("1 owned Light");
        // One client remains, and the tank has vanished from its world too.
        Assert.That((tank.IsDestroyed, Network.Clients.Count, other.Do(() => Network.Objects.Count)), Is.EqualTo((true, 1, 0)));
    }

    [GameTest]
    public void Only_a_server_spawns()
    {
        // No battle has been started here, so this application is offline and the call only logs
        // an error.
        Network.Spawn(Template.Make("Tests/Light"));
        AssertError("Spawn is for the server");
        Assert.That(Network.Objects, Is.Empty);
    }

    [GameTest]
    public void Components_belong_to_the_nearest_networked_object_above()
    {
        using var battle = new TestBattle();
        // The wagon has a NetObject of its own, while the tail has none and so belongs to the one
        // of the train.
        Scene.Active.Add(new SceneObject("train") { new NetObject(), new("wagon") { new NetObject(), new TestTank().As(out var wagon) }, new("tail") { new TestTank().As(out var tail) } });
        Network.Spawn(tail.Net.Object);
        // Spawning the train does not spawn the wagon below it, because a nested NetObject is
        // spawned on its own.
        Assert.That((wagon.Net.Object.Name, tail.Net.Object.Name, wagon.Net.IsSpawned, tail.Net.IsSpawned), Is.EqualTo(("wagon", "train", false, true)));
    }
}
