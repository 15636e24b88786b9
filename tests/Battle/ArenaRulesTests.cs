/*
 * Plays battles on a server by their rules alone and checks points, results, crowns and starting
 * places in the three kinds of arena. Most tests open an Empty arena, call Begin, put tanks where
 * they are needed and then let somebody die, let time pass or end the battle at once through
 * TimeOverAndProcessBattleReport. Match and the pool of players are static, so they belong to
 * whichever battle is open, and the battle has to be made before they are used. Results are read
 * from each tank's serReport, team scores from Points.
 */
using System.Globalization;
using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Data.Battles;
using Game.Presentation.Cameras;
using Tests.Combat;
using static Tests.Battle.ArenaBattle;

namespace Tests.Battle;

/// <summary>What counts in team fights, brawls, and fights for a mat.</summary>
public sealed class ArenaRulesTests
{
    const string TeamArena = "Game_OL_2", ZoneArena = "Game_OL_5", BrawlArena = "Game_OL_9";

    /// <summary>
    /// A place off the mat, for those who must not count there yet.
    /// </summary>
    static readonly Vector3 Away = new(18, 0, 12);

    static (int, int) Points => (Match.teamAScore, Match.teamBScore);
    static Vector3 Mat => Scene.Find<OccupiedPlace>()!.Object.Position;

    [GameTest]
    [TestCase(FightServerRoomType.Normal, 0, 2, 1, false, 0, 2, TestName = "A computer's death gives nothing to who leads by two")]
    [TestCase(FightServerRoomType.Normal, 2, 3, 1, false, 2, 4, TestName = "A computer's death helps who leads by one")]
    [TestCase(FightServerRoomType.Normal, 0, 2, 1, true, 0, 3, TestName = "A person's death always counts")]
    [TestCase(FightServerRoomType.Normal, 5, 0, 2, false, 5, 0, TestName = "The same for the other team")]
    [TestCase(FightServerRoomType.FightWithBots, 0, 2, 1, false, 0, 3, TestName = "Among friends every death counts")]
    [TestCase(FightServerRoomType.FightWithBots, 0, 0, 0, false, 1, 0, TestName = "Who belongs to nobody gives the first team a point")]
    public void Deaths(FightServerRoomType room, int a, int b, int team, bool isPlayer, int laterA, int laterB)
    {
        using var battle = Empty(TeamArena, room);
        battle.Begin();
        (Match.teamAScore, Match.teamBScore) = (a, b);
        // The point goes to the other side: when team 1 loses somebody at 2 to 3, it becomes 2 to
        // 4. At 0 to 2 a computer's death changes nothing in a normal room.
        TestLife.Spawn(team, isPlayer: isPlayer).SerApplyDead(DeadType.FallDead);
        Assert.That(Points, Is.EqualTo((laterA, laterB)));
    }

    [GameTest]
    [TestCase(5, 5, 0), TestCase(6, 5, 1), TestCase(5, 6, -1)]
    public void The_team_with_more_points_wins(int a, int b, int result)
    {
        using var battle = Empty(TeamArena);
        battle.Begin();
        var (own, other) = (Put(default, team: 1), Put(Away, team: 2));
        (Match.teamAScore, Match.teamBScore, other.Score) = (a, b, 3);
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        Assert.That((own.serReport!.result, other.serReport!.result, own.serReport.mvp, other.serReport.mvp), Is.EqualTo((result, -result, false, true)));
    }

