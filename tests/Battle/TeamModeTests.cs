/*
 * Tests the rules of team battles on a small map of its own, with most tests going through the
 * same start. Begin brings up a server on an in-memory network and lets the game run until it is
 * under way; after that the tests add lives by hand and drive them through Game and its play mode.
 * Players live in a pool shared through NetGameController, where their order decides their seats.
 * The test with joining clients uses TestBattle instead, and the one about task texts needs no
 * server.
 */
using Game.Account;
using Game.Battle;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Damages;
using Game.Data.Battles;
using Game.Data.Scenes;
using Tests.Combat;
using Tests.Net;

namespace Tests.Battle;

/// <summary>Battles of one team against the other.</summary>
public sealed class TeamModeTests
{
    /// <summary>
    /// The two groups of starts mirror each other: the first has x from 1 to 3, the second from -1
    /// to -3, so a position alone tells both team and place. limitTankType is set without
    /// limitTank, and so replaces nothing here.
    /// </summary>
    [Resource("Tests/Game_OL_41")]
    sealed class Map : Template
    {
        protected override SceneObject Build(string name) => new(name)
        {
            new("game") { new NetObject(), new NetGameController() },
            new("rules") { new PVEMode { forbiddenTankTypes = [TankType.T1], limitTankType = TankType.E5 } },
            new("starts of A") { new TeamStartPosition(), new("1", at: new(1, 0, 0)), new("2", at: new(2, 0, 0)), new("3", at: new(3, 0, 0)) },
            new("starts of the others") { new TeamStartPosition(), new("1", at: new(-1, 0, 0)), new("2", at: new(-2, 0, 0)), new("3", at: new(-3, 0, 0)) },
        };
    }

    static NetGameController Game => NetGameController.instance!;

    /// <summary>
    /// Puts a person into the first team without a client. The seat is the size of the pool before
    /// he is added, so the first has seat 0, the second seat 1, and a seat is also his index in the
    /// pool.
    /// </summary>
    static TestLife Player(int id, int score)
    {
        var life = TestLife.Spawn(team: 1, isPlayer: true);
        (life.serPVPPlayerData, life.serReport) = (new() { id = id }, new() { id = id, team_id = 1 });
        (life.Score, life.seatID) = (score, NetGameController.playersObjectPool.Count);
        NetGameController.playersObjectPool.Add(life);
        return life;
    }

    /// <summary>
    /// Starts the server and leaves the game running. The scene must be named before the server
    /// starts, and Game can be read only once the frames after it have brought the map's controller
    /// to life. The last wait takes the game past its start, so that tests find it InGame.
    /// </summary>
    static void Begin()
    {
        new MemoryNet().Join();
        Network.OnlineScene = "Tests/Game_OL_41";
        Network.StartServer();
        Frames(2);
        Game.StartGamePlayMode(Game.WantGamePlayMode);
        Frames(3 * Second + 2);
    }

    [GameTest]
    [TestCase(2, 1, TestName = "The players win when the last of the computer's tanks is gone")]
    [TestCase(1, -1, TestName = "The computer wins when the time is up and one is left")]
    public void Players_against_the_computer(int destroyed, int result)
    {
        Begin();
        // Two players share the best score of 5. The reports expect the earlier of them, player 8,
        // to be the most valuable, so the tie goes by order in the pool.
        PVPPlayerBattleReport[] reports = [Player(7, score: 2).serReport!, Player(8, score: 5).serReport!, Player(9, score: 5).serReport!];
        BaseLifeObject[] enemies = [TestLife.Spawn(team: 2), TestLife.Spawn(team: 2)];
        Frames();
        NetGameController.playersObjectPool[0].SerApplyDead(DeadType.DamageDead); // he comes back, and nothing ends
        // People are brought back and the computer's tanks are not, which is why only the loss of
        // enemies can end the battle.
        Assert.That((Game.WantGamePlayMode.NeedReviveTank(NetGameController.playersObjectPool[0]), Game.WantGamePlayMode.NeedReviveTank(enemies[0])), Is.EqualTo((true, false)));
        foreach (var enemy in enemies.Take(destroyed))
        {
            // Checked before each kill: with two to destroy, the game must still be running after
            // the first has fallen.
            Assert.That(Game.state, Is.EqualTo(GameState.InGame));
            enemy.SerApplyDead(DeadType.DamageDead);
        }
        if (destroyed < enemies.Length)
        {
            // With an enemy left, only the clock can end it. Still running after 149 seconds and
            // over one second later, the battle is pinned to a length of about 150.
            Frames(149 * Second);
            Assert.That(Game.state, Is.EqualTo(GameState.InGame));
            Frames(Second);
        }
        Assert.That(Game.state, Is.EqualTo(GameState.GameOver));
        Assert.That(reports.Select(static report => (report.result, report.mvp)), Is.EqualTo(new[] { (result, false), (result, true), (result, false) }));
    }

