/*
 * Checks the first skill of the T2: a missile, here called the sting, flies to the ordered place,
 * and beams then stand there as a fence for three seconds. Order asks for the skill with a place,
 * Stings finds the missiles in the scene and Beams the lasers below them. Where the length of the
 * flight does not matter, tests wait until a beam says it is open or closed. Frames run at 50 a
 * second, so 40 of them are 0.8 seconds. The first test plays with two clients over a poor
 * connection; the others use the field that Begin sets up.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.T2;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T2Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. It is off 0.8 s after the order, and the gun is silent for 2.6 s.</summary>
    [GameTest]
    public void Its_sting_is_off_at_the_same_moment_on_every_peer()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (driver, other) = (battle.Join(), battle.Join());
        var tank = TankField.Put("T2");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        Peer[] clients = [driver, other];
        // The handler is added on the server and again inside each client, so each peer notes the
        // launch frame by its own count.
        Note();
        foreach (var client in clients)
            client.Do(Note);
        driver.Do(() => Order(Scene.Find<T2Tank>()!, new(0, 0, 10)));
        battle.Until(() => !tank.SkillAt(0)!.Cooldown.FinishedCD);
        // The pause begins when the order is carried out, so this frame is the start from which
        // the 40 are counted.
        var order = NetFrame.CurrentFrame;
        battle.Frames(60);
        var seen = Probe.Read();
        Assert.That(int.Parse(seen) - order, Is.EqualTo(40).Within(3), "0.8 seconds");
        Assert.That(clients.Select(client => client.Do(Probe.Read)), Is.All.EqualTo(seen));
        Assert.That(tank.turret!.fireCD.Enable, Is.False);
        // The gun is still silent after 60 frames and free after 150; 2.6 seconds are 130.
        battle.Frames(90);
        Assert.That((tank.turret.fireCD.Enable, driver.Do(() => Scene.Find<T2Tank>()!.turret!.fireCD.Enable)), Is.EqualTo((true, true)));

        static void Note() => FlyerExplosionObject.onFlyerObjectInit += static _ => Probe.Write($"{NetFrame.CurrentFrame}");
    }

    /// <summary>How far from the sting somebody stands to its right, and how often he is burnt in three seconds.</summary>
    [GameTest, TestCase(5, 6), TestCase(9.5f, 0)]
    public void Its_fence_burns_who_stands_in_it(float right, int touches)
    {
        using var battle = Begin(out var tank);
        var enemy = TankField.Put("E100", new(right, 0, 12), team: 2, isPlayer: false);
        enemy.SerAPI_InitHP(100_000);
        var losses = new List<int>();
        enemy.onGotDamageInfo += info => losses.Add(info.reduceHp);
        Order(tank, new(0, 0, 12));
        battle.Until(() => Beams().Any(static beam => beam.IsOpen));
        var start = Time.Now;
        battle.Until(() => !Beams().Any(static beam => beam.IsOpen));
        Assert.That(Time.Now - start, Is.EqualTo(3).Within(0.05));
        battle.Frames(20);
        Assert.That(losses, Has.Count.EqualTo(touches));
        // An empty list gives 0 here and passes, which the case without a touch needs.
        Assert.That(losses, Is.All.EqualTo(losses.FirstOrDefault()));
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    [GameTest]
    public void The_fence_stands_at_right_angles_to_the_way_to_its_tank_and_turns_as_that_drives()
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 8));
        battle.Until(() => Beams().Any(static beam => beam.IsOpen));
        foreach (var place in new Vector3[] { new(3, 0, 0), new(8, 0, 8), new(-5, 0, 14) })
        {
            tank.Object.Position = place;
            battle.Frames(10);
            foreach (var beam in Beams())
            {
                // Height is left out, so just the direction along the ground counts. With the tank
                // at (8, 0, 8) and the fence near (0, 0, 8) the way runs along x, and the beams
                // must run along z.
                var way = (tank.Object.Position - beam.Object.Position) with { Y = 0 };
                Assert.That(Vector3.Dot(beam.Object.Forward, way.Normalised()), Is.EqualTo(0).Within(0.03f));
                Assert.That(beam.Object.Forward.Y, Is.EqualTo(0).Within(0.03f), "it stands upright on the ground");
            }
        }
    }

    [GameTest]
    public void However_long_its_sting_has_flown_the_fence_stands_as_long()
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 95));
        // Up to 700 frames, or 14 seconds, are given to the long flight. If no beam opens, the
        // loop ends and the measured time falls short of 3.
        for (var i = 0; i < 700 && !Beams().Any(static beam => beam.IsOpen); i++)
            battle.Frames();
        var start = Time.Now;
        battle.Until(() => !Beams().Any(static beam => beam.IsOpen));
        Assert.That(Time.Now - start, Is.EqualTo(3).Within(0.05));
    }

    [GameTest]
    public void On_a_tank_it_bursts_at_once()
    {
        using var battle = Begin(out var tank);
        var enemy = TankField.Put("E1", new(0, 0, 10), team: 2, isPlayer: false);
        battle.Frames(20);
        Order(tank, enemy.Object.Position);
        battle.Until(() => enemy.hp < enemy.maxHp);
        battle.Frames(2);
        Assert.That(Stings(), Has.All.Property("Exploded").True);
    }

    [GameTest, TestCase(20, false), TestCase(30, true)]
    public void A_tank_that_leans_too_much_keeps_it(float lean, bool isKept)
    {
        using var battle = Begin(out var tank);
        // Kinematic, it keeps its lean; otherwise physics could right it before the order is
        // judged.
        tank.RigidBody!.IsKinematic = true;
        tank.Object.Rotation = Space.Turn(0, 0, lean);
        Order(tank, new(0, 0, 10));
        battle.Frames(3);
        Assert.That(tank.SkillAt(0)!.Cooldown.FinishedCD, Is.EqualTo(isKept));
    }

    [GameTest]
    public void Who_dies_before_it_is_off_keeps_it_and_lets_go_of_his_gun()
    {
        using var battle = Begin(out var tank);
        var gun = tank.turret!;
        Order(tank, new(0, 0, 10));
        battle.Frames(20);
        Assert.That(gun.fireCD.Enable, Is.False);
        tank.SerApplyDead(DeadType.DamageDead);
        // By now some 120 frames have passed since the order, fewer than the 130 of silence, so a
        // free gun is due to the death and not to time.
        battle.Frames(100);
        Assert.That((gun.fireCD.Enable, Stings().Any()), Is.EqualTo((true, false)));
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T2");
        battle.Frames(50);
        return battle;
    }

    static void Order(NetTankBody tank, Vector3 at) => tank.SkillAt(0)!.Ask(Payload.Of(new Place(at)), NetFrame.TurretDelayedFrame);

    static IEnumerable<T2Missile> Stings() => Scene.FindAll<T2Missile>();

    /// <summary>
    /// Inactive beams are included, so a fence that is not open yet can be found and asked.
    /// </summary>
    static IEnumerable<LaserShell> Beams() => Stings().SelectMany(static sting => sting.Object.FindAllBelow<LaserShell>(inactive: true));
}
