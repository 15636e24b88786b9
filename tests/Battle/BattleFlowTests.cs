/*
 * Checks the course of a battle from countdown to end, and what a player sees when he cannot join,
 * is cut off or comes too late. The maps are small scenes built by Field, whose TestRules write to
 * a journal that AssertJournal and Probe.Read read and empty. In the tests of failed joining,
 * SetOut first puts the guest into a scene and then sends him off, and Sight tells where he has
 * ended up and what he reads.
 */
using Game.Account;
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Data.Battles;
using Game.Data.Scenes;
using Tests.Combat;
using Tests.Net;
using Tests.Ui;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle;

public sealed class BattleFlowTests
{
    /// <summary>
    /// The three scenes differ in their names alone, and the names matter: from Game_SA_E2_5 the
    /// game reads tank type E2 and level 5.
    /// </summary>
    static SceneObject Field(string name) => new(name) { new BaseSceneController(), new("game") { new NetObject(), new NetGameController() }, new("rules") { new TestRules() } };

    [Resource("Tests/Game_SA_E2_5")]
    sealed class Level : Template { protected override SceneObject Build(string name) => Field(name); }

    [Resource("Tests/Game_SA_E2_6")]
    sealed class NextLevel : Template { protected override SceneObject Build(string name) => Field(name); }

    [Resource("Tests/Game_OL_8")]
    sealed class Map : Template { protected override SceneObject Build(string name) => Field(name); }

    [GameTest]
    public void A_battle_counts_down_then_runs_until_its_time_is_up()
    {
        Enter("Tests/Game_SA_E2_5", seconds: 0);
        var game = NetGameController.instance!;
        AssertJournal("begin");
        Assert.That((game.state, BaseTankController.tankControllerTrigger, BaseTurretController.turretControllerTrigger), Is.EqualTo((GameState.Init, false, false)));
        // Five frames short of the three seconds of countdown; the ten after the check lead five
        // frames past it.
        Frames(3 * Second - 5);
        Assert.That(game.state, Is.EqualTo(GameState.Init));
        Frames(10);
        Assert.That((game.state, BaseTankController.tankControllerTrigger, BaseTurretController.turretControllerTrigger), Is.EqualTo((GameState.InGame, true, true)));
        // The battle is five frames old here, so this stops five frames before its minute is up,
        // when the rules must not have heard of an end yet.
        Frames(60 * Second - 10);
        AssertJournal("");
        Frames(10);
        Assert.That(Probe.Read(), Does.Contain("end"));
        game.GameOver(new PVPBattleReport());
        Assert.That((game.state, BaseTankController.tankControllerTrigger), Is.EqualTo((GameState.GameOver, false)));
    }

