/*
 * Checks the rules of playing alone: winning, dying, coming back, leaving and starting over. Most
 * tests play a small level declared here, some the training ground. Each enters a scene first,
 * because Game, Player and Enemies read what is running at that moment, then acts on tanks and
 * views directly and steps frames until the game has reacted. Many waits are set just before and
 * just after a delay of the game, so a changed delay shows up as a failed state.
 */
using Game.Account.Channels;
using Game.Battle;
using Game.Battle.Chapters;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Screens;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Equipment;
using Game.Combat.Surroundings;
using Game.Data.Scenes;
using Game.Data.Store;
using Game.Net.Despatch;
using Tests.GameNet;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle;

/// <summary>What happens in a level, whatever it looks like.</summary>
public sealed class LevelTests
{
    /// <summary>
    /// The number matters: the victory report repeats it, and the test of the cube's star puts its
    /// sign at index 99 of the levels' string.
    /// </summary>
    const string Here = "Game_SA_E1_99";

    [Resource(Here)]
    sealed class Level : LevelScene
    {
        /// <summary>
        /// Six cells wide and four deep, with the bottom line as z = 0. So the player starts at
        /// Cell(0, 0), the checkpoints lie at Cell(3, 0) and Cell(5, 0), the crate at Cell(5, 1)
        /// and the cube at Cell(3, 2). The tests rely on these places.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            a....c
            ...?..
            1....x
            @..+.+
            """)
        { Things = new Dictionary<char, string> { ['x'] = "Props/Crate" } };

        protected override BattleMap Ground => Map;

        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 0),
            ['a'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 2400, damage: 250),
            ['c'] = Enemy(TankType.E3, BTAILevel.Training0, yaw: 180, hp: 1200, damage: 250),
            ['+'] = Checkpoint(yaw: 90, width: 2, length: 2),
            ['?'] = Cube(),
        };
    }

    static NetGameController Game => NetGameController.instance!;
    /// <summary>
    /// Searched anew at each call, in the order E2, E3. The tests count on Enemies[1] still being
    /// the E3 when Enemies[0] has just been destroyed.
    /// </summary>
    static NetTankBody[] Enemies => [.. GameOverDetector.Instance!.Object.FindAllBelow<NetTankBody>()];

    /// <summary>
    /// Sets him down at the place without crossing the cells between, so he touches nothing on the
    /// way. The five frames give whatever lies there time to notice him.
    /// </summary>
    static void Drive(Vector3 place)
    {
        Player.Object.Position = place;
        Frames(5);
    }

    /// <summary>
    /// The map is centred on the origin: 2.5 is (6 - 1) / 2 for its columns and 1.5 is (4 - 1) / 2
    /// for its rows. Cell(3, 2) thus lies half a cell from the middle on both axes. Another size of
    /// map needs other numbers here.
    /// </summary>
    static Vector3 Cell(int x, int z) => new((x - 2.5f) * BattleMap.CellSize, 0.1f, (z - 1.5f) * BattleMap.CellSize);

    [GameTest]
    public void The_cast_stands_where_the_map_shows_it()
    {
        Enter(Here);
        Assert.That((Player.tankType, Player.controledByPlayer, Player.teamID), Is.EqualTo((TankType.E1, true, 0)));
        Assert.That(Vector3.Distance(Player.Object.Position, Cell(0, 0)), Is.LessThan(0.5f));
        Assert.That(Enemies.Select(static enemy => (enemy.tankType, enemy.hp, enemy.teamID)), Is.EqualTo(new[] { (TankType.E2, 2400, 1), (TankType.E3, 1200, 1) }));
    }

    [GameTest]
    [TestCase(true, "1 99 51"), TestCase(false, "1 99 50")]
    public void Who_destroys_all_has_won_even_if_the_last_one_drowns(bool withCube, string report)
    {
        Enter(Here);
        if (withCube)
            Drive(Cell(3, 2));
        Assert.That((CubeBonus.gotCubeBonus, ((BaseSAPlayMode)Game.CurrentPlayMode!).LossOfEnding != null), Is.EqualTo((withCube, withCube)), "who leaves now is asked");
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        Enemies[1].SerApplyDead(DeadType.DrownDead);
        // Without the cube so far, he now stands on it after the last enemy has gone. The report
        // must still end in 50, not 51.
        Drive(Cell(3, 2)); // now it is too late
        // With the 5 frames of Drive this makes 4 s less 5 frames since the last enemy fell, and
        // the state is still Playing. Ten frames more make 4 s and 5 frames, and the victory is
        // there.
        Frames(4 * Second - 10);
        Assert.That(Game.StandAloneGameState, Is.EqualTo(StandAloneState.Playing));
        Frames(10);
        Assert.That((Game.StandAloneGameState, LocalDBCtrl.GetString($"LevelReports{LocalDBCtrl.Owner}")), Is.EqualTo((StandAloneState.GameOverVictory, report)));
        Frames(5 * Second);
        Assert.That(LevelResultViewController.instance!.Object.IsActive);
        Assert.That(LevelResultViewController.instance.gotCubeText.Text == Localization.Get("LRV_GotCube"), Is.EqualTo(withCube), "with or without a reward");
    }

    /// <summary>What the game server knows of the levels before, and of this one.</summary>
    [GameTest]
    [TestCase('2', true), TestCase('3', false, Description = "he has won with it"), TestCase(null, true, Description = "it knows nothing")]
    public void The_cube_is_there_until_the_player_has_won_with_it_and_then_its_star_is_his(char? sign, bool isThere)
    {
        // The first 99 signs fill the indices 0 to 98, so the given sign lands at 99, the number
        // of this level. With null nothing is appended, and the string ends before this level.
        PlayerData.Singleton.playerData = new() { e1_levels = new string('3', 99) + sign };
        Enter(Here);
        // The search includes inactive objects, since a cube already won is still in the scene,
        // but switched off.
        Assert.That(Scene.Find<CubeBonus>(inactive: true)!.Object.IsActive, Is.EqualTo(isThere));
        // An empty answer reports no cube from this round, so the third star can come only from
        // what was known before. That makes it the opposite of isThere.
        LevelResultViewController.instance!.InitByCallBack(new());
        Assert.That(LevelResultViewController.instance.Stars.Earned, Is.EqualTo(new[] { true, true, !isThere }));
    }

    [GameTest]
    [TestCase(Here, HomeSceneWaitMode.StandAloneLevelMode), TestCase("Game_SA_Training", HomeSceneWaitMode.SelectGameMode)]
    public void Who_leaves_finds_open_at_home_what_he_has_come_from(string place, HomeSceneWaitMode mode)
    {
        Enter(place);
        Game.QuitStandAlone();
        // Read without a single frame in between: the mode must be set by the time QuitStandAlone
        // returns, before another scene loads.
        Assert.That(TankBaseSceneController.waitMode, Is.EqualTo(mode));
    }

    [GameTest]
    public void Who_dies_comes_back_at_the_last_checkpoint_and_none_counts_twice()
    {
        Enter(Here);
        // He touches the checkpoint at 3 again after the one at 5. It must not count a second
        // time, so he is expected back at Cell(5, 0).
        foreach (var x in new[] { 3, 5, 3 })
            Drive(Cell(x, 0));
        Drive(Cell(1, 1));
        var crate = Scene.Find<SceneRigidObject>()!.Object;
        // Moves the crate away from its cell on the map, Cell(5, 1), to see that the player's
        // return also puts the scenery back.
        crate.Position = Cell(2, 3);
        // Player looks up the current tank at each call, so the old one must be kept here to tell
        // later that another has taken its place.
        var dead = Player;
        dead.SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        // One second after his death the state has changed already, but the question is not open
        // yet. It is there when another second has passed.
        Assert.That((Game.StandAloneGameState, ReviveView.Instance!.Object.IsActive), Is.EqualTo((StandAloneState.DelayingTryRevive, false)));
        Frames(Second / 2);
        Frames(Second / 2);
        ReviveView.Instance.Object.Get<Modal>().OnCancel(); // he wanted to pause
        Assert.That((ReviveView.Instance.Object.IsActive, Time.Scale, Game.StandAloneGameState), Is.EqualTo((true, 0f, StandAloneState.DelayingTryRevive)));
        ReviveView.Instance.OnReviveButtonClick();
        // A second click on the same button must not bring a second tank; the count at the end of
        // the test would then be 2.
        ReviveView.Instance.OnReviveButtonClick();
        Frames(Second);
        Assert.That((Game.StandAloneGameState, Player == dead, Player.controledByPlayer), Is.EqualTo((StandAloneState.Playing, false, true)));
        Assert.That(Vector3.Distance(Player.Object.Position, Cell(5, 0)), Is.LessThan(0.5f));
        Assert.That(Vector3.Distance(crate.Position, Cell(5, 1)), Is.LessThan(0.5f));
        Assert.That(PlayerTankSetter.instance!.Object.FindAllBelow<NetTankBody>(), Has.Count.EqualTo(1));
    }

    /// <summary>In all other builds he is back at once.</summary>
    [GameTest]
    [TestCase(MarketChannelType.Garden233, false), TestCase(MarketChannelType.Garden233, true), TestCase(MarketChannelType.Test, true)]
    public void Where_there_are_adverts_the_last_ways_back_cost_one(MarketChannelType channel, bool isWilling)
    {
        BuildSettings.Current.channel = $"{channel}";
        // Store and network go into kept objects before the level is entered, so that they are at
        // hand when the question comes up in it.
        Scene.Keep(new("store") { new ChannelControllerCreator() });
        var client = new MemoryClient();
        Scene.Keep(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFreeSupplyModule() });
        Enter(Here);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        // Set by hand once the question is open, which spares the test using up the ways back that
        // cost nothing.
        ReviveView.Instance!.CurrentReviveCondition = ReviveCondition.NeedAd;
        ReviveView.Instance.OnReviveButtonClick();
        var hasAdverts = channel == MarketChannelType.Garden233;
        Assert.That(AlertView.IsShown, Is.EqualTo(hasAdverts));
        if (hasAdverts && isWilling)
            AlertView.instance!.OnConfirmButtonClick();
        else if (hasAdverts)
            AlertView.instance!.OnCancelButtonClick();
        Frames(2 * Second);
        // The three cases: willing with adverts, he plays and 230 has been sent; unwilling, the
        // question stays open and nothing has been sent; on the channel without adverts, he plays,
        // with no alert and nothing sent.
        Assert.That((Game.StandAloneGameState, ReviveView.Instance.Object.IsActive, string.Join(' ', client.Line.Sent)),
            Is.EqualTo((isWilling ? StandAloneState.Playing : StandAloneState.DelayingTryRevive, !isWilling, hasAdverts && isWilling ? "230" : "")));
    }

    /// <summary>At the checkpoint, or where he has died.</summary>
    [GameTest]
    public void Who_comes_back_where_an_enemy_stands_now_stands_beside_him([Values] bool hasCheckpoint)
    {
        Enter(Here);
        if (hasCheckpoint)
            Drive(Cell(5, 0));
        Drive(Cell(1, 1));
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        var enemy = Enemies[0];
        // The enemy moves in only after the death, onto the very place where the player is due:
        // the checkpoint, or Cell(1, 1) where he fell.
        enemy.ChangePosition(hasCheckpoint ? Cell(5, 0) : Cell(1, 1));
        ReviveView.Instance!.OnReviveButtonClick();
        Frames(3 * Second);
        var way = Player.Object.Position - enemy.Object.Position;
        // Hardly any difference in height means that he was not put on top of the enemy. The
        // distance of 2 to 4 then is one along the ground.
        Assert.That(MathF.Abs(way.Y), Is.LessThan(0.2f));
        Assert.That(way.Length(), Is.InRange(2, 4));
    }

    [GameTest]
    public void Who_has_won_meanwhile_is_not_asked_whether_he_wants_back()
    {
        Enter(Here);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(Second / 2);
        // Comes half a second after the death, before the question opens. The victory must keep it
        // closed, and the late call of ReviveStandAlone must change nothing.
        Game.GameOverStandAlone(win: true, gotCube: false);
        Frames(2 * Second);
        Game.ReviveStandAlone();
        Frames(Second);
        Assert.That((Game.StandAloneGameState, ReviveView.Instance!.Object.IsActive, LevelResultViewController.instance!.Object.IsActive, Time.Scale),
            Is.EqualTo((StandAloneState.GameOverVictory, false, true, 0f)));
    }

    /// <summary>Whoever of them was the first to go.</summary>
    [GameTest]
    public void Who_falls_with_the_last_enemy_has_won_and_is_not_asked_whether_he_wants_back([Values] bool playerFirst)
    {
        Enter(Here);
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        // The first enemy is gone already, so Enemies[1] is the last. The two deaths lie half a
        // second apart, which is too short for the question to open in between.
        BaseLifeObject[] last = playerFirst ? [Player, Enemies[1]] : [Enemies[1], Player];
        foreach (var tank in last)
        {
            tank.SerApplyDead(DeadType.DamageDead);
            Frames(Second / 2);
        }
        Frames(Second);
        // Two seconds after the first of the two deaths the victory is already called, whereas a
        // winner who lives is still Playing almost four seconds after the last enemy fell.
        Assert.That((Game.StandAloneGameState, ReviveView.Instance!.Object.IsActive), Is.EqualTo((StandAloneState.GameOverVictory, false)));
        Frames(4 * Second);
        var result = LevelResultViewController.instance!;
        Assert.That((result.healthPercentText.Text, result.StarMarks[0].Color, result.StarMarks[1].Name), Is.EqualTo(("0%", Color.White, "skull")));
    }

    [GameTest]
    public void Who_leaves_before_his_victory_is_called_sees_it_first()
    {
        Enter(Here);
        foreach (var enemy in Enemies)
            enemy.SerApplyDead(DeadType.DamageDead);
        Frames(Second);
        Game.PauseStandAlone();
        // The victory is still pending one second after the last enemy. Quitting now must bring it
        // forward and show the result instead of leaving the level.
        PauseView.OnQuitButtonClick();
        Frames(2 * Second);
        Assert.That((Game.StandAloneGameState, LevelResultViewController.instance!.Object.IsActive, PauseView.instance!.Object.IsActive),
            Is.EqualTo((StandAloneState.GameOverVictory, true, false)));
    }

    /// <summary>
    /// Each action runs after Enter and looks up Game and Player only then, so the table can be
    /// built before any level exists. The test is given just the names, and they tell its cases
    /// apart. A new entry is tested both ways without further changes.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Action> Situations = new Dictionary<string, Action>
    {
        ["in battle"] = static () => { },
        ["in the break"] = static () => Game.PauseStandAlone(),
        ["at the question"] = static () => Player.SerApplyDead(DeadType.DamageDead),
        ["after victory"] = static () => Game.GameOverStandAlone(win: true, gotCube: false),
        ["after defeat"] = static () => Game.GameOverStandAlone(win: false, gotCube: false),
    };

    [GameTest]
    public void One_can_begin_again_or_go_at_any_time([ValueSource(nameof(WhenNames))] string when, [Values] bool again)
    {
        Enter(Here);
        Enemies[0].SerApplyDead(DeadType.DamageDead);
        // For some situations this is only the beginning: the death becomes the question during
        // the two seconds that follow.
        Situations[when]();
        Frames(2 * Second);
        if (again)
            Game.RestartStandAloneLevel();
        else
            Game.QuitStandAlone();
        Frames(8 * Second);
        Assert.That((Scene.Active.Name, Time.Scale), Is.EqualTo((again ? Here : "0Start", 1f)));
        if (again)
            Assert.That((Game.state, Game.StandAloneGameState, Enemies.Length, Player.hp), Is.EqualTo((GameState.InGame, StandAloneState.Playing, 2, 3000)));
        else
            Assert.That((Network.Role, NetGameController.instance), Is.EqualTo((Role.Offline, (NetGameController?)null)));
    }

    static IEnumerable<string> WhenNames => Situations.Keys;

    [GameTest]
    public void On_the_training_ground_the_enemies_come_back_and_nobody_ever_wins()
    {
        Enter("Game_SA_Training");
        Assert.That((Player.controledByPlayer, PlayerTankSetter.instance!.Object.Children.Count), Is.EqualTo((true, 1)));
        // Asks the pool anew at each call and takes the living of team 1 into an array of its own,
        // so the loop below can destroy them whatever happens to the pool.
        BaseLifeObject[] Partners() => [.. BaseLifeObject.LifeObjectsPool.Where(static life => life.teamID == 1 && life.hp > 0)];
        var before = Partners().Select(Describe).Order().ToArray();
        // Two rounds, because those who have come back once must be able to do so again.
        for (var round = 0; round < 2; round++)
        {
            foreach (var partner in Partners())
                partner.SerApplyDead(DeadType.DamageDead);
            // Nobody may be back 10 frames before the 6 s are over, and all must be back 10 frames
            // after. The lists are sorted, so the order of their return does not matter.
            Frames(6 * Second - 10);
            Assert.That(Partners(), Is.Empty);
            Frames(20);
            Assert.That(Partners().Select(Describe).Order(), Is.EqualTo(before));
        }
        Assert.That(Game.StandAloneGameState, Is.EqualTo(StandAloneState.Playing));
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        Assert.That((ReviveView.Instance!.Object.IsActive, ReviveView.Instance.Cost.Text), Is.EqualTo((true, Localization.Get("come_back_free"))), "there is no star to lose");

        // Puts into words what must survive a return: the type, the level of its driver, the place
        // to one decimal and the health.
        static string Describe(BaseLifeObject life) =>
            $"{((NetTankBody)life).tankType} {life.Object.Get<TankPropertySetter>().btaiLevel} {life.Object.Get<TankPropertySetter>().revivePos:0.0} {life.hp}";
    }

    [GameTest]
    public void On_the_training_ground_no_enemy_comes_back_into_the_player()
    {
        Enter("Game_SA_Training");
        var target = BaseLifeObject.LifeObjectsPool.Find(static life => life is NetTankBody { tankType: TankType.E9 })!;
        var place = target.Object.Position;
        target.SerApplyDead(DeadType.DamageDead);
        Frames(4 * Second);
        // He takes the place after 4 s, before the enemy is due at 6 s. At 8 s the enemy must
        // still be waiting, and come within five frames once the player has gone 4 units away.
        Player.ChangePosition(place);
        Frames(4 * Second);
        Assert.That(IsBack(), Is.False);
        Player.ChangePosition(place + new Vector3(0, 0, -4));
        Frames(5);
        Assert.That(IsBack());

        // Leaves out the player, who stands on the very place himself and would otherwise count as
        // the returned enemy.
        bool IsBack() => BaseLifeObject.LifeObjectsPool.Exists(life => life.hp > 0 && life != Player && Vector3.Distance(life.Object.Position, place) < 0.5f);
    }
}
