/*
 * Tries what the T80 gains and loses by its siege: its hide, its shells, its speed, and what its
 * driver sees. `Begin` gives a battle for one player with the tank at rest, and `Switch` uses the
 * first skill, which leads into siege and, used again, out of it. The last test needs two guests
 * and so builds an online battle of its own. One frame is 20 ms.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Presentation.Cameras;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What its hide and its siege are good for. <see cref="FormTests"/> try how it changes.</summary>
public sealed class T80Tests
{
    /// <summary>Where a hit comes from, to its right and ahead, and what a hit of 100 takes then: usually, and in siege.</summary>
    [GameTest]
    [TestCase(0, 3, 50, 20)]
    [TestCase(-1.9f, 2, 50, 20)]
    [TestCase(2.1f, 2, 80, 50)]
    [TestCase(-3, 0, 80, 50)]
    [TestCase(1.9f, -2, 100, 100)]
    [TestCase(0, -3, 100, 100)]
    public void Its_hide_is_thickest_in_front(float right, float ahead, int usual, int inSiege)
    {
        using var battle = Begin(out var tank);
        // Turned away from the world's axes, so that front and side must be reckoned from the tank
        // itself.
        tank.Object.Rotation = Space.Turn(0, 90);
        // An empty object is enough, for only the place from which the hit comes is asked for. The
        // cases lie close to the borders: (-1.9, 2) is 43.5 degrees off the front and takes 50,
        // (2.1, 2) is 46.4 degrees off and takes 80.
        var shell = Play.Place(new SceneObject("shell", at: tank.Object.PointToWorld(new(right, 0.5f, ahead))));
        Assert.That((Hit(shell), Hit(null)), Is.EqualTo((usual, 100)));
        // The two factors are multiplied: a frontal hit of 100 becomes 50 by the hide and 100
        // again by the injury, which ends with this block.
        using (tank.Injure(2))
            Assert.That((Hit(shell), Hit(null)), Is.EqualTo((2 * usual, 200)), "no hide makes up for what else weakens it");
        // Five frames in all, 0.1 s after the order, when the change has hardly begun.
        Switch(battle, tank, 1);
        Assert.That((Hit(shell), Hit(null)), Is.EqualTo((inSiege, 100)), "from the first moment on");

        int Hit(SceneObject? by) => tank.SerAPI_ApplyDamage(new() { damage = 100, isRealDamage = true, holderTrans = by }, null);
    }

    [GameTest]
    public void In_siege_it_fires_horns_as_good_as_its_skill_and_can_hardly_move()
    {
        using var battle = Begin(out var tank);
        var shots = new List<(ExplosionObjectType Type, float Speed, int Damage)>();
        // The speed is rounded to one decimal because the list is later compared without a
        // tolerance.
        FlyerExplosionObject.onFlyerObjectInit += shell =>
            shots.Add((shell.MyExplosionObjectType, MathF.Round(shell.MyRigidBody!.Velocity.Length(), 1), shell.damage.damage));
        tank.SkillAt(0)!.SetLevel(10);
        var (row, speed) = (TableReader.TankPropertiesTable[(int)TankType.T80], tank.EndSpeed);
        // A number unlike the skill's, so that the list shows whose damage each shell has: 700
        // from the gun, or in siege the table's value plus ten times its gain per level.
        tank.turret!.shellDamage.damage = 700;
        Assert.That(tank.RotateThreshold, Is.EqualTo(20));
        Fire();
        Switch(battle, tank);
        Assert.That((tank.EndSpeed, tank.RotateThreshold), Is.EqualTo((speed * 0.2f, 2)).Within(0.001f));
        Fire();
        Switch(battle, tank);
        Assert.That((tank.EndSpeed, tank.RotateThreshold), Is.EqualTo((speed, 20)).Within(0.001f));
        Fire();
        Assert.That(shots, Is.EqualTo(new[]
        {
            (ExplosionObjectType.SS, 14.4f, 700),
            (ExplosionObjectType.FerdinandeShell, 21.6f, (int)(row.skill1_value + 10 * row.skill1_value_d)),
            (ExplosionObjectType.SS, 14.4f, 700),
        }));

        void Fire()
        {
            tank.turret!.fireCD.FinishCDImmediately();
            tank.turret.RequestFireAt(new(0, 0.84f, 50));
            battle.Frames(10);
        }
    }

    /// <summary>Metres from the wall to who hides there.</summary>
    [GameTest, TestCase(1.6f), TestCase(3), TestCase(5)]
    public void Who_hides_behind_a_wall_is_hit(float behind)
    {
        using var battle = Begin(out var tank);
        // The wall reaches from the ground to 2 m and is 0.4 m thick. The shots are aimed at z =
        // 7, a metre in front of its middle, so the enemy is not aimed at directly.
        Play.Place(new SceneObject("wall", at: new(0, 1, 8)) { new BoxCollider { Size = new(8, 2, 0.4f) } });
        var enemy = TankField.Put("E1", new(0, 0, 8 + behind), team: 2, isPlayer: false);
        battle.Frames(20);
        Fire();
        Assert.That(enemy.hp, Is.EqualTo(enemy.maxHp), "the wall is good enough for shells");
        Switch(battle, tank);
        Fire();
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));

        void Fire()
        {
            tank.turret!.fireCD.FinishCDImmediately();
            tank.turret.RequestFireAt(new(0, 0.84f, 7));
            // 3 s, time enough for the shell to fly and burst before the health is read.
            battle.Frames(150);
        }
    }

    [GameTest]
    public void Only_its_driver_looks_ahead_and_sees_where_he_aims_and_its_death_brings_him_back()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (driver, other) = (battle.Join(), battle.Join());
        var tank = TankField.Put("T80");
        // `Clients[0]` is the guest who joined first, so the order of the two `Join` calls decides
        // who drives.
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        driver.Do(() => Scene.Find<NetTankBody>()!.SkillAt(0)!.Use(default));
        battle.Frames(150);
        // 6 m ahead for the driver; the other guest and the server, whose view is read last, stay
        // at 0.
        Assert.That((driver.Do(View), other.Do(View), View()), Is.EqualTo((6, 0, 0)).Within(0.01f));
        Assert.That((driver.Do(Sees), other.Do(Sees)), Is.EqualTo((true, false)));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(100);
        Assert.That((driver.Do(View), driver.Do(Sees)), Is.EqualTo((0, false)).Within(0.01f));

        // Reads the scene of whichever side calls it, so the same function serves the guests and
        // the server.
        static float View() => Scene.Find<CameraFollowProxy>()!.Object.Position.Z;
        static bool Sees() => Scene.Find<NetTankBody>()!.Object.FindBelow<Line>()!.IsEnabled;
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T80");
        battle.Frames(50);
        return battle;
    }

    /// <summary>
    /// The skill's cooldown is ended first, or a second change soon after the first would be
    /// refused. The usual 134 frames, 2.68 s, see the change through; a small `frames` looks at the
    /// tank while it still changes.
    /// </summary>
    static void Switch(TestBattle battle, NetTankBody tank, int frames = 130)
    {
        tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
        tank.SkillAt(0)!.Use(default);
        battle.Frames(frames + 4);
    }
}
