/*
 * Tries out the T100, whose first skill unfolds it into a ship that turns on the spot and fires
 * heavy salvos, and folds it up again. Tests on one machine mostly start from Unfolded; those with
 * a player on the line start from Begin and act through the driver's peer. Press switches the ship
 * on or off, after which Change frames must pass before it is ready. Shells are observed through
 * the event onFlyerObjectInit, where SubExplosionObject is left out when a salvo is recorded,
 * since otherwise more than the shells from the guns would be counted.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Clusters;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Sounds;
using Game.Tanks.T100;
using Tests.Ai;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T100Tests
{
    /// <summary>Frames that a change takes, with some for the way of the order.</summary>
    const int Change = 160;

    /// <summary>60 ms on the way, and every tenth packet lost.</summary>
    [GameTest]
    public void A_double_press_makes_one_ship_that_can_only_turn()
    {
        using var battle = Begin(out var driver, out var tank);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.1);
        battle.Frames(50);
        var speed = driver.Do(() => Tank().EndSpeed);
        Press(driver);
        // The second press comes two frames, or 40 ms, after the first, while the tank is still
        // unfolding. It must not fold it up again.
        battle.Frames(2);
        Press(driver);
        // Now 132 frames have passed since the first press, fewer than Change; the 40 after the
        // check bring it to 172.
        battle.Frames(130);
        Assert.That((tank.canMove, driver.Do(() => Tank().canMove)), Is.EqualTo((false, false)), "it still unfolds");
        battle.Frames(40);
        var (place, heading) = driver.Do(() => (Tank().Object.Position, Tank().Object.Forward));
        // Ten steps of 2 degrees make 20. The order to drive is the same as the one that moves the
        // folded tank further down.
        Steer(battle, driver, frames: 10);
        Assert.That(driver.Do(() => Vector3.Distance(Tank().Object.Position, place)), Is.LessThan(0.05f));
        Assert.That(driver.Do(() => Space.Angle(Tank().Object.Forward, heading)), Is.EqualTo(20).Within(3), "2 degrees a step");
        battle.Frames(250);
        Press(driver);
        // The 20 frames more than Change leave room for the delay and the lost packets.
        battle.Frames(Change + 20);
        Steer(battle, driver, frames: 30);
        Assert.That((driver.Do(() => Tank().EndSpeed), tank.EndSpeed), Is.EqualTo((speed, speed)));
        Assert.That(driver.Do(() => Vector3.Distance(Tank().Object.Position, place)), Is.GreaterThan(0.5f));
    }

    /// <summary>Metres from the turret to the target, and what comes out.</summary>
    [GameTest, TestCase(9.9f, ExplosionObjectType.SS, 2), TestCase(10, ExplosionObjectType.Type3AntiAircraftShell, 3)]
    public void What_is_far_away_gets_a_salvo(float distance, ExplosionObjectType type, int count)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Unfolded(battle);
        var heard = new HashSet<Sound?>();
        FlyerExplosionObject.onFlyerObjectInit += shell => heard.Add(shell is SubExplosionObject ? null : shell.Object.Get<SoundSource>().Sound);
        // The turret stands at X = 0, so replacing X in its place puts the target at just that
        // distance. 9.9 m still belongs to the small guns and 10 m to the big ones.
        var shots = Fire(battle, tank, tank.turret!.Object.Position with { X = distance });
        Assert.That(shots.Select(shot => shot.Type), Is.EqualTo(Enumerable.Repeat(type, count)));
        // Except also drops repeats and the null that stands for a SubExplosionObject, so what
        // remains is one sound, however many shells there were.
        Assert.That(heard.Except([null]), Is.EqualTo(new[] { distance < 10 ? GunSounds.Twin : T100Sounds.BigGun }));
        // Asks for the pause that belongs to a point at 9 m and to one at 11 m. Just the gun that
        // has fired is loading: after a shot at 9.9 m the first is running and the second is
        // finished.
        var loading = new[] { 9, 11 }.Select(metres => !tank.turret.PauseFor(new(metres, 0, 0)).FinishedCD);
        Assert.That(loading, Is.EqualTo(new[] { distance < 10, distance >= 10 }), "the crosshair shows the gun that would fire");
    }

    /// <summary>The turret has 90 degrees to go, which takes a second; then the middle gun fires after 0.2 s, and the others 0.3 s later.</summary>
    [GameTest]
    public void Four_salvos_are_all_different_and_come_down_on_their_target()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Unfolded(battle);
        var target = TankField.Put("E100", new(18, 0, 0), team: 2, isPlayer: false);
        var salvos = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            // Full health before each salvo keeps the target alive and lets the check below see
            // the harm of this salvo alone.
            target.SerAPI_InitHP(9000);
            var order = Time.Now;
            // The 260 frames, or 5.2 s, are long enough for the big guns to load before the next
            // round.
            var shots = Fire(battle, tank, target.Center, frames: 260);
            salvos.Add(string.Join(' ', shots.Select(shot => (int)shot.Type)));
            Assert.That(target.hp, Is.LessThan(target.maxHp), "it hits");
            // The quarter turn belongs to the first salvo: 1 s and 0.2 s give 1.2, and 0.3 s more
            // give 1.5 for the other two. Later salvos begin sooner but keep the same gap.
            Assert.That(shots.Select(shot => shot.Time - order), Is.EqualTo(i == 0 ? new[] { 1.2, 1.5, 1.5 } : [0.8, 1.1, 1.1]).Within(0.1));
        }
        // The first number is the middle gun's, the other two are those of the pair, which fires
        // alike. Two kinds for the one and two for the other make four salvos.
        Assert.That(salvos, Is.EqualTo(new[] { "9 9 9", "9 10 10", "10 9 9", "10 10 10" }));
    }

    /// <summary>60 ms on the way.</summary>
    [GameTest]
    public void A_salvo_is_the_same_on_every_peer()
    {
        using var battle = Begin(out var driver, out _);
        battle.Net.Delay = 3;
        battle.Frames(50);
        Press(driver);
        battle.Frames(Change + 20);
        NoteLaunches();
        driver.Do(NoteLaunches);
        driver.Do(() => Tank().turret!.RequestFireAt(new(12, 0.5f, 12)));
        battle.Frames(100);
        var seen = Probe.Read();
        // Cutting at the name gives one piece more than there are shells, so four pieces mean
        // three shells.
        Assert.That(seen.Split("Type3AntiAircraftShell"), Has.Length.EqualTo(4));
        // The texts hold name and speed of the shells in the order of their launch, so any scatter
        // must come out the same on both peers, to two decimals.
        Assert.That(driver.Do(Probe.Read), Is.EqualTo(seen));

        static void NoteLaunches()
        {
            // The result is dropped: this read only clears away what was noted before.
            Probe.Read();
            FlyerExplosionObject.onFlyerObjectInit += static shell =>
            {
                if (shell is not SubExplosionObject)
                    Probe.Write($"{shell.Object.Name} {shell.MyRigidBody!.Velocity:0.00}");
            };
        }
    }

    /// <summary>Nor in the first two seconds of the pause of the big guns.</summary>
    [GameTest, TestCase(20, 2), TestCase(-20, 2.5f)]
    public void Nobody_folds_it_up_before_all_shells_are_out(float target, float seconds)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, frames) = (Unfolded(battle), 0);
        battle.Frames(250);
        tank.turret!.RequestFireAt(new(0, 0.5f, target)); // behind it, it takes longest
        // Presses before each frame until the ship is off. The bound of 500 makes a ship that
        // never folds fail the test instead of holding it up.
        for (; Ship(tank).IsOn && frames < 500; frames++)
        {
            Press(tank);
            battle.Frames();
        }
        // Straight ahead the shells are out after 0.5 s, so the two seconds decide. Behind it the
        // turret needs 2 s for half a turn at 90 degrees a second, and the last shells leave 0.5 s
        // later, which makes 2.5.
        Assert.That(frames * Time.Step, Is.EqualTo(seconds).Within(0.1f));
    }

    [GameTest]
    public void The_computer_turns_the_hull_to_hit()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("......../......../......../......../......../......../........");
        var enemy = TankField.Put("E1", new(5, 0, 5));
        // The hull starts turned far away from the enemy. The loop then ends with the first harm
        // done, or after twenty seconds.
        Arena.Drive(BTAILevel.Chasing, new(-4, 0, -4), TankType.T100, yaw: 200);
        for (var i = 0; i < 20 * Second && enemy.hp == enemy.maxHp; i++)
            battle.Frames();
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
    }

    [GameTest, TestCase(40, false), TestCase(50, true)]
    public void A_tank_that_leans_too_much_does_not_unfold(float lean, bool isRefused)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (T100Tank)TankField.Put("T100", new(0, 2, 0));
        // Without this the tank would fall and lose its lean before the press.
        tank.RigidBody!.IsKinematic = true;
        tank.Object.Rotation = Space.Turn(lean, 0);
        battle.Frames(10);
        Press(tank);
        battle.Frames(5);
        // The skill counts as on from the start of the unfolding, so five frames are enough to
        // tell. The limit lies between 40 and 50 degrees.
        Assert.That(Ship(tank).IsOn, Is.Not.EqualTo(isRefused));
    }

    [GameTest]
    public void Its_death_ends_a_salvo()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = Unfolded(battle);
        tank.turret!.RequestFireAt(new(0, 0.5f, 20));
        // After 0.4 s the middle gun has had its turn at 0.2 s and the others are due at 0.5 s, so
        // the death falls into the middle of the salvo.
        battle.Frames(20);
        Assert.That(tank.firstSkillCD.Enable, Is.False);
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(100);
        // While the salvo ran the skill was locked. Death must undo that lock and also keep the
        // remaining shells in.
        Assert.That((tank.firstSkillCD.Enable, shots), Is.EqualTo((true, 0)));
    }

    [GameTest]
    public void Nothing_makes_it_slower_or_faster()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T100");
        battle.Frames(5);
        var speed = tank.speed;
        tank.BuffSpeed.AddBuff(new SpeedBuff(-0.5f, 0, duration: 3, positive: false));
        // The speed is compared right after the buff is added, with no frame in between.
        Assert.That(tank.speed, Is.EqualTo(speed));
    }

    [GameTest]
    public void Its_player_sees_when_the_big_guns_are_loaded_as_long_as_it_is_a_ship()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        // The JoyStickController makes this tank the player's own. The other one has none, and its
        // gauge stays hidden even as a ship.
        var tank = (T100Tank)TankField.Put("T100", before: tree => tree.Add(new JoyStickController()));
        var other = (T100Tank)TankField.Put("T100", new(8, 0, 0), team: 2);
        battle.Frames(20);
        var (gauge, none) = (GaugeOf(tank), GaugeOf(other));
        Assert.That(gauge.IsActive, Is.False);
        Press(tank);
        Press(other);
        battle.Frames(5);
        // The gauge appears as soon as the unfolding starts, not when it is finished.
        Assert.That((gauge.IsActive, none.IsActive), Is.EqualTo((true, false)));
        battle.Frames(Change);
        tank.turret!.RequestFireAt(new(0, 0.5f, 20));
        battle.Frames(125);
        // 125 frames are 2.5 s, half of the 5 s that the big guns take to load.
        Assert.That(gauge.Image.FillAmount, Is.EqualTo(0.5f).Within(0.03f));
        battle.Frames(250);
        Press(tank);
        battle.Frames(Change);
        Assert.That(gauge.IsActive, Is.False);

        static Game.Combat.Strips.CooldownCell GaugeOf(BaseLifeObject tank) =>
            ((HealthStrip_T100)Scene.FindAll<Game.Combat.Strips.HealthStrip>().Single(strip => strip.lifeObject == tank)).BigGuns;
    }

    /// <summary>
    /// Starts a battle on the net with one player, who drives the tank. The ten frames at the end
    /// bring the tank to the driver's peer, where Tank would otherwise find none. The caller must
    /// dispose of the battle.
    /// </summary>
    static TestBattle Begin(out Peer driver, out T100Tank tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        tank = (T100Tank)TankField.Put("T100");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    /// <summary>
    /// Puts a tank into a battle without a net and returns it as a finished ship.
    /// </summary>
    static T100Tank Unfolded(TestBattle battle)
    {
        var tank = (T100Tank)TankField.Put("T100");
        battle.Frames(10);
        Press(tank);
        battle.Frames(Change);
        return tank;
    }

    /// <summary>
    /// Gives the order to fire and lists type and time of the shells launched within the given
    /// frames; later ones are missed. The handler is taken off afterwards, so that one call does
    /// not write into the list of another.
    /// </summary>
    static List<(ExplosionObjectType Type, double Time)> Fire(TestBattle battle, T100Tank tank, Vector3 target, int frames = 100)
    {
        var shots = new List<(ExplosionObjectType, double)>();
        Action<FlyerExplosionObject> note = shell =>
        {
            if (shell is not SubExplosionObject)
                shots.Add((shell.MyExplosionObjectType, Time.Now));
        };
        FlyerExplosionObject.onFlyerObjectInit += note;
        tank.turret!.RequestFireAt(target);
        battle.Frames(frames);
        FlyerExplosionObject.onFlyerObjectInit -= note;
        return shots;
    }

    /// <summary>
    /// The order to move holds for one step, so it is given again before each frame, on the peer of
    /// the driver.
    /// </summary>
    static void Steer(TestBattle battle, Peer driver, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            driver.Do(() => Tank().ApplyMoveTowards(Vector2.UnitX, 1));
            battle.Frames();
        }
    }

    static Battleship Ship(T100Tank tank) => (Battleship)tank.Skills[0];

    static void Press(Peer driver) => driver.Do(() => Press(Tank()));

    /// <summary>Its player points somewhere too.</summary>
    static void Press(T100Tank tank)
    {
        // One camera for each scene is enough, so later presses use the one that is there.
        if (Camera.Main == null)
            Place(new SceneObject("camera", at: new(0, 12, -6), turn: new(65, 0, 0)) { new Camera() });
        tank.ActivateFirstSkill(new(10, 10));
    }

    static T100Tank Tank() => Scene.Find<T100Tank>()!;
}
