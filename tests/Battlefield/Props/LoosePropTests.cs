/*
 * Tests that loose things on the ground are the same for server and clients, both when pushed
 * about and when shot to pieces. The tests run on Playground, a flat field of 15 by 15 cells with
 * a crate, a barrel and a ball. The outer code acts as the server, and Do runs a piece of code as
 * one client. A client that joins at the end shows whether the state also reaches somebody who saw
 * nothing of what happened.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Battlefield.Props;

public sealed class LoosePropTests
{
    /// <summary>With a tenth of a second on the way, and a twentieth of the packets lost.</summary>
    [GameTest]
    public void What_a_tank_pushes_about_moves_evenly_and_ends_in_the_same_place_on_all_peers()
    {
        using var battle = new TestBattle("Tests/Playground");
        var driver = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("0Tanks/E1", at: new(0, 0, -6)));
        (battle.Net.Delay, battle.Net.Loss) = (5, 0.05);
        battle.Frames(60);
        // The places are taken as the driver sees them, since it is his picture that delay and
        // lost packets could make jump.
        var (longest, before) = (0f, driver.Do(Places));
        for (var i = 0; i < 500; i++)
        {
            // The tank weaves by the sine and drives forward ever more slowly until step 250, then
            // back. That way it pushes things in several directions.
            driver.Do(() => Scene.Find<NetTankBody>()!.ApplyMoveTowards(Vector2.Normalize(new(MathF.Sin(i * 0.013f) * 0.4f, 1 - i / 250f)), 1));
            battle.Frames();
            var now = driver.Do(Places);
            longest = Math.Max(longest, Apart(before, now));
            before = now;
        }
        // The largest step of one thing in one frame. The lower limit proves that something was
        // really pushed, the upper one that nothing leapt to a corrected place.
        Assert.That(longest, Is.InRange(0.08f, 0.25f));
        // Things need time to come to rest before their places can be compared, as the client sees
        // them later than the server.
        battle.Frames(300);
        foreach (var peer in new[] { driver, battle.Join() })
            Assert.That(Apart(Places(), peer.Do(Places)), Is.LessThan(0.05f));

        static float Apart(Vector3[] some, Vector3[] others) => some.Zip(others, Vector3.Distance).Max();
        // Sorted by name, because Zip pairs by position and the peers may list the same things in
        // another order.
        static Vector3[] Places() => [.. SceneRigidObject.AllObjects.OrderBy(thing => thing.Object.Name).Select(thing => thing.Object.Position)];
    }

    [GameTest]
    public void A_crate_that_was_shot_is_gone_for_all_and_another_drops_where_it_stood()
    {
        using var battle = new TestBattle("Tests/Playground");
        var client = battle.Join();
        battle.Frames(30);
        // Moved three metres away first, so that the end of the test can tell its first place from
        // the place where it broke.
        Scene.Find<Breakable>()!.Object.Position += new Vector3(0, 0, 3);
        Hit();
        Assert.That((IsThere(), client.Do(IsThere)), Is.EqualTo((true, true)), "it takes two");
        Hit();
        // The client who joins here never saw the hits, and must still find the crate gone.
        Assert.That((IsThere(), client.Do(IsThere), battle.Join().Do(IsThere)), Is.EqualTo((false, false, false)));
        battle.Frames(900);
        Assert.That((IsThere(), client.Do(IsThere)), Is.EqualTo((true, true)));
        Assert.That(Vector3.Distance(Scene.Find<Breakable>()!.Object.Position, Playground.Crate), Is.LessThan(0.1f));

        void Hit()
        {
            Scene.Find<Breakable>()!.SerDetonate();
            battle.Frames(3);
        }

        // The broken crate stays in the scene and can still be found; whether it is there for
        // others shows in its collider.
        static bool IsThere() => Scene.Find<Breakable>()!.colider!.IsActive;
    }
}

/// <summary>
/// The field on which both tests play. It brings its own NetFrame, and the crate's place is public
/// because a test compares with it after the crate has come back.
/// </summary>
[Resource("Tests/Playground")]
sealed class Playground : Template
{
    public static readonly Vector3 Crate = new(-1.3f, 0, 0);

    protected override SceneObject Build(string name) => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new BattleMap(string.Join('\n', Enumerable.Repeat("...............", 15))).Build(),
        Put("Crate", Crate), Put("Barrel", new(0, 0, 0.5f)), Put("Ball", new(1.3f, 0, 1)),
    };

    static SceneObject Put(string prop, Vector3 at)
    {
        var thing = Draft($"Props/{prop}");
        thing.LocalPosition = at;
        return thing;
    }
}
