/*
 * Plays friends through the server's rooms by messages, as their games would send them, and
 * compares the answers, the pushed lists of seats and the battles that follow. Friends lets
 * players in and makes them friends of each other, Ask and Join put them on seats, and Set tells
 * how far each is. Once all on the seats are at 12 they search together, and Wait moves the time
 * on until place holds their battle. What a guest knows of his room is read with Seen, which turns
 * the last list into short text such as "5:10 - 6:0". Tests share nothing but these helpers and
 * place, so the order of the calls within a test is what matters.
 */
using Game.Data.Matches;
using Game.Data.Workshop;
using Game.Net;
using GameServer.Desks;
using GameServer.Stores;
using static Tests.GameServer.BattlePlace;

namespace Tests.GameServer;

/// <summary>Friends share a room: they come, get ready, fight on one side, and are back.</summary>
public class RoomTests
{
    /// <summary>
    /// Numbers of the messages. A push is text that begins with its number and a space, so [5..]
    /// cuts "2181 " off and leaves the JSON.
    /// </summary>
    const int Match = 2100, Create = 2150, Invite = 2151, Kick = 2152, Choose = 2156, Invited = 2160, Out = 2161, Refuse = 2166, Confirm = 2167,
        State = 2171, Loadout = 2173, Leave = 2176, Room = 2181;

    /// <summary>
    /// Tank keeps its backslashes because it is put inside another JSON string. In NoRoom the list
    /// under "0" is the text "null", which Read turns into an empty string.
    /// </summary>
    const string Tank = """{\"tank\":1,\"shell\":1000}""", NoRoom = """{"0":"null","1":10,"2":"{\"pvpMapIndex\":0,\"dontAddBot\":false,\"pveMode\":false,\"cmapCode\":\"\",\"cmapTitle\":\"\"}"}""";

    /// <summary>For three friends, with somebody to fight.</summary>
    const string Mission = "PVE; a = start_a1; b = start_a2; c = start_a3; t = E1\n#######  abc...t";

    /// <summary>
    /// Made at the first use and then kept, so that all the helpers speak to the same server.
    /// </summary>
    BattlePlace place => field ??= new();

    /// <summary>So many friends of each other.</summary>
    (Guest Guest, int Id)[] Friends(int count)
    {
        // ToArray lets each player in just once; a lazy query would bring in new players whenever
        // somebody went through it.
        var all = Enumerable.Range(0, count).Select(_ => place.Enter()).Select(static entry => (entry.Guest, entry.Player.Id)).ToArray();
        place.Place.Register.Do(() =>
        {
            // With j below i, each pair is joined once: for three friends these are (1,0), (2,0)
            // and (2,1).
            for (var i = 0; i < count; i++)
                for (var j = 0; j < i; j++)
                    place.Place.Register.StoreOf<FriendStore>().Join(all[i].Id, all[j].Id);
        });
        return all;
    }

    /// <summary>
    /// For requests that answer with a number under "0". Zero means that it was done, and other
    /// numbers name the obstacle. Messages with an empty answer, such as State, cannot be asked
    /// through here.
    /// </summary>
    static int Code(Guest guest, int message, string body = "") => (int)JsonValue.Parse(guest.Ask(message, body))["0"]!.Content!;

    /// <summary>
    /// Makes a room and asks a friend into it at once. Type 10 has three seats and type 20 has six.
    /// Seats count from zero, and as the host sits on 0, a friend asked onto 0 comes to the next
    /// free one.
    /// </summary>
    static int Ask(Guest host, int friend, int seat = 0, int type = 10) => Code(host, Create, $$"""{"0":{{type}},"1":"{{Tank}}","2":{{seat}},"3":{{friend}}}""");

    static int Join(Guest guest)
    {
        // The invitation has to be there before it is confirmed, so Join is only for somebody who
        // has been asked. The code is 0 when he gets his seat and 32 when the invitation has run
        // out.
        guest.Read(Invited);
        return Code(guest, Confirm, $$"""{"0":"{{Tank}}"}""");
    }

