/*
 * Plays whole arena battles between a server and guests in the same process, and checks seats,
 * teams, scores, the mat and what guests read on their screens. A test opens an ArenaBattle, lets
 * people in with Join or Start, moves time on with Frames or Until, and then looks. Outside of Do
 * the static names such as Match, Scene and Network speak of the server, and inside it of that
 * guest, so one static method can be put to both. What one side does needs frames before the other
 * side can show it.
 */
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Results;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Turrets;
using Game.Devices.Detectors;
using Game.Devices.Springs;
using Tests.Net;
using static Tests.Battle.ArenaBattle;

namespace Tests.Battle;

/// <summary>Battles of six, people and computers.</summary>
public sealed class ArenaTests
{
    /// <summary>One of everything, and a team fight.</summary>
    const string Arena = "Game_OL_0", TeamArena = "Game_OL_2";

    /// <summary>
    /// Destroyed tanks are left out and the rest sorted by seat, so that the result can be compared
    /// with a list written seat by seat, in whatever order the scene yields them.
    /// </summary>
    static IEnumerable<(int Seat, bool IsPerson)> Seated =>
        Scene.FindAll<NetTankBody>().Where(static tank => !tank.Object.IsDestroyed).OrderBy(static tank => tank.seatID).Select(static tank => (tank.seatID, tank.controledByPlayer));

    [GameTest]
    public void The_computer_fills_all_seats_and_gives_one_up_for_who_comes()
    {
        using var battle = WithAnn(out var ann);
        Assert.That(Seated, Is.EqualTo(new[] { (0, true), (1, false), (2, false), (3, false), (4, false), (5, false) }));
        battle.Join("Ann");
        // The second person takes seat 3 from the computer, not seat 1; the others keep theirs,
        // and there are still six tanks.
        Assert.That(Seated, Is.EqualTo(new[] { (0, true), (1, false), (2, false), (3, true), (4, false), (5, false) }));
        var names = Names();
        Assert.That(names, Is.Unique.And.Contains("Ann").And.Contains("Ann 2"));
        Assert.That(Match.Seats.Reports.Select(static report => report.nickname), Is.EquivalentTo(names));
        // Names captures nothing, so it can run on Ann's side too and read her own copies of the
        // tanks.
        Assert.That(ann.Do(Names), Is.EquivalentTo(names), "who leads a battle and fights in it speaks of the same tanks as his guests");

        static List<string> Names() => [.. Scene.FindAll<NetTankBody>().Select(static tank => tank.nickName)];
    }

    [GameTest]
    public void Who_comes_back_has_his_seat_and_score_again_whoever_has_come_meanwhile()
    {
        using var battle = WithAnn(out var ann);
        battle.Until(static () => Match.state == GameState.InGame);
        battle.Join("Bob");
        Player("Ann").Score = 7;
        ann.Do(static () => Network.Stop());
        battle.Frames(30);
        Assert.That(Seated.First(), Is.EqualTo((0, false)), "the computer drives on");
        // Cid comes while a computer drives Ann's tank in seat 0. If that seat counted as free for
        // newcomers, he would get it, and the wait for Ann below would end with the wrong person.
        battle.Join("Cid");
        ann.Do(Network.StartClient);
        battle.Until(static () => NetGameController.playersObjectPool.Exists(static player => player.seatID == 0));
        battle.Frames(5);
        // A count of six shows that Ann has replaced the computer in her seat and not been added
        // beside it.
        Assert.That((Player("Ann").Score, Seated.Count()), Is.EqualTo((7, 6)));
    }

