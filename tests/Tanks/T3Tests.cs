/*
 * Tests a tank that throws a mirror with its first skill and burns enemies by bouncing its two
 * beams off it. Begin builds a battle and lets the tank settle; Order sends the throw, and the
 * turret gets its target only after Standing frames, when the mirror is up. Tests step time
 * themselves with Frames and Until, at 50 frames to the second. The networked test joins a peer
 * and runs code in that peer's own scene through Do, so that both sides can be compared.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.FlyOuts;
using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Combat.Skills;
using Game.Tanks.T3;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T3Tests
{
    /// <summary>Frames from the order until the mirror stands.</summary>
    const int Standing = 56;

    /// <summary>The enemy stands round the corner: to the right, behind a wall along the way.</summary>
    [GameTest, TestCase(false), TestCase(true)]
    public void Who_feels_safe_behind_a_wall_is_burnt_by_way_of_the_mirror(bool hasMirror)
    {
        using var battle = Begin(out var tank);
        // The wall covers x 1.25 to 1.75 and z -1 to 9. The straight line to the enemy crosses x
        // 1.5 at z 2.45 and is blocked, while the line from the mirror at z 10 passes beyond the
        // wall's end.
        Scene.Active.Add(new SceneObject("wall", at: new(1.5f, 1.5f, 4)) { new BoxCollider { Size = new(0.5f, 3, 10) } });
        var enemy = TankField.Put("E100", new(6, 0, 9.8f), team: 2, isPlayer: false);
        battle.Frames(20);
        if (hasMirror)
            Order(tank, new(0, 0, 10));
        battle.Frames(Standing);
        tank.turret!.RequestFireAt(new(0.3f, 0.86f, 10)); // to the right of its middle
        battle.Frames(100);
        Assert.That(enemy.hp < enemy.maxHp, Is.EqualTo(hasMirror));
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    [GameTest]
    public void Both_beams_leave_the_mirror_side_by_side()
    {
        Screen.Size = Screen.UsualSize;
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 6));
        battle.Frames(Standing);
        tank.turret!.RequestFireAt(new(0.3f, 0.86f, 6));
        battle.Frames(10);
        // Way[1] is the second leg of each beam, from the mirror onwards. Only its direction
        // counts, so both legs are brought to length one before the angle is taken.
        var ways = ((LaserTurret)tank.turret).Lasers.Select(static beam => beam.Look.Way[1]).Select(static way => (way.To - way.From).Normalised()).ToArray();
        Assert.That(Space.Angle(ways[0], ways[1]), Is.LessThan(10));
    }

    /// <summary>Metres beside the mirror at which it fires, and the share of its speed that is left to it.</summary>
    [GameTest, TestCase(2, 0.1f), TestCase(3, 1)]
    public void It_creeps_while_it_burns_by_way_of_the_mirror(float aside, float speed)
    {
        using var battle = Begin(out var tank);
        Order(tank, new(0, 0, 8));
        battle.Frames(Standing);
        Assert.That(tank.EndSpeed, Is.EqualTo(tank.speed));
        tank.turret!.RequestFireAt(new(aside, 0, 8));
        battle.Frames(10);
        Assert.That(tank.EndSpeed, Is.EqualTo(tank.speed * speed).Within(0.001f));
        // The gun has just fired, so this request must change nothing: at 2 m aside the tank keeps
        // creeping, and at 3 m it must not start to, though it now aims at the mirror itself.
        tank.turret.RequestFireAt(new(0, 0, 8)); // there is no shot in it
        battle.Frames(5);
        Assert.That(tank.EndSpeed, Is.EqualTo(tank.speed * speed).Within(0.001f));
        battle.Frames(160);
        Assert.That(tank.EndSpeed, Is.EqualTo(tank.speed));
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void The_mast_stands_for_seven_seconds_on_every_peer_and_comes_home()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var driver = battle.Join();
        var tank = TankField.Put("T3");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        driver.Do(static () => Order(Scene.Find<T3Tank>()!, new(2, 0, 7)));
        battle.Until(() => Pillar(tank).Mirror.IsActive);
        // Taken on the server in the frame its mirror becomes active, so the seven seconds hold no
        // network delay.
        var start = Time.Now;
        battle.Frames(10);
        Assert.That(driver.Do(static () => (Own().flyOutObject.Object.Position, Own().Mirror.IsActive)), Is.EqualTo((new Vector3(2, 0, 7), true)));
        battle.Until(() => !Pillar(tank).Mirror.IsActive);
        Assert.That(Time.Now - start, Is.EqualTo(7).Within(0.05));
        battle.Frames(80);
        Assert.That((Pillar(tank).CtrlState, driver.Do(static () => Own().CtrlState)), Is.EqualTo((TankFlyOutCtrl.State.Idle, TankFlyOutCtrl.State.Idle)));

        // Looks the tank up in the scene of whichever peer runs it, because the server's object is
        // not the driver's.
        static T3ReflectPillarCtrl Own() => Pillar(Scene.Find<T3Tank>()!);
    }

    [GameTest, TestCase(150, false), TestCase(1e25f, true)]
    public void It_throws_no_mirror_to_where_no_beam_reaches(float ahead, bool isKept)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var skill = TankField.Put("T3").SkillAt(0)!;
        battle.Frames(5);
        // An order 150 m ahead is accepted and leaves the skill cooling down after 100 frames. One
        // at 1e25, whose square no longer fits in a float, is refused and leaves the skill ready.
        skill.Ask(Payload.Of(new Place(new(0, 0, ahead))), NetFrame.TurretDelayedFrame);
        battle.Frames(100);
        Assert.That(skill.Cooldown.FinishedCD, Is.EqualTo(isKept));
    }

    [GameTest]
    public void Its_death_takes_the_mirror_along()
    {
        using var battle = Begin(out var tank);
        // Held from before the death, so that this very object can be asked afterwards whether it
        // is destroyed.
        var mast = Pillar(tank).flyOutObject.Object;
        Order(tank, new(0, 0, 8));
        battle.Frames(Standing);
        tank.turret!.RequestFireAt(new(0, 0, 8));
        battle.Frames(5);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(3);
        Assert.That((mast.IsDestroyed, tank.Form), Is.EqualTo((true, TankForm.Usual)));
    }

    static TestBattle Begin(out NetTankBody tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("T3");
        battle.Frames(50);
        return battle;
    }

    static void Order(NetTankBody tank, Vector3 at) => tank.SkillAt(0)!.Ask(Payload.Of(new Place(at)), NetFrame.TurretDelayedFrame);

    static T3ReflectPillarCtrl Pillar(NetTankBody tank) => ((MirrorThrow)tank.SkillAt(0)!).Pillar;
}
