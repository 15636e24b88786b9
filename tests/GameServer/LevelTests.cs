/*
 * Plays campaign levels against a real Place through a Guest, and checks which can be entered,
 * which victories count and what they pay. The server judges a victory by the time that has
 * passed, so most tests set Time.Date from the fixture's clock, move it on with Pass, claim a
 * victory with Win and read the gains from Watch. Play asks to be let in, which also starts the
 * time anew. Where a test needs a later stage, it writes the player's level signs directly instead
 * of playing up to it.
 */
using Game.Account;
using Game.Net;

namespace Tests.GameServer;

public class LevelTests
{
    /// <summary>
    /// The signs are characters used as numbers, so Passed goes out as 50. The same characters
    /// stand in texts such as e1_levels, one for each level: "21000" is a first level won, a second
    /// one open and three closed.
    /// </summary>
    const int E1 = 1, Passed = '2', WithCube = '3';

    /// <summary>
    /// Only Pass moves this clock, and only forwards, so no test depends on the real time.
    /// </summary>
    DateTimeOffset clock = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);

    /// <summary>What the server says to a wish, and to a victory.</summary>
    static string Play(Guest guest, int chapter, int level) => guest.Ask(1410, $$"""{"0":{{chapter}},"1":{{level}}}""");
    /// <summary>
    /// A victory can be claimed without a Play before it; the server then counts from an earlier
    /// moment.
    /// </summary>
    static string Win(Guest guest, int chapter, int level, int sign) => guest.Ask(1420, $$"""{"0":{{chapter}},"1":{{level}},"2":{{sign}}}""");

    /// <summary>Lets so many seconds pass. The server hears nobody who asks too often in one of them.</summary>
    void Pass(double seconds)
    {
        // The frames run first and the date is set after them, so that the test's clock has the
        // last word.
        Frames(60);
        Time.Date = clock = clock.AddSeconds(seconds);
    }

    /// <summary>
    /// The answers are codes: 0 lets him in, 10 is a level not yet open, 20 a level outside 0 to 4,
    /// and 11 a chapter that a new player has not reached.
    /// </summary>
    [GameTest]
    public void Only_open_levels_can_be_entered()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        Assert.That(new[] { Play(guest, E1, 0), Play(guest, E1, 1), Play(guest, E1, 5), Play(guest, E1, -1), Play(guest, 2, 0) },
            Is.EqualTo(new[] { """{"0":0}""", """{"0":10}""", """{"0":20}""", """{"0":20}""", """{"0":11}""" }));
    }

    [GameTest]
    public void Levels_open_one_after_the_other()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        Assert.That(Win(guest, E1, 1, Passed), Does.StartWith("""{"0":10,"""));
        // A refused claim brings no news either: nothing came before its answer.
        Assert.That(guest.Pushes, Is.Empty);
        // Twenty seconds are just enough for a victory to count; nineteen are not.
        Pass(20);
        Assert.That(Win(guest, E1, 0, Passed), Does.StartWith("""{"0":0,"""));
        Assert.That(Play(guest, E1, 1), Is.EqualTo("""{"0":0}"""));
    }

    /// <summary>What a player has gained since the last look.</summary>
    static Func<string> Watch(PlayerDataClass player)
    {
        // The gains are written in this order, so "400 10 5 3 0 0" is 400 coins, 10 exp, 5
        // diamonds and 3 components.
        string[] kinds = ["coin", "exp", "diamond", "common_components", "cube", "point"];
        var before = kinds.Select(player.GetInt).ToArray();
        // Each call moves the starting point, so gains are counted once. It stays bound to this
        // one record: after a new login a new Watch is needed.
        return () =>
        {
            var now = kinds.Select(player.GetInt).ToArray();
            var gains = string.Join(' ', now.Zip(before, static (now, before) => now - before));
            before = now;
            return gains;
        };
    }

    [GameTest]
    public void A_victory_pays_most_the_first_time_its_cube_once_and_then_for_the_time_it_took()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!;
        var gains = Watch(player);
        (int Seconds, int Sign, string Gains)[] victories =
        [
            (19, Passed, "0 0 0 0 0 0"), (1, Passed, "400 10 5 3 0 0"), (19, Passed, "0 0 0 0 0 0"), (2, Passed, "21 1 5 3 0 0"), (90, WithCube, "90 4 5 3 1 0"),
            (5, WithCube, "0 0 0 0 0 0"), (900, WithCube, "200 10 5 3 0 0"), (900, '9', "0 0 0 0 0 0"),
        ];
        // The rows build on each other. A refused claim does not restart the time: 19 s and 1 s
        // make the 20 that the first victory needs, and 19 and 2 pay 21 coins. After 905 s the
        // coins stop at 200, the cube is not paid again, and an unknown sign brings nothing.
        foreach (var (seconds, sign, expected) in victories)
        {
            Pass(seconds);
            Win(guest, E1, 0, sign);
            Assert.That(gains(), Is.EqualTo(expected), $"after {seconds} s");
        }
        // The cube's sign has replaced the plain victory, and the second level is open.
        Assert.That(player.e1_levels, Is.EqualTo("31000"));
    }

    [GameTest]
    public void Whoever_only_claims_victories_gets_no_more_than_the_time_since_he_was_let_in()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        var player = place.Register.Online[(int)account["id"]!.Content!].MainData!;
        var gains = Watch(player);
        // Reads gains when it is called, so it follows the new Watch that is assigned after the
        // login below.
        void AssertVictory(int level, string expected, string why)
        {
            Win(guest, E1, level, Passed);
            Assert.That(gains(), Is.EqualTo(expected), why);
        }
        Pass(3600);
        AssertVictory(0, "400 10 5 3 0 0", "his first lesson");
        // Frames alone keep him below the limit on messages while the clock stands still, so no
        // claim here has any time behind it.
        for (var level = 1; level < 5; level++, Frames(60))
            AssertVictory(level, "0 0 0 0 0 0", "all at once");
        Assert.That((player.e1_levels, player.e2_levels), Is.EqualTo(("21000", "00000")));
        Pass(3600);
        // Being let in starts the time anew: the hour before no longer counts, and 19 s are too
        // few.
        Play(guest, E1, 1);
        Pass(19);
        AssertVictory(1, "0 0 0 0 0 0", "he has just been let in");
        Pass(30);
        // 19 and 30 s since he was let in make 49 coins, though he claims another level than the
        // one he entered.
        AssertVictory(0, "49 2 5 3 0 0", "he has had an hour, but not in there");

        Play(guest, E1, 1);
        Pass(5);
        // Send does not wait for an answer, as Ask would.
        guest.Send(2); // his line breaks, he wins, and tells of it as soon as he is back
        Pass(200);
        guest.LogIn(account);
        // Looked up again after the login, so that the gains are read from the record that is
        // online now.
        player = place.Register.Online[(int)account["id"]!.Content!].MainData!;
        gains = Watch(player);
        // The entry outlives the broken line: 205 s have passed since then, and the level pays as
        // a first victory. The second claim has no time left.
        AssertVictory(1, "400 10 5 3 0 0", "a late report");
        AssertVictory(1, "0 0 0 0 0 0", "and once more");
    }

    [GameTest]
    public void Levels_won_before_are_paid_thirty_times_a_day()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!;
        // The level counts as won from the start, so the 400 coins of a first victory stay out of
        // the sum.
        player.e1_levels = "21000";
        var before = player.coin;
        for (var i = 0; i < 40; i++)
        {
            // Five minutes are more than the 200 coins that a repeat can pay, so each paid victory
            // brings exactly 200.
            Pass(300);
            Win(guest, E1, 0, Passed);
        }
        Assert.That(player.coin - before, Is.EqualTo(30 * 200));
        Pass(24 * 3600);
        Win(guest, E1, 0, Passed);
        Assert.That(player.coin - before, Is.EqualTo(31 * 200), "a new day");
    }

    [GameTest]
    public void The_first_ten_victories_of_a_day_bring_diamonds_and_parts()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!;
        guest.Ask(40);
        var gains = Watch(player);
        void WinOften()
        {
            // Two more than the ten that bring diamonds and parts; those two still pay coins and
            // exp.
            for (var i = 0; i < 12; i++)
            {
                Pass(60);
                Win(guest, E1, 0, Passed);
            }
        }
        WinOften();
        // 400 for the first victory and 11 times 60 make 1060 coins; ten times 5 and 3 make 50
        // diamonds and 30 parts.
        Assert.That(gains(), Is.EqualTo("1060 43 50 30 0 0"));
        Pass(24 * 3600);
        guest.Ask(40);
        WinOften();
        // The first victory now pays the 200 of a repeat after a long time: 200 and 660 make 860.
        Assert.That(gains(), Is.EqualTo("860 43 50 30 0 0"), "a new day");
    }

    [GameTest]
    [TestCase(E1, false, TestName = "The last level of a chapter brings the next tank")]
    [TestCase(2, true, TestName = "Who has bought that tank before gets its price")]
    public void The_end_of_a_chapter(int chapter, bool isBought)
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        // E2 is the tank of the chapter played, E3 the prize at its end, which he thus has
        // already.
        if (isBought)
            foreach (var tank in (string[])["E2", "E3"])
                player.Give(S.tank, tank);
        // Four levels are won and the last is open, so one victory ends the chapter.
        player.Set($"e{chapter}_levels", "22221");
        var back = isBought ? Price.Of(TankType.E3) : 0;
        var gains = Watch(player.MainData!);
        Pass(60);
        // The document travels as text inside another, so its quotes arrive with backslashes
        // before them.
        Assert.That(Win(guest, chapter, 4, Passed), Does.Contain(isBought ? $"""priceBack\":{back}""" : """unlockTank\":true,\"tankType\":2"""));
        // Either way he ends up with the tank, the next chapter's first level opens and 10 points
        // are paid; the price of a bought tank comes on top of the 400 coins.
        Assert.That((player.IfHasTank((TankType)(chapter + 1)), player.GetString($"e{chapter + 1}_levels"), gains()),
            Is.EqualTo((true, "10000", $"{400 + back} 10 5 3 0 10")));
        Pass(3600);
        Assert.That(Win(guest, chapter, 4, Passed), Does.Contain("""unlockTank\":false"""), "he has it already");
        // A repeat brings neither tank, price nor points.
        Assert.That(gains(), Is.EqualTo("200 10 5 3 0 0"));
    }

    /// <summary>
    /// Chapter 8 has none after it to open, yet its last level still gives the tank that
    /// Campaign.PrizeOf names. LastLevel provides the scene of that level.
    /// </summary>
    [GameTest]
    public void After_the_last_chapter_comes_a_tank_all_the_same()
    {
        Time.Date = clock;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        player.Give(S.tank, "E8");
        player.MainData!.e8_levels = "22221";
        Pass(60);
        Assert.That(Win(guest, 8, 4, Passed), Does.Contain("""unlockTank\":true,\"tankType\":9"""));
        Assert.That((player.IfHasTank(Campaign.PrizeOf(TankType.E8)), player.MainData.e8_levels), Is.EqualTo((true, "22222")));
    }

    [GameTest]
    public void Nobody_wins_a_level_that_is_still_to_be_built()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        player.Give(S.tank, "E5");
        // He has the tank and the first level is marked open, so neither of these explains the
        // refusal.
        player.MainData!.e5_levels = "10000";
        Assert.That(Win(guest, 5, 0, Passed), Does.StartWith("""{"0":10,"""));
    }

    [GameTest]
    public void The_game_understands_what_a_victory_brings()
    {
        // No value here is the default of its type, so a field lost on the way to JSON and back
        // would show.
        var reward = new FinishLevelCallBack(50, 1, true, TankType.E2, 5, 3, 10, 3000);
        Assert.That(JsonValue.Parse(JsonValue.From(reward).ToJson()).To<FinishLevelCallBack>(), Is.EqualTo(reward));
    }
}