    /// <summary>To the mat, or to the nearest enemy.</summary>
    [GameTest, TestCase(Arena), TestCase(TeamArena)]
    public void An_arrow_leads_to_what_one_fights_for(string arena)
    {
        using var battle = Empty(arena);
        var ann = battle.Join("Ann");
        // The enemy stands opposite Ann, mirrored through the middle of the map.
        var enemy = Put(-Player("Ann").Object.Position, team: 2);
        battle.Begin();
        battle.Frames(3 * Second);
        Assert.That(ann.Do(static () => Scene.Find<TrailArrow>()!.Look.IsActive), Is.False, "at first one looks about");
        battle.Frames(2 * Second);
        // Where the map has a mat, that is the goal; where there is none, the null falls through
        // to the enemy.
        var (here, goal) = (Player("Ann").Object.Position, Scene.Find<OccupiedPlace>()?.Object.Position ?? enemy.Object.Position);
        var arrow = ann.Do(static () => Scene.Find<TrailArrow>() is { Look.IsActive: true } arrow ? arrow.Object.Position : default);
        List<Vector3> way = [];
        Assert.That(NavGround.instance!.FindPath(here, goal, way));
        // Heights are set to zero, as the arrow need not float at ground level. It has to be
        // within a metre of the way at 3, 4 or 5 metres from the tank: on a straight way, one at
        // 2.5 metres passes, being half a metre from the first point.
        Assert.That(((float[])[3, 4, 5]).Min(metres => Vector3.Distance(arrow with { Y = 0 }, NavGround.Follow(way, metres).Place with { Y = 0 })), Is.LessThan(1));
    }

    [GameTest]
    public void When_the_last_person_has_gone_the_battle_waits_anew()
    {
        using var battle = WithAnn(out var ann);
        battle.Until(static () => Match.state == GameState.InGame);
        ann.Do(static () => Network.Stop());
        battle.Frames(30);
        // The computers go as well: no tank is left, not even those that filled the other five
        // seats.
        Assert.That((Match.state, Seated.Count()), Is.EqualTo((GameState.Idle, 0)));
    }

    [GameTest]
    public void Six_people_have_six_seats_and_six_lines_and_the_seventh_reads_why_he_has_none()
    {
        using var battle = new ArenaBattle(TeamArena);
        var people = Enumerable.Range(0, 6).Select(i => battle.Join($"P{i}")).ToArray();
        Assert.That(Seated, Is.EqualTo(Enumerable.Range(0, 6).Select(static seat => (seat, true))));
        // The pool is in the order of joining, so this shows people being dealt to the two teams
        // in turn.
        Assert.That(NetGameController.playersObjectPool.Select(static player => player.teamID), Is.EqualTo(new[] { 1, 2, 1, 2, 1, 2 }));
        var late = battle.Start("P6");
        battle.Frames(2 * Second);
        Assert.That(late.Do(Word), Is.EqualTo(Localization.Get("PG_Full")));
        battle.Until(static () => Match.state == GameState.InGame);
        battle.Frames(20);
        // Ends the battle at once instead of playing out its time; the frames after it let the
        // report reach the guests.
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        battle.Frames(20);
        foreach (var person in people)
            Assert.That(person.Do(static () => Scene.FindAll<GameResultUICell>().Count(static cell => cell.report.nickname is { Length: > 0 })), Is.EqualTo(6));
        Assert.That(people.Count(static person => person.Do(static () => Scene.FindAll<GameResultUICell>().Any(static cell => cell.isLocalPlayer))), Is.EqualTo(6), "each finds his own");
        // The six are still there, but now the newcomer reads that the battle is over and not that
        // it is full.
        late = battle.Start("P7");
        battle.Frames(30);
        Assert.That(late.Do(Word), Is.EqualTo(Localization.Get("AR_Over")));
    }

    /// <summary>The server has been told who will come.</summary>
    [GameTest]
    [TestCase(true, 1.5f, TestName = "A battle begins as soon as those are there for whom it waits")]
    [TestCase(false, 13, TestName = "A battle does not wait for ever")]
    public void Waiting(bool comes, float seconds)
    {
        using var battle = new ArenaBattle(TeamArena, new(TeamArena) { Players = [7, 8] });
        battle.Join("Ann", id: 7);
        battle.Frames(5 * Second);
        Assert.That(Match.state, Is.EqualTo(GameState.Idle));
        if (comes)
            battle.Join("Bob", id: 8);
        // When Bob comes, time counts from his joining. When he does not, the five seconds already
        // waited above are added by setting the start back, so that the case's 13 seconds mean the
        // whole wait.
        var start = Time.RealNow - (comes ? 0 : 5);
        battle.Until(static () => Match.state == GameState.Init);
        // With Bob the limits are 0 and 3 seconds, without him 12 and 14.5. The lower one proves
        // that the server did not give up on him early.
        Assert.That(Time.RealNow - start, Is.InRange(comes ? 0 : seconds - 1, seconds + 1.5));
    }

