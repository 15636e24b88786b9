/*
 * Tries the T70 in small battles, some online with a guest and some for one player alone.
 * `TankField` puts the tank down, `battle.Frames` lets time pass in steps of 20 ms, and static
 * events of the flying shells note what is launched and when. Those handlers are joined before the
 * order to fire, so that nothing it launches is missed. The test of the barrel needs no shots: it
 * calls the turret's aiming method directly and compares places.
 */
using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.T70;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>The scythe of the Reaper, his gun that stands aside, and his magazines.</summary>
public sealed class T70Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. Where the enemy stands on whom he points, while he drives on or not.</summary>
    [GameTest, TestCase(0, 5, 0), TestCase(0, 18, 0), TestCase(14, 3, 0), TestCase(-9, -9, 0), TestCase(-4.5f, 0, 0), TestCase(0, 16, 0.5f)]
    public void Its_missile_is_off_after_a_second_and_a_quarter_and_hits_whom_he_points_at(float x, float z, float drives)
    {
        using var battle = TankField.Begin("T70", out var driver, out var tank, isDriven: true);
        // The driver points at z, but the enemy stands farther on by the way the tank makes in
        // 1.35 s: with `drives` at 0.5 that is 0.675 times its speed, with 0 nothing.
        var enemy = TankField.Put("E10", new(x, 0, z + drives * 1.35f * tank.speed), team: 2, isPlayer: false);
        battle.Frames(10);
        // The skill is aimed through the driver's own camera. As it looks straight down from above
        // (x, z), the middle of his screen falls on that place.
        driver.Do(() => Scene.Active.Add(new SceneObject("camera", at: new(x, 12, z), turn: new(90, 0, 0)) { new Camera() }));
        var (launches, bursts) = (new List<(ExplosionObjectType, double)>(), 0);
        FlyerExplosionObject.onFlyerObjectInit += shell => launches.Add((shell.MyExplosionObjectType, Time.Now));
        CommandAbleExplosionObject.onCommandableObjectExplod += _ => bursts++;
        driver.Do(static () => Scene.Find<NetTankBody>()!.SkillAt(0)!.Use(Screen.Size / 2));
        // The order may be late or lost on its way, so the clock starts when the server's gun is
        // blocked and not when the driver gives the order.
        battle.Until(() => !tank.turret!.fireCD.Enable);
        var start = Time.Now;
        // Ends after 10 s at the latest, so a gun that does not come free fails the next check
        // instead of hanging the test.
        while (!tank.turret!.fireCD.Enable && Time.Now < start + 10)
        {
            if (drives > 0)
                driver.Do(() => Scene.Find<NetTankBody>()!.ApplyMoveTowards(Vector2.UnitY, drives));
            battle.Frames();
        }
        Assert.That(Time.Now - start, Is.EqualTo(3.6).Within(0.07));
        Assert.That(launches.Select(static launch => launch.Item1), Is.EqualTo(new[] { ExplosionObjectType.T70_Missile }));
        Assert.That(launches[0].Item2 - start, Is.EqualTo(1.25).Within(0.05));
        Assert.That((enemy.maxHp - enemy.hp, bursts), Is.EqualTo((tank.SkillAt(0) is MissileLaunch { missileDamage.damage: var damage } ? damage : 0, 1)), "no armour helps");
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    /// <summary>So many frames after the order.</summary>
    [GameTest, TestCase(30, 0), TestCase(100, 1)]
    public void A_turret_that_is_shot_off_can_fire_at_once_and_has_lost_its_raised_scythe(int frames, int missiles)
    {
        using var battle = TankField.Begin("T70", out _, out var tank);
        var (launches, turret) = (0, tank.turret!);
        FlyerExplosionObject.onFlyerObjectInit += _ => launches++;
        tank.SkillAt(0)!.Ask(Payload.Of(new Place(new(0, 0, 90))), NetFrame.CurrentFrame);
        // The missile is due 1.25 s after the order, and the gun is free after 3.6 s. 30 frames
        // are 0.6 s, before the launch; 100 are 2 s, after it but with the gun still blocked.
        battle.Frames(frames);
        Assert.That(turret.fireCD.Enable, Is.False);
        turret.OnRemoveFromTankBody();
        Assert.That((turret.fireCD.Enable, turret.Object.Part("scythe").IsActive), Is.EqualTo((true, false)));
        // In the first case this leads to 2.6 s after the order, well past the launch time, so a
        // missile that was not called off would be counted.
        battle.Frames(100);
        Assert.That(launches, Is.EqualTo(missiles));
    }

    /// <summary>Metres from the turret to the target, and to the side at which the barrel stands.</summary>
    [GameTest, TestCase(6, -0.6f), TestCase(6, 0.761f), TestCase(0.7f, -0.6f), TestCase(0.7f, 0.6f)]
    public void A_barrel_that_stands_aside_still_points_at_its_target(float distance, float aside)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var turret = (T70Turret)TankField.Put("T70").turret!;
        battle.Frames(20);
        var target = turret.Object.PointToWorld(new(0, 0.4f, distance));
        var aim = turret.GetOffsetedTargetPos(target, turret.Object.PointToWorld(new(aside, 0, 1)));
        if (distance < 1)
        {
            Assert.That(aim, Is.EqualTo(target), "so near it cannot");
            return;
        }
        // Turns towards the aim, level with the ground, and looks at the target from there. It
        // must lie as far aside as the barrel does: for -0.6 at 6 m the turret turns some 5.7
        // degrees to the right of it.
        var look = Space.Look((aim - turret.Object.Position) with { Y = 0 });
        var seen = Vector3.Transform(target - turret.Object.Position, Quaternion.Inverse(look));
        Assert.That((seen.X, aim.Y), Is.EqualTo((aside, target.Y)).Within(0.01f));
    }

    /// <summary>
    /// The bar stands for a pause of more than 3 s, in which the magazine is loaded.
    /// </summary>
    [GameTest, TestCase(1070000, "SS SS SS SS SS | SS"), TestCase(1070001, "AP AP AP HE HE HE | AP")]
    public void A_magazine_is_fired_empty_and_then_loaded_as_a_whole(int magazine, string shells)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T70", isPlayer: false, before: tree => tree.Get<T70Tank>().tankBattleData = new() { cpntID = magazine });
        battle.Frames(10);
        tank.turret!.shellType = magazine == 1070001 ? ExplosionObjectType.AP : ExplosionObjectType.SS;
        tank.turret.InitSecondShell(ExplosionObjectType.HE);
        var (shots, last) = (new List<string>(), Time.Now);
        FlyerExplosionObject.onFlyerObjectInit += shell =>
        {
            // `last` starts at the beginning of the firing, so a first shot that came later than 3
            // s would put a bar in front.
            if (Time.Now > last + 3)
                shots.Add("|");
            shots.Add(shell.Object.Name);
            last = Time.Now;
        };
        // Orders anew in each frame, so the gaps come from the gun and not from the test. Six
        // spaces mean seven entries, bar included, and the loop ends with the seventh or after 800
        // frames, 16 s.
        for (var i = 0; i < 800 && shots.Count <= shells.Count(' '); i++, battle.Frames())
            tank.turret.RequestFireAt(new(0, 0.5f, 20));
        Assert.That(string.Join(' ', shots), Is.EqualTo(shells));
    }
}
