/*
 * Moves the game's clock over midnight, over a week and backwards, and checks which counters of a
 * player begin again. Spend fills the counters, Time.Date sets the clock, and then the guest asks
 * for something, since the server must notice the new day before it answers. Days are those of
 * UTC, and a week begins on Monday. Wherever the clock goes back, a player must neither gain a day
 * nor lose one.
 */
using static Tests.GameServer.BattlePlace;

namespace Tests.GameServer;

public class DayTests
{
    /// <summary>
    /// One hour before midnight: an hour later it is another day but the same week, and four days
    /// later it is Monday.
    /// </summary>
    static readonly DateTimeOffset Thursday = new(2026, 12, 31, 23, 0, 0, TimeSpan.Zero);

    /// <summary>As when somebody has spent all rights of his day and of his week.</summary>
    static void Spend(PlayerDataClass player)
    {
        // Any value above 0 would do for the counters of the day. Those of the week and of all
        // time get another one, so that a mix-up shows.
        player.today_pvp_times = player.open_box_total_times = player.daily_limit1_got = player.cmap_play_count_today = 9;
        player.cmap_play_count_week = player.cmap_play_count_total = 20;
    }

    [GameTest]
    public void A_new_day_has_begun_before_anybody_is_served_and_his_game_hears_of_it_once()
    {
        Time.Date = Thursday;
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!;
        Spend(player);
        player.normal_gift_box = 2;
        string Open() => $"{Guest.Document(guest.Ask(1330))["state"]}";
        // Replaces the 9 from Spend by the real limit, so that the box is refused for this reason
        // although he has two.
        player.open_box_total_times = TableReader.DefaultConfig.gift_box_daily_limit;
        Assert.That(Open(), Is.EqualTo("failed"));

        Time.Date = Thursday.AddHours(1);
        Assert.That(Open(), Is.EqualTo("success"), "his game has not said that it is another day");
        // The boxes stand at 1 and not at 0, because the day began first and the box was counted
        // after that.
        Assert.That((player.open_box_total_times, player.today_pvp_times, player.daily_limit1_got, player.cmap_play_count_today), Is.EqualTo((1, 0, 0, 0)));
        Assert.That((player.cmap_play_count_week, player.cmap_play_count_total), Is.EqualTo((20, 20)), "the week goes on");
        // Gives the server an occasion to send what it has for him: message 40 without a body, and
        // only one of it.
        guest.Ask(60);
        Assert.That(guest.Pushes, Is.EqualTo(new[] { "40 " }));

        Time.Date = Thursday.AddDays(4);
        guest.Ask(40);
        // He registered on 31 December and it is 4 January now, hence 4 days.
        Assert.That((player.cmap_play_count_week, player.reg_days, player.daily_refresh_date), Is.EqualTo((0, 4, Time.Date.UtcDateTime)), "Monday");
        guest.Ask(40);
        guest.Ask(60);
        Assert.That(guest.Pushes, Is.Empty, "an answer for each question");
    }

    [GameTest]
    public void If_the_server_s_clock_was_years_ahead_days_begin_again_when_it_is_right([Values(1, 385)] int days)
    {
        // 10 December. One day ahead is the small error, at which he keeps what he has spent; 385
        // days ahead is the large one, after which he would otherwise wait more than a year.
        var today = Thursday.AddDays(-21);
        Time.Date = today.AddDays(days);
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!;
        Spend(player);
        player.custom_team_mode_date = today.UtcDateTime.AddDays(7);
        Assert.That(guest.Ask(300), Is.EqualTo("""{"0":0}"""), "a door of the calendar");
        Time.Date = today;
        // The question comes first in the pair, so the counter is read after the server has dealt
        // with the date.
        Assert.That((guest.Ask(300), player.today_pvp_times), Is.EqualTo(days == 1 ? ("""{"0":10}""", 9) : ("""{"0":0}""", 0)), "nobody gains by a day");
        Assert.That(player.custom_team_mode_date, Is.EqualTo(today.UtcDateTime.AddDays(7)));
        // By now the true date has passed the day that was one ahead, so a new day begins in both
        // cases.
        Time.Date = today.AddDays(2);
        Assert.That((guest.Ask(300), player.today_pvp_times), Is.EqualTo(("""{"0":0}""", 0)));
    }

    /// <summary>As on a machine with two systems, one of which has set the clock to the time of Greenwich.</summary>
    [GameTest]
    public void If_a_clock_was_some_hours_ahead_nobody_loses_his_next_day_or_waits_longer_for_coins()
    {
        const string Yes = """{"0":0}""", Coins = """{"0":0,"1":300}""", NotYet = """{"0":10,"1":0}""";
        // 20:00 on 10 December. Five hours ahead it is 1:00 on the 11th, so the door and the coins
        // are taken on a day that has not come yet.
        var evening = Thursday.AddDays(-21).AddHours(-3);
        Time.Date = evening.AddHours(5);
        using var guest = new Place().Enter();
        guest.Register();
        Assert.That((guest.Ask(300), guest.Ask(210, """{"0":false}""")), Is.EqualTo((Yes, Coins)));
        Time.Date = evening;
        Assert.That((guest.Ask(300), guest.Ask(210, """{"0":false}""")), Is.EqualTo(("""{"0":10}""", NotYet)), "nobody gains by that");
        // An hour of true time is enough for the coins, though they were last taken at what the
        // clock called 1:00 of the next day.
        Time.Date = evening.AddHours(1);
        Assert.That(guest.Ask(210, """{"0":false}"""), Is.EqualTo(Coins));
        // 10:00 on 11 December, the same date on which the wrong clock has given him a door. He
        // gets one all the same.
        Time.Date = evening.AddHours(14);
        Assert.That(guest.Ask(300), Is.EqualTo(Yes));
    }

    [GameTest]
    public void Whoever_logs_in_finds_his_new_day()
    {
        Time.Date = Thursday;
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        Spend(place.Register.Online[(int)account["id"]!.Content!].MainData!);
        guest.Ask(100, """{"0":"Otto"}"""); // which saves all of it
        guest.Send(2);
        Time.Date = Thursday.AddHours(2);
        // The record comes with the answer to the login, so the day must have begun before that
        // answer was written. It is Friday, so the week's 20 stay.
        var record = Guest.Part(guest.LogIn(account), "player");
        Assert.That((record["today_pvp_times"]!.Content, record["cmap_play_count_week"]!.Content), Is.EqualTo((0, 20)));
    }

    [GameTest]
    public void A_battle_that_ends_after_midnight_counts_for_the_new_day()
    {
        Time.Date = Thursday;
        var place = new BattlePlace();
        var (ann, bob) = (place.Enter(), place.Enter());
        Spend(ann.Player.MainData!);
        var room = place.Begin(MatchTeamType.Customize, ann, bob);
        // The battle has begun on Thursday and ends on Friday. The 9 battles of Thursday are
        // cleared first and then this one is counted, which gives 1 and not 10 or 0.
        Time.Date = Thursday.AddHours(1);
        room.PlayAll();
        Wait(0);
        Assert.That(ann.Player.MainData!.today_pvp_times, Is.EqualTo(1));
    }
}
