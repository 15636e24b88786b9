/*
 * Checks mousetraps and barrels: when they go off, whom they hurt, who is blamed, and how a trap
 * becomes ready again. Put spawns the thing at the origin, tanks stand at chosen distances, and
 * frames run until Exploded turns true. Clients that joined before and after the snap are asked as
 * well, because both must see the same rest.
 */
using Game.Combat.Projectiles;
using Game.Devices.Traps;
using Tests.Net;
using Tests.Tanks;
using static Tests.Combat.Missiles.MissileTests;
using static Tests.Devices.PickupTests;

namespace Tests.Devices;

public sealed class TrapTests
{
    [GameTest]
    public void A_mousetrap_snaps_at_who_comes_rests_and_is_set_again_for_all()
    {
        using var battle = new TestBattle("Tests/Range");
        var early = battle.Join();
        var trap = Put<NetAntiTankMain>("Devices/Mousetrap", default);
        battle.Frames(20);
        Assert.That(trap.Exploded, Is.False, "the ground does not set it off");
        var (victim, far) = (Tank(default, team: 1), Tank(new(6, 0, 0), team: 1));
        battle.Until(() => trap.Exploded);
        Assert.That((victim.hp, far.hp), Is.EqualTo((victim.maxHp - 900, far.maxHp)));
        // Waits until the blast has lifted the victim before moving it away, so that it cannot set
        // the trap off again when the rest is over.
        battle.Until(() => victim.Object.Position.Y > 0.5f);
        victim.Object.Position = new(-9, 0, 0);
        battle.Frames(9 * 50);
        var late = battle.Join();
        battle.Frames(5);
        // Nine seconds have passed since the victim was moved, and a little more since the snap,
        // hence 9.5 with some room. The late client must know this time though it missed the snap.
        foreach (var client in new[] { early, late })
            client.Do(static () => Assert.That(Scene.Find<NetAntiTankMain>()!.Rested, Is.EqualTo(9.5f).Within(0.7f)));
        // Eleven more seconds bring the rest to about twenty, after which the trap is set again.
        battle.Frames(11 * 50);
        foreach (var client in new[] { early, late })
            client.Do(static () => Assert.That(Scene.Find<NetAntiTankMain>()!.Exploded, Is.False));
        victim.Object.Position = default;
        battle.Until(() => trap.Exploded);
    }

    /// <summary>In a brawl it makes a difference of a point who is to blame.</summary>
    [GameTest]
    [TestCase("Devices/Mousetrap")]
    [TestCase("Props/Barrel")]
    public void Who_sets_off_what_lies_about_is_to_blame_for_what_it_does(string thing)
    {
        using var battle = new TestBattle("Tests/Range");
        var lit = Put<ExplosionObject>(thing, default);
        // Both have team 0 and the victim is still to be hurt. The shooter stands twenty metres
        // away, out of the blast.
        var (shooter, victim) = (Tank(new(20, 0, 0), team: 0), Tank(new(2.4f, 0, 0), team: 0));
        battle.Frames(5);
        lit.SerSetOff(new(shooter.Object));
        battle.Until(() => lit.Exploded);
        // The source must be the tank given to SerSetOff, not the thing that exploded.
        Assert.That((victim.hp < victim.maxHp, victim.cacheDamageSource), Is.EqualTo((true, shooter.Object)));
    }

    /// <summary>By the team of who stands beside it. The shooter has left before his shell arrives.</summary>
    [GameTest]
    [TestCase("Devices/Mousetrap", 1), TestCase("Devices/Mousetrap", 2)]
    [TestCase("Props/Barrel", 1), TestCase("Props/Barrel", 2)]
    public void What_a_shell_sets_off_hurts_only_enemies_though_its_shooter_has_left(string thing, int team)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var lit = Put<ExplosionObject>(thing, default);
        var (shooter, other) = (TankField.Put("E1", new(0, 0, -9), isPlayer: false), TankField.Put("E1", new(2.4f, 0, 0), team, isPlayer: false));
        battle.Frames(20);
        shooter.AIRequestFireAt(new(0, 0.4f, 0));
        // The shooter may go only once its shell is live and in flight, or the test would not
        // cover a shell without its shooter.
        battle.Until(static () => Scene.Find<BaseTankShell>() is { waitToActivate: false, Exploded: false });
        shooter.Object.Destroy();
        battle.Until(() => lit.Exploded);
        battle.Frames(5);
        // Checks both ways: a tank of team 2 loses health, one of team 1 keeps it.
        Assert.That(other.hp < other.maxHp, Is.EqualTo(team == 2));
    }
}