    [GameTest]
    public void Who_stands_on_the_mat_alone_has_won_in_a_minute()
    {
        using var battle = Empty(ZoneArena);
        var tank = Put(Mat, team: 1); // from before the beginning
        battle.Frames(5);
        battle.Begin();
        battle.Frames(36 * Second);
        // A full minute alone is worth 100 points, so 36 s give 36 * 100 / 60 = 60. The tank's own
        // score counts plain seconds. Each number may be off by one, since the holder is noticed
        // some frames late.
        Assert.That((Points, tank.Score, Scene.Find<OccupiedPlace>()!.Holder), Is.EqualTo(((60, 0), 36, 1)).Using<int>(static (x, y) => Math.Abs(x - y) <= 1));
        // That makes 59 s, just short of the end. The next wait, ten frames less than two seconds,
        // passes the minute.
        battle.Frames(23 * Second);
        Assert.That(Match.state, Is.EqualTo(GameState.InGame));
        battle.Frames(2 * Second - 10);
        Assert.That((Match.state, tank.serReport!.result), Is.EqualTo((GameState.GameOver, 1)));
    }

    [GameTest]
    public void Who_has_been_cut_off_goes_on_counting_his_seconds_on_the_mat()
    {
        using var battle = Empty(ZoneArena);
        var (ann, _) = (battle.Join("Ann"), battle.Join("Bob"));
        battle.Begin();
        Player("Ann").OccupiedTime = 20;
        ann.Do(static () => Network.Stop());
        // The server must have let go of the old tank before she connects again, or the wait for
        // two players would be over at once.
        battle.Until(static () => NetGameController.playersObjectPool.Count == 1);
        ann.Do(Network.StartClient);
        battle.Until(static () => NetGameController.playersObjectPool.Count == 2);
        battle.Frames(5);
        // Looked up again by name, for she has another tank since her return. Her 20 s must have
        // come along: with two more on the mat the score is 22.
        Player("Ann").Object.Position = Mat;
        battle.Frames(2 * Second);
        Assert.That(Player("Ann").Score, Is.EqualTo(22).Within(1));
    }

    [GameTest]
    public void On_a_contested_mat_the_larger_group_only_catches_up()
    {
        using var battle = Empty(ZoneArena);
        var (a, friend, b) = (Put(Away, team: 1), Put(Away - new Vector3(4, 0, 0), team: 1), Put(Mat, team: 2));
        battle.Begin();
        // Twelve seconds alone on the mat bring team 2 to 20 points.
        battle.Frames(12 * Second);
        a.Object.Position = Mat + new Vector3(2, 0, 0);
        battle.Frames(5 * Second);
        // While the numbers are equal nobody holds the mat, and both scores stand still.
        Assert.That((Points.Item1, Points.Item2, Scene.Find<OccupiedPlace>()!.Holder), Is.EqualTo((0, 20, 0)), "one against one");
        friend.Object.Position = Mat - new Vector3(2, 0, 0);
        battle.Frames(6 * Second);
        // Two against one count at the usual pace, 6 * 100 / 60 = 10 points, with some room for
        // the frames in which the change is noticed.
        Assert.That(Points.Item1, Is.InRange(8, 11));
        battle.Frames(12 * Second);
        // Twelve more seconds would lead to 30, but a majority that is still contested stops where
        // it draws level.
        Assert.That(Points, Is.EqualTo((20, 20)));
        // With the only opponent dead the mat is no longer contested, so team 1 may pass 20 and
        // comes to about 25.
        b.SerApplyDead(DeadType.DamageDead);
        battle.Frames(3 * Second);
        Assert.That(Points.Item1, Is.GreaterThan(23), "who is dead does not count");
    }

    /// <summary>A fire tank comes protected for longer than others.</summary>
    [GameTest]
    [TestCase(2, false, TestName = "Who comes protected and hurries onto the mat can be hurt there")]
    [TestCase(6, true, TestName = "Who comes later keeps his protection on the mat")]
    public void Protection(int seconds, bool isKept)
    {
        using var battle = Empty(ZoneArena);
        battle.Begin();
        // Built by hand because the type comes from an override in the class. It waits off the
        // mat, so its time there does not begin before it is moved.
        var tank = new FireTank { teamID = 1 };
        Scene.Active.Add(new SceneObject("fire tank", at: Away, layer: Layer.Tank) { new NetObject(), new Body(), new BoxCollider { Center = new(0, 0.5f, 0) }, tank });
        Network.Spawn(tank.Object);
        // Twenty seconds outlast both cases, so if the protection is gone it was the mat that
        // ended it.
        tank.SerAPI_InvincibleDuration(20);
        battle.Frames(seconds * Second);
        tank.Object.Position = Mat;
        battle.Frames(5);
        Assert.That(tank.invincible, Is.EqualTo(isKept));
    }

