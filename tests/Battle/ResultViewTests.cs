/*
 * Tests the results of a battle: the table of PVPResultViewController and the rewards of
 * GameBonusViewController. Most tests make reports with Line, let Show place and present both
 * views, and read the labels through View and Lines. Who the local player is comes from static
 * fields of BaseCampObject, which must be set before Show. The tests of rewards place the bonus
 * view alone, with a MemoryClient where the server has a say. The last test plays a whole battle
 * between host and guest.
 */
using Game.Account.Channels;
using Game.Account.Friends;
using Game.Battle;
using Game.Battle.Peers;
using Game.Battle.Results;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Data.Scenes;
using Game.Data.Store;
using Game.Net;
using Game.Net.Despatch;
using Game.Showcase;
using Tests.Account;
using Tests.Combat;
using Tests.GameNet;
using Tests.Net;
using Tests.Ui;

namespace Tests.Battle;

public sealed class ResultViewTests
{
    /// <summary>
    /// A small empty field under the name of a scene, which the battle of host and guest loads. Its
    /// rules come from TestRules.
    /// </summary>
    [Resource("Tests/Game_OL_33")]
    sealed class Map : DrawnScene
    {
        protected override BattleMap Ground { get; } = new("""
            ....
            ....
            """);

        protected override void Furnish(SceneObject scene) => scene.Add(new SceneObject("rules") { new TestRules() });
    }

    /// <summary>
    /// Is there only after Show, or after a battle has made its own view.
    /// </summary>
    static PVPResultViewController View => PVPResultViewController.instance!;

    /// <summary>
    /// Makes a report whose values can be told from the id: the points are 10 - id, and number 1 is
    /// the best player. Each has 3 kills, 2 losses and 50 coins.
    /// </summary>
    static UnetSimplePVPReport Line(int id, int team, int result = -1) => new(id, $"P{id}", result, (int)TankType.E2, 0, team, 10 - id, id == 1, 3, 2, 50, 20, 7);

    /// <summary>Who stands in each line; a dot where nobody does.</summary>
    static string Lines => string.Join(' ', View.cells.Select(static cell => cell.Object.IsSwitchedOn ? cell.nickName.Text : "."));

    /// <summary>
    /// Places and presents the views, with 4 and 9 as the points of the teams, and waits three
    /// seconds. Tests that need more, such as the button to go on, wait longer themselves.
    /// </summary>
    static void Show(GamePlayModeType mode, params UnetSimplePVPReport[] lines)
    {
        Place(new UiObject("canvas") { new Canvas(), PVPResultViewController.Build(), GameBonusViewController.Build() });
        View.Init(mode, 4, 9, lines);
        View.PresentView(true);
        Frames(3 * 50);
    }

    [GameTest]
    [TestCase(GamePlayModeType.TeamFight, "P1 P4 . P2 P3 P5", true)]
    [TestCase(GamePlayModeType.ChaosFight, "P1 P2 P3 P4 P5 .", false)]
    public void All_players_have_their_lines(GamePlayModeType mode, string lines, bool hasTeams)
    {
        // In a team fight each team has three of the six lines: 1 and 4 fill two and leave a dot,
        // then come 2, 3 and 5. In a brawl all stand in one row, and there are no team points.
        Show(mode, Line(1, 1), Line(2, 2), Line(3, 2), Line(4, 1), Line(5, 2));
        Assert.That((Lines, View.abTeamTextView.Object.IsActive, View.teamBScoreTxt.Text), Is.EqualTo((lines, hasTeams, hasTeams ? "9" : "")));
        Assert.That((View.cells[0].kdText.Text, View.cells[0].mvpSymbol.IsActive, View.cells[3].mvpSymbol.IsActive), Is.EqualTo(("3 kills, 2 lost", true, false)));
    }

    [GameTest]
    [TestCase(1, "Blue team Red team"), TestCase(2, "Red team Blue team")]
    public void To_everybody_his_own_team_is_the_blue_one(int team, string names)
    {
        Localization.language = "English";
        BaseCampObject.localTeamID = team;
        Show(GamePlayModeType.TeamFight, Line(1, 1), Line(2, 2));
        // The caption has no field of its own, so it is found by name beside the points of its
        // team.
        var captions = new[] { View.teamAScoreTxt, View.teamBScoreTxt }.Select(static points => ((UiObject)points.Object.Parent!).Find("team")!.Get<Label>().Text);
        Assert.That(string.Join(' ', captions), Is.EqualTo(names));
    }

