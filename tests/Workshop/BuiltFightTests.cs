/*
 * Lets computers fight each other in four arenas and prints how each battle went; the first test
 * alone asserts something, the others are there to be read. Each test seeds Chance, opens an
 * arena, begins the battle and only then fills the seats with Enter. From there a loop takes one
 * second of the game at a time: Drive gives a computer to every tank that has none, the battle
 * runs on, and the test takes its samples. So whatever is measured here is known to the second at
 * best.
 */
using Game.Ai;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Workshop;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Monsters;
using Tests.Battle;
using Tests.Tanks;

namespace Tests.Workshop;

/// <summary>Watches computers in the built arenas, for who changes their maps. It takes a while.</summary>
public sealed class BuiltFightTests
{
    /// <summary>
    /// Seats without a type of their own take theirs from here by number, so there must be no more
    /// such seats than entries.
    /// </summary>
    static readonly string[] Types = ["E1", "E5", "E10", "E2", "E6", "E8"];

    static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;

    /// <summary>Six fight for two minutes. Nobody may get stuck.</summary>
    [Explicit, GameTest, TestCase("Game_OL_15"), TestCase("Game_OL_16"), TestCase("Game_OL_17")]
    public void Computers_fight_for_two_minutes(string arena)
    {
        const int LongestStay = 32; // so long one works at most on a wall
        Chance.Source = new Random(2).NextDouble;
        using var battle = ArenaBattle.Empty(arena);
        battle.Begin();
        for (var seat = 0; seat < Config.maxPlayerCount; seat++)
            Enter(seat);
        // The bricks are counted once the tanks are in and before the first second runs; all later
        // counts are taken from this one.
        var (deaths, lost, news, bricks) = (0, 0, new List<string>(), Bricks());
        var (marks, wears) = (new Dictionary<int, (Vector3 Place, int Since)>(), new List<string>());
        BaseLifeObject.onDeadGlobal += life =>
        {
            // Who dies lower than 1.5 m is counted as fallen off the map, whatever killed him.
            deaths++;
            if (life.Object.Position.Y < 1.5f)
                lost++;
        };
        for (var second = 0; second < 120 && Match.state == GameState.InGame; second++)
        {
            Drive();
            battle.Frames(Second);
            // A mark holds where a tank was and since when. Moving more than a metre from it or
            // being dead sets a new one. The test is for exactly LongestStay, so one stay is told
            // once: marked at second 10, it is news at second 42 and not again at 43.
            foreach (var tank in Players())
                if (!marks.TryGetValue(tank.seatID, out var mark) || tank.hp <= 0 || Vector3.Distance(tank.Object.Position, mark.Place) > 1)
                    marks[tank.seatID] = (tank.Object.Position, second);
                else if (second - mark.Since == LongestStay)
                    news.Add($"{tank.tankType} stays at {tank.Object.Position:0.0} since {mark.Since} s");
            // True at seconds 19, 39, 59 and so on. Each number is the whole loss since the start,
            // not that of the last 20 seconds.
            if (second % 20 == 19)
                wears.Add($"{bricks - Bricks()}");
        }
        TestContext.Out.WriteLine($"{arena}: {deaths} deaths, {lost} of them below the map; quarters of bricks gone every 20 s: {string.Join(' ', wears)} of {bricks}; "
            + $"points {Match.teamAScore} to {Match.teamBScore}. ");
        Assert.That(news, Is.Empty);
    }

    /// <summary>Whole battles of teams with the same tanks. They should be near each other for more than half of each, and no side should win them all.</summary>
    [Explicit, GameTest]
    public void Battles_stay_open([Values("Game_OL_15", "Game_OL_16")] string arena, [Range(2, 21)] int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        using var battle = ArenaBattle.Empty(arena);
        battle.Begin();
        // Only the place within the team counts, so seats a team's size apart get the same tank.
        // The seed shifts the choice, and an odd one takes every second type: for places 0, 1, 2,
        // seed 2 gives E10, E2, E6, and seed 3 gives E2, E8, E5.
        for (var seat = 0; seat < Config.maxPlayerCount; seat++)
            Enter(seat, Types[(seat % Config.teamSize * (1 + seed % 2) + seed) % Types.Length]);
        var (scores, second) = (new List<(int A, int B)>(), 0);
        for (; Match.state == GameState.InGame; second++)
        {
            Drive();
            battle.Frames(Second);
            scores.Add((Match.teamAScore, Match.teamBScore));
        }
        // How many points apart still counts as near; the moat gets the wider margin.
        var near = arena == "Game_OL_16" ? 20 : 2;
        // The last second at which the teams were near, even if one had been far ahead before:
        // with index 59 as the last such score, open is 60. If they never were, -1 + 1 gives 0.
        var open = scores.FindLastIndex(score => Math.Abs(score.A - score.B) <= near) + 1;
        var tanks = Players().OrderBy(static tank => tank.seatID).Select(static tank => tank.tankType);
        // The scores after 15, 30, 45 seconds and so on, then the final one, which appears twice
        // if the battle lasted a multiple of 15. It needs at least one second of battle.
        var each = scores.Where(static (_, i) => i % 15 == 14).Append(scores[^1]);
        TestContext.Out.WriteLine($"{arena}, {seed:00}, {string.Join(' ', tanks)}: {second} s, open until {open}; "
            + $"every 15 s {string.Join(' ', each.Select(static score => $"{score.A}:{score.B}"))}");
    }

