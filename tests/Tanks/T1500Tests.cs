/*
 * Tests of the T1500 run on a simulated battlefield whose time passes only when a test asks for
 * frames. The first goes the whole way from a client's click to a slowed enemy over a lossy net;
 * the others order a computer's tank directly on the server. Each attaches its handler to the
 * launch event before the launches it wants to count, then waits with Until for a state or with
 * Frames for a fixed time. Expected times are in seconds, with 50 frames to the second.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Tanks.Kit;
using Game.Tanks.T1500;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T1500Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void It_stands_still_until_its_cone_is_off_and_whom_that_hits_crawls()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        // The camera hangs 12 m above the enemy's place and looks straight down, so that the
        // middle of the screen, where the skill is used below, lies on the enemy.
        driver.Do(static () => Scene.Active.Add(new SceneObject("camera", at: new(0, 12, 8), turn: new(90, 0, 0)) { new Camera() }));
        var (tank, enemy) = (TankField.Put("T1500"), TankField.Put("E1", new(0, 0, 8), team: 2, isPlayer: false));
        Network.SetPlayer(Network.Clients[0], tank.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(50);
        var (speed, hp, launches) = (enemy.speed, enemy.hp, new List<(ExplosionObjectType Type, double Time)>());
        FlyerExplosionObject.onFlyerObjectInit += shell => launches.Add((shell.MyExplosionObjectType, Time.Now));
        driver.Do(static () => Scene.Find<NetTankBody>()!.SkillAt(0)!.Use(Screen.Size / 2));
        // The click needs some frames to reach the server, so the clock starts only when the
        // server's tank is held fast, not at the click.
        battle.Until(() => !tank.canMove);
        var start = Time.Now;
        battle.Until(() => tank.canMove);
        Assert.That(Time.Now - start, Is.EqualTo(1.1).Within(0.05));
        Assert.That(launches.Select(static launch => launch.Type), Is.EqualTo(new[] { ExplosionObjectType.IceCreamMissile }));
        Assert.That(launches[0].Time - start, Is.EqualTo(0.6).Within(0.05));
        battle.Until(() => enemy.hp < hp);
        battle.Frames(5);
        Assert.That(enemy.speed, Is.EqualTo(speed / 2).Within(0.01f));
        // The last of the three joins only now, long after the hit, so it can know of the cover
        // only from the state it is given on joining.
        Assert.That((IsCovered(), driver.Do(IsCovered), battle.Join().Do(IsCovered)), Is.EqualTo((true, true, true)), "one sees why, whenever one comes");
        enemy.SerApplyDead(DeadType.DamageDead);
        battle.Frames(20);
        Assert.That((IsCovered(), driver.Do(IsCovered)), Is.EqualTo((false, false)));

        static bool IsCovered() => Scene.Find<Smear>() != null;
    }

    [GameTest]
    public void A_computers_fires_only_cones_as_strong_as_its_level_says_and_one_in_6_seconds()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T1500", isPlayer: false);
        battle.Frames(10);
        // An odd number that no default is likely to have: finding it in the cone shows that the
        // strength is taken from the turret.
        tank.turret!.shellDamage.damage = 123;
        var shots = new List<(ExplosionObjectType, int)>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add((shell.MyExplosionObjectType, shell.damage.damage));
        // 550 frames are 11 seconds. With one cone at the start and one 6 seconds later, the third
        // would be due only after 12, so exactly two are expected.
        for (var i = 0; i < 550; i++, battle.Frames())
            if (tank.AIFinishCD())
                tank.AIRequestFireAt(new(0, 0, 12));
        Assert.That(shots, Is.EqualTo(Enumerable.Repeat((ExplosionObjectType.IceCreamMissile, 123), 2)));
    }

    [GameTest]
    public void A_computer_throws_its_cones_over_walls()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Ai.Arena.Build(string.Join('/', Enumerable.Repeat("............", 12)));
        // The wall reaches from the ground to a height of 2 m and stands between the computer at z
        // = -5 and the player at z = 4, so a flat shot would end in it.
        Play.Place(new SceneObject("wall", at: new(0, 1, 0)) { new BoxCollider { Size = new(12, 2, 1) } });
        var player = TankField.Put("E1", new(0, 0, 4));
        Ai.Arena.Drive(BTAILevel.Simple, new(0, 0, -5), TankType.T1500);
        battle.Until(() => player.hp < player.maxHp);
    }

    /// <summary>Who stands there, whether the cone's owner is still there when it arrives, and whether it slows him down.</summary>
    [GameTest, TestCase("E1", 2, false, true), TestCase("E1", 1, false, false), TestCase("E1", 1, true, false), TestCase("T200", 2, true, false)]
    public void Its_cone_slows_down_enemies_but_no_friend_and_nobody_to_whom_nothing_bad_sticks(string type, int team, bool stays, bool isSlow)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, other) = (TankField.Put("T1500", isPlayer: false), TankField.Put(type, new(0, 0, 12), team, isPlayer: false));
        battle.Frames(10);
        var speed = other.speed;
        tank.AIRequestFireAt(new(0, 0, 12));
        battle.Until(static () => Scene.Find<IceCreamMissile>() is { ifLuanched: true });
        // The owner goes only after the launch, while the cone is in the air, so the cone must
        // tell friend from enemy without him.
        if (!stays)
            tank.Object.Destroy();
        battle.Until(static () => Scene.Find<IceCreamMissile>() is { Exploded: true });
        battle.Frames(5);
        Assert.That(other.speed / speed, Is.EqualTo(isSlow ? 0.5f : 1).Within(0.01f));
        Assert.That((other.Object.FindBelow<Smear>() != null, other.hp < other.maxHp), Is.EqualTo((isSlow, team == 2)), "nobody else is covered");
    }

    /// <summary>After so many frames of its skill.</summary>
    [GameTest, TestCase(10), TestCase(45)]
    public void Its_death_ends_its_launch(int frames)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T1500", isPlayer: false);
        battle.Frames(10);
        tank.AIRequestFireAt(new(0, 0, 12));
        // By the times of the first test the cone leaves after 0.6 s and the tank is free after
        // 1.1 s. 10 frames (0.2 s) are before the launch, 45 (0.9 s) between the two.
        battle.Frames(frames);
        Assert.That(tank.canMove, Is.False);
        var launches = 0;
        // Attached only now, so a cone already launched in the 45 frame case is not counted.
        FlyerExplosionObject.onFlyerObjectInit += _ => launches++;
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(60);
        Assert.That((tank.canMove, launches), Is.EqualTo((true, 0)));
    }
}
