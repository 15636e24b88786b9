/*
 * Drives NetMatchTeamModule without a server: what it asks for is read as text from
 * client.Line.Sent, and the answers are handed in through client.Line.Receive. Begin has to come
 * first in each test, as it logs the player in and puts client, despatcher and module on one
 * object; Join then gives him a room with a friend. Results are read from the module's static room
 * state, from its events, and from the words of the alert and the toast. Much depends on the
 * scene, since some news is told only at home and some only elsewhere.
 */
using Game.Account;
using Game.Battle;
using Game.Data.Matches;
using Game.Net;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Battle;

/// <summary>What the game says, and hears, of battles with others and rooms with friends.</summary>
public sealed class MatchModuleTests
{
    /// <summary>
    /// The tank setting as it stands inside another JSON text: the raw string keeps the
    /// backslashes, and they must stay, because this is put between quotes in the longer messages.
    /// </summary>
    const string Loadout = """{\"tank\":1,\"shell\":1000,\"failSafeMode\":true,\"spvpCasualMode\":false,\"shell_second\":0,\"trackID\":0,\"paintID\":1000,\"cpntID\":-1}""";

    /// <summary>The player, whose number is 5, and a friend.</summary>
    const string Seats = """[{\"id\":7,\"nickName\":\"Ann\",\"state\":10,\"tank\":2,\"shell\":1001},{\"id\":5,\"nickName\":\"Tim\",\"state\":12,\"tank\":1,\"shell\":1000},{}]""";

    readonly MemoryClient client = new();
    readonly NetMatchTeamModule module = new();

    /// <summary>
    /// Empty both when there is no alert and when it is hidden, so a dismissed text does not count
    /// as read.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    static string Note => Toast.instance is { Object.IsActive: true } toast ? toast.Object.FindBelow<Label>()!.Text : "";

