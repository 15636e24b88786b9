/*
 * Plays battles around the ArmadaTank to test the falling blade in skill slot 0, the broadside in
 * slot 1 and the stack of stolen turrets on its roof. The blade test runs with a joined client and
 * a poor connection, and compares what both sides see; the others use Begin, which sets up a
 * battle without a client. Shots and launches are collected from the static onFlyerObjectInit
 * event, so a test subscribes just before the part it wants to count.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>Its guillotine, its broadside and its tower of guns. <see cref="T50Tests"/> try how turrets are stolen.</summary>
public sealed class ArmadaTankTests
{
    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void The_blade_comes_down_where_its_driver_points_and_several_turrets_are_in_the_air_at_once()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        // The camera belongs to the driver's scene. It looks straight down, so the middle of the
        // screen means the ground 8 ahead, between the strong victim at 6 and the weak ones at 9.
        driver.Do(static () => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() }));
        var tank = TankField.Put("ArmadaTank");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        NetTankBody[] weak = [.. new[] { -1.6f, 1.6f }.Select(static x => TankField.Put("E1", new(x, 0, 9), team: 2, isPlayer: false))];
        var strong = TankField.Put("E1", new(0, 0, 6), team: 2, isPlayer: false);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(50);
        // At 900 hit points the blow kills these two, while the strong one keeps its full health
        // and survives to show the exact damage.
        foreach (var victim in weak)
            victim.hp = 900;
        var (full, launches) = (strong.hp, new List<double>());
        FlyerExplosionObject.onFlyerObjectInit += _ => launches.Add(Time.Now);
        driver.Do(static () => Own().SkillAt(0)!.Use(Screen.Size / 2));
        // The request needs time to arrive, so the clock starts when the tank is locked here and
        // not when the driver presses.
        battle.Until(() => !tank.canMove);
        var start = Time.Now;
        // Gives the lock time to reach the driver over the delayed, lossy line.
        battle.Frames(8);
        Assert.That(driver.Do(static () => Own().canMove), Is.False);
        battle.Until(() => tank.canMove);
        Assert.That(Time.Now - start, Is.EqualTo(1.4).Within(0.05));
        // One launch is expected, 0.8 s into the 1.4 s for which the tank stands still.
        Assert.That(launches.Select(time => time - start), Is.EqualTo(new[] { 0.8 }).Within(0.05));
        battle.Until(() => weak[0].hp == 0);
        // The survivor's height is sampled for 8 frames after the blow, because it soon falls back
        // and one late look could miss it.
        var highest = 0f;
        for (var i = 0; i < 8; i++, battle.Frames())
            highest = Math.Max(highest, strong.Object.Position.Y);
        // The list is static but separate for each application, so both sides must have counted
        // the two turrets for themselves.
        Assert.That((FlyOffedTurret.flyOffedTurretList.Count, driver.Do(static () => FlyOffedTurret.flyOffedTurretList.Count)), Is.EqualTo((2, 2)));
        // The loss equals the skill's table value exactly, so nothing has been taken off it.
        Assert.That(full - strong.hp, Is.EqualTo(TableReader.TankPropertiesTable[(int)TankType.ArmadaTank].skill1_value), "no armour helps");
        Assert.That(highest, Is.GreaterThan(0.05f), "it is thrown up");
        Assert.That((tank.hp, tank.Object.Position.Y), Is.EqualTo((tank.maxHp, 0)).Within(0.05f));
    }

    [GameTest]
    public void Its_broadside_fires_what_its_gun_does()
    {
        using var battle = Begin(out var tank);
        (tank.turret!.shellType, tank.turret.shellDamage.damage) = (ExplosionObjectType.HE, 321);
        // The gun has just been given HE and a damage of 321, values that the three shots can have
        // only if the broadside takes them from the turret.
        var (start, shots) = (Time.Now, new List<(ExplosionObjectType Type, int Damage, Vector3 Way, double Time)>());
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add((shell.MyExplosionObjectType, shell.damage.damage, shell.MyRigidBody!.Velocity, Time.Now - start));
        tank.SkillAt(1)!.Use(default);
        battle.Frames(200);
        Assert.That(shots.Select(static shot => (shot.Type, shot.Damage)), Is.EqualTo(Enumerable.Repeat((ExplosionObjectType.HE, 321), 3)));
        // The shots come a third of a second apart, the first after 4/3 s.
        Assert.That(shots.Select(static shot => shot.Time), Is.EqualTo(new[] { 4 / 3f, 5 / 3f, 2 }).Within(0.07));
        // The shells fly along -X at 12, square to the tank's forward direction.
        Assert.That(shots.Select(static shot => Vector3.Distance(shot.Way, new(-12, 0, 0))), Is.All.LessThan(0.1f));
    }

    /// <summary>One of them carries nothing on its back: others slide in below it.</summary>
    [GameTest]
    public void Three_stolen_guns_stand_on_its_own_and_all_fire_from_the_bottom_up()
    {
        using var battle = Begin(out var tank);
        var roof = (BaseInstallableTurret)tank.turret!;
        roof.shellType = ExplosionObjectType.AP;
        // The turret with SBM comes first and still ends on top: SAS and HE, added later, end
        // below it in the order they came.
        foreach (var (type, shell) in new[] { (TankType.E3, ExplosionObjectType.SBM), (TankType.E5, ExplosionObjectType.SAS), (TankType.E6, ExplosionObjectType.HE),
            (TankType.E1, ExplosionObjectType.SS) })
            roof.AddTurret(FlyOffedTurret.Make(new(9, type, shell)));
        battle.Frames(5);
        Assert.That(roof.turrets.Select(static turret => turret.ShellType),
            Is.EqualTo(new[] { ExplosionObjectType.SS, ExplosionObjectType.SAS, ExplosionObjectType.HE, ExplosionObjectType.SBM }), "there is no room for the last");
        Assert.That(roof.turrets.Select(static turret => turret.Object.LocalPosition.Y), Is.Ordered.Ascending);
        var shots = new List<ExplosionObjectType>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.MyExplosionObjectType);
        // A single request sets off the whole stack: the roof's own AP goes first, then the stolen
        // guns from low to high.
        roof.RequestFireAt(new(0, 0.5f, 12));
        battle.Frames(60);
        Assert.That(shots, Is.EqualTo(new[] { ExplosionObjectType.AP, ExplosionObjectType.SAS, ExplosionObjectType.HE, ExplosionObjectType.SBM }));
    }

    /// <summary>After so many frames of its launch.</summary>
    [GameTest, TestCase(20), TestCase(50)]
    public void Its_death_ends_its_launch(int frames)
    {
        using var battle = Begin(out var tank);
        Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() });
        tank.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(frames);
        Assert.That(tank.canMove, Is.False);
        // Counting starts only now, so a launch from before the death does not matter; none may
        // follow it.
        var launches = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => launches++;
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(60);
        // Even a dead tank must have its lock released, or the skill would have left canMove false
        // for good.
        Assert.That((tank.canMove, launches), Is.EqualTo((true, 0)));
    }

    /// <summary>
    /// Sets up a battle with the tank alone and lets 50 frames pass before a test begins. The
    /// caller has to dispose the battle.
    /// </summary>
    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("ArmadaTank");
        battle.Frames(50);
        return battle;
    }

    /// <summary>
    /// Searches the scene of the application it is called in, so inside driver.Do it finds the
    /// driver's copy of the tank.
    /// </summary>
    static NetTankBody Own() => Scene.Find<Game.Tanks.ArmadaTank.ArmadaTank>()!;
}
