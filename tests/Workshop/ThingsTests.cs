/*
 * Plays small battles and checks how the things on a map behave: exits, ferries, belts, bushes,
 * water, slates and more. A test calls Enter with a map written as text, then places or drives the
 * player, lets time pass with Frames and asserts on Player, Map and static state such as
 * Construct_Exit.current. In that text a slash ends a row along x, the first row has the highest
 * z, two spaces part the floors from the lowest up, and the head may give letters a meaning. Enter
 * must come first, since Player and Map belong to the battle it starts. Some tests hand CMapData
 * to BuildScene instead.
 */
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Game.Data.Workshop;
using Game.Devices.Pickups;
using Game.Devices.Platforms;
using Game.Devices.Wormholes;
using Game.Workshop;
using Game.Workshop.Blocks;
using Game.Workshop.Guards;
using Game.Workshop.Things;
using Tests.Net;
using Tests.Ui;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

public sealed class ThingsTests
{
    /// <summary>Nor on the bar behind it, which only tanks meet: on top of that he could not move.</summary>
    [GameTest]
    public void Whom_a_spring_throws_over_a_gap_onto_the_exit_gets_out([Values(1, 2)] int gap, [Values(0, 0.6f, -0.6f)] float aside)
    {
        // With gap 2 the exit lies at x = 6 on floor 0, while the start and the spring at x = 3
        // belong to the floors above. He therefore has to fly over two empty cells and come down
        // one floor lower.
        var air = new string('.', gap);
        Enter($"SinglePlay/....{air}X  E###{air}.  ...s{air}.");
        var hasLeft = false;
        Construct_Exit.onTankEnterExit += () => hasLeft = true;
        // A cell is 3 wide, so 0.6 to either side still keeps him within the lane. Start and goal
        // are shifted alike, which makes him drive parallel to the row.
        Player.Object.Position = Map.TopOf(new(1, 1, 0)) + new Vector3(0, 0, aside);
        DriveTo(Map.TopOf(new(4 + gap, 0, 0)) + new Vector3(0, 0, aside), seconds: 4);
        Frames(3 * Second);
        // The top of floor 0 lies at height 2, so a height above 1.5 shows that he rests on the
        // exit and has not dropped past it. The event alone would not tell, as he could touch the
        // exit and fall afterwards.
        Assert.That((hasLeft, Player.Object.Position.Y > 1.5f), Is.EqualTo((true, true)), $"{Player.Object.Position}");
    }

    [GameTest]
    public void The_exit_opens_when_no_enemy_is_left()
    {
        Enter("SinglePlay; 1 = E1; 2 = E10/#######  ...1...  ......./E#####X  .......  ......./#######  ...2...  .......");
        var (opened, alerts) = (0, 0);
        Construct_Exit.onTankEnterExit += () => opened++;
        var exit = Map.Things.OfType<Construct_Exit>().Single();
        var enemies = Map.Things.OfType<Construct_Tank>().Select(static tank => tank.SubNetObject!.Get<NetTankBody>()).ToArray();
        Assert.That(enemies.Select(static enemy => (enemy.teamID, enemy.hp, enemy.armor, enemy.turret!.shellDamage.damage, enemy.turret.ViewFieldDistance)),
            Is.EqualTo(new[] { (2, 1949, 0, 196, 11f), (2, 2275, 0, 233, 11) }));
        Player.SerSetInvincible = true;
        // The alert is read and then hidden on each visit before he steps off to the far end. A
        // sum of 1 after two visits thus proves that the second one raised no new alert, not that
        // the first was still open.
        for (var visit = 0; visit < 2; visit++)
        {
            Stand(new(6, 0, 1));
            if (AlertView.IsShown)
                alerts++;
            AlertView.HideView();
            Stand(new(0, 0, 1));
        }
        Assert.That((opened, alerts, exit.EnemiesLeft), Is.EqualTo((0, 1, 2)), "it says so once");
        foreach (var enemy in enemies)
            enemy.SerAPI_ApplyDamage(DamageFactory.FatalDamage, Player.Object);
        // Both enemies are dead by now, so height is the one thing that differs from the next
        // call: he is 0.9 above the ground, at 2.9, and the exit must not count him as a visitor.
        Stand(new(6, 0, 1), higher: 2.9f - 2);
        Assert.That(opened, Is.Zero, "he has to stand on it");
        Stand(new(6, 0, 1));
        Assert.That((opened, Construct_Exit.current, exit.EnemiesLeft), Is.EqualTo((1, exit, 0)), "though the wrecks still lie there");
        Frames(2 * Second);
        Assert.That(ModelView.RoomOf(exit.Bar.Bar).Min.Z, Is.GreaterThan(ModelView.RoomOf(exit.Bar.Counter).Max.Z), "the raised bar leaves the number in sight");
    }

