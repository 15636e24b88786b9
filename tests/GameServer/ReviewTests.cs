/*
 * Follows a player's map from being handed in, through the verdicts of reviewers, to being public,
 * refused, locked or taken back. MapPlace supplies the server, the players and the steps: HandIn
 * builds and submits a map, Judge lets a reviewer fetch one and score it, and Pass moves the
 * clock. How many reviewers there are decides how many verdicts a map waits for, so tests create
 * them before handing in. In open_state, 0 is a map its builder can work on, 1 one under review, 2
 * refused, 3 public and 4 locked.
 */
using Game.Data.Workshop;
using GameServer.Desks;
using static Tests.GameServer.MapPlace;
using Player = GameServer.Player;

namespace Tests.GameServer;

public class ReviewTests
{
    /// <summary>
    /// Scores from 10 to 17 are grounds for a refusal; the lower ones used here, 5, 7 and 9, speak
    /// for a map.
    /// </summary>
    const int Nonsense = 10, TooHard = 17;

    /// <summary>
    /// Made at its first use and then kept, so the helpers and the test itself work on one server.
    /// </summary>
    MapPlace place => field ??= new();

    (Guest Guest, Player Player)[] Reviewers(int count) => [.. Enumerable.Range(0, count).Select(_ => place.Enter(weight: 1))];

