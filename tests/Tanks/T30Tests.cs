/*
 * Checks the shield of the T30, which its first skill takes off the nose and sets up as a wall for
 * some five seconds, and the second shell that follows its first. Order passes a place and a
 * direction. Shield and Own look things up anew at each call, on the peer that runs them, so
 * inside guest.Do they give the guest's copies. Tests give an order, let frames pass and then read
 * the wall's place, its state or the tank's health.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.T30;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T30Tests
{
    /// <summary>Where its player points, in metres ahead, and where the wall stands then. The field is a metre higher from 3 m on.</summary>
    [GameTest, TestCase(2, 2, 0), TestCase(10, 4, 1), TestCase(0, 0, 0), TestCase(-10, -4, 0)]
    public void It_throws_its_shield_no_farther_than_it_can(float pointed, float stands, float height)
    {
        using var battle = Begin(out var tank);
        // The box is 1 m high and 20 m long around z = 13, so its top lies at 1 m and it begins at
        // z = 3.
        Play.Place(new("terrace", at: new(0, 0.5f, 13)) { new BoxCollider { Size = new(20, 1, 20) } });
        Order(tank, new(0, pointed > 3 ? 1 : 0, pointed), new(0, 0, pointed));
        battle.Frames(30);
        var shield = Shield();
        // The reach is 4 m either way: pointing at 10 gives 4, and at -10 gives -4.
        Assert.That(Vector3.Distance(shield.Object.Position, new(0, height, stands)), Is.LessThan(0.05f));
        // A point on the tank itself has no direction; the wall then looks ahead.
        Assert.That(shield.Object.Forward.Z, Is.EqualTo(pointed < 0 ? -1 : 1).Within(0.01f), "it looks away from the tank");
    }

    /// <summary>60 ms on the way, and every twentieth packet lost. Friends can make use of it too, but small shells repair little.</summary>
    [GameTest, TestCase(0, 400, 1, 700), TestCase(10, 560, 2, 700), TestCase(0, 90, 1, 90)]
    public void Each_hit_on_the_wall_repairs_it_and_tanks_drive_through(int level, int repair, int team, int damage)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var guest = battle.Join();
        var (tank, other) = (TankField.Put("T30"), TankField.Put("E1", new(0, 0, 10), team, isPlayer: false));
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(50);
        tank.SkillAt(0)!.SetLevel(level);
        // Lowered, so the repair is not cut off at full health.
        tank.hp = 1000;
        other.Object.Rotation = Space.Turn(0, 180);
        Order(tank, new(0, 0, 4), new(0, 0, 10));
        battle.Frames(40);
        var before = Shield().reflectSound.Pitch;
        other.turret!.shellDamage.damage = damage;
        other.turret.RequestFireAt(tank.Center);
        battle.Frames(50);
        Assert.That((tank.hp, guest.Do(() => Own().hp)), Is.EqualTo((1000 + repair, 1000 + repair)));
        Assert.That(guest.Do(() => Shield().reflectSound.Pitch), Is.GreaterThan(before));
        // The drive ends 190 frames after the order, and the wall stands until after frame 266, so
        // the tank does meet it.
        for (var i = 0; i < 100; i++, battle.Frames())
            other.ApplyMoveTowards(-Vector2.UnitY, 1);
        Assert.That(other.Object.Position.Z, Is.LessThan(4), "it is in the way of no tank");
        Assert.That(tank.hp, Is.EqualTo(1000 + repair));
    }

    [GameTest]
    public void After_5_seconds_the_shield_is_back_on_its_nose()
    {
        using var battle = Begin(out var tank);
        // Read before the order, while the shield is on the nose, as the place it has to come back
        // to.
        var place = Shield().Object.LocalPosition;
        Order(tank, new(3, 0, 0), new(3, 0, 0));
        // Five seconds are 250 frames. It still stands at frame 266 and is home by 301, so the
        // count starts a little after the order.
        battle.Frames(21 + 245);
        Assert.That((Shield().open, Shield().boxCollider.IsEnabled), Is.EqualTo((true, true)));
        battle.Frames(35);
        Assert.That((Shield().open, Shield().boxCollider.IsEnabled), Is.EqualTo((false, false)));
        Assert.That(Vector3.Distance(Shield().Object.LocalPosition, place), Is.LessThan(0.001f));
        Assert.That(Shield().Object.IsIn(tank.Object));
    }

    [GameTest]
    public void The_wall_falls_with_its_tank()
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 4), new(0, 0, 4));
        battle.Frames(60);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(2);
        Assert.That(Scene.Find<TacticalShieldCollider>(), Is.Null);
    }

    /// <summary>The target drives on between them.</summary>
    [GameTest]
    public void Its_second_shell_flies_as_fast_as_the_first()
    {
        using var battle = Begin(out var tank);
        var speeds = new List<float>();
        FlyerExplosionObject.onFlyerObjectInit += shell => speeds.Add(shell.MyRigidBody!.Velocity.Length());
        tank.turret!.RequestFireAt(new(0, 0, 12));
        battle.Frames(30);
        Assert.That(speeds, Has.Count.EqualTo(2));
        Assert.That(speeds[1], Is.EqualTo(speeds[0]).Within(0.01f));
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T30");
        battle.Frames(50);
        return battle;
    }

    static void Order(NetTankBody tank, Vector3 at, Vector3 way) => tank.SkillAt(0)!.Ask(Payload.Of(new Aimed(at, way)), NetFrame.CurrentFrame);

    static TacticalShieldCollider Shield() => Scene.Find<TacticalShieldCollider>()!;

    /// <summary>
    /// Goes by the shield, because an E1 is on the field as well and a search for a tank body could
    /// give that one.
    /// </summary>
    static NetTankBody Own() => Scene.Find<TacticalShield>()!.Tank;
}