    /// <summary>
    /// The tests send 10 for not ready and 12 for ready. The server itself goes on to 20 while the
    /// room searches and to 30 in battle; 0 is a friend who has not answered yet.
    /// </summary>
    static void Set(Guest guest, int state) => Assert.That(guest.Ask(State, $$"""{"0":{{state}}}"""), Is.Empty);

    /// <summary>What he sees of his room now: who is on each seat, and how far he is.</summary>
    static string Seen(Guest guest)
    {
        guest.Ask(620); // its answer comes after all others
        // Several lists may have come meanwhile, and only the last one shows how things are now.
        return Read(guest.Pushes.Last(static push => push.StartsWith($"{Room} "))[5..]);
    }

    /// <summary>Nothing has changed since he has last looked.</summary>
    static void AssertStill(Guest guest)
    {
        // An Ask leaves only the pushes that have come since the one before, so an earlier list
        // does not disturb this check.
        guest.Ask(620);
        Assert.That(guest.Pushes, Is.Empty);
    }

    /// <summary>
    /// The list is JSON text inside JSON, so it is parsed twice. A seat without a positive id
    /// becomes "-", and the state is written as its number: ids 5 and 0 with state 10 on the first
    /// give "5:10 -". A null list gives "".
    /// </summary>
    static string Read(string news) =>
        string.Join(' ', JsonValue.Parse(JsonValue.Parse(news)["0"]!.ToString()).To<MatchTeamSeatInfo[]>()?.Select(static seat => seat.id > 0 ? $"{seat.id}:{seat.state:D}" : "-") ?? []);

    [GameTest]
    public void Friends_meet_get_ready_fight_on_one_side_and_are_back_in_their_room()
    {
        // The pattern matches whatever comes and only names the array within the expression, so
        // Friends runs once and both players come from the same call.
        var ((ann, annId), (bob, bobId)) = (Friends(2) is var all ? all[0] : default, all[1]);
        Assert.That(Ask(ann, bobId, seat: 2), Is.Zero);
        Assert.That(Read(ann.Pushes.Single()[5..]), Is.EqualTo($"{annId}:10 - {bobId}:0"), "before the answer");
        Assert.That(Join(bob), Is.Zero);
        Assert.That(Read(bob.Pushes.Single()[5..]), Is.EqualTo($"{annId}:10 - {bobId}:10"));
        Set(bob, 11);
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:10 - {bobId}:11"));
        Assert.That(bob.Ask(Loadout, $$"""{"0":10,"1":"{\"tank\":40,\"shell\":1007}"}"""), Is.Empty);
        Assert.That(ann.Read(Room), Does.Not.Contain(":1007").And.Not.Contain(":40,"), "nobody shows what is not his");
        Set(bob, 12);
        // Bob alone is ready, and the search must not begin before his host is ready too.
        Assert.That(place.Rooms, Is.Empty);
        Set(ann, 12);
        Assert.That(Seen(bob), Is.EqualTo($"{annId}:20 - {bobId}:20"));

        // The search of a room for three takes its time, and the battle is there after 3.1
        // seconds. A room for six has its battle without any wait.
        Wait(3.1f);
        var battle = place.Rooms.Single();
        battle.Open();
        foreach (var guest in new[] { ann, bob })
            Assert.That(guest.Read(Match), Does.Contain("2077"), "without asking");
        // Seats 0 to 2 are one side and 3 to 5 the other, so dividing by three gives the side: 2 /
        // 3 is 0 and 4 / 3 is 1.
        Assert.That(battle.SeatOf(annId) / 3, Is.EqualTo(battle.SeatOf(bobId) / 3), "on one side");
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:30 - {bobId}:30"));
        // Both go, but only bob with isWanted. He is shown at 10 at once, while ann stays at 30
        // until the battle ends.
        battle.Go(annId, isWanted: false);
        battle.Go(bobId, isWanted: true);
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:30 - {bobId}:10"), "who leaves the battle is back before the others");
        battle.End(GamePlayModeType.TeamFight);
        Assert.That(Seen(bob), Is.EqualTo($"{annId}:10 - {bobId}:10"));
    }