    /// <summary>
    /// Without a scene only the dialogs are made, so that alerts have somewhere to appear though
    /// the player is nowhere. The language is set first because several tests compare English
    /// sentences. The player's data comes before the module is placed.
    /// </summary>
    void Begin(string scene = "")
    {
        Localization.language = "English";
        if (scene != "")
        {
            Scene.Load(scene);
            Frames(30);
        }
        else
            Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), module });
    }

    /// <summary>
    /// A room of kind 10, the ordinary team, with Tim ready and Ann in it. The setting is JSON
    /// within JSON, so callers must escape its quotes.
    /// </summary>
    void Join(string setting = "{}") => client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, $$"""{"0":"{{Seats}}","1":10,"2":"{{setting}}"}""");

    /// <summary>
    /// The same button says two things: before Join it founds a room and invites (2150), in a room
    /// it only invites (2151). Both carry the seat index 2 set at the start. The list is compared
    /// as a whole, so Join itself must send nothing.
    /// </summary>
    [GameTest]
    public void It_asks_in_the_server_s_words()
    {
        Begin();
        NetMatchTeamModule.inviteSeatIndex = 2;
        module.RequestMatch();
        module.InviteButtonRequestInvite(7);
        Join();
        module.InviteButtonRequestInvite(8);
        module.RequestHostKickOutFriend(8);
        module.RequestHostSetCustomTeamState(new(3, dontAddBot: true));
        module.RequestFriendRefuseJoinRoom();
        module.RequestFriendConfirmJoinRoom();
        module.RequestSetState(MatchTeamPlayerState.JoinedRoomReady);
        module.RequestSetStateAndSetTankSetting();
        module.RequestLeftRoom();
        Assert.That(client.Line.Sent, Is.EqualTo(new[]
        {
            $$"""2100{"0":"{{Loadout}}"}""",
            $$"""2150{"0":10,"1":"{{Loadout}}","2":2,"3":7}""",
            """2151{"0":2,"1":8}""",
            """2152{"0":8}""",
            """2156{"0":"{\"pvpMapIndex\":3,\"dontAddBot\":true,\"pveMode\":false,\"cmapCode\":\"\",\"cmapTitle\":\"\"}"}""",
            "2166",
            $$"""2167{"0":"{{Loadout}}"}""",
            """2171{"0":12}""",
            $$"""2173{"0":10,"1":"{{Loadout}}"}""",
            "2176",
        }));
    }

    /// <summary>
    /// The room's setting arrives before the answer, and the code kept in it decides: an empty one
    /// means that the code was refused, while JQG for jqg is taken as accepted.
    /// </summary>
    [GameTest]
    [TestCase("", "There is no team mission with this code."), TestCase("JQG", "")]
    public void A_host_hears_that_a_map_code_does_not_count(string kept, string words)
    {
        Begin();
        Join();
        module.RequestHostSetCustomTeamState(new(0, cmapCode: "jqg"));
        Join($$"""{\"cmapCode\":\"{{kept}}\"}""");
        client.Line.Receive(Msg.MATCH_TEAM_HOST_SET_CUSTOM_TEAM, """{"0":1}""");
        Assert.That(Alert, Is.EqualTo(words));
    }

    /// <summary>
    /// The hints come at exactly 30 and 80 battles; 31 and 81 go through without a word. A hint
    /// only delays the request until it is dismissed, but the new version stops it for good. With
    /// 30 battles played, the coins are spoken of even if there is a newer version.
    /// </summary>
    [GameTest]
    [TestCase(30, "half the coins", true), TestCase(31, "", true), TestCase(80, "tomorrow", true), TestCase(81, "", true)]
    [TestCase(0, "new version", false, 99999999), TestCase(30, "half the coins", true, 99999999)]
    public void The_player_knows_what_a_battle_brings_before_he_looks_for_it(int played, string word, bool isSent, int newest = 0)
    {
        Begin();
        PlayerData.Singleton.playerData!.today_pvp_times = played;
        // Set by its name in a string, so renaming the property breaks this only when the test
        // runs.
        typeof(global::Game.Account.NetPlayerLoginModule).GetProperty("TargetNewVersion")!.SetValue(null, newest);
        var begun = 0;
        NetMatchTeamModule.onRequestMatch += () => begun++;
        module.RequestMatch();
        // If words are expected, the alert is compared with itself here, so only the two zeros
        // count; the next line checks the text.
        Assert.That((Alert, client.Line.Sent.Count, begun), word == "" ? Is.EqualTo(("", 1, 1)) : Is.EqualTo((Alert, 0, 0)));
        Assert.That(Alert, Does.Contain(word));
        AlertView.instance?.Dismiss();
        Assert.That((client.Line.Sent.Count, begun), Is.EqualTo(isSent ? (1, 1) : (0, 0)));
    }

    [GameTest]
    public void A_room_is_there_until_the_server_takes_it_away()
    {
        Begin();
        var heard = new List<int?>();
        // Notes the number of seats, or null when the room is gone. An empty seat is still a seat,
        // hence 3 below although MatchCount is 2.
        NetMatchTeamModule.onUpdateRoomSeats += seats => heard.Add(seats?.Length);
        Assert.That((NetMatchTeamModule.MatchCount, NetMatchTeamModule.InMatch, NetMatchTeamModule.roomType), Is.EqualTo((0, false, MatchTeamType.Team)));
        client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, $$"""{"0":"{{Seats}}","1":20,"2":"{\"pvpMapIndex\":4,\"pveMode\":true,\"cmapCode\":\"abc\"}"}""");
        Assert.That((NetMatchTeamModule.MatchCount, NetMatchTeamModule.InMatch, NetMatchTeamModule.roomType), Is.EqualTo((2, true, MatchTeamType.Customize)));
        Assert.That(NetMatchTeamModule.OwnSeat, Is.EqualTo(new MatchTeamSeatInfo(5, "Tim", MatchTeamPlayerState.JoinedRoomReady, TankType.E1, (ExplosionObjectType)1000)));
        client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO, $$"""{"0":"{{Seats}}","1":20}""");
        Assert.That(NetMatchTeamModule.roomSetting, Is.EqualTo(new MatchTeamSetting(4, false, true, "abc")), "it was not spoken of");
        // Seats of null end the room, and kind and setting fall back with them; a message that
        // merely leaves the setting out, as the one before, keeps the old one.
        client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO, """{"0":"null","1":20}""");
        Assert.That((NetMatchTeamModule.roomSeats, NetMatchTeamModule.roomType, NetMatchTeamModule.roomSetting), Is.EqualTo(((MatchTeamSeatInfo[]?)null, MatchTeamType.Team, new MatchTeamSetting())));
        Join();
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}""");
        Join();
        module.RequestLeftRoom();
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, "");
        // Seven messages, seven entries. RequestLeftRoom adds none: the room lasts until the
        // server confirms it.
        Assert.That(heard, Is.EqualTo(new int?[] { 3, 3, null, 3, null, 3, null }));
        Assert.That(Alert, Is.Empty, "elsewhere than at home, he is busy");
    }

    /// <summary>
    /// Having left by himself he gets a toast, the other three an alert. For a kick, true means
    /// that the whole room was disbanded and false that only he was sent away.
    /// </summary>
    [GameTest]
    [TestCase(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}""", "room_disbanded"), TestCase(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":false}""", "removed_by_host")]
    [TestCase(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, "", "left_room"), TestCase(Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, """{"0":32}""", "kicked_by_host")]
    public void At_home_the_player_reads_why_he_is_in_no_room(int message, string text, string key)
    {
        Begin("Gallery/Home/HomeTank");
        module.RequestFriendConfirmJoinRoom();
        module.RequestLeftRoom();
        client.Line.Receive((ushort)message, text);
        // The second condition catches a text that is nothing but its own key.
        Assert.That(message == Msg.MATCH_TEAM_FRIEND_LEFT_ROOM ? Note : Alert, Is.EqualTo(Localization.Get(key)).And.Not.EqualTo(key));
    }

    /// <summary>Neither the kind of that room nor the map for which its host has a pass counts in his own.</summary>
    [GameTest]
    public void A_guest_can_invite_his_friend_afterwards_without_paying_for_anything([Values(10, 20)] int room)
    {
        Begin();
        client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, $$"""{"0":"{{Seats}}","1":{{room}},"2":"{\"cmapCode\":\"abc\"}"}""");
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}""");
        Assert.That(NetMatchTeamModule.roomSetting, Is.EqualTo(new MatchTeamSetting()));
        module.InviteButtonRequestInvite(7);
        // He has no right to a room for six, so a leftover kind of 20 would be refused and nothing
        // sent; the message must say 10.
        Assert.That(client.Line.Sent[^1], Does.StartWith($$"""{{Msg.MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND}}{"0":10,"""));
    }

    /// <summary>He has been told to go home for it.</summary>
    [GameTest]
    [TestCase(10, true), TestCase(Config_Common.InvitationTime - 1, false)]
    public void Whoever_comes_home_reads_an_invitation_as_long_as_his_friend_waits(float seconds, bool isRead)
    {
        Begin("Gallery/Home/HomeTank");
        Scene.Load("ConstructDesignScene");
        Frames(30);
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        // One single long frame instead of many. In the second case it stops a second short of the
        // limit, and the 120 frames at home come on top before anybody looks.
        Application.Current.Frame(seconds);
        // The order within the brackets matters: IsReadAtHome takes him home first, and Alert is
        // read there afterwards.
        Assert.That((IsReadAtHome(), Alert), Is.EqualTo((isRead, isRead ? "" : Localization.Get("invitation_lapsed", "Ann"))));
        if (isRead)
            UiPlay.Click(Scene.FindNamed("invitation")!.FindNamed("no")!.Get<Button>());
        Assert.That(IsReadAtHome(), Is.False, "he has answered");

        static bool IsReadAtHome()
        {
            Scene.Load("Gallery/Home/HomeTank");
            Frames(120); // the letter has unfolded
            return Scene.FindNamed("invitation") is { IsActive: true };
        }
    }

    [GameTest]
    [TestCase("", "Ann invites you to a battle! Go home within a minute to join."), TestCase("Gallery/Home/HomeTank", "")]
    [TestCase("ConstructDesignScene", "Ann invites you to a battle! Go home within a minute to join.")]
    public void Whoever_plays_alone_reads_at_once_that_a_friend_asks_him(string scene, string note)
    {
        Begin(scene);
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        Frames(5);
        Assert.That(Note, Is.EqualTo(note), "at home, there is the letter");
    }

    [GameTest]
    public void Who_is_asked_while_it_is_dark_reads_it_in_the_next_scene()
    {
        Begin("ConstructDesignScene");
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        // No frame runs between the invitation and the change of scene, so the note cannot have
        // been shown before the dark.
        BaseSceneController.GoToScene("ConstructDesignScene");
        Application.Current.Frame(3);
        Frames(100);
        Assert.That(Note, Does.StartWith("Ann invites you"));
    }

    [GameTest]
    public void Every_refusal_has_its_words_but_that_of_who_is_shut_out()
    {
        Begin();
        var words = new List<string>();
        foreach (var code in Enum.GetValues<MatchErrorCode>())
        {
            // Emptied before each code, or the words of the last refusal would be counted again
            // for a code that has none.
            AlertView.instance!.alertText.Text = "";
            module.RequestHostInviteFriend(7);
            client.Line.Receive(Msg.MATCH_TEAM_HOST_INVITE_FRIEND, $$"""{"0":{{(int)code}}}""");
            if (AlertView.instance.alertText.Text is { Length: > 0 } word)
                words.Add(word);
        }
        // Two codes bring no words. The others must each have their own, with a blank in them,
        // which a bare key with underscores lacks.
        Assert.That(words, Is.Unique.And.Count.EqualTo(Enum.GetValues<MatchErrorCode>().Length - 2).And.All.Contains(" "));
    }

    [GameTest]
    public void Who_could_have_gone_back_to_a_battle_reads_that_it_is_gone_with_the_server_but_not_each_time_he_logs_in()
    {
        Begin("Gallery/Home/HomeTank");
        NetMatchTeamModule.UpdateBattleState(BattleState.CutOff);
        module.InitAfterLogin();
        Assert.That(Alert, Is.Empty);
        NetMatchTeamModule.UpdateBattleState(BattleState.CutOff);
        // Only this number differs from the first login, where the same cut-off battle brought no
        // alert; a new run of the server is what makes the module speak.
        typeof(NetPlayerLoginModule).GetProperty("ServerRun")!.SetValue(null, 8);
        module.InitAfterLogin();
        Assert.That(Alert, Is.EqualTo($"{Localization.Get("server_anew")}\n{Localization.Get("MB_ServerGone")}"));
    }

    [GameTest]
    public void A_room_that_is_gone_and_a_friend_who_does_not_come_are_told()
    {
        Begin("Gallery/Home/HomeTank");
        // Ann has state 0 here: she is asked but has not come, so Tim still counts as alone. In
        // Seats she has 10 and is really there.
        const string Asked = """[{\"id\":5,\"nickName\":\"Tim\",\"state\":10},{\"id\":7,\"nickName\":\"Ann\",\"state\":0},{}]""";
        const string Alone = """[{\"id\":5,\"nickName\":\"Tim\",\"state\":10},{},{}]""";
        void Show(string seats) => client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, $$"""{"0":"{{seats}}","1":10,"2":"{}"}""");
        Show(Asked);
        module.RequestHostKickOutFriend(7);
        Show(Alone);
        Frames(5);
        Assert.That(Note, Is.Empty, "he has sent her away himself");
        // The same two messages as before, but without the kick in between, so now her vanishing
        // is news to him.
        Show(Asked);
        Show(Alone);
        Frames(5);
        Assert.That(Note, Is.EqualTo("Ann hasn't come. Ask again later."));
        Show("null");
        Show(Asked);
        Show("null");
        Assert.That(Alert, Is.Empty, "he was alone there");
        Join();
        Show("null");
        Assert.That(Alert, Is.EqualTo(Localization.Get("room_lost")));
        AlertView.instance!.Dismiss();
        Join();
        // Changed while he is in the room, so its loss is put down to the server and no longer
        // told as room_lost.
        typeof(NetPlayerLoginModule).GetProperty("ServerRun")!.SetValue(null, 8);
        Show("null");
        Assert.That(Alert, Is.EqualTo($"{Localization.Get("server_anew")}\n{Localization.Get("room_gone_with_server")}"));
        AlertView.instance.Dismiss();
        client.Line.Receive(Msg.MATCH_TEAM_REQUEST_MATCH, """{"0":12,"1":"","2":0}""");
        Assert.That(Alert, Is.EqualTo(Localization.Get("you_share_a_room")));
    }

    [GameTest]
    public void Without_the_right_to_it_nobody_asks_for_a_room_for_six()
    {
        Begin();
        NetMatchTeamModule.roomType = MatchTeamType.Customize;
        module.InviteButtonRequestInvite(7);
        // The refusal is made on the spot: the server is never asked. Once the date lies a minute
        // ahead, the same call goes through with kind 20.
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("custom_team_permission_expired"), 0)));
        PlayerData.Singleton.playerData!.custom_team_mode_date = Time.Date.UtcDateTime.AddMinutes(1);
        module.InviteButtonRequestInvite(7);
        Assert.That(client.Line.Sent.Single(), Does.StartWith("""2150{"0":20,"""));
    }

    [GameTest]
    public void What_the_player_has_chosen_before_he_had_a_room_holds_in_it()
    {
        Begin();
        NetMatchTeamModule.roomSetting = new(5);
        module.InviteButtonRequestInvite(7);
        // The room arrives with an empty setting before the answer to the invitation. The map 5
        // has to outlast that and be sent once the answer is 0.
        Join();
        client.Line.Receive(Msg.MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND, """{"0":0}""");
        Assert.That(client.Line.Sent[^1], Does.StartWith("""2156{"0":"{\"pvpMapIndex\":5,"""));
    }

    [GameTest]
    public void A_battle_takes_the_player_there_and_a_refusal_shows_him_his_home_again()
    {
        Begin("Gallery/Home/HomeTank");
        var answers = 0;
        NetMatchTeamModule.onReceiveIPAndPort += () => answers++;
        // Darkened by hand, as it would be while he waits; the refusal has to lift it.
        BlackImageController.instance!.ShowBlackImage(true, null);
        client.Line.Receive(Msg.MATCH_TEAM_REQUEST_MATCH, """{"0":21,"1":"","2":0}""");
        Frames(60);
        // The event is raised for a refusal too, so its listeners cannot take it for a found
        // battle. It stands at 1 here and at 2 after the address has come.
        Assert.That((answers, BlackImageController.IsDark, Alert), Is.EqualTo((1, false, Localization.Get("no_empty_rooms"))));
        client.Line.Receive(Msg.MATCH_TEAM_REQUEST_MATCH, """{"0":0,"1":"127.0.0.1","2":2099}""");
        Frames(40);
        Assert.That((answers, Alert, Network.Role, Network.Address, Network.Port), Is.EqualTo((2, "", Role.Client, "127.0.0.1", 2099)));
        // Or the client would go on running into the tests that follow.
        Network.Stop();
    }

    /// <summary>Or the match of his friends would pull him out of his level.</summary>
    [GameTest]
    public void Whoever_goes_to_fight_alone_is_no_longer_ready()
    {
        // Join seats him with state 12, ready. Starting a server of his own must send the one
        // message that puts him back to 10.
        Begin();
        Join();
        Network.StartServer();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """2171{"0":10}""" }));
        Network.Stop();
    }
}