    /// <summary>The key that he has just pressed when the words come is no answer to them.</summary>
    [GameTest]
    public void Who_reads_that_the_way_out_is_shut_just_drives_on()
    {
        Enter("SinglePlay; 1 = E1/#######  ...1.../E#####X  ...t...");
        Stand(new(6, 0, 0));
        // This stroke follows the alert at once and must leave it open and the game paused. The
        // same key a second later closes it and lifts the pause, so the wait between the two
        // strokes is what the test is about.
        UiPlay.Strike(Key.A);
        Assert.That((AlertView.IsShown, TimeSpeedController.pause), Is.EqualTo((true, true)));
        Frames(Second);
        UiPlay.Strike(Key.A);
        Frames(Second);
        Assert.That((AlertView.IsShown, TimeSpeedController.pause), Is.EqualTo((false, false)));
    }

    /// <summary>
    /// The map is 5 by 3 cells with exits in the middle of three edges. Each bridge has to turn its
    /// x axis outwards: at x = 4 to +x, at x = 0 to -x, and at z = 2, which is the first row of the
    /// text, to +z. Directions are compared by distance because a rotation leaves rounding errors.
    /// </summary>
    [GameTest]
    public void A_bridge_leads_away_from_the_map()
    {
        Enter("SinglePlay/..X..  ...../X###X  ...../..E..  .....");
        var ways = Map.Things.OfType<Construct_Exit>().ToDictionary(static exit => (exit.pos.x, exit.pos.z), static exit => Vector3.Transform(Vector3.UnitX, exit.ExitBridgeShouldRotation()));
        Assert.That(Vector3.Distance(ways[(4, 1)], Vector3.UnitX), Is.LessThan(0.01f));
        Assert.That(Vector3.Distance(ways[(0, 1)], -Vector3.UnitX), Is.LessThan(0.01f));
        Assert.That(Vector3.Distance(ways[(2, 2)], Vector3.UnitZ), Is.LessThan(0.01f));
        Assert.That(Map.Things.OfType<Construct_Exit>().Select(exit => Vector3.Distance(exit.Way.Right, ways[(exit.pos.x, exit.pos.z)])), Has.All.LessThan(0.01f), "the arrows on the mat say so");
    }

    [GameTest]
    public void Who_has_driven_onto_a_revive_point_comes_back_there()
    {
        Enter("SinglePlay/ER##R#X");
        Assert.That(Construct_RevivePoint.Current, Is.Null);
        var points = Map.Things.OfType<Construct_RevivePoint>().ToArray();
        foreach (var point in points)
        {
            Stand(point.pos);
            Assert.That(Construct_RevivePoint.Current, Is.EqualTo(point));
        }
        // The loop went through the points in this same order, so points[1] was reached last and
        // is the current one. It shows green, while the point he used before it has gone to the
        // other colour.
        Assert.That(points.Select(static point => (Vector4)point.mr.Color), Is.EqualTo(new Vector4[] { Color.Hex(0xE7B100), new Color(0, 1, 0) }));
        Assert.That(points[1].RevivePos, Is.EqualTo(Map.TopOf(points[1].pos)));
        // Deleting the current point must leave none at all: the game does not fall back on
        // points[0], although he has been there too.
        CMapGameSceneModule.Instance!.DeleteObjectOutRoot(points[1]);
        Assert.That(Construct_RevivePoint.Current, Is.Null);
    }

    /// <summary>
    /// Takes the ids of the table that also have a template to build from; an id without one could
    /// not be placed on a map.
    /// </summary>
    static IEnumerable<string> Types => from id in TableReader.ConstructItemsTable.Keys where Template.Has($"Construct/{id}") select $"{id}";

