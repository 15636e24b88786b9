/*
 * Checks what is particular to single guns: the charge of the rail gun, the spread of a fan,
 * missiles that need a tank to stand still or level, the aim of the computer, and launches that
 * must be alike on all peers. Most tests call Put, which notes each launched shell in shots and
 * places the tank, and then Fire, which gives the order and lets the battle run on. Others listen
 * to launches or explosions themselves. Both helpers need a running battle, so each test creates
 * that first.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Tanks.E101;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>What is special about some guns.</summary>
public sealed class GunTests
{
    /// <summary>
    /// Filled by the handler that Put adds, in the order of the launches.
    /// </summary>
    readonly List<FlyerExplosionObject> shots = [];

    [GameTest, TestCase(0, 12.1f, 0.51f, 0), TestCase(0.6f, 16.1f, 0.76f, 0), TestCase(1.3f, 22, 1, 33)]
    public void The_longer_a_rail_gun_waits_the_faster_and_harder_it_fires(float seconds, float speed, float damage, int ap)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Put("E101");
        // This first shot only empties the gun, so that the wait below is counted from a known
        // moment, the end of its reload.
        tank.turret!.RequestFireAt(new(0, 0.5f, 20));
        while (!tank.turret.fireCD.FinishedCD)
            battle.Frames();
        // Extra time for the charge: 0.6 s are about 30 frames, 1.3 s about 65.
        battle.Frames((int)(seconds / Time.Step));
        // Drops the first shot, so that shots[0] is the one fired after the wait.
        shots.Clear();
        Fire(battle, tank, new(0, 0.5f, 20), frames: 2);
        Assert.That(shots[0].MyRigidBody!.Velocity.Length(), Is.EqualTo(speed).Within(0.3f));
        Assert.That(shots[0].ShellDamage.damage, Is.EqualTo(tank.turret.shellDamage.damage * damage).Within(20));
        Assert.That(shots[0].ShellDamage.ap, Is.EqualTo(ap));
    }

    /// <summary>It allows for the way that its enemy drives meanwhile.</summary>
    [GameTest, TestCase("E1"), TestCase("E3"), TestCase("E5"), TestCase("E7"), TestCase("T30"), TestCase("T31"), TestCase("T40"), TestCase("T60"), TestCase("T70"), TestCase("T1500")]
    public void The_computer_sees_its_enemy_and_knows_when_a_shot_is_there(string type)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = (TankField.Put(type, isPlayer: false), TankField.Put("E1", new(0, 0, 16), team: 2, isPlayer: false));
        battle.Frames(50);
        Assert.That(tank.turret!.IfTargetInViewField(enemy));
        // 5 m short of the enemy and close to the ground, so that the shell bursts there and its
        // flight can be timed.
        var place = new Vector3(0, 0.1f, 11);
        // Worked out before the order is given, as the time is counted from there.
        var (due, bursts) = (Time.Now + tank.turret.SecondsTo(place), new List<double>());
        CommandAbleExplosionObject.onCommandableObjectExplod += _ => bursts.Add(Time.Now);
        tank.AIRequestFireAt(place);
        battle.Until(() => bursts.Count > 0);
        Assert.That(bursts[0], Is.EqualTo(due).Within(0.35));
    }

    [GameTest]
    public void The_wreck_of_a_rail_gun_does_not_charge()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Put("E101");
        var gun = (E101Turret)tank.turret!;
        Fire(battle, tank, new(0, 0.5f, 20), frames: 10);
        tank.SerApplyDead(DeadType.DamageDead);
        // 3 s, enough for the reload to end. In a living tank the charge would follow; here it
        // must stay at 0, and silent.
        battle.Frames(150);
        Assert.That((gun.fireCD.FinishedCD, gun.railgunChargingCD.CDPercent, gun.chargeSound.IsPlaying), Is.EqualTo((true, 0f, false)));
    }

    [GameTest]
    public void A_fan_goes_left_ahead_and_right()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var ways = new List<float>();
        // The tank looks along Z, so the X of a shell's direction tells its side: negative is
        // left. 0.1 is an angle of about 6 degrees.
        FlyerExplosionObject.onFlyerObjectInit += shell => ways.Add(shell.Object.Forward.X);
        Fire(battle, Put("E8"), new(0, 0.5f, 15), frames: 60);
        Assert.That(ways, Is.EqualTo(new[] { -0.1f, 0, 0.1f }).Within(0.02f));
    }

    [GameTest]
    public void Who_fires_missiles_from_the_hull_stands_still_for_a_second()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Put("E7");
        // Looks 2 frames before the second of 50 frames is over, and again 2 frames after it.
        Fire(battle, tank, new(0, 0.5f, 15), frames: 48);
        Assert.That(tank.canMove, Is.False);
        battle.Frames(4);
        Assert.That(tank.canMove);
    }

    /// <summary>Beams do not fly, nor do fists, and the T50 has no gun that looks about.</summary>
    static IEnumerable<string> Launchers => TankField.Types.Except(["E4", "T2", "T3", "T4", "T50", "KongFuTank"]);

    [GameTest, TestCaseSource(nameof(Launchers))]
    public void All_that_a_tank_fires_is_the_same_on_every_peer(string type)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        battle.Net.Delay = 3;
        var (driver, watcher) = (battle.Join(), battle.Join());
        var tank = TankField.Put(type);
        // The driver joined before the watcher, so his is the last entry but one.
        Network.SetPlayer(Network.Clients[^2], tank.Object);
        battle.Frames(10);
        foreach (var peer in new[] { driver, watcher })
            peer.Do(NoteLaunches);
        // The server notes its launches too; its list is the one with which both others are
        // compared.
        NoteLaunches();
        driver.Do(() => Scene.Find<NetTankBody>()!.turret!.RequestFireAt(new(1, 0.5f, 12)));
        battle.Frames(80);
        var seen = Probe.Read();
        // Without this, three empty lists would pass as equal.
        Assert.That(seen, Is.Not.Empty);
        Assert.That((driver.Do(Probe.Read), watcher.Do(Probe.Read)), Is.EqualTo((seen, seen)));

        static void NoteLaunches()
        {
            Probe.Read();
            // Two decimals hide tiny differences in speed, while another direction, name or order
            // still shows.
            FlyerExplosionObject.onFlyerObjectInit += shell => Probe.Write($"{shell.Object.Name} {shell.MyRigidBody!.Velocity:0.00}");
        }
    }

    [GameTest, TestCase(20, 1), TestCase(30, 0)]
    public void A_launcher_that_leans_too_much_fires_nothing(float lean, int missiles)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Put("E3");
        // Keeps physics from tipping the tank back, so that it holds the lean it is given.
        tank.RigidBody!.IsKinematic = true;
        tank.Object.Rotation = Space.Turn(lean, 0);
        battle.Frames(40); // until its springs have followed
        Fire(battle, tank, new(0, 0.5f, 15), frames: 40);
        Assert.That(shots, Has.Count.EqualTo(missiles));
    }

    /// <summary>
    /// Adds its handler before the tank is there, so no launch is missed. The 5 frames let the tank
    /// settle before a test gives orders.
    /// </summary>
    NetTankBody Put(string type)
    {
        FlyerExplosionObject.onFlyerObjectInit += shots.Add;
        var tank = TankField.Put(type);
        Frames(5);
        return tank;
    }

    /// <summary>
    /// Only asks for the shot. A launch may come some frames later, so the caller chooses enough
    /// frames for what it wants to see.
    /// </summary>
    static void Fire(TestBattle battle, NetTankBody tank, Vector3 target, int frames)
    {
        tank.turret!.RequestFireAt(target);
        battle.Frames(frames);
    }
}
