/*
 * Tests a tank whose missiles can be sent to a new place while they fly. Each test launches them
 * with RequestFireAt, waits until they are on their way, then gives the order through the first
 * skill and follows what Missiles still finds in the scene. Server and driver have separate
 * scenes, so the networked test sets up and measures both, using Do for the driver's.
 */
using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T40Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. The dish needs 0.6 s: 30 frames from when the server has heard of it.</summary>
    [GameTest]
    public void All_its_missiles_turn_to_a_new_place_in_the_same_frame_on_every_peer_and_those_of_others_fly_on()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        Scene.Active.Add(new SceneObject("orders") { new RCMissileTriggerManager() });
        // The server's scene has just got its manager; the driver's needs one of its own.
        driver.Do(static () => Scene.Active.Add(new SceneObject("orders") { new RCMissileTriggerManager() }));
        var (tank, other) = (TankField.Put("T40"), TankField.Put("T40", new(8, 0, 0), team: 2, isPlayer: false));
        Network.SetPlayer(Network.Clients[0], tank.Object);
        // Both tanks fire the same kind of missile, so only who fired it can decide which ones
        // obey.
        other.turret!.shellType = tank.turret!.shellType = ExplosionObjectType.RC_S_GM;
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        tank.turret.RequestFireAt(new(0, 0.8f, 40));
        other.turret.RequestFireAt(new(8, 0.8f, 40));
        battle.Frames(50);
        Assert.That(Flying(tank), Is.EqualTo(2));
        var place = new Vector3(-9, 0.8f, 5);
        driver.Do(() => Own().SkillAt(0)!.Ask(Payload.Of(new Place(place)), NetFrame.CurrentFrame));
        // The cooldown starts on the server when the order arrives, so the 30 frames are counted
        // from here and the delay on the way drops out.
        battle.Until(() => !tank.SkillAt(0)!.Cooldown.FinishedCD);
        var order = NetFrame.CurrentFrame;
        // Index 0 is the server and 1 the driver. Each keeps the first frame in which it saw a
        // missile turned; one that never sees it stays null and fails the check.
        var frames = new int?[2];
        for (var i = 0; i < 40; i++)
        {
            if (Turned(place) > 0)
                frames[0] ??= NetFrame.CurrentFrame;
            driver.Do(() =>
            {
                if (Turned(place) > 0)
                    frames[1] ??= NetFrame.CurrentFrame;
            });
            battle.Frames();
        }
        Assert.That(frames, Is.All.EqualTo(order + 30).Within(1));
        Assert.That((Turned(place), driver.Do(() => Turned(place))), Is.EqualTo((2, 2)), "and not those of the other");
    }

    [GameTest]
    public void What_has_missed_comes_back_and_hits_from_behind()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Scene.Active.Add(new SceneObject("orders") { new RCMissileTriggerManager() });
        var (tank, enemy) = (TankField.Put("T40"), TankField.Put("E1", new(5, 0, 10), team: 2, isPlayer: false));
        battle.Frames(50);
        tank.turret!.RequestFireAt(new(0, 0.8f, 22));
        battle.Frames(75);
        // Max throws on an empty sequence, so this also fails when no missile is left to be called
        // back.
        Assert.That(Missiles().Max(static missile => missile.Object.Position.Z), Is.GreaterThan(10), "it has flown past him");
        tank.SkillAt(0)!.Ask(Payload.Of(new Place(enemy.Center)), NetFrame.CurrentFrame);
        battle.Frames(250);
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
    }

    [GameTest]
    public void A_show_of_its_skill_has_missiles_that_can_be_steered()
    {
        using var battle = new TestBattle("Tests/Game_SHOW_Field");
        var tank = TankField.Put("T40", before: static tank => tank.FindBelow<BaseTurret>()!.shellType = ExplosionObjectType.SGM);
        battle.Frames(5);
        Assert.That(tank.turret!.ShellType, Is.EqualTo(ExplosionObjectType.RC_S_GM));
    }

    /// <summary>
    /// Two tanks of the same type are in the scene, so the driver's is told apart by its team.
    /// </summary>
    static NetTankBody Own() => Scene.FindAll<NetTankBody>().First(static tank => tank.teamID == 1);

    static IEnumerable<HomingMissile> Missiles() => Scene.FindAll<HomingMissile>().Where(static missile => !missile.Exploded);

    static int Flying(NetTankBody tank) => Missiles().Count(missile => missile.damageSource == tank.Object);

    /// <summary>
    /// Compares exactly, so a missile counts only if it has been given this very place.
    /// </summary>
    static int Turned(Vector3 place) => Missiles().Count(missile => missile.targetPosition == place);
}
