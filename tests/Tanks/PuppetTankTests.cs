/*
 * Plays out the two skills of the puppet tank by frames: skill 0 throws a puppet that hangs
 * strings on an enemy, and skill 1 launches two missiles. Many tests start with Begin, which sets
 * up the field and both tanks, and with Take, which throws and waits until the strings are there.
 * They then give orders, let frames pass, and read the outcome through Strings and Puppet. A frame
 * is 20 ms, so the counts of frames decide which moment of the flight or of the six seconds is
 * looked at. What runs inside Do looks at the scene of that peer, not of the host.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;
using Game.Tanks.PuppetTank;
using Tests.Net;
using State = Game.Tanks.PuppetTank.PuppetTankPuppetController.State;

namespace Tests.Tanks;

/// <summary>Whom the Puppeteer gets onto its strings, what he does there, and what sets him free; and how its missiles follow it.</summary>
public sealed class PuppetTankTests
{
    /// <summary>Metres beside the way of the puppet.</summary>
    [GameTest, TestCase(2.4f, false, true), TestCase(2.6f, false, false), TestCase(1, true, false)]
    public void Its_puppet_takes_whom_it_comes_near_but_nobody_who_is_invincible(float aside, bool isInvincible, bool takes)
    {
        using var battle = Begin(out var tank, out var enemy, at: new(aside, 0, 9));
        enemy.invincible = isInvincible;
        Throw(tank, Vector3.UnitZ);
        // At 75 frames, 1.5 s, the outcome is open to see: the puppet is still with whom it took,
        // or already on its way back with nobody.
        battle.Frames(75);
        Assert.That((Strings(enemy) != null, Puppet(tank).CtrlState), Is.EqualTo((takes, takes ? State.OnTarget : State.FlyBack)));
        // Whoever was taken hangs for six seconds, 300 frames, so 380 leave 80 for letting go and
        // flying home. A puppet that took nobody is already flying back and needs only 70.
        battle.Frames(takes ? 380 : 70);
        Assert.That((Strings(enemy), Puppet(tank).CtrlState, Puppet(tank).Object.IsIn(tank.Object)), Is.EqualTo(((PuppetStrings?)null, State.Idle, true)));
    }

    /// <summary>60 ms on the way, and every twentieth packet lost. He is a player, who tries to drive elsewhere all the time.</summary>
    [GameTest]
    public void A_player_on_its_strings_drives_as_it_does_on_all_peers_and_after_six_seconds_as_he_likes()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (victim, guest) = (battle.Join(), battle.Join());
        var (tank, enemy) = (TankField.Put("PuppetTank"), TankField.Put("E1", new(0, 0, 7), team: 2));
        // Clients[0] is the first who joined, the victim, so his peer is the one that drives the
        // enemy.
        Network.SetPlayer(Network.Clients[0], enemy.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        Throw(tank, Vector3.UnitZ);
        battle.Until(() => Strings(enemy) != null);
        var start = Time.Now;
        battle.Frames(20);
        var before = enemy.Object.Position;
        // 20 + 150 + 20 frames are 3.8 s, so the strings still hold when the peers are compared
        // below.
        Drive(150);
        // The master drives along X and the victim along Z at the same time. Far in X and hardly
        // at all in Z means that only the master's orders counted.
        Assert.That((enemy.Object.Position - before).X, Is.GreaterThan(8));
        Assert.That(Math.Abs(enemy.Object.Position.Z - before.Z), Is.LessThan(0.5f));
        battle.Frames(20);
        foreach (var peer in new[] { victim, guest })
            Assert.That((Vector3.Distance(peer.Do(static () => Enemy().Object.Position), enemy.Object.Position) < 0.1f, peer.Do(static () => Strings(Enemy()) != null)), Is.EqualTo((true, true)));
        // Asked on the victim's own peer, because that is where his stick would be read: it must
        // sleep there, and his gun must be locked.
        Assert.That(victim.Do(static () => (Enemy().Object.Get<JoyStickController>().IsAwake, Enemy().turret!.fireCD.Enable)), Is.EqualTo((false, false)));

        battle.Until(() => Strings(enemy) == null);
        Assert.That(Time.Now - start, Is.EqualTo(6).Within(0.1));
        battle.Frames(20);
        before = enemy.Object.Position;
        Drive(100);
        Assert.That((enemy.Object.Position - before).Z, Is.GreaterThan(5), "he drives himself again");
        Assert.That(victim.Do(static () => (Enemy().Object.Get<JoyStickController>().IsAwake, Enemy().turret!.fireCD.Enable, Strings(Enemy()) == null)), Is.EqualTo((true, true, true)));

        // Gives both orders before each frame, so that neither has a head start. The same orders
        // are used while he hangs and after, and only the strings make the difference.
        void Drive(int steps)
        {
            for (var i = 0; i < steps; i++, battle.Frames())
            {
                tank.ApplyMoveTowards(Vector2.UnitX, 1);
                victim.Do(static () => Enemy().ApplyMoveTowards(Vector2.UnitY, 1));
            }
        }
    }

    /// <summary>He fires when it does, and as far beside himself as it aims beside itself. His own hits do not free him.</summary>
    [GameTest]
    public void Who_hangs_on_its_strings_shoots_his_friends()
    {
        using var battle = Begin(out var tank, out var enemy);
        var friend = TankField.Put("E1", new(8, 0, 7), team: 2, isPlayer: false);
        Take(battle, tank, enemy);
        enemy.turret!.RequestFireAt(friend.Center);
        battle.Frames(60);
        Assert.That(friend.hp, Is.EqualTo(friend.maxHp), "he does not fire by himself");
        // Moves the aim by the way from the enemy to the tank, since he copies the offset and not
        // the point. With the tank at (0, 0, 0), him at (0, 0, 7) and the friend at (8, 0, 7), the
        // tank must aim 8 m to its own side, at z = 0.
        tank.turret!.RequestFireAt(friend.Center - enemy.Object.Position + tank.Object.Position);
        battle.Frames(60);
        Assert.That((friend.hp < friend.maxHp, tank.hp == tank.maxHp, Strings(enemy) != null), Is.EqualTo((true, true, true)));
        ((PuppetTank)tank).PuppetTarget = null;
        battle.Frames(100);
        var before = friend.hp;
        enemy.turret.RequestFireAt(friend.Center);
        battle.Frames(60);
        Assert.That(friend.hp, Is.EqualTo(before), "they are friends again");
    }

    /// <summary>
    /// The shooter is of team 1 or of team 2, the victim's own. Both must do damage, as the result
    /// above 0 shows, so what differs is whether the strings break and not whether the hit counts.
    /// </summary>
    [GameTest, TestCase(1, true), TestCase(2, false)]
    public void A_hit_sets_him_free_unless_it_comes_from_his_own_side(int team, bool frees)
    {
        using var battle = Begin(out var tank, out var enemy);
        var other = TankField.Put("E1", new(-8, 0, 0), team, isPlayer: false);
        Take(battle, tank, enemy);
        Assert.That(enemy.SerAPI_ApplyDamage(new() { damage = 100 }, other.Object), Is.GreaterThan(0));
        battle.Frames(3);
        // While he hangs, forceIndieObject is set and his gun is locked. Both must change back
        // together with the strings.
        Assert.That((Strings(enemy) == null, enemy.forceIndieObject, enemy.turret!.fireCD.Enable), Is.EqualTo((frees, !frees, frees)));
    }

    /// <summary>Whoever goes, and however: nothing that has been taken from the other stays taken.</summary>
    [GameTest, Combinatorial]
    public void It_ends_with_either_of_them([Values] bool isMaster, [Values] bool dies)
    {
        using var battle = Begin(out var tank, out var enemy);
        Take(battle, tank, enemy);
        // The one who goes and the one who stays: the checks below look at the one left, whichever
        // role he had.
        var (gone, left) = isMaster ? (tank, enemy) : (enemy, tank);
        if (dies)
            gone.SerApplyDead(DeadType.DamageDead);
        else
            gone.Object.Destroy();
        battle.Frames(100);
        Assert.That((left.forceIndieObject, left.turret!.fireCD.Enable, Strings(left) == null), Is.EqualTo((false, true, true)));
        // If the victim goes, the puppet must be home and its skill ready to be used again. If the
        // master goes, there is no skill left to ask, so the scene is searched for a rope that is
        // still active.
        if (!isMaster)
            Assert.That((Puppet(tank).CtrlState, Puppet(tank).Object.IsIn(tank.Object), tank.SkillAt(0)!.Cooldown.Enable), Is.EqualTo((State.Idle, true, true)));
        else
            Assert.That(Scene.FindAll<PuppetRope>().Any(static rope => rope.Object.IsActive), Is.False, "no puppet is left without its tank");
    }

    /// <summary>Its flight home must not free him from the other one.</summary>
    [GameTest]
    public void Nobody_hangs_on_two_puppets()
    {
        using var battle = Begin(out var tank, out var enemy);
        var second = TankField.Put("PuppetTank", new(3, 0, 0), isPlayer: false);
        battle.Frames(10);
        Take(battle, tank, enemy);
        Throw(second, Vector3.UnitZ);
        // 140 frames are 2.8 s: enough for the second puppet to be home and idle, and too few for
        // the first strings to run out by themselves.
        battle.Frames(140);
        Assert.That((Puppet(second).CtrlState, Strings(enemy)?.Master, enemy.forceIndieObject), Is.EqualTo((State.Idle, tank, true)));
    }

    [GameTest]
    public void Who_joins_later_sees_him_on_its_strings()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (tank, enemy) = (TankField.Put("PuppetTank"), TankField.Put("E1", new(0, 0, 7), team: 2, isPlayer: false));
        battle.Frames(20);
        Take(battle, tank, enemy);
        // He joins only after the throw, so he has not seen it happen and must learn of the
        // strings from what he is told on joining.
        var guest = battle.Join();
        battle.Frames(40);
        Assert.That(guest.Do(static () => Strings(Enemy())?.Master is PuppetTank));
        battle.Until(() => Strings(enemy) == null);
        battle.Frames(80);
        Assert.That(guest.Do(static () => (Strings(Enemy()) == null, Puppet(Scene.Find<PuppetTank>()!).CtrlState)), Is.EqualTo((true, State.Idle)));
    }

    /// <summary>Its tank drives to the right of their way, or stands. 60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest, TestCase(false, 0), TestCase(true, 29)]
    public void Its_missiles_turn_to_where_it_drives(bool drives, float degreesPerSecond)
    {
        using var battle = TankField.Begin("PuppetTank", out var guest, out var tank);
        tank.SkillAt(1)!.Ask(Payload.Of(new Place(new(0, 1, 60))), NetFrame.CurrentFrame);
        battle.Until(static () => Missiles().Length == 2);
        battle.Frames(30);
        // One step of driving before the first course is taken, so that the turn is measured with
        // the tank already under orders.
        Drive();
        var (before, time) = (Course(), Time.Now);
        for (var i = 0; i < 40; i++)
            Drive();
        // 40 frames are 0.8 s, so at 29 degrees a second the course should turn by about 23
        // degrees.
        var turn = Space.Angle(before, Course(), Vector3.UnitY) / (float)(Time.Now - time);
        Assert.That(turn, Is.EqualTo(degreesPerSecond).Within(drives ? 3 : 0.1f));
        battle.Frames(3);
        var places = Missiles();
        var seen = guest.Do(Missiles);
        Assert.That(seen.Zip(places, Vector3.Distance), Is.All.LessThan(0.5f), "all see them there");

        void Drive()
        {
            // Right of the present course, not of the first one: the order turns along with the
            // missiles, and they keep turning.
            if (drives)
                tank.ApplyMoveTowards(Right(Course()), 1);
            battle.Frames();
        }

        // A course along +Z, (0, 0, 1), gives (1, 0), which is +X; the second number of the result
        // stands for Z.
        static Vector2 Right(Vector3 way) => new Vector2(way.Z, -way.X).Normalised();
        // Height is taken out, so that climbing or sinking does not count as a turn. It throws if
        // no missile is in the air any more.
        static Vector3 Course() => Scene.FindAll<PuppetMissile>().First(static missile => !missile.Exploded).MyRigidBody!.Velocity with { Y = 0 };
        // Ordered by network id, so that Zip pairs the same missile on the host and on the guest.
        static Vector3[] Missiles() => [.. from missile in Scene.FindAll<PuppetMissile>() where !missile.Exploded orderby missile.Net.Id select missile.Object.Position];
    }

    [GameTest]
    public void Both_missiles_hit_whom_its_driver_points_at()
    {
        using var battle = Begin(out var tank, out var enemy, at: new(6, 0, 8));
        var hits = 0;
        enemy.onGotDamageInfo += _ => hits++;
        tank.SkillAt(1)!.Ask(Payload.Of(new Place(enemy.Center)), NetFrame.CurrentFrame);
        battle.Frames(25);
        // The driver is held still while he guides them, and must be let go again by the end.
        Assert.That(tank.canMove, Is.False);
        battle.Frames(300);
        Assert.That((hits, tank.hp, tank.canMove), Is.EqualTo((2, tank.maxHp, true)));
    }

    /// <summary>
    /// The enemy stands 7 m ahead unless told otherwise, in the way of a throw along Z. The caller
    /// has to dispose the battle.
    /// </summary>
    static TestBattle Begin(out NetTankBody tank, out NetTankBody enemy, Vector3? at = null)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        tank = TankField.Put("PuppetTank");
        enemy = TankField.Put("E1", at ?? new(0, 0, 7), team: 2, isPlayer: false);
        battle.Frames(50);
        return battle;
    }

    static void Take(TestBattle battle, NetTankBody tank, NetTankBody enemy)
    {
        Throw(tank, Vector3.UnitZ);
        battle.Until(() => Strings(enemy) != null);
        battle.Frames(5);
    }

    /// <summary>
    /// Asks the skill directly, with a direction instead of a point on the screen, so no camera is
    /// needed.
    /// </summary>
    static void Throw(NetTankBody tank, Vector3 way) => tank.SkillAt(0)!.Ask(Payload.Of(new Toss(way)), NetFrame.CurrentFrame);

    /// <summary>
    /// A destroyed tank has no strings; this is answered before its object is touched.
    /// </summary>
    static PuppetStrings? Strings(NetTankBody tank) => tank.IsDestroyed ? null : tank.Object.Find<PuppetStrings>();

    static PuppetTankPuppetController Puppet(NetTankBody tank) => ((PuppetThrow)tank.SkillAt(0)!).Puppet;

    /// <summary>
    /// Found by team in the scene of whoever calls, so that the same static lambda works on each
    /// peer. It needs a tank of team 2 there.
    /// </summary>
    static NetTankBody Enemy() => Scene.FindAll<NetTankBody>().First(static tank => tank.teamID == 2);
}
