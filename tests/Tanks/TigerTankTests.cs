/*
 * Plays the two skills of the TigerTank in simulated battles, some of them with a guest as second
 * peer. Skill 0 throws a pair of hoops that shift whatever flies through them by the vector of the
 * order; skill 1 fires six poppers. The tests go through the helpers at the end: Order gives the
 * command, Lay also waits until the hoops are open, Fire launches a shell without a gun, and Hoops
 * finds the system in the scene of the peer that asks. Order measures from where the tank stands,
 * so tests lay the hoops first and move the tank away afterwards.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.TigerTank;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What the Circus Tiger does with its hoops, and what comes out of its back.</summary>
public sealed class TigerTankTests
{
    /// <summary>Frames from the order until things leap.</summary>
    const int Open = 80;

    /// <summary>60 ms on the way, and every twentieth packet lost. Metres from the middle of the hoop to the way of the shell, and how high that is.</summary>
    [GameTest, TestCase(1.2f, 0.5f, true), TestCase(1.5f, 0.5f, false), TestCase(1.2f, 2.2f, false), TestCase(0, -10, true)]
    public void A_shell_that_flies_over_one_hoop_flies_on_over_the_other_on_all_peers(float aside, float height, bool leaps)
    {
        using var battle = TankField.Begin("TigerTank", out var guest, out var tank);
        // The way from one hoop to the other is also the leap expected below.
        Lay(battle, tank, new(20, 0, 5));
        // The shell starts at z = -4 and flies towards +Z, so at -30 the tank is behind it and out
        // of its way.
        tank.Object.Position = new(0, 0, -30);
        var shell = Fire(tank, new(aside, height, -4), Vector3.UnitZ * 12);
        // 40 steps of 0.02 s at 12 m/s are 9.6 m, which takes the shell from z = -4 to 5.6, well
        // past the hoop.
        battle.Frames(40);
        // Leap runs once here and once on the guest, where it finds the guest's own copy of the
        // shell. The 0.3 m allowed are 25 ms of flight, little more than one step.
        foreach (var leap in new[] { Leap(), guest.Do(Leap) })
            Assert.That(Vector3.Distance(leap, leaps ? new(20, 0, 5) : default), Is.LessThan(0.3f), $"{leap}");

        // Takes away where a straight flight since initTime would have brought the shell; what
        // remains is the leap, or zero if there was none.
        Vector3 Leap() => shell().Object.Position - new Vector3(aside, height, -4 + 12 * (float)(Time.Now - shell().initTime));
    }

    /// <summary>Both lie across each other: else it would leap again in each step.</summary>
    [GameTest]
    public void It_leaps_once_and_again_only_when_it_comes_back()
    {
        using var battle = TankField.Begin("TigerTank", out _, out var tank);
        // Half a metre apart, the hoops overlap, so the shell comes out while still within reach
        // of one.
        Lay(battle, tank, new(0.5f, 0, 0));
        tank.Object.Position = new(0, 0, -30);
        var shell = Fire(tank, new(0, 1, -4), Vector3.UnitZ * 12);
        battle.Frames(40);
        Assert.That(shell().Object.Position.X, Is.EqualTo(0.5f).Within(0.01f));
        // Sent back, it passes the hoops anew and is shifted by the same vector again: 0.5 + 0.5 =
        // 1, and not back to 0.
        shell().ChangeDirction(-Vector3.UnitZ, 1);
        battle.Frames(40);
        Assert.That(shell().Object.Position.X, Is.EqualTo(1).Within(0.01f));
    }

    [GameTest]
    public void Hoops_that_are_thrown_again_take_nothing_on_their_way()
    {
        using var battle = TankField.Begin("TigerTank", out _, out var tank);
        Lay(battle, tank, new(0, 0, 9));
        // Without this the second order would fall into the cooldown of the first.
        tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
        Order(tank, new(9, 0, 0));
        // 20 frames are 0.4 s, and hoops need 1.5 s to open, so they are still on their way here.
        battle.Frames(20);
        Assert.That(Hoops().open, Is.False);
        battle.Frames(Open);
        Assert.That((Hoops().open, Vector3.Distance(Hoops().relateVector, new(9, 0, 0)) < 0.1f), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void Hoops_burn_for_eight_seconds_and_come_home()
    {
        using var battle = TankField.Begin("TigerTank", out var guest, out var tank);
        Order(tank, new(0, 0, 9));
        var start = Time.Now;
        battle.Until(() => Hoops().open);
        // Both limits count from the order: 1.5 s until they open, and 1.5 + 8 = 9.5 s until they
        // close.
        Assert.That(Time.Now - start, Is.EqualTo(1.5).Within(0.05));
        battle.Until(() => !Hoops().open);
        Assert.That(Time.Now - start, Is.EqualTo(9.5).Within(0.07));
        battle.Frames(90);
        // Home means that each hoop's flying part hangs on its own hoop again; the array also
        // demands that there are just two.
        Assert.That(Scene.Active.FindAllBelow<BurningHoop>().ConvertAll(static hoop => hoop.flyOutObject.Object.Parent == hoop.Object), Is.EqualTo(new[] { true, true }));
        // The guest looks up its own tank and hoops, since objects of the host mean nothing in its
        // scene.
        Assert.That(guest.Do(static () => Hoops().Object.IsIn(Scene.Find<TigerTank>()!.Object)));
    }

    /// <summary>One clicks on whom one wants to hit, wherever he stands: behind the other hoop, or in it.</summary>
    [GameTest, Combinatorial]
    public void From_inside_its_hoop_it_hits_whom_its_driver_points_at([Values(3, 1.2f, 0.3f, 0, -0.8f, -3)] float behind, [Values] bool isSalvo)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("TigerTank");
        var enemy = TankField.Put("E10", new(8, 0, 14 + behind), team: 2, isPlayer: false);
        // The wall spans x from -3 to 11 and is 3 high, and the straight line to (8, 14) crosses
        // it at (4, 7), its middle. A hit must therefore have gone through the hoops.
        Scene.Active.Add(new SceneObject("wall", at: new(4, 1.5f, 7)) { new BoxCollider { Size = new(14, 3, 0.5f) } });
        battle.Frames(50);
        Lay(battle, tank, new(8, 0, 14));
        if (isSalvo)
        {
            // The salvo is aimed by a screen point. From straight above the enemy, the middle of
            // the screen is the enemy.
            Place(new("camera", at: enemy.Object.Position + new Vector3(0, 12, 0), turn: new(90, 0, 0)) { new Camera() });
            tank.SkillAt(1)!.Use(Screen.Size / 2);
        }
        else
        {
            tank.turret!.LookAt(enemy.Center);
            battle.Frames();
            tank.turret.PullTrigger(enemy.Center);
        }
        battle.Frames(200);
        // The tank's own hit points are compared too, as a shot that starts inside a hoop could
        // come back to it.
        Assert.That((enemy.hp < enemy.maxHp, tank.hp), Is.EqualTo((true, tank.maxHp)));
    }

    [GameTest]
    public void Beams_go_through_too()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, friend) = (TankField.Put("TigerTank"), TankField.Put("E4", new(0, 0, -8)));
        var enemy = TankField.Put("E100", new(10, 0, 9), team: 2, isPlayer: false);
        battle.Frames(50);
        Lay(battle, tank, new(10, 0, 0));
        // Clears the line of the friend, who fires along x = 0 from z = -8. The enemy stands at x
        // = 10 and is met only if the beam is shifted by the hoops' (10, 0, 0).
        tank.Object.Position = new(-20, 0, 0);
        friend.turret!.RequestFireAt(new(0, 0.9f, 20));
        battle.Frames(60);
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
    }

    [GameTest]
    public void Six_poppers_fly_from_its_back_right_first_and_its_gun_is_silent()
    {
        using var battle = TankField.Begin("TigerTank", out _, out var tank);
        var (sides, times) = (new List<int>(), new List<double>());
        FlyerExplosionObject.onFlyerObjectInit += shell =>
        {
            sides.Add(MathF.Sign(shell.Object.Position.X));
            times.Add(Time.Now);
            Assert.That((shell.MyExplosionObjectType, shell.MyRigidBody!.Velocity.Normalised().Z), Is.EqualTo((ExplosionObjectType.QuantumHighExplosive, 1f)).Within(0.001f));
            Assert.That(shell.Object.Position.Y, Is.InRange(0.7f, 1), "it flies over nobody");
        };
        var start = Time.Now;
        tank.SkillAt(1)!.Ask(Payload.Of(new Aimed(default, new(0, 3, 9))), NetFrame.CurrentFrame);
        battle.Frames(100);
        // After 100 frames, or 2 s, four of the six are out: the turret still faces backwards and
        // its own cooldown is off, which keeps the gun silent.
        Assert.That((tank.turret!.fireCD.Enable, tank.turret.Object.Forward.Z), Is.EqualTo((false, -1f)).Within(0.01f));
        battle.Frames(150);
        // The first leaves after 1.35 s and the others 0.2 s apart: 1.35 + 5 * 0.2 = 2.35.
        Assert.That(times.Select(time => time - start), Is.EqualTo(new[] { 1.35, 1.55, 1.75, 1.95, 2.15, 2.35 }).Within(0.09));
        Assert.That(sides, Is.EqualTo(new[] { -1, 1, -1, 1, -1, 1 }), "its back is turned: its right is their left");
        Assert.That((tank.turret.fireCD.Enable, tank.turret.Object.Forward.Z), Is.EqualTo((true, 1f)).Within(0.01f));
    }

    /// <summary>Seconds in the air, and what that adds to its damage, in percent.</summary>
    [GameTest, TestCase(0.2f, 100), TestCase(0.5f, 25), TestCase(1, -50)]
    public void A_popper_is_best_when_it_is_fresh(float seconds, int bonus)
    {
        using var battle = TankField.Begin("TigerTank", out _, out var tank);
        var shell = Fire(tank, new(0, 5, 4), Vector3.UnitZ, ExplosionObjectType.QuantumHighExplosive);
        // The shell is launched for a later frame and reads as exploded until then, so its seconds
        // in the air count from here.
        battle.Until(() => !shell().Exploded);
        battle.Frames((int)MathF.Round(seconds / Time.Step));
        // Set off by hand, so that its age is the number of frames just played and not a matter of
        // what it meets.
        shell().Detonate();
        Assert.That(shell().damage.extraPerDamage, Is.EqualTo(bonus).Within(1));
    }

    /// <summary>It dies, or loses its turret, between two shots.</summary>
    [GameTest]
    public void No_popper_follows_when_it_is_over([Values] bool dies)
    {
        using var battle = TankField.Begin("TigerTank", out _, out var tank);
        // Keeps hold of the turret, since the tank may have lost it by the time its cooldown is
        // read.
        var (shots, turret) = (0, tank.turret!);
        tank.SkillAt(1)!.Ask(Payload.Of(new Aimed(default, Vector3.UnitZ)), NetFrame.CurrentFrame);
        // 82 frames are 1.64 s, between the second popper at 1.55 and the third at 1.75. The
        // counter is hooked up only now and so sees none of the first two.
        battle.Frames(82);
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        else
            turret.OnRemoveFromTankBody();
        battle.Frames(100);
        // In both cases the cooldown must be on again, or a turret would stay silent after a salvo
        // that was cut short.
        Assert.That((shots, turret.fireCD.Enable), Is.EqualTo((0, true)));
    }

    /// <summary>
    /// Leaves the hoops open, one where the tank stands and one at the given way from it. The 80
    /// frames are 1.6 s, just over the 1.5 s they take.
    /// </summary>
    static void Lay(TestBattle battle, NetTankBody tank, Vector3 way)
    {
        Order(tank, way);
        battle.Frames(Open);
        Assert.That(Hoops().open);
    }

    static void Order(NetTankBody tank, Vector3 way) => tank.SkillAt(0)!.Ask(Payload.Of(new Aimed(tank.Object.Position, way)), NetFrame.CurrentFrame);

    /// <summary>Launches a shell from anywhere, and finds it on the peer that asks.</summary>
    static Func<BaseTankShell> Fire(NetTankBody tank, Vector3 from, Vector3 velocity, ExplosionObjectType type = ExplosionObjectType.SS)
    {
        tank.S2C_SendExploObjectCommand(type, Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, from, velocity)), new());
        // The search runs anew at each call, in the scene of whoever calls, and includes inactive
        // shells, as one may not have started yet. It takes the first of the type, so a test
        // should launch no second one of it.
        return () => Scene.Active.FindAllBelow<BaseTankShell>(inactive: true).Find(shell => shell.MyExplosionObjectType == type)!;
    }

    static QuantumTransportSystem Hoops() => Scene.Active.FindBelow<QuantumTransportSystem>()!;
}