    [GameTest]
    public void The_host_asks_a_guest_onto_the_other_side()
    {
        var all = Friends(3);
        var ((ann, annId), (bob, bobId), (_, cleoId)) = (all[0], all[1], all[2]);
        // A room for six needs a permission, or Ask would answer 50. This one has no end; other
        // tests give one that lasts until a date.
        place.Place.Register.Do(() => place.Place.Register.With(annId)!.GetExtraData!.custom_team_mode_permanent = true);
        Assert.That((Ask(ann, bobId, seat: 1, type: 20), Join(bob)), Is.EqualTo((0, 0)));
        Set(bob, 12);
        // Bob sits on seat 1 and is ready. Asked onto 4 he moves over and stays ready. Then 12
        // comes back for 0, which is the host's, for 6, which is beyond the last seat, and for 4,
        // where he sits already. His old seat 1 is free again for cleo.
        foreach (var (seat, friend, answer) in new[] { (4, bobId, 0), (0, bobId, 12), (6, bobId, 12), (4, bobId, 12), (1, cleoId, 0) })
            Assert.That(Code(ann, Invite, $$"""{"0":{{seat}},"1":{{friend}}}"""), Is.EqualTo(answer), $"{seat}");
        Assert.That(Seen(bob), Is.EqualTo($"{annId}:10 {cleoId}:0 - - {bobId}:12 -"));
    }

    /// <summary>Nobody could leave it, as it is nobody's.</summary>
    [GameTest]
    public void A_room_that_has_closed_meanwhile_does_not_come_back_after_the_battle()
    {
        var all = Friends(3);
        var ((ann, annId), (bob, _), (cleo, cleoId)) = (all[0], all[1], all[2]);
        Ask(ann, all[1].Id);
        Join(bob);
        Code(ann, Invite, $$"""{"0":1,"1":{{cleoId}}}""");
        Join(cleo);
        foreach (var (guest, _) in all)
            Set(guest, 12);
        Wait(3.1f);
        var battle = place.Rooms.Single();
        battle.Open();
        battle.Go(annId, isWanted: true);
        // Ann is out of the battle already, and as she is the host, her leaving closes the room
        // while the other two still fight.
        ann.Ask(Leave);
        foreach (var friend in new[] { bob, cleo })
            Assert.That(friend.Read(Out), Is.EqualTo("""{"0":true}"""), "they hear it, and fight on");
        // Takes in what has come before the end, so that the check after the next 620 sees only
        // what the end of the battle has brought.
        bob.Ask(620);
        battle.End(GamePlayModeType.TeamFight);
        bob.Ask(620);
        Assert.That(bob.Pushes, Has.None.StartsWith($"{Room} "));
        Assert.That((Ask(bob, cleoId), Join(cleo)), Is.EqualTo((0, 0)), "they have a room again when they make one");
    }

    [GameTest]
    public void Friends_whose_games_are_built_from_other_code_cannot_share_a_room()
    {
        var all = Friends(2);
        // The same account with its real ppw, so that the login succeeds and build_guid is all
        // that sets bob apart from ann.
        var newer = new JsonValue { ["id"] = all[1].Id, ["ppw"] = place.Place.Register.Online[all[1].Id].GetString("ppw"), ["build_guid"] = "tomorrow's" };
        all[1].Guest.LogIn(newer);
        Assert.That(Ask(all[0].Guest, all[1].Id), Is.EqualTo(10));
    }

    [GameTest]
    public void All_in_the_room_see_what_a_friend_is_called_now()
    {
        var all = Friends(2);
        var ((ann, _), (bob, bobId)) = (all[0], all[1]);
        Ask(ann, bobId);
        Join(bob);
        // Message 100 below changes the name, and the card for it has to be there first.
        place.Place.Register.Do(() => place.Place.Register.With(bobId)!.Give(S.currency, S.rename_card, 1));
        bob.Ask(100, """{"0":"Otto"}""");
        ann.Ask(620);
        Assert.That(ann.Pushes[^1], Does.StartWith($"{Room} ").And.Contain("Otto"));
    }