    /// <summary>The teams have 4 and 9 points. Both have destroyed six; or somebody of each has been on the mat for 9 and 6 seconds.</summary>
    [GameTest]
    [TestCase(GamePlayModeType.TeamFight, "robots_not_counted", null), TestCase(GamePlayModeType.Occupied, "shared_mat_not_counted", "mat_minute")]
    public void Where_a_team_has_other_points_than_its_players_one_reads_why(GamePlayModeType mode, string why, string? otherwise)
    {
        // Two players with 3 kills each make six for either team, which fits neither 4 nor 9. The
        // first note stands at team A, the second at team B.
        Show(mode, Line(1, 1), Line(4, 2), Line(5, 2), Line(6, 1));
        var notes = new[] { View.teamAScoreTxt, View.teamBScoreTxt }.Select(static points => ((UiObject)points.Object.Parent!).Find("note")!.Get<Label>().Text);
        Assert.That(notes, Is.EqualTo(new[] { Localization.Get(why), otherwise == null ? "" : Localization.Get(otherwise) }));
    }

    [GameTest]
    [TestCase(GamePlayModeType.TeamFight, 1, 2, "blue red"), TestCase(GamePlayModeType.PVE, 1, 1, "blue blue"), TestCase(GamePlayModeType.ChaosFight, 0, 0, "blue red")]
    public void Only_the_tanks_of_enemies_are_red(GamePlayModeType mode, int own, int other, string colours)
    {
        (BaseCampObject.localTeamID, BaseCampObject.localNickName) = (own, "P1");
        // In a brawl both have team 0, so the name P1 and not the team must tell friend from
        // enemy. In a mission the other one shares team 1 and stays blue.
        Show(mode, Line(1, own), Line(2, other));
        Assert.That(string.Join(' ', from cell in View.cells where cell.Object.IsSwitchedOn select cell.Portrait.Picture == Photographer.OfEnemy(TankType.E2) ? "red" : "blue"), Is.EqualTo(colours));
    }

    [GameTest]
    [TestCase(1, "Victory"), TestCase(0, "Draw"), TestCase(-1, "Defeated")]
    public void The_player_reads_how_he_has_done_and_goes_on_when_he_has_read(int result, string word)
    {
        BaseCampObject.localNickName = "P0";
        // P0 stands second though he has 10 points and P3 has 7: the lines keep the order of the
        // reports.
        Show(GamePlayModeType.ChaosFight, Line(3, 0), Line(0, 0, result));
        Assert.That((View.winFailedText.Text, View.playerNameText.Text, View.cells[1].isLocalPlayer), Is.EqualTo((Localization.Get(word), "P0", true)));
        // Show has waited 150 pictures, which is too early for the button. After 60 more it is
        // there.
        Assert.That((View.continueButton.Object.IsActive, GameBonusViewController.instance!.coinsText.Text), Is.EqualTo((false, "50")));
        Frames(60);
        Assert.That(View.continueButton.Object.IsActive);
    }

    [GameTest]
    public void Who_is_not_the_first_of_a_brawl_reads_his_place_and_who_wins()
    {
        BaseCampObject.localNickName = "P3";
        // The local player is third of four and has won, so a victory alone does not hide his
        // place.
        Show(GamePlayModeType.ChaosFight, Line(1, 0), Line(2, 0), Line(3, 0, 1), Line(4, 0));
        Assert.That(View.Place.Text, Is.EqualTo(Localization.Get("brawl_place", 3, 4)));
    }

    /// <summary>All have three kills, and the last has two points.</summary>
    [GameTest]
    [TestCase("P1", ""), TestCase("P8", "Place 4 of 4: the best three win · ")]
    public void Where_kills_are_missing_in_the_points_of_a_brawl_one_reads_why(string name, string place)
    {
        Localization.language = "English";
        BaseCampObject.localNickName = name;
        // P8 has 10 - 8 = 2 points for three kills, and this gap calls for the note. P1 reads it
        // too, though his 9 points lack nothing; as the first he is told no place.
        Show(GamePlayModeType.ChaosFight, Line(1, 0), Line(2, 0), Line(3, 0), Line(8, 0));
        Assert.That(View.Place.Text, Is.EqualTo(place + Localization.Get("accidents_cost")));
    }

