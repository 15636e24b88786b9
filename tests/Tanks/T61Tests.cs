/*
 * Turns a T61 from a tank into a boat and back, and checks its speed, guns, floating, rowing and
 * health strip. Tests about the net build on Begin, which gives the server's tank to a driver; he
 * and any guest then act or look through Do. The others run in one scene, often with the pond that
 * Alone makes. A change takes time: some 50 frames after the order it is still going on, and by
 * 100 it is over, so tests that need a boat wait at least that long. Rowing also needs water,
 * which Flood puts into one scene at a time.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Strips;
using Game.Combat.Surroundings;
using Game.Tanks.T61;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T61Tests
{
    const float Tank = 4.3f, Boat = 2.58f; // metres per second

    /// <summary>60 ms on the way, and every tenth packet lost.</summary>
    [GameTest]
    public void A_double_press_makes_one_boat_that_is_slower_and_fires_every_three_seconds()
    {
        using var battle = Begin(out var driver, out var tank);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.1);
        battle.Frames(50);
        // The second press comes 2 frames after the first, while an order needs 3 to arrive. The
        // driver thus presses again before the server can have answered, and the pair must still
        // start one change, not a change and its undoing.
        Press(driver);
        battle.Frames(2);
        Press(driver);
        battle.Frames(50);
        Assert.That((tank.State, tank.turret!.IsFireAllowed), Is.EqualTo((T61State.Transforming, false)));
        battle.Frames(60);
        Assert.That((tank.State, Pace(), driver.Do(Pace)), Is.EqualTo((T61State.Boat, Boat, Boat)).Within(0.01f));
        Assert.That((tank.turret.fireCD.totalCDTime, tank.turret.IsFireAllowed), Is.EqualTo((3f, true)));
        battle.Frames(200);
        Press(driver);
        battle.Frames(100);
        Assert.That((tank.State, Pace(), driver.Do(Pace)), Is.EqualTo((T61State.Tank, Tank, Tank)).Within(0.01f));
        Assert.That(tank.turret.fireCD.totalCDTime, Is.EqualTo(2));
    }

    /// <summary>Frames after the order.</summary>
    [GameTest, TestCase(1), TestCase(30), TestCase(90)]
    public void Who_joins_later_finds_it_as_it_is(int frames)
    {
        using var battle = Begin(out var driver, out var tank);
        Press(driver);
        battle.Frames(frames);
        var guest = battle.Join();
        battle.Frames(80);
        // The guest has to reach the same end whether he came as the change began, in its middle,
        // or after it. In the first case he sees a finished boat 81 frames after the press.
        Assert.That(guest.Do(() => (Own.State, Pace(), Own.turret!.fireCD.totalCDTime)), Is.EqualTo((T61State.Boat, Boat, 3f)).Within(0.01f));
        Assert.That(guest.Do(Reach), Is.EqualTo(Reach()).Within(0.02f), "its oars are out");
        Assert.That(Reach(), Is.GreaterThan(1));

        // Takes a point one metre along the oar, and gives how far to the right of the hull's
        // middle it lies. An oar that is folded in gives a small number, one that is out more than
        // 1.
        static float Reach() => Own.Object.PointToLocal(Own.Object.Part("right oar").PointToWorld(new(0, 0, -1))).X;
    }

    [GameTest, TestCase(30), TestCase(100)]
    public void Its_death_lets_go_of_all_it_held(int frames)
    {
        using var battle = Begin(out var driver, out var tank);
        // Kept from before the death, so that its fireCD can be asked afterwards without going
        // through the dead tank. The first case dies during the change, the second as a finished
        // boat.
        var gun = tank.turret!;
        Press(driver);
        battle.Frames(frames);
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(50);
        Assert.That((gun.fireCD.Enable, tank.firstSkillCD.Enable, tank.canMove), Is.EqualTo((true, true, true)));
    }

    [GameTest]
    public void On_the_bottom_of_a_pond_it_lives_and_drives_and_as_a_boat_it_floats()
    {
        using var battle = Alone(out var tank, depth: 3);
        battle.Frames(200);
        Assert.That((tank.totallyInWater, tank.Object.Position.Y), Is.EqualTo((true, 0f)).Within(0.02f), "tanks sink");
        for (var i = 0; i < 50; i++, battle.Frames())
            tank.ApplyMoveTowards(Vector2.UnitY, 1);
        Assert.That(tank.Object.Position.Z, Is.EqualTo(Tank * 0.8f).Within(0.2f));
        tank.ActivateFirstSkill(default);
        battle.Frames(500);
        Assert.That((tank.hp, tank.State, tank.totallyInWater), Is.EqualTo((tank.maxHp, T61State.Boat, false)));
        // The surface is at Y = 3 and the bottom at 0, so a boat at 2.6 lies 0.4 deep in the
        // water. The wreck test below starts from the same height.
        Assert.That((tank.Object.Position.Y, tank.Object.Up.Y), Is.EqualTo((2.6f, 1f)).Within(0.05f), "boats float, and upright");
    }

    [GameTest]
    public void The_wreck_of_a_boat_goes_down()
    {
        using var battle = Alone(out var tank, depth: 3);
        var hull = tank.Object;
        tank.ActivateFirstSkill(default);
        battle.Frames(300);
        Assert.That(hull.Position.Y, Is.EqualTo(2.6f).Within(0.05f));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(100);
        Assert.That(hull.Position.Y, Is.LessThan(1.5f));
    }

    /// <summary>Degrees from the bow to the right; metres along the way of the bow, and degrees to the right, that the boat has made after a second.</summary>
    [GameTest]
    [TestCase(0, 3, 0), TestCase(45, 1.5f, -50), TestCase(-45, 1.5f, 50), TestCase(90, 0, -70), TestCase(-90, 0, 70), TestCase(180, -3, 0)]
    public void A_stroke_pushes_the_boat_on_and_turns_it_away_from_its_side(float side, float way, float turn)
    {
        using var battle = Alone(out var tank, depth: 0.7f); // as in most ponds
        tank.ActivateFirstSkill(default);
        battle.Frames(150);
        Assert.That(tank.HasCollision, Is.False, "it floats");
        var start = tank.Object.Position;
        // The stroke is aimed at a place 3 metres away, turned from the bow by the given angle.
        // With 45, ahead and to the right, the boat gains about 1.5 m and its bow swings about 50
        // degrees to the left.
        tank.Object.Get<Rowing>().Paddle(start + Vector3.Transform(new(0, 0, 3), Space.Turn(0, side)));
        battle.Frames(58);
        Assert.That(tank.Object.Position.Z - start.Z, Is.EqualTo(way).Within(0.8f));
        Assert.That(Space.Angle(Vector3.UnitZ, tank.Object.Forward, Vector3.UnitY), Is.EqualTo(turn).Within(15));
    }

    /// <summary>Frames from the first shot until it begins to change, and how many shells come out. The second gun takes 10.</summary>
    [GameTest, TestCase(2, 1), TestCase(14, 2)]
    public void Its_second_gun_fires_too_unless_the_tank_changes_before(int frames, int shells)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, shots) = (TankField.Put("T61"), 0);
        battle.Frames(50);
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        tank.turret!.RequestFireAt(new(0, 0.9f, 15));
        // The second shell is due 10 frames after the first. A change begun after 2 frames cancels
        // it and one shell is counted; after 14 frames both are already out.
        battle.Frames(frames);
        tank.SkillAt(0)!.Use(default);
        battle.Frames(40);
        Assert.That((shots, tank.Form), Is.EqualTo((shells, TankForm.Usual)), "it is still changing");
    }

    /// <summary>What its player has chosen, and what a boat fires.</summary>
    [GameTest]
    [TestCase(ExplosionObjectType.HE, ExplosionObjectType.SGM), TestCase(ExplosionObjectType.HE_GM, ExplosionObjectType.HE_GM)]
    public void A_boat_fires_nothing_but_missiles(ExplosionObjectType chosen, ExplosionObjectType fired)
    {
        using var battle = Alone(out var tank, depth: 1);
        tank.ActivateFirstSkill(default);
        battle.Frames(150);
        var shots = new List<ExplosionObjectType>();
        FlyerExplosionObject.onFlyerObjectInit += flyer => shots.Add(flyer.MyExplosionObjectType);
        tank.turret!.InitSecondShell(chosen);
        tank.turret.RequestFireAt(new(0, 0, 15));
        battle.Frames(40);
        Assert.That(shots, Is.EqualTo(new[] { fired, fired }));
    }

    /// <summary>Metres from the boat to the tap.</summary>
    [GameTest]
    public void A_tap_near_the_boat_rows_and_one_farther_away_fires_two_missiles([Values(4.9f, 5.1f)] float distance)
    {
        using var battle = Alone(out var tank, depth: 1);
        Place(new("camera", at: new(0, 14, -6), turn: new(65, 0, 0)) { new Camera() });
        tank.ActivateFirstSkill(default);
        battle.Frames(150);
        var (shots, order) = (new List<double>(), Time.Now);
        // Keeps the seconds from the tap to each missile. A shell of another type is noted as -1,
        // which can match neither 0 nor 0.5 and so fails the check.
        FlyerExplosionObject.onFlyerObjectInit += flyer => shots.Add(flyer.MyExplosionObjectType == ExplosionObjectType.SGM ? Time.Now - order : -1);
        // The spot is lifted to the turret's height before it becomes a point on the screen. At
        // another height the same point would stand for another distance, and the two cases lie
        // only 0.1 m on either side of the border of 5 m.
        var seen = Camera.Main!.ToScreen((tank.Object.Position + tank.Object.Forward * distance) with { Y = tank.turret!.Object.Position.Y });
        ((T61Turret)tank.turret).HoldTapControl(new(seen.X, seen.Y));
        battle.Frames(50);
        var isStroke = distance < 5;
        Assert.That(shots, Is.EqualTo(isStroke ? [] : new[] { 0, 0.5 }).Within(0.041));
        Assert.That((tank.Object.Get<Rowing>().paddleCD.CDPercent < 1, tank.Object.Position.Z > 2), Is.EqualTo((isStroke, isStroke)));
    }

    /// <summary>60 ms on the way.</summary>
    [GameTest]
    public void A_driver_rows_far_and_the_server_lets_the_others_see_it_and_never_puts_him_back()
    {
        using var battle = Begin(out var driver, out var tank);
        var guest = battle.Join();
        // Each peer has a scene of its own, so the pond must be made in the driver's, the guest's
        // and the server's; otherwise they would disagree about where the boat can row.
        foreach (var peer in new[] { driver, guest })
            peer.Do(() => Flood(depth: 1));
        Flood(depth: 1);
        battle.Net.Delay = 3;
        Press(driver);
        battle.Frames(150);
        var (refused, swings) = (0, 0);
        for (var i = 0; i < 400; i++)
        {
            var before = driver.Do(Place).Z;
            driver.Do(() => Own.Object.Get<Rowing>().Use(Place() + Vector3.UnitZ * 3));
            battle.Frames();
            // The driver only rows forwards, so a frame in which his own boat loses ground means
            // that he was put back.
            refused += driver.Do(Place).Z < before ? 1 : 0;
            swings += guest.Do(static () => Own.Object.Part("left oar").LocalRotation != Quaternion.Identity) ? 1 : 0;
        }
        battle.Frames(100);
        // 400 frames are 8 s with a stroke in each, so 32 m means about 4 m a stroke.
        Assert.That((refused, driver.Do(Place).Z), Is.EqualTo((0, 32f)).Within(4));
        Assert.That(Vector3.Distance(tank.Object.Position, driver.Do(Place)), Is.LessThan(0.1f));
        Assert.That(Vector3.Distance(guest.Do(Place), driver.Do(Place)), Is.LessThan(0.1f));
        Assert.That(swings, Is.EqualTo(8 * 30).Within(24), "0.6 s each second");

        static Vector3 Place() => Own.Object.Position;
    }

    /// <summary>On land, or too soon after the last one.</summary>
    [GameTest]
    public void The_server_passes_on_only_strokes_of_a_boat_in_water_one_each_second()
    {
        using var battle = Begin(out var driver, out _);
        var guest = battle.Join();
        Assert.That(Strokes(), Is.Zero, "a tank");
        Press(driver);
        battle.Frames(100);
        Assert.That(Strokes(), Is.Zero, "a boat on land");
        foreach (var peer in new[] { driver, guest })
            peer.Do(() => Flood(depth: 1));
        Flood(depth: 1);
        battle.Frames(100);
        // Orders go out for 75 frames, or 1.5 s. One stroke starts at once and one a second later,
        // and a third would need 2 s.
        Assert.That(Strokes(), Is.EqualTo(2));

        int Strokes()
        {
            var (count, was) = (0, Quaternion.Identity);
            for (var i = 0; i < 75; i++)
            {
                // Sends the order to the server itself in every frame, rather than through Use as
                // the test above does, so that it is the server that has to turn down what comes
                // too soon or on land.
                driver.Do(() => Own.Object.Get<Rowing>().CmdHolderPaddle(T61PaddleState.ForWard));
                battle.Frames();
                var now = guest.Do(static () => Own.Object.Part("left oar").LocalRotation);
                // Counts the frames in which the guest's oar leaves its rest. This tells two
                // strokes apart because the oar swings for 0.6 s and then rests until the next
                // second.
                count += was == Quaternion.Identity && now != was ? 1 : 0;
                was = now;
            }
            // Lets the last stroke run out, so that the next count starts with the oar at rest.
            battle.Frames(50);
            return count;
        }
    }

    [GameTest]
    public void Its_player_sees_on_the_strip_when_he_can_row_again_while_it_is_a_boat()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        var (own, other) = (TankField.Put("T61", before: static tree => tree.Add(new JoyStickController())), TankField.Put("T61", new(8, 0, 0), team: 2));
        battle.Frames(5);
        Assert.That((IsShown(own), IsShown(other)), Is.EqualTo((false, false)));
        ((T61Tank)own).ActivateFirstSkill(default);
        ((T61Tank)other).ActivateFirstSkill(default);
        battle.Frames(100);
        Assert.That((IsShown(own), IsShown(other)), Is.EqualTo((true, false)));
        own.Object.Get<Rowing>().Use(default);
        battle.Frames(25);
        // Half full after 25 frames, or 0.5 s, as the pause between two strokes is one second.
        Assert.That(StripOf(own).Paddle.Image.FillAmount, Is.EqualTo(0.5f).Within(0.05f));

        static bool IsShown(BaseLifeObject tank) => StripOf(tank).Paddle.IsActive;
        static HealthStrip_T61 StripOf(BaseLifeObject tank) => (HealthStrip_T61)Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == tank);
    }

    static TestBattle Begin(out Peer driver, out T61Tank tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        tank = (T61Tank)TankField.Put("T61");
        // The driver must have joined before this, as he is taken as the first client. A guest who
        // joins after Begin gets no tank. The frames that follow give the driver's scene time to
        // receive it.
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    /// <summary>In a pond.</summary>
    static TestBattle Alone(out T61Tank tank, float depth)
    {
        var battle = new TestBattle("Tests/Game_SA_Field");
        Flood(depth);
        tank = (T61Tank)TankField.Put("T61");
        return battle;
    }

    /// <summary>
    /// The depth is also the height of the surface: with 3 the box reaches from Y = 0 up to 3. It
    /// is a trigger, so tanks pass into it instead of standing on it.
    /// </summary>
    static void Flood(float depth) => Place(new("pond", at: new(0, depth, 0), layer: Layer.Water)
    {
        new BoxCollider { Size = new(100, depth, 100), Center = new(0, -depth / 2, 0), IsTrigger = true },
        new BaseWaterSurface(),
    });

    /// <summary>
    /// Looks in the scene of whoever runs it: inside Do it is that peer's copy, outside it is the
    /// server's. It is meant for battles with a single T61; with two of them it would not say which
    /// one it finds.
    /// </summary>
    static T61Tank Own => Scene.Find<T61Tank>()!;

    static void Press(Peer driver) => driver.Do(() => Own.ActivateFirstSkill(default));

    static float Pace() => Own.EndSpeed;
}
