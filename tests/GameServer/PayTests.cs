/*
 * Plays battles to their end and compares what the desk pays with fixed sums of coins, experience
 * and honour. Most tests enter players at a BattlePlace, begin a room, call End with one report
 * line per fighter, and read the settlement through Paid, which must come before any look at the
 * player's record. One test runs the server in a process of its own instead, kills it while it
 * pays, and reads the database file afterwards. A new player starts with 1000 coins, which the
 * sums rely on.
 */
using System.Diagnostics;
using Game.Data.Battles;
using GameServer;
using GameServer.Accounts;
using GameServer.Stores;
using Tests.GameNet;
using static Tests.GameServer.BattlePlace;

namespace Tests.GameServer;

/// <summary>Who has fought is paid once, before he sees the results.</summary>
public class PayTests
{
    /// <summary>
    /// Coins are a part for the result and a part for the place: 570 for a first place is 420 +
    /// 150, and 450 for a draw in second place has 110 in it. The number of battles already fought
    /// today halves the coins from 30 on and takes coins and experience away from 80 on.
    /// </summary>
    [GameTest]
    [TestCase(1, 1, 0, 570, 14)]
    [TestCase(1, 1, 29, 570, 14)]
    [TestCase(1, 1, 30, 285, 14, Description = "the 31st of a day")]
    [TestCase(1, 1, 79, 285, 14)]
    [TestCase(1, 1, 80, 0, 0, Description = "the 81st")]
    [TestCase(1, 3, 0, 500, 14)]
    [TestCase(0, 2, 0, 450, 11)]
    [TestCase(-1, 1, 0, 570, 8, Description = "the best of the losers gets what winners get")]
    [TestCase(-1, 6, 0, 280, 8)]
    public void A_battle_pays_by_its_result_and_one_s_place(int result, int place, int today, int coins, int exp)
    {
        var server = new BattlePlace();
        var player = server.Enter();
        player.Player.MainData!.today_pvp_times = today;
        var room = server.Begin(MatchTeamType.Single, player);
        // Each rival scores more than his 10, so place - 1 of them push him down to the wanted
        // place: for place 3 they have 11 and 12. For place 1 there are none. Their ids are
        // negative, so that they match no account.
        room.End(GamePlayModeType.TeamFight,
            [Line(player.Player, result, 10), .. Enumerable.Range(1, place - 1).Select(number => new PVPPlayerBattleReport { id = -10 - number, result = result, score = 10 + number })]);
        var settle = Paid(player.Guest, room).Single();
        Assert.That((settle.id, settle.coin, settle.exp), Is.EqualTo((player.Player.Id, coins, exp)));
        var record = player.Player.MainData!;
        // The battle is counted for the day and in total even where it pays nothing.
        Assert.That((record.coin - 1000, record.exp, record.today_pvp_times, record.total_pvp_times), Is.EqualTo((coins, exp, today + 1, 1)));
    }

    [GameTest]
    public void Of_equals_who_has_died_less_often_has_the_better_place()
    {
        var server = new BattlePlace();
        var (ann, bob) = (server.Enter(), server.Enter());
        var room = server.Begin(MatchTeamType.Team, ann, bob);
        var (first, second) = (Line(ann.Player, 1, score: 3), Line(bob.Player, 1, score: 3));
        // Ann comes first in the report, so the order of the lines alone would give her the better
        // place. The one death must turn it round: 150 for Bob, 110 for Ann.
        first.battleStatics.be_destroy_count = 1;
        room.End(GamePlayModeType.TeamFight, first, second);
        var coins = Paid(bob.Guest, room).ToDictionary(static settle => settle.id, static settle => settle.coin);
        Assert.That(coins[bob.Player.Id] - coins[ann.Player.Id], Is.EqualTo(150 - 110));
    }

    [GameTest]
    public void Who_has_only_sat_there_or_was_gone_at_once_is_not_paid_even_if_others_have_won_for_him([Values] bool isGone)
    {
        var server = new BattlePlace();
        var (ann, bob) = (server.Enter(), server.Enter());
        ann.Player.MainData!.honor = 20;
        var room = server.Begin(MatchTeamType.Team, ann, bob);
        room.Idlers = [ann.Player.Id];
        // If she is gone, the report has no line for her at all; otherwise she has one with a
        // victory and even a score. Neither may earn her anything, because her id is among the
        // idlers.
        room.End(GamePlayModeType.TeamFight, [Line(bob.Player, 1), .. isGone ? [] : new[] { Line(ann.Player, 1, 5) }]);
        // Ann is still in the settlement, with no coins, and stands before Bob.
        Assert.That(Paid(bob.Guest, room).Select(static settle => settle.coin > 0), Is.EqualTo(new[] { false, true }));
        Assert.That(bob.Guest.Pushes, Has.None.Contains("battle_idle_unpaid"));
        ann.Guest.Ask(60);
        Assert.That(ann.Guest.Pushes, Does.Contain("""61 {"0":"battle_idle_unpaid"}"""), "he reads why");
        var record = ann.Player.MainData;
        // Coins and experience stay at 1000 and 0 and no victory is noted, yet the battle uses up
        // one of the day's.
        Assert.That((record.coin, record.exp, record.diamond, record.win_times, record.honor <= 20, record.today_pvp_times), Is.EqualTo((1000, 0, 20, 0, true, 1)));
    }

