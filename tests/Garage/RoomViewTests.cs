/*
 * Plays the life of a shared room from the view of one player: sitting alone, being host or guest,
 * inviting and being invited, choosing maps, going elsewhere and coming back. Begin loads a scene,
 * makes the player Tim with id 5 and places a network whose server is the test itself. Tell then
 * sends the whole state of the room as the server would, and tests read screens, alerts and
 * client.Line.Sent to see what came of it. Screens move and letters arrive over time, so the frame
 * counts between steps matter.
 */
using Game.Account.Friends;
using Game.Battle;
using Game.Data.Scenes;
using Game.Garage.Boxes;
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Garage.Play;
using Game.Garage.Rooms;
using Game.Garage.Store;
using Game.Net;
using Game.Net.Despatch;
using Game.Social.Friends;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What a player sees and presses in the room of his friends.</summary>
public sealed class RoomViewTests
{
    /// <summary>
    /// Begin gives the player this id, and Tell's seats refer to it. Whoever is listed first is the
    /// host: "5:10 7:10" makes him host, "7:10 5:10" makes him a guest.
    /// </summary>
    const int Self = 5;

    readonly MemoryClient client = new();

    static MatchTeamView View => MatchTeamView.instance!;

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// All labels of one seat from first to last, as in "Tim|…|…" for name, tank and shell, so one
    /// comparison covers the whole seat.
    /// </summary>
    static string Words(int seat) => string.Join('|', View.Object.Find($"seats/{seat}")!.FindAllBelow<Label>().Select(static label => label.Text));

