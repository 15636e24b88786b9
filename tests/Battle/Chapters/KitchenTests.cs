/*
 * Checks the tricks of the four kitchen levels: traps, springs, the thief with the cheese and the
 * cube, and the arrow that leads past obstacles. A test enters a level, clears away or holds the
 * enemies that would disturb it, and then steps frames with Drive, Shoot or a loop of its own.
 * Player, enemies and props belong to the scene that Enter has loaded, so they are looked up after
 * it. The tests marked Explicit play several seeds and compare how long it takes with and without
 * a trick.
 */
using Game.Ai;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Devices.Springs;
using Game.Devices.Traps;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

/// <summary>The tricks of the kitchen floor work, and are worth it.</summary>
public sealed class KitchenTests
{
    /// <summary>Where the mouse aims at a trap.</summary>
    static readonly Vector3 Pedal = new(0, 0.35f, 0);

    /// <summary>
    /// Throws if nobody of that type is listed, so it is asked while he is still among the enemies.
    /// </summary>
    static NetTankBody EnemyOf(TankType type) => GameOverDetector.Instance!.Enemies.Cast<NetTankBody>().First(enemy => enemy.tankType == type);

    static void KillAllBut(TankType type)
    {
        // The list is copied first, because a death may change it while the loop is running.
        foreach (var enemy in GameOverDetector.Instance!.Enemies.Cast<NetTankBody>().Where(enemy => enemy.tankType != type).ToArray())
            enemy.SerApplyDead(DeadType.DamageDead);
    }

    /// <summary>Until he is there, or time is up.</summary>
    static void Drive(Vector3 to, float seconds = 8)
    {
        // The way is worked out anew at each frame, so a push aside is corrected, and height does
        // not count. If time runs out he simply stops; whether he has arrived is for the caller to
        // check.
        for (var i = 0; i < seconds * Second && (to - Player.Object.Position) with { Y = 0 } is var way && way.Length() > 0.5f; i++)
        {
            Player.ApplyMoveTowards(new(way.X, way.Z), 1);
            Frames(1);
        }
    }

    /// <summary>
    /// Waits for the gun, and then a full second, so the shell has landed and its effect can be
    /// checked at once.
    /// </summary>
    static void Shoot(Vector3 at)
    {
        while (!Player.AIFinishCD())
            Frames(1);
        Player.AIRequestFireAt(at);
        Frames(Second);
    }

    /// <summary>One shot at the row of traps opens a way, and 20 s are enough to go in and out.</summary>
    [GameTest]
    public void One_shot_opens_the_way_to_the_cube_among_the_crumbs([Values(TankType.E1, TankType.E4, TankType.T2)] TankType tank)
    {
        // The tank is added to the player's data before it is selected, and both happen before
        // Enter, which begins the level with it.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)tank, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(tank);
        Enter("Game_SA_E3_0");
        // One enemy is left, so the level is not won, and he is held, so that a loss of hit points
        // would come from a trap.
        KillAllBut(TankType.E8);
        EnemyOf(TankType.E8).Object.Find<BTTankController>()!.Hold();
        var cube = Scene.Find<CubeBonus>()!.Object.Position;
        // Picks the traps that point along the x axis, to within about 26°, as the cosine is above
        // 0.9.
        var row = Scene.FindAll<NetAntiTankMain>().Where(trap => Math.Abs(trap.Object.Forward.X) > 0.9f).ToArray();
        // The trap nearest to the cube in x leaves the straightest way through the gap.
        var trap = row.MinBy(trap => Math.Abs(trap.Object.Position.X - cube.X))!;
        Assert.That(row, Has.Length.EqualTo(4));
        Player.Object.Position = trap.Object.Position - new Vector3(0, 0, 5);
        Frames(10);
        Shoot(trap.Object.Position + Pedal);
        // The neighbours must not go off with it, or the shot would open more than one gap.
        Assert.That(row.Count(static trap => trap.Exploded), Is.EqualTo(1));
        Drive(cube);
        Assert.That(CubeBonus.gotCubeBonus);
        Drive(trap.Object.Position - new Vector3(0, 0, 5));
        Assert.That(Player.hp, Is.EqualTo(Player.maxHp));
        // Checked after the way in and the way back: the trap must still be spent when he has
        // passed it a second time.
        Assert.That(trap.Exploded, "there was time enough");
    }

