/*
 * Tests how players who press PLAY are put into battles. A guest sends message 2100 with his wish,
 * or a test hands a whole party to place.Desk.Seek, and each battle ordered appears in place.Rooms
 * in the order of creation. The test then plays the battle server's part: room.Open() says that it
 * is ready, and only then do the waiting guests get an address and port. Wait moves the time on,
 * which ends a search, answers those who have waited too long, and closes running battles to
 * newcomers. Order shows what was asked for, Seats who has really been let in.
 */
using Game.Data.Scenes;
using Game.Data.Workshop;
using GameServer;
using GameServer.Desks;
using GameServer.Matches;
using Tests.GameNet;
using static Tests.GameServer.BattlePlace;

namespace Tests.GameServer;

/// <summary>PLAY finds a battle within seconds, and people come first.</summary>
public class MatchTests
{
    /// <summary>
    /// Code 10, with no address and port 0: the player's game was built from other code than the
    /// server.
    /// </summary>
    const string NotSame = """{"0":10,"1":"","2":0}""";

    /// <summary>
    /// Code 21, with no address and port 0: no battle could be had, whether for lack of room, a
    /// failed start or too long a wait.
    /// </summary>
    const string NoRoom = """{"0":21,"1":"","2":0}""";

    [GameTest]
    public void Who_is_alone_fights_the_computer_at_once()
    {
        var place = new BattlePlace(isAtHome: true);
        var (guest, player) = place.Enter();
        Play(guest);
        // There is no Wait before this. With isAtHome the battle is ordered as soon as the lone
        // player asks.
        var room = place.Rooms.Single();
        Assert.That((room.Order.IsMatched, room.Order.RoomType, room.Order.ComputerMind), Is.EqualTo((true, FightServerRoomType.FightWithBots, BTAILevel.CasualPVPAI)));
        Assert.That(room.Order.Players, Is.EqualTo(new[] { player.Id }));
        // The map is passed again as the message, so a failure names the arena that doesn't exist.
        Assert.That(Template.Has(room.Order.Map), room.Order.Map);
        room.Open();
        // The guest hears nothing until the room is open. The answer then holds the code, address,
        // port, number of the order and run of the server.
        Assert.That(guest.Read(2100), Is.EqualTo($$"""{"0":0,"1":"127.0.0.1","2":2077,"3":{{room.Order.Number}},"4":{{place.Place.Register.ServerRun}}}"""));
        // The seat must carry the player's own ppw, and the check for emptiness keeps two missing
        // values from passing as equal.
        Assert.That(room.Seats[0].ppw, Is.EqualTo(player.GetString("ppw")).And.Not.Empty);
    }

    [GameTest]
    public void Two_who_press_PLAY_within_seconds_meet_and_a_third_takes_a_computer_s_place()
    {
        var place = new BattlePlace();
        var (ann, bob, cleo) = (place.Enter(), place.Enter(), place.Enter());
        Play(ann.Guest);
        Wait(2);
        Play(bob.Guest);
        Assert.That(place.Rooms, Is.Empty, "somebody may still come");
        // 2 + 1.1 seconds make 3.1 since Ann's request. The search ends about three seconds after
        // the first one asked, so Bob's later request doesn't prolong it.
        Wait(1.1f);
        var room = place.Rooms.Single();
        Assert.That(room.Order.Players, Is.EqualTo(new[] { ann.Player.Id, bob.Player.Id }));
        room.Open();
        foreach (var guest in new[] { ann.Guest, bob.Guest })
            Assert.That(guest.Read(2100), Does.Contain("2077"));
        // Seats 0 to 2 are one side and 3 to 5 the other, so 0 and 3 are opponents.
        Assert.That(room.Seats.Keys, Is.EqualTo(new[] { 0, 3 }), "against each other");

        // The battle is well under way but still takes newcomers. Cleo is answered at once and
        // gets seat 1, beside Ann, with no new room.
        Wait(110);
        Assert.That(cleo.Guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Does.Contain("2077"));
        Assert.That(room.SeatOf(cleo.Player.Id), Is.EqualTo(1));
    }

