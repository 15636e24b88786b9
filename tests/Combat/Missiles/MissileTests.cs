/*
 * Fires missiles in a small battle and checks where they come down, whom they hurt, who may
 * redirect them, and that clients see the same. Tank spawns a target or shooter, and Fire sends a
 * launch command through NetTankShellManager, which puts the missile into
 * FlyerExplosionObject.IShellPool; the tests find it there. Some tests build the missile by hand
 * instead and call InitMissile. MeleeTests uses Tank as well.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Tanks.T1500;
using Tests.Net;

namespace Tests.Combat.Missiles;

public class MissileTests
{
    [GameTest]
    [TestCase(ExplosionObjectType.SBM, 160)]
    [TestCase(ExplosionObjectType.SGM, 160)]
    [TestCase(ExplosionObjectType.HE_AIR_GM, 160)]
    public void A_missile_finds_its_target_on_the_server_and_on_clients(ExplosionObjectType type, int frames)
    {
        using var battle = new TestBattle("Tests/Range");
        var client = battle.Join();
        var (shooter, target) = (Tank(default, team: 1), Tank(new(4, 0, 15), team: 2));
        Fire(type, shooter, target.Object.Position);
        // By now it has left its launcher but not arrived, so the server's place can be compared
        // with the client's.
        battle.Frames(50);
        var missile = FlyerExplosionObject.IShellPool.Single().MyTransform;
        Assert.That((missile.Get<BaseMissile>().ifLuanched, target.hp), Is.EqualTo((true, 3000)));
        client.Do(() => Assert.That(Vector3.Distance(FlyerExplosionObject.IShellPool.Single().MyTransform.Position, missile.Position), Is.LessThan(1)));
        battle.Frames(frames);
        Assert.That((shooter.hp, target.hp, missile.Get<BaseMissile>().IsIdle), Is.EqualTo((3000, 2500, true)).Within(10));
        client.Do(() => Assert.That(FlyerExplosionObject.IShellPool.Single().IsIdle));

        Fire(type, shooter, target.Object.Position);
        battle.Frames(50 + frames);
        // A second missile of the same type takes the idle one from the pool, so there is still
        // one entry, and the target has lost 2 x 500.
        Assert.That((target.hp, FlyerExplosionObject.IShellPool.Count), Is.EqualTo((2000, 1)).Within(20), "it is used again");
    }

    [GameTest]
    public void Who_drives_on_gets_away()
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        var (shooter, target) = (Tank(default, team: 1), Tank(new(0, 0, 15), team: 2));
        // The missile is given the place where the target stands now. He then drives aside at 3.5
        // m/s, and it must come down on that place and not follow him.
        Fire(ExplosionObjectType.SBM, shooter, target.Object.Position);
        for (var i = 0; i < 160; i++)
        {
            target.Object.Position += new Vector3(3.5f * Time.Step, 0, 0);
            battle.Frames();
        }
        Assert.That((FlyerExplosionObject.IShellPool.Single().IsIdle, target.hp), Is.EqualTo((true, 3000)));
    }

    /// <summary>
    /// Sent ahead, to the side, behind and very near, while it always starts off along z, so it has
    /// to turn by up to more than a right angle.
    /// </summary>
    [GameTest]
    [TestCase(0, 12)]
    [TestCase(8, 8)]
    [TestCase(10, 0)]
    [TestCase(3, -8)]
    [TestCase(2, 3)]
    public void A_homing_missile_that_meets_nobody_comes_down_where_it_was_sent(float x, float z)
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        var missile = Template.Make("1ExplosionObjects/4GuidedMissileType/SGM").Get<HomingMissile>();
        // Flies with no target tank about; the ground's top is at 0, where it must burst within
        // 2.5 metres of the point.
        missile.InitMissile(new(0, 0.75f, 0), Vector3.UnitZ * 3, new(x, 0.55f, z));
        battle.Frames(180);
        Assert.That(missile.Exploded);
        Assert.That(Vector3.Distance(missile.Object.Position, new(x, 0, z)), Is.LessThan(2.5f), $"{missile.Object.Position}");
    }

    [GameTest]
    [TestCase(RCMissileControllerType.None, false, false, false)]
    [TestCase(RCMissileControllerType.OnlySelf, true, false, false)]
    [TestCase(RCMissileControllerType.Ally, true, true, false)]
    [TestCase(RCMissileControllerType.All, true, true, true)]
    public void Only_who_may_sends_a_missile_elsewhere(RCMissileControllerType by, bool shooterMay, bool friendMay, bool enemyMay)
    {
        using var battle = new TestBattle("Tests/Range");
        var orders = Place(new("orders") { new RCMissileTriggerManager() }).Get<RCMissileTriggerManager>();
        PlainTank[] tanks = [Tank(new(0, 0, -20), team: 1), Tank(new(5, 0, -20), team: 1), Tank(new(9, 0, -20), team: 2)];
        var missile = Place(new("missile") { new NetObject(), new Body { HasGravity = false, IsProjectile = true }, new HomingMissile { rcControllable = by } }).Get<HomingMissile>();
        missile.InitMissile(default, Vector3.UnitZ, new(0, 0, 50));
        // Who counts as self, ally or enemy is judged from this source, the first tank.
        missile.damageSource = tanks[0].Object;
        bool[] may = [.. tanks.Select(tank =>
        {
            // Taken from the tank's own x, the places differ, so an order carried out for one tank
            // cannot pass for that of the next.
            var place = new Vector3(tank.Object.Position.X, 0, 60);
            // The order is meant for 3 frames ahead: after 2 the target must be unchanged, after 4
            // it must have changed if this tank may give orders.
            orders.SetRCTriggerCommand(place, NetFrame.CurrentFrame + 3, tank);
            battle.Frames(2);
            Assert.That(missile.targetPosition, Is.Not.EqualTo(place), "it is not time yet");
            battle.Frames(2);
            return missile.targetPosition == place;
        })];
        Assert.That(may, Is.EqualTo(new[] { shooterMay, friendMay, enemyMay }));
    }

    [GameTest]
    public void A_missile_that_a_portal_has_put_elsewhere_flies_on_beside_its_way()
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        Fire(ExplosionObjectType.SBM, Tank(default, team: 1), new(0, 0, 20));
        battle.Frames(60);
        var missile = (BallisticMissile)FlyerExplosionObject.IShellPool.Single();
        // Put 7 metres aside in flight, it must keep the rest of its course moved by the same 7,
        // down to the ground at -0.5, and not steer back to x = 0.
        missile.Transport(missile.Object.Position + new Vector3(7, 0, 0));
        battle.Until(() => missile.Exploded);
        Assert.That(Vector3.Distance(missile.Object.Position, new(7, -0.5f, 20)), Is.LessThan(0.5f));
    }

    [GameTest]
    public void One_knows_when_a_ballistic_missile_comes_down()
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -0.6f, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        // The target lies level with the ground's top at -0.1, so the end of the reckoned course
        // and the impact fall together.
        Fire(ExplosionObjectType.SBM, Tank(new(0, 0.2f, 0), team: 1), new(0, -0.1f, 20));
        battle.Frames(20);
        var missile = (BallisticMissile)FlyerExplosionObject.IShellPool.Single();
        var end = Time.Now + missile.SecondsLeft;
        battle.Until(() => missile.Exploded);
        Assert.That(Time.Now, Is.EqualTo(end).Within(0.05f));
    }

    [GameTest]
    public void Ice_cream_slows_enemies_down_and_nobody_else()
    {
        using var battle = new TestBattle("Tests/Range");
        PlainTank[] tanks = [Tank(default, team: 1), Tank(new(2.5f, 0, 0), team: 1), Tank(new(-2.5f, 0, 0), team: 2)];
        var missile = Place(new("missile", at: new(0, 1, 0))
        {
            new NetObject(),
            new Body { IsProjectile = true },
            new IceCreamMissile { damage = { isAreaDamage = true, damage = 10 } },
        }).Get<IceCreamMissile>();
        missile.InitMissile(missile.Object.Position, Vector3.UnitZ, default);
        // The missile is not fired, so it must be told whose it is before it bursts; sides are
        // judged by that.
        missile.damageSource = tanks[0].Object;
        battle.Frames();
        missile.PerformLocalExplosion();
        // All three are equally in reach, yet only the enemy's speed is halved, from 3.5 to 1.75.
        Assert.That(tanks.Select(tank => tank.speed), Is.EqualTo(new[] { 3.5f, 3.5f, 1.75f }));
    }

    [GameTest]
    public void A_ballistic_missile_that_dips_into_water_falls_down()
    {
        using var battle = new TestBattle("Tests/Range");
        // The water fills heights 3 to 9 around z = 8, so the level part of the flight, about 8
        // above the start, has to go through it.
        Place(new("fall", at: new(0, 6, 8), layer: Layer.Water) { new BoxCollider { Size = new(8, 6, 1), IsTrigger = true } });
        Place(new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(80, 1, 80) } });
        Fire(ExplosionObjectType.SBM, Tank(default, team: 1), new(0, 0, 20));
        // Waits until there is exactly one missile and it is still whole; only then can the next
        // line wait for its end.
        battle.Until(() => FlyerExplosionObject.IShellPool is [{ Exploded: false }]);
        battle.Until(() => FlyerExplosionObject.IShellPool[0].Exploded);
        // The target is at 20, so bursting before 18 shows that the water cut the flight short.
        Assert.That(FlyerExplosionObject.IShellPool[0].MyTransform.Position.Z, Is.InRange(8, 18), "it is thrown on from there, and no farther");
    }

    /// <summary>
    /// The beams must be closed after the first number of frames and open after the second, so they
    /// open somewhere in those ten.
    /// </summary>
    [GameTest]
    [TestCase(ExplosionObjectType.L_GM, 45, 55)]
    [TestCase(ExplosionObjectType.L_BM, 35, 45)]
    public void Some_carry_beams_that_open_on_their_way(ExplosionObjectType type, int closed, int open)
    {
        using var battle = new TestBattle("Tests/Range");
        Fire(type, Tank(default, team: 1), new(0, 0, 20));
        battle.Frames(closed);
        var missile = (BaseMissile)FlyerExplosionObject.IShellPool.Single();
        var beams = missile.Object.FindAllBelow<LaserShell>();
        // Not.Empty matters: without beams, the checks on all of them would pass for nothing.
        Assert.That(beams, Is.Not.Empty.And.All.Property("IsOpen").False);
        battle.Frames(open - closed);
        // A beam carries 250, half of the 500 that Fire gives to the missile.
        Assert.That(beams, Has.All.Property("IsOpen").True.And.All.Property("damage").Property("damage").EqualTo(250));
        missile.Detonate();
        Assert.That(beams, Has.All.Property("IsOpen").False);
    }

    [GameTest]
    [TestCase(ExplosionObjectType.SBM)]
    [TestCase(ExplosionObjectType.CLUSTER_BM)]
    [TestCase(ExplosionObjectType.L_BM)]
    [TestCase(ExplosionObjectType.SL)]
    public void The_garage_shows_nothing_but_the_thing_itself(ExplosionObjectType type)
    {
        Assert.That(VTool_Tank.InstantiateShellModel(type)!.FindAllBelow<ModelView>(), Has.Count.EqualTo(1));
    }

    /// <summary>
    /// Team and protection are set before the spawn, so that the tank can be hurt from its first
    /// frame.
    /// </summary>
    internal static PlainTank Tank(Vector3 at, int team)
    {
        var tank = Template.Make("Tests/SolidTank", at).Get<PlainTank>();
        (tank.invincible, tank.controledByPlayer, tank.teamID) = (false, false, team);
        Network.Spawn(tank.Object);
        return tank;
    }

    /// <summary>
    /// Needs a scene with a NetTankShellManager, as its instance is taken for granted. The launch
    /// starts at the shooter's place with his forward direction times 3, and he is the source of
    /// the 500 damage.
    /// </summary>
    internal static void Fire(ExplosionObjectType type, BaseLifeObject shooter, Vector3 target) => NetTankShellManager.instance!.CreateExplosionObject(type,
        Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, shooter.Object.Position, shooter.Object.Forward * 3, target)), shooter.Object, new DamageInfo { damage = 500 });
}

/// <summary>
/// Template.Make finds this by the path in the attribute, so Tank must name the same one. Without
/// gravity the tank stays where it is put, even in tests that lay no ground.
/// </summary>
[Resource("Tests/SolidTank")]
sealed class SolidTankTemplate : Template
{
    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank) { new NetObject(), new Body { HasGravity = false }, new BoxCollider { Size = new(2, 1, 2) }, new PlainTank() };
}
