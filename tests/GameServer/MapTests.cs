/*
 * Tests the map workshop from the outside: guests send numbered messages to a server, and the
 * answers are compared with literal JSON or with the player's stored data. Messages 2200 to 2207
 * begin, read, describe and fill a map, 2220 checks a billboard, 2250 to 2252 start a run, report
 * on it and fetch its gift, and 2270 reads the public counts. A run has an order: start it, let
 * time pass on the shared place, then report, because claimed seconds are weighed against the time
 * that has passed. Challenge, Report and Known wrap that path for the tests.
 */
using Game.Data.Workshop;
using GameServer.Desks;
using GameServer.Stores;
using static Tests.GameServer.MapPlace;

namespace Tests.GameServer;

public class MapTests
{
    /// <summary>
    /// Created on first use and kept in the property's backing field, so later uses on the same
    /// instance meet the same server, clock and players.
    /// </summary>
    MapPlace place => field ??= new();

    [GameTest]
    public void A_builder_begins_a_map_names_it_and_gets_back_what_he_has_sent()
    {
        var (guest, player) = place.Enter();
        // Lets three seconds pass before it asks, since requests in quick succession can be turned
        // away, as the billboard test shows with code 3. The refusals below are then about their
        // content and not about haste.
        string Try(int message, params JsonValue[] arguments)
        {
            place.Pass(3);
            return Ask(guest, message, arguments);
        }

        Assert.That(Try(2200, 0), Is.EqualTo("""{"0":0}"""));
        // Single also proves that the one request made exactly one map. Its hash is empty and
        // message 2205 answers 2 until content has been sent.
        var (id, map) = player.GetAllCmap_infoData().Single();
        Assert.That((id, map.map_hash, Try(2205, id)), Is.EqualTo((OwnMaps.FirstOfPlayers, "", """{"0":2,"1":1000,"2":""}""")));
        // The play_count of 99 is sent along on purpose: the request succeeds, but the count stays
        // 0, so a client can't write its own statistics.
        Assert.That(Try(2206, id, new JsonValue { ["map_title"] = "A Long Way", ["map_submode"] = 2, ["limit_type"] = 1, ["play_count"] = 99 }), Does.StartWith("""{"0":0"""));
        Assert.That((map.map_title, map.map_submode, map.limit_type, map.play_count, player.MainData!.coin), Is.EqualTo(("A Long Way", 2, 1, 0, 5000)), "the first time is free");
        (string Name, JsonValue Value, int Code, string Word)[] refusals =
            [("map_title", "Twenty-one letters oh", 22, ""), ("map_title", " ", 21, ""), ("map_submode", 4, 1, ""), ("limit_type", 100, 1, ""), ("map_title", "B\u200BC", 21, "B*C")];
        // One field goes with each request, so a code belongs to that field alone. A title of 21
        // letters gives 22 and a blank one 21; a submode of 4 or a limit_type of 100 gives 1. The
        // invisible character in the last title comes back masked as a star.
        foreach (var (name, value, code, word) in refusals)
            Assert.That(Try(2206, id, new JsonValue { [name] = value }), Is.EqualTo($$"""{"0":{{code}},"1":"{{word}}"}"""), $"{name} {value}");
        // A refused change leaves the earlier title in place and costs nothing.
        Assert.That((map.map_title, player.MainData.coin), Is.EqualTo(("A Long Way", 5000)));

        var text = MapOf(id);
        // The elements are evaluated from left to right, and the order matters. Content that names
        // another map, or none, gives 15, and a map that isn't his gives 1. The fourth request is
        // stored, and only because of that does the same text give 23 in the fifth.
        Assert.That(new[] { Try(2207, id, MapOf(id + 1)), Try(2207, id, "{}"), Try(2207, id + 1, text), Try(2207, id, (JsonValue)text), Try(2207, id, (JsonValue)text) },
            Is.EqualTo(new[] { """{"0":15}""", """{"0":15}""", """{"0":1}""", """{"0":0}""", """{"0":23}""" }));
        // The text comes back unchanged and its MD5 is the map's hash. Of the five uploads just
        // the accepted one was charged, so the cost is taken from 5000 once.
        Assert.That((JsonValue.Parse(Try(2205, id))["2"]!.ToString(), map.map_hash, player.MainData.coin),
            Is.EqualTo((text, STool.GetMD5(text), 5000 - CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false))));
        place.Place.Restart();
        // This guest registers as another player, so he gets 2 for the id although content has
        // been stored under it.
        using var again = place.Place.Enter();
        again.Register();
        Assert.That(Ask(again, 2205, id), Does.StartWith("""{"0":2"""), "it is not his");
    }

    [GameTest]
    public void Nobody_builds_more_than_he_may()
    {
        // Registration alone isn't enough to build: this one gets 11, while a player from
        // place.Enter() may begin maps at once.
        using var young = place.Place.Enter();
        young.Register();
        Assert.That(Ask(young, 2200, 0), Is.EqualTo("""{"0":11}"""));
        var guest = place.Enter().Guest;
        // ToList sends all eleven requests here, before the two in the assertion. The tenth, at
        // index 9, is still accepted and the eleventh gets 12, so ten maps are the limit.
        var answers = Enumerable.Range(0, 11).Select(_ =>
        {
            place.Pass(1);
            return Ask(guest, 2200, 0);
        }).ToList();
        Assert.That((answers[9], answers[10], Ask(guest, 2200, 1), Ask(guest, 2200, 9)), Is.EqualTo(("""{"0":0}""", """{"0":12}""", """{"0":11}""", """{"0":11}""")));
    }

    /// <summary>An older game does not say on which version he has built.</summary>
    [GameTest]
    [TestCase(0, 1), TestCase(1, 0), TestCase(2, 1), TestCase(null, 0)]
    public void Nobody_overwrites_what_he_has_not_seen(int? version, int code)
    {
        var ann = place.Enter();
        // The map stands at version 1 after this. Naming 0 or 2 is therefore refused with 1, while
        // naming 1, or no version, is accepted.
        var id = place.Build(ann);
        var newer = MapOf(id, "SinglePlay\nE######X");
        place.Pass(1);
        Assert.That(Code(version is { } known ? Ask(ann.Guest, 2207, id, newer, known) : Ask(ann.Guest, 2207, id, newer)), Is.EqualTo(code));
        // Reading the map back shows that a refused upload has left the old content whole, and not
        // just returned an error.
        Assert.That(Text(Ask(ann.Guest, 2205, id), 2), Is.EqualTo(code == 0 ? newer : MapOf(id)));
    }

    [GameTest]
    public void Words_on_a_billboard_are_looked_at_before_others_read_them()
    {
        var guest = place.Enter().Guest;
        // A space at the end is cut off, an empty text is allowed, and an invisible character
        // gives 61 with a star in its place. Field 1 says whether the text may stand.
        foreach (var (text, answer) in new[]
        {
            ("Mind the gap ", """{"0":0,"1":true,"2":"Mind the gap"}"""),
            ("", """{"0":0,"1":true,"2":""}"""),
            ("Mind\u200Bthe gap", """{"0":61,"1":false,"2":"Mind*the gap"}"""),
        })
        {
            place.Pass(5);
            Assert.That(Ask(guest, 2220, text), Is.EqualTo(answer));
        }
        // No time has passed since the last accepted question, so the same harmless text now gets
        // 3.
        Assert.That(Ask(guest, 2220, "Mind the gap"), Does.StartWith("""{"0":3"""));
        // Two seconds are enough to be heard again. Without them the long text would meet the
        // refusal for haste and not 62, the one for its length.
        place.Pass(2);
        Assert.That(Ask(guest, 2220, new string('a', 101)), Does.StartWith("""{"0":62"""));
    }

    static CMapBattleResponse Challenge(Guest guest) => JsonValue.Parse(Ask(guest, 2250, new JsonValue())).To<CMapBattleResponse>();

    /// <summary>What everybody is told about some maps.</summary>
    static List<CmapRankAndFavoData> Known(Guest guest, params int[] maps) =>
        JsonValue.Parse(JsonValue.Parse(Ask(guest, 2270, JsonValue.From(maps)))["0"]!.ToString()).To<List<CmapRankAndFavoData>>();

    /// <param name="played">0 seconds for a map that he has not finished.</param>
    static string Report(Guest guest, params (int Map, float Seconds)[] played)
    {
        // Every map in the report is liked and made a favourite, so the like and favourite counts
        // show which entries the server has accepted. A map named twice keeps its last entry.
        var report = new CMapBattleTotalReport();
        foreach (var (map, seconds) in played)
            report.dicMaps[map] = new() { passed = seconds > 0, finishTime = seconds, like = true, favo = true };
        return Ask(guest, 2251, JsonValue.From(report));
    }

    /// <summary>Three maps, each harder than the one before. They pay for the time that they can have taken, and the gift comes after the third.</summary>
    [GameTest]
    public void A_run_pays_once_for_what_the_clock_allows()
    {
        var (guest, player) = place.Enter();
        Assert.That(Ask(guest, 2252), Does.StartWith("""{"0":1"""));
        var run = Challenge(guest);
        // The keys come in order of difficulty, 0, 1, 2, as the next assertion checks. The indices
        // below rely on that.
        var maps = run.dicMaps.Keys.ToArray();
        Assert.That((run.err, run.dicMaps.Values.Select(static map => map.difficulty)), Is.EqualTo((CMap_ErrorCode.Success, new[] { 0, 1, 2 })).UsingPropertiesComparer());
        place.Pass(10);
        // Ten seconds have passed and sixty are claimed, so the whole report is refused with 10
        // and nothing is paid.
        Assert.That(Report(guest, (maps[0], 60)), Is.EqualTo("""{"0":10}"""), "so fast can nobody be");
        place.Pass(90);
        // By now 100 seconds have passed. The first two maps need 60 + 30 = 90 and pay 90 coins;
        // the third would make 150 and is left out, and the unknown map 1234 is passed over. The
        // answer is still 0.
        Assert.That(Report(guest, (maps[0], 60), (maps[1], 30), (maps[2], 60), (1234, 1)), Is.EqualTo("""{"0":0}"""));
        Assert.That((player.MainData!.coin, player.MainData.cmap_play_count_today, player.GetAllCmap_favosData().Count), Is.EqualTo((5090, 2, 2)), "the third does not fit");
        place.Pass(100);
        Assert.That((Report(guest, (maps[0], 60), (maps[1], 30)), player.MainData.coin), Is.EqualTo(("""{"0":0}""", 5090)), "the answer may have been lost: it counts, and each pays once");
        Assert.That(Report(guest, (maps[2], 40)), Is.EqualTo("""{"0":0}"""), "he has tried again");
        // The third map was accepted just before, which makes the run complete and the gift due.
        // Asking again gives 1, so it is handed out once.
        Assert.That(Ask(guest, 2252), Is.EqualTo("""{"0":0,"1":"{\"coin\":300,\"diamond\":5,\"normal_gift_box\":1}"}"""));
        Assert.That(Ask(guest, 2252), Does.StartWith("""{"0":1"""));
        Assert.That(Known(guest, maps).Select(static map => (map.play_count, map.finish_count, map.like_count, map.favos_count)), Is.EqualTo(Enumerable.Repeat((1, 1, 1, 1), 3)));
    }

    [GameTest]
    public void Who_fails_and_starts_over_is_paid_for_what_he_finishes_then()
    {
        var (guest, player) = place.Enter();
        var maps = Challenge(guest).dicMaps.Keys.ToArray();
        // The same run is reported three times. The first map pays its 30 coins in the first round
        // only, and the second pays 40 once it is finished: 5000, 5030, 5030, 5070.
        foreach (var (seconds, coins) in new[] { (0f, 5030), (0f, 5030), (40f, 5070) })
        {
            place.Pass(90);
            Assert.That((Report(guest, (maps[0], 30), (maps[1], seconds)), player.MainData!.coin), Is.EqualTo(("""{"0":0}""", coins)));
        }
        // Two failures and one finish of the same map make a single play, and the day's count is 2
        // for the two maps.
        var tried = Known(guest, maps[1]).Single();
        Assert.That((tried.play_count, tried.finish_count, player.MainData!.cmap_play_count_today), Is.EqualTo((1, 1, 2)));
    }

    [GameTest]
    [TestCase(8, 0)]
    [TestCase(25, 1)]
    public void Who_leaves_a_map_at_once_has_not_failed_there(int seconds, int plays)
    {
        const int Map = 1;
        var guest = place.Enter().Guest;
        Play(guest, CMapCommon.MapCode_IntToCode(Map));
        // Giving up after 8 seconds leaves the play count at 0, and after 25 seconds it is 1. The
        // report is accepted with 0 in both cases.
        place.Pass(seconds);
        Assert.That((Tell(guest, Map, passed: false), Known(guest, Map).Single().play_count), Is.EqualTo((0, plays)));
    }

    /// <summary>He has failed further on, and comes by its bell and its heart once more.</summary>
    [GameTest]
    public void Who_starts_over_may_still_like_a_map_that_has_been_counted()
    {
        const int Map = 1;
        var guest = place.Enter().Guest;
        // Counts is evaluated after the run, as tuple elements go from left to right. The second
        // report adds the like and the favourite but neither a play nor a finish.
        Assert.That((place.Run(guest, Map), Counts()), Is.EqualTo((0, (1, 1, 0, 0))));
        Assert.That((Report(guest, (Map, 20)), Counts()), Is.EqualTo(("""{"0":0}""", (1, 1, 1, 1))));

        (int, int, int, int) Counts() => Known(guest, Map).Select(static map => (map.play_count, map.finish_count, map.like_count, map.favos_count)).Single();
    }

    [GameTest]
    public void A_map_that_is_not_public_is_played_by_its_maker_and_his_friends()
    {
        var (ann, bob, eve) = (place.Enter(), place.Enter(), place.Enter().Guest);
        place.Place.Register.Do(() => place.Place.Register.StoreOf<FriendStore>().Join(ann.Player.Id, bob.Player.Id));
        var id = place.Build(ann);
        // The code is sent in small letters to show that its case doesn't matter.
        var code = CMapCommon.MapCode_IntToCode(id).ToLowerInvariant();
        // Eve is refused this map but can play "1", so the refusal concerns the map and not her.
        Assert.That(new[] { Play(ann.Guest, code), Play(bob.Guest, code), Play(eve, code), Play(eve, "A"), Play(eve, "1") }.Select(static answer => answer.err),
            Is.EqualTo(new[] { CMap_ErrorCode.Success, CMap_ErrorCode.Success, CMap_ErrorCode.NoMap, CMap_ErrorCode.NoMap, CMap_ErrorCode.Success }));
        Assert.That(place.Run(bob.Guest, id, favo: true), Is.Zero);
        // Eve gets no entry at all for the hidden map, not one with zeros, while Bob sees its
        // counts.
        Assert.That((Known(eve, id).Count(), Known(bob.Guest, id).Select(static map => (map.play_count, map.finish_count, map.favos_count)).Single()), Is.EqualTo((0, (1, 1, 1))));
    }

    /// <summary>He starts over where he has failed, and still has the old one.</summary>
    [GameTest]
    public void A_friend_who_has_failed_does_not_count_for_the_map_that_comes_of_it()
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        place.Place.Register.Do(() => place.Place.Register.StoreOf<FriendStore>().Join(ann.Player.Id, bob.Player.Id));
        var id = place.Build(ann);
        Assert.That((place.Run(bob.Guest, id, passed: false), Counts()), Is.EqualTo((0, (1, 0))));
        // New content makes it another map to the statistics: both counts go back to 0.
        Assert.That((Code(Ask(ann.Guest, 2207, id, MapOf(id, "SinglePlay\nE######X"))), Counts()), Is.EqualTo((0, (0, 0))));
        place.Pass(60);
        // Bob reports on the run he began before the change. It is accepted, and his finish brings
        // a play with it, since the earlier one went with the reset.
        Assert.That((Tell(bob.Guest, id), Counts()), Is.EqualTo((0, (1, 1))));

        (int, int) Counts() => (ann.Player.GetAllCmap_infoData()[id].play_count, ann.Player.GetAllCmap_infoData()[id].finish_count);
    }

    [GameTest]
    public void The_gift_of_the_day_is_for_maps_of_others()
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        var id = place.HandIn(ann);
        // Both runs succeed, so the difference in the next line comes only from who made the map.
        Assert.That((place.Run(ann.Guest, id), place.Run(bob.Guest, id)), Is.EqualTo((0, 0)));
        Assert.That((ann.Player.MainData!.cmap_play_count_today, bob.Player.MainData!.cmap_play_count_today), Is.EqualTo((0, 1)));
    }

    /// <summary>It may have been let in before anybody looked so closely.</summary>
    [GameTest]
    public void A_public_map_that_no_editor_has_written_is_given_to_nobody_and_spoils_no_run()
    {
        var (ann, bob) = (place.Enter(), place.Enter().Guest);
        var id = place.HandIn(ann);
        var store = place.Place.Get<MapDesk>().Maps.Store;
        place.Place.Register.Do(() =>
        {
            // The altered number is enough to make the content unlike what an editor writes, while
            // the map stays public.
            store.KeepContent(id, store.ContentOf(id).Replace("\"51\"", "\"051\""));
            foreach (var own in store.Own) // it is to be the only easy one
                store.Keep(new(0, new Cmap_infoDataClass { map_id = own, difficulty = 1, open_state = CMapCommon.MAP_STATE_REVIEW_PASSED_3 }));
        });
        Assert.That(Play(bob, CMapCommon.MapCode_IntToCode(id)).err, Is.EqualTo(CMap_ErrorCode.NoMap));
        var run = Challenge(bob);
        // All own maps now have difficulty 1 and the only easy map is unusable, so the run holds
        // one map and still reports success.
        Assert.That((run.err, run.dicMaps.Count), Is.EqualTo((CMap_ErrorCode.Success, 1)));
    }

    /// <summary>It is there, and yet there is nothing to be played alone: so he hears where one plays it.</summary>
    [GameTest]
    public void The_code_of_a_map_for_battles_is_known_and_starts_no_run()
    {
        var ann = place.Enter();
        place.Place.Register.Do(() => ann.Player.FindOrAdd<Player_extraDataClass>(0).cmap_build_pve_permission = true);
        var answer = Play(ann.Guest, CMapCommon.MapCode_IntToCode(place.Build(ann, "PVE\n###")));
        // Success doesn't mean that a run has begun: a caller must also look at dicMaps, which is
        // empty here.
        Assert.That((answer.err, answer.dicMaps.Count), Is.EqualTo((CMap_ErrorCode.Success, 0)));
    }
}