    /// <summary>
    /// Seats fill the first team before the second, three places to each: seat 2 is the third place
    /// of team 1 (x 3), seat 3 the first of team 2 (x -1), and seat 5 its third (x -3).
    /// </summary>
    [GameTest]
    [TestCase(2, 1, 3), TestCase(3, 2, -1), TestCase(5, 2, -3)]
    public void Each_seat_has_its_team_and_its_place(int seat, int team, float x)
    {
        Begin();
        var life = TestLife.Spawn();
        Game.WantGamePlayMode.OnAddPlayerStartPosAndTeamID(life, seat, out var given, out var start);
        // 3 - team is the other team, 2 for 1 and 1 for 2. The life has to be in one pool and
        // absent from the other.
        Assert.That((given, start.X, NetGameController.PoolOf(team).Contains(life), NetGameController.PoolOf(3 - team).Contains(life)), Is.EqualTo((team, x, true, false)));
    }

    [GameTest]
    public void Against_the_computer_all_people_are_in_the_first_team()
    {
        AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager; // it lets them in
        using var battle = new TestBattle("Tests/Game_OL_41");
        for (var i = 0; i < 3; i++)
        {
            battle.Join().Do(static () => TankNetWorkManager.AskForTank(TankType.E1, "Ann"));
            // The frames let one request for a tank finish before the next client joins, so that
            // seats follow the order of joining.
            battle.Frames(3);
        }
        Assert.That(NetGameController.playersObjectPool.Select(static player => (player.seatID, player.teamID)), Is.EqualTo(new[] { (0, 1), (1, 1), (2, 1) }));
    }

    [GameTest]
    public void A_map_may_have_its_own_words_for_the_task()
    {
        var rules = new PVEMode();
        Assert.That(rules.InGameModeInfo(), Is.EqualTo(Localization.Get(rules.InGameModeKey)).And.Not.Empty);
        // Words set by the map win over the localised text, which is used as long as none are set.
        rules.CMapInGameInfo = "Hold the hill";
        Assert.That(rules.InGameModeInfo(), Is.EqualTo("Hold the hill"));
    }

    [GameTest]
    public void Some_tanks_may_not_come_back()
    {
        Begin();
        // A forbidden T1 is exchanged for an E1, while an E3 is let through.
        Assert.That(new[] { TankType.T1, TankType.E3 }.Select(Game.WantGamePlayMode.CheckTankType), Is.EqualTo(new[] { TankType.E1, TankType.E3 }));
        // With limitTank the limit type replaces whatever is asked for, so both the forbidden T1
        // and the permitted E3 become an E5.
        var strict = new PVEMode { limitTank = true, limitTankType = TankType.E5, forbiddenTankTypes = [TankType.T1] };
        Assert.That(new[] { TankType.T1, TankType.E3 }.Select(strict.CheckTankType), Is.EqualTo(new[] { TankType.E5, TankType.E5 }));
    }

    [GameTest]
    public void A_server_goes_on_to_the_next_map_but_not_for_ever()
    {
        Begin();
        Chance.Source = static () => 0; // each map has its chance
        var maps = TankBaseSceneController.OnlineScenes;
        Assert.That(maps, Does.Contain("Game_OL_2").And.Not.Contain("Tests/Game_OL_41").And.Not.Contain("ProvingGround"));
        // One call more than four full rounds. With three maps that makes 13 calls, and the
        // thirteenth stands at the first map again, which is what the check of maps[0] relies on.
        // The server must not quit yet.
        for (var i = 0; i <= 4 * maps.Count; i++)
            Game.StartNextGame();
        Frames(3 * Second);
        Assert.That((Scene.Active.Name, Application.Current.IsQuitting), Is.EqualTo((maps[0], false)));
        Game.StartNextGame();
        // The next call is one too many, but the server goes on for about two seconds before it
        // quits. The checks lie five frames before and five frames after that moment.
        Frames(2 * Second - 5);
        Assert.That(Application.Current.IsQuitting, Is.False);
        Frames(10);
        Assert.That(Application.Current.IsQuitting);
    }
}