    [GameTest]
    [TestCase(3, 13, TestName = "Without computers one warms up for a while")]
    [TestCase(4, 1, TestName = "Four people need no warm-up")]
    public void WarmUp(int people, float seconds)
    {
        using var battle = new ArenaBattle(TeamArena, new(TeamArena) { HasComputerPlayers = false });
        var first = battle.Join("P0");
        battle.Until(static () => Match.state == GameState.InGame);
        battle.Join("P1");
        // In the warm-up nobody has a team yet: the fight to come deals out teams 1 and 2, so a
        // sum of 0 means that both still have 0.
        Assert.That((Match.CurrentPlayMode, NetGameController.playersObjectPool.Select(static player => player.teamID).Sum()), Is.EqualTo((Scene.Find<TempChaosFightMode>(), 0)));
        Assert.That(first.Do(static () => GameInfoText.Instance!.infoText.Text), Does.EndWith(Localization.Get("AR_WarmUp")));
        // Points from the warm-up must not count; the zeros expected below would show it if they
        // did.
        Player("P0").Score = 3;
        var start = Time.RealNow;
        for (var i = 2; i < people; i++)
            battle.Join($"P{i}");
        battle.Until(static () => Match.CurrentPlayMode is TeamFightMode);
        Assert.That(Time.RealNow - start, Is.InRange(0, seconds));
        battle.Frames(5);
        // Seats 0 to 2 belong to team 1 and 3 to 5 to team 2, so four people in the order of
        // joining get seats 0, 3, 1 and 4. With three people the last entry is dropped.
        Assert.That(NetGameController.playersObjectPool.Select(static player => (player.teamID, player.seatID, player.Score)),
            Is.EqualTo(new[] { (1, 0, 0), (2, 3, 0), (1, 1, 0), (2, 4, 0) }.Take(people)));
        // One point for the first team decides the battle, so its members get 1 as their result
        // and the others -1.
        Match.teamAScore = 1;
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        Assert.That(NetGameController.playersObjectPool.Select(static player => player.serReport!.result), Is.EqualTo(new[] { 1, -1, 1, -1 }.Take(people)));
    }

    [GameTest]
    public void Who_was_cut_off_in_the_warm_up_begins_the_battle_like_all_others()
    {
        using var battle = Empty(TeamArena);
        var (ann, _) = (battle.Join("Ann"), battle.Join("Bob"));
        battle.Until(static () => Match.state == GameState.InGame);
        Player("Ann").Score = 3;
        ann.Do(static () => Network.Stop());
        battle.Until(static () => NetGameController.playersObjectPool.Count == 1);
        // The battle proper begins while Ann is away, so her 3 points belong to a warm-up that is
        // over when she returns. Within a battle, a returning player keeps his score.
        battle.Begin();
        ann.Do(Network.StartClient);
        battle.Until(static () => NetGameController.playersObjectPool.Count == 2);
        Assert.That((Player("Ann").Score, Player("Ann").serReport!.team_id), Is.EqualTo((0, 1)));
    }

    [GameTest]
    public void Who_comes_late_sees_what_has_been_taken_and_who_holds_the_mat()
    {
        using var battle = WithAnn(out _);
        battle.Until(static () => Match.state == GameState.InGame);
        BaseTankController.tankControllerTrigger = BaseTurretController.turretControllerTrigger = false; // or the computer takes the mat, or Ann's tank
        var (zone, cube) = (Scene.Find<OccupiedPlace>()!, Scene.FindAll<NetTankEnterDetector>().First(static thing => thing.disableAfterEnter));
        // Bob will have objects of his own for the mat and the cube, so they are looked up on his
        // side by network id and not by the server's references.
        var (zoneId, cubeId) = (zone.Net.Id, cube.Net.Id);
        cube.ProcessOnTankEnter((NetTankBody)Player("Ann"));
        Player("Ann").Object.Position = zone.Object.Position;
        battle.Until(() => zone.Holder == 1);
        // Bob joins after both events, so he can know of them only from the state that he is given
        // on arrival, not from having seen the change.
        Assert.That(battle.Join("Bob").Do(() => (Network.Find(zoneId)!.Object.Get<OccupiedPlace>().Holder,
            Network.Find(cubeId)!.Object.Get<NetTankEnterDetector>() is { Triggered: true, render.IsActive: false })),
            Is.EqualTo((1, true)));
    }