    [GameTest]
    public void In_a_brawl_who_dies_by_his_own_fault_loses_a_point()
    {
        using var battle = Empty(BrawlArena);
        battle.Begin();
        var (drowned, killed, killer) = (Put(default, team: 0), Put(new(6, 0, 0), team: 0), Put(new(12, 0, 0), team: 0));
        // Nobody else has a part in this death, so it costs a point. Whoever is killed by another
        // loses nothing, and the killer gains one.
        drowned.SerApplyDead(DeadType.DrownDead);
        killed.SerAPI_ApplyDamage(DamageFactory.FatalDamage, killer.Object);
        Assert.That((drowned.Score, killed.Score, killer.Score), Is.EqualTo((-1, 0, 1)));
    }

    /// <summary>
    /// Scores are listed from best to last. In "3 2 1" the third is also the last and loses, though
    /// he is among the best three; in "1 1" there is no last, so it is a draw. Who is left alone
    /// wins even with nothing.
    /// </summary>
    [TestCase("5 4 3 2 1", "1 1 1 -1 -1"), TestCase("3 2 1", "1 1 -1"), TestCase("1 0", "1 -1"), TestCase("1 1", "0 0"), TestCase("0", "1", Description = "all others have left")]
    public void The_best_three_win_a_brawl_but_not_the_last_of_all(string scores, string results)
    {
        PVPPlayerBattleReport[] reports = [.. scores.Split(' ').Select(static score => new PVPPlayerBattleReport { score = int.Parse(score, CultureInfo.InvariantCulture) })];
        ChaosFightMode.Judge(reports);
        Assert.That(string.Join(' ', reports.Select(static report => report.result)), Is.EqualTo(results));
        // The crown belongs to the first line, except in a draw, where the result is 0.
        Assert.That(reports.Select(static report => report.mvp), Is.EqualTo(reports.Select((report, place) => place == 0 && report.result != 0)), "nobody wears the crown among equals");
    }

    /// <summary>The first ones begin where the map says, for there one sees most of it. Whoever would begin beside them does so elsewhere, as computers always do.</summary>
    [GameTest]
    public void In_a_brawl_people_begin_with_a_view_and_nobody_begins_beside_others()
    {
        using var battle = Empty(BrawlArena);
        battle.Begin();
        var mode = (ChaosFightMode)Match.WantGamePlayMode;
        Vector3[] views = [.. mode.chaosFightStartRegions.Select(static region => region.Position)];
        Assert.That(Nearest(mode.GetStartPosBySeatID(0)), Is.LessThan(1));
        // Occupies all the views at once; the one who then asks for a place is the tank on the
        // first of them.
        var newcomer = Array.ConvertAll(views, static view => Put(view, team: 0))[0];
        battle.Frames(2);
        foreach (var isPerson in new[] { true, false })
        {
            newcomer.controledByPlayer = isPerson;
            // Asked ten times, since one good answer could be luck.
            for (var i = 0; i < 10; i++)
            {
                mode.OnAddPlayerStartPosAndTeamID(newcomer, 1, out _, out var start);
                Assert.That(Nearest(start), Is.GreaterThan(7), $"{isPerson}");
            }
        }

        float Nearest(Vector3 start) => views.Min(view => Vector3.Distance(view, start));
    }

