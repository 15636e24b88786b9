/*
 * Runs a server and its clients in one process and compares what each of them sees of the same
 * tank. Code inside a peer's Do acts on that peer, so Own finds the driver's, the guest's or,
 * outside any Do, the server's copy. Spawn makes the tank on the server and may hand it to a
 * client, whose orders then move it. Orders are given again before each frame, and the line is
 * made worse only after the tank has been spawned.
 */
using Game.Combat;
using Game.Combat.Driving;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat;

public sealed class TankOnlineTests
{
    /// <summary>Metres that the tank drives in a step.</summary>
    const float StepWay = 4 * Time.Step;

    /// <summary>With a tenth of a second on the way, and a twentieth of the packets lost.</summary>
    [GameTest, TestCase("Tests/Plain", 0), TestCase("Tests/Plain", 1), TestCase("Tests/Plain", 2), TestCase("Tests/Ledge", 0), TestCase("Tests/Ledge", 2)]
    public void Others_see_a_tank_two_frames_behind_and_without_jumps(string scene, int jitter)
    {
        using var battle = new TestBattle(scene);
        var (driver, guest) = (battle.Join(), battle.Join());
        Spawn(Network.Clients[0]);
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, jitter);
        battle.Frames(300);

        // The driver's own positions by his frame number. The guest's copy tells which frame it is
        // showing, so both can be compared at the same moment of the drive despite the delay.
        var way = new Dictionary<int, Vector3>();
        var (farthest, longest, fastest, sum) = (0f, 0f, 0f, 0f);
        Vector3? before = null;
        for (var i = 0; i < 600; i++)
        {
            // On the plain the tank turns by 0.02 a step, which at 4 metres a second is a circle
            // of about 4 metres radius; on the ledge it goes straight along x.
            var angle = scene == "Tests/Plain" ? i * 0.02f : MathF.PI / 2;
            driver.Do(() => Own().ApplyMoveTowards(new(MathF.Sin(angle), MathF.Cos(angle)), 1));
            battle.Frames();
            driver.Do(() =>
            {
                // If the frame before was not recorded, the present place stands in for it and the
                // distance is 0.
                var last = way.GetValueOrDefault(Own().LocalFrame - 1, Own().Object.Position);
                fastest = Math.Max(fastest, Vector3.Distance(last, Own().Object.Position));
                way[Own().LocalFrame] = Own().Object.Position;
            });
            var (frame, place) = guest.Do(() => (Own().DelayedLocalFrame, Own().Object.Position));
            // At first the guest still shows frames from before the recording began, for which the
            // dictionary has no entry.
            if (i > 20)
            {
                var off = Vector3.Distance(place, way[frame]);
                (farthest, sum) = (Math.Max(farthest, off), sum + off);
                longest = Math.Max(longest, Vector3.Distance(place, before!.Value));
            }
            before = place;
        }
        Assert.That(sum / 580, Is.LessThan(0.005f));
        // The second value is how much the guest's longest step exceeds the driver's longest.
        // Either may reach 2.5 steps of 0.08, or 0.2 metres.
        Assert.That(Math.Max(farthest, longest - fastest), Is.LessThan(2.5f * StepWay), "when several packets in a row are lost");
    }

    [GameTest]
    public void Others_see_a_tank_drive_whose_routines_have_been_stopped()
    {
        using var battle = new TestBattle("Tests/Plain");
        var guest = battle.Join();
        var tank = Spawn(null);
        battle.Frames(10);
        tank.StopRoutines();
        // The frame runs after each order. 100 steps could make 8 metres; more than 6 leaves room
        // for starting.
        for (var i = 0; i < 100; i++, battle.Frames())
            tank.ApplyMoveTowards(Vector2.UnitY, 1);
        Assert.That(guest.Do(() => Own().Object.Position.Z), Is.GreaterThan(6));
    }

    /// <summary>On each peer others push it in their own time, and then its driver puts it right.</summary>
    [GameTest]
    public void Nobody_sees_a_tank_hop_that_another_one_pushes()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (_, guest) = (battle.Join(), battle.Join());
        var (tank, other) = (TankField.Put("E1"), TankField.Put("E1", new(0, 0, -4), team: 2, isPlayer: false));
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Net.Delay = 3;
        battle.Frames(50);
        var before = Look();
        for (var i = 0; i < 200; i++)
        {
            other.ApplyMoveTowards(Vector2.UnitY, 1);
            battle.Frames();
            // Arguments are evaluated from left to right, so the old place is compared with the
            // new one, which is kept for the next round. An ordinary step is 0.08 metres.
            Assert.That(Vector3.Distance(before, before = Look()), Is.LessThan(0.12f), $"step {i}");
        }
        Assert.That(before.Z, Is.GreaterThan(3));

        // Looks at the interpolated part below the tank, not at the tank's body, because that is
        // what a player sees move.
        Vector3 Look() => guest.Do(() => Scene.FindAll<NetTankBody>().Single(one => one.teamID == 1).Object.FindBelow<PositionInterpolation>()!.Object.Position);
    }

    [GameTest, TestCase(false), TestCase(true)]
    public void Who_lies_wedged_in_comes_back_to_where_he_drove(bool isPlayer)
    {
        using var battle = new TestBattle("Tests/Gap");
        var driver = battle.Join();
        var tank = Spawn(isPlayer ? Network.Clients[0] : null);
        battle.Net.Delay = 3;
        battle.Frames(50);
        tank.AddAbsoluteVelocity(new(0, 15, 0)); // so that it can have got there
        battle.Frames(60);
        // The tank has to be moved on the peer that steers it: the client for a player's tank,
        // otherwise the server.
        if (isPlayer)
            driver.Do(() => Wedge(Own()));
        else
            Wedge(tank);
        battle.Frames(100);
        // After 2 seconds it still lies there, unable to move; after 2 more it must be back at the
        // origin and upright, on the server and on the driver's peer alike.
        Assert.That((tank.Object.Position.X, tank.CanMove), Is.EqualTo((10f, false)).Within(0.5f));
        battle.Frames(100);
        foreach (var place in new[] { tank.Object, driver.Do(() => Own().Object) })
            Assert.That((place.Position.Length(), place.Up.Y), Is.EqualTo((0f, 1f)).Within(0.1f));

        static void Wedge(TestTankBody tank) => (tank.Object.Position, tank.Object.Rotation) = (new(10, 1.3f, 0), Space.Turn(-60, 0));
    }

    [GameTest]
    public void The_server_can_take_a_tank_out_of_its_players_hands_and_give_it_back()
    {
        using var battle = new TestBattle("Tests/Plain");
        var (driver, guest) = (battle.Join(), battle.Join());
        var tank = Spawn(Network.Clients[0]);
        battle.Net.Delay = 5;
        battle.Frames(100);
        tank.SetLostLocalControlFlag(true);
        // While the server steers, the driver orders the opposite way, so any order of his that
        // counted would shorten the 24 metres.
        Steer(Vector2.UnitX, 300, byServer: true);
        Assert.That(tank.Object.Position.X, Is.GreaterThan(20));
        AssertAgreement();
        tank.SetLostLocalControlFlag(false);
        // Gives the returned control time to reach the driver over a line that delays by 5 frames.
        battle.Frames(20);
        Steer(Vector2.UnitY, 100, byServer: false);
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(6));
        Assert.That(tank.Object.Position.X, Is.GreaterThan(20), "his player goes on from there");
        AssertAgreement();

        void Steer(Vector2 way, int steps, bool byServer)
        {
            for (var i = 0; i < steps; i++)
            {
                if (byServer)
                    tank.ApplyMoveTowards(way, 1);
                driver.Do(() => Own().ApplyMoveTowards(byServer ? -way : way, 1));
                battle.Frames();
            }
        }

        void AssertAgreement()
        {
            // Nobody steers during these frames, so that the last positions can arrive before they
            // are compared.
            battle.Frames(30);
            foreach (var peer in new[] { driver, guest })
                Assert.That(Vector3.Distance(peer.Do(() => Own().Object.Position), tank.Object.Position), Is.LessThan(0.05f));
        }
    }

    /// <summary>
    /// A null owner leaves the tank to the server.
    /// </summary>
    internal static TestTankBody Spawn(Connection? owner)
    {
        BaseTankController.tankControllerTrigger = true; // the battle runs
        var tank = Template.Make("Tests/DrivingTank");
        Network.Spawn(tank);
        if (owner != null)
            Network.SetPlayer(owner, tank);
        return tank.Get<TestTankBody>();
    }

    /// <summary>The tank on this peer.</summary>
    internal static TestTankBody Own() => Scene.Find<TestTankBody>()!;
}