    /// <summary>Nobody lands on the cupboards, or gets stuck before the tins.</summary>
    /// <param name="up">Where he drives onto the two that lead in, in metres from the middle of the lower one; the upper one is 3 m away.</param>
    /// <param name="aside">Where he drives onto the one that leads out.</param>
    [GameTest]
    [TestCase(-0.5f, -0.5f)]
    [TestCase(1.5f, 0)]
    [TestCase(3.5f, 0.5f)]
    public void Springs_lead_into_the_ring_of_tins_and_another_one_out(float up, float aside)
    {
        Enter("Game_SA_E3_1");
        KillAllBut(TankType.E3);
        HoldDrivers();
        // Sorted by x, the first spring is the one that leads out. The others lead in, and the
        // lower of them has the smaller z.
        var (cube, springs) = (Scene.Find<CubeBonus>()!.Object.Position, Scene.FindAll<NetSpringBox>().Select(static spring => spring.Object.Position).OrderBy(static place => place.X).ToArray());
        // With the upper spring 3 m away, -0.5 is just below the lower one, 1.5 is midway between
        // the two and 3.5 is just above the upper one.
        var entrance = springs[1..].MinBy(static spring => spring.Z) + new Vector3(0, 0, up);
        Player.Object.Position = entrance + new Vector3(4, 0, 0);
        Drive(entrance, 1);
        Frames(2 * Second);
        Assert.That(Vector3.Distance(Player.Object.Position, springs[0]), Is.GreaterThan(6), "he has time to look around");
        Drive(cube);
        Assert.That(CubeBonus.gotCubeBonus);
        Drive(cube + new Vector3(0, 0, 3), 2);
        // He first goes to a point 3 m above the spring and then straight down onto it, so that he
        // is thrown downwards, out of the ring.
        Drive(springs[0] + new Vector3(aside, 0, 3), 3);
        Drive(springs[0] + new Vector3(aside, 0, 0), 1);
        Frames(2 * Second);
        Assert.That(Player.Object.Position.Z, Is.LessThan(springs[0].Z - 6));
        Assert.That(Player.Object.Position.Y, Is.LessThan(0.5f), "not on the tins");
    }

    /// <summary>He runs from hole to hole, and always comes back to the cheese, unless somebody waits there.</summary>
    [GameTest]
    public void The_thief_is_never_stuck([Values] bool isAwaited)
    {
        // Meal is the longest rest allowed, in seconds, and Step is the time between two looks at
        // him.
        const float Meal = 3.6f, Step = 0.2f;
        Enter("Game_SA_E3_2", seconds: 4); // he is not at the cheese yet
        KillAllBut(TankType.E8);
        var (thief, cheese) = (EnemyOf(TankType.E8), Scene.Find<Larder>()!.Cheese);
        if (isAwaited)
            Player.Object.Position = cheese;
        var (last, rested, longest, visits, wasThere) = (thief.Object.Position, 0f, 0f, 0, false);
        for (var second = 0f; second < 60; second += Step)
        {
            Frames((int)(Step * Second));
            var place = thief.Object.Position;
            // Less than 0.1 m in 0.2 s, which is slower than half a metre a second, counts as
            // rest. One faster step sets the count back to zero.
            rested = Vector3.Distance(place, last) < 0.5f * Step ? rested + Step : 0;
            longest = Math.Max(longest, rested);
            var isThere = Vector3.Distance(place, cheese) < 2;
            // Only coming near counts, not staying there, so a long meal is one visit.
            visits += isThere && !wasThere ? 1 : 0;
            (last, wasThere) = (place, isThere);
        }
        Assert.That(longest, Is.LessThan(Meal));
        // If the player stands at the cheese, the thief must not come within 2 m of it even once.
        // Otherwise more than three visits are due in 60 s.
        Assert.That(visits, isAwaited ? Is.Zero : Is.GreaterThan(3));
        Assert.That(thief.hp, Is.EqualTo(thief.maxHp), "he knows the trap");
    }