    [GameTest]
    public void In_a_brawl_computers_begin_where_the_map_says_until_others_are_there()
    {
        using var battle = Empty(BrawlArena);
        battle.Begin();
        var mode = (ChaosFightMode)Match.WantGamePlayMode;
        // Stands on a view and not on one of the computers' starts, so these are still free when
        // it asks for the first time.
        var computer = Put(mode.chaosFightStartRegions[0].Position, team: 0);
        computer.controledByPlayer = false;
        battle.Frames(2);
        Assert.That(NextStart(), Is.AnyOf([.. mode.ComputerStarts]));
        // Now somebody stands on each of them, and the next start has to be elsewhere.
        foreach (var start in mode.ComputerStarts)
            Put(start, team: 0);
        battle.Frames(2);
        Assert.That(mode.ComputerStarts, Does.Not.Contain(NextStart()));

        Vector3 NextStart()
        {
            mode.OnAddPlayerStartPosAndTeamID(computer, 1, out _, out var start);
            return start;
        }
    }

    [GameTest]
    public void In_a_brawl_computers_let_people_look_round_before_they_stir()
    {
        // Not an Empty arena, for here the computer players are what is watched.
        using var battle = new ArenaBattle(BrawlArena);
        battle.Join("Ann");
        battle.Until(static () => NetGameController.aiObjectPool.Count >= 5);
        var (starts, calm) = (NetGameController.aiObjectPool.ConvertAll(static tank => (tank, tank.Object.Position)), Time.Now + 2);
        // Two seconds of calm are checked at their end. The wait after that is needed as well:
        // computers that never moved would pass the first check.
        battle.Until(() => Time.Now > calm);
        Assert.That(starts.Where(HasLeft).Select(static computer => $"{computer.tank.nickName}: {computer.Position} to {computer.tank.Object.Position}"), Is.Empty);
        battle.Until(() => starts.Exists(HasLeft));

        // Only the way over the ground counts, so settling onto the floor is not taken for driving
        // off.
        static bool HasLeft((BaseLifeObject Tank, Vector3 Start) computer) => Vector2.Distance(computer.Tank.Object.Position.XZ_To_Vector2(), computer.Start.XZ_To_Vector2()) > 0.5f;
    }

    /// <summary>Each starts somewhere else.</summary>
    [GameTest]
    public void In_a_brawl_one_sees_the_arena_ahead_and_not_the_wall_behind()
    {
        using var battle = Empty(BrawlArena);
        foreach (var name in new[] { "Ann", "Bob", "Cid", "Dan" })
        {
            var view = battle.Join(name).Do(static () => Camera.Main!.Object.FindAbove<SmoothFollow>()!.Object.Forward);
            // The product is negative when the camera looks towards the middle: at z = 20 it must
            // face towards smaller z, at z = -20 towards larger.
            Assert.That(view.Z * Player(name).Object.Position.Z, Is.LessThan(0), name);
        }
    }

    /// <summary>One starts anywhere, but knows by then where above is.</summary>
    [GameTest]
    public void In_a_brawl_who_comes_back_keeps_his_view()
    {
        using var battle = Empty(BrawlArena);
        var ann = battle.Join("Ann");
        battle.Begin();
        static float Side() => Camera.Main!.Object.FindAbove<SmoothFollow>()!.Object.Forward.Z;
        var side = ann.Do(Side);
        for (var life = 0; life < 5; life++)
        {
            // Kept from before the death, because the wait has to tell the new tank from the old
            // one of the same name.
            var old = Player("Ann");
            old.SerApplyDead(DeadType.DamageDead);
            battle.Until(() => NetGameController.playersObjectPool.Exists(tank => tank.nickName == "Ann" && tank != old && tank.hp > 0));
            // Gives Ann's side time to receive the new tank and the camera time to come to it.
            battle.Frames(30);
            Assert.That(ann.Do(Side), Is.EqualTo(side).Within(0.01f), $"{Player("Ann").Object.Position}");
        }
    }