    /// <summary>Or friends would get rich by leaving in turns. The supply card pays only for whole battles, too.</summary>
    [GameTest]
    [TestCase(7, 66, 1, 0, 0, 10), TestCase(59, 560, 13, 2, 0, 10), TestCase(60, 570, 14, 3, 1, 0)]
    public void A_battle_that_is_over_at_once_brings_its_part_and_no_spoils(int seconds, int coins, int exp, int honor, int spoils, int card)
    {
        var server = new BattlePlace();
        var player = server.Enter();
        player.Player.MainData!.remove_ad = true;
        var room = server.Begin(MatchTeamType.Single, player);
        room.Seconds = seconds;
        room.End(GamePlayModeType.TeamFight, Line(player.Player, 1, 10));
        // Below 60 seconds each sum is multiplied by seconds / 60 and rounded down: after 7
        // seconds 570 becomes 66.5 and so 66, 14 becomes 1 and 3 becomes 0. After 59 they are 560,
        // 13 and 2.
        Assert.That(Paid(player.Guest, room).Select(static settle => (settle.coin, settle.exp, settle.honor)), Is.EqualTo(new[] { (coins, exp, honor) }));
        // The victory itself counts however short the battle was; only the spoils need the full 60
        // seconds.
        Assert.That((player.Player.MainData.today_diamond_times, player.Player.MainData.win_times), Is.EqualTo((spoils, 1)));
        Assert.That(player.Guest.Ask(220), Does.StartWith($$"""{"0":{{card}},"""));
    }

    [GameTest]
    public void All_players_are_paid_or_none_and_never_twice([Values] bool fails)
    {
        var server = new BattlePlace();
        var people = Enumerable.Range(0, 6).Select(_ => server.Enter()).ToArray();
        int[] ids = [.. people.Select(static entry => entry.Player.Id)];
        var room = server.Begin(MatchTeamType.Customize, people);
        people[1].Guest.Dispose(); // he is paid all the same
        // The server notices the closed line only after a while, and the battle must not end
        // before he is really offline.
        Visitor.Until(() => server.Place.Register.Online.Count == 5);
        PVPPlayerBattleReport[] lines = [.. ids.Select(static (id, seat) => new PVPPlayerBattleReport { id = id, result = seat < 3 ? 1 : -1 })];
        // Without his data the fifth of six cannot be paid, at a point where others may already
        // have got their share. That share has to be undone.
        if (fails)
            people[4].Player.playerData = null;
        room.End(GamePlayModeType.TeamFight, lines);
        // The same end is reported twice on purpose. The second report must neither pay again nor
        // make up for a payment that failed.
        room.End(GamePlayModeType.TeamFight, lines);
        // Even a failed payment is told to the room, as an empty list.
        Assert.That(Paid(people[0].Guest, room), Has.Count.EqualTo(fails ? 0 : 6));
        server.Place.Restart();
        // Read from the store of a restarted server, so that what counts is what was saved and not
        // what was in memory. A field that was never written counts as 0.
        Assert.That(ids.Select(id => server.Place.Register.Store.Find(id)!.Data["total_pvp_times"]?.Content ?? 0), Is.All.EqualTo(fails ? 0 : 1));
        if (fails)
            AssertError("could not be paid");
    }

