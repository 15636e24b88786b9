/*
 * Checks shells with effects of their own: rows of hits, slowing, and bonuses from speed, flight
 * time or shields. Tests that count hits fire at a tank fixed at the origin, with enough frames
 * between shots for each to land. The others let a shell fly free, call Detonate themselves and
 * read the damage it has worked out. Shells are pooled, so a bonus must not last into the next
 * flight.
 */
using Game.Combat.Projectiles;
using Game.Combat.Projectiles.Special;

namespace Tests.Combat.Projectiles;

public class SpecialShellTests
{
    [GameTest]
    [TestCase(ExplosionObjectType.COMBO_HE_S, 3, 100, 80, 0)]
    [TestCase(ExplosionObjectType.COMBO4_HE_S, 4, 102, 100, 100)]
    public void Quick_hits_in_a_row_tear_a_hole(ExplosionObjectType shell, int count, int hit, int hole, int repair)
    {
        using var battle = Range.Begin();
        var (shooter, target) = (Range.Target(-5), Tank());
        // Lowered so that the repair has room to show.
        shooter.hp = 1000;
        battle.Frames(5);
        Hit(count - 1);
        Assert.That(target.hp, Is.EqualTo(3000 - hit * (count - 1)), "not yet");
        Hit(1);
        // For the row of three: 3000 - 3 * 100 - 80 = 2620 and no repair. For the row of four:
        // 3000 - 4 * 102 - 100 = 2492, and the shooter gets 100.
        Assert.That((target.hp, shooter.hp), Is.EqualTo((3000 - hit * count - hole, 1000 + repair)));
        Hit(count - 1);
        // The pause breaks the row, so the last hit does its plain damage and there is only the
        // one hole from before.
        battle.Frames(110);
        Hit(1);
        Assert.That(target.hp, Is.EqualTo(3000 - 2 * hit * count - hole), "the last came too late");

        void Hit(int times)
        {
            for (var i = 0; i < times; i++)
            {
                // The shell starts one metre before the tank and lands after about five frames, so
                // ten are enough. The shooter only counts as its owner here.
                Range.Fire(shooter, shell, from: new(0, 0.5f, -2), damage: new() { damage = 100 });
                battle.Frames(10);
            }
        }
    }

    [GameTest]
    public void No_armour_makes_the_hole_smaller()
    {
        using var battle = Range.Begin();
        var target = Tank();
        // Armour of 100 halves each hit to 50, while the hole still takes its full 80: 2770 are
        // left.
        target.armor = 100;
        battle.Frames(5);
        for (var i = 0; i < 3; i++)
        {
            Range.Fire(shell: ExplosionObjectType.COMBO_HE_S, from: new(0, 0.5f, -2), damage: new() { damage = 100 });
            battle.Frames(10);
        }
        Assert.That(target.hp, Is.EqualTo(3000 - 3 * 50 - 80));
    }

    [GameTest]
    public void The_third_cannonball_makes_a_tank_crawl()
    {
        using var battle = Range.Begin();
        var target = Tank();
        var speed = target.speed;
        battle.Frames(5);
        for (var i = 0; i < 3; i++)
        {
            // Checked before each shot, so the first two hits must leave the speed alone.
            Assert.That(target.speed, Is.EqualTo(speed));
            Range.Fire(shell: ExplosionObjectType.PIRATE_CANNONBALL_S, from: new(0, 0.5f, -2));
            battle.Frames(12);
        }
        Assert.That(target.speed, Is.EqualTo(speed * 0.2f).Within(0.001f));
    }

    [GameTest]
    public void A_meteor_does_more_the_faster_it_falls()
    {
        using var battle = Range.Begin();
        (float Speed, float Multi, float Share)[] falls = [(12, 1, 1), (37, 3.625f, 1), (62, 6.25f, 1)];
        foreach (var (speed, multi, share) in falls)
        {
            var shell = Explode<MeteorHEShell>(ExplosionObjectType.METEOR_HE_S, new(0, -speed, 0), frames: 2);
            Assert.That((shell.damage.extraDamageMulti, shell.damage.areaDamagePercent), Is.EqualTo((multi, share)).Within(0.001f));
        }
        // A level flight, unlike a fall, leaves only 0.3 of the area damage.
        Assert.That(Explode<MeteorHEShell>(ExplosionObjectType.METEOR_HE_S, new(0, 0, 12), frames: 2).damage.areaDamagePercent, Is.EqualTo(0.3f).Within(0.001f));

        T Explode<T>(ExplosionObjectType type, Vector3 velocity, int frames) where T : BaseTankShell
        {
            Range.Fire(shell: type, from: new(0, 50, 0), velocity: velocity);
            battle.Frames(frames);
            Range.Shell.Detonate();
            // Relies on the exploded shell keeping the first place in the pool, to be used again
            // by the next call.
            return (T)Range.Shell;
        }
    }

    [GameTest]
    public void Speed_makes_a_hunter_lucky_and_time_makes_thunder_strong()
    {
        using var battle = Range.Begin();
        Range.Fire(shell: ExplosionObjectType.HUNTER_AS, from: new(0, 50, 0), velocity: new(0, 0, 8));
        battle.Frames(2);
        Range.Shell.Detonate();
        Assert.That(Range.Shell.damage.extraCritRateMultiply, Is.EqualTo(0.5f));

        Range.Fire(shell: ExplosionObjectType.HRHE_HS, from: new(0, 50, 0));
        // About 25 frames of flight are half a second, which gives 0.5; the tolerance covers one
        // frame of 0.02.
        battle.Frames(26);
        // The hunter still holds the first place in the pool, and a shell of another kind does not
        // take it over.
        var thunder = (BaseTankShell)FlyerExplosionObject.IShellPool[1];
        thunder.Detonate();
        Assert.That(thunder.damage.extraPerMultiply, Is.EqualTo(0.5f).Within(0.03f));
    }

    [GameTest]
    public void A_shield_of_its_own_side_helps_a_shell_for_one_flight()
    {
        using var battle = Range.Begin();
        var isNew = true;
        for (var flight = 0; flight < 2; flight++, isNew = false)
        {
            Range.Fire(shell: ExplosionObjectType.SHIELD_BOOST_S);
            battle.Frames(3);
            var shell = (ShieldBoostShell)Range.Shell;
            // In the second flight this shows that the bonus of the first is gone.
            Assert.That((shell.damage.extraCritRate, shell.damage.suckRate, shell.OnThroughTriggered), Is.EqualTo((0f, 0, false)), isNew ? "at first" : "again");
            shell.OnThroughTriggered = true;
            // Called with null, so the bonus must not depend on the shield itself.
            shell.OnThroughShield(null!);
            Assert.That((shell.damage.extraCritRate, shell.damage.suckRate), Is.EqualTo((50f, 50)));
            shell.Detonate();
        }
    }

    /// <summary>A tank at the origin that nothing moves.</summary>
    static PlainTank Tank()
    {
        // It has the same box as Range.Target, with its front at z -1. Being kinematic it is not
        // pushed away, so later shots meet it at the same distance.
        var tank = new PlainTank { invincible = false, controledByPlayer = false };
        Scene.Active.Add(new SceneObject("tank", layer: Layer.Tank) { new NetObject(), new Body { IsKinematic = true }, new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2, 1, 2) }, tank });
        Network.Spawn(tank.Object);
        return tank;
    }
}
