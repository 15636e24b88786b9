/*
 * Lets two or three guests become friends, part and watch each other, and checks which messages
 * each of them gets. A request goes out with 1730 and is answered with 1740; the server then tells
 * both sides with 1722, tells them of an end with 1723 and of a changed state with 1726. Each
 * guest has a line of his own, and between two lines there is no order. The tests therefore wait
 * with Read or News until one side's message has been dealt with before the other side acts.
 */
namespace Tests.GameServer;

public class FriendTests
{
    const int RequestAdd = 1730, Confirm = 1740, Remove = 1720, All = 1721, Added = 1722, Removed = 1723, State = 1726, Alert = 61, Question = 620, Rename = 100;

    /// <summary>
    /// Made at its first use, so a test that works only with a BattlePlace does not start a second
    /// server here.
    /// </summary>
    Place place => field ??= new();

    /// <summary>A new player, who has heard that he has no friends yet.</summary>
    (Guest Guest, JsonValue Account, int Id) Enter()
    {
        var guest = place.Enter();
        var account = guest.Register();
        // The empty list comes with the registration. Whoever counts pushes later can rely on its
        // being over.
        Assert.That(OfFriends(guest), Is.EqualTo(new[] { $$"""{{All}} {"0":"[]"}""" }));
        return (guest, account, (int)account["id"]!.Content!);
    }

    /// <summary>What he has heard of friends, among other things.</summary>
    static IEnumerable<string> OfFriends(Guest guest) => guest.Pushes.Where(static push => push.StartsWith("17"));

    /// <summary>All that the server has told him since the last time.</summary>
    static string[] News(Guest guest)
    {
        guest.Ask(Question); // its answer comes after all others
        return [.. guest.Pushes];
    }

    /// <summary>
    /// The body that tells of one friend, with his record as text inside it. The state is 0 for
    /// somebody who is there, 1 for one who has put the game aside, 2 for one who is gone and 3 for
    /// one in a battle.
    /// </summary>
    static string Friend(int id, string name, int state) => new JsonValue { ["0"] = new JsonValue { ["fid"] = id, ["friendName"] = name, ["clientState"] = state }.ToJson() }.ToJson();

    string NameOf(int id) => place.Register.Store.NameOf(id)!;

    /// <summary>Until then he is heard each time, also by who has put the question off.</summary>
    [GameTest]
    public void Who_does_not_take_a_no_is_heard_no_more_on_that_day([Values] bool isAnswered)
    {
        var ((ann, _, annId), (bob, _, bobId)) = (Enter(), Enter());
        var letters = 0;
        for (var i = 0; i < 40; i++, Application.Current.Frame(1))
        {
            ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
            // Her request has been dealt with when this answer comes, so Bob's news below are
            // complete.
            ann.Ask(Question);
            letters += News(bob).Length;
            if (isAnswered)
                bob.Send(Confirm, $$"""{"0":{{annId}},"1":false}""");
            // Likewise his no has been heard before she asks again.
            bob.Ask(Question);
        }
        // Of 40 requests on one day 30 reach him, whether he says no or nothing at all.
        Assert.That(letters, Is.EqualTo(30));
    }

    [GameTest]
    public void A_request_and_a_yes_make_friends_who_see_each_other_come_and_go()
    {
        var ((ann, annAccount, annId), (bob, bobAccount, bobId)) = (Enter(), Enter());
        ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
        Assert.That(bob.Read(RequestAdd), Is.EqualTo($$"""{"0":{{annId}},"1":"{{NameOf(annId)}}"}"""));
        bob.Send(Confirm, $$"""{"0":{{annId}},"1":true}""");
        Assert.That(bob.Read(Added), Is.EqualTo(Friend(annId, NameOf(annId), 0)));
        Assert.That(ann.Read(Added), Is.EqualTo(Friend(bobId, NameOf(bobId), 0)));

        bob.Send(1210); // he puts the game aside
        Assert.That(ann.Read(State), Is.EqualTo($$"""{"0":{{bobId}},"1":1}"""));
        bob.Send(1220);
        Assert.That(ann.Read(State), Is.EqualTo($$"""{"0":{{bobId}},"1":0}"""));
        bob.Dispose();
        Assert.That(ann.Read(State), Is.EqualTo($$"""{"0":{{bobId}},"1":2}"""));

        // Friendships have to come from the disk now, and Bob is away until he logs in, hence the
        // state 2 in her list.
        place.Restart();
        using var later = place.Enter();
        later.LogIn(annAccount);
        Assert.That(OfFriends(later).Single(), Does.StartWith($"{All} ").And.Contain($"{bobId}").And.Contain("clientState\\\":2"));
        using var back = place.Enter();
        back.LogIn(bobAccount);
        Assert.That(later.Read(State), Is.EqualTo($$"""{"0":{{bobId}},"1":0}"""));

        // The answer itself has no body; what has happened comes as a push before it.
        Assert.That(later.Ask(Remove, $$"""{"0":{{bobId}}}"""), Is.Empty);
        Assert.That(later.Pushes, Is.EqualTo(new[] { $$"""{{Removed}} {"0":{{bobId}}}""" }));
        Assert.That(back.Read(Removed), Is.EqualTo($$"""{"0":{{annId}}}"""));
        Assert.That(later.Ask(Remove, $$"""{"0":{{bobId}}}"""), Is.Empty, "who asks twice hears an answer all the same");
        // The second removal has found nothing to remove, so it must not be told again.
        Assert.That(News(later), Is.Empty);
    }

