using System.Reflection;
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Chapters;
using Game.Battle.Hud;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Data.Scenes;
using Game.Presentation.Cameras;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class ChapterTests
{
    /// <summary>All that are fights: the first of all is a lesson, and has tests of its own.</summary>
    internal static readonly string[] Levels = [.. from type in typeof(LevelScene).Assembly.GetTypes()
                                          where type.IsSubclassOf(typeof(LevelScene)) && !type.IsAbstract
                                          let path = type.GetCustomAttribute<ResourceAttribute>()!.Path
                                          where path.StartsWith("Game_SA_") && path != "Game_SA_E1_0" && path != "Game_SA_Training"
                                          orderby path
                                          select path];

    /// <summary>Every level can be won, and by somebody who plays it for the first time. His way through it is written down.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void An_average_player_wins(string level)
    {
        var run = Play(level, seed: 1, log: true);
        Assert.That(run.IsWon, $"{run.Left} are left");
        Assert.That(run.Deaths, Is.LessThan(6), "that is no fun");
    }

    /// <summary>How often ten such players are destroyed in each level, all together, and how long one of them takes.</summary>
    static readonly IReadOnlyDictionary<string, (int Deaths, int Seconds)> Goals = new Dictionary<string, (int, int)>
    {
        ["Game_SA_E1_1"] = (3, 105), ["Game_SA_E1_2"] = (8, 105), ["Game_SA_E1_3"] = (11, 100), ["Game_SA_E1_4"] = (9, 90),
        ["Game_SA_E2_0"] = (1, 95), ["Game_SA_E2_1"] = (8, 120), ["Game_SA_E2_2"] = (7, 100), ["Game_SA_E2_3"] = (3, 80), ["Game_SA_E2_4"] = (13, 105),
        ["Game_SA_E3_0"] = (4, 50), ["Game_SA_E3_1"] = (5, 82), ["Game_SA_E3_2"] = (1, 95), ["Game_SA_E3_3"] = (13, 100), ["Game_SA_E3_4"] = (16, 60),
        ["Game_SA_E4_0"] = (1, 60), ["Game_SA_E4_1"] = (12, 115), ["Game_SA_E4_2"] = (15, 105), ["Game_SA_E4_3"] = (5, 85), ["Game_SA_E4_4"] = (18, 120),
        ["Game_SA_E5_0"] = (3, 77), ["Game_SA_E5_1"] = (6, 82), ["Game_SA_E5_2"] = (12, 100), ["Game_SA_E5_3"] = (6, 81), ["Game_SA_E5_4"] = (16, 105),
        ["Game_SA_E6_0"] = (5, 89), ["Game_SA_E6_1"] = (10, 100), ["Game_SA_E6_2"] = (9, 105), ["Game_SA_E6_3"] = (10, 110), ["Game_SA_E6_4"] = (16, 105),
        ["Game_SA_E7_0"] = (7, 127), ["Game_SA_E7_1"] = (11, 108), ["Game_SA_E7_2"] = (7, 95), ["Game_SA_E7_3"] = (9, 120), ["Game_SA_E7_4"] = (13, 80),
        ["Game_SA_E8_0"] = (8, 95), ["Game_SA_E8_1"] = (10, 95), ["Game_SA_E8_2"] = (13, 89), ["Game_SA_E8_3"] = (12, 119), ["Game_SA_E8_4"] = (21, 140),
    };

    /// <summary>Takes a while: run it for a level whose fights have changed, with <c>--filter "Name=Ten_players_find_it_fair(\"Game_SA_E1_1\")"</c>.</summary>
    [Explicit, GameTest, TestCaseSource(nameof(Levels))]
    public void Ten_players_find_it_fair(string level)
    {
        var runs = Enumerable.Range(1, 10).Select(seed => Play(level, seed)).ToArray();
        var (deaths, seconds) = (runs.Sum(static run => run.Deaths), runs.Average(static run => run.Seconds));
        TestContext.Out.WriteLine($"{level}: {deaths} deaths (goal {Goals[level].Deaths}), {seconds:0} s (goal {Goals[level].Seconds}): {string.Join(", ", runs)}");
        Assert.That(runs.Count(static run => run.IsWon), Is.EqualTo(10));
        var chance = 1 + 2 * Math.Sqrt(Goals[level].Deaths); // by which the same ten players differ if only their luck does
        Assert.That(deaths, Is.EqualTo(Goals[level].Deaths).Within(chance));
    }

    internal readonly record struct Run(bool IsWon, int Deaths, int Seconds, int Left)
    {
        public override string ToString() => $"{Seconds} s {Deaths}{(IsWon ? "" : $" ({Left} left)")}";
    }

    /// <param name="seed">The same one gives the same fight.</param>
    /// <param name="trick">What the player does before he goes on as others do. It gives the seconds that it took.</param>
    internal static Run Play(string level, int seed, bool log = false, Func<int>? trick = null)
    {
        Chance.Source = new Random(seed).NextDouble;
        Enter(level, seconds: 0);
        var (seconds, player) = (trick?.Invoke() ?? 0, Scene.Active.Add(new TestPlayer()));
        for (; seconds < 600 && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverVictory; seconds++)
        {
            if (log && seconds % 10 == 0)
                TestContext.Out.WriteLine($"{seconds} s: {player}");
            Frames(Second);
        }
        var run = new Run(NetGameController.instance!.StandAloneGameState == StandAloneState.GameOverVictory, player.Deaths, seconds, GameOverDetector.Instance!.Enemies.Count);
        if (log)
            TestContext.Out.WriteLine($"{level}: {run}");
        return run;
    }

    /// <summary>Its joke and a hint, or the first of its steps.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void It_says_in_its_own_words_what_there_is_to_do(string level)
    {
        Enter(level, seconds: 0);
        Assert.That(Localization.HasKey(Campaign.KeyOf(TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex())));
        Assert.That(Scene.Find<BaseSAPlayMode>()!.InGameModeKey, Scene.Active.FindBelow<TeachStep>(inactive: true) != null ? Is.Empty : Does.StartWith("task_"));
    }

    /// <summary>As long as he stands where he begins nobody fires at him, and he has two more seconds until he is under way.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void Who_first_reads_what_there_is_to_do_can_still_do_it(string level)
    {
        var (hands, player) = (new Hands(level, seed: 5), Player);
        hands.Wait(GameInfoText.TaskTime);
        Assert.That(player.hp, Is.EqualTo(player.maxHp));
        hands.Wait(2);
        Assert.That(player.hp, Is.AtLeast(player.maxHp / 2));
    }

    /// <summary>Most of them are tall: on the screen their heads are where the ground far behind is, and perhaps somebody on it.</summary>
    [GameTest]
    [TestCase("Game_SA_E4_1"), TestCase("Game_SA_E4_3"), TestCase("Game_SA_E5_3"), TestCase("Game_SA_E6_0"), TestCase("Game_SA_E6_2"), TestCase("Game_SA_E6_3")]
    public void Who_points_at_any_part_of_a_device_means_it(string level)
    {
        const float High = 0.6f;
        Enter(level);
        HoldDrivers();
        foreach (var device in Bullseye.All)
            _ = ModelView.RoomOf(device.Object); // asks for its models
        while (!Bakery.IsIdle)
            Frames();
        var gun = BaseCampObject.localCampObject!.Object.FindBelow<BaseTurret>()!;
        var parts = from device in Bullseye.All
                    where device.Blast == 0 && !device.IsSpent()
                    from view in device.Object.FindAllBelow<ModelView>()
                    where view.Bounds.Max.Y > device.Object.Position.Y + High
                    let seen = Camera.Main!.ToScreen(view.Bounds.Center)
                    where seen.X > 0 && seen.X < Screen.Size.X && seen.Y > 0 && seen.Y < Screen.Size.Y
                    select (view.Object.Name, Vector3.Distance(TapTurretController.GetTurretFirePos(gun, new(seen.X, seen.Y)), device.MiddleFor(gun.Object.Position)));
        Assert.That(parts, Is.Not.Empty.And.All.Matches<(string, float Off)>(static part => part.Off < 1));
    }

    [GameTest, TestCaseSource(nameof(Levels))]
    public void Nobody_begins_in_a_tree(string level)
    {
        Enter(level, seconds: 0);
        var map = NavGround.instance!;
        var solid = from plant in ((DrawnShape)map.Shape).Map.Plants where plant.Kind is not (PlantKind.Bush or PlantKind.Thicket) select map.Object.PointToWorld(plant.Place);
        var tanks = GameOverDetector.Instance!.Enemies.Append<BaseCampObject>(BaseCampObject.localCampObject!).Select(static tank => tank.Object.Position);
        Assert.That(tanks.Min(tank => solid.Select(plant => Vector3.Distance(plant, tank)).DefaultIfEmpty(float.MaxValue).Min()), Is.GreaterThan(1.6f));
    }

    /// <summary>From where tanks can drive, the cube is a few steps away: it may hang over shallow water.</summary>
    [GameTest, TestCaseSource(nameof(Levels))]
    public void The_cube_can_be_reached(string level)
    {
        const float Wading = 7;
        Enter(level, seconds: 0);
        var (ground, cube) = (NavGround.instance!, Scene.Find<CubeBonus>()!.Object.Position);
        Assert.That(Vector3.Distance(ground.NearestOn(ground.IslandAt(BaseCampObject.localCampObject!.Object.Position), cube), cube), Is.LessThan(Wading));
    }

    /// <summary>The cube lies in the middle of the river, the mark beyond it.</summary>
    [GameTest]
    public void The_mark_at_the_bridge_stands_on_the_other_bank()
    {
        Enter("Game_SA_E1_2", seconds: 0);
        Assert.That(Scene.Active.FindAllBelow<TeachStep>(inactive: true).First().Object.Position.Z - Scene.Find<CubeBonus>()!.Object.Position.Z, Is.GreaterThan(8));
    }

    [GameTest]
    public void From_the_bridge_one_sees_the_cube_but_does_not_get_it()
    {
        Enter("Game_SA_E1_2", seconds: 0);
        var (player, cube) = (BaseCampObject.localCampObject!, Scene.Find<CubeBonus>()!.Object.Position);
        player.Object.Position = new(cube.X - 2.7f, BattleMap.BlockHeight, cube.Z); // at the rail
        Frames(Second);
        Assert.That(player.Object.Position.Y, Is.EqualTo(BattleMap.BlockHeight).Within(0.1f));
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        player.Object.Position = cube;
        Frames(5);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>They know for whom they have waited: nobody takes a nap in the middle of an ambush.</summary>
    [GameTest]
    public void In_the_gorge_all_come_to_life_at_once_and_open_fire()
    {
        Enter("Game_SA_E1_1");
        var (player, ambush) = (Player, Scene.Active.FindAllBelow<Lurking>().Select(static tank => tank.Object).ToArray());
        Assert.That(ambush, Has.Length.GreaterThan(2));
        Assert.That(ambush.Select(static tank => tank.Get<BTTankController>().IsAwake), Is.All.False);
        player.Object.Position = Scene.FindNamed("Wagon")!.Position + new Vector3(-1.5f, 0, -3.5f);
        Frames(5);
        Assert.That(Scene.Find<Lurking>(), Is.Null);
        Frames(7 * Second);
        Assert.That(ambush.Select(static tank => tank.Get<BTTankController>().IsAwake), Is.All.True);
        Assert.That(player.hp, Is.LessThan(player.maxHp));
    }

    [GameTest]
    public void The_gate_to_the_lake_opens_for_the_last_duel()
    {
        Enter("Game_SA_E1_4", seconds: 0);
        var (enemies, gate) = (GameOverDetector.Instance!.Enemies, Scene.Find<Gate>()!);
        while (enemies.Count > 1)
        {
            Frames(2 * Second);
            Assert.That(gate.IsOpen, Is.False);
            enemies.First(static enemy => ((NetTankBody)enemy).tankType != TankType.E11).SerApplyDead(DeadType.DamageDead);
        }
        Frames(2 * Second);
        Assert.That(gate.IsOpen);
        Assert.That(Vector3.Distance(Scene.Find<SmoothFollow>()!.Object.Position, gate.Object.Position), Is.LessThan(6), "the player sees it");
        Frames(3 * Second);
        Assert.That(Vector3.Distance(Scene.Find<SmoothFollow>()!.Object.Position, BaseCampObject.localCampObject!.Object.Position), Is.LessThan(1));
    }

    [GameTest]
    public void Who_finds_nobody_is_shown_the_way()
    {
        Enter("Game_SA_E1_1", seconds: 0);
        var arrow = Scene.Find<TrailArrow>()!;
        HoldDrivers();
        Frames(8 * Second);
        Assert.That(arrow.Look.IsActive, Is.False);
        foreach (var enemy in GameOverDetector.Instance!.Enemies.ToArray())
            if (Vector3.Distance(enemy.Object.Position, BaseCampObject.localCampObject!.Object.Position) < 35)
                enemy.SerApplyDead(DeadType.DamageDead);
        Frames(12 * Second);
        Assert.That(arrow.Look.IsActive);
        Assert.That(arrow.Object.Forward.Z, Is.GreaterThan(0.5f));
    }

    /// <summary>The clue tells him to look for the way up. Below they lie in wait.</summary>
    /// <param name="north">Metres from where he begins to the first checkpoint.</param>
    [GameTest]
    public void The_arrow_leads_up_beside_the_ambush_and_not_into_it([Values(0, 15)] float north)
    {
        Enter("Game_SA_E1_1", seconds: 0);
        HoldDrivers();
        var (arrow, player, hidden) = (Scene.Find<TrailArrow>()!, BaseCampObject.localCampObject!.Object, Scene.FindAll<Lurking>().Count());
        foreach (var enemy in GameOverDetector.Instance!.Enemies.Where(static enemy => enemy.Object.Position.Z < -9 && enemy.Object.Find<Lurking>() == null).ToArray())
            enemy.SerApplyDead(DeadType.DamageDead);
        player.Position += new Vector3(0, 0, north);
        for (var i = 0; i < 2000 && player.Position.Y < 1.5f; i++, Frames())
            if (arrow.Look.IsActive)
                player.Position += ((arrow.Object.Position - player.Position) with { Y = 0 }).Normalised() * 0.1f;
        Assert.That((player.Position.Y, (float)Scene.FindAll<Lurking>().Count()), Is.EqualTo((2f, (float)hidden)).Within(0.6f), $"{player.Position}");
    }

    /// <summary>No other driver enters the water round it, but it carries a tank.</summary>
    [GameTest]
    public void From_the_islet_with_the_cube_the_arrow_leads_ashore([Values(-1.5f, 0, 1.5f)] float aside)
    {
        Enter("Game_SA_E1_3");
        HoldDrivers();
        var (way, ground, goal) = (new ShownWay(), NavGround.instance!, GameOverDetector.Instance!.Enemies[0].Object.Position);
        Player.Object.Position = Scene.Find<CubeBonus>()!.Object.Position with { Y = 0 } + new Vector3(aside, 0, aside);
        for (var i = 0; i < 5 * Second && ground.IslandAt(Player.Object.Position) != ground.IslandNear(goal); i++, Frames())
            Player.ApplyMoveTowards((way.Follow(Player.Object.Position, goal, 3).Place - Player.Object.Position).XZ_To_Vector2(), 1);
        Assert.That(ground.IslandAt(Player.Object.Position), Is.EqualTo(ground.IslandNear(goal)));
    }

    /// <summary>They stand close to the wall.</summary>
    /// <param name="x">Where he is, from where he has begun.</param>
    [GameTest]
    public void The_arrow_leads_past_the_firs_to_the_lake([Values(-7f, -5)] float x, [Values(21f, 24)] float z)
    {
        Enter("Game_SA_E1_4");
        HoldDrivers();
        var (way, start) = (new ShownWay(), Player.Object.Position);
        Player.Object.Position += new Vector3(x, 0, z);
        for (var i = 0; i < 9 * Second && Player.Object.Position.X < start.X + 2; i++, Frames())
            Player.ApplyMoveTowards((way.Follow(Player.Object.Position, start + new Vector3(6, 0, 24), 3).Place - Player.Object.Position).XZ_To_Vector2(), 1);
        Assert.That(Player.Object.Position.X, Is.GreaterThan(start.X));
    }

    /// <summary>Just south of a row of tins, from the very edge of the ground.</summary>
    [GameTest]
    public void A_way_that_is_there_has_a_beginning()
    {
        Enter("Game_SA_E3_1", seconds: 0);
        var way = new List<Vector3>();
        var isThere = NavGround.instance!.FindPath(new(-15.890558f, 0, -5.4791946f), new(-1.048481f, 0, 2.3080158f), way);
        Assert.That(isThere, Is.EqualTo(way.Count > 0));
    }

    /// <summary>The mark stands on a hill beyond the river, and one ramp leads up.</summary>
    /// <param name="aside">Where he begins, in metres from the mark; at home if it is none.</param>
    [GameTest]
    public void Who_follows_the_arrow_gets_to_the_mark([Values(0, -12, 10)] float aside)
    {
        Enter("Game_SA_E1_2");
        HoldDrivers();
        var (arrow, step, player) = (Scene.Find<LeadArrow>()!, TeachStep.currentTeachStep!, Player);
        if (aside != 0)
            player.Object.Position = step.Object.Position + new Vector3(aside, -BattleMap.BlockHeight, 0);
        for (var frames = 0; !step.IsFinished && frames < 25 * Second; frames++)
        {
            Frames();
            player.ApplyMoveTowards(arrow.Object.Forward.XZ_To_Vector2(), 1);
        }
        Assert.That(step.IsFinished, $"{player.Object.Position}, {step.Object.Position}");
    }

    /// <summary>Who comes back again and again does not wear the keep's master down for nothing, and sees why.</summary>
    [GameTest]
    public void The_master_of_the_fort_repairs_himself_while_one_is_away()
    {
        Enter("Game_SA_E1_3");
        var keep = GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E100);
        keep.SerSendFinalDamage(new() { reduceHp = keep.maxHp / 2, endHP = keep.maxHp / 2 }, null);
        BaseCampObject.localCampObject!.Object.Get<NetTankBody>().SerApplyDead(DeadType.DamageDead);
        Frames(3 * Second);
        Scene.FindAll<Game.Battle.Screens.ReviveView>()[0].OnReviveButtonClick();
        Frames(Second * 3 / 2);
        Assert.That(Vector3.Distance(Scene.Find<SmoothFollow>()!.Object.Position, keep.Object.Position), Is.LessThan(3));
        Frames(2 * Second);
        Assert.That((float)keep.hp / keep.maxHp, Is.EqualTo(0.8f).Within(0.01f));
    }

    /// <summary>A row of barrels stands at its feet: the first takes the others with it, and they take the legs.</summary>
    [GameTest]
    public void One_spark_brings_a_tower_down_with_whom_it_carries()
    {
        Enter("Game_SA_E1_3");
        var player = BaseCampObject.localCampObject!;
        var guard = GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E6);
        var foot = guard.Object.Position with { Y = 0 };
        Assert.That(guard.Object.Position.Y, Is.EqualTo(WatchtowerModel.Height).Within(0.1f));
        Assert.That(NavGround.instance!.IslandAt(foot), Is.Not.EqualTo(NavGround.instance.IslandAt(player.Object.Position)), "it is in the way");
        Scene.Active.FindAllBelow<NetExplosionBarrel>().MinBy(barrel => Vector3.Distance(barrel.Object.Position, foot))!.SerDetonate();
        Frames(2 * Second);
        Assert.That((guard.hp, guard.cacheDamageSource), Is.EqualTo((0, player.Object)));
        Assert.That(NavGround.instance.IslandAt(foot), Is.EqualTo(NavGround.instance.IslandAt(player.Object.Position)));
    }

    /// <summary>From above one mostly sees its deck. Aimed at that, a shot would go over it.</summary>
    [GameTest]
    public void Who_points_at_the_deck_of_a_tower_hits_it_or_whom_it_carries([Values("Game_SA_E1_2", "Game_SA_E1_3")] string level)
    {
        Enter(level);
        HoldDrivers();
        var tower = Scene.FindNamed("Watchtower")!;
        Player.Object.Position = tower.Position + new Vector3(0, 0.1f, -8);
        Frames(Second);
        var (gun, body) = (Player.turret!, Player.RigidBody);
        foreach (var x in new[] { -1.2f, 0, 1.2f })
            foreach (var z in new[] { -1.4f, 0, 1.2f })
            {
                var seen = Camera.Main!.ToScreen(tower.Position + new Vector3(x, WatchtowerModel.Height, z));
                var (from, aim) = (gun.gunRoot!.Position, TapTurretController.GetTurretFirePos(gun, new(seen.X, seen.Y)));
                Assert.That(World.Ray(from, 3 * (aim - from), out _, triggers: false, except: body), $"{x}, {z}: {aim - tower.Position}");
            }
    }

    [GameTest]
    public void Before_a_level_begins_one_is_shown_its_end()
    {
        Enter("Game_SA_E1_3", seconds: 0);
        var view = Scene.Find<SmoothFollow>()!.Object;
        var keep = GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E100);
        Assert.That(Vector3.Distance(view.Position, keep.Object.Position), Is.LessThan(1));
        Frames(4 * Second);
        Assert.That(Vector3.Distance(view.Position, BaseCampObject.localCampObject!.Object.Position), Is.LessThan(1));
    }
}
