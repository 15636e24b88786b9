/*
 * Drives the game server's tasks the way a client does: a guest enters a Place, asks by number and
 * checks both the direct answer and the pushes that came with it. Request 2800 brings the tasks up
 * to date, 2801 claims the one whose id it carries, 2802 and 2803 claim the extras of the day and
 * the week. Where a state would take long to reach, the tests edit the online player object
 * directly, and the next request shows what the server makes of it. Tests about days and weeks set
 * Time.Date before they make the Place and move it on later.
 */
using GameServer;

namespace Tests.GameServer;

public class TaskTests
{
    /// <summary>What a new player has, with what his first task pays.</summary>
    const int Coins = 1000 + 200;

    [GameTest]
    public void A_task_pays_once_and_the_player_hears_of_it_first()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        // Answer 0 means paid. Task 1 can be claimed straight after registration.
        Assert.That(guest.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":0}"""));
        Assert.That(Change(guest)["coin"]!.Content, Is.EqualTo(Coins));
        Assert.That(Change(guest)["task"]!["1"]!["bonus_got"]!.Content, Is.True);
        // Task 1 has been paid already, and 99 and -1 lie outside the ids that tasks have here (1
        // to 5 and 100 to 104). All are refused with the same answer 10.
        foreach (var task in new[] { 1, 2, 99, -1 })
            Assert.That(guest.Ask(2801, $$"""{"0":{{task}}}"""), Is.EqualTo("""{"0":10}"""), $"task {task}");
        // Pushes must hold only what came with the last request, or the change from the first
        // claim would still be here.
        Assert.That(guest.Pushes, Is.Empty);

        // Both the coins and the mark that task 1 is paid have to outlive the server, so the same
        // account logs in again after a restart.
        place.Restart();
        using var again = place.Enter();
        Assert.That(Guest.Part(again.LogIn(account), "player")["coin"]!.Content, Is.EqualTo(Coins));
        Assert.That(again.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":10}"""));
    }

    /// <summary>He has found a task that is done, has opened a box for another, and not taken his rewards yet.</summary>
    [GameTest]
    public void The_first_day_s_tasks_take_nothing_from_a_new_player()
    {
        var place = new Place();
        for (var i = 0; i < 8; i++) // what he gets is drawn
        {
            using var guest = place.Enter();
            var account = guest.Register();
            // Opens a normal box while the first tasks still stand, so that it has to count
            // although the list is renewed afterwards.
            guest.Ask(1330);
            var player = Veteran(place, account);
            // This is the step that could do harm: it fills up the list while the rewards of tasks
            // 1 and 3 are still open.
            guest.Ask(2800);
            // Which kind of box is counted does not matter, so the two are added up: one box gives
            // 1 in the record of the day and 1 in that of the week.
            Assert.That(player.GetAllTask_recordData().Values.Select(static period => period.normal_gift_box + period.battle_gift_box), Is.EqualTo(new[] { 1, 1 }), "for the day, and for the week");
            foreach (var task in new[] { 1, 3 })
                Assert.That(guest.Ask(2801, $$"""{"0":{{task}}}"""), Is.EqualTo("""{"0":0}"""), $"task {task}");
        }
    }

    [GameTest]
    public void Who_has_the_most_that_can_be_counted_keeps_it()
    {
        var place = new Place();
        using var guest = place.Enter();
        // The task pays 200, and 2147483646 + 200 is more than an int can hold. The sum has to
        // stop at 2147483647 and not wrap round to a negative number.
        place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!.coin = int.MaxValue - 1;
        Assert.That(guest.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":0}"""));
        Assert.That(Change(guest)["coin"]!.Content, Is.EqualTo(int.MaxValue));
    }

    [GameTest]
    public void Each_day_and_each_week_bring_new_tasks()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero); // a Friday
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        Veteran(place, account);
        Assert.That(guest.Ask(2800), Is.Empty);
        AssertTasks(guest, account, place);

        // The second request on the same day must change nothing; otherwise a player could draw
        // again until he likes his tasks.
        Assert.That(guest.Ask(2800), Is.Empty);
        Assert.That(guest.Pushes, Is.Empty, "the day has not changed");
        // Saturday, 26 December: a new day in the same week, so just the ids 1 to 5 may change.
        Time.Date = Time.Date.AddDays(1);
        guest.Ask(2800);
        Assert.That(Change(guest)["task"]!.Members.Keys, Is.EquivalentTo(new[] { "1", "2", "3", "4", "5" }), "Saturday is in the same week");
        // Monday, 28 December: day and week are both new, so 5 + 5 tasks change.
        Time.Date = Time.Date.AddDays(2);
        guest.Ask(2800);
        Assert.That(Change(guest)["task"]!.Members, Has.Count.EqualTo(10));
    }

    /// <summary>It is Sunday afternoon in Greenwich, and half an hour past midnight in the zone 8.</summary>
    [GameTest]
    [TestCase(8, 0, 1, false)]
    [TestCase(8, 0, 9, false)]
    [TestCase(8, 0, 7 * 24 + 9, true)]
    [TestCase(0, 8, 1, true)]
    public void Who_travels_has_the_tasks_of_each_week_once(int from, int to, int hours, bool areNew)
    {
        // From zone 8 to 0, the week of Monday has been handed out already: one hour later it is
        // Sunday 17:30 in Greenwich, nine hours later Monday 01:30, and neither may bring it
        // again. After 7 * 24 + 9 hours it is the Monday after that. From zone 0 to 8, he leaves
        // on Sunday and an hour later it is Monday 01:30 where he is, so new tasks are due.
        Time.Date = new(2026, 12, 27, 16, 30, 0, TimeSpan.Zero);
        var place = new Place();
        using var guest = place.Enter();
        var player = Veteran(place, guest.Register());
        // Has to be set before the first 2800, which settles the week by this zone.
        player.MainData!.time_zone = from;
        guest.Ask(2800);
        // Serves as a mark: it stays if the task is kept, and is gone if a new one has taken its
        // place.
        player.GetOneTaskData(100).bonus_got = true;
        player.MainData.time_zone = to;
        Time.Date = Time.Date.AddHours(hours);
        guest.Ask(2800);
        Assert.That(player.GetOneTaskData(100).bonus_got, Is.EqualTo(!areNew));
    }

    /// <summary>A battle counts for the shell that he has gone there with, and his second gun has another.</summary>
    [GameTest]
    public void No_task_is_about_a_shell_that_only_a_second_gun_fires()
    {
        var place = new Place();
        for (var i = 0; i < 8; i++) // what he gets is drawn
        {
            using var guest = place.Enter();
            var player = Veteran(place, guest.Register());
            player.Give("tank", "T61");
            guest.Ask(2800);
            // Makes sure that he really owns shell 4000; without it the next check would pass and
            // prove nothing.
            Assert.That(player.GetAllShellData().Keys, Is.EquivalentTo(new[] { 1000, 4000 }));
            Assert.That(player.GetAllTaskData().Values.Select(task => task.task_param_limit), Has.None.EqualTo(4000));
        }
    }

    [GameTest]
    public void There_is_more_for_enough_tasks_of_a_day()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = Veteran(place, guest.Register());
        guest.Ask(2800);
        // Ids below 100 belong to the day. Three rewards taken are one too few, hence the 10
        // below.
        foreach (var task in player.GetAllTaskData().Values.Where(task => task.task_id < 100).Take(3))
            task.bonus_got = true;
        Assert.That(guest.Ask(2802), Is.EqualTo("""{"0":10}"""));
        // The fourth of the day's five tasks, which is enough.
        player.GetOneTaskData(5).bonus_got = true;
        var diamonds = player.MainData!.diamond;
        Assert.That(guest.Ask(2802), Is.EqualTo("""{"0":0}"""));
        Assert.That(Change(guest)["diamond"]!.Content, Is.EqualTo(diamonds + 40));
        // 11 tells that it has been taken already, unlike 10, which tells that too few tasks are
        // done.
        Assert.That(guest.Ask(2802), Is.EqualTo("""{"0":11}"""));
        Assert.That(guest.Ask(2803), Is.EqualTo("""{"0":10}"""), "a week takes longer");
    }

    [GameTest]
    public void Tasks_hear_of_what_a_tank_has_done()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        // Changing the object sends nothing by itself. The next request, whatever it is about,
        // carries the change to the player.
        player.GetTankData(TankType.E1).daily_kill++;
        guest.Ask(40);
        // The document travels as a string inside another one, hence the escaped quotes; Change
        // has to unpack it for the same reason.
        Assert.That(guest.Pushes.Single(), Is.EqualTo("""50 {"0":"{\"tank\":{\"1\":{\"daily_kill\":1}},\"task_record\":{}}"}"""));
    }

    [GameTest]
    public void What_counts_by_the_day_starts_over_at_midnight()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var place = new Place();
        using var guest = place.Enter();
        // Logs in by hand instead of with Register, because the time zone has to be part of the
        // request. Noon in Greenwich is 20:00 for this player.
        var login = guest.AskFor(3, new() { ["time_zone"] = 8 }, answer: 1);
        var player = place.Register.Online[(int)Guest.AccountOf(login)["id"]!.Content!];
        player.MainData!.open_box_total_times = 3;
        guest.Ask(40);
        Assert.That(player.MainData.open_box_total_times, Is.EqualTo(3));
        Time.Date = new(2026, 12, 25, 16, 1, 0, TimeSpan.Zero); // midnight in his time zone
        Assert.That(guest.Ask(40), Is.Empty);
        // The moment is kept in Greenwich time: 16:01 there is 00:01 on the 26th for him.
        Assert.That(Change(guest)["daily_refresh_date"]!.ToString(), Does.StartWith("2026-12-25 16:01"));
        Assert.That(Change(guest)["open_box_total_times"]!.Content, Is.Zero);
        // The new day has been noted, so a further request must not start it over again.
        guest.Ask(40);
        Assert.That(guest.Pushes, Is.Empty);
    }

    /// <summary>The game shows him no list that he could fill.</summary>
    [GameTest]
    public void Who_has_won_little_keeps_his_first_tasks()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        // A single 1 among the marks is enough to hold the daily tasks back.
        player.MainData!.e3_levels = "22221";
        Assert.That(guest.Ask(2800), Is.Empty);
        // He keeps the three tasks he began with, and no refresh is noted, so that the first real
        // one can still come on this same day.
        Assert.That((player.GetAllTaskData().Count, player.MainData.task_daily_refresh_date), Is.EqualTo((3, default(DateTime))));
        player.MainData.e3_levels = "22222";
        guest.Ask(2800);
        Assert.That(player.GetAllTaskData(), Has.Count.EqualTo(10));
    }

    /// <summary>He has won the third chapter: now each day brings tasks.</summary>
    static Player Veteran(Place place, JsonValue account)
    {
        // Online holds the very object that the server works with, so the player must be logged
        // in, and the edit counts from the next request on.
        var player = place.Register.Online[(int)account["id"]!.Content!];
        player.MainData!.e3_levels = "2";
        return player;
    }

    /// <summary>Five tasks for the day and five for the week, each with the tank or shell that it needs.</summary>
    static void AssertTasks(Guest guest, JsonValue account, Place place)
    {
        var player = place.Register.Online[(int)account["id"]!.Content!];
        Assert.That(player.GetAllTaskData().Keys, Is.EquivalentTo(new[] { 1, 2, 3, 4, 5, 100, 101, 102, 103, 104 }));
        foreach (var task in player.GetAllTaskData().Values)
        {
            var row = TableReader.TaskTable[task.task_table_id];
            // Whole division tells the period: 5 / 100 is 0 for the day, 104 / 100 is 1 for the
            // week.
            Assert.That(row.task_type, Is.EqualTo(task.task_id / 100));
            // A new player has tank 1 and shell 1000, so tasks that need one must name these;
            // others carry 0.
            Assert.That(task.task_param_limit, Is.EqualTo(row.parameter_limit switch { "tank_has" => 1, "shell_has" => 1000, _ => 0 }));
        }
        Assert.That(guest.Pushes.Select(push => push[..2]), Is.EqualTo(new[] { "51", "50" }), "new tasks, and those that have taken the place of others");
    }

    /// <summary>
    /// Fails unless exactly one push is a change. The first three characters, the number 50 and a
    /// space, are cut off before the document is read.
    /// </summary>
    static JsonValue Change(Guest guest) => Guest.Document(guest.Pushes.Single(push => push.StartsWith("50 "))[3..]);
}