    [GameTest]
    public void Friends_see_who_is_in_a_battle()
    {
        var battles = new BattlePlace();
        var (ann, bob) = (battles.Enter(), battles.Enter());
        ann.Guest.Send(RequestAdd, $$"""{"0":{{bob.Player.Id}}}""");
        // Two requests that cross make friends without a yes, which saves a step here.
        bob.Guest.Send(RequestAdd, $$"""{"0":{{ann.Player.Id}}}""");
        ann.Guest.Read(Added);
        var room = battles.Begin(MatchTeamType.Team, bob);
        // The change reaches friends only after some frames, not within Begin itself.
        BattlePlace.Wait(0.5f);
        Assert.That(ann.Guest.Read(State), Is.EqualTo($$"""{"0":{{bob.Player.Id}},"1":3}"""));
        // He leaves the battle while the room is still there, and counts as present from then on.
        room.Go(bob.Player.Id, isWanted: true);
        BattlePlace.Wait(0.5f);
        Assert.That(ann.Guest.Read(State), Is.EqualTo($$"""{"0":{{bob.Player.Id}},"1":0}"""));
    }

    /// <summary>His first device has stayed connected, and has not heard of the end.</summary>
    [GameTest]
    public void Nobody_is_in_a_battle_that_has_ended_while_he_was_on_another_device()
    {
        var battles = new BattlePlace();
        var (guest, player) = battles.Enter();
        var (register, id, other) = (battles.Place.Register, player.Id, battles.Place.Enter());
        var room = battles.Begin(MatchTeamType.Team, (guest, player));
        BattlePlace.Wait(0.5f);
        Assert.That(register.StateOf(id), Is.EqualTo(ClientState.InBattle));
        // The account moves to the second device while the battle runs, so the end of the battle
        // does not find the first one in its place.
        other.LogIn(Account());
        room.End(GamePlayModeType.TeamFight);
        BattlePlace.Wait(0.5f);
        // The first device takes the account back. If it still had its old battle in mind, he
        // would be shown in a battle for good.
        guest.LogIn(Account());
        BattlePlace.Wait(0.5f);
        Assert.That(register.StateOf(id), Is.EqualTo(ClientState.OnLine));

        // Builds the login from the player's record on the server, because BattlePlace.Enter does
        // not hand out the answer to the registration.
        JsonValue Account() => new() { ["id"] = id, ["ppw"] = register.Online[id].GetString("ppw") };
    }

    [GameTest]
    public void Friends_see_at_once_what_one_is_called_now()
    {
        var ((ann, _, annId), (bob, _, bobId)) = (Enter(), Enter());
        ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
        bob.Send(RequestAdd, $$"""{"0":{{annId}}}""");
        ann.Read(Added);
        // Takes away what he has heard of the new friendship, so that only the renaming is left to
        // compare.
        News(bob);
        ann.Ask(Rename, """{"0":"Otto"}""");
        // A new name is told as an end and a new beginning, in this order; the other way round the
        // friend would vanish from his list.
        Assert.That(News(bob), Is.EqualTo(new[] { $$"""{{Removed}} {"0":{{annId}}}""", $"{Added} {Friend(annId, "Otto", 0)}" }));
    }