    [GameTest]
    public void Who_is_alone_finds_his_map_public_at_once_and_others_come_by_its_code()
    {
        var ann = place.Enter();
        var id = place.HandIn(ann);
        var map = ann.Player.GetAllCmap_infoData()[id];
        // Handing in takes two payments from the 5000 coins: one for the upload and one for the
        // review.
        var paid = CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false) + Price.OfMaps.cost_request_review;
        // Without reviewers there is nobody to wait for, so the state goes straight to 3.
        Assert.That((map.open_state, map.public_date.Date, ann.Player.MainData!.coin), Is.EqualTo((3, new DateTime(2026, 12, 25), 5000 - paid)));
        var code = CMapCommon.MapCode_IntToCode(id);
        Assert.That((Play(ann.Guest, code).err, Play(place.Enter().Guest, code).dicMaps.Keys), Is.EqualTo((CMap_ErrorCode.Success, new[] { id })).UsingPropertiesComparer());
    }

    [GameTest]
    public void Only_a_map_without_faults_gets_in_and_only_who_pays()
    {
        var ann = place.Enter();
        string HandIn(int id)
        {
            place.Pass(1);
            return Ask(ann.Guest, 2208, id, 0);
        }
        (string Drawing, int Fault)[] faults =
        [
            ("SinglePlay\nE####", 1), ("SinglePlay\n#E##X", 1),
            ("SinglePlay; k = billboard: fuck you\nEk###X", 50), ($"SinglePlay; k = billboard: {new string('a', 101)}\nEk###X", 51),
        ];
        foreach (var (drawing, fault) in faults)
        {
            // Code 50 says that the map has faults, and argument 3 lists them as JSON text; each
            // drawing must yield exactly the one expected.
            var answer = HandIn(place.Build(ann, drawing));
            Assert.That((Code(answer), JsonValue.Parse(Text(answer, 3)).To<CheckMapResult>().errs), Is.EqualTo((50, new[] { (CMapCheckErr)fault })).UsingPropertiesComparer());
        }
        var good = place.Build(ann);
        // One coin short of the fee, which gives 33 below; the other two ids are no maps of hers
        // and give 2.
        var coins = ann.Player.MainData!.coin = Price.OfMaps.cost_request_review - 1;
        Assert.That((Code(HandIn(good)), Code(HandIn(good + 1)), Code(HandIn(7))), Is.EqualTo((33, 2, 2)));
        place.Pass(1);
        // This request makes the next map, still empty, so the same id now gives 15 instead of 2.
        Ask(ann.Guest, 2200, 0);
        Assert.That(Code(HandIn(good + 1)), Is.EqualTo(15), "there is nothing yet");
        // Four faulty maps, the good one and the empty one make six, and none has left state 0.
        Assert.That(ann.Player.GetAllCmap_infoData().Values.Select(static map => map.open_state), Is.EqualTo(new int[6]));
        Assert.That(ann.Player.MainData.coin, Is.EqualTo(coins));
    }

    /// <summary>He has written without a line to the server, which takes such blanks away.</summary>
    [GameTest]
    public void Blanks_on_a_billboard_keep_no_map_out([Values("Mind the gap ", " ")] string words) =>
        place.HandIn(place.Enter(), MapOf(0, "SinglePlay; k = billboard: words\nEk###X").Replace("words", words));

    /// <summary>
    /// The majority decides, and only its scores count. 7, 17, 7, 17, 7 is three to two for the
    /// map, with the score 7. 10, 17, 9, 17, 9 is three to two against it, and 17 is the ground
    /// named most often. 9, 9, 7, 5, 9 add up to 39, and 39 / 5 = 7.8 is rounded to 8.
    /// </summary>
    [GameTest]
    [TestCase(new[] { 7, TooHard, 7, TooHard, 7 }, 3, 7)]
    [TestCase(new[] { TooHard, 7, TooHard, 7, TooHard }, 2, TooHard)]
    [TestCase(new[] { Nonsense, TooHard, 9, TooHard, 9 }, 2, TooHard)]
    [TestCase(new[] { 9, 9, 7, 5, 9 }, 3, 8)]
    public void Five_reviewers_decide(int[] scores, int state, int score)
    {
        var (ann, reviewers) = (place.Enter(), Reviewers(5));
        var id = place.HandIn(ann);
        var map = ann.Player.GetAllCmap_infoData()[id];
        foreach (var (i, reviewer) in reviewers.Index())
        {
            // The map is still under review before each verdict, the fifth included, so none of
            // the first four has settled it.
            Assert.That((map.open_state, Ask(reviewer.Guest, 2230)), Is.EqualTo((1, """{"0":true,"1":1}""")));
            Assert.That(place.Judge(reviewer.Guest, scores[i], difficulty: i, note: $"{scores[i]} by {i}"), Is.Zero);
            Assert.That(Ask(reviewer.Guest, 2230), Is.EqualTo("""{"0":false,"1":0}"""));
        }
        Assert.That((map.open_state, map.review_score, map.difficulty), Is.EqualTo((state, score, 2)));
        // The builder of a refused map reads the note of the first reviewer who gave the deciding
        // score, for instance "17 by 1" in the third case. For a public map the index may be -1,
        // but then it is not used.
        var first = Array.IndexOf(scores, score);
        Assert.That(Text(Ask(ann.Guest, 2235, id)), Is.EqualTo(state == 2 ? $"{score} by {first}" : ""));
        Assert.That(Text(Ask(reviewers[0].Guest, 2235, id)), Is.Empty, "that is for its builder");
    }

    /// <summary>
    /// Emoji go, with the blanks they leave at the ends. A bad word becomes one asterisk for each
    /// letter, eight here, and the blanks between the words are lost with it.
    /// </summary>
    [GameTest]
    [TestCase("Too hard for me \U0001F605", "Too hard for me"), TestCase("\U0001F468\u200D\U0001F469 fell off", "fell off"), TestCase("what a shithead", "whata********")]
    public void The_builder_reads_what_a_reviewer_has_written_but_for_what_nobody_may_write(string note, string read)
    {
        // With a single reviewer his verdict settles the map at once, so the note can be read
        // straight away.
        var (ann, reviewers) = (place.Enter(), Reviewers(1));
        var id = place.HandIn(ann);
        place.Judge(reviewers[0].Guest, TooHard, note: note);
        Assert.That(Text(Ask(ann.Guest, 2235, id)), Is.EqualTo(read));
    }

    [GameTest]
    public void If_nobody_reviews_a_map_it_is_public_after_20_hours()
    {
        // The five are there only to keep the map waiting; none of them ever judges.
        var (ann, _) = (place.Enter(), Reviewers(5));
        var id = place.HandIn(ann);
        var account = new JsonValue { ["id"] = ann.Player.Id, ["ppw"] = ann.Player.GetString("ppw") };
        // The steps add up: 19.9 hours are not enough, and 0.2 more make 20.1.
        foreach (var (hours, state) in new[] { (19.9, 1), (0.2, 3) })
        {
            place.Pass(hours * 3600);
            // The server restarts after each step, so the waiting time has to outlive it. The
            // state is then read from the answer to a new login, not from the old player object.
            place.Place.Restart();
            Frames(1);
            using var again = place.Place.Enter();
            Assert.That(Guest.Part(again.LogIn(account), "cmap_info")[$"{id}"]!["open_state"]!.Content, Is.EqualTo(state));
        }
    }

    [GameTest]
    public void As_many_decide_as_there_are_and_nobody_about_his_own()
    {
        var reviewers = Reviewers(3);
        var (ann, bob, cleo) = (reviewers[0], reviewers[1], reviewers[2]);
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        // She is a reviewer herself, but is told that nothing waits for her, and gets -1 in place
        // of a review number.
        Assert.That((Ask(ann.Guest, 2230), Ask(ann.Guest, 2231)), Is.EqualTo(("""{"0":false,"1":0}""", """{"0":-1,"1":"{}"}""")));
        place.Judge(bob.Guest, 9);
        // Two of the three may judge this map, so one verdict is not enough; the second makes it
        // (9 + 5) / 2 = 7.
        Assert.That(map.open_state, Is.EqualTo(1));
        place.Judge(cleo.Guest, 5);
        Assert.That((map.open_state, map.review_score), Is.EqualTo((3, 7)));
    }

    /// <summary>Those who review every day would otherwise keep all others waiting for somebody who never comes.</summary>
    [GameTest]
    public void Who_has_not_been_there_for_a_week_is_not_waited_for()
    {
        Reviewers(4);
        // The four drop out of the count after seven days, which leaves only Bob, whose one
        // verdict then settles the map.
        place.Pass(7 * 24 * 3600);
        var (ann, bob) = (place.Enter(), place.Enter(weight: 1));
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        place.Judge(bob.Guest, 9);
        Assert.That(map.open_state, Is.EqualTo(3));
    }

    [GameTest]
    public void A_verdict_counts_once_and_only_from_who_was_asked()
    {
        var (ann, dan, reviewers) = (place.Enter(), place.Enter(), Reviewers(5));
        var (bob, cleo) = (reviewers[0], reviewers[1]);
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        place.Pass(1);
        // Asking for a map ties this review number to Bob: from others it is refused, and so is
        // another number from him.
        var review = Code(Ask(bob.Guest, 2231));
        Assert.That((Judge(cleo.Guest, review, 9), Judge(dan.Guest, review, 9), Judge(bob.Guest, review + 1, 9)), Is.EqualTo((-1, -1, -1)), "nobody has asked them");
        (int Score, int Difficulty, string Note)[] impossible = [(8, 0, ""), (0, 0, ""), (18, 0, ""), (9, 5, ""), (9, -1, ""), (9, 0, new string('a', 51))];
        // A score of 8, 0 or 18, a difficulty outside 0 to 4 and a note of 51 characters are
        // refused. That does not use up the review, as the same number is accepted below.
        foreach (var (score, difficulty, note) in impossible)
        {
            place.Pass(1);
            Assert.That(Judge(bob.Guest, review, score, difficulty, note), Is.EqualTo(-1), $"{score} {difficulty} {note}");
        }
        place.Pass(1);
        // The same verdict is accepted four times but counted once, or else it would settle the
        // map and pay him again and again.
        for (var i = 0; i < 4; i++)
            Assert.That(Judge(bob.Guest, review, TooHard), Is.Zero, "his game asks again, if the answer is late");
        Assert.That((map.open_state, bob.Player.GetExtraData!.cmap_review_count, bob.Player.MainData!.cmap_play_count_today), Is.EqualTo((1, 1, 1)), "and it is worth a finished map");

        place.Pass(1);
        // Cleo has to fetch the map before Ann takes it back with action 1, so that her verdict
        // arrives for a review that has ended.
        var late = Code(Ask(cleo.Guest, 2231));
        Assert.That(Code(Ask(ann.Guest, 2208, map.map_id, 1)), Is.Zero);
        Assert.That((Judge(cleo.Guest, late, 9), cleo.Player.GetExtraData!.cmap_review_count, map.open_state), Is.EqualTo((0, 1, 0)), "his work is done, but it changes nothing");
    }

    [GameTest]
    public void The_fee_comes_back_as_long_as_nobody_has_looked_and_building_on_has_its_price()
    {
        var (ann, reviewers) = (place.Enter(), Reviewers(5));
        var id = place.HandIn(ann);
        var map = ann.Player.GetAllCmap_infoData()[id];
        var (review, back, mend) = (Price.OfMaps.cost_request_review, Price.OfMaps.cost_cancel_review, Price.OfMaps.cost_modify_after_reject);
        // Holds what Ann should own; the checks below lower it as they go, so their order matters.
        var coins = 5000 - CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false);
        // She gets the review fee back and loses only the price of cancelling.
        Assert.That((Do(1), map.open_state, ann.Player.MainData!.coin), Is.EqualTo((0, 0, coins -= back)));
        // Once the map is back at 0, only action 0 works, which hands it in again.
        Assert.That((Do(1), Do(2), Do(3), Do(77), Do(0)), Is.EqualTo((1, 1, 1, 1, 0)));
        place.Judge(reviewers[0].Guest, TooHard);
        // One reviewer has judged by now, so the review fee is lost as well as the price of
        // cancelling.
        Assert.That((Do(1), ann.Player.MainData.coin, Do(0)), Is.EqualTo((0, coins -= review + back, 0)));
        foreach (var reviewer in reviewers)
            place.Judge(reviewer.Guest, TooHard);
        // A refused map can't be handed in directly: action 0 gives 1 until action 2 has been paid
        // for and has set the state to 0.
        Assert.That((map.open_state, Do(0), Do(2), map.open_state, ann.Player.MainData.coin),
            Is.EqualTo((2, 1, 0, 0, coins - review - mend)), "who has spoken about the last one may speak again");
        Assert.That(map.review_score, Is.EqualTo(TooHard), "he still reads what was wrong");

        // Action 0 hands the map in, 1 takes it back from review, 2 builds on after a refusal and
        // 3 builds on a public map. The result is the code of the answer, 0 if it was done.
        int Do(int action)
        {
            place.Pass(1);
            return Code(Ask(ann.Guest, 2208, id, action));
        }
    }

    /// <summary>
    /// The weight 10 marks who looks after all maps: with 9 the corridor is still refused with 11.
    /// The PVP map needs no weight, the PVE map is refused like the corridor.
    /// </summary>
    [TestCase(Corridor, 0, 11), TestCase(Corridor, 9, 11), TestCase(Corridor, 10, 0)]
    [TestCase("PVE; a = start_a1; b = start_a2; c = start_a3; 1 = E1\n#####  abc.1", 0, 11)]
    [TestCase("PVP; a = start_a1; b = start_a2; c = start_a3; d = start_b1; e = start_b2; f = start_b3\n#########  abc...def", 0, 0)]
    [GameTest]
    public void Only_a_public_arena_can_be_built_on_except_by_who_looks_after_all_maps(string drawing, int weight, int answer)
    {
        var ann = place.Enter();
        place.Place.Register.Do(() =>
        {
            var extra = place.Place.Register.With(ann.Player.Id)!.FindOrAdd<Player_extraDataClass>(0);
            (extra.cmap_review_weight, extra.cmap_build_pve_permission, extra.cmap_build_pvp_permission) = (weight, true, true);
        });
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann, drawing)];
        // Handing in has cost something, so the coins are set back to 5000; a difference
        // afterwards can only come from action 3.
        ann.Player.MainData!.coin = 5000;
        place.Pass(1);
        Assert.That(Code(Ask(ann.Guest, 2208, map.map_id, 3)), Is.EqualTo(answer));
        Assert.That((map.open_state, ann.Player.MainData.coin == 5000), Is.EqualTo(answer == 0 ? (0, false) : (3, true)));
    }

    /// <summary>His game may say that he was through in no time at all: then he does not know them.</summary>
    [GameTest]
    [TestCase(30, 1), TestCase(0.01f, 0)]
    public void Who_knows_ten_maps_of_others_may_review(float seconds, int weight)
    {
        var (ann, bob) = (place.Enter(), place.Enter());
        for (var i = 0; i < 10; i++)
        {
            // At the last check she has run nine maps of her own and nine of Bob's and still may
            // not review, so her own do not count towards the ten.
            Assert.That(ann.Player.HasReviewPermission, Is.False, $"{i} maps");
            // Both pay to hand in a map in each round and would run out of coins without this.
            ann.Player.MainData!.coin = 5000;
            bob.Player.MainData!.coin = 5000;
            var own = place.HandIn(ann);
            foreach (var id in new[] { own, place.HandIn(bob) })
                Assert.That(place.Run(ann.Guest, id, seconds: seconds), Is.Zero);
        }
        Assert.That(ann.Player.GetExtraData?.cmap_review_weight ?? 0, Is.EqualTo(weight));
    }

    [GameTest]
    public void The_word_of_who_looks_after_all_maps_decides_alone()
    {
        var (ann, bob, reviewers) = (place.Enter(), place.Enter(), Reviewers(5));
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        place.Pass(1);
        Assert.That(Text(Ask(bob.Guest, 2280, "lock 1 ")), Does.StartWith("Only who"));
        Assert.That(place.Place.Get<TerminalDesk>().Do($"admin {bob.Player.Id}"), Is.EqualTo("The player has got it."));
        foreach (var reviewer in reviewers.Take(4))
            place.Judge(reviewer.Guest, 9);
        // Four have voted 9, yet his one 10 refuses the map, and its score is his alone.
        place.Judge(bob.Guest, Nonsense);
        Assert.That((map.open_state, map.review_score), Is.EqualTo((2, Nonsense)));

        var other = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        // None of the five reviewers has seen this map; his verdict is enough to make it public,
        // which the first order below relies on.
        place.Judge(bob.Guest, 9);
        var code = CMapCommon.MapCode_IntToCode(other.map_id);
        (string Order, string Answer, int State, int Featured)[] orders =
        [
            ($"feature {code} 1", "recommended now", 3, 1), ($"unlock {code}", "can't be", 3, 1), ($"lock {code}", "is locked now", 4, 1),
            ($"UNLOCK  {code.ToLowerInvariant()} ", "no longer locked", 3, 1),
            ($"refuse {code} 9", "from 10 to 17", 3, 1), ($"refuse {code}", "from 10 to 17", 3, 1), ("lock A0", "no map A0", 3, 1), ("sing a song", "no map a", 3, 1),
            ($"feature {code} -1", "in no list", 3, -1), ("lock 1", "can't be", 3, -1), ($"refuse {code} 15", "is refused now", 2, -1), ($"refuse {code} 15", "is not public", 2, -1),
        ];
        // The orders act on the same map one after the other, and each row gives the state it
        // leaves behind, so rows can't be moved: unlock fails before the lock and works after it,
        // and the second refusal finds a map that is no longer public. Case and extra blanks do
        // not matter.
        foreach (var (order, answer, state, featured) in orders)
        {
            place.Pass(1);
            Assert.That(Text(Ask(bob.Guest, 2280, order)), Does.Contain(answer), order);
            Assert.That((other.open_state, other.featured), Is.EqualTo((state, featured)), order);
        }
        Assert.That(other.review_score, Is.EqualTo(15));
    }

    [GameTest]
    public void Whoever_comes_to_look_after_all_maps_may_refuse_one_that_he_has_praised()
    {
        var (ann, bob) = (place.Enter(), Reviewers(5)[0]);
        var map = ann.Player.GetAllCmap_infoData()[place.HandIn(ann)];
        // One of five verdicts leaves the map under review. He gets his new rank only afterwards,
        // so his earlier praise must not stand in the way of the order.
        place.Judge(bob.Guest, 9);
        Assert.That(map.open_state, Is.EqualTo(1));
        place.Place.Get<TerminalDesk>().Do($"admin {bob.Player.Id}");
        place.Pass(1);
        Ask(bob.Guest, 2280, $"refuse {CMapCommon.MapCode_IntToCode(map.map_id)} 15");
        // The order works on a map still under review too, without waiting for the other four, and
        // its score replaces his 9.
        Assert.That((map.open_state, map.review_score), Is.EqualTo((2, 15)));
    }
}
