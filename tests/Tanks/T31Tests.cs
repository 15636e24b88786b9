/*
 * Checks the glass globe of the T31, which its first skill sends from the tank to a place on the
 * field, and the missile its gun fires. Protect orders the globe and waits until it stands open,
 * while tests that look at its swelling or its way home call Order and count the frames
 * themselves. Shells are followed through a static event and a static pool, and positions or
 * owners are compared between the server and the guest where both must agree. The last tests use
 * the mouse and a key in place of Order, to see which place is chosen for the player.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Tanks.T31;
using Tests.Effects;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T31Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void Enemy_shells_burst_on_the_glass_and_those_of_friends_fly_through([Values(1, 2)] int team)
    {
        using var battle = TankField.Begin("T31", out var guest, out var tank);
        var (friend, other) = (TankField.Put("E1", new(0, 0, 20), isPlayer: false), TankField.Put("E1", new(0, 0, 10), team, isPlayer: false));
        battle.Frames(50);
        Protect(battle, tank, new(0, 0, 20));
        var bursts = new List<Vector3>();
        CommandAbleExplosionObject.onCommandableObjectExplod += shell => bursts.Add(shell.Object.Position);
        other.turret!.RequestFireAt(friend.Center);
        battle.Frames(40);
        // The globe is centred on the friend at z = 20. An enemy shell has to burst 3 m from
        // there, on the glass; a friend's gets within 1.8 m, to the tank itself. Single also fails
        // if there was no burst or more than one.
        Assert.That(Vector3.Distance(bursts.Single(), new(0, 0, 20)), team == 2 ? Is.EqualTo(3).Within(0.4f) : Is.LessThan(1.8f));
        Assert.That(friend.hp, Is.EqualTo(friend.maxHp));
    }

    /// <summary>What players read of the globe promises them shelter from shells alone.</summary>
    [GameTest]
    public void Beams_shine_through_the_glass()
    {
        using var battle = TankField.Begin("T31", out _, out var tank);
        var (friend, enemy) = (TankField.Put("E1", new(0, 0, 20), isPlayer: false), TankField.Put("E4", new(0, 0, 10), team: 2, isPlayer: false));
        battle.Frames(50);
        Protect(battle, tank, new(0, 0, 20));
        enemy.turret!.RequestFireAt(friend.Center);
        battle.Frames(40);
        // That the globe is open matters as much as the lost health: without it the beam would
        // have met no glass.
        Assert.That((Scene.Find<T31SphereShieldCollider>()!.open, friend.hp < friend.maxHp), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void An_enemy_missile_glances_off_and_is_the_tanks_own_then()
    {
        using var battle = TankField.Begin("T31", out var guest, out var tank);
        var (friend, enemy) = (TankField.Put("E1", new(0, 0, 20), isPlayer: false), TankField.Put("E3", new(0, 0, 8), team: 2, isPlayer: false));
        battle.Frames(50);
        // The missile is fired before the globe is ordered, so it is already on its way when the
        // glass appears round the friend.
        enemy.turret!.RequestFireAt(friend.Object.Position);
        battle.Frames(60);
        Protect(battle, tank, new(0, 0, 20));
        // A new damage source is the sign that the missile has touched the glass and changed
        // hands.
        battle.Until(() => Missile().MyDamageSource == tank.Object);
        Assert.That(Missile().rigidBody!.Velocity.Y, Is.GreaterThan(0), "up and away");
        battle.Frames(5);
        Assert.That(guest.Do(() => Missile().MyDamageSource == Scene.Find<T31SphereShield>()!.Object));
        Assert.That(Vector3.Distance(guest.Do(() => Missile().Object.Position), Missile().Object.Position), Is.LessThan(1));
        battle.Until(() => Missile().Exploded);
        Assert.That(friend.hp, Is.EqualTo(friend.maxHp));

        static CommandAbleExplosionObject Missile() => CommandAbleExplosionObject.commandAbleExplosionObjectsPool[0];
    }

    /// <summary>30 m away, down to the ground, for 3 s.</summary>
    [GameTest]
    public void The_globe_stands_where_it_can_reach_and_comes_home()
    {
        using var battle = TankField.Begin("T31", out _, out var tank);
        var globe = Scene.Find<T31SphereShieldCollider>()!;
        // 50 m up and 45 m off is beyond its reach on purpose; the globe has to come down on the
        // ground at 30 m.
        Order(tank, new(0, 50, 45));
        battle.Frames(10);
        Assert.That(Vector3.Distance(globe.Object.Position, new(0, 0, 30)), Is.LessThan(0.01f));
        Assert.That((globe.open, globe.shieldMesh.IsActive), Is.EqualTo((false, true)), "it swells");
        // Still open at frame 165 and home by 177: the 150 frames that make 3 seconds do not start
        // with the order.
        battle.Frames(155);
        Assert.That(globe.open);
        battle.Frames(12);
        Assert.That((globe.open, globe.shieldMesh.IsActive, globe.Object.IsIn(tank.Object)), Is.EqualTo((false, false, true)));
    }

    [GameTest]
    public void It_dies_and_no_globe_is_left()
    {
        using var battle = TankField.Begin("T31", out var guest, out var tank);
        Protect(battle, tank, new(0, 0, 10));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(10);
        Assert.That((IsThere(), guest.Do(IsThere)), Is.EqualTo((false, false)));

        static bool IsThere() => Scene.Find<T31SphereShieldCollider>() != null;
    }

    [GameTest]
    public void Nobody_sees_glass_that_stops_nothing_any_more([Values] bool isDead)
    {
        var (onlooker, globe) = (new Onlooker(), GlobeLook.Stand(3));
        Scene.Active.Add(globe);
        onlooker.Watch(0.5f);
        // Fetched while the globe exists, since it may be destroyed below and the count is still
        // read afterwards.
        var glass = globe.Find<GlobeLook>()!.Glass.Get<Particles>();
        Assert.That(glass.Count, Is.EqualTo(1));
        if (isDead)
            globe.Destroy();
        else
            globe.SetActive(false);
        onlooker.Watch(0.04f);
        Assert.That(glass.Count, Is.Zero);
    }

    [GameTest]
    public void Only_its_driver_sees_where_his_missile_will_come_down()
    {
        using var battle = TankField.Begin("T31", out var driver, out var tank);
        var guest = battle.Join();
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(20);
        driver.Do(() => Scene.Find<T31SphereShield>()!.Tank.turret!.RequestFireAt(new(0, 0, 12)));
        battle.Frames(60);
        var marks = new[] { driver.Do(Mark), guest.Do(Mark), Mark() };
        // Driver, guest and server, in this order. The comparer takes two nulls as equal and two
        // places as equal within 0.1 m; a null beside a place differs.
        Assert.That(marks, Is.EqualTo(new Vector3?[] { new(0, 0, 12), null, null })
            .Using<Vector3?>(static (one, other) => one == null && other == null || one is { } a && other is { } b && Vector3.Distance(a, b) < 0.1f));
        battle.Frames(150);
        Assert.That(driver.Do(Mark), Is.Null, "it has come down");

        static Vector3? Mark() => Scene.Find<MarkController>() is { render.IsActive: true } mark ? mark.Object.Position : null;
    }

    /// <summary>How far ahead an enemy stands, in metres.</summary>
    [GameTest, TestCase("T31", 2.9f), TestCase("T31", 9), TestCase("E3", 2.9f)]
    public void Who_fires_at_somebody_beside_him_hits_only_that_one(string type, float distance)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = (TankField.Put(type), TankField.Put("E1", new(0, 0, distance), team: 2, isPlayer: false));
        battle.Frames(10);
        // The aim is 1 m short of the enemy's middle, so at 2.9 m it lies about 1.9 m ahead, and
        // the burst must still spare the shooter.
        tank.turret!.PullTrigger(enemy.Center - new Vector3(0, 0, 1));
        battle.Frames(250);
        Assert.That((tank.hp, enemy.hp < enemy.maxHp), Is.EqualTo((tank.maxHp, true)));
    }

    /// <summary>How far ahead the mouse points, in metres, for how many frames, and where the globe comes down. An enemy stands at 5 m, and a friend at 10 m.</summary>
    [GameTest, TestCase(null, 2, 0), TestCase(5.4f, 2, 0), TestCase(9f, 2, 10), TestCase(9f, 150, 10), TestCase(14f, 2, 14), TestCase(14f, 150, 0)]
    public void Its_key_never_protects_an_enemy(float? pointed, int frames, float protectedAt)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T31");
        TankField.Put("E1", new(0, 0, 5), team: 2, isPlayer: false);
        TankField.Put("E1", new(0, 0, 10), isPlayer: false);
        Scene.Active.Add(new SceneObject("camera", at: new(0, 20, 5), turn: new(90, 0, 0)) { new Camera().As(out var camera) });
        tank.Object.Add(new JoyStickController());
        tank.turret!.Object.Add(new TapTurretController());
        battle.Frames(10);
        // With null the mouse stays where it is. The second pattern always matches and just names
        // the point on the screen.
        if (pointed is { } ahead && camera.ToScreen(new(0, 0, ahead)) is var seen)
            InputDevices.PointAt(new(seen.X, seen.Y));
        // How long the mouse rests counts: pointed at 14 m, the globe goes there after 2 frames
        // but stays with the tank after 150. At 9 m it goes to the friend at 10 both times.
        battle.Frames(frames);
        InputDevices.Press(Key.Q);
        battle.Frames(30);
        Assert.That(Scene.Find<T31SphereShieldCollider>()!.Object.Position.Z, Is.EqualTo(protectedAt).Within(0.1f));
    }

    static void Protect(TestBattle battle, NetTankBody tank, Vector3 at)
    {
        Order(tank, at);
        // 25 frames are enough for the globe to swell and open, on which the tests of shells and
        // beams rely.
        battle.Frames(25);
    }

    static void Order(NetTankBody tank, Vector3 at) => tank.SkillAt(0)!.Ask(Payload.Of(new Aimed(at, at)), NetFrame.CurrentFrame);
}