    [GameTest]
    public void The_best_three_win_a_brawl()
    {
        using var battle = Empty(BrawlArena);
        battle.Begin();
        // The seats run from the worst score to the best, so an order by seat would give the
        // opposite result.
        var tanks = Enumerable.Range(0, 5).Select(static i => Put(new(i * 4 - 8, 0, 0), team: 0)).ToArray();
        for (var i = 0; i < tanks.Length; i++)
            tanks[i].Score = i;
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        Assert.That(tanks.Select(static tank => (tank.serReport!.result, tank.serReport.mvp)), Is.EqualTo(new[] { (-1, false), (-1, false), (1, false), (1, false), (1, true) }));
    }

    /// <summary>First comes who has died less often, then who has hurt the others more.</summary>
    [GameTest]
    public void Of_equals_the_first_seat_does_not_win()
    {
        using var battle = Empty(BrawlArena);
        battle.Begin();
        foreach (var (deaths, damage) in new[] { (2, 0), (1, 100), (1, 200), (0, 0) })
        {
            // Deaths and damage also set the place, which puts the four tanks apart from each
            // other.
            var tank = Put(new(4 * deaths - 8, 0, damage / 20f), team: 0);
            tank.Score = 5;
            (tank.serReport!.battleStatics.be_destroy_count, tank.serReport.battleStatics.cause_damage) = (deaths, damage);
        }
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        // In the order of the seats: nobody has died less than the last one, so he is first. Of
        // the two with one death, 200 damage goes before 100. Two deaths make the last rank, and
        // the last does not win.
        Assert.That(Match.Seats.Reports.Select(static report => (report.rank, report.result)), Is.EqualTo(new[] { (3, -1), (2, 1), (1, 1), (0, 1) }));
    }

    [GameTest]
    public void Of_equals_in_a_team_the_crown_is_on_the_upper_line()
    {
        using var battle = Empty(TeamArena);
        battle.Begin();
        var tanks = new[] { Put(default, team: 1), Put(Away, team: 1) };
        // Both have the same score, so the deaths decide, and the crown goes to the second seat.
        tanks[0].serReport!.battleStatics.be_destroy_count = 2;
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        Assert.That(tanks.Select(static tank => tank.serReport!.mvp), Is.EqualTo(new[] { false, true }));
    }

    /// <summary>Two points, for it is thrown from right above the ring.</summary>
    [GameTest]
    [TestCase(TeamArena, 2, 0, TestName = "In a team fight a basket's points are the team's")]
    [TestCase(TeamArena, 2, 0, true, TestName = "They are even if who has thrown has left meanwhile")]
    [TestCase(ZoneArena, 10, 0, TestName = "In the fight for a mat each point of a basket is three seconds on it")]
    [TestCase(BrawlArena, 0, 1, TestName = "In a brawl any basket is a point for who has thrown")]
    public void Baskets(string arena, int team, int own, bool leaves = false)
    {
        using var battle = Empty(arena);
        battle.Begin();
        var thrower = Put(Away, arena == BrawlArena ? 0 : 1);
        var hoop = Template.Make("Devices/Hoop", at: new(0, 10, 0)).FindBelow<Game.Devices.Hoops.BasketHoop>()!.Object.Position;
        // Starts one metre above the ring and flies straight down, so it falls through whatever
        // the thrower does meanwhile. On the mat two points are worth six seconds: 6 * 100 / 60 =
        // 10.
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.BasketBallBomb,
            Payload.Of(new ShellCommand(NetFrame.CurrentFrame, hoop + new Vector3(0, 1, 0), new(0, -1, 0))), thrower.Object, new DamageInfo());
        if (leaves)
            thrower.Object.Destroy();
        battle.Frames(Second);
        Assert.That((Points, thrower.Score), Is.EqualTo(((team, 0), own)));
    }

    sealed class FireTank : NetTankBody
    {
        public override TankType tankType => TankType.FireTank;
    }
}