    /// <summary>The choice may be left from a room for six.</summary>
    [GameTest]
    public void Friends_on_one_side_have_somebody_to_fight_whatever_their_host_has_chosen()
    {
        var all = Friends(2);
        Ask(all[0].Guest, all[1].Id);
        Join(all[1].Guest);
        // In a room for three both sit on one side, so without computer players nobody would be
        // left to fight, and the wish is passed over. A room for six keeps it.
        all[0].Guest.Ask(Choose, """{"0":"{\"dontAddBot\":true}"}""");
        foreach (var (guest, _) in all)
            Set(guest, 12);
        Wait(3.1f);
        Assert.That(place.Rooms.Single().Order.HasComputerPlayers);
    }

    [GameTest]
    public void Each_hears_the_right_word_when_somebody_goes()
    {
        var all = Friends(3);
        var ((ann, annId), (bob, bobId), (cleo, cleoId)) = (all[0], all[1], all[2]);
        Ask(ann, bobId);
        // Refusing needs an invitation that has arrived, so bob reads it first. His seat is then
        // empty again, and he can be asked once more.
        bob.Read(Invited);
        bob.Ask(Refuse);
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:10 - -"));
        Assert.That(Code(ann, Invite, $$"""{"0":1,"1":{{bobId}}}"""), Is.Zero, "he may have changed his mind");
        Join(bob);
        Code(ann, Invite, $$"""{"0":1,"1":{{cleoId}}}""");
        ann.Ask(Kick, $$"""{"0":{{cleoId}}}""");
        // False tells that only he is out, and true, as below when ann leaves, that the room
        // itself is gone.
        Assert.That(cleo.Read(Out), Is.EqualTo("""{"0":false}"""), "before she has answered");
        Code(ann, Invite, $$"""{"0":1,"1":{{cleoId}}}""");
        Join(cleo);
        Assert.That(Seen(bob), Is.EqualTo($"{annId}:10 {bobId}:10 {cleoId}:10"));
        bob.Ask(Kick, $$"""{"0":{{cleoId}}}""");
        ann.Ask(Kick, $$"""{"0":{{annId}}}""");
        AssertStill(bob); // that is for the host, and not for himself
        ann.Ask(Kick, $$"""{"0":{{cleoId}}}""");
        Assert.That(cleo.Read(Out), Is.EqualTo("""{"0":false}"""));
        Assert.That(cleo.Ask(Leave), Is.Empty, "who is in no room hears an answer all the same");
        Assert.That(ann.Ask(Leave), Is.Empty);
        Assert.That(bob.Read(Out), Is.EqualTo("""{"0":true}"""));
        // Ann has left and bob's room was closed with her. Zero shows that neither still counts as
        // sitting in the old one, or the answer would be 12.
        Assert.That(Ask(bob, annId), Is.Zero, "nobody keeps a room");
    }

    [GameTest]
    [TestCase(false), TestCase(true)]
    public void Who_have_asked_each_other_share_a_room(bool hasRoom)
    {
        var all = Friends(3);
        var ((ann, annId), (bob, bobId), (_, cleoId)) = (all[0], all[1], all[2]);
        // With a room, bob is a host himself and cleo holds his seat 1. Without one, ann's room is
        // the first, and bob's own request for her comes while her invitation waits for him.
        if (hasRoom)
            Ask(bob, cleoId);
        Ask(ann, bobId);
        // Seat 0 is bob's own and cleo's is kept for her, so ann comes to seat 2.
        Assert.That(hasRoom ? Code(bob, Invite, $$"""{"0":0,"1":{{annId}}}""") : Ask(bob, annId), Is.Zero);
        if (hasRoom)
            Assert.That(Join(ann), Is.Zero);
        // Confirmed with Code and not with Join, as the answer must be zero in both cases. With a
        // room of his own he stays in it, and without one he takes his seat in hers.
        Assert.That(Code(bob, Confirm, $$"""{"0":"{{Tank}}"}"""), Is.Zero, "her letter has crossed his");
        Set(bob, 11);
        Assert.That(Seen(ann), Is.EqualTo(hasRoom ? $"{bobId}:11 {cleoId}:0 {annId}:10" : $"{annId}:10 {bobId}:11 -"));
    }