    /// <summary>Over a line that delays by a tenth of a second and loses a twentieth.</summary>
    [GameTest]
    public void A_spring_throws_a_guest_to_where_he_sees_himself_land()
    {
        using var battle = Empty(Arena);
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, 1);
        var ann = battle.Join("Ann");
        battle.Begin();
        var spring = Scene.FindAll<NetSpringBox>().First().Object.Position;
        var tank = (NetTankBody)Player("Ann");
        // Three metres before the spring along Z; the guest then drives towards positive Z and
        // onto it.
        tank.ChangePosition(spring - new Vector3(0, 0, 3));
        battle.Frames(Second);
        var (highest, landing) = (0f, default(Vector3));
        // The default vector stands for "not landed yet", and five seconds are the limit if he
        // never lands.
        for (var i = 0; i < 5 * Second && landing == default; i++)
        {
            ann.Do(() =>
            {
                var own = (NetTankBody)BaseCampObject.localCampObject!;
                // He drives until he is a metre up and then lets go, so that the flight is the
                // spring's work alone.
                if (highest < 1)
                    own.ApplyMoveTowards(new(0, 1), 1);
                highest = Math.Max(highest, own.Object.Position.Y);
                // Being near the ground counts as landing once he has been above 2 metres;
                // otherwise the approach itself would count.
                if (highest > 2 && own.Object.Position.Y < 0.3f)
                    landing = own.Object.Position;
            });
            battle.Frames();
        }
        TestContext.Out.WriteLine($"{highest:0.0} m high, {landing.Z - spring.Z:0.0} m far");
        Assert.That(highest, Is.InRange(7, 9));
        // The server hears of the landing late, and a correction to the guest would need time as
        // well, so both places are compared after another second.
        battle.Frames(Second);
        Assert.That(Vector3.Distance(tank.Object.Position, landing), Is.LessThan(1), "on the server");
        Assert.That(Vector3.Distance(ann.Do(static () => BaseCampObject.localCampObject!.Object.Position), landing), Is.LessThan(1), "nothing has pulled him back");
    }

    /// <summary>One person does nothing, and the computer plays.</summary>
    [GameTest]
    public void Both_sides_hold_the_mat_for_a_while()
    {
        // A seeded source, set before the battle is made, lets the computers draw the same numbers
        // in each run.
        Chance.Source = new Random(3).NextDouble;
        using var battle = new ArenaBattle("Game_OL_5");
        battle.Join("Ann");
        battle.Until(static () => Match.state == GameState.InGame);
        // The smaller score has to reach 5, so 12 to 4 plays on and 12 to 5 stops. The loop also
        // ends after 180 seconds or with the battle, and the check below then decides.
        for (var i = 0; i < 180 * Second && Math.Min(Match.teamAScore, Match.teamBScore) < 5 && Match.state == GameState.InGame; i++)
            battle.Frames();
        TestContext.Out.WriteLine($"{Match.teamAScore} to {Match.teamBScore} after {Match.GameTime:0} s");
        Assert.That(Math.Min(Match.teamAScore, Match.teamBScore), Is.GreaterThanOrEqualTo(5));
    }

    /// <summary>
    /// The caller owns the battle and has to dispose of it. Ann holds seat 0 when this returns.
    /// </summary>
    static ArenaBattle WithAnn(out Peer ann)
    {
        var battle = new ArenaBattle(Arena);
        ann = battle.Join("Ann");
        // Five computers and Ann make six. The frames after it let her side catch up with the
        // server.
        battle.Until(static () => NetGameController.aiObjectPool.Count >= 5);
        battle.Frames(5);
        return battle;
    }

    /// <summary>What somebody reads who has not been let in.</summary>
    static string Word() => AlertView.instance.Alive() is { Object.IsActive: true } alert ? alert.alertText.Text : "";
}