    [GameTest]
    [TestCase(-1, 2), TestCase(-1, 0, Description = "the last one was hit when it was over"), TestCase(1, 0)]
    public void Who_has_lost_a_mission_reads_why_and_what_was_lacking(int result, int left)
    {
        BaseCampObject.localNickName = "P1";
        // The server has to run before the enemies are spawned, and they have to stand before the
        // results are shown, which count them.
        Network.StartServer();
        for (var i = 0; i < left; i++)
            TestLife.Spawn(team: 2);
        Frames();
        Show(GamePlayModeType.PVE, Line(1, 1, result));
        // With no enemy left, the lost mission still speaks of one: Math.Max(1, 0) is 1. Who has
        // won reads nothing.
        Assert.That(View.Place.Text, Is.EqualTo(result > 0 ? "" : Localization.Get("mission_time_up", Math.Max(1, left))));
    }

    [GameTest]
    [TestCase(true, 50, "50 150"), TestCase(false, 50, "50 50"), TestCase(true, 0, "0 0")]
    public void The_supply_card_pays_for_each_battle_that_has_paid(bool hasCard, int coins, string shown)
    {
        var client = new MemoryClient();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFreeSupplyModule() });
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        // The card is a field of the player data, so the login text has to be read first.
        PlayerData.Singleton.playerData!.remove_ad = hasCard;
        Place(new UiObject("canvas") { new Canvas(), GameBonusViewController.Build() });
        var view = GameBonusViewController.instance!;
        view.Init(Line(5, 1) with { coin = coins });
        view.PresentView(true);
        Frames(150);
        var before = view.coinsText.Text;
        // Without a card, or without coins from the battle, the server is not asked. Otherwise
        // "220" goes out twice, since the first stays unanswered.
        Assert.That(client.Line.Sent, hasCard && coins > 0 ? Is.EqualTo(new[] { "220", "220" }) : Is.Empty, "it is asked again while no answer comes");
        client.Line.Receive(Msg.FREESUPPLY_PVP_AD_BONUS, """{"0":0,"1":100}""");
        // Two requests can bring two answers, but the bonus counts once: 50 + 100 = 150, not 250.
        // Where nothing was asked, an answer changes nothing.
        client.Line.Receive(Msg.FREESUPPLY_PVP_AD_BONUS, """{"0":0,"1":100}""");
        Frames(150);
        Assert.That(($"{before} {view.coinsText.Text}", view.cardText.Object.IsActive), Is.EqualTo((shown, shown == "50 150")));
    }

    [GameTest]
    [TestCase(MarketChannelType.Garden233, 50, true), TestCase(MarketChannelType.Garden233, 0, false), TestCase(MarketChannelType.Test, 50, false)]
    public void An_advert_brings_more_coins_where_there_are_any(MarketChannelType channel, int coins, bool isOffered)
    {
        // The channel is set before ChannelControllerCreator is placed, since the offer depends on
        // it.
        BuildSettings.Current.channel = $"{channel}";
        var client = new MemoryClient();
        Template.Make("System/Dialogs");
        Place(new("store") { new ChannelControllerCreator() });
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFreeSupplyModule() });
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new UiObject("canvas") { new Canvas(), GameBonusViewController.Build() });
        var view = GameBonusViewController.instance!;
        view.Init(Line(5, 1) with { coin = coins });
        view.PresentView(true);
        Frames(150);
        Assert.That(view.adBonuseButton.IsActive, Is.EqualTo(isOffered));
        // Where no advert is offered there is no button to press, and the test is over.
        if (!isOffered)
            return;
        UiPlay.Click(view.adBonuseButton.Get<Button>());
        AlertView.instance!.OnConfirmButtonClick();
        Frames(5);
        client.Line.Receive(Msg.FREESUPPLY_PVP_AD_BONUS, """{"0":0,"1":100}""");
        Frames(150);
        // One press and its confirmation send one request. The answer raises 50 to 150 and takes
        // the button away, so the advert pays once.
        Assert.That((string.Join(' ', client.Line.Sent), view.coinsText.Text, view.adBonuseButton.IsActive), Is.EqualTo(("220", "150", false)));
    }

    /// <summary>The results do not tell of the diamonds and parts that the first victories of a day bring.</summary>
    [GameTest]
    [TestCase(5, "5 3"), TestCase(0, "")]
    public void All_that_a_battle_has_brought_is_to_be_seen(int diamonds, string shown)
    {
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new UiObject("canvas") { new Canvas(), GameBonusViewController.Build() });
        var (view, player) = (GameBonusViewController.instance!, PlayerData.Singleton.playerData!);
        // The gain is added after the login data is read and before Init, so that the view has a
        // difference to show: 5 diamonds and 3 parts. Without a gain both labels stay hidden.
        player.diamond += diamonds;
        player.common_components += diamonds > 0 ? 3 : 0;
        view.Init(Line(5, 1));
        view.PresentView(true);
        Frames(200);
        Assert.That(string.Join(' ', new[] { view.diamondsText, view.partsText }.Where(static label => label.Object.IsActive).Select(static label => label.Text)), Is.EqualTo(shown));
    }

    [GameTest]
    public void One_can_ask_a_stranger_to_be_a_friend_or_report_him_but_not_a_friend_a_guest_or_the_computer()
    {
        var client = new MemoryClient();
        Template.Make("System/Dialogs");
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetFriendsModule() });
        Frames();
        // The friend is a JSON text inside another JSON text, and ToJson does the quoting.
        client.Line.Receive(Msg.FRIENDS_SYNC_ADD, new JsonValue { ["0"] = """{"fid":2,"friendName":"P2","clientState":0}""" }.ToJson());
        BaseCampObject.localNickName = "P1";
        // In this order: the player himself, his friend 2, a guest with id 0, the computer with a
        // negative id, and the stranger 3, who alone gets both buttons.
        Show(GamePlayModeType.ChaosFight, Line(1, 0), Line(2, 0), Line(0, 0), Line(-4, 0), Line(3, 0));
        Frames(60);
        Assert.That(View.cells.Take(5).Select(static cell => (cell.addFriendButton.IsActive, cell.Report.IsActive)),
            Is.EqualTo(new[] { (false, false), (false, false), (false, false), (false, false), (true, true) }));
        // He declines first, which must send nothing and leave the button for a second try. Then
        // he agrees, and Single proves that one request went out in all.
        foreach (var answer in new[] { false, true })
        {
            UiPlay.Click(View.cells[4].addFriendButton.Get<Button>());
            Frames(30);
            if (answer)
                AlertView.instance!.OnConfirmButtonClick();
            else
                AlertView.instance!.OnCancelButtonClick();
            Frames(30);
        }
        Assert.That((client.Line.Sent.Single(), View.cells[4].addFriendButton.IsActive), Is.EqualTo(($$"""{{Msg.FRIENDS_REQUEST_ADD}}{"0":3}""", false)));
    }

    [GameTest]
    public void Host_and_guest_see_the_results_though_the_battle_lets_the_guest_go()
    {
        using var battle = new TestBattle("Tests/Game_OL_33", isHost: true);
        // Host and guest each have their own static state. What is to happen or be read at the
        // guest has to go through guest.Do.
        var guest = battle.Join(static () => TankBaseSceneController.GoToOnlineSceneOf("friend"));
        var game = NetGameController.instance!;
        game.StartGamePlayMode(game.WantGamePlayMode);
        battle.Frames(4 * 50);
        BaseCampObject.localNickName = "Ann"; // guests have no accounts by which to tell them apart
        guest.Do(static () => BaseCampObject.localNickName = "Bob");
        // Both reports have the id 5, so the names set above must decide who reads of a victory
        // and who of a defeat.
        game.GameOver(new() { mode = GamePlayModeType.ChaosFight, playerReports = [new() { id = 5, nickname = "Ann", result = 1 }, new() { id = 5, nickname = "Bob", result = -1 }] });
        battle.Frames(3 * 50);
        // The same look serves both sides, directly for the host and through guest.Do for the
        // guest. Its last value shows that the guest is no longer connected while his results
        // still stand.
        static (string, string, bool) Look() => (Lines, View.winFailedText.Text, Network.IsClient);
        Assert.That(guest.Do(static () => View.cells[0].Report.IsSwitchedOn), Is.False, "at the game server of the guest, number 5 is somebody else");
        Assert.That(Look(), Is.EqualTo(("Ann Bob . . . .", Localization.Get("Victory"), true)));
        Assert.That(guest.Do(Look), Is.EqualTo(("Ann Bob . . . .", guest.Do(static () => Localization.Get("Defeated")), false)));
    }
}