    [GameTest]
    public void An_invitation_holds_for_as_long_as_the_friend_has_to_answer_it()
    {
        var all = Friends(2);
        Ask(all[0].Guest, all[1].Id);
        // One second before the end nothing may change. The 2.1 seconds that follow lead 1.1 past
        // it, and the seat is empty again.
        Wait(Config_Common.InvitationTime - 1);
        AssertStill(all[0].Guest);
        Wait(2);
        Wait(0.1f);
        Assert.That(Seen(all[0].Guest), Is.EqualTo($"{all[0].Id}:10 - -"));
        // The message still lies unread with bob, so Join finds it, but the server does not take
        // the answer any more.
        Assert.That(Join(all[1].Guest), Is.EqualTo(32));
    }

    [GameTest]
    public void A_seat_waits_a_minute_for_somebody_whose_line_has_broken()
    {
        var all = Friends(2);
        var ((ann, annId), (bob, bobId)) = (all[0], all[1]);
        // Taken while bob is online, because his ppw is read from there and he needs it to come
        // back to the same account.
        var account = new JsonValue { ["id"] = bobId, ["ppw"] = place.Place.Register.Online[bobId].GetString("ppw") };
        Ask(ann, bobId);
        Join(bob);
        Set(ann, 12);
        Set(bob, 11);
        // After 50 seconds his seat is still his, though he comes back at 10 and not at 11. After
        // 61 it is gone. Ann stays at 12 both times.
        foreach (var (seconds, isThere) in new[] { (50, true), (61, false) })
        {
            ann.Ask(620);
            bob.Dispose();
            // The server has to notice the broken line before time moves on, as the minute counts
            // from then.
            ann.Read(Room);
            Wait(seconds);
            Wait(0.1f);
            if (isThere)
                AssertStill(ann);
            else
                Assert.That(Seen(ann), Is.EqualTo($"{annId}:12 - -"));
            // Comes in as a new guest and then logs in with the old account, so the list that he
            // gets is the one for bob.
            bob = place.Place.Enter();
            bob.LogIn(account);
            Assert.That(Read(bob.Pushes.Last(static push => push.StartsWith($"{Room} "))[5..]), Is.EqualTo(isThere ? $"{annId}:12 {bobId}:10 -" : ""));
        }
        Assert.That(bob.Pushes, Does.Contain($"{Room} {NoRoom}"), "no list at all: games look at its first seat");
    }

    [GameTest]
    public void Who_is_not_ready_any_more_ends_the_search()
    {
        var all = Friends(2);
        var ((ann, annId), (bob, bobId)) = (all[0], all[1]);
        place.Enter(); // somebody else is free, so they wait for him
        Ask(ann, bobId);
        Join(bob);
        Set(ann, 12);
        Set(bob, 12);
        // Bob's step back takes ann from 20 to 12: the search ends, but she is still ready. So it
        // begins again as soon as bob is at 12, without a word from her.
        Set(bob, 10);
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:12 {bobId}:10 -"));
        Wait(4);
        Assert.That(place.Rooms, Is.Empty);
        Set(bob, 12);
        Assert.That(Seen(ann), Is.EqualTo($"{annId}:20 {bobId}:20 -"));
    }

    [GameTest]
    public void Who_shares_a_room_fights_with_his_friends_and_who_is_alone_in_it_does_not_need_it()
    {
        var all = Friends(2);
        var ((ann, _), (bob, bobId)) = (all[0], all[1]);
        Ask(ann, bobId);
        Join(bob);
        // Who sits in a room with others cannot go to fight alone. He gets code 12 with no address
        // and port 0.
        Assert.That(bob.Ask(Match, $$"""{"0":"{{Tank}}"}"""), Is.EqualTo("""{"0":12,"1":"","2":0}"""));
        bob.Ask(Leave);
        Play(ann);
        Assert.That(ann.Pushes[^1], Is.EqualTo($"{Room} {NoRoom}"));
        // Ann's own battle counts one. If bob were expected as well, it would be two, and she
        // would have taken him along although he has left.
        Assert.That(place.Rooms.Count + (place.Desk.Expects(bobId) ? 1 : 0), Is.LessThan(2));
    }