    /// <summary>Also with faulty words about what they know.</summary>
    [GameTest]
    public void Everything_in_the_table_can_stand_on_a_map_and_is_written_as_it_was()
    {
        Assert.That(Types.Count(), Is.GreaterThan(50));
        Enter("SinglePlay/E#X");
        var bound = new XZPos(12, 12);
        // A full floor of 12 by 12 cells carries the things two floors higher. Its own type and
        // water are left out of the list of things.
        var floor = from x in Enumerable.Range(0, 12) from z in Enumerable.Range(0, 12) select new MapThing("51", new(x, 0, z));
        foreach (var info in new[] { "", "7", "x" })
        {
            // Things fill every second row, twelve to a row: number 13 gets x = 1 and z = 13 / 12
            // * 2 = 2. The six usable rows hold 72 things; the 73rd would land on z = 12, outside
            // the bound.
            var things = Types.Where(static type => type is not ("51" or CMapCommon.WATER_ID)).Select((type, i) => new MapThing(type, new(i % 12, 2, i / 12 * 2), info)).ToArray();
            var module = CMapGameSceneModule.Instance!;
            module.BuildScene(new() { data = CMapData.Of(floor.Concat(things), bound, CMapGameMode.PVE), mode = (int)CMapGameMode.PVE });
            Frames(10);
            // The map is written to JSON, read back and compared with what the module holds, in
            // any order. This runs for empty, numeric and unreadable info, so odd info must
            // neither stop the building nor get lost between holding and writing.
            Assert.That(CMapData.Read(module.GetMapJson(1, CMapGameMode.PVE)).data, Is.EquivalentTo(module.MapData!.data));
            module.DeleteAllSceneObj();
            Frames(2);
            Assert.That(Scene.FindAll<NetTankBody>(), Has.Count.EqualTo(1), "only the player is left");
        }
    }

    /// <summary>The third hole names the first one, too, but that does not know it.</summary>
    [GameTest]
    public void Two_belong_together_only_if_both_say_so()
    {
        Enter("SinglePlay/E#X");
        // Packs a cell into the number by which things name their partner. The bound given here
        // has to equal the one passed to CMapData.Of below, or the numbers would point to other
        // cells.
        static int At(int x) => CMapCommon.XYZPos_To_IntPos(new(x, 0, 0), new(9, 1));
        var module = CMapGameSceneModule.Instance!;
        module.BuildScene(new()
        {
            data = CMapData.Of([
                new("7", new(0, 0, 0), $"{At(1)}"), new("7", new(1, 0, 0), $"{At(0)}"), new("7", new(2, 0, 0), $"{At(0)}"),
                new("8", new(3, 0, 0), $"0{At(4)}"), new("8", new(4, 0, 0), $"1{At(3)}"), new("8", new(5, 0, 0), $"1{At(3)}"), new("8", new(6, 0, 0), ""),
            ], new(9, 1), CMapGameMode.PVE),
        });
        var holes = module.targetRoot.Things.OfType<Construct_WormHole>().ToArray();
        Assert.That(holes.Select(static hole => hole.another), Is.EqualTo(new[] { holes[1], holes[0], null }));
        Assert.That(holes[0].SubNetObject!.Get<NetWormhole>().anotherHole, Is.EqualTo(holes[1].SubNetObject!.Get<NetWormhole>()));
        var platforms = module.targetRoot.Things.OfType<Construct_FloatMovePlatform>().ToArray();
        // In a platform's info the first digit says whether the ferry starts there and the rest
        // names the partner. The third platform names the first, which answers only to the second:
        // it gets no partner and saves an empty text, yet keeps its start mark and an active
        // ferry. Empty info gives neither partner nor start.
        Assert.That(platforms.Select(static platform => (platform.another, platform.isStartPos, platform.Platform.Object.IsActive, platform.SaveData())),
            Is.EqualTo(new[] { (platforms[1], false, false, $"0{At(4)}"), (platforms[0], true, true, $"1{At(3)}"), (null, true, true, ""), (null, false, false, "") }));
    }

