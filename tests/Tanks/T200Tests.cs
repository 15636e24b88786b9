/*
 * Plays short battles with a T200 to check what its first skill changes: the kind and damage of
 * its shell, the pause between shots, the harm it takes and its chance to bounce shells off. Begin
 * loads the field, puts the tank and lets it settle; Switch uses the skill, and a second call
 * turns the tank back. Tests act on the tank, let frames pass and read the outcome afterwards,
 * because shots and buffs take effect as the battle runs.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Devices.Detectors;
using Game.Tanks.T200;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What its luck brings. <see cref="FormTests"/> try how it changes.</summary>
public sealed class T200Tests
{
    [GameTest]
    public void Luck_makes_of_its_arc_a_level_shot_that_does_more()
    {
        using var battle = Begin(out var tank);
        var (pause, shots) = (tank.turret!.fireCD.totalCDTime, new List<(ExplosionObjectType Type, int Damage, Vector3 Way)>());
        // Type, damage and velocity are noted as a shell is initialised, so the later checks see
        // how it set out and not how it flew on.
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add((shell.MyExplosionObjectType, shell.damage.damage, shell.MyRigidBody!.Velocity));
        tank.turret.shellDamage.damage = 1000;
        Fire();
        Switch(battle, tank);
        Assert.That(tank.turret.fireCD.totalCDTime, Is.EqualTo(TableReader.TankConfigTable[0].t200_td_cd));
        Fire();
        Switch(battle, tank);
        Assert.That(tank.turret.fireCD.totalCDTime, Is.EqualTo(pause));
        Fire();
        Assert.That(shots.Select(static shot => (shot.Type, shot.Damage)), Is.EqualTo(new[]
        {
            (ExplosionObjectType.SAS, 1000), (ExplosionObjectType.FourLeafCloverShell, 1600), (ExplosionObjectType.SAS, 1000),
        }));
        // The target lies at x = 3, z = 8, so an aimed shell would have a Z share of about 0.94,
        // which the tolerance of 0.01 turns down.
        Assert.That((shots[1].Way.Length(), shots[1].Way.Normalised().Z), Is.EqualTo((12, 1)).Within(0.01f), "straight ahead, though the target is aside");
        Assert.That(shots[0].Way.Y, Is.EqualTo((shots[0].Way with { Y = 0 }).Length()).Within(0.3f), "the howitzer looks at the clouds");

        void Fire()
        {
            tank.turret!.fireCD.FinishCDImmediately();
            tank.turret.RequestFireAt(new(3, 0.96f, 8));
            battle.Frames(20);
        }
    }

    [GameTest]
    public void In_luck_a_hit_takes_three_quarters_and_more_of_them_bounce_off()
    {
        using var battle = Begin(out var tank);
        tank.armor = 0;
        Assert.That((Hit(), tank.BonucingRate), Is.EqualTo((100, tank.bouncingRate)));
        Switch(battle, tank);
        // This factor must count for nothing in luck: the hit of 100 costs 75, not 300.
        tank.SetInjuryFactor(4, duration: 9);
        Assert.That((Hit(), tank.BonucingRate), Is.EqualTo((75, tank.bouncingRate + 0.1f)));
        using (tank.Injure(0))
            Assert.That(Hit(), Is.Zero, "who is safe in a parcel is so in any tank");

        int Hit() => tank.SerAPI_ApplyDamage(new() { damage = 100, isRealDamage = true }, null);
    }

    [GameTest]
    public void Nothing_bad_sticks_to_it()
    {
        using var battle = Begin(out var tank);
        var speed = tank.speed;
        tank.BuffSpeed.AddBuff(new SpeedBuff(-0.5f, 0, duration: 5, positive: false));
        battle.Frames();
        Assert.That((tank.speed, tank.IfCanAddBuffType(positive: false), tank.IfCanAddBuffType(positive: true)), Is.EqualTo((speed, false, true)));
        // The counterpart shows that buffs do work on this tank, so the unchanged speed above
        // comes from refusing the bad one.
        tank.BuffSpeed.AddBuff(new SpeedBuff(0.5f, 0, duration: 5, positive: true));
        battle.Frames();
        Assert.That(tank.speed, Is.GreaterThan(speed));
    }

    /// <summary>How far aside of the shell's way something lies, and whether the shooter has it then.</summary>
    [GameTest, TestCase(1.4f, true), TestCase(1.55f, false)]
    public void Its_clover_picks_up_what_it_flies_past(float aside, bool isTaken)
    {
        using var battle = Begin(out var tank);
        Switch(battle, tank);
        var pickup = Template.Make("Pickups/PlasterForAll", at: new(aside, 0, 8));
        Network.Spawn(pickup);
        // It has to be hurt first, since a repair cannot show at full health.
        tank.SerAPI_ApplyDamage(new() { damage = 1000, isRealDamage = true }, null);
        var hp = tank.hp;
        tank.turret!.RequestFireAt(new(0, 0.96f, 12));
        battle.Frames(60);
        Assert.That((pickup.Get<NetTankEnterDetector>().Triggered, tank.hp > hp), Is.EqualTo((isTaken, isTaken)));
    }

    /// <summary>The clover is on its way when he dies, or leaves.</summary>
    [GameTest]
    public void Its_clover_takes_nothing_for_who_is_gone([Values] bool hasLeft)
    {
        using var battle = Begin(out var tank);
        Switch(battle, tank);
        var pickup = Template.Make("Pickups/RandomCube", at: new(1, 0, 8));
        Network.Spawn(pickup);
        tank.turret!.RequestFireAt(new(0, 0.96f, 12));
        // The owner may go only once the clover is in flight, neither waiting nor burst, and
        // before it reaches the cube at z = 8.
        battle.Until(static () => Scene.FindAll<T200Shell>().Any(static shell => shell is { waitToActivate: false, Exploded: false }));
        if (hasLeft)
            tank.Object.Destroy();
        else
            tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(60);
        Assert.That(pickup.Get<NetTankEnterDetector>().Triggered, Is.False);
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T200");
        battle.Frames(50);
        return battle;
    }

    static void Switch(TestBattle battle, NetTankBody tank)
    {
        // With the pause ended first, a test can switch back and forth at once; the 60 frames give
        // the change time to take effect.
        tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
        tank.SkillAt(0)!.Use(default);
        battle.Frames(60);
    }
}
