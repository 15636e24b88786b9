/*
 * Checks that the tide runs alike on server and clients, that floating things stay together across
 * the line, that floating makes little garbage, and that things drift off and settle again.
 * TideScene supplies a small basin, both as a scene to load by its path and as an object to place
 * directly. The tests wait by the tide's own phases (Low, Rising, High, Falling), by its Clock or
 * by plain seconds, so their checks depend on the order in which those phases come.
 */
using Game.Account;
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Devices.Tides;
using Tests.Net;

namespace Tests.Devices;

public sealed class TideTests
{
    /// <summary>Who joins at high water, and who joins while it falls.</summary>
    [GameTest]
    public void All_see_the_same_tide_whenever_they_have_come()
    {
        using var battle = new TestBattle("Tests/Game_OL_Tide");
        (battle.Net.Delay, battle.Net.Jitter) = (5, 1);
        battle.Frames(3);
        Assert.That(Height(), Is.LessThan(0));
        Go(Tide.Low + Tide.Rising);
        Assert.That(Height(), Is.EqualTo(0.7f).Within(0.001f));
        AssertSame(battle.Join());
        Go(Tide.Low + Tide.Rising + Tide.High + Tide.Falling / 2);
        Assert.That(Height(), Is.InRange(0.2f, 0.4f));
        AssertSame(battle.Join());

        // Waits for a moment counted from frame 0, not for a span. Calls must therefore come in
        // rising order, and a moment already past runs no frame.
        void Go(float seconds)
        {
            while (NetFrame.CurrentFrame * Time.Step < seconds)
                battle.Frames();
        }

        void AssertSame(Peer late) => Assert.That(late.Do(Height), Is.EqualTo(Height()).Within(0.03f));

        // Looks in the scene of whoever runs it, so the same function serves the server and,
        // through Do, a client.
        static float Height() => Scene.Find<BaseWaterSurface>()!.WaterY;
    }

    /// <summary>Over a line that delays by a tenth of a second and loses a twentieth.</summary>
    [GameTest]
    public void What_floats_is_in_the_same_place_for_all()
    {
        using var battle = new TestBattle("Tests/Game_OL_Tide");
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, 1);
        battle.Frames(3);
        for (var i = 0; i < 6; i++)
            Network.Spawn(Template.Make("Props/Crate", at: new(4 + 1.3f * i, 0, i % 2)));
        var client = battle.Join();
        while (Tide.Clock < Tide.Low)
            battle.Frames();
        // The clock starts anew after a round. A step of one second across that end lands no more
        // than a second into the next round, so this bound catches it.
        while (Tide.Clock > 1)
        {
            battle.Frames(Second);
            // Pairs things by network id, as the two sides hold different objects. A crate that
            // the client lacks makes the lookup throw, which fails the test.
            var (here, there) = (Places(), client.Do(Places));
            Assert.That(here.Keys.Max(id => Vector3.Distance(here[id], there[id])), Is.LessThan(0.6f), $"at {Tide.Clock:0} s");
        }

        static Dictionary<uint, Vector3> Places() => Scene.FindAll<NetSyncRigidBody>().ToDictionary(static thing => thing.Net.Id, static thing => thing.Object.Position);
    }

    /// <summary>In the bathtub, with all that lies about there.</summary>
    [GameTest]
    public void What_floats_leaves_no_garbage()
    {
        AppController.Type = ApplicationType.FightServer;
        new MemoryNet().Join();
        Network.StartServer();
        Scene.Load("Game_OL_13");
        // Runs to high water first, so that what is measured is floating and not the start of the
        // scene. The cast comes before the multiplication and cuts to whole seconds.
        Frames((int)(Tide.Low + Tide.Rising) * Second);
        Assert.That(Scene.Find<BaseWaterSurface>()!.floatObjects, Has.Count.GreaterThan(12));
        // The predicate runs a frame as a side effect, so Count steps through fifteen seconds and
        // counts the frames that allocated, however much they did.
        var dirty = Enumerable.Range(0, 15 * Second).Count(static _ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames();
            return GC.GetAllocatedBytesForCurrentThread() > before;
        });
        Assert.That(dirty, Is.LessThan(Second), "now and then, others wait for a second, or two things touch that never have");
    }

    [GameTest]
    public void What_lies_about_floats_off_when_the_water_rises_and_lies_still_when_it_has_gone()
    {
        Place(TideScene.Scenery());
        var crate = Template.Make("Props/Crate", at: new(6, 0, 4));
        Frames(28 * Second);
        // Where the crate came to rest at low water. The checks below come 53 and 65 seconds after
        // the start, when it has drifted more than five metres away and then lies on the ground
        // again.
        var home = crate.Position;
        Assert.That((crate.Get<Body>().IsAsleep, Vector3.Distance(home, new(6, 0, 4)) < 0.05f), Is.EqualTo((true, true)));
        Frames(25 * Second);
        Assert.That((crate.Position.Y > 0.1f, Vector3.Distance(home, crate.Position) > 5), Is.EqualTo((true, true)), $"{crate.Position}");
        Frames(12 * Second);
        Assert.That((crate.Get<Body>().IsAsleep, crate.Position.Y < 0.05f), Is.EqualTo((true, true)), $"{crate.Position}");
    }
}

[Resource("Tests/Game_OL_Tide")]
sealed class TideScene : Template
{
    protected override SceneObject Build(string name) => Scenery(name);

    /// <summary>
    /// The floor is one metre thick and centred at -0.5, so its top is at height 0, where the
    /// water's trigger box also ends.
    /// </summary>
    public static SceneObject Scenery(string name = "tub") => new(name)
    {
        new("clock") { new NetObject(), new NetFrame() },
        new("floor", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(40, 1, 40) } },
        new("tide", layer: Layer.Water)
        {
            new BoxCollider { Size = new(40, 2, 40), Center = new(0, -1, 0), IsTrigger = true },
            new GrowingWaterSurface(),
            new Tide(),
            new Current { Size = new(40, 40) },
        },
    };
}