    [GameTest]
    public void A_ferry_takes_the_player_across()
    {
        Enter("SinglePlay; p = platform/#####p....p#X/E####.......#");
        var start = Map.Things.OfType<Construct_FloatMovePlatform>().Single(static platform => platform.isStartPos);
        Stand(new(4, 0, 1)); // it comes to him
        // Waits until the ferry lies at its landing, but no longer than 15 seconds, so that a
        // ferry that never comes makes the test fail instead of hang.
        for (var i = 0; i < 15 * Second && Vector3.Distance(start.Platform.Object.Position, start.Landing.Position) > 0.01f; i++)
            Frames();
        Stand(new(5, 0, 1), higher: 0.1f);
        // The greatest x is kept over the whole ride, because the ferry may already be on its way
        // back when the nine seconds end. It must match the second platform cell, x = 10.
        var highest = Player.Object.Position.X;
        for (var i = 0; i < 9 * Second; i++)
        {
            Frames();
            highest = MathF.Max(highest, Player.Object.Position.X);
        }
        Assert.That(highest, Is.EqualTo(Map.TopOf(new(10, 0, 1)).X).Within(0.3f));
        Assert.That(Player.Object.Position.Y, Is.EqualTo(2).Within(0.1f), "at the height of the shore");
    }

    /// <summary>It goes round a corner, and up to the next floor.</summary>
    [GameTest]
    public void Belts_carry_whoever_stands_on_them()
    {
        // The way runs from (1, 0) along +z over the two belts f, turns at z = 2 onto the belts c,
        // which carry towards +x, and climbs the ramp at x = 3 to the upper floor. The goal is the
        // cell right behind the ramp.
        Enter("SinglePlay; c = conveyor; f = conveyor 3; u = conveyor_ramp/#ccc###  ...u##X/#f#####  ......./Ef#####  .......");
        Stand(new(1, 0, 0), higher: 0.05f);
        Frames(12 * Second);
        Assert.That(Vector3.Distance(Player.Object.Position, Map.TopOf(new(4, 1, 2))), Is.LessThan(1.7f), $"{Player.Object.Position}");
    }

    /// <summary>The exam lends its shells: many others have none that open tin.</summary>
    [GameTest]
    [TestCase(CMapGameSceneMode.BattleMode, ExplosionObjectType.SS, true, "tin_needs_shell")]
    [TestCase(CMapGameSceneMode.BattleMode, ExplosionObjectType.HE, false, "")]
    [TestCase(CMapGameSceneMode.SelfReviewMode, ExplosionObjectType.HE, true, "tin_in_exam")]
    public void Nobody_proves_a_map_by_opening_tin_and_he_reads_why_it_stays_shut(CMapGameSceneMode mode, ExplosionObjectType shell, bool isWhole, string words)
    {
        Enter("SinglePlay/#####  ...../E###X  ..b../#####  .....");
        // The tin is put in after the map has been built, in the middle of the shell's path: the
        // shell starts in column 0 of the same row and heads for +x.
        Map.Blocks![new(2, 1, 1)] = new(Block.Tin);
        CMapCenter.CurrentGameSceneMode = mode;
        NetTankShellManager.instance!.CreateExplosionObject(shell, Payload.Of(new ShellCommand(NetFrame.CurrentFrame, Map.TopOf(new(0, 0, 1)) + new Vector3(0, 0.7f, 0.5f), new(15, 0, 0))),
            Player.Object, new() { damage = 500 });
        Frames(Second);
        // A toast that is missing or inactive counts as empty text. The case with no words thus
        // demands that nothing is shown, and it skips the lookup of an empty key.
        Assert.That((Map.Blocks[new(2, 1, 1)].Wear.IsWhole, Toast.instance is { Object.IsActive: true } toast ? toast.contentText!.Text : ""),
            Is.EqualTo((isWhole, words == "" ? "" : Localization.Get(words))));
    }

    /// <summary>Also who has stood on it for a while.</summary>
    [GameTest]
    public void Who_drives_against_a_belt_gets_ahead()
    {
        Enter("SinglePlay; c = conveyor/##########/E########X/##cccccc##/##########");
        Stand(new(4, 0, 1), higher: 0.05f);
        var start = Player.Object.Position.X;
        Frames(Second);
        var carried = Player.Object.Position.X;
        for (var i = 0; i < 2 * Second; i++, Frames())
            Player.ApplyMoveTowards(-Vector2.UnitX, 1);
        // The belt takes him 3.2 along +x in one second. Driving the other way he gains 4.8 in two
        // seconds, so he nets 2.4 a second against it. The comparer adds up both errors and allows
        // less than 0.5 in total.
        Assert.That((carried - start, carried - Player.Object.Position.X), Is.EqualTo((3.2f, 4.8f)).Using<(float A, float B)>(static (a, b) => Math.Abs(a.A - b.A) + Math.Abs(a.B - b.B) < 0.5f));
    }

