/*
 * Tests the map ranks and the counts behind them. Maps come into the library either by Fill, which
 * stores finished records directly, or by HandIn, which goes through a builder's requests. Ranks
 * then asks for the lists as a player's game does, while Run and Tell report plays that change the
 * counts. MapPlace keeps the server and its clock, and a test has to call Pass between requests
 * that would otherwise come too fast.
 */
using Game.Data.Workshop;
using GameServer.Desks;
using static Tests.GameServer.MapPlace;

namespace Tests.GameServer;

public class MapRankTests
{
    /// <summary>
    /// Made at first use and then kept, so that Fill, Enter and Pass work on the same server and
    /// clock.
    /// </summary>
    MapPlace place => field ??= new();

    /// <summary>
    /// The answer holds the ranks as a text that is JSON itself, so it is parsed twice.
    /// </summary>
    static IReadOnlyDictionary<CMapRankType, List<CmapRankAndFavoData>> Ranks(Guest guest) =>
        JsonValue.Parse(Text(Ask(guest, 2275, true))).To<Dictionary<CMapRankType, List<CmapRankAndFavoData>>>();

    /// <summary>Puts public maps into the library, without anybody who builds them.</summary>
    void Fill(params Cmap_infoDataClass[] maps) => place.Place.Register.Do(() =>
    {
        // Numbers begin at 2000, which lets a test tell these maps from the game's own. The state
        // is raised to at least 3, so a map counts as public unless a test sets a higher one.
        foreach (var (i, map) in maps.Index())
        {
            (map.map_id, map.open_state) = (2000 + i, Math.Max(map.open_state, 3));
            place.Place.Get<MapDesk>().Maps.Store.Keep(new(1, map));
        }
    });

    [GameTest]
    public void The_ranks_show_what_is_new_good_and_played_and_what_is_recommended_first()
    {
        Fill(new() { review_score = 9, play_count = 1000, public_date = new(2026, 1, 1) }, new() { review_score = 5, play_count = 3000, public_date = new(2026, 2, 1) },
            new() { review_score = 6, featured = 1, public_date = new(2025, 1, 1) }, new() { review_score = 9, featured = -1, play_count = 5000, public_date = new(2026, 3, 1) },
            new() { review_score = 9, map_mode = 2, play_count = 5000, public_date = new(2026, 3, 1) }, new() { open_state = 4, review_score = 9, play_count = 2000, public_date = new(2026, 1, 2) },
            new() { like_count = 1, public_date = new(2024, 1, 1) }, new() { public_date = new(2023, 1, 1) });
        var guest = place.Enter().Guest;
        int[] First(CMapRankType type) => [.. Ranks(guest)[type].Select(static map => map.map_id).Where(static id => id >= 2000)];
        // 2002 is the recommended one and leads despite its age; the others go from new to old.
        // 2003 with featured -1 and 2004 with map_mode 2 are left out.
        Assert.That(First(CMapRankType.NewMap), Is.EqualTo(new[] { 2002, 2001, 2005, 2000, 2006, 2007 }));
        // Compares four only, as the last two maps have no plays and nothing here decides between
        // them.
        Assert.That(First(CMapRankType.MostPlayed)[..4], Is.EqualTo(new[] { 2002, 2001, 2005, 2000 }));
        Assert.That(First(CMapRankType.RandomHighScore)[0], Is.EqualTo(2002));
        // 2001 with a score of 5 is missing, while 2006 has no score and gets in by its like.
        Assert.That(First(CMapRankType.RandomHighScore), Is.EquivalentTo(new[] { 2000, 2002, 2005, 2006 }), "somebody likes one that nobody has judged");
    }

    [GameTest]
    public void Of_the_good_maps_those_come_first_that_somebody_likes_then_those_that_somebody_has_tried()
    {
        // Maps 0 to 3 are liked and played, 4 to 7 only played, 8 to 11 neither. Each group has
        // the scores 6 to 9, so sorting by score could not give the expected order.
        Fill([.. Enumerable.Range(0, 12).Select(static i => new Cmap_infoDataClass { review_score = 6 + i % 4, play_count = i < 8 ? 1 : 0, like_count = i < 4 ? 1 + i : 0 })]);
        var kinds = Ranks(place.Enter().Guest)[CMapRankType.RandomHighScore].Select(static map => (map.like_count > 0, map.play_count > 0)).ToArray();
        // True sorts above false and the first item of the pair weighs more, so descending order
        // is liked, then played, then the rest.
        Assert.That(kinds, Is.EqualTo(kinds.OrderByDescending(static kind => kind)).And.Length.GreaterThan(12), "with the game's own");
    }

    [GameTest]
    public void All_see_the_same_50_maps_for_a_minute_however_often_they_ask()
    {
        Fill([.. Enumerable.Range(0, 300).Select(static i => new Cmap_infoDataClass { review_score = i < 100 ? 6 : 8 })]);
        var guest = place.Enter().Guest;
        var first = Ids();
        // The first 100 maps have a score of 6 and the other 200 have 8. All 50 must therefore
        // have an id from 2100 on.
        Assert.That(first.Distinct().Count(static id => id >= 2100), Is.EqualTo(50), "of the 200 best");
        Assert.That(Ids(), Is.EqualTo(first));
        Application.Current.Frame(61);
        Assert.That(Ids(), Is.Not.EqualTo(first));

        int[] Ids() => [.. Ranks(guest)[CMapRankType.RandomHighScore].Select(static map => map.map_id)];
    }