    /// <summary>So the big key can say "Back to the battle".</summary>
    [GameTest]
    public void A_game_hears_what_the_server_knows_of_its_player_and_battles()
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        var id = ann.Player.Id;
        // Kept for later, so that a second connection can log in as the same player.
        var account = new JsonValue { ["id"] = id, ["ppw"] = ann.Player.GetString("ppw") };
        // Send and not Ask, because the answer can come only when the room opens, and her state is
        // to be read before that.
        ann.Guest.Send(2100, """{"0":"{\"tank\":1}"}""");
        Assert.That(States(ann.Guest), Is.EqualTo("1"), "he searches");
        Wait(3.1f);
        place.Rooms.Single().Open();
        Assert.That(States(ann.Guest), Is.EqualTo("2"), "he fights");
        // With isWanted false she has lost the connection and not left, so her seat stays hers and
        // the state is 3.
        place.Rooms[0].Go(id, isWanted: false);
        Assert.That(States(ann.Guest), Is.EqualTo("3"), "he is cut off");
        ann.Guest.Dispose();
        // The server notices the closed connection a little later. Waiting until just Bob is
        // online keeps the new login from meeting the old session.
        Visitor.Until(() => place.Place.Register.Online.Count == 1);

        using var again = place.Place.Enter();
        again.AskFor(1, account);
        Assert.That(States(again), Is.EqualTo("3"), "his game has started anew, and knows nothing");
        Assert.That(again.Ask(2100, """{"0":"{\"tank\":1}"}"""), Does.Contain("2077"));
        place.Rooms[0].Come(id);
        Assert.That(States(again), Is.EqualTo("2"));
        place.Rooms[0].End(GamePlayModeType.TeamFight);
        // Ann hears 0 when her battle ends. Bob was in none, so he has heard nothing and his
        // string is empty.
        Assert.That((States(again), States(bob.Guest)), Is.EqualTo(("0", "")), "it is over");
    }

    static string States(Guest guest)
    {
        // Asks twice, half a second apart, and collects the pushes of message 1810. From a push
        // like 1810 {"0":1} the cut takes off ten characters in front and the closing brace, which
        // leaves "1". A state told twice would give "1 1", so a single figure also shows that it
        // isn't repeated.
        var heard = new List<string>();
        for (var i = 0; i < 2; i++)
        {
            guest.Ask(60);
            heard.AddRange(guest.Pushes.Where(static push => push.StartsWith("1810")).Select(static push => push[10..^1]));
            Wait(0.5f);
        }
        return string.Join(' ', heard);
    }

    [GameTest]
    public void Six_need_not_wait_and_nobody_comes_to_a_battle_that_is_nearly_over()
    {
        var place = new BattlePlace();
        var all = Enumerable.Range(0, 8).Select(_ => place.Enter()).ToList();
        foreach (var (guest, _) in all.Take(6))
            Play(guest);
        // Six fill a battle, so the room is there without any Wait, although two more players are
        // online.
        place.Rooms.Single().Open();
        Play(all[6].Guest);
        Wait(3.1f);
        Assert.That(place.Rooms, Has.Count.EqualTo(2), "the first is full");
        place.Rooms[1].Open();
        // The second room has places left, but 121 seconds after its opening it takes nobody.
        // After 110 seconds, in the test with Cleo, one could still get in.
        Wait(121);
        Play(all[7].Guest);
        Wait(3.1f);
        Assert.That(place.Rooms, Has.Count.EqualTo(3), "less than a minute is left");
    }

    [GameTest]
    public void Everybody_has_an_answer_within_six_seconds()
    {
        var place = new BattlePlace(isAtHome: true);
        var (guest, player) = place.Enter();
        Play(guest);
        // Just under the six seconds that are promised. The answer has to come from the server's
        // own time limit, as the room was never opened.
        Wait(5.6f); // the battle does not start
        Assert.That(guest.Read(2100), Is.EqualTo(NoRoom));
        // The room is closed because its only player has been sent away. Opening it afterwards
        // must do no harm and give him no second answer.
        Visitor.Until(() => place.Rooms[0].IsClosed, "the end of what nobody wants any more");
        place.Rooms[0].Open(); // too late

        Play(guest);
        // A room that closes before it has opened gives the refusal at once, without the wait.
        place.Rooms[1].Close("it has failed");
        Assert.That(guest.Read(2100), Is.EqualTo(NoRoom));

        // An exception while starting must end as an ordinary answer to the player and an error in
        // the log, which AssertError then expects.
        place.Desk.StartBattle = static (_, _) => throw new IOException("no port is free");
        Assert.That(guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Is.EqualTo(NoRoom));
        AssertError("no port is free");
        place.Desk.StartBattle = null;
        Assert.That(guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Is.EqualTo(NoRoom));
        // Four attempts have failed, and none of them counts as a battle.
        Assert.That(player.MainData!.total_pvp_times, Is.Zero);
    }

    [GameTest]
    public void When_the_machine_is_full_one_can_still_join_others()
    {
        // The inner braces set MostBattles on the Desk that the place already has; they don't
        // create a new one.
        var place = new BattlePlace { Desk = { MostBattles = 1 } };
        var (ann, bob, cleo) = (place.Enter(), place.Enter(), place.Enter());
        Play(ann.Guest);
        Wait(3.1f);
        place.Rooms[0].Open();
        Assert.That(bob.Guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Does.Contain("2077"));
        // Bob fits into the running battle, but the casual mode needs a room of its own, and one
        // battle is the most allowed here.
        Assert.That(cleo.Guest.Ask(2100, """{"0":"{\"tank\":1,\"spvpCasualMode\":true}"}"""), Is.EqualTo(NoRoom));
    }

    /// <summary>
    /// Runs once for each value: with true Ann closes her connection, with false she sends message
    /// 2 and stays connected.
    /// </summary>
    [GameTest]
    public void Who_has_gone_or_has_changed_his_mind_is_not_waited_for([Values] bool hangsUp)
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        Play(ann.Guest);
        if (hangsUp)
            ann.Guest.Dispose();
        else
            ann.Guest.Send(2, """{"0":"{}"}""");
        // Both ways take Ann out of Online. Bob must not ask before that, or she could still be
        // counted as searching.
        Visitor.Until(() => place.Place.Register.Online.Count == 1);
        Play(bob.Guest);
        // Bob is alone in the order, and his room is there without the three seconds that other
        // tests wait when two are online.
        Assert.That(place.Rooms.Single().Order.Players, Is.EqualTo(new[] { bob.Player.Id }));
        place.Rooms[0].Open();
        bob.Guest.Read(2100);
        if (hangsUp)
            return;
        // Ann's connection is still open, so this question collects what the server has pushed to
        // her meanwhile. No answer to her abandoned search may be among it.
        ann.Guest.Ask(60);
        Assert.That(ann.Guest.Pushes.Where(static push => push.StartsWith("2100")), Is.Empty);
    }

    [GameTest]
    public void Who_asks_twice_has_one_battle_with_what_he_has_chosen_last()
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        // She must own the second tank, so that the choice in her next request can be honoured.
        ann.Player.Give("tank", "E2");
        Play(ann.Guest);
        Play(ann.Guest, """{"tank":2}""");
        Play(bob.Guest);
        Wait(3.1f);
        var room = place.Rooms.Single();
        room.Open();
        // The second request replaces the first: Ann has one seat, with tank 2, and keeps her
        // place before Bob.
        Assert.That(room.Seats.Values.Select(static player => (player.id, player.tankData.tank_id)), Is.EqualTo(new[] { (ann.Player.Id, 2), (bob.Player.Id, 1) }));
    }

    [GameTest]
    public void An_old_game_can_t_fight()
    {
        var place = new BattlePlace();
        using var guest = place.Place.Enter();
        // The login itself is answered with 1, and a later PLAY gets 20, which differs from the 10
        // for a game of the same version but another build.
        guest.AskFor(3, new() { ["version"] = "0.0.1" }, answer: 1);
        Assert.That(guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Is.EqualTo("""{"0":20,"1":"","2":0}"""));
    }

    /// <summary>He would see another battle than the others.</summary>
    [GameTest]
    public void Who_has_built_his_game_from_other_code_reads_so_alone_and_with_friends([Values] bool isOther)
    {
        var place = new BattlePlace(isAtHome: true);
        using var guest = place.Place.Enter();
        // The version is right in both cases and only the build differs, so the refusal can come
        // from nothing else.
        guest.AskFor(3, new() { ["version"] = Application.Version, ["build_guid"] = isOther ? "yesterday's" : Application.Current.Build }, answer: 1);
        guest.Ask(620);
        // He is the only one online at this point, which is how the test learns his id. Anyone
        // entering earlier would make Single fail.
        var id = place.Place.Register.Online.Keys.Single();
        Play(guest);
        Assert.That(place.Rooms, Has.Count.EqualTo(isOther ? 0 : 1));
        if (!isOther)
            return;
        Assert.That(guest.Pushes, Has.One.EqualTo($"2100 {NotSame}"));
        // Here he doesn't press PLAY himself but is sought for as a member of a party, and must
        // hear the same refusal.
        place.Desk.Seek(new([new(id, new()), new(place.Enter().Player.Id, new())], MatchTeamType.Team, new()));
        Assert.That(guest.Read(2100), Is.EqualTo(NotSame));
    }

    [GameTest]
    public void PLAY_leads_back_to_one_s_place_if_one_has_not_left_it([Values] bool isWanted)
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        Play(ann.Guest);
        Play(bob.Guest);
        Wait(3.1f);
        var room = place.Rooms[0];
        room.Open();
        ann.Guest.Read(2100);
        // After 150 seconds no newcomer is let in any more, so if Ann gets back into this room, it
        // is because her seat was kept for her.
        Wait(150);
        room.Go(ann.Player.Id, isWanted);
        Play(ann.Guest);
        Wait(3.1f);
        // Who left on purpose gets a second room, loses the seat and has one defeat noted, with no
        // change in coins. Who was cut off returns to the first room and has no defeat.
        Assert.That(place.Rooms, Has.Count.EqualTo(isWanted ? 2 : 1));
        Assert.That(room.Seats.Values.Any(player => player.id == ann.Player.Id), Is.EqualTo(!isWanted));
        Assert.That((ann.Player.MainData!.defeat_times, ann.Player.MainData.coin), Is.EqualTo((isWanted ? 1 : 0, 1000)));
        if (isWanted)
            return;
        // The seat must take over the new ppw, not just be found again by the player's id.
        ann.Player.MainData.ppw = "new";
        Assert.That(ann.Guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Does.Contain("2077"));
        Assert.That(room.Seats.Values.Select(static player => player.ppw), Does.Contain("new"), "he has logged in by another account of his");
    }

    [GameTest]
    public void Whoever_leaves_does_not_find_himself_in_the_same_battle_again()
    {
        var place = new BattlePlace(isAtHome: true);
        var (guest, player) = place.Enter();
        Play(guest);
        place.Rooms[0].Open();
        // The room is open, just begun and has free places, so only his wish to leave keeps him
        // from being sent back there.
        place.Rooms[0].Go(player.Id, isWanted: true);
        Play(guest);
        Assert.That(place.Rooms, Has.Count.EqualTo(2));
    }

    [GameTest]
    public void One_comes_to_those_who_have_fought_as_much()
    {
        var place = new BattlePlace();
        var beginners = Enumerable.Range(0, 6).Select(_ => Enter(0)).ToList();
        beginners.ForEach(static beginner => Play(beginner.Guest));
        place.Rooms[0].Open();
        // The beginners' room is full, so the player with 400 battles gets one of his own, on port
        // 2078.
        Play(Enter(400).Guest);
        Wait(3.1f);
        place.Rooms[1].Open();
        // Two leave so that the first room has exactly two places again. Now both rooms could take
        // the newcomers, and the choice depends on experience alone.
        place.Rooms[0].Go(beginners[0].Player.Id, isWanted: true);
        place.Rooms[0].Go(beginners[1].Player.Id, isWanted: true);
        Assert.That(place.Rooms.Select(static room => room.Order.ComputerMind), Is.EqualTo(new BTAILevel?[] { BTAILevel.CasualPVPAI, null }));
        // The dividing line lies between 59 and 61 battles: 9 and 59 go to the beginners on 2077,
        // 350 and 61 to the player with 400 on 2078.
        foreach (var (battles, port) in new[] { (350, 2078), (9, 2077), (59, 2077), (61, 2078) })
            Assert.That(Enter(battles).Guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Does.Contain($"{port}"), $"{battles} battles");

        (Guest Guest, Player Player) Enter(int battles)
        {
            var entry = place.Enter();
            // Must be set before he presses PLAY, because the search compares it.
            entry.Player.MainData!.total_pvp_times = battles;
            return entry;
        }
    }

    [GameTest]
    public void Each_kind_of_player_has_his_battles()
    {
        var place = new BattlePlace();
        var kinds = new List<FightServerRoomType>();
        // Four kinds of player with three wishes each make twelve results, and the expected list
        // below is in the same order, three for each kind.
        foreach (var prepare in new Action<Player>[]
        {
            static _ => { },
            static player => player.FindOrAdd<Player_extraDataClass>(0).forced_into_peace_mode = 2,
            static player => player.Notes["battle_defeats"] = 4,
            static player => player.Notes["battle_too_good"] = 1,
        })
            foreach (var wish in new[] { """{"tank":1}""", """{"tank":1,"failSafeMode":true}""", """{"tank":1,"spvpCasualMode":true}""" })
            {
                var (guest, player) = place.Enter();
                prepare(player);
                Play(guest, wish);
                Wait(3.1f);
                // A player may have been put into a battle that is already open. The last room is
                // then not his and must not be opened again.
                if (place.Rooms[^1].Order.Players.Contains(player.Id))
                    place.Rooms[^1].Open();
                // Looks for his seat and not for his order, since one who joined later isn't in
                // the order. Single also fails if he sits in two rooms or in none.
                kinds.Add(place.Rooms.Single(room => room.Seats.Values.Any(seat => seat.id == player.Id)).Order.RoomType);
            }
        const FightServerRoomType Normal = FightServerRoomType.Normal, Bots = FightServerRoomType.FightWithBots, Fun = FightServerRoomType.CasualMode,
            Apart = FightServerRoomType.IsolatedMode;
        // Read in threes. The casual wish wins over battles with computers, but not over the
        // isolated mode, which ignores all wishes. failSafeMode brings computers only to the one
        // with four defeats noted; the one who is too good gets them without asking.
        Assert.That(kinds, Is.EqualTo(new[] { Normal, Normal, Fun, Apart, Apart, Apart, Normal, Bots, Fun, Bots, Bots, Fun }));
        Assert.That(place.Rooms.Where(static room => room.Order.RoomType == Bots).Select(static room => room.Seats.Count), Is.All.EqualTo(1), "nobody else gets in");
    }

    [GameTest]
    public void Who_has_set_a_level_meets_no_tank_above_it()
    {
        var place = new BattlePlace();
        var (ann, bob, cleo) = (place.Enter(), place.Enter(), place.Enter());
        foreach (var (_, player) in new[] { ann, bob, cleo })
        {
            // All three get the same tank, so the two settings below are all that tells the
            // players apart.
            var tank = player.GetTankData(TankType.E1);
            (tank.tank_level, tank.health) = (3, 16);
        }
        ann.Player.MainData!.match_level_limit = 1;
        cleo.Player.MainData!.allow_match_low_room = true;
        foreach (var (guest, _) in new[] { ann, bob, cleo })
            Play(guest);
        Wait(3.1f);
        // Ann's limit of 1 means level 0 in the data. Cleo allows a lower room and joins her,
        // while Bob stays alone at level 3.
        Assert.That(place.Rooms.Select(static room => (room.Order.Players.Count, room.Order.ComputerLevel)), Is.EqualTo(new[] { (2, 0), (1, 3) }), "only who allows it fights below his level");
        place.Rooms[0].Open();
        // The stored tanks have level 3 and health 16. In this battle both count as level 0 with
        // health 5, so health is lowered along with the level.
        Assert.That(place.Rooms[0].Seats.Values.Select(static player => (player.tankData.tank_level, player.tankData.health)), Is.All.EqualTo((0, 5)), "players count from 1");
    }

    [GameTest]
    public void Friends_stay_together_and_rooms_fight_each_other()
    {
        var place = new BattlePlace();
        var people = Enumerable.Range(0, 6).Select(_ => place.Enter()).ToList();
        var (heard, ids) = (new List<string>(), people.Select(static entry => entry.Player.Id).ToArray());
        // One alone, a party of three and a party of two make six, which fills the battle without
        // any Wait.
        Play(people[5].Guest);
        var (first, second) = (Party(ids[0], ids[1], ids[2]), Party(ids[3], ids[4]));
        place.Desk.Seek(first);
        place.Desk.Seek(second);
        var room = place.Rooms.Single();
        Assert.That(room.Order.Map, Is.Not.AnyOf("Game_OL_9", "Game_OL_12"), "there everybody fights for himself");
        room.Open();
        foreach (var (guest, _) in people)
            Assert.That(guest.Read(2100), Does.Contain("2077"));
        // Dividing the seat by 3 gives the side. The party of three has side 0 for itself, and the
        // two share side 1 with the lone player.
        Assert.That(ids.Select(id => room.SeatOf(id) / 3), Is.EqualTo(new[] { 0, 0, 0, 1, 1, 1 }));
        // Each party hears Matching when it starts to search and InGame when the room opens, in
        // the order in which they came.
        Assert.That(heard, Is.EqualTo(new[] { "3 Matching", "2 Matching", "3 InGame", "2 InGame" }));

        MatchParty Party(params int[] members) => new([.. members.Select(static id => new MatchMember(id, new(TankType.E1)))], MatchTeamType.Team, new(),
            state => heard.Add($"{members.Length} {state}"));
    }

    [GameTest]
    public void A_room_that_gives_up_is_not_in_the_battle()
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        var party = new MatchParty([new(ann.Player.Id, new())], MatchTeamType.Team, new());
        place.Desk.Seek(party);
        Play(bob.Guest);
        // Takes the same MatchParty object that was given to Seek, while the search is still
        // running. Bob's search goes on without it.
        place.Desk.GiveUp(party);
        Wait(3.1f);
        place.Rooms.Single().Open();
        Assert.That(place.Rooms[0].Seats.Values.Select(static player => player.id), Is.EqualTo(new[] { bob.Player.Id }));
    }

    [GameTest]
    public void Every_other_time_one_fights_on_a_map_that_a_player_has_built()
    {
        var place = new BattlePlace();
        var maps = place.Place.Get<MapDesk>().Maps.Store;
        place.Place.Register.Do(() =>
        {
            // Only map 2000 is both a PVE map and in state 3. The other two each miss one of these
            // conditions.
            foreach (var (id, mode, state) in new[] { (2000, CMapGameMode.PVE, 3), (2001, CMapGameMode.PVE, 2), (2002, CMapGameMode.PVP, 3) })
            {
                maps.Keep(new(1, new Cmap_infoDataClass { map_id = id, map_mode = (int)mode, open_state = state }));
                maps.KeepContent(id, MapPlace.MapOf(id, $"{mode}\n###"));
            }
        });
        var typed = new[] { "", "", "", "", CMapCommon.MapCode_IntToCode(2000), CMapCommon.MapCode_IntToCode(2000), CMapCommon.MapCode_IntToCode(2001), CMapCommon.MapCode_IntToCode(2002) };
        // The parties search one after the other, as each result depends on the turns before it.
        // ToList makes that happen here, once.
        var built = typed.Select(code =>
        {
            place.Desk.Seek(new([new(place.Enter().Player.Id, new()), new(place.Enter().Player.Id, new())], MatchTeamType.Team, new(0, pveMode: true, cmapCode: code)));
            return place.Rooms[^1].Order;
        }).ToList();
        // Without a code, built maps and the game's own take turns: 2000, none, 2000, none. The
        // code of 2000 gives it twice in a row. The codes of 2001 and 2002 are ignored, so those
        // two searches go on with the turns.
        Assert.That(built.Select(static order => (order.Map, order.Built?.map_id)), Is.EqualTo(new[] { 2000, (int?)null, 2000, null, 2000, 2000, 2000, null }.Select(static id => ("Game_OL_18", id))),
            "a code counts each time, and one that nobody may play is like none");
        Assert.That(built.Where(static order => order.Built == null).Select(static order => order.Turn), Is.EqualTo(new[] { 0, 1, 2 }), "who plays one more of the game's own gets another");
        // False only for the two searches whose code was accepted. A built map that came by turn
        // still has computer players.
        Assert.That(built.Select(static order => order.HasComputerPlayers), Is.EqualTo(new[] { true, true, true, true, false, false, true, true }), "whoever has chosen the mission wins it himself");
    }

    /// <summary>Such maps may be public from times when that was not looked for.</summary>
    [GameTest]
    [TestCase("Game_OL_17", "##", true)]
    [TestCase("Game_OL_17", "..", false)]
    [TestCase("Game_OL_15", "##>###  AAABBB", true)]
    [TestCase("Game_OL_15", "##.###  AAABBB", false)]
    public void Nobody_is_sent_to_a_map_on_which_he_would_fall_into_the_depth(string arena, string drawing, bool isPlayed)
    {
        const int Id = 2000;
        var place = new BattlePlace();
        var maps = place.Place.Get<MapDesk>().Maps.Store;
        // The kind of battle is read from the drawing itself, so the map's data and its content
        // agree and only the ground can decide.
        var kind = MapDrawing.Read($"PVP\n{drawing}").data.GetPVPModeType();
        place.Place.Register.Do(() =>
        {
            maps.Keep(new(1, new Cmap_infoDataClass { map_id = Id, map_mode = (int)CMapGameMode.PVP, map_submode = (int)kind, open_state = 3 }));
            maps.KeepContent(Id, MapPlace.MapOf(Id, $"PVP\n{drawing}"));
        });
        // Draw picks a built map for the arena, or gives null if none will do. The drawings of a
        // pair differ only where solid tiles give way to dots, and those with dots are refused.
        Assert.That(place.Desk.BuiltMaps.Draw(arena)?.map_id, Is.EqualTo(isPlayed ? Id : null));
    }

    [GameTest]
    [TestCase(8, 1, 2, true, TestName = "Friends who all sit on one side fight the computer, or they would have nobody against them")]
    [TestCase(8, 2, 3, false, TestName = "Friends on two sides have each other")]
    [TestCase(9, 1, 2, false, TestName = "Where everybody fights for himself there are no sides")]
    public void People_only(int map, int first, int second, bool hasComputers)
    {
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        // No computers are wanted in any case. Seats 1 and 2 are both on the side of 0 to 2, so
        // the wish is overruled; seats 2 and 3 are on two sides, and it holds.
        place.Desk.Seek(new([new(ann.Player.Id, new(), first), new(bob.Player.Id, new(), second)], MatchTeamType.Customize, new(map, dontAddBot: true)));
        Assert.That(place.Rooms.Single().Order.HasComputerPlayers, Is.EqualTo(hasComputers));
    }

    /// <summary>Only a host who has chosen a brawl gets one.</summary>
    [GameTest]
    public void In_any_arena_of_a_room_for_six_the_teams_stay_together()
    {
        var place = new BattlePlace();
        // Map 0 leaves the arena to the desk. One search could hit a suitable arena by chance, so
        // thirty are made.
        for (var i = 0; i < 30; i++)
            place.Desk.Seek(new([new(place.Enter().Player.Id, new(), 0), new(place.Enter().Player.Id, new(), 1)], MatchTeamType.Customize, new(0)));
        Assert.That(place.Rooms.Select(static room => room.Order.Map).Where(static map => !ArenaNames.IsForTeams(map)), Is.Empty);
        // Without this count the check above would also pass if no room had been made at all.
        Assert.That(place.Rooms, Has.Count.EqualTo(30));
    }

    [GameTest]
    public void In_a_room_of_one_s_own_each_has_his_place_and_nobody_else_comes()
    {
        var place = new BattlePlace();
        var (ann, bob, cleo) = (place.Enter(), place.Enter(), place.Enter());
        // The members name seats 4 and 2, against the order in which they are listed, so seats
        // given out by turn would be noticed.
        place.Desk.Seek(new([new(ann.Player.Id, new(), 4), new(bob.Player.Id, new(), 2)], MatchTeamType.Customize, new(8, dontAddBot: true)));
        var room = place.Rooms.Single();
        Assert.That((room.Order.Map, room.Order.HasComputerPlayers, room.Order.RoomType), Is.EqualTo(("Game_OL_8", false, FightServerRoomType.Customize)));
        room.Open();
        Assert.That((room.SeatOf(ann.Player.Id), room.SeatOf(bob.Player.Id)), Is.EqualTo((4, 2)));
        Play(cleo.Guest);
        Wait(3.1f);
        // Four places are free in the first room, and still Cleo gets another one.
        Assert.That(place.Rooms, Has.Count.EqualTo(2));
    }
}
