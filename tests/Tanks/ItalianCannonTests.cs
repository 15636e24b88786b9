/*
 * Plays one ItalianCannon tank through simulated battles and checks its two states, its skills and
 * what other peers see of them. Stand builds a battle without peers, with a camera and a record of
 * shells in shots; Begin builds a server with one joined driver and keeps no such record. Time
 * passes only in battle.Frames, at 20 ms a frame, so a test gives an order, lets counted frames
 * pass and reads the result. Code inside driver.Do works on the driver's own copy, while the tank
 * from Begin is the server's.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Presentation.Cameras;
using Game.Tanks.ItalianCannon;
using Tests.Net;

namespace Tests.Tanks;

public sealed class ItalianCannonTests
{
    /// <summary>
    /// Two seconds at 20 ms a frame. The same wait serves for folding and unfolding, so it has to
    /// outlast both.
    /// </summary>
    const int Folded = 100; // frames after the order

    /// <summary>
    /// Filled by the handler that Stand attaches, in the order of firing, with the launch speed and
    /// the battle's time.
    /// </summary>
    readonly List<(ExplosionObjectType Type, float Speed, double Time)> shots = [];

    /// <summary>60 ms on the way: the second press comes before the answer to the first.</summary>
    [GameTest]
    public void A_double_press_folds_it_once_and_one_press_lets_it_drive_again()
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 3;
        battle.Frames(50);
        // The reload time on wheels is kept before the first press, because folding changes it to
        // 3 seconds and unfolding has to bring this very value back.
        var pause = tank.turret!.fireCD.totalCDTime;
        Press(driver, 0);
        battle.Frames(2);
        Press(driver, 0);
        battle.Frames(Folded);
        foreach (var now in new[] { Read(), driver.Do(Read) })
            Assert.That(now, Is.EqualTo((ItalianCannonState.CannonState, 0f, 3f, true)));
        // Eight seconds, in which the first skill has to become ready again; if it did not,
        // CannonState would remain after the third press.
        battle.Frames(400);
        Press(driver, 0);
        battle.Frames(Folded);
        foreach (var now in new[] { Read(), driver.Do(Read) })
            Assert.That(now, Is.EqualTo((ItalianCannonState.NormalState, 3.3f, pause, true)));

        static (ItalianCannonState, float Pace, float Pause, bool IsFree) Read()
        {
            var (tank, gun) = (Scene.Find<ItalianCannon>()!, Scene.Find<ItalianCannonTurret>()!);
            // EndSpeed is rounded because the tuples are compared exactly, without a tolerance.
            return (tank.State, MathF.Round(tank.EndSpeed, 2), gun.fireCD.totalCDTime, tank.canMove && tank.secondSkillCD.Enable && gun.IsFireAllowed);
        }
    }

    /// <summary>By which key comes first, and whether another machine is the server.</summary>
    [GameTest]
    public void Both_keys_in_one_frame_begin_only_one_skill([Values(0, 1)] int first, [Values] bool isOnline)
    {
        ItalianCannon tank;
        Peer? driver = null;
        using var battle = isOnline ? Begin(out driver, out tank) : Stand(out tank);
        driver?.Do(static () => Place(new("camera", at: new(0, 14, 0), turn: new(90, 0, 0)) { new Camera() }));
        battle.Frames(10);
        // With first = 1 the order is 1, then 0. No frame passes between the two, so what the
        // first one did at once has to keep the second from beginning.
        foreach (var key in new[] { first, 1 - first })
            if (driver != null)
                Press(driver, key);
            else
                tank.Skills[key].Use(default);
        battle.Frames(40);
        // Only the skill that came first may be cooling: first = 0 gives { false, true }. Online
        // this is read from the server's copy.
        Assert.That(tank.Skills.Select(static skill => skill.Cooldown.FinishedCD), Is.EqualTo(new[] { first != 0, first != 1 }));
        Assert.That(tank.State, Is.EqualTo(first == 0 ? ItalianCannonState.CannonState : ItalianCannonState.NormalState));
        battle.Frames(100);
        Assert.That(tank.Skills.Select(static skill => skill.Cooldown.Enable), Is.All.True, "what has been held is free again");
    }

    /// <summary>
    /// The border lies at 8 metres and belongs to the far shell. The distance is added along Z
    /// alone, so the raised height of the point does not count in it.
    /// </summary>
    [GameTest, TestCase(7.9f, ExplosionObjectType.HSS), TestCase(8, ExplosionObjectType.SAS)]
    public void Who_is_near_gets_a_heavy_shell(float distance, ExplosionObjectType shell)
    {
        using var battle = Stand(out var tank);
        tank.turret!.RequestFireAt(tank.turret.Object.Position with { Y = 3 } + Vector3.UnitZ * distance);
        battle.Frames(5);
        Assert.That(shots.Select(shot => shot.Type), Is.EqualTo(new[] { shell }));
    }

    /// <summary>Wherever its player points.</summary>
    [GameTest]
    public void Folded_it_fires_balls_along_its_barrel_that_hit_harder_the_longer_they_fly([Values(5, 12)] float distance)
    {
        using var battle = Stand(out var tank);
        var target = TankField.Put("E1", new(0, 0, distance), team: 2, isPlayer: false);
        Fold(battle, tank);
        var (damage, extra, seconds, burst, sight) = (0, 0, 0.0, Vector3.Zero, tank.turret!.Sight!.Value);
        CommandAbleExplosionObject.onCommandableObjectExplod += shell => (damage, extra, seconds, burst) =
            (shell.damage.damage, shell.damage.extraDamage, Time.Now - shots[0].Time, shell.Object.Position);
        tank.turret!.RequestFireAt(new(-20, 0, -20));
        battle.Frames(60);
        Assert.That(shots.Select(shot => shot.Type), Is.EqualTo(new[] { ExplosionObjectType.IC_MainShell }));
        Assert.That(shots[0].Speed, Is.EqualTo(30).Within(0.3f));
        Assert.That(target.hp, Is.LessThan(target.maxHp));
        Assert.That(Vector3.Distance(burst, sight), Is.LessThan(0.5f), "where its player was shown that it would");
        // The extra damage grows by 60 % of the base damage for each second in flight: 0.4 seconds
        // would add 24 %. The lower bound of 30 keeps the check from passing with both at zero.
        Assert.That(extra, Is.EqualTo(damage * seconds * 0.6).Within(1).And.GreaterThan(30));
    }

    [GameTest]
    public void Folded_the_stick_aims_it([Values] bool isFolded)
    {
        using var battle = Stand(out var tank);
        if (isFolded)
            Fold(battle, tank);
        var gun = (ItalianCannonTurret)tank.turret!;
        // This stick points to 66 degrees, as atan(0.09 / 0.04) gives. On wheels even so small a
        // push turns the tank there; folded it has to be ignored.
        Steer(new(0.09f, 0.04f));
        var before = gun.Elevation;
        Assert.That(Heading(), Is.EqualTo(isFolded ? 0 : 66).Within(1), "a trembling thumb");
        Steer(new(0, 0.5f));
        // The factor 0.2 is the time of Steer's ten frames in seconds, so half a stick raises the
        // folded barrel by about 5.5 degrees, and on wheels not at all.
        Assert.That(gun.Elevation - before, Is.EqualTo(isFolded ? 100 * 0.277f * 0.2f : 0).Within(0.5f));
        Steer(new(1, 0));
        // Ten frames at full stick turn the folded tank by 20 degrees, which is 100 degrees a
        // second. On wheels it faces where the stick points.
        Assert.That(Heading(), Is.EqualTo(isFolded ? 20 : 90).Within(1));
        Assert.That((tank.Object.Position with { Y = 0 }).Length(), isFolded ? Is.LessThan(0.01f) : Is.GreaterThan(0.3f));

        float Heading() => Space.Angle(Vector3.UnitZ, tank.Object.Forward, Vector3.UnitY);

        void Steer(Vector2 stick)
        {
            for (var i = 0; i < 10; i++)
            {
                tank.JoyStickMove(stick);
                battle.Frames();
            }
        }
    }

    [GameTest]
    public void Its_driver_alone_looks_along_the_barrel_until_it_drives_again_or_dies([Values] bool isDriver, [Values] bool dies)
    {
        using var battle = Stand(out var tank);
        Camera.Main!.Object.Destroy();
        Template.Make("System/CameraRig");
        battle.Frames();
        // With null nobody here drives the tank, and the camera has to stay as it was through the
        // whole test.
        BaseCampObject.localCampObject = isDriver ? tank : null;
        var (camera, near) = (CameraController.instance!, Camera.Main!.Near);
        Fold(battle, tank);
        Assert.That(camera.IsolatePercent, Is.EqualTo(isDriver ? 1 : 0));
        tank.ActivateSecondSkill(default);
        battle.Frames(70);
        Assert.That(Camera.Main.Near, Is.EqualTo(isDriver ? 0.1f : near));
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        else
        {
            battle.Frames(400);
            tank.ActivateFirstSkill(default);
        }
        battle.Frames(Folded);
        Assert.That((camera.IsolatePercent, Camera.Main.Near), Is.EqualTo((0, near)));
    }

    [GameTest]
    public void It_can_show_by_itself_how_it_aims()
    {
        using var battle = Stand(out var tank);
        Fold(battle, tank);
        var target = new Vector3(10, 4, 10);
        tank.AutoStepLockTarget(target);
        battle.Frames(70);
        Assert.That(Space.Angle(tank.Object.Part("cradle").Forward, target - tank.Object.Part("cradle").Position), Is.LessThan(2));
    }

    /// <summary>With 60 ms on the way.</summary>
    [GameTest]
    public void All_see_how_high_it_aims_and_who_joins_later_too()
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 3;
        // The watcher is there before the tank folds and sees each change as it happens; the guest
        // below joins after the aiming and must get it all at once.
        var watcher = battle.Join();
        Press(driver, 0);
        battle.Frames(Folded + 20);
        for (var i = 0; i < 20; i++)
        {
            driver.Do(() => Scene.Find<ItalianCannon>()!.JoyStickMove(new(0, 0.8f)));
            battle.Frames();
        }
        battle.Frames(10);
        var guest = battle.Join();
        battle.Frames(30);
        var elevation = driver.Do(Elevation);
        Assert.That(elevation, Is.GreaterThan(15));
        Assert.That(new[] { Elevation(), watcher.Do(Elevation), guest.Do(Elevation) }, Is.All.EqualTo(elevation).Within(0.6f));
        Assert.That(guest.Do(() => Scene.Find<ItalianCannon>()!.State), Is.EqualTo(ItalianCannonState.CannonState));
        Assert.That(guest.Do(Barrel), Is.EqualTo(Barrel()).Within(0.01f));

        static float Elevation() => ((ItalianCannonTurret)Scene.Find<ItalianCannon>()!.turret!).Elevation;
        static float Barrel() => Scene.Find<ItalianCannon>()!.Object.Part("gun chase").LocalPosition.Z;
    }

    /// <summary>Each third one burns through all armour, with three times its damage.</summary>
    [GameTest]
    public void Quick_hits_of_the_small_guns_add_up()
    {
        using var battle = Stand(out var tank);
        var (target, damages) = (TankField.Put("E1", new(0, 0, 8), team: 2, isPlayer: false), new List<int>());
        target.onGotDamageInfo += info => damages.Add(info.reduceHp);
        Fold(battle, tank);
        tank.ActivateSecondSkill(default);
        battle.Frames(220);
        // Hits 3, 6 and 9 of ten each bring a further damage of 3 * 80 = 240, so the list holds 10
        // + 3 = 13 entries.
        Assert.That(damages.Where(damage => damage == 3 * 80).ToArray(), Has.Length.EqualTo(3), string.Join(" ", damages));
        Assert.That(damages, Has.Count.EqualTo(13));
    }

    [GameTest]
    public void Folded_its_small_guns_fire_ten_shots_in_turn_the_right_one_first()
    {
        using var battle = Stand(out var tank);
        Fold(battle, tank);
        tank.secondSkillCD.FinishCDImmediately();
        tank.ActivateSecondSkill(default);
        battle.Frames(30);
        Assert.That((tank.State, tank.turret!.IsFireAllowed, tank.firstSkillCD.Enable), Is.EqualTo((ItalianCannonState.HEGunState, false, false)));
        battle.Frames(200);
        Assert.That(shots.Select(shot => shot.Type),
            Is.EqualTo(Enumerable.Range(0, 10).Select(i => i % 2 == 0 ? ExplosionObjectType.IC_HEShell_R : ExplosionObjectType.IC_HEShell_L)));
        // Pairs each shot with the next one, which gives nine gaps. The tolerance is just over one
        // frame of 0.02 seconds.
        Assert.That(shots.Zip(shots.Skip(1), (one, next) => next.Time - one.Time), Is.All.EqualTo(0.2).Within(0.021));
        Assert.That((tank.State, tank.turret!.IsFireAllowed, tank.firstSkillCD.Enable), Is.EqualTo((ItalianCannonState.CannonState, true, true)));
    }

    /// <summary>100 ms on the way. The farther he points, the flatter it flies.</summary>
    [GameTest, TestCase(0.5f, 5, 1), TestCase(9, 1, 8)]
    public void On_wheels_it_fires_at_its_own_feet_and_flies_off_backwards(float metres, float height, float way)
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 5;
        battle.Frames(50);
        var hp = tank.hp;
        var (highest, refused) = (0f, 0);
        driver.Do(() => Place(new("camera", at: new(0, 10, 0), turn: new(90, 0, 0)) { new Camera() }));
        // The skill takes a point on the screen, so the place on the ground is turned into one
        // through the driver's own camera, in his world.
        driver.Do(() =>
        {
            var place = Camera.Main!.ToScreen(new(0, Scene.Find<ItalianCannon>()!.Object.Position.Y, metres));
            Scene.Find<ItalianCannon>()!.ActivateSecondSkill(new(place.X, place.Y));
        });
        for (var i = 0; i < 150; i++)
        {
            var before = driver.Do(Spot);
            battle.Frames();
            // More than one metre in a frame would be over 50 metres a second, which is taken for
            // the server throwing him back.
            refused += Vector3.Distance(driver.Do(Spot), before) > 1 ? 1 : 0;
            highest = Math.Max(highest, driver.Do(Spot).Y);
        }
        Assert.That(highest, Is.GreaterThan(height));
        Assert.That(driver.Do(Spot).Z, Is.LessThan(-way));
        Assert.That(refused, Is.Zero, "the server believes him");
        Assert.That(Vector3.Distance(tank.Object.Position, driver.Do(Spot)), Is.LessThan(0.1f));
        Assert.That(tank.hp, Is.EqualTo(hp));

        static Vector3 Spot() => Scene.Find<ItalianCannon>()!.Object.Position;
    }

    [GameTest]
    public void Its_death_lets_go_of_all_it_held([Values(0, 1)] int skill, [Values] bool isFolded)
    {
        using var battle = Stand(out var tank);
        if (isFolded)
            Fold(battle, tank);
        var gun = tank.turret!;
        foreach (var one in tank.Skills)
            one.Cooldown.FinishCDImmediately();
        tank.Skills[skill].Use(default);
        // Death has to come in the middle of the skill; the check of fireCD proves that the gun is
        // still held then.
        battle.Frames(8);
        Assert.That(gun.fireCD.Enable, Is.False);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(50);
        Assert.That((gun.fireCD.Enable, tank.firstSkillCD.Enable, tank.secondSkillCD.Enable, tank.canMove), Is.EqualTo((true, true, true, true)));
    }

    /// <summary>
    /// Sets up a battle without peers. The handler is attached before the tank exists, so none of
    /// its shells is missed, and a second passes before the test begins. The caller has to dispose
    /// the battle.
    /// </summary>
    TestBattle Stand(out ItalianCannon tank)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add((shell.MyExplosionObjectType, shell.MyRigidBody!.Velocity.Length(), Time.Now));
        tank = (ItalianCannon)TankField.Put("ItalianCannon");
        Place(new("camera", at: new(0, 14, -6), turn: new(65, 0, 0)) { new Camera() });
        battle.Frames(50);
        return battle;
    }

    /// <summary>Its driver's game says where it looks, and may say anything.</summary>
    [GameTest]
    public void On_no_slope_its_barrel_is_lost_when_it_looks_straight_up()
    {
        using var battle = Stand(out var tank);
        Fold(battle, tank);
        // These are 61 slopes, with the heading going from -210 to 210 degrees. The tank's own Up
        // has no part along its Forward, so it tells nothing about where to turn, and the
        // elevation still has to stay in range.
        for (var lean = -30; lean <= 30; lean++)
        {
            tank.Object.Rotation = Space.Turn(lean, 7 * lean, 0.3f * lean);
            tank.CmdLookTowards(tank.Object.Up);
            Assert.That(((ItalianCannonTurret)tank.turret!).Elevation, Is.InRange(10, 90), $"{lean}");
        }
    }

    /// <summary>
    /// Checks that the order was obeyed, so that a test that needs the tank folded fails here and
    /// not later for another reason.
    /// </summary>
    static void Fold(TestBattle battle, ItalianCannon tank)
    {
        tank.ActivateFirstSkill(default);
        battle.Frames(Folded);
        Assert.That(tank.State, Is.EqualTo(ItalianCannonState.CannonState));
    }

    /// <summary>
    /// The driver has to join before SetPlayer, which gives the tank to the first client. He finds
    /// his own copy with Scene.Find inside Do.
    /// </summary>
    static TestBattle Begin(out Peer driver, out ItalianCannon tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        tank = (ItalianCannon)TankField.Put("ItalianCannon");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    static void Press(Peer driver, int skill) => driver.Do(() => Scene.Find<ItalianCannon>()!.Skills[skill].Use(default));
}