    /// <summary>Both look again at once: the one who has just played there, and its maker.</summary>
    [GameTest]
    public void Who_opens_the_ranks_again_sees_what_has_happened_since()
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        // Asks before the map exists, so that a list kept from this moment would be noticed. Pass
        // moves the frame clock by one second whatever its argument, about four in this test, so a
        // list renewed each minute would still be old.
        Assert.That(Plays(bob.Guest, 0), Is.Null);
        var id = place.HandIn(ann);
        place.Pass(1);
        Assert.That(Plays(ann.Guest, id), Is.Zero, "it is public now");
        place.Run(bob.Guest, id);
        place.Pass(1);
        Assert.That((Plays(bob.Guest, id), Plays(ann.Guest, id)), Is.EqualTo((1, 1)));

        static int? Plays(Guest guest, int id) => Ranks(guest)[CMapRankType.NewMap].Find(map => map.map_id == id)?.play_count;
    }

    [GameTest]
    public void One_finish_in_three_plays_is_a_pass_rate_of_33_and_ten_plays_say_how_hard_a_map_is()
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        var id = place.HandIn(ann);
        // Two fail and one passes, so the whole-number division 100 * 1 / 3 gives 33.
        foreach (var passed in new[] { false, true, false })
            Assert.That((place.Run(bob.Guest, id, passed), place.Run(ann.Guest, id)), Is.EqualTo((0, 0)), "what she makes of her own map does not count");
        var shown = Ranks(bob.Guest)[CMapRankType.NewMap].Single(map => map.map_id == id);
        Assert.That((shown.play_count, shown.finish_count, 100 * shown.finish_count / shown.play_count, shown.owner_name), Is.EqualTo((3, 1, 33, ann.Player.MainData!.nickname)));
        // Seven more plays make ten, and only the first of them passes: 2 finishes, 8 failures.
        // Before each of them the difficulty must still be 0.
        for (var i = 3; i < 10; i++)
        {
            Assert.That(ann.Player.GetAllCmap_infoData()[id].difficulty, Is.Zero);
            place.Run(bob.Guest, id, passed: i == 3);
        }
        Assert.That(ann.Player.GetAllCmap_infoData()[id].difficulty, Is.EqualTo(4), "eight of ten have failed");
        place.Pass(60);
        // No new Play comes first, so both reports belong to the last run. The first is taken
        // after the 60 seconds; the second comes at the same moment, yet claims another 30
        // seconds, and gets 10.
        Assert.That((Tell(bob.Guest, id, passed: false), Tell(bob.Guest, id)), Is.EqualTo((0, 10)), "he may start over, and that is still one play");
        Assert.That(Tell(place.Enter().Guest, id), Is.EqualTo(10), "without a run there is nothing to tell");
        Assert.That(ann.Player.GetAllCmap_infoData()[id].play_count, Is.EqualTo(10));
    }

    [GameTest]
    public void Twenty_favourites_are_enough_and_one_that_is_taken_away_is_gone_at_once()
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        var id = place.HandIn(ann);
        for (var i = 1; i <= 20; i++)
            bob.Player.FindOrAdd<Cmap_favosDataClass>(i);
        // The run itself is accepted, but the list is full at 20, so the favourite is not added.
        place.Run(bob.Guest, id, favo: true);
        Assert.That((bob.Player.GetAllCmap_favosData().Count, bob.Player.IfCmap_favosContainsData(id)), Is.EqualTo((20, false)));
        place.Pass(1);
        Assert.That((Code(Ask(bob.Guest, 2272, 7)), bob.Player.GetAllCmap_favosData().Count), Is.EqualTo((0, 19)));
        Assert.That(bob.Guest.Pushes, Has.Some.StartsWith("53 "), "he sees it before the answer");
        Assert.That(Code(Ask(bob.Guest, 2272, 7)), Is.Not.Zero);
        place.Run(bob.Guest, id, favo: true);
        // A count of 1 also shows that the favourite refused earlier was not counted.
        Assert.That((bob.Player.IfCmap_favosContainsData(id), ann.Player.GetAllCmap_infoData()[id].favos_count), Is.EqualTo((true, 1)));
    }

    /// <summary>His game compares what it has with what the server says, and asks him if both have changed.</summary>
    [GameTest]
    public void On_another_machine_a_builder_hears_which_map_is_the_newest_and_gets_it()
    {
        var ann = place.Enter();
        var account = new JsonValue { ["id"] = ann.Player.Id, ["ppw"] = ann.Player.GetString("ppw") };
        var id = place.Build(ann);
        var newer = MapOf(id, "SinglePlay\nE######X");
        place.Pass(1);
        Ask(ann.Guest, 2207, id, (JsonValue)newer);
        using var other = place.Place.Enter();
        var known = Guest.Part(other.LogIn(account), "cmap_info")[$"{id}"]!;
        // Build saved version 1 and the second save made version 2. The hash is taken from the
        // exact text sent, so the server has to keep that text unchanged.
        Assert.That((known["map_hash"]!.ToString(), known["map_version"]!.Content), Is.EqualTo((STool.GetMD5(newer), 2)));
        Assert.That(Text(Ask(other, 2205, id), 2), Is.EqualTo(newer));
        // The login on the other machine has logged this one out, so its older drawing cannot
        // replace the newer one.
        Assert.That(Code(ann.Guest.Ask(2207, new JsonValue { ["0"] = id, ["1"] = MapOf(id) }.ToJson())), Is.Not.Zero, "he has left this one");
    }
}