    /// <summary>Everybody plays battle after battle, each over as soon as it has begun, until the server is killed while it pays.</summary>
    [GameTest, Platform("Linux")]
    public void A_kill_in_the_middle_leaves_nobody_behind([Values(1, 3, 5)] int answered)
    {
        using var server = Process.Start(
            new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Tests"), [Application.Current.Folder]) { RedirectStandardOutput = true })!;
        // The first line that the other process writes is its port, and it comes only when the
        // server is up.
        var port = int.Parse(server.StandardOutput.ReadLine()!);
        var guests = Enumerable.Range(0, 6).Select(_ => new Guest(port)).ToList();
        var ids = guests.Select(static guest => (int)guest.Register()["id"]!.Content!).ToList();
        for (var battle = 1; battle <= 4; battle++)
        {
            guests.ForEach(static guest => guest.Send(2100, """{"0":"{\"tank\":1}"}"""));
            // After the last question only some of the answers are awaited, so that the kill falls
            // at a different point of the work in each case.
            foreach (var guest in battle < 4 ? guests : guests.Take(answered))
                guest.Read(2100);
        }
        server.Kill();
        server.WaitForExit();
        guests.ForEach(static guest => guest.Dispose());
        using var file = Database.Open(Place.Accounts);
        var players = ids.Select(id => file.Get<AccountStore>().Find(id)!.Data).ToList();
        // Single throws unless all six have the same number of battles, so this line already
        // proves that none was paid without the others.
        var battles = players.Select(static player => player["total_pvp_times"]!.To<int>()).Distinct().Single();
        Assert.That(battles, Is.AtLeast(2));
        // One battle brings the six 4 * 420 + 2 * 280 + 415 = 2655 coins together. After two
        // battles they must own 6000 + 5310 = 11310.
        Assert.That(players.Sum(static player => player["coin"]!.To<int>()), Is.EqualTo(6 * 1000 + battles * (4 * 420 + 2 * 280 + 415)));
    }

    /// <summary>Each case: the others that are there, what happens to him, and what that does to his honour of 10.</summary>
    [GameTest]
    [TestCase(true, 1, false, 20)]
    [TestCase(true, 1, true, 23)]
    [TestCase(true, 0, false, 12)]
    [TestCase(true, -1, false, 4)]
    [TestCase(false, 1, true, 13)]
    [TestCase(false, -1, false, 10)]
    public void Honour_comes_from_people(bool hasPeople, int result, bool isBest, int honor)
    {
        var server = new BattlePlace();
        var (ann, bob) = (server.Enter(), server.Enter());
        ann.Player.MainData!.honor = 10;
        // The list is still empty here; the room appears in it once the wait below is over.
        var room = server.Rooms;
        Play(ann.Guest);
        if (hasPeople)
            Play(bob.Guest);
        Wait(3.1f);
        room[0].Open();
        // Among people a victory brings 10, a draw 2 and a defeat -6, and the best one gets 3
        // more. Alone, only those 3 remain and a defeat costs nothing.
        room[0].End(GamePlayModeType.TeamFight, new PVPPlayerBattleReport { id = ann.Player.Id, result = result, mvp = isBest, team_id = 1 });
        Assert.That(Paid(ann.Guest, room[0])[0].honor, Is.EqualTo(honor - 10));
        Assert.That(ann.Player.MainData!.honor, Is.EqualTo(honor));
    }

    [GameTest]
    public void Nobody_pays_with_honour_for_what_he_could_not_help()
    {
        var server = new BattlePlace();
        var (late, poor) = (server.Enter(), server.Enter());
        (late.Player.MainData!.honor, poor.Player.MainData!.honor) = (10, 4);
        Play(late.Guest);
        Play(poor.Guest);
        Wait(3.1f);
        server.Rooms[0].Open();
        server.Rooms[0].End(GamePlayModeType.ChaosFight, new PVPPlayerBattleReport { id = late.Player.Id, result = -1, hasComeLate = true }, Line(poor.Player, -1));
        // Who has come late loses nothing. The other would lose 6 but has only 4, and honour does
        // not fall below zero.
        Assert.That(Paid(late.Guest, server.Rooms[0]).Select(static settle => settle.honor), Is.EqualTo(new[] { 0, -4 }));
    }

    [GameTest]
    public void Tasks_count_what_was_done([Values] bool isForFun)
    {
        var server = new BattlePlace();
        var player = server.Enter();
        var room = server.Begin(isForFun ? MatchTeamType.Customize : MatchTeamType.Single, player);
        room.End(GamePlayModeType.TeamFight, new PVPPlayerBattleReport
        {
            id = player.Player.Id, result = 1, score = 9, tank_type = TankType.E1, shell_type = ExplosionObjectType.SS,
            battleStatics = new() { destroy_player_count = 1, destroy_ai_count = 3, cause_damage = 4200, get_magic_cube_count = 2, get_hp_cube_count = 1 },
        });
        Paid(player.Guest, room);
        var (tank, shell) = (player.Player.GetTankData(TankType.E1), player.Player.GetShellData(ExplosionObjectType.SS));
        // A factor for all the counts below: a customized battle leaves tasks alone, any other
        // counts in full. The kills are 4, since one player and three others were destroyed.
        var none = isForFun ? 0 : 1;
        Assert.That(new[] { (tank.daily_damage, tank.daily_kill, tank.daily_win), (tank.weekly_damage, tank.weekly_kill, tank.weekly_win) }, Is.All.EqualTo((4200 * none, 4 * none, none)));
        Assert.That(new[] { (shell.daily_damage, shell.daily_kill, shell.daily_win), (shell.weekly_damage, shell.weekly_kill, shell.weekly_win) }, Is.All.EqualTo((4200 * none, 4 * none, none)));
        Assert.That(player.Player.GetAllTask_recordData().Values.Select(static count => (count.win_pvp, count.get_magic_cube, count.get_hp_cube)), Is.All.EqualTo((none, 2 * none, none)));
        // Custom battles still pay, but half: 285 instead of 570.
        Assert.That(player.Player.MainData!.coin, Is.EqualTo(1000 + (isForFun ? 285 : 570)));
        Assert.That(player.Player.MainData.today_diamond_times, Is.EqualTo(1), "as after a victory in a level");
    }

    [GameTest]
    public void Who_is_cut_off_and_not_back_by_the_end_has_lost_and_who_never_came_has_not_fought()
    {
        var server = new BattlePlace();
        var (ann, bob) = (server.Enter(), server.Enter());
        server.Desk.Seek(new([new(ann.Player.Id, new()), new(bob.Player.Id, new())], MatchTeamType.Team, new()));
        Wait(3.1f);
        var room = server.Rooms[0];
        // Nobody is taken to have arrived, so that Ann can come and be cut off while Bob never
        // appears.
        room.Open(doAllCome: false);
        room.Come(ann.Player.Id);
        room.Go(ann.Player.Id, isWanted: false);
        room.End(GamePlayModeType.TeamFight);
        // The report is empty, yet Ann gets the 280 coins and 8 experience of a defeat, without
        // anything for a place. Bob is not in the settlement at all.
        Assert.That(Paid(ann.Guest, room), Is.EqualTo(new[] { new PVPSettle(ann.Player.Id, 280, 8, 0) }));
        Assert.That((ann.Player.MainData!.defeat_times, bob.Player.MainData!.total_pvp_times), Is.EqualTo((1, 0)));
    }

    [GameTest]
    public void A_battle_that_fails_counts_for_nobody()
    {
        var server = new BattlePlace();
        var player = server.Enter();
        var room = server.Begin(MatchTeamType.Single, player);
        room.Close("the scene cannot be loaded");
        room.End(GamePlayModeType.TeamFight, Line(player.Player, 1));
        player.Guest.Ask(60);
        // No settlement was told, not even an empty one, although a victory was reported after the
        // room had closed.
        Assert.That((room.Pay.Count, player.Player.MainData!.total_pvp_times), Is.EqualTo((0, 0)));
        Play(player.Guest);
        // A second room shows that the failed battle does not hold him back from the next.
        Assert.That(server.Rooms, Has.Count.EqualTo(2));
    }

    [GameTest]
    public void The_supply_card_pays_once_for_each_battle()
    {
        var server = new BattlePlace();
        var player = server.Enter();
        var room = server.Begin(MatchTeamType.Single, player);
        room.End(GamePlayModeType.TeamFight, Line(player.Player, 1));
        Paid(player.Guest, room);
        Assert.That(player.Guest.Ask(220), Is.EqualTo("""{"0":10,"1":0}"""), "he has no card");
        player.Player.MainData!.remove_ad = true;
        var coins = player.Player.MainData.coin;
        // The same answer comes twice, so that a client which missed the first can ask again, but
        // the coins below have grown by 100 only.
        Assert.That(new[] { player.Guest.Ask(220), player.Guest.Ask(220) }, Is.EqualTo(new[] { """{"0":0,"1":100}""", """{"0":0,"1":100}""" }), "the second question is the first one again");
        Assert.That(player.Player.MainData.coin, Is.EqualTo(coins + 100));
    }

    /// <summary>What the battle was told, once.</summary>
    static IReadOnlyList<PVPSettle> Paid(Guest guest, TestRoom room)
    {
        // The answer is not looked at. Asking makes the server work on, so that the payment is
        // through before it is read; Single then fails if the room was told never or more than
        // once.
        guest.Ask(60);
        return room.Pay.Single();
    }

    static PVPPlayerBattleReport Line(Player player, int result, int score = 0) => new() { id = player.Id, result = result, score = score, team_id = 1 };
}