    /// <summary>Into the wall, away from it or along it: he drives as on any ground, and stands as quietly. Only the last one carries him back.</summary>
    [GameTest]
    [TestCase("conveyor", 4), TestCase("conveyor 2", 4), TestCase("conveyor 1", 4 - 2 * 1.6f)]
    public void No_belt_holds_or_shakes_who_drives_at_a_wall(string belt, float way)
    {
        Enter($"SinglePlay; c = {belt}/E########X  ........../{string.Join('/', Enumerable.Repeat("##cccc####  ......#...", 6))}");
        Stand(new(4, 0, 3), higher: 0.05f);
        // Two seconds of driving press him against the wall at x = 6 before any place is recorded.
        // The half second after that is sampled frame by frame, so even a short tremble would
        // widen the span beyond 0.01.
        Drive(Vector2.UnitX);
        var places = Enumerable.Range(0, Second / 2).Select(_ => Drive(Vector2.UnitX, steps: 1)).ToList();
        Assert.That(places.Max(static place => place.X) - places.Min(static place => place.X), Is.LessThan(0.01f));
        // Now he slants along the wall, and only the progress along z counts. The belt that runs
        // against him takes 1.6 a second, which leaves 4 - 3.2 = 0.8 after two seconds; the other
        // two belts must not change the 4.
        Assert.That(Drive(new(0.866f, 0.5f)).Z - places[^1].Z, Is.EqualTo(way).Within(0.5f));

        static Vector3 Drive(Vector2 way, int steps = 2 * Second)
        {
            for (var i = 0; i < steps; i++, Frames())
                Player.ApplyMoveTowards(way, 1);
            return Player.Object.Position;
        }
    }

    /// <summary>
    /// Bushes stand in cells 1 and 2 of the middle row. From the centre of cell 1, 1.2 to the right
    /// still hides, as the next cell is a bush too, while 1.2 to the left does not, although the
    /// cell reaches to 1.5. Towards an open side 0.9 is still covered.
    /// </summary>
    [GameTest]
    [TestCase(1, 1, 0, 0, true)]
    [TestCase(1, 1, 1.2f, 0, true)]
    [TestCase(1, 1, -1.2f, 0, false)]
    [TestCase(1, 1, 1.2f, 1.2f, false)]
    [TestCase(2, 1, -0.9f, 0.9f, true)]
    [TestCase(0, 1, 0, 0, false)]
    public void Bushes_hide_who_stands_in_them(int x, int z, float right, float ahead, bool isHidden)
    {
        Enter("SinglePlay/#####  ...../#####  .\"\"../E###X  .....");
        Player.Object.Position = Map.TopOf(new(x, 0, z)) + new Vector3(right, 0, ahead);
        Assert.That(BushReginController.CheckInBush(Player.Object.Position), Is.EqualTo(isHidden));
        Assert.That(BushReginController.CheckInBush(Player.Object.Position + new Vector3(0, 2, 0)), Is.False, "nor one floor higher");
    }

    [GameTest]
    public void Nobody_hears_who_stands_still_in_a_thicket_and_a_closed_eye_tells_him_that_he_is_hidden()
    {
        Enter("SinglePlay; 1 = E1 3/########  ......../########  .\"\"...1./E######X  .\"\"...../########  ........");
        var (guard, eye) = (Scene.FindAll<BTTankController>().Single(), Scene.Find<HidingEye>()!);
        guard.Hold();
        Stand(new(4, 0, 0));
        Frames(Second);
        Assert.That((guard.HearEngine(50), eye.IsClosed), Is.EqualTo((Player, false)));
        // Half a cell along both axes brings him to the corner where the four bush cells meet, so
        // there is thicket on every side of him.
        Player.ChangePosition(Map.TopOf(new(1, 0, 1)) + new Vector3(1.5f, 0, 1.5f));
        Frames(Second);
        Assert.That((guard.HearEngine(50), eye.IsClosed), Is.EqualTo((null as BaseLifeObject, true)));
        // Ten frames at a fifth of full drive barely move him, but the running engine is enough
        // for the guard to hear him again.
        for (var i = 0; i < 10; i++)
        {
            Player.ApplyMoveTowards(Vector2.UnitX, 0.2f);
            Frames(1);
        }
        Assert.That(guard.HearEngine(50), Is.SameAs(Player));
    }

    /// <summary>It must not set off before he has come.</summary>
    [GameTest]
    public void Who_guards_a_ferry_rides_on_it()
    {
        Enter("SinglePlay; p = platform; 1 = E1/#####p....p#X  .....1......./E####.......#  .............");
        var (ferry, guard) = (Scene.Find<FloatMovePlatform>()!.Object, Map.Things.OfType<Construct_Tank>().Single().SubNetObject!);
        // The guard starts right above the ferry's cell. Checking once a second for half a minute
        // catches a ferry that leaves without him as well as a guard who slips off on the way.
        for (var i = 0; i < 30; i++, Frames(Second))
            Assert.That(Vector3.Distance(guard.Position, ferry.Position), Is.LessThan(0.6f), $"{i} s");
    }

    [GameTest]
    public void A_ferry_comes_to_who_plays_alone_waits_until_he_is_aboard_and_leaves_him_time_at_the_other_shore()
    {
        Enter([OwnMaps.ByName["Ferry"]]);
        Player.SerSetInvincible = true;
        var ferry = Scene.FindAll<FloatMovePlatform>().MinBy(static ferry => ferry.Object.Position.X)!;
        // These are the z values of the two landings, rows 2 and 7. The ferry's position is
        // measured against them from here on.
        var (near, far) = (Map.TopOf(new(0, 0, 2)).Z, Map.TopOf(new(0, 0, 7)).Z);
        Stand(new(0, 0, 1));
        Frames(12 * Second);
        for (var i = 0; i < 15; i++, Frames(Second))
            Assert.That(ferry.Object.Position.Z, Is.EqualTo(near).Within(0.1f), $"{i} s");
        // At 1.2 behind the ferry's centre he is only partly aboard, and for three seconds the
        // ferry must not leave. At 0.4 ahead of the centre he is fully on it, and then it goes.
        Player.Object.Position = ferry.Object.Position + new Vector3(0, 0.35f, -1.2f);
        Frames(3 * Second);
        Assert.That(ferry.Object.Position.Z, Is.EqualTo(near).Within(0.1f), "his tail is still on the shore");
        Player.Object.Position = ferry.Object.Position + new Vector3(0, 0.35f, 0.4f);
        Frames(8 * Second);
        for (var i = 0; i < 15; i++, Frames(Second))
            Assert.That((ferry.Object.Position.Z, Player.Object.Position.Z), Is.EqualTo((far, far + 0.4f)).Within(0.4f), $"{i} s");
        // He stays aboard at the far shore, so the ferry turns back with him in the end. The loop
        // gives it up to 40 seconds for that, and four seconds after its return it must have set
        // off once more.
        for (var i = 0; i < 40 && ferry.Object.Position.Z > near + 0.1f; i++)
            Frames(Second);
        Assert.That(Player.Object.Position.Z, Is.EqualTo(near).Within(0.6f), "it has carried him back");
        Frames(4 * Second);
        Assert.That(ferry.Object.Position.Z, Is.GreaterThan(near + 1), "but he wants to get over");
    }

    [GameTest]
    public void Who_falls_into_the_basin_drowns()
    {
        Enter("SinglePlay/##########/######...#/######...#/######...#/######...#/######...#/######..~#/E########X");
        var water = Map.Things.OfType<Construct_Water>().Single();
        Assert.That((water.depth, water.Surface.Shape.GetType()), Is.EqualTo((2.5f, typeof(Mesh))));
        var sheet = new Construct_Water { Surface = water.Surface, Glass = water.Glass };
        // The counts come out as 30 and 27. The index count below fits two triangles for each of
        // the 30 * 27 cells and two for each step along the four edges: 1620 + 120 + 108 = 1848
        // triangles, or 5544 indices.
        sheet.SetBound(29.6f, 23.6f);
        Assert.That((sheet.w_count, sheet.h_count), Is.EqualTo((30, 27)));
        Assert.That(sheet.GenerateMesh().Indices, Has.Length.EqualTo(3 * (2 * 30 * 27 + 4 * 30 + 4 * 27)));
        Assert.That(NavGround.instance!.IslandAt(Map.Object.PointToWorld(MapBlocks.PlaceOf(new(7, 0, 3)))), Is.Negative, "nobody looks for a way there");
        Stand(new(7, 0, 3));
        Assert.That(Player.hp, Is.Positive);
        Frames(4 * Second);
        Assert.That(Player.hp, Is.Zero);
    }

    [GameTest]
    public void Water_is_drawn_wherever_one_can_see_it_and_hardly_below_the_ground()
    {
        Enter("SinglePlay/##########/######...#/######...#/######...#/######...#/######...#/######..~#/E########X");
        var water = Map.Things.OfType<Construct_Water>().Single();
        var sheet = (Mesh)water.Surface.Shape;
        // Every three indices make a triangle. Its corners go from the mesh through the world into
        // the map's own space and lose their height, because the cell places below are given in
        // that space.
        var triangles = sheet.Indices.Chunk(3).Select(corners => Array.ConvertAll(corners,
            corner => Map.Object.PointToLocal(water.Surface.Object.PointToWorld(sheet.Vertices[corner].Position)).XZ_To_Vector2())).ToArray();
        // The drawn mesh must have less than two thirds of the triangles of the full sheet, while
        // the loops below make sure that no visible spot was cut away with the rest.
        Assert.That(triangles, Has.Length.LessThan(water.GenerateMesh().Indices.Length / 3 * 2 / 3));
        // These are the 18 cells of the basin, although the text marks a single one as water. Each
        // is probed at 1.45 from its centre towards all four corners, just inside the cell's edge
        // at 1.5.
        foreach (var x in Enumerable.Range(6, 3))
            foreach (var z in Enumerable.Range(1, 6))
                foreach (var corner in new Vector2[] { new(-1, -1), new(1, -1), new(-1, 1), new(1, 1) })
                    Assert.That(triangles.Count(triangle => Holds(triangle, MapBlocks.PlaceOf(new(x, 0, z)).XZ_To_Vector2() + 1.45f * corner)), Is.Positive, $"{x}, {z}, {corner}");

        static bool Holds(Vector2[] triangle, Vector2 place)
        {
            // Each value is the cross product of one side with the way from its start to the
            // place. Their sum is twice the signed area wherever the place lies: for (0,0), (1,0),
            // (0,1) and the place (0.25, 0.25) they are 0.25, 0.5 and 0.25, together 1.
            var sides = Enumerable.Range(0, 3).Select(i => (triangle[(i + 1) % 3] - triangle[i]) is var side && (place - triangle[i]) is var way ? side.X * way.Y - side.Y * way.X : 0).ToArray();
            // Equal signs mean that the place is inside or on a side, whichever way round the
            // corners run. The area check drops triangles squeezed to a line, whose values could
            // all be zero and would pass for a hit.
            return Math.Abs(sides.Sum()) > 0.01f && (sides.All(static side => side >= 0) || sides.All(static side => side <= 0));
        }
    }

    [GameTest]
    public void A_slate_says_what_stands_on_it_to_who_comes_near_until_he_has_read_it()
    {
        Enter("SinglePlay; k = billboard: Look <color=red>out!/E###X  ..k..");
        Stand(new(2, 0, 0));
        Frames(3 * Second);
        var text = Scene.Find<ConstructBulletinBoardText>()!;
        // The colour tag has to stay in the text as it was written, with all the words shown.
        Assert.That((text.Text, text.Words.Shown, text.Words.IsPlain, text.Object.IsActive), Is.EqualTo(("Look <color=red>out!", int.MaxValue, true, true)));
        Stand(new(0, 0, 0));
        Frames(2 * Second);
        Assert.That(text.Object.IsActive, Is.False);
        Stand(new(2, 0, 0));
        Frames(Second);
        Assert.That(text.Object.IsActive, Is.True, "he may read it again");
        var beside = text.Slate.Position.X - Player.Object.Position.X;
        Player.Object.Position -= new Vector3(6, 0, 0);
        Frames(5);
        // He jumps back by 6, but the gap between him and the slate grows by only about 3, so the
        // slate has come along for the other half. It is still open after these few frames and
        // closes within the next four seconds.
        Assert.That((text.Object.IsActive, text.Slate.Position.X - Player.Object.Position.X - beside), Is.EqualTo((true, 3f)).Within(0.3f), "it goes with him: he need not stop");
        Frames(4 * Second);
        Assert.That(text.Object.IsActive, Is.False, "it hides the map no longer");
    }

    [GameTest]
    public void One_reads_a_single_slate_at_a_time()
    {
        Enter("SinglePlay; k = billboard: One; l = billboard: Two/E####X  .k..l.");
        foreach (var (x, expected) in new[] { (1, "One"), (4, "Two"), (1, "One") })
        {
            Stand(new(x, 0, 0));
            Frames(Second / 2);
            Assert.That(Scene.FindAll<ConstructBulletinBoardText>().Select(static slate => slate.Text), Is.EqualTo(new[] { expected }));
        }
    }

    /// <summary>In the air there is nothing left to hit, and what has fallen down is not seen again.</summary>
    [GameTest]
    public void What_leaves_the_map_is_lost()
    {
        Enter("SinglePlay/E###X  ..o..");
        Player.turret!.FireAt(Map.BoundMax + new Vector3(900, 0, 0));
        Frames(Second / 2);
        var shell = FlyerExplosionObject.IShellPool.Single(static shell => !shell.Exploded);
        // The shell is moved 5 beyond the map's bounds on every axis, where it can meet nothing.
        // It has to explode by itself within little more than a second.
        shell.Transport(Map.BoundMax + new Vector3(5));
        Frames(Second + 5);
        Assert.That(shell.Exploded);
        var barrel = Map.Things.Single(static thing => thing.NetPath == "Props/Barrel").SubNetObject!;
        barrel.Position += new Vector3(0, -4, 9);
        Frames(4 * Second);
        Assert.That(barrel.IsDestroyed);
    }

    [Resource("Tests/Game_OL_Brawl")]
    sealed class Brawl : BuiltScene
    {
        /// <summary>
        /// The scene itself serves as the only start region of this mode. The resource name above
        /// must match the one that the plaster test puts together from its case.
        /// </summary>
        protected override void Furnish(SceneObject scene) => scene.Add(new SceneObject("rules") { new ChaosFightMode { chaosFightStartRegions = [scene] } });
    }

    [Resource("Tests/Game_OL_Teams")]
    sealed class Teams : BuiltScene
    {
        protected override void Furnish(SceneObject scene) => scene.Add(new SceneObject("rules") { new TeamFightMode() });
    }

    [GameTest]
    [TestCase("Teams", 2, "Plaster")]
    [TestCase("Brawl", 0, "PlasterForAll")]
    public void A_plaster_belongs_to_its_team_if_there_are_any_and_looks_like_it(string scene, int team, string look)
    {
        using var battle = new TestBattle("Tests/Game_OL_" + scene);
        // The plaster is built with team 2 in its info for both modes. The guest joins only
        // afterwards and is the one who is asked, so the team and the look must reach him with the
        // battle: 2 where there are teams, 0 in the brawl.
        CMapGameSceneModule.Instance!.BuildScene(new() { data = CMapData.Of([new("51", default), new("5", new(0, 1, 0), "2")], new(1, 1), CMapGameMode.PVP) });
        var guest = battle.Join();
        Assert.That(guest.Do(static () => (Scene.Find<NetBloodBag>()!.teamID, Scene.Find<NetBloodBag>()!.Object.FindBelow<ModelView>()!.Object.Name)), Is.EqualTo((team, look)));
    }

    [GameTest]
    public void Fireworks_hurt_all_within_six_metres()
    {
        Enter("SinglePlay; 1 = E100/E#####X  O.....1/#######  ......./#######  ....1..");
        var enemies = Map.Things.OfType<Construct_Tank>().Select(static tank => tank.SubNetObject!.Get<NetTankBody>()).ToArray();
        var box = Map.Things.Single(static thing => thing.TypeID == "20").SubNetObject!;
        (enemies[0].Object.Position, enemies[1].Object.Position) = (box.Position + new Vector3(4.5f, 0, 0), box.Position + new Vector3(9, 0, 0));
        box.Get<ExplosionObject>().Detonate();
        // The first enemy stands 4.5 from the box and loses 900, the second stands 9 away and
        // loses nothing. Both are moved there by hand, as their cells on the map do not give these
        // distances.
        Assert.That(enemies.Select(static enemy => enemy.maxHp - enemy.hp), Is.EqualTo(new[] { 900, 0 }));
    }
}