    [GameTest]
    public void Who_has_been_asked_hears_that_his_friend_has_gone_to_fight_alone()
    {
        var all = Friends(2);
        Ask(all[0].Guest, all[1].Id);
        Play(all[0].Guest);
        // Bob never answered, yet he hears the same as a guest whose host has left, since his
        // invitation leads nowhere now.
        Assert.That(all[1].Guest.Read(Out), Is.EqualTo("""{"0":true}"""));
    }

    [GameTest]
    public void Nobody_can_be_asked_who_is_no_friend_is_away_or_has_a_room()
    {
        var all = Friends(4);
        var ((ann, annId), (bob, bobId), (cleo, cleoId), (dan, danId)) = (all[0], all[1], all[2], all[3]);
        var stranger = place.Enter().Player.Id;
        // 14 is for whoever is no friend: a stranger, the host herself, and an id that none of her
        // friends has.
        Assert.That((Ask(ann, stranger), Ask(ann, annId), Ask(ann, 7)), Is.EqualTo((14, 14, 14)));
        Assert.That((Ask(ann, bobId, type: 20), Ask(ann, bobId, type: 77)), Is.EqualTo((50, 50)), "a room for six has its price");
        Wait(1);
        // The first request makes the room, and the same one right after it gets 33.
        Assert.That((Ask(ann, bobId), Ask(ann, bobId)), Is.EqualTo((0, 33)));
        // The code follows what bob is doing: 15 while another's invitation waits for him, 11 when
        // his own host asks again, and 12 once he has sat down.
        Assert.That(Ask(cleo, bobId), Is.EqualTo(15));
        Assert.That(Code(ann, Invite, $$"""{"0":1,"1":{{bobId}}}"""), Is.EqualTo(11));
        Join(bob);
        Assert.That(Ask(cleo, bobId), Is.EqualTo(12));
        // Bob is a guest here, and only the host may invite. Cleo then takes the last seat, and as
        // an unanswered invitation fills it too, dan gets 18.
        Assert.That(Code(bob, Invite, $$"""{"0":1,"1":{{danId}}}"""), Is.EqualTo(9));
        Assert.That(Code(ann, Invite, $$"""{"0":1,"1":{{cleoId}}}"""), Is.Zero);
        Assert.That(Code(ann, Invite, $$"""{"0":1,"1":{{danId}}}"""), Is.EqualTo(18));
        dan.Dispose();
        ann.Read(1726); // his friends hear that he has gone
        Assert.That(Ask(cleo, danId), Is.EqualTo(13));
    }

    [GameTest]
    public void In_a_room_for_six_the_seat_says_on_which_side_one_fights()
    {
        var all = Friends(2);
        var ((ann, annId), (bob, bobId)) = (all[0], all[1]);
        // A permission until tomorrow opens rooms for six, just as the permanent one does.
        place.Place.Register.Online[annId].MainData!.custom_team_mode_date = Time.Date.UtcDateTime.AddDays(1);
        Assert.That(Ask(ann, bobId, seat: 4, type: 20), Is.Zero);
        Join(bob);
        // Maps 99 and 18 cannot be had here and become 0. Map 3 is kept, and so is the wish to
        // have no computer players, which the order shows below.
        foreach (var (setting, map) in new[] { ("""{\"pvpMapIndex\":99,\"pveMode\":true}""", 0), ("""{\"pvpMapIndex\":18}""", 0), ("""{\"pvpMapIndex\":3,\"dontAddBot\":true}""", 3) })
        {
            ann.Ask(Choose, $$"""{"0":"{{setting}}"}""");
            Assert.That(ann.Pushes[^1], Does.Contain($"pvpMapIndex\\\":{map},"), "on map 18, three of the six would have no place");
        }
        // Bob is not the host, so his map 5 changes nothing and the battle is on Game_OL_3.
        bob.Ask(Choose, """{"0":"{\"pvpMapIndex\":5}"}""");
        bob.Ask(620);
        Assert.That(ann.Pushes, Is.Not.Empty);
        Set(ann, 12);
        Set(bob, 12);
        var battle = place.Rooms.Single();
        battle.Open();
        Assert.That((battle.Order.Map, battle.Order.RoomType, battle.Order.HasComputerPlayers), Is.EqualTo(("Game_OL_3", FightServerRoomType.Customize, false)));
        // The seats of the room are the seats of the battle: ann on 0 and bob on 4 are on
        // different sides.
        Assert.That((battle.SeatOf(annId), battle.SeatOf(bobId)), Is.EqualTo((0, 4)));
    }