    /// <summary>
    /// Whole battles for the moat between any tanks, as computers have them: one team is mostly stronger. With the monsters, who is behind should take the lead again
    /// more often, and the better team should still win.
    /// </summary>
    [Explicit, GameTest]
    public void Unequal_teams_fight_for_the_moat([Values] bool hasMonsters, [Range(1, 12)] int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        using var battle = ArenaBattle.Empty("Game_OL_16");
        // Switched off before the battle begins, but left in the scene, as the loop below reads
        // IsInhaling from it in both cases.
        if (!hasMonsters)
            Scene.Find<Tantrum>()!.IsEnabled = false;
        battle.Begin();
        // A random key for each type shuffles them. The array keeps that order; a bare query would
        // shuffle again for each seat and for the line printed at the end.
        var types = TankNetWorkManager.AITankTypes.Select(static type => $"{type}").Where(static type => Template.Has(ResourcePath.TankRoot + type)).OrderBy(_ => Chance.Between(0, 1f)).ToArray();
        for (var seat = 0; seat < Config.maxPlayerCount; seat++)
            Enter(seat, types[seat]);
        var (leader, turns, second, blows, isInhaling) = (0, 0, 0, 0, false);
        for (; Match.state == GameState.InGame; second++)
        {
            Drive();
            battle.Frames(Second);
            var now = Math.Sign(Match.teamAScore - Match.teamBScore);
            // A draw does not end a lead: from 1 over 0 to -1 is one turn, from 1 over 0 back to 1
            // is none. The first lead of a battle is no turn either, as leader is still 0.
            if (now != 0 && now == -leader)
                turns++;
            leader = now == 0 ? leader : now;
            // Counts beginnings only: a breath that lasts three samples is one blow. This must
            // come before isInhaling takes the new value.
            blows += !isInhaling && Scene.Find<Tantrum>()!.IsInhaling ? 1 : 0;
            isInhaling = Scene.Find<Tantrum>()!.IsInhaling;
        }
        TestContext.Out.WriteLine($"Moat, monsters {hasMonsters}, {seed:00}: {second} s, {Match.teamAScore}:{Match.teamBScore}, "
            + $"the lead has changed {turns} times, {blows} blows; {string.Join(' ', types.Take(6))}");
    }

    /// <summary>They should win every other time.</summary>
    [Explicit, GameTest]
    public void Three_average_players_guard_the_shop([Values(1, 2, 3, 4, 5, 6, 7, 8)] int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        using var battle = ArenaBattle.Empty("Game_OL_18");
        battle.Begin();
        for (var seat = 0; seat < Config.teamSize; seat++)
            Enter(seat);
        var second = 0;
        for (; Match.state == GameState.InGame && second < 160; second++)
        {
            Drive();
            battle.Frames(Second);
        }
        // What still lives of team 2. Anything there that is no tank shows its place without a
        // type.
        var left = BaseLifeObject.LifeObjectsPool.Where(static life => life is { teamID: 2, hp: > 0 }).Select(static life => $"{(life as NetTankBody)?.tankType} {life.Object.Position:0}");
        TestContext.Out.WriteLine($"After closing, {seed}: {second} s, left: {string.Join(", ", left)}");
    }

    static NetGameController Match => NetGameController.instance!;

    /// <summary>
    /// Reads the pool anew whenever it is gone through, so tanks that have joined since are among
    /// them.
    /// </summary>
    static IEnumerable<NetTankBody> Players() => NetGameController.playersObjectPool.OfType<NetTankBody>();

    /// <summary>Quarters of bricks and tins that stand.</summary>
    static int Bricks() => Map.Blocks!.All.Where(static block => block.Block.IsBreakable)
        .Sum(static block => Enumerable.Range(0, QuadLife.Length).Count(quarter => block.Block.Wear[quarter] < QuadLife.Gone));

    /// <param name="type">That of the seat, unless given.</param>
    static void Enter(int seat, string? type = null)
    {
        var start = Match.PlayMode.GetStartPosBySeatID(seat);
        var tank = TankField.Put(type ?? Types[seat], start, Match.PlayMode.GetTeamIDBySeatID(seat), before: made => made.LocalRotation = Match.PlayMode.StartTurn(start));
        Match.PlayMode.OnAddPlayerStartPosAndTeamID(tank, seat, out _, out _);
        tank.seatID = seat;
        tank.serReport = new() { nickname = tank.nickName = $"{tank.tankType}", team_id = tank.teamID };
        // Comes last: from here on Players finds the tank, by then with its seat and name, and the
        // next Drive gives it a computer.
        NetGameController.playersObjectPool.Add(tank);
    }

    /// <summary>Who comes back has a new tank.</summary>
    static void Drive()
    {
        // The check keeps a tank from getting a second computer. As this runs once a second, a new
        // tank may stand idle for up to that long.
        foreach (var tank in Players().Where(static tank => tank.Object.Find<BTTankController>() == null))
            tank.Object.Add(new BTTankController { Character = BTAILevel.DodgePVPAI });
    }
}