    /// <summary>From the left, the shell comes straight towards him too.</summary>
    [GameTest]
    [TestCase(-9, 0), TestCase(0, -6)]
    public void The_trap_catches_the_thief_at_his_meal_from_wherever_one_shoots_at_it(float x, float z)
    {
        Enter("Game_SA_E3_2");
        KillAllBut(TankType.E8);
        var (thief, cheese, trap) = (EnemyOf(TankType.E8), Scene.Find<Larder>()!.Cheese, Scene.Find<NetAntiTankMain>()!);
        Player.Object.Position = trap.Object.Position + new Vector3(x, 0, z);
        for (var (frame, rested) = (0, 0); frame < 60 * Second && !trap.Exploded; frame++)
        {
            // The turret is kept on the trap the whole time, so the shot is not delayed by turning
            // when the thief sits down.
            Player.turret!.SerAIRotateTowards(trap.Object.Position - Player.Object.Position);
            // Counts frames in a row within 1.2 m of the cheese. More than half a second of them
            // shows that he is eating and not just running past.
            rested = Vector3.Distance(thief.Object.Position, cheese) < 1.2f ? rested + 1 : 0;
            if (rested > Second / 2 && Player.AIFinishCD())
                Player.AIRequestFireAt(trap.Object.Position + Pedal);
            Frames(1);
        }
        Frames(5);
        Assert.That(thief.maxHp - thief.hp, Is.GreaterThan(2000));
    }