    [GameTest]
    public void All_six_stand_on_the_map_whose_code_the_host_has_typed()
    {
        var all = Friends(6);
        var (ann, annId) = all[0];
        var builders = new MapPlace(place.Place);
        place.Place.Register.Do(() =>
        {
            var player = place.Place.Register.With(annId)!;
            (player.MainData!.exp, player.MainData.coin, player.MainData.custom_team_mode_date) = (10_000_000, 5000, Time.Date.UtcDateTime.AddDays(1));
            player.FindOrAdd<Player_extraDataClass>(0).cmap_build_pvp_permission = true;
        });
        var host = (ann, place.Place.Register.Online[annId]);
        // The first drawing has a single start and cannot hold six. The second has three for each
        // side.
        var (faulty, id) = (builders.Build(host, "PVP; a = start_a1\na"),
            builders.Build(host, "PVP; a = start_a1; b = start_a2; c = start_a3; d = start_b1; e = start_b2; f = start_b3\n#########  abc...def"));
        for (var seat = 1; seat < 6; seat++)
        {
            builders.Pass(1);
            // The first friend comes with the making of the room, and the others are invited into
            // it one by one.
            Assert.That(seat == 1 ? Ask(ann, all[1].Id, seat, type: 20) : Code(ann, Invite, $$"""{"0":{{seat}},"1":{{all[seat].Id}}}"""), Is.Zero);
            Assert.That(Join(all[seat].Guest), Is.Zero);
        }
        // Three codes lead to no map that can be played: the choice drops them and stays on map 3.
        // The good one is typed in small letters, is kept in its proper form and turns the map to
        // 15.
        foreach (var (typed, kept, map) in new[] { ("A0", "", 3), ("1", "", 3), (CMapCommon.MapCode_IntToCode(faulty), "", 3),
            (CMapCommon.MapCode_IntToCode(id).ToLowerInvariant(), CMapCommon.MapCode_IntToCode(id), 15) })
        {
            builders.Pass(1);
            ann.Ask(Choose, $$"""{"0":"{\"pvpMapIndex\":3,\"cmapCode\":\"{{typed}}\"}"}""");
            Assert.That(ann.Pushes[^1], Does.Contain($"cmapCode\\\":\\\"{kept}\\\"").And.Contain($"pvpMapIndex\\\":{map},")
                .And.Contain($"cmapTitle\\\":\\\"{(kept == "" ? "" : "Mine")}\\\""), "all see where they will be");
        }
        foreach (var (guest, _) in all)
            Set(guest, 12);
        var order = place.Rooms.Single().Order;
        // The players stand in the order of their seats, which is the order of all, as each friend
        // was asked onto the seat of his own index.
        Assert.That((order.Map, order.Built?.map_id, order.Players), Is.EqualTo(("Game_OL_15", id, all.Select(static friend => friend.Id).ToArray())).UsingPropertiesComparer());
    }

