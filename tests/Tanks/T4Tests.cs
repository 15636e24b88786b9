/*
 * Tests a tank that sends out a drone with a mirror, so that its beams come down from above on a
 * chosen spot. Begin sets the scene, Order sends the drone through the first skill, and after
 * Burning frames Spots tells where the open beams end. The gun's cooldown stands still while the
 * mirror is active, and the drone hangs below "mount" again once it is home; several tests read
 * these two signs to tell how far the flight has come. The networked test compares drone, beams,
 * camera and speed on the server and two peers.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Combat.Skills;
using Game.Presentation.Cameras;
using Game.Tanks.T4;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T4Tests
{
    /// <summary>Frames from the order until the beams burn, with some for their opening.</summary>
    const int Burning = 140;

    [GameTest, TestCase(0, 12, 0), TestCase(7, -3, 0), TestCase(0, 4, 0), TestCase(8, 8, 3), TestCase(0, 10, -2)]
    public void The_light_comes_down_where_its_driver_has_pointed(float x, float z, float height)
    {
        using var battle = Begin(out var tank);
        // The box is 1 m high with its centre half a metre below the wanted height, so its top
        // lies exactly there: for height 3 the centre is at 2.5 and the top at 3.
        Scene.Active.Add(new SceneObject("table", at: new(x, height - 0.5f, z)) { new BoxCollider { Size = new(2, 1, 2) } });
        if (height < 0)
            Scene.Active.Find("ground")!.Position = new(0, height - 1, 0);
        Order(tank, new(x, height, z));
        // The ground has been lowered, for height -2 to y -3, and without this the tank would fall
        // after it and no longer look down from above.
        if (height < 0)
            tank.RigidBody!.IsKinematic = true;
        battle.Frames(Burning);
        // Checked before the loop, which would pass without testing anything if no beam were open.
        Assert.That(Spots(tank), Has.Length.EqualTo(2));
        foreach (var spot in Spots(tank))
            Assert.That(Vector3.Distance(spot, new(x, height, z)), Is.LessThan(0.3f), $"{spot}");
    }

    /// <summary>Metres that the tank drives to its right, and that the light moves.</summary>
    [GameTest]
    public void The_light_goes_the_other_way_and_faster()
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 10));
        battle.Frames(Burning);
        var before = Middle(tank);
        // The tank is shifted 2 m towards negative x and the light must move 3.2 m towards
        // positive x, which is 1.6 m for each metre.
        tank.Object.Position -= new Vector3(2, 0, 0);
        battle.Frames(3);
        Assert.That(Middle(tank).X - before.X, Is.EqualTo(3.2f).Within(0.3f));
    }

    [GameTest]
    public void Who_hides_behind_a_wall_is_burnt()
    {
        using var battle = Begin(out var tank);
        Scene.Active.Add(new SceneObject("wall", at: new(0, 1, 7)) { new BoxCollider { Size = new(10, 2, 0.5f) } });
        var enemy = TankField.Put("E1", new(0, 0, 10), team: 2, isPlayer: false);
        battle.Frames(20);
        // A straight shot first, to prove that the wall does stop the beams. Without it, damage
        // after the order would not show that the light came from above.
        tank.turret!.RequestFireAt(enemy.Center);
        battle.Frames(200);
        Assert.That(enemy.hp, Is.EqualTo(enemy.maxHp));
        Order(tank, enemy.Object.Position);
        battle.Frames(Burning);
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    /// <summary>Whoever lets himself be burnt has had it, and the gun does not wait for the drone to come home.</summary>
    [GameTest]
    public void The_light_burns_harder_than_a_straight_beam_and_then_the_gun_is_free()
    {
        using var battle = Begin(out var tank);
        var enemy = TankField.Put("E1", new(0, 0, 10), team: 2, isPlayer: false);
        (enemy.hp, enemy.maxHp) = (100000, 100000);
        // Every draw gives the same number, so chance cannot blur the ratio between the two kinds
        // of hit.
        Chance.Source = static () => 1;
        battle.Frames(20);
        var hits = new List<int>();
        enemy.onGotDamageInfo += hit => hits.Add(hit.reduceHp);
        tank.turret!.RequestFireAt(enemy.Center);
        battle.Frames(200);
        // Min throws when nothing was hit, so it also proves that the straight beam reached the
        // enemy. The list is then cleared to keep the two kinds apart.
        var straight = hits.Min();
        hits.Clear();
        Order(tank, enemy.Object.Position);
        battle.Frames(Burning + 150);
        // The cast keeps the fraction, which a division of two integers would drop.
        Assert.That((float)hits.Min() / straight, Is.EqualTo(2.5f).Within(0.05f));
        Assert.That(tank.turret.fireCD.Enable, Is.False);
        battle.Until(() => !Drone(tank).Mirror.IsActive);
        battle.Frames(2);
        // The gun cools down again as soon as the mirror is off, while the drone is still on its
        // way. A drone in flight may have no parent, hence the question mark.
        Assert.That((tank.turret.fireCD.Enable, Drone(tank).Object.Parent?.Name == "mount"), Is.EqualTo((true, false)));
        hits.Clear();
        tank.turret.fireCD.FinishCDImmediately();
        tank.turret.RequestFireAt(enemy.Center);
        battle.Frames(200);
        // Must equal the first straight hit exactly, so nothing of the factor 2.5 may stay behind
        // on the gun.
        Assert.That(hits.Min(), Is.EqualTo(straight));
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void All_peers_see_the_same_drone_and_only_its_driver_looks_down_from_above()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (driver, other) = (battle.Join(), battle.Join());
        var tank = TankField.Put("T4");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        driver.Do(() => Order(Own(), new(3, 0, 9)));
        battle.Until(() => !tank.SkillAt(0)!.Cooldown.FinishedCD);
        battle.Frames(Burning + 10);
        var place = Drone(tank).Object.Position;
        Assert.That(place.Y, Is.EqualTo(8).Within(0.1f));
        foreach (var peer in new[] { driver, other })
        {
            Assert.That(Vector3.Distance(peer.Do(static () => Drone(Own()).Object.Position), place), Is.LessThan(0.01f));
            Assert.That(peer.Do(static () => Spots(Own()).Length), Is.EqualTo(2));
        }
        // Height of the camera's proxy for the driver, the other peer and the server: only the
        // driver's rises, to 4.
        Assert.That((driver.Do(View), other.Do(View), View()), Is.EqualTo((4, 0, 0)).Within(0.05f));
        Assert.That((tank.EndSpeed / tank.speed, driver.Do(static () => Own().EndSpeed / Own().speed)), Is.EqualTo((1.3f, 1.3f)).Within(0.01f));
        battle.Frames(350);
        Assert.That((Drone(tank).Object.Parent!.Name, driver.Do(static () => Drone(Own()).Object.Parent!.Name)), Is.EqualTo(("mount", "mount")));
        Assert.That((driver.Do(View), tank.Form, tank.turret!.fireCD.Enable), Is.EqualTo((0, TankForm.Usual, true)).Within(0.05f));
        Assert.That(driver.Do(static () => (Own().Form, Own().turret!.fireCD.Enable)), Is.EqualTo((TankForm.Usual, true)));

        static float View() => Scene.Find<CameraFollowProxy>()!.Object.Position.Y;
    }

    [GameTest, TestCase(60), TestCase(160), TestCase(370)]
    public void Its_death_takes_the_drone_down_and_the_light_out(int frames)
    {
        using var battle = Begin(out var tank);
        var (drone, gun) = (Drone(tank), (LaserTurret)tank.turret!);
        Order(tank, new(0, 0, 10));
        battle.Frames(frames);
        // Makes sure that at each of the three moments, before the beams burn, while they burn and
        // late in the flight, the death meets a drone that is away from its tank.
        Assert.That(drone.Object.Parent!.Name, Is.Not.EqualTo("mount"));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(3);
        Assert.That((drone.Object.IsDestroyed, gun.Lasers.Any(static beam => beam.IsOpen), gun.fireCD.Enable), Is.EqualTo((true, false, true)));
    }

    [GameTest]
    public void On_the_moon_it_stays_on_its_tank()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // Set before the tank is put down, so that it finds the moon's gravity from its first
        // frame.
        World.Gravity = World.MoonGravity;
        var tank = TankField.Put("T4");
        battle.Frames(5);
        Assert.That(tank.SkillAt(0)!.Cooldown.Enable, Is.False);
    }

    /// <summary>As a cheat would: his turret would look nowhere for good, on all peers.</summary>
    [GameTest]
    public void No_drone_flies_out_of_the_world()
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 1e30f, 5));
        battle.Frames(Burning);
        // The turret must still look straight ahead; a direction that had become NaN would fail
        // here too.
        Assert.That(tank.turret!.Object.Forward.Z, Is.EqualTo(1).Within(0.01f));
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        Screen.Size = Screen.UsualSize;
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T4");
        battle.Frames(50);
        return battle;
    }

    static void Order(NetTankBody tank, Vector3 at) => tank.SkillAt(0)!.Ask(Payload.Of(new Place(at)), NetFrame.TurretDelayedFrame);

    static NetTankBody Own() => Scene.Find<T4Tank>()!;

    static T4Drone Drone(NetTankBody tank) => ((DroneHunt)tank.SkillAt(0)!).Drone;

    /// <summary>Where its open beams end.</summary>
    static Vector3[] Spots(NetTankBody tank) => [.. from beam in ((LaserTurret)tank.turret!).Lasers where beam.IsOpen select beam.Look.Way[^1].To];

    /// <summary>
    /// Right only while exactly two beams are open: it divides by two, and Aggregate throws when
    /// there are none.
    /// </summary>
    static Vector3 Middle(NetTankBody tank) => Spots(tank).Aggregate(Vector3.Add) / 2;
}