    [GameTest]
    public void A_request_waits_for_who_is_away_and_for_his_answer()
    {
        var ((ann, _, annId), (bob, bobAccount, bobId)) = (Enter(), Enter());
        bob.Dispose();
        for (var i = 0; i < 2; i++)
            ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
        // Both requests must have arrived before he logs in, or he might hear of one as a push
        // after the login.
        News(ann);
        foreach (var _ in new[] { "he closes the game without an answer", "and is asked again" })
        {
            using var visit = place.Enter();
            visit.LogIn(bobAccount);
            // The first push is the list of friends. The request stays until it is answered, but
            // two of the same kind are kept as one.
            Assert.That(OfFriends(visit).Skip(1), Is.EqualTo(new[] { $$"""{{RequestAdd}} {"0":{{annId}},"1":"{{NameOf(annId)}}"}""" }), "once, however often she asks");
        }
        using var back = place.Enter();
        back.LogIn(bobAccount);
        back.Send(Confirm, $$"""{"0":{{annId}},"1":false}""");
        // The no has used up the request, so this yes has nothing left to confirm.
        back.Send(Confirm, $$"""{"0":{{annId}},"1":true}""");
        News(back);
        Assert.That(back.Pushes.Concat(News(ann)), Has.None.StartsWith($"{Added}"), "a no is a no");
    }

    [GameTest]
    public void Who_have_asked_each_other_are_friends()
    {
        var ((ann, annAccount, annId), (bob, _, bobId)) = (Enter(), Enter());
        ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
        News(ann); // two lines have no order: hers has come first
        bob.Send(RequestAdd, $$"""{"0":{{annId}}}""");
        Assert.That(News(bob), Does.Contain($$"""{{Alert}} {"0":"friends_now"}"""), "his game has said that his request is on its way");
        Assert.That(ann.Read(Added), Is.EqualTo(Friend(bobId, NameOf(bobId), 0)));
        Assert.That(ann.Pushes, Has.None.StartsWith($"{RequestAdd}"), "nobody asks her what she has said");
        // A no answers only an open request. It comes too late here and must not end the
        // friendship, which the login below proves.
        bob.Send(Confirm, $$"""{"0":{{annId}},"1":false}"""); // her request has crossed his
        using var later = place.Enter();
        later.LogIn(annAccount);
        Assert.That(OfFriends(later).Single(), Does.StartWith($"{All} ").And.Contain($"{bobId}"));
    }

    [GameTest]
    public void Nobody_becomes_a_friend_unasked()
    {
        var ((ann, _, annId), (bob, _, bobId)) = (Enter(), Enter());
        // Bob has never asked her, so her yes is passed over without a word to either of them.
        ann.Send(Confirm, $$"""{"0":{{bobId}},"1":true}""");
        Assert.That(News(ann).Concat(News(bob)), Is.Empty);
        // Neither 5 nor -1 is the number of a player here, and the last one is her own.
        foreach (var (id, why) in new[] { (5, "friend_not_here"), (-1, "friend_not_here"), (annId, "friend_yourself") })
        {
            ann.Send(RequestAdd, $$"""{"0":{{id}}}""");
            Assert.That(News(ann), Is.EqualTo(new[] { $$"""{{Alert}} {"0":"{{why}}"}""" }));
        }
    }

    [GameTest]
    public void Thirty_friends_are_the_most_on_both_sides()
    {
        var ((ann, _, annId), (bob, _, bobId), (cleo, _, cleoId)) = (Enter(), Enter(), Enter());
        var friends = place.Register.StoreOf<global::GameServer.Stores.FriendStore>();
        ann.Send(RequestAdd, $$"""{"0":{{cleoId}}}""");
        // Her request has to be with Cleo before the list is filled; afterwards it would be
        // refused and Ann would hear the alert twice.
        cleo.Read(RequestAdd);
        place.Register.Do(() =>
        {
            // Goes past requests and answers, straight to the store, where the 30 friends need not
            // exist as players.
            for (var id = 1; id <= 30; id++)
                friends.Join(annId, id);
        });
        // The three ways to a friend too many: Cleo says yes to Ann, Bob asks Ann, and Ann asks
        // Bob. Whoever has just acted gets the alert, even if the full list is not his own.
        cleo.Send(Confirm, $$"""{"0":{{annId}},"1":true}""");
        bob.Send(RequestAdd, $$"""{"0":{{annId}}}""");
        ann.Send(RequestAdd, $$"""{"0":{{bobId}}}""");
        foreach (var guest in new[] { ann, bob, cleo })
            Assert.That(News(guest), Is.EqualTo(new[] { $$"""{{Alert}} {"0":"friends_full"}""" }));
        Assert.That(friends.FriendsOf(annId), Has.Count.EqualTo(30));
    }
}