    [GameTest]
    public void Who_types_the_code_of_a_map_against_the_computer_goes_there_with_his_friends()
    {
        var (all, maps) = (Friends(2), place.Place.Get<MapDesk>().Maps.Store);
        var (ann, annId) = all[0];
        place.Place.Register.Do(() =>
        {
            // The map belongs to somebody else and is open to others, so what decides below is
            // ann's permission.
            maps.Keep(new(1, new Cmap_infoDataClass { map_id = 2000, map_mode = (int)CMapGameMode.PVE, open_state = 3 }));
            maps.KeepContent(2000, MapPlace.MapOf(2000, "PVE\n###"));
        });
        Ask(ann, all[1].Id);
        Join(all[1].Guest);
        string Choose(string code, bool pve)
        {
            Wait(1);
            // The local function hides the constant of the same name, so the message is written
            // with its class.
            ann.Ask(RoomTests.Choose, $$"""{"0":"{\"cmapCode\":\"{{code}}\",\"pveMode\":{{(pve ? "true" : "false")}}}"}""");
            return JsonValue.Parse(JsonValue.Parse(ann.Pushes[^1][5..])["2"]!.ToString()).To<MatchTeamSetting>() is var seen ? $"{seen.cmapCode} {seen.pveMode}" : "";
        }
        var code = CMapCommon.MapCode_IntToCode(2000);
        // Without the permission the code is dropped, and an empty one comes back.
        Assert.That(Choose(code, pve: false), Is.EqualTo(" False"), "rooms for six come first");
        place.Place.Register.Online[annId].MainData!.custom_team_mode_date = Time.Date.UtcDateTime.AddDays(1);
        // A new code sets the mode by its map, so false becomes true. When the same code comes
        // again, the host's own word counts: false stays false, and true is true again.
        Assert.That(new[] { Choose(code, pve: false), Choose(code, pve: false), Choose(code, pve: true) },
            Is.EqualTo(new[] { $"{code} True", $"{code} False", $"{code} True" }), "he can still change his mind");
    }

    /// <summary>Or a host would pay for a room that does not take his map either.</summary>
    [GameTest]
    [TestCase("PVE\n###", false, RoomMapErrorCode.NoPermission), TestCase("PVE\n###", true, RoomMapErrorCode.Success), TestCase("PVE\n..", false, RoomMapErrorCode.NoMap)]
    [TestCase(MapPlace.Corridor, false, RoomMapErrorCode.ForOnePlayer), TestCase("PVP\n###", false, RoomMapErrorCode.NeedsRoomForSix)]
    [TestCase("PVE\n###", true, RoomMapErrorCode.NeedsTeamRoom, 20), TestCase(MapPlace.Corridor, true, RoomMapErrorCode.ForOnePlayer, 20)]
    [TestCase("PVP\n###", false, RoomMapErrorCode.NotPublic, 10, 0), TestCase(MapPlace.Corridor, false, RoomMapErrorCode.ForOnePlayer, 10, 0)]
    [TestCase("PVE\n###", false, RoomMapErrorCode.NotPublic, 10, 0), TestCase("PVE\n###", false, RoomMapErrorCode.Unfinished, 10, 0, true)]
    [TestCase(Mission, true, RoomMapErrorCode.Success, 10, 0, true)]
    public void Only_a_map_that_the_room_would_take_asks_for_a_permission(string drawing, bool hasPermission, RoomMapErrorCode obstacle, int type = 10, int state = 3, bool isOwn = false)
    {
        var (all, maps) = (Friends(2), place.Place.Get<MapDesk>().Maps.Store);
        var ((ann, annId), (_, bobId)) = (all[0], all[1]);
        place.Place.Register.Do(() =>
        {
            // The mode is read from the drawing itself, so the map's entry and its content agree
            // in each case.
            maps.Keep(new(isOwn ? annId : bobId, new Cmap_infoDataClass { map_id = 2000, map_mode = (int)MapDrawing.Read(drawing).data.mode, open_state = state }));
            maps.KeepContent(2000, MapPlace.MapOf(2000, drawing));
        });
        // A date that has passed counts as no permission. Cases with type 20 need a valid one, or
        // Ask would not give zero below.
        place.Place.Register.Online[annId].MainData!.custom_team_mode_date = Time.Date.UtcDateTime.AddDays(hasPermission ? 1 : -1);
        Assert.That(Ask(ann, bobId, type: type), Is.Zero);
        Wait(1);
        Assert.That((RoomMapErrorCode)Code(ann, Choose, $$"""{"0":"{\"cmapCode\":\"{{CMapCommon.MapCode_IntToCode(2000)}}\"}"}"""), Is.EqualTo(obstacle));
    }
}