    [GameTest]
    [TestCase(10)]
    [TestCase(9000)]
    public void The_thief_carries_the_cube_until_he_is_hit(int damage)
    {
        Enter("Game_SA_E3_2");
        // The other enemies stay alive here, so even the blow of 9000 does not win the level, and
        // the cube has to fall and be fetched.
        var (thief, cube) = (EnemyOf(TankType.E8), Scene.Find<CubeBonus>()!.Object);
        Frames(4 * Second);
        Assert.That(Vector3.Distance(cube.Position, thief.Object.Position), Is.LessThan(2));
        Player.Object.Position = thief.Object.Position + new Vector3(0, 0, 2);
        Frames(2);
        Assert.That(CubeBonus.gotCubeBonus, Is.False, "it cannot be taken from his tail");
        // The small hit only startles him: he can lose more than 2000, as the test with the trap
        // shows. The drop must not depend on his death.
        thief.SerAPI_ApplyDamage(new() { damage = damage }, Player.Object);
        Frames(2 * Second);
        Assert.That(cube.Position.Y, Is.LessThan(0.5f));
        Player.Object.Position = cube.Position;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>The level is won with that hit, and it would be too late to fetch it.</summary>
    [GameTest]
    public void The_last_thief_gives_up_the_cube_with_his_last_breath()
    {
        Enter("Game_SA_E3_2");
        KillAllBut(TankType.E8);
        Frames(4 * Second);
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        EnemyOf(TankType.E8).SerAPI_ApplyDamage(new() { damage = 9000 }, Player.Object);
        // No frame passes between the hit and this check, so the cube has to be credited within
        // the call that deals the damage.
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>Whoever lets it lie sees him carry it off again.</summary>
    [GameTest]
    public void The_thief_comes_back_for_what_he_has_lost()
    {
        Enter("Game_SA_E3_2");
        KillAllBut(TankType.E8);
        var (thief, cube) = (EnemyOf(TankType.E8), Scene.Find<CubeBonus>()!.Object);
        Frames(4 * Second);
        thief.SerAPI_ApplyDamage(new() { damage = 10 }, Player.Object);
        // The player goes far away, or he might pick the cube up himself before the thief returns.
        Player.Object.Position = new(0, 0, -20);
        Frames(2 * Second);
        var place = cube.Position;
        Assert.That(Vector3.Distance(thief.Object.Position, place), Is.GreaterThan(2), "he bolts first");
        // Height tells who has it: on the floor the cube lies below 0.5 m, and when he carries it,
        // it is higher.
        for (var i = 0; i < 20 * Second && cube.Position.Y < 0.5f; i++)
            Frames(1);
        Assert.That(cube.Position.Y, Is.GreaterThan(0.5f));
    }

    /// <summary>He looks first: a player who waits before one of the holes never meets him there.</summary>
    [GameTest]
    public void The_thief_does_not_come_out_where_somebody_waits()
    {
        Enter("Game_SA_E3_2");
        KillAllBut(TankType.E8);
        var (thief, holes) = (EnemyOf(TankType.E8).Object, Scene.FindAll<MouseHole>().Select(static hole => hole.Object).ToArray());
        // The point is given in the hole's own directions, so it is 3 m before the opening
        // whichever way the wall faces.
        Player.Object.Position = holes[0].PointToWorld(new(0, 0, 3));
        var (exits, wasInside) = (new HashSet<SceneObject>(), false);
        for (var i = 0; i < 60 * Second; i++)
        {
            Frames(1);
            var isInside = thief.Find<InTheWall>() != null;
            // He was in the wall a frame ago and is not now, so the hole nearest to him is the one
            // he has come out of.
            if (wasInside && !isInside)
                exits.Add(holes.MinBy(hole => Vector3.Distance(hole.Position, thief.Position))!);
            wasInside = isInside;
        }
        // More than one exit shows that he kept running. Without that, he could pass by never
        // coming out at all.
        Assert.That((exits.Count > 1, exits.Contains(holes[0])), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Who_hits_the_thief_on_the_nose_for_good_finds_him_before_that_hole()
    {
        Enter("Game_SA_E3_2");
        KillAllBut(TankType.E8);
        var thief = EnemyOf(TankType.E8);
        while (thief.Object.Find<InTheWall>() == null)
            Frames();
        while (thief.hp > 0)
        {
            Frames();
            // Waits until he is in line with a hole, to 0.1 m, and 1 to 1.2 m behind its opening,
            // as positive z lies before it. He dies at just that moment, still within the wall.
            if (Scene.FindAll<MouseHole>().Exists(hole => hole.Object.PointToLocal(thief.Object.Position) is { X: > -0.1f and < 0.1f, Z: > -1.2f and < -1 }))
                thief.SerApplyDead(DeadType.DamageDead);
        }
        var place = thief.Object.Position;
        Frames(3 * Second);
        // The tolerance is for the distance: he may lie up to 1.5 m from where he was hit, and
        // must no longer be carried.
        Assert.That((Vector3.Distance(thief.Object.Position, place), thief.IsCarried), Is.EqualTo((0f, false)).Within(1.5f));
    }

    /// <summary>Who stays behind the traps and lets them come needs fewer shots than on a bare floor.</summary>
    [Explicit, GameTest]
    public void It_pays_to_lead_them_across_the_traps()
    {
        // Both sides play the same Lead with the same seeds. They differ only in whether the traps
        // are left standing.
        Tricks.Pays(static seed => ChapterTests.Play("Game_SA_E3_0", seed, trick: static () => Lead(acrossTraps: true)),
            than: static seed => ChapterTests.Play("Game_SA_E3_0", seed, trick: static () => Lead(acrossTraps: false)));

        static int Lead(bool acrossTraps)
        {
            const float Sight = 11, Width = 6;
            Frames(4 * Second);
            if (!acrossTraps)
                foreach (var trap in Scene.FindAll<NetAntiTankMain>())
                    trap.Object.Destroy();
            var (start, home) = (Time.Now, Player.Object.Position - new Vector3(0, 0, 3));
            // Ends after 60 s, with the player's death, or when a single enemy is left.
            while (Time.Now - start < 60 && Player.hp > 0 && GameOverDetector.Instance!.Enemies is { Count: > 1 } enemies)
            {
                // He changes sides every 4 s: in the first 4 s he makes for 6 m to the right of
                // home, in the next 4 s for 6 m to the left.
                var (here, side) = (Player.Object.Position, (int)((Time.Now - start) / 4) % 2 == 0 ? Width : -Width);
                var way = home + new Vector3(side, 0, 0) - here;
                if (way.Length() > 1)
                    Player.ApplyMoveTowards(new(way.X, way.Z), 1);
                if (Player.AIFinishCD() && enemies.MinBy(enemy => Vector3.Distance(enemy.Object.Position, here)) is { } nearest && Vector3.Distance(nearest.Object.Position, here) < Sight)
                    Player.AIRequestFireAt(nearest.Center);
                Frames(1);
            }
            // The 4 are the seconds waited before the start was taken, so they count as well.
            return 4 + (int)(Time.Now - start);
        }
    }

    /// <summary>
    /// Finds the tins by the name of the object above each model, and sorts them from the lowest z
    /// up, so the first is the one he reaches first.
    /// </summary>
    static Vector3[] LyingTins() =>
        [.. Scene.Active.FindAllBelow<ModelView>().Select(static view => view.Object.Parent!).Where(static thing => thing.Name.Contains("LyingTin"))
            .Select(static tin => tin.Position).OrderBy(static tin => tin.Z)];

    /// <summary>The clue speaks of them. Who does not think of them is shown the way.</summary>
    [GameTest]
    public void The_arrow_leads_through_the_tins_that_lie()
    {
        Enter("Game_SA_E3_1", seconds: 0);
        HoldDrivers();
        // Only the enemy farthest up is left, so the arrow has one goal, and the way to him leads
        // past the tins.
        foreach (var enemy in GameOverDetector.Instance!.Enemies.OrderBy(static enemy => enemy.Object.Position.Z).SkipLast(1).ToArray())
            enemy.SerApplyDead(DeadType.DamageDead);
        var (arrow, ways) = (Scene.Find<TrailArrow>()!, new List<float>());
        foreach (var tin in LyingTins())
        {
            // While no arrow is shown he stands still, and the frames count against his 25 s for
            // this tin.
            for (var i = 0; i < 25 * Second && Player.Object.Position.Z < tin.Z; i++, Frames())
                if (arrow.Look.IsActive)
                    Player.ApplyMoveTowards((arrow.Object.Position - Player.Object.Position).XZ_To_Vector2(), 1);
            // How far he is beside the tin's middle when he gets level with it. Within 2 m counts
            // as through it.
            ways.Add(Player.Object.Position.X - tin.X);
        }
        Assert.That(ways, Has.All.EqualTo(0).Within(2));
    }

    /// <summary>Those who chase him do not see them. He does.</summary>
    /// <param name="x">From where he goes to the timer, or to the last enemy.</param>
    [GameTest]
    [TestCase("Game_SA_E3_0", 1.5f, -15)]
    [TestCase("Game_SA_E3_3", -4.6f, -10.6f)]
    public void The_arrow_leads_round_the_traps(string level, float x, float z)
    {
        Enter(level);
        HoldDrivers();
        // Where no lesson step is under way, the last enemy takes its place as the goal. The
        // drivers are held, so he stays where he is.
        if (TeachStep.currentTeachStep == null)
            KillAllBut(TankType.E8);
        Player.ChangePosition(new(x, 0, z));
        var (way, goal) = (new ShownWay(), TeachStep.currentTeachStep?.Object.Position ?? EnemyOf(TankType.E8).Object.Position);
        for (var i = 0; i < 20 * Second && Vector3.Distance(Player.Object.Position, goal) > 4; i++, Frames())
        {
            Player.ApplyMoveTowards((way.Follow(Player.Object.Position, goal, 3).Place - Player.Object.Position).XZ_To_Vector2(), 1);
            // Looked at in each frame, so the message names the place where he ran into the trap.
            Assert.That(Scene.FindAll<NetAntiTankMain>().Exists(static trap => trap.Exploded), Is.False, $"{Player.Object.Position}");
        }
        Assert.That(Vector3.Distance(Player.Object.Position, goal), Is.LessThan(4.1f));
    }

    /// <summary>Nobody has to aim at a tunnel.</summary>
    /// <param name="way">1 is up on the map, -1 down, on the way back.</param>
    [GameTest]
    [TestCase(-3, 1)]
    [TestCase(1.6f, 1)]
    [TestCase(3, 1)]
    [TestCase(2.3f, -1)]
    public void Who_comes_at_the_tin_from_aside_slides_in(float aside, int way)
    {
        Enter("Game_SA_E3_1");
        var tin = LyingTins()[0];
        // He starts 4.5 m before the tin as seen in his direction: below it for 1, above it for
        // -1.
        Player.Object.Position = tin + new Vector3(aside, 0, way * -4.5f);
        for (var i = 0; i < 2.6f * Second; i++)
        {
            // He steers straight on and never towards the middle, so whatever brings him in from
            // aside is not his steering.
            Player.ApplyMoveTowards(new(0, way), 1);
            Frames(1);
        }
        // Multiplied by the direction, beyond the tin is positive on both ways: 3 m below it with
        // way -1 gives 3, which passes.
        Assert.That((Player.Object.Position.Z - tin.Z) * way, Is.GreaterThan(2.5f));
    }

    /// <summary>He comes back to the cheese, and beside it stands a trap: who shoots at that has him long before those who chase him.</summary>
    [Explicit, GameTest]
    public void It_pays_to_shoot_at_the_trap_beside_the_thief()
    {
        const int Runs = 5;
        var (chased, trapped) = (0f, 0f);
        for (var seed = 1; seed <= Runs; seed++)
        {
            chased += SecondsToCatchHim(seed, withTrap: false);
            trapped += SecondsToCatchHim(seed, withTrap: true);
        }
        TestContext.Out.WriteLine($"{chased / Runs:0} s, with the trap {trapped / Runs:0} s");
        // A fifth of the time must be saved: if the chase takes 50 s on average, the trap has to
        // do it in under 40 s.
        Assert.That(trapped, Is.LessThan(chased * 0.8f));

        static float SecondsToCatchHim(int seed, bool withTrap)
        {
            // The seed is set before Enter, so that chance is already fixed while the level is
            // being set up.
            Chance.Source = new Random(seed).NextDouble;
            Enter("Game_SA_E3_2");
            // Without the trap TestPlayer hunts him. With it nobody drives, and the loop below
            // only aims and fires from where the player starts.
            if (!withTrap)
                Scene.Active.Add(new TestPlayer());
            var (thief, cheese, trap, start) = (EnemyOf(TankType.E8), Scene.Find<Larder>()!.Cheese, Scene.Find<NetAntiTankMain>()!.Object.Position, Time.Now);
            // A thief who is not caught counts with about 100 s, so a failed run still weighs in
            // the average.
            while (thief.hp > 0 && Time.Now - start < 100)
            {
                if (withTrap)
                {
                    Player.hp = Player.maxHp; // he waits for the thief alone
                    Player.turret!.SerAIRotateTowards(trap - Player.Object.Position);
                }
                // He fires only when the thief is within 1.5 m of the cheese, because the trap
                // stands beside it and would be wasted at other times.
                if (withTrap && Vector3.Distance(thief.Object.Position, cheese) < 1.5f && Player.AIFinishCD())
                    Player.AIRequestFireAt(trap + Pedal);
                Frames(1);
            }
            return (float)(Time.Now - start);
        }
    }
}