    [GameTest]
    public void Who_joins_before_a_battle_has_to_wait_for_it()
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        Assert.That(battle.Join().Do(static () => (NetGameController.instance!.state, BaseTankController.tankControllerTrigger, BaseTurretController.turretControllerTrigger)),
            Is.EqualTo((GameState.Idle, false, false)));
    }

    [GameTest]
    public void Who_leads_a_level_already_goes_on_to_the_next()
    {
        Enter("Tests/Game_SA_E2_5", seconds: 0);
        Assert.That((TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex()), Is.EqualTo((TankType.E2, 5)));
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Tests/Game_SA_E2_6");
        Frames(2);
        Assert.That((TankBaseSceneController.GetCurrentStandAloneSceneIndex(), Network.Role, Network.Port), Is.EqualTo((6, Role.Server, 2077)));
        // The journal has not been read since the first level, so it holds one beginning for each
        // of the two.
        AssertJournal("begin begin");
    }

    [GameTest]
    [TestCase("Tests/Game_OL_8", "dead Ann dead Bob"), TestCase("Tests/Game_SA_E2_5", "")]
    public void The_rules_hear_of_deaths_in_battles_with_others_until_the_end(string scene, string journal)
    {
        new MemoryNet().Join();
        Network.OnlineScene = scene;
        Network.StartServer();
        Frames(2);
        var game = NetGameController.instance!;
        game.StartGamePlayMode(game.WantGamePlayMode);
        // ToArray makes the three spawn here, before the frames that follow, and not later when
        // they are first asked for.
        var lives = new[] { "Ann", "Bob", "Cid" }.Select(static name =>
        {
            var life = TestLife.Spawn();
            life.nickName = name;
            return life;
        }).ToArray();
        Frames(2);
        // Empties the journal, so that what is compared at the end is the deaths alone.
        Probe.Read();
        lives[0].SerApplyDead(DeadType.DamageDead); // during the countdown
        // Long enough to pass the three seconds of countdown, so Bob dies in the running battle.
        // Cid dies after its end and is missing from the journal.
        Frames(4 * Second);
        lives[1].SerApplyDead(DeadType.DrownDead);
        game.GameOver(new PVPBattleReport());
        lives[2].SerApplyDead(DeadType.DamageDead);
        AssertJournal(journal);
    }

    [GameTest]
    public void A_team_has_as_many_places_as_it_was_made_for()
    {
        new MemoryNet().Join();
        Network.StartServer();
        var (team, lives) = (new LifeObjectArr(3), Enumerable.Range(0, 5).Select(static _ => TestLife.Spawn()).ToArray());
        // Add returns the place taken, or -1 when all three are full.
        Assert.That(lives.Take(4).Select(team.Add), Is.EqualTo(new[] { 0, 1, 2, -1 }));
        lives[0].Object.DestroyNow();
        team.RemoveAt(2);
        // Place 0 fell free through the destruction and place 2 through RemoveAt, which leaves the
        // second life alone in place 1.
        Assert.That((team.Count, team.Contains(lives[1]), team.IndexOf(lives[2])), Is.EqualTo((1, true, -1)));
        // The second life is added once more and gets place 0 besides place 1; the last one gets
        // place 2, which makes three.
        Assert.That(new[] { team.Add(lives[1]), team.Add(lives[4]), team.Count }, Is.EqualTo(new[] { 0, 2, 3 }), "who is destroyed leaves his place free");
        team.Remove(lives[1]);
        // Remove clears both places of the second life, and the one in place 2 does not move up.
        Assert.That((team.Count, team[2]), Is.EqualTo((1, lives[4])));
    }

    [GameTest]
    [TestCase(GameState.GameOver, "Game_OL_8", "", TestName = "After the end, the picture of the battle stays")]
    [TestCase(GameState.InGame, "Game_SA_E2_5", "PG_Lost", TestName = "Before, he finds himself where he came from, and reads why")]
    public void The_server_goes(GameState state, string place, string word)
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        var client = battle.Join(static () => SetOut("friend"));
        var game = NetGameController.instance!;
        game.StartGamePlayMode(game.WantGamePlayMode);
        // Past the countdown, so that the battle is running when the server goes.
        battle.Frames(3 * Second + 5);
        if (state == GameState.GameOver)
            game.GameOver(new PVPBattleReport());
        battle.Frames(5);
        Network.Stop();
        battle.Frames(2 * Second);
        Assert.That(client.Do(Sight), Is.EqualTo((place, word, Role.Offline)));
        Assert.That(client.Do(static () => TankBaseSceneController.waitMode), Is.EqualTo(state == GameState.GameOver ? HomeSceneWaitMode.None : HomeSceneWaitMode.SelectGameMode));
    }

    /// <summary>Nobody tells him the results any more, and the picture of a battle in which nothing moves would be no answer.</summary>
    [GameTest]
    public void Who_arrives_when_all_is_over_is_back_and_reads_so()
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        NetGameController.instance!.GameOver(new PVPBattleReport());
        var client = battle.Join(static () => SetOut("friend"));
        // The guest has already been told that the battle is over, so the loss of the server must
        // not replace that word with the one for a lost connection.
        Network.Stop();
        battle.Frames(2 * Second);
        Assert.That(client.Do(Sight), Is.EqualTo(("Game_SA_E2_5", "AR_Over", Role.Offline)));
    }

    [GameTest]
    public void Who_has_lost_a_battle_can_join_it_again()
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        var client = battle.Join(static () => SetOut("friend"));
        Network.Stop();
        battle.Frames(2 * Second);
        // The alert from the loss is still open when the server is back; confirming it is what
        // sets out to join again.
        Network.StartServer();
        battle.Frames();
        client.Do(static () => AlertView.instance!.OnConfirmButtonClick());
        // The pattern asks for exactly one client, and a ready one.
        battle.Until(static () => Network.Clients is [{ IsReady: true }]);
    }

    [GameTest]
    public void A_battle_says_for_whom_it_waits()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 1);
        Assert.That(Words(), Is.EqualTo(("", "")));
        battle.Net.IsDown = true;
        // A little over a second of silence has to pass before the sign appears; two frames after
        // the line is back it is gone.
        battle.Frames(Second + 2);
        Assert.That(Words(), Is.EqualTo(("Waiting for Player 2...", "Waiting for friend...")));
        battle.Net.IsDown = false;
        battle.Frames(2);
        Assert.That(Words(), Is.EqualTo(("", "")));

        (string, string) Words() => (Word(), battle.Friends[0].Do(Word));

        static string Word() => Scene.Find<LineWatch>() is { Sign.IsActive: true } watch ? watch.Words.Text : "";
    }

    [GameTest]
    [TestCase("nobody's", "PG_NobodyThere")]
    [TestCase("192.168.0.7:9", "PG_NobodyThere")]
    [TestCase("full", "PG_Full")]
    [TestCase("old", "friend_version_mismatch")]
    public void Who_cannot_join_is_back_where_he_was_and_reads_why(string address, string word)
    {
        AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager;
        using var battle = new TestBattle("Tests/Game_OL_8");
        // Runs in the case of the full battle alone, and takes all seats without any guest having
        // to join.
        for (var seat = 0; word == "PG_Full" && seat < Config.maxPlayerCount; seat++)
            NetGameController.instance!.Seats.Take(seat, new(), new());
        // With the server stopped, nobody answers at either of the two addresses.
        if (word == "PG_NobodyThere")
            Network.Stop();
        battle.Net.IsOtherVersion = word == "friend_version_mismatch";
        var client = battle.Start(() => SetOut(address));
        battle.Frames(3 * Second);
        Assert.That(client.Do(Sight), Is.EqualTo(("Game_SA_E2_5", word, Role.Offline)));
    }

    /// <summary>Nobody answers at a wrong address, and that takes the network seconds to find out.</summary>
    [GameTest]
    public void Who_does_not_want_to_wait_for_a_friend_is_back_at_once()
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        // The delay is far longer than the two seconds of this test, so no answer can arrive
        // before he gives up.
        battle.Net.Delay = 1000;
        var client = battle.Start(static () => SetOut("friend"));
        battle.Frames(Second);
        // Makes sure that he is still waiting behind the dark picture; otherwise Escape would have
        // nothing to break off.
        Assert.That(client.Do(static () => (Network.Role, BlackImageController.IsDark)), Is.EqualTo((Role.Client, true)));
        client.Do(static () => UiPlay.Strike(Key.Escape));
        battle.Frames(Second);
        Assert.That(client.Do(static () => (Sight(), BlackImageController.IsDark)), Is.EqualTo((("Game_SA_E2_5", "", Role.Offline), false)));
    }

    /// <summary>The player stands in a scene and sets out to join a friend.</summary>
    static void SetOut(string address)
    {
        // He has to stand somewhere first, as this is the scene to which a failed attempt brings
        // him back.
        Scene.Load("Tests/Game_SA_E2_5");
        Frames(2);
        TankBaseSceneController.GoToOnlineSceneOf(address);
    }

    /// <summary>Where the player is, and the word that he reads.</summary>
    static (string, string, Role) Sight()
    {
        var text = AlertView.instance.Alive() is { Object.IsActive: true } alert ? alert.alertText.Text : "";
        string[] words = ["PG_Lost", "PG_NobodyThere", "PG_Full", "AR_Over", "friend_version_mismatch"];
        // Turns the text back into its key. Single throws if none or several of the keys give this
        // text, so an unexpected message fails the test.
        return (Scene.Active.Name, text == "" ? "" : words.Single(key => Localization.Get(key) == text), Network.Role);
    }

    /// <summary>
    /// Rates are listed by map number, starting with map 1. In "10 0 10 10 10" the second is 0, so
    /// from map 1 the choice passes over map 2 and lands on 5. In "10" there is no second rate, and
    /// map 2 is taken.
    /// </summary>
    [GameTest]
    [TestCase(1, "", 2)]
    [TestCase(2, "", 5, TestName = "There is no map 3 or 4")]
    [TestCase(5, "", 1, TestName = "After the last comes the first")]
    [TestCase(1, "10 0 10 10 10", 5, TestName = "A map without a chance is left out")]
    [TestCase(1, "10", 2, TestName = "What has no chance of its own is taken")]
    [TestCase(2, "0 0 0 0 0", 5, TestName = "If all are ruled out, one comes all the same")]
    public void The_next_map(int map, string rates, int next) =>
        Assert.That(NetGameController.NextMap(map, [1, 2, 5], [.. rates.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)]), Is.EqualTo(next));
}