    void Begin(string scene = "MatchTeamView")
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{scene}");
        Frames(60);
        (PlayerData.Singleton.playerData!.id, PlayerData.Singleton.playerData.nickname) = (Self, "Tim");
        // The network comes after the scene and the new id, so nothing reaches the modules while
        // the gallery's player is still in place.
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetMatchTeamModule(), new NetFriendsModule() });
        // The view has already run with the gallery's player. Null stands for no room, so the
        // seats are drawn afresh with Tim alone.
        View.OnUpdateRoomSeats(null);
    }

    /// <param name="seats">Who is there, and how far: "7:10 5:12".</param>
    /// <param name="choice">More that the host has chosen.</param>
    void Tell(string seats, int type = 10, string choice = "")
    {
        // "7:10 5:12" becomes two entries with ids 7 and 5 and states 10 and 12; an empty text
        // becomes none. Quotes are escaped because the list travels as a string within the
        // message. Each name starts with a tag, to show that names are not read as markup.
        var infos = seats.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static seat => seat.Split(':'))
            .Select(static seat => $$"""{\"id\":{{seat[0]}},\"nickName\":\"<b>{{seat[0]}}\",\"state\":{{seat[1]}},\"tank\":1,\"shell\":1000}""");
        // Without seats the list is sent as null, which tells that the room is gone. The choice is
        // pasted right behind the map index, so it has to begin with a comma; its quotes are
        // escaped here, and callers write them plainly.
        var (all, more) = (seats == "" ? "null" : $"[{string.Join(',', infos)}]", choice.Replace("\"", "\\\""));
        client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, $$"""{"0":"{{all}}","1":{{type}},"2":"{\"pvpMapIndex\":3{{more}}}"}""");
        Frames(2);
    }

    /// <summary>
    /// Clicks the first button below the named object and waits 40 frames, so that a screen it
    /// opens or closes has settled before the next step.
    /// </summary>
    static void Press(string name)
    {
        UiPlay.Click(View.Object.FindNamed(name)!.FindBelow<Button>()!);
        Frames(40);
    }

    static void Dismiss()
    {
        // The pause lets the alert go away, so that it neither catches the next click nor shows up
        // in Alert.
        AlertView.instance!.Dismiss();
        Frames(30);
    }

    [GameTest]
    public void Without_a_room_the_player_sits_there_alone_and_can_ask_friends()
    {
        Begin();
        Assert.That((Words(0), Words(1)), Is.EqualTo(($"Tim|{Localization.Get("E1")}|{Localization.Get("SS")}", "Invite a friend")));
        Press("ready");
        Assert.That(Alert, Is.EqualTo(Localization.Get("need_two_players_to_start")));
        Dismiss();
        Press("ask");
        // Seat 1 is the first one free beside him, and the list must remember for which seat he is
        // asking.
        Assert.That(MatchTeamInviteFriendView.instance!.Object.IsActive && UIMatchTeamSeat.InviteFriendSeatIndex == 1);
        // The fourth seat may be hidden in this kind of room, so inactive seats are searched too.
        // Its handler is called directly and has to refuse by itself.
        View.Object.FindAllBelow<UIMatchTeamSeat>(inactive: true).ElementAt(3).OnInviteButtonClick();
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("custom_battle_only_invite_slot"), 0)));
    }

    [GameTest]
    public void Who_has_nobody_to_ask_is_led_to_where_one_finds_friends()
    {
        Begin();
        // The pool of friends is static and filled by the gallery, so it is emptied before the
        // list opens.
        NetFriendsModule.friendsEachDataPool.Clear();
        Press("ask");
        UiPlay.Click(MatchTeamInviteFriendView.instance!.Object.FindNamed("nobody")!.FindBelow<Button>()!);
        Frames(40);
        var screens = HomeSceneController.instance!.canvas3D;
        Assert.That(screens.currentView, Is.TypeOf<FriendsScreen>());
        // He came to the friends from the room, so Escape must take him back there and not to the
        // home screen.
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That(screens.currentView, Is.EqualTo(View));
    }

    [GameTest]
    public void All_see_who_is_ready_and_only_the_host_can_change_who_is_there()
    {
        Begin();
        Tell("7:10 5:10");
        // An empty seat depends on who looks: a player on his own was offered "Invite a friend"
        // there, a guest just reads "Free".
        Assert.That((Words(0), Words(2)), Is.EqualTo(($"<b>7|Not ready yet|{Localization.Get("E1")}|{Localization.Get("SS")}", "Free")), "names are read as they are written");
        View.Object.FindBelow<UIMatchTeamSeat>()!.OnKickOutButtonClick();
        Assert.That(Alert, Is.EqualTo(Localization.Get("only_host_can_remove_friends")));
        Dismiss();
        Press("ready");
        Tell("7:10 5:20");
        Assert.That(View.Object.FindNamed("ready")!.FindBelow<Button>()!.Text, Is.EqualTo("Not yet"));
        Press("ready"); // the other half of a double click
        Press("ready");
        Press("leave");
        // The same two with the order turned round: now he is the host and may send the other one
        // out.
        Tell("5:10 7:10");
        Press("out");
        // Five presses make four messages. The first "ready" sends 12, the one right after the
        // room's news is dropped, and the third sends 10; leaving and sending out friend 7 follow.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """2171{"0":12}""", """2171{"0":10}""", "2176", """2152{"0":7}""" }));
    }

    /// <summary>Also who has sat there alone, since no friend has come.</summary>
    [GameTest]
    public void Who_leaves_the_room_can_open_the_next_one([Values("7:10 5:10", "5:10")] string seats)
    {
        Begin("SelectGameView");
        UiPlay.Click(Scene.FindNamed($"room {MatchTeamType.Team}")!.Get<Button>());
        Frames(40);
        Tell(seats);
        Press("leave");
        // This message has no content; its arrival is the whole news that he is out.
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, "");
        Frames(40);
        // Being back at the choice of games is not enough: a key back to the room left behind must
        // not be offered either.
        Assert.That((HomeSceneController.instance!.canvas3D.currentView is SelectGameView, BackToMatchTeamView.IsOffered), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void A_guest_whose_host_has_left_is_home()
    {
        Begin();
        Tell("7:10 5:10");
        // True says that he was sitting in the room, so he is sent home. With false, as in a later
        // test, an invitation alone is withdrawn.
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}""");
        Frames(40);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<HomeView>());
    }

    [GameTest]
    public void Who_becomes_a_guest_while_he_chooses_a_friend_no_longer_chooses()
    {
        Begin();
        Press("ask");
        // The friend list is open when the news makes him a guest. It must close by itself, since
        // a guest cannot invite.
        Tell("7:10 5:10");
        Frames(30);
        Assert.That(MatchTeamInviteFriendView.instance!.Object.IsActive, Is.False);
    }

    [GameTest]
    public void An_invitation_is_gone_once_the_two_are_together()
    {
        Begin();
        var letter = Scene.Active.FindBelow<MatchTeamConfirmInviteView>(inactive: true)!;
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        // First he is host of his own room, with 7 listed in state 0, and the letter stays. Then
        // both sit in the room of 7, which settles the invitation, and it goes.
        foreach (var (seats, isSeen) in new[] { ("5:10 7:0", true), ("7:10 5:10", false) })
        {
            Tell(seats);
            Frames(60);
            Assert.That(letter.Object.IsActive, Is.EqualTo(isSeen));
        }
        // The letter's disappearance must not count as a yes or a no.
        Assert.That(client.Line.Sent, Is.Empty);
    }

    [GameTest]
    public void An_invitation_is_gone_once_the_friend_has_withdrawn_it()
    {
        Begin();
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        Frames(120);
        // This message holds no name, so the "Ann" in the note below has to be remembered from the
        // invitation.
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":false}""");
        Frames(60);
        Assert.That((Scene.FindNamed("invitation") is { IsActive: true }, Alert), Is.EqualTo((false, "")), "he was in no room yet");
        Assert.That(Toast.instance is { Object.IsActive: true } toast ? toast.contentText!.Text : "", Is.EqualTo("Ann has taken the invitation back."));
    }

    /// <summary>He would take it for the end of the new one.</summary>
    [GameTest]
    [TestCase(false, Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}"""), TestCase(true, Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, """{"0":true}""")]
    [TestCase(true, Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, """{"0":32}""")]
    public void Who_is_invited_anew_reads_no_more_what_became_of_the_last_room(bool isHome, int message, string news)
    {
        Begin("HomeTank");
        Tell("7:10 5:10");
        NetMatchTeamModule.Singleton!.RequestFriendConfirmJoinRoom();
        // Away from home he is in the construction scene when the news about the old room arrives,
        // so it cannot be shown at once.
        if (!isHome)
            Scene.Load("ConstructDesignScene");
        Frames(30);
        // The message number is an int in the test cases and is cast back to the ushort that the
        // line takes.
        client.Line.Receive((ushort)message, news);
        Frames(30);
        // At home the news opens as an alert straight away; elsewhere nothing is shown.
        Assert.That(Alert != "", Is.EqualTo(isHome));
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        // The new invitation arrives before he gets home. News kept for his return has to be
        // dropped by then, or it would open beside the invitation and seem to be about the new
        // room.
        if (!isHome)
            Scene.Load("1Home");
        Frames(120);
        Assert.That((Scene.FindNamed("invitation") is { IsActive: true }, Alert), Is.EqualTo((true, "")));
    }

    [GameTest]
    public void Whoever_has_been_cut_off_finds_the_way_back_on_the_big_keys()
    {
        Begin();
        Tell("7:30 5:30");
        // The match state, not the seats, turns the key into the way back to the battle.
        client.Line.Receive(Msg.MATCH_UPDATE_STATE, """{"0":3}""");
        Assert.That(View.Object.FindNamed("ready")!.FindBelow<Button>()!.Text, Is.EqualTo("Back to the battle"));
        Press("ready");
        // The server turns the request down and an alert opens. It is dismissed, so that he can
        // leave the room and try the big key at home.
        client.Line.Receive(Msg.MATCH_TEAM_REQUEST_MATCH, """{"0":21,"1":"","2":0}""");
        Frames(60);
        Dismiss();
        HomeSceneController.instance!.TryGoBack();
        Frames(40);
        var play = Scene.Active.FindNamed("play")!;
        var word = play.Find("words/word")!.Get<Label>();
        Assert.That(word.Text, Is.EqualTo("Back to the battle"));
        UiPlay.Click(play.Get<Button>());
        // The first four characters are the message number: one request from the room's key and
        // one from the play key.
        Assert.That(client.Line.Sent.Select(static sent => sent[..4]), Is.EqualTo(new[] { "2100", "2100" }));
        client.Line.Receive(Msg.MATCH_UPDATE_STATE, """{"0":0}""");
        Assert.That(word.Text, Is.EqualTo("PLAY"));
    }

    [GameTest]
    public void Only_the_host_chooses_and_the_choice_ends_with_the_room()
    {
        Begin();
        // Here he is a guest and the larger room is not unlocked, so the first press is answered
        // with the need to unlock it.
        Tell("7:10 5:10", type: 20);
        View.OnPVEButtonClick();
        Assert.That(Alert, Is.EqualTo(Localization.Get("unlock_custom_team_to_test_pve")));
        Dismiss();
        // Unlocked until tomorrow. What still holds him back is that he is a guest, so the next
        // presses have no effect: no alert, no message and no list of maps.
        PlayerData.Singleton.playerData!.custom_team_mode_date = Time.Date.UtcDateTime.AddDays(1);
        View.OnPVEButtonClick();
        Press("map");
        Assert.That((Alert, client.Line.Sent.Count, MatchTeamSelectMapView.instance!.Object.IsActive), Is.EqualTo(("", 0, false)));
        Tell("5:10 7:10", type: 20);
        Press("bots");
        Press("map");
        UiPlay.Click(MatchTeamSelectMapView.instance.cells.Single(static cell => cell.index == 5).bg);
        // The first 41 characters end right after dontAddBot, so its value is not compared. The
        // bots key keeps map 3 and the cell sends 5; as the line holds everything sent so far, the
        // presses he made as a guest are shown to have sent nothing.
        Assert.That(client.Line.Sent.Select(static sent => sent[..41]), Is.EqualTo(new[] { """2156{"0":"{\"pvpMapIndex\":3,\"dontAddBot""", """2156{"0":"{\"pvpMapIndex\":5,\"dontAddBot""" }));
        // Both rooms carry index 3. Without a code the cell of map 3 is marked; with code D31 none
        // is, since the code names the map.
        foreach (var (code, marked) in new[] { ("", "3"), ("D31", "") })
        {
            Tell("5:10 7:10", type: 20, $",\"cmapCode\":\"{code}\"");
            Press("map");
            Assert.That(string.Join(' ', from cell in MatchTeamSelectMapView.instance.cells where cell.bg.Tone == Tone.Blue select cell.index), Is.EqualTo(marked));
            MatchTeamSelectMapView.instance.OnBGClick();
            Frames(40);
            View.OnCmapCodeInputFieldFinishedEdit();
            // With a code in the room the index goes out as 0, otherwise as the 3 he chose, so
            // that map 3 does not come back unasked.
            Assert.That(client.Line.Sent[^1], Does.Contain($"pvpMapIndex\\\":{(code == "" ? 3 : 0)},"), "if the next code is wrong, only his own choice is left");
        }
        // The message still carries map 3 but no seats, so the end of the room has to clear the
        // choice, whatever index is sent along.
        Tell("");
        Assert.That(View.Object.FindNamed("map", inactive: true)!.FindBelow<Button>(inactive: true)!.Text, Is.EqualTo(Localization.Get("random_map")));
    }

    [GameTest]
    [TestCase(10, "pve"), TestCase(20, "custom")]
    public void The_host_writes_a_code_in_peace_while_his_friends_get_ready(int type, string settings)
    {
        Begin();
        Tell("5:10 7:10", type);
        var code = View.Object.FindNamed($"{settings} settings")!.FindBelow<TextField>()!;
        UiPlay.Click(code);
        UiPlay.Write("jq");
        // A friend's news redraws the room while the field has "jq" in it. The text must stay, so
        // the next letter makes "jqg".
        Tell("5:10 7:12", type);
        UiPlay.Write("g");
        Assert.That(code.Text, Is.EqualTo("jqg"));
        UiPlay.Strike(Key.Enter);
        // Single proves that the code goes out with Enter and not letter by letter.
        Assert.That(client.Line.Sent.Single(), Does.Contain("jqg"));
        // The room's answer names no code, and as he has finished writing, the field now follows
        // the room and is emptied.
        Tell("5:10 7:10", type);
        Assert.That(code.Text, Is.Empty, "the room has not taken it");
    }

    [GameTest]
    public void All_arenas_lie_below_what_the_player_has()
    {
        Begin();
        Tell("5:10 7:10", type: 20);
        Press("map");
        var purse = (UiObject)Scene.Active.FindNamed("purse")!;
        // Purse and cards hang in different places of the tree, so their edges are compared in
        // world coordinates, where Y grows upwards: the top of each card must lie below the lower
        // edge of the purse.
        var edge = purse.PointToWorld(new(purse.Area.Min, 0)).Y;
        Assert.That(MatchTeamSelectMapView.instance!.cells.Select(static cell => (UiObject)cell.Object).Select(static card => card.PointToWorld(new(card.Area.Max, 0)).Y), Has.All.LessThan(edge));
    }

    /// <summary>What players write is no sign for a colour.</summary>
    [GameTest]
    [TestCase("<b>Ann's", "<b>Ann's"), TestCase("", "JQG")]
    public void All_read_on_which_map_they_will_stand(string title, string words)
    {
        Begin();
        // The blank before the closing quotes keeps the last quote of the JSON apart from them;
        // JSON itself ignores it. In the second case the title is empty, and the code is shown in
        // its place.
        Tell("7:10 5:10", type: 20, $$""","cmapCode":"JQG","cmapTitle":"{{title}}" """);
        var map = View.Object.FindNamed("map")!.FindBelow<Button>()!;
        Assert.That((map.Text, map.IsPlain), Is.EqualTo((words, true)));
    }

    [GameTest]
    [TestCase("", null), TestCase(""","cmapCode":"JQG","cmapTitle":"Night" """, "Night")]
    public void A_mission_has_a_name_unless_it_is_still_to_be_drawn(string choice, string? name)
    {
        Begin();
        Tell("7:10 5:10", choice: $",\"pveMode\":true{choice}");
        // While the mission is still to be drawn there are no rules at all, so the expression is
        // null, which that case expects.
        Assert.That(View.Object.FindNamed("rules")?.FindAllBelow<Label>().Single().Text, Is.EqualTo(name));
    }

    [GameTest]
    public void Who_goes_to_choose_a_tank_finds_a_key_back_until_the_room_is_gone()
    {
        Begin();
        Tell("7:10 5:10");
        UiPlay.Click(View.Object.FindNamed("garage")!.FindBelow<Button>()!);
        Tell("7:10 5:11"); // while the room still closes
        Frames(40);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<HomeView>());
        var key = BackToMatchTeamView.instance!.Object;
        Assert.That(key.IsActive);
        UiPlay.Click(key.FindBelow<Button>()!);
        Frames(40);
        Assert.That((HomeSceneController.instance.canvas3D.currentView, key.IsActive), Is.EqualTo(((BaseView)View, false)));
        // Twelve characters hold the first message whole and the start of the second. Leaving for
        // the garage sends 11; coming back sends 2173 with 10, which goes on with more that is not
        // compared here.
        Assert.That(client.Line.Sent.Select(static sent => sent[..12]), Is.EqualTo(new[] { """2171{"0":11}""", """2173{"0":10,""" }));
        Press("garage");
        // The key back is offered again after the second visit to the garage, and must go once
        // there is no room behind it.
        Tell("");
        Frames(30);
        Assert.That(key.IsActive, Is.False);
    }

    /// <summary>
    /// He is told when the last of the others gets ready while he is not. With three in the room, 8
    /// still at 10 keeps it quiet; so does being left alone, or looking at the room himself, as in
    /// the case that ends with true.
    /// </summary>
    [GameTest]
    [TestCase("7:10 5:11", "7:12 5:11", true), TestCase("7:12 8:10 5:10", "7:12 8:12 5:10", true), TestCase("7:10 8:10 5:10", "7:12 8:10 5:10", false)]
    [TestCase("7:20 5:20", "7:12 5:10", false), TestCase("7:10 5:10", "5:10", false), TestCase("7:10 5:10", "7:12 5:10", false, true)]
    public void Who_is_elsewhere_hears_once_that_all_others_are_ready(string before, string after, bool isTold, bool isThere = false)
    {
        Begin(isThere ? "MatchTeamView" : "HomeTank");
        Tell(before);
        // The second round sends the same state again. Nothing has changed, so no note may come.
        foreach (var isNew in new[] { true, false })
        {
            Tell(after);
            Frames(5);
            var note = Toast.instance!.Object is { IsActive: true } toast ? toast.FindBelow<Label>()!.Text : "";
            Assert.That(note, Is.EqualTo(isNew && isTold ? "Everybody in your room is ready but you!" : ""));
            // The first note is gone after these 300 frames, so one seen in the next round would
            // be new.
            Frames(5 * 60);
        }
    }

    [GameTest]
    public void Who_comes_back_to_his_room_by_PLAY_brings_what_he_has_chosen_too()
    {
        Begin();
        Tell("7:10 5:10");
        Press("garage");
        HomeSceneController.instance!.GoToSelectGameView();
        Frames(40);
        // He goes through the choice of games instead of the key back. It must lead into the room
        // he has, with the same messages as that key, and not open another one.
        UiPlay.Click(Scene.FindNamed("room Team")!.Get<Button>());
        Frames(40);
        Assert.That(HomeSceneController.instance.canvas3D.currentView, Is.SameAs(View));
        Assert.That(client.Line.Sent.Select(static sent => sent[..12]), Is.EqualTo(new[] { """2171{"0":11}""", """2173{"0":10,""" }));
    }

    /// <summary>It would open behind the question, and he could not read it. And who clicks anywhere, since he has seen what was in his box, would answer it.</summary>
    [GameTest]
    [TestCase(false), TestCase(true)]
    public void An_invitation_waits_until_he_has_answered_another_question_or_seen_his_prize(bool isPrize)
    {
        Begin("HomeTank");
        if (isPrize)
            Bow.instance!.Take("50 Diamonds", static () => { });
        else
            AlertView.ShowAlertView("Do you want to play?", static _ => { });
        Frames(30);
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, """{"0":8,"1":"Bob"}""");
        Frames(60);
        // Both letters have arrived and have to wait, neither shown nor lost.
        Assert.That((Scene.FindNamed("invitation"), Scene.FindNamed("friend request")), Is.EqualTo(((SceneObject?)null, (SceneObject?)null)));
        // Escape answers the question or puts the prize away, whichever is open. The invitation
        // then comes without being sent again.
        UiPlay.Strike(Key.Escape);
        Frames(60);
        Assert.That(Scene.FindNamed("invitation")?.FindBelow<Label>()!.Text, Does.StartWith("Ann "));
    }

    /// <summary>Their keys lie in the same places: who means one of them would answer the other.</summary>
    [GameTest]
    [TestCase(true), TestCase(false)]
    public void Of_two_letters_the_second_waits_until_he_has_answered_the_first(bool isInvitedFirst)
    {
        Begin("HomeTank");
        // Letters and names are in the same order, so reversing both keeps each letter with its
        // name.
        Action[] letters =
        [
            () => client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}"""),
            () => client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, """{"0":8,"1":"Bob"}"""),
        ];
        string[] names = ["invitation", "friend request"];
        foreach (var letter in isInvitedFirst ? letters : letters.Reverse())
        {
            letter();
            Frames(120);
        }
        foreach (var name in isInvitedFirst ? names : names.Reverse())
        {
            // Both letters have arrived by now, but one alone is on show. Escape answers it, and
            // the 150 frames give the other time to come in for the next round.
            Assert.That(names.Where(static other => Scene.FindNamed(other) != null), Is.EqualTo(new[] { name }));
            UiPlay.Strike(Key.Escape);
            Frames(150);
        }
    }

    /// <summary>Such as that which ends what he is writing.</summary>
    [GameTest]
    public void Enter_answers_no_letter_that_has_come_by_itself()
    {
        Begin("HomeTank");
        client.Line.Receive(Msg.FRIENDS_REQUEST_ADD, """{"0":8,"1":"Bob"}""");
        Frames(60);
        UiPlay.Strike(Key.Enter);
        Frames(60);
        // Enter must leave the letter where it is. Escape then puts it away, so that the
        // invitation can come.
        Assert.That(Scene.FindNamed("friend request"), Is.Not.Null);
        UiPlay.Strike(Key.Escape);
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        Frames(180);
        UiPlay.Strike(Key.Enter);
        Frames(60);
        Assert.That((Scene.FindNamed("invitation") != null, client.Line.Sent.Count), Is.EqualTo((true, 0)));
        // Moving to a key first makes the choice his own, so this time Enter presses it and the
        // acceptance is sent.
        UiPlay.Strike(Key.Right);
        UiPlay.Strike(Key.Enter);
        Assert.That(client.Line.Sent.Single(), Does.StartWith("2167"), "who goes to a key means it");
    }

    [GameTest]
    [TestCase("yes", "2167"), TestCase("no", "2166")]
    public void A_paper_plane_brings_an_invitation(string answer, string message)
    {
        Begin("HomeTank");
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        Frames(120);
        var letter = Scene.FindNamed("invitation")!;
        Assert.That(letter.FindBelow<Label>()!.Text, Does.StartWith("Ann "));
        // A press and release well away from the letter: it must neither send anything nor close
        // it.
        UiPlay.Drag(new Vector2(20, 400));
        Assert.That((client.Line.Sent.Count, letter.IsActive), Is.EqualTo((0, true)), "a click beside it is no answer");
        UiPlay.Click(letter.FindNamed(answer)!.Get<Button>());
        Assert.That(client.Line.Sent.Single(), Does.StartWith(message));
        Frames(60);
        Assert.That(letter.IsActive, Is.False);
        if (answer == "no")
            return;
        // Accepting alone does not move him; the server's answer does, and at once, as no frames
        // pass before the check.
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, """{"0":0}""");
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.SameAs(View));
    }

    [GameTest]
    public void Who_has_not_answered_in_time_hears_that_it_is_too_late()
    {
        Begin("HomeTank");
        client.Line.Receive(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, """{"0":7,"1":"Ann"}""");
        // This stops 60 frames short of the full invitation time. The letter must have lapsed by
        // then, so that he cannot accept what the host's side has already given up.
        Frames((Config_Common.InvitationTime - 1) * 60);
        Assert.That((Scene.FindNamed("invitation") is { IsActive: true }, Alert), Is.EqualTo((false, Localization.Get("invitation_lapsed", "Ann"))));
    }

    /// <summary>Who has tried out a tank on his way has chosen it.</summary>
    [GameTest]
    [TestCase(10), TestCase(11, """2173{"0":10,""")]
    public void Whoever_comes_home_is_back_in_his_room(int state, params string[] sent)
    {
        // In state 10 he was in the room as far as the others know, and nothing is sent. In state
        // 11 he was choosing a tank, so his return is reported with 2173.
        Begin("HomeTank");
        Tell($"7:10 5:{state}");
        Scene.Load("1Home");
        Frames(60);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.SameAs(View));
        // Inside the lambda, sent is one message; the last argument is the list that the test case
        // expects, empty for state 10.
        Assert.That(client.Line.Sent.Select(static sent => sent[..12]), Is.EqualTo(sent));
    }

    /// <summary>A builder tries out his map again and again while his friends wait.</summary>
    [GameTest]
    public void Whoever_comes_from_building_is_in_the_workshop_with_a_key_back_to_his_room()
    {
        Begin("HomeTank");
        Tell("7:10 5:10");
        // Has to be set before the scene loads, as the home scene picks its first screen from it.
        // Without it he would land in his room, as in the test above.
        TankBaseSceneController.waitMode = HomeSceneWaitMode.Workshop;
        Scene.Load("1Home");
        Frames(60);
        Assert.That((HomeSceneController.instance!.canvas3D.currentView is WorkshopView, BackToMatchTeamView.instance!.Object.IsActive), Is.EqualTo((true, true)));
        UiPlay.Click(BackToMatchTeamView.instance.Object.FindBelow<Button>()!);
        Frames(60);
        Assert.That(HomeSceneController.instance.canvas3D.currentView, Is.SameAs(View));
    }

    [GameTest]
    [TestCase(MatchTeamType.Team, true, ""), TestCase(MatchTeamType.Customize, false, "custom_team_no_permission_6_players")]
    public void A_room_for_six_has_to_be_unlocked(MatchTeamType type, bool isOpen, string why)
    {
        Begin("SelectGameView");
        UiPlay.Click(Scene.FindNamed($"room {type}")!.Get<Button>());
        Frames(40);
        Assert.That((HomeSceneController.instance!.canvas3D.currentView is MatchTeamView, Alert), Is.EqualTo((isOpen, why == "" ? "" : Localization.Get(why))));
        if (isOpen)
            return;
        // The refusal is a question, and yes takes him to the store where the larger room can be
        // unlocked.
        UiPlay.Click(AlertView.instance!.queryButtons.Yes);
        Frames(60);
        Assert.That(Scene.FindAll<StoreItem>().Select(static item => item.itemID), Does.Contain("p_custom_team_mode"), "it leads to the shelf");
    }

    /// <summary>
    /// The same obstacle may need other words: NoMap speaks of a mission in a team room and of an
    /// arena in a custom one. Null stands for an answer without content, which gives the general
    /// failure text.
    /// </summary>
    [GameTest]
    [TestCase(RoomMapErrorCode.NoMap, "no_mission_with_code"), TestCase(RoomMapErrorCode.NoMap, "no_arena_with_code", MatchTeamType.Customize)]
    [TestCase(RoomMapErrorCode.ForOnePlayer, "map_is_for_one"), TestCase(RoomMapErrorCode.NeedsRoomForSix, "arena_needs_room_for_six")]
    [TestCase(RoomMapErrorCode.NeedsTeamRoom, "mission_needs_team_room", MatchTeamType.Customize), TestCase(RoomMapErrorCode.Unfinished, "own_map_unfinished")]
    [TestCase(RoomMapErrorCode.NotPublic, "map_not_public")]
    [TestCase(RoomMapErrorCode.NoPermission, "unlock_custom_team_to_test_pve"), TestCase(null, "Alt_Failed")]
    public void A_host_reads_why_his_room_does_not_take_a_map(RoomMapErrorCode? obstacle, string why, MatchTeamType room = MatchTeamType.Team)
    {
        Begin();
        Tell("5:10 7:10", (int)room);
        NetMatchTeamModule.Singleton!.RequestHostSetCustomTeamState(new(0, cmapCode: "JQG"));
        client.Line.Receive(Msg.MATCH_TEAM_HOST_SET_CUSTOM_TEAM, obstacle is { } code ? $$"""{"0":{{(int)code}}}""" : "");
        Frames(2);
        // The yes key shows that the alert is a question. It belongs to the missing permission
        // alone, since the other obstacles cannot be bought away.
        Assert.That((Alert, AlertView.instance!.queryButtons.Yes.Object.IsActive), Is.EqualTo((Localization.Get(why), obstacle == RoomMapErrorCode.NoPermission)), "only that leads to the shop");
    }
}
