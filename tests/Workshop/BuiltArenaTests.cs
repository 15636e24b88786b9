/*
 * Battles are played here on arenas built of blocks, to check what their machinery does to tanks,
 * bricks and coins: great balls, monsters in a moat, pigs full of gold, the guards of a toy shop.
 * A test opens a battle, places its tanks by hand and lets time pass with Frames or Until, so an
 * event is met at a chosen moment of its course. A map other than the arena's own goes into the
 * static Order before the battle is made, which takes it from there. Clients from Join or Watch
 * run their checks inside Do, where the static lookups find their own scene and not that of the
 * server.
 */
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Modes;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Data.Workshop;
using Game.Workshop;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;
using Game.Workshop.Online.Monsters;
using Game.Workshop.Online.Savings;
using Game.Workshop.Online.Shop;
using Game.Workshop.Online.Wreckers;
using Tests.Battle;
using Tests.Net;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Workshop;

public sealed class BuiltArenaTests
{
    /// <summary>
    /// Index 0 holds the starts of team 1 and index 1 those of team 2. They are gathered anew at
    /// each access from static lists, so a battle on the arena has to be open before they are asked
    /// for.
    /// </summary>
    static Vector3[][] Teams => [[.. TeamStartPosition.teamAPoses.Select(static start => start.Position)], [.. TeamStartPosition.teamBPoses.Select(static start => start.Position)]];

    /// <summary>Nobody is sooner in the middle than the others, and nobody is shut in for ever.</summary>
    [GameTest]
    [TestCase("Game_OL_15")]
    [TestCase("Game_OL_16")]
    public void Both_teams_have_the_same_way(string arena)
    {
        using var battle = new TestBattle(arena);
        battle.Frames(2);
        var (ground, way) = (NavGround.instance!, new List<Vector3>());
        // Without a place to occupy, the goal is a point 4.5 m beside the centre. The second team
        // is measured to the mirrored point, at -4.5, so that each has the goal that lies to it as
        // the other's does to the other.
        var middle = Scene.FindAll<OccupiedPlace>().FirstOrDefault()?.Object.Position ?? new(4.5f, 2, 0);
        // The legs between neighbouring corners of the path are added up. All calls share the
        // list, so the sum is taken at once, before the next search writes into it; a start
        // without a path fails here, which is how somebody shut in is found.
        float Length(Vector3 start, Vector3 goal)
        {
            Assert.That(ground.FindPath(start, goal, way), $"from {start} to {goal}");
            return way.Zip(way.Skip(1), Vector3.Distance).Sum();
        }
        var ways = Teams.Select((starts, team) => starts.Average(start => Length(start, team == 0 ? middle : middle with { X = -middle.X }))).ToArray();
        Assert.That((Teams[0].Length, Teams[1].Length), Is.EqualTo((3, 3)));
        // The longer average may exceed the shorter by less than a twentieth: 20 and 20.8 m give
        // 1.04 and pass, 20 and 21.2 m give 1.06 and fail.
        Assert.That(ways.Max() / ways.Min(), Is.LessThan(1.05f), $"{ways[0]:0.0} and {ways[1]:0.0} m");
    }

    /// <summary>What one team finds on its way, the other one finds on its own: whoever looks at the map from the other side sees the same, seat by seat.</summary>
    [GameTest]
    [TestCase(PVPMode.TeamFight)]
    [TestCase(PVPMode.Occupied)]
    public void Maps_for_two_teams_look_the_same_from_both_sides(PVPMode kind)
    {
        foreach (var map in OwnMaps.PoolOf(CMapGameMode.PVP, kind).Select(static map => map.data))
        {
            var things = map.Things().Where(static thing => $"{thing.RawID}" != CMapCommon.WATER_ID) // it is all around, wherever it stands
                .Select(static thing => (thing.RawID, thing.Cell, thing.Rotation)).ToArray();
            // Half a turn of the whole map has to give the same set of things, in whatever order.
            // A slope turns with it by two quarters, so 3 becomes 1; the rotation of other things
            // is left as it is, and they must have the same one on both sides.
            Assert.That(things.Select(thing => (Other(thing.RawID), Across(thing.Cell, map.boundXY), thing.RawID == Block.Slope ? (thing.Rotation + 2) % 4 : thing.Rotation)), Is.EquivalentTo(things));
        }

        // Cells count from 0, hence the 1 taken off. On a board of 18 by 12, cell (2, 0, 3) goes
        // to (15, 0, 8), and the height stays.
        static XYZPos Across(XYZPos cell, XZPos bound) => new(bound.x - 1 - cell.x, cell.y, bound.z - 1 - cell.z);
        // The ids of the seats follow one another, first one team and then the other. With three
        // in a team, the second seat is 1 and becomes (1 + 3) % 6 = 4, and 4 becomes 7 % 6 = 1
        // again. Ids outside that range belong to no seat and pass unchanged.
        static int Other(int id) => id - CMapCommon.TEAM_A1_ID is >= 0 and < 2 * Config.teamSize and var seat ? CMapCommon.TEAM_A1_ID + (seat + Config.teamSize) % (2 * Config.teamSize) : id;
    }

    /// <summary>Somebody has built it, the server is told to play it, and all who come stand on it.</summary>
    [GameTest]
    public void Everybody_gets_the_map_that_the_battle_was_ordered_for()
    {
        // The braces in the title are there to be kept: a title that is put through a format with
        // arguments would lose them, and the check of the mode's text below would fail.
        var map = new CMapContent { map_id = 1234, mapTitle = "My {0} Hill", owner_name = "Tim", data = MapDrawing.Read("PVP\n########  .b..b...\n########  .b...b..").data };
        // The order has to stand before the battle is made, since the scene is built from it as it
        // loads.
        NetGameControllerBase.Order = new("Game_OL_17") { Built = map };
        using var battle = new TestBattle("Game_OL_17");
        var client = battle.Join();
        battle.Frames(3);
        client.Do(() =>
        {
            Assert.That(CMapGameSceneModule.Instance!.GetMapJson(0, CMapGameMode.PVP), Is.EqualTo(map.data.ToJson()));
            Assert.That(NetGameController.instance!.WantGamePlayMode.InGameModeInfo(), Does.Contain("My {0} Hill").And.Contains("Tim").And.Contains(Localization.Get("GMIT_In_ChaosFight")));
            Assert.That(Scene.FindNamed("room"), Is.Not.Null, "the blanket of the game's own map no longer lies over it");
        });
        // The order is static and outlives this battle, so going on to the next game has to clear
        // the map, or that would be played on it again.
        NetGameController.instance!.StartNextGame();
        Assert.That(NetGameControllerBase.Order.Built, Is.Null, "the next battle is another one");
    }

    /// <summary>Three metres before a wall, and with four shells.</summary>
    [GameTest]
    public void Who_fires_at_the_wrecking_ball_sends_it_through_bricks()
    {
        using var battle = new TestBattle("Game_OL_15", isHost: true);
        battle.Frames(30);
        // The ball is told from other fragile things by a part of its name.
        var (map, ball) = (CMapGameSceneModule.Instance!.targetRoot, Scene.FindAll<Fragile>().First(static thing => thing.Object.Name.Contains("Wrecking")).Object);
        ball.Position = map.TopOf(new(12, 0, 3));
        for (var shot = 0; shot < 4; shot++)
        {
            // Each shell starts 3 m behind the ball, wherever that has rolled by now, and so
            // pushes it further along Z. At 20 m/s it is there after 0.15 s; the rest of the 50
            // frames is for the ball to roll.
            Range.Fire(from: ball.Position + new Vector3(0, 1, -3), velocity: new(0, 0, 20));
            battle.Frames(50);
        }
        Assert.That(map.Blocks!.Worn.Count(static block => block.Block.RawID == Block.Brick), Is.GreaterThan(0), $"the ball lies at {ball.Position}");
        // Far out at z 40 the ball is left to itself. Its height four seconds later tells whether
        // it was fetched back or went on falling.
        ball.Position = new(0, 3, 40);
        battle.Frames(4 * Second);
        Assert.That(ball.Position.Y, Is.GreaterThan(2), "it has come back");
    }

    [GameTest]
    public void A_map_for_other_rules_is_not_played()
    {
        // The drawing has no starts for two teams, so the kind of the map in play tells whether
        // this one was taken or the arena's own.
        NetGameControllerBase.Order = new("Game_OL_15") { Built = new() { map_id = 1234, data = MapDrawing.Read("PVP\n########").data } };
        using var battle = new TestBattle("Game_OL_15");
        battle.Frames(2);
        Assert.That(CMapGameSceneModule.Instance!.MapData!.GetPVPModeType(), Is.EqualTo(PVPMode.TeamFight));
    }

    /// <summary>Three places are for people, and those who guard the shop take none of them.</summary>
    [GameTest]
    public void Friends_fight_side_by_side_against_those_who_guard_the_map()
    {
        using var battle = new ArenaBattle("Game_OL_18");
        battle.Join("Ann");
        battle.Begin();
        battle.Frames(60);
        var tanks = BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().ToLookup(static tank => tank.teamID);
        // Only Ann has joined, yet her team must number three, as the free places are filled up.
        // The guards are as many as the map says, so none of them may have been counted among the
        // three.
        Assert.That((tanks[1].Count(), tanks[2].Count()), Is.EqualTo((3, CMapGameSceneModule.Instance!.TotalEnemyTankCount)));
        Assert.That(ArenaBattle.Match.WantGamePlayMode.InGameModeInfo(), Is.EqualTo(Localization.Get("GMIT_In_PVEMode")), "one reads what to do");
        // Seats below maxPlayerCount are for players. A guard on one of them would keep somebody
        // out or share his seat.
        Assert.That(tanks[2].Select(static tank => tank.seatID), Is.Unique.And.All.GreaterThanOrEqualTo(Config.maxPlayerCount));
        Assert.That(tanks[2].Max(static tank => tank.maxHp), Is.LessThan(6000), "they have the numbers of the map, not those of players");
        // With the last guard dead the battle has to end of its own accord; nothing else here ends
        // it, and the loop after this waits for just that.
        foreach (var guard in tanks[2].ToArray())
            guard.SerApplyDead(DeadType.DamageDead);
        battle.Until(static () => NetGameController.instance!.state != GameState.InGame);
        Assert.That(NetGameController.instance!.Seats.Reports.First().result, Is.EqualTo(1));
    }

    /// <summary>Whoever stands on its way flies aside, and lives. Somebody who comes in the middle of it sees the same.</summary>
    [GameTest]
    public void A_great_ball_swings_through_bricks_and_throws_tanks_aside()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        var (crew, tank) = (Scene.Find<WreckingCrew>()!, ArenaBattle.Put(Teams[0][1], team: 1));
        battle.Frames(5 * Second); // nothing hurts it until then
        battle.Until(() => crew.Swing.IsOn);
        // The course and the number of bricks are noted while the ball still threatens, for the
        // tank is put on that course later and the bricks are compared after the blow.
        var (swing, bricks) = (crew.Swing, Standing());
        // This stops ten frames before the warning ends, the last moment at which neither a brick
        // nor a hit point may be missing.
        battle.Frames((int)(Swing.Warning * Second) - 10);
        Assert.That((Standing(), tank.hp), Is.EqualTo((bricks, tank.maxHp)), "it only threatens");
        // Halfway between the hole and the far end the tank stands right on the course, so the
        // ball cannot miss it.
        tank.Object.Position = (swing.hole + swing.far) / 2;
        // The watcher comes in the last frames of the warning. After 25 more the ball is on its
        // way, and he must know the same swing and see one of the two balls away from home.
        var late = battle.Watch();
        battle.Frames(25);
        late.Do(() => Assert.That((Scene.Find<WreckingCrew>()!.Swing, Scene.FindAll<GreatBallPlace>().Count(static ball => ball.IsAtHome)), Is.EqualTo((swing, 1))));
        battle.Until(() => !crew.Swing.IsOn);
        // One pass costs one blow, a fifth of the full hit points: of 1000, 800 are left. A second
        // blow in the same pass would show here.
        Assert.That((Standing() < bricks, tank.hp), Is.EqualTo((true, tank.maxHp * 4 / 5)));
        // The cross product with a direction of length 1 gives the distance from the line of the
        // swing, however far along it the tank lies. For a way along X and an offset of (5, 0, 3)
        // that is 3. It has to exceed the radius, or the tank would still lie in the ball's track.
        Assert.That(Vector3.Cross(swing.Way, tank.Object.Position - swing.hole).Length(), Is.GreaterThan(GreatBall.Radius), $"{swing}: {tank.Object.Position}");
        battle.Frames(10);
        // The bricks are counted again ten frames later, which gives the watcher time to hear of
        // the last ones that fell. His own count is then taken inside Do.
        bricks = Standing();
        late.Do(() => Assert.That((Standing(), Scene.FindAll<GreatBallPlace>().All(static ball => ball.IsAtHome)), Is.EqualTo((bricks, true))));

        // Worn bricks count, too, as long as their cell still holds one. Instance is looked up at
        // each call, so inside Do it is the client's map that is counted.
        static int Standing() => CMapGameSceneModule.Instance!.targetRoot.Blocks!.All.Count(static block => block.Block.RawID == Block.Brick);
    }

    /// <summary>On whichever side of its way one stands, and however often it comes.</summary>
    [GameTest]
    public void No_great_ball_throws_anybody_off_the_map()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        var crew = Scene.Find<WreckingCrew>()!;
        NetTankBody[] tanks = [.. Teams[0].Select(static start => ArenaBattle.Put(start, team: 1))];
        battle.Frames(5 * Second);
        for (var round = 0; round < 8; round++)
        {
            battle.Frames(4 * Second);
            // The tanks are placed after the warning, when the course is known and there is no
            // time left to leave it.
            battle.Until(() => crew.Swing.IsOn && crew.Swing.Age > Swing.Warning);
            var swing = crew.Swing;
            // Up crossed with the way points to its side, so the three stand 2.3 m beside the
            // line, on it, and 2.3 m beyond it. From round to round they also move along it, by
            // -3, 0 and 3 m; in eight rounds each of these comes at least twice.
            for (var i = 0; i < tanks.Length; i++)
                tanks[i].Object.Position = (swing.hole + swing.far) / 2 + Vector3.Cross(Vector3.UnitY, swing.Way) * (2.3f * (i - 1)) + swing.Way * (round % 3 * 3 - 3);
            battle.Until(() => !crew.Swing.IsOn);
            battle.Frames(Second);
            // A tank that has left the table falls below 1.5 m within the second that has just
            // passed. Whoever still has hit points and that height was thrown, but not off the
            // map.
            Assert.That(tanks.Select(static tank => (tank.hp > 0, tank.Object.Position.Y > 1.5f)), Is.All.EqualTo((true, true)),
                $"{swing}: {string.Join(", ", tanks.Select(static tank => tank.Object.Position))}");
        }
        // This guards against tanks that stay on the map because the ball misses them. If a blow
        // takes a fifth of the full number, each of them needs three to get below half: 4/5, 3/5,
        // 2/5.
        Assert.That(tanks.Max(static tank => tank.hp), Is.LessThan(tanks[0].maxHp / 2), "they have been hit");
    }

    /// <summary>Whom it hits then is hit by him, and may lose his last hit points. His friends only fly, and he does not end himself.</summary>
    [GameTest]
    public void Three_shells_of_a_player_send_a_great_ball_where_they_flew()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        // The ball with the smaller Z is taken, so that it is the same one in every run; the
        // shells fly along X.
        var (crew, ball) = (Scene.Find<WreckingCrew>()!, Scene.FindAll<GreatBallPlace>().MinBy(static ball => ball.Object.Position.Z)!);
        var (player, friend, enemy, way) = (ArenaBattle.Put(Teams[0][0], team: 1), ArenaBattle.Put(Teams[0][1], team: 1), ArenaBattle.Put(Teams[1][0], team: 2), Vector3.UnitX);
        var guest = battle.Watch();
        battle.Frames(8 * Second);
        // A tank that is put there counts as a player's until this is cleared, and whether a shell
        // disturbs the ball depends on it.
        enemy.controledByPlayer = false;
        // Shots 0 to 3 come from the computer's tank and 4 and 5 from the player. The ball must
        // have felt two of the six, one fewer than it takes to send it.
        for (var shot = 0; shot < 6; shot++)
        {
            Disturb(ball, by: shot < 4 ? enemy : player, way);
            battle.Frames(15);
        }
        battle.Frames(Second);
        Assert.That((crew.Swing.IsOn, ball.Skin.Felt), Is.EqualTo((false, 2)), "no computer disturbs it");
        var place = ball.Object.Position;
        // The guest has objects of his own, so his ball is found by its place: the one within a
        // metre of the server's.
        guest.Do(() => Assert.That(Scene.FindAll<GreatBallPlace>().Single(other => Vector3.Distance(other.Object.Position, place) < 1).Skin.Felt, Is.EqualTo(2)));
        Disturb(ball, by: player, way);
        battle.Frames(17);
        // It has to start from this ball's hole and go the way the shells flew. The dot product of
        // two directions is 1 when they agree, 0 across and -1 the opposite way.
        Assert.That((crew.Swing.hole, Vector3.Dot(crew.Swing.Way, way)), Is.EqualTo((ball.Object.Position, 1f)).Using<float>(static (one, other) => Math.Abs(one - other) < 0.01f), $"{crew.Swing}");

        // The 15 frames taken off end this wait shortly before the ball is in the middle of its
        // course, so the three can still be set down in front of it.
        battle.Frames((int)((Swing.Warning + Swing.Pass / 2) * Second) - 15);
        var middle = (crew.Swing.hole + crew.Swing.far) / 2;
        (player.hp, enemy.hp) = (100, 100);
        foreach (var tank in new[] { player, friend, enemy })
            tank.Object.Position = middle;
        battle.Frames(40);
        // A hundred hit points are fewer than the blow takes. So the enemy ends at 0 and gives the
        // player his point, while the player himself is stopped at 1 and his friend loses nothing.
        Assert.That((player.hp, friend.hp, enemy.hp, player.Score), Is.EqualTo((1, friend.maxHp, 0, 1)));
    }

    /// <summary>It would go right through its walls otherwise.</summary>
    [GameTest]
    public void The_house_opposite_a_great_ball_lies_flat_as_long_as_that_swings_over_it()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        var (crew, ball, house) = (Scene.Find<WreckingCrew>()!, Scene.FindAll<GreatBallPlace>().MinBy(static ball => ball.Object.Position.Z)!, Scene.FindNamed("house")!);
        var (player, near) = (ArenaBattle.Put(Teams[0][0], team: 1), new List<float>());
        battle.Frames(8 * Second);
        // As many shells as it takes to send the ball, each with time to arrive before the next.
        for (var shot = 0; shot < GreatBallPlace.Shells; shot++)
        {
            Disturb(ball, player, Vector3.UnitX);
            battle.Frames(15);
        }
        // A negative island means that there is no ground to drive on. The point lies 2 m from the
        // house in its own space, so it stays on the lawn whichever way the house is turned.
        Assert.That(NavGround.instance!.IslandAt(house.PointToWorld(new(0, 0, -2))), Is.Negative, "friends keep off its lawn");
        battle.Until(() => crew.Swing.IsOn);
        Assert.That(house.LocalScale.Y, Is.EqualTo(1));
        // The swing is followed frame by frame. Both heights are set to 0, so what counts is the
        // distance on the map; whenever the ball is less than its radius and 2 m from the house,
        // the height of the house is noted.
        while (crew.Swing.IsOn)
        {
            battle.Frames(1);
            if (Vector3.Distance(crew.Swing.At(crew.Swing.Age) with { Y = 0 }, house.Position with { Y = 0 }) < GreatBall.Radius + 2)
                near.Add(house.LocalScale.Y);
        }
        battle.Frames(Second);
        // Max would throw on an empty list, so DefaultIfEmpty puts in a 1, which fails the check
        // as a standing house would. The first item makes sure that the ball came near at all, and
        // the last that the house stands again.
        Assert.That((near.Count > 0, near.DefaultIfEmpty(1).Max() < 0.3f, house.LocalScale.Y), Is.EqualTo((true, true, 1f)), string.Join(", ", near));
    }

    /// <summary>One lies on each team's side. Whatever the players do, neither wakes more often.</summary>
    [GameTest]
    public void Disturbed_balls_wake_by_turns()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        var (crew, player, sides) = (Scene.Find<WreckingCrew>()!, ArenaBattle.Put(Teams[0][0], team: 1), new List<int>());
        while (sides.Count < 4)
        {
            battle.Frames(6 * Second);
            // Both balls are fired at alike in each round, one shell each, so nothing the player
            // does favours either. The sign of Z sets the direction: the ball at positive Z is hit
            // towards -X, the other one towards +X.
            foreach (var ball in Scene.FindAll<GreatBallPlace>())
                Disturb(ball, player, way: Vector3.UnitX * -Math.Sign(ball.Object.Position.Z));
            battle.Until(() => crew.Swing.IsOn);
            // The two holes lie on opposite sides of z 0, so the sign tells whose ball woke.
            sides.Add(Math.Sign(crew.Swing.hole.Z));
            battle.Until(() => !crew.Swing.IsOn);
        }
        // Whichever side begins, the others have to follow by turns: 1, -1, 1, -1 or the reverse.
        Assert.That(sides, Is.EqualTo(new[] { sides[0], -sides[0], sides[0], -sides[0] }));
    }

    /// <summary>Somebody fires at it.</summary>
    static void Disturb(Component toy, NetTankBody by, Vector3 way) => NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.SS,
        Payload.Of(new ShellCommand(NetFrame.CurrentFrame, toy.Object.Position + new Vector3(0, 1, 0) - way * 5, way * 20)), by.Object, new());

    [GameTest]
    public void No_ball_swings_when_the_battle_is_over()
    {
        using var battle = ArenaBattle.Empty("Game_OL_15");
        battle.Begin();
        var crew = Scene.Find<WreckingCrew>()!;
        battle.Frames(10 * Second);
        // Half a second after the warning the ball is under way. Ending the battle at that moment
        // must stop it and bring it home within three frames, without waiting for the end of its
        // pass.
        battle.Until(() => crew.Swing.IsOn && crew.Swing.Age > Swing.Warning + 0.5f);
        ArenaBattle.Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        battle.Frames(3);
        Assert.That((crew.Swing.IsOn, Scene.FindAll<GreatBallPlace>().All(static ball => ball.IsAtHome)), Is.EqualTo((false, true)));
    }

    /// <summary>They look for him wherever he is, and whom he lures into the puddle flies, too: each to his own bank. Who is behind may sit on the island.</summary>
    [GameTest]
    public void The_monsters_of_the_moat_blow_whoever_leads_home()
    {
        using var battle = ArenaBattle.Empty("Game_OL_16");
        battle.Begin();
        // Each team's first start stands for its bank.
        var (tantrum, island, banks) = (Scene.Find<Tantrum>()!, Scene.Find<OccupiedPlace>()!.Object.Position, Teams.Select(static team => team[0]).ToArray());
        var winner = ArenaBattle.Put(island, team: 1);
        battle.Frames(18 * Second);
        Assert.That(tantrum.IsInhaling, Is.False);
        battle.Until(() => tantrum.IsInhaling);
        // He is put into the puddle when the monsters already take breath, so he is blown away for
        // being there and not for holding the island.
        var lured = ArenaBattle.Put(island + new Vector3(3, 0, 0), team: 2);
        // Seats from teamSize on belong to the second team, and he has to land on that team's
        // bank.
        lured.seatID = Config.teamSize;
        // Two seconds on top of the breath are for the flight and the landing.
        battle.Frames((int)((Tantrum.Breath + 2) * Second));
        foreach (var (tank, bank) in new[] { (winner, banks[0]), (lured, banks[1]) })
            Assert.That((tank.hp > 0, Vector3.Distance(tank.Object.Position, bank) < 8), Is.EqualTo((true, true)), $"{tank.Object.Position}");

        // For 28 seconds the first tank holds the island alone, and its team draws ahead. Then the
        // two change places, so that the one who sits there when the monsters next take breath
        // belongs to the team that is behind, and has to be left alone.
        winner.Object.Position = island;
        lured.Object.Position = banks[1];
        battle.Frames(28 * Second);
        (winner.Object.Position, lured.Object.Position) = (banks[0], island);
        battle.Until(() => tantrum.IsInhaling);
        battle.Frames((int)((Tantrum.Breath + 2) * Second));
        Assert.That(Vector3.Distance(lured.Object.Position, island), Is.LessThan(1), $"{ArenaBattle.Match.teamAScore} to {ArenaBattle.Match.teamBScore}");
    }

    /// <summary>Even if he takes a second to understand what is coming, and whichever bridge he takes.</summary>
    [GameTest]
    public void Who_drives_off_when_the_monsters_take_breath_gets_out_of_their_puddle([Values(0, 1)] int bank)
    {
        using var battle = ArenaBattle.Empty("Game_OL_16");
        battle.Begin();
        var (tantrum, island, way) = (Scene.Find<Tantrum>()!, Scene.Find<OccupiedPlace>()!.Object.Position, new List<Vector3>());
        var winner = ArenaBattle.Put(island, team: 1);
        battle.Frames(18 * Second);
        battle.Until(() => tantrum.IsInhaling);
        // This is the second that he takes to understand; the breath goes on meanwhile.
        battle.Frames(Second);
        // The path is searched anew at each step, as the tank has moved since. Follow picks a
        // point a little ahead on it, and the tank drives straight towards that for a frame, so it
        // takes the bends over the bridge. The loop ends with the breath, and by then he has to be
        // out of reach.
        while (tantrum.IsInhaling)
        {
            Assert.That(NavGround.instance!.FindPath(winner.Object.Position, Teams[bank][0], way));
            var (_, ahead) = NavGround.Follow(way, 1);
            winner.ApplyMoveTowards(new(ahead.X, ahead.Z), 1);
            battle.Frames();
        }
        Assert.That(Vector3.Distance(winner.Object.Position, tantrum.Target), Is.GreaterThan(Tantrum.Reach));
    }

    /// <summary>Wherever the enemy hides, and whoever leads. Shells of the computer only tickle them.</summary>
    [GameTest]
    public void Three_shells_of_a_player_make_the_monsters_blow_his_enemies_home()
    {
        using var battle = ArenaBattle.Empty("Game_OL_16");
        battle.Begin();
        var (tantrum, monster, island) = (Scene.Find<Tantrum>()!, Scene.FindAll<MoatMonsterPlace>().First(), Scene.Find<OccupiedPlace>()!.Object.Position);
        // The enemy sits on the island, the friend 9 m from it and the player at his own start, so
        // one can see afterwards who was blown away and who was not.
        var (player, friend, enemy) = (ArenaBattle.Put(Teams[0][0], team: 1), ArenaBattle.Put(island + new Vector3(0, 0, 9), team: 1), ArenaBattle.Put(island, team: 2));
        enemy.seatID = Config.teamSize;
        enemy.controledByPlayer = false;
        var (guest, place) = (battle.Watch(), friend.Object.Position);
        battle.Frames(3 * Second);
        // Three shells come from the computer and two from the player. Only the two may be felt,
        // so the monsters do not take breath before the next one.
        for (var shot = 0; shot < 5; shot++)
            Hit(by: shot < 3 ? enemy : player);
        Assert.That((tantrum.IsInhaling, monster.Skin.Felt), Is.EqualTo((false, 2)));
        Hit(by: player);
        guest.Do(() => Assert.That((Scene.Find<Tantrum>()!.IsInhaling, Scene.Find<Tantrum>()!.IsProvoked), Is.EqualTo((true, true))));
        battle.Frames((int)((Tantrum.Breath + 2) * Second));
        Assert.That((enemy.hp > 0, Vector3.Distance(enemy.Object.Position, Teams[1][0]) < 8), Is.EqualTo((true, true)), $"{enemy.Object.Position}");
        // Whoever shot and his friend must be where they were, give or take a metre; the comparer
        // is applied to both places of the pair.
        Assert.That((player.Object.Position, friend.Object.Position), Is.EqualTo((Teams[0][0], place)).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 1));

        // The shell starts 5 m off at 20 m/s, so it needs a quarter of a second to arrive; the
        // frames after it let the hit count before the next shot.
        void Hit(NetTankBody by)
        {
            Disturb(monster, by, way: Vector3.UnitZ);
            battle.Frames(15);
        }
    }

    /// <summary>Not in the warm-up: by the time it counts, one would have forgotten. And one reads the task of the battle first.</summary>
    [GameTest]
    [TestCase("Game_OL_16", "moat_monsters_obey")]
    [TestCase("Game_OL_17", "piggy_bank_full")]
    public void A_battle_opens_with_what_one_can_do_in_this_arena(string arena, string word)
    {
        using var battle = ArenaBattle.Empty(arena);
        var player = battle.Join("Ann");
        battle.Begin();
        battle.Frames(20);
        Assert.That(Event(), Is.Not.EqualTo(Localization.Get(word)));
        // The task of the battle has the text to itself for this long, so the hint may not appear
        // before it is over.
        battle.Frames((int)(GameInfoText.TaskTime * Second));
        Assert.That(Event(), Is.EqualTo(Localization.Get(word)));

        // The text is read inside Do, from the tips of Ann's own client.
        string Event() => player.Do(static () => GameTipsPool.instance!.Event.contentText!.Text);
    }

    [GameTest]
    public void Who_comes_when_the_great_pig_is_broken_is_not_called_to_crack_it()
    {
        using var battle = ArenaBattle.Empty("Game_OL_17");
        battle.Begin();
        // Nobody fires a shot here: by this time the pig has been broken by the course of the
        // battle alone, as the next check makes sure.
        battle.Frames(90 * Second);
        Assert.That(Scene.Find<Jackpot>()!.Fate.IsBroken);
        var player = battle.Join("Ann");
        // A second more than the task is shown, so a hint would be up by now if there were one.
        battle.Frames((int)((GameInfoText.TaskTime + 1) * Second));
        Assert.That(player.Do(static () => GameTipsPool.instance!.Event.contentText!.Text), Is.Not.EqualTo(Localization.Get("piggy_bank_full")));
    }

    /// <summary>So near that one sees it whole, and it looks at one.</summary>
    [GameTest]
    public void People_begin_on_both_sides_of_the_great_pig()
    {
        using var battle = new TestBattle("Game_OL_17");
        battle.Frames(3);
        var rules = NetGameController.instance!.WantGamePlayMode;
        // The same seat is asked forty times, because the answers differ and a few of them might
        // all lie on one side.
        Vector3[] starts = [.. Enumerable.Range(0, 40).Select(_ => rules.GetStartPosBySeatID(0))];
        var pig = Scene.Find<PiggyBankPlace>()!.Object.Position;
        Assert.That(starts.Select(start => Vector3.Distance(start, pig)), Is.All.InRange(6, 9));
        // The sign of the difference in X tells the side. Both have to turn up, and a start
        // exactly level with the pig would add a 0 and fail.
        Assert.That(starts.Select(start => MathF.Sign(start.X - pig.X)).Distinct(), Is.EquivalentTo(new[] { -1, 1 }));
    }

    /// <summary>Each of them would be upon him before he has looked round, or lurk behind the pig.</summary>
    [GameTest]
    public void Computers_begin_well_away_from_whoever_begins_beside_the_great_pig()
    {
        using var battle = ArenaBattle.Empty("Game_OL_17");
        battle.Begin();
        var pig = Scene.Find<PiggyBankPlace>()!.Object.Position;
        // The player stands 8 m from the pig, as somebody who has just begun does, and the
        // computer's tank waits on the other side of it.
        var (player, computer) = (ArenaBattle.Put(pig + new Vector3(0, 0, -8), team: 0).Object.Position, ArenaBattle.Put(pig + new Vector3(0, 0, 8), team: 0));
        computer.controledByPlayer = false;
        battle.Frames(2);
        // A single good place could be luck, so twenty are asked for. More than 12 m from the pig
        // is well outside the ring of 6 to 9 m in which people begin.
        for (var i = 0; i < 20; i++)
        {
            NetGameController.instance!.WantGamePlayMode.OnAddPlayerStartPosAndTeamID(computer, 1, out _, out var start);
            Assert.That(Vector3.Distance(start, player), Is.GreaterThan(8));
            Assert.That(Vector3.Distance(start, pig), Is.GreaterThan(12));
        }
    }

    /// <summary>First it cracks, and spills a coin out of each crack; then the mallet comes, once. Who stands there flies aside, and lives; who comes later sees only shards.</summary>
    [GameTest]
    public void Whoever_fires_at_the_great_pig_gets_at_its_gold()
    {
        using var battle = ArenaBattle.Empty("Game_OL_17");
        battle.Begin();
        var (jackpot, pig, ground) = (Scene.Find<Jackpot>()!, Scene.Find<PiggyBankPlace>()!.Object.Position, NavGround.instance!);
        var guest = battle.Watch();
        for (var shot = 0; shot < 14; shot++)
        {
            Range.Fire(from: pig + new Vector3(0, 1, -6), velocity: new(0, 0, 20));
            battle.Frames(20);
        }
        // Fourteen hits have made two cracks, and each has spilled its coin. The mallet still
        // sleeps, as hits do not wake it at once.
        Assert.That((jackpot.Fate.Cracks, jackpot.Fate.Progress, jackpot.Fate.IsMalletAwake, Coins()), Is.EqualTo((2, (8, 8), false, 2)));
        Assert.That(guest.Do(static () => Scene.Find<Jackpot>()!.Fate.hits), Is.EqualTo(14), "everybody sees them count");
        // The nearest ground to drive on is more than 2 m from the pig's middle as long as it
        // stands. Once it is broken, the same question has to give less than half a metre.
        Assert.That(Vector3.Distance(ground.Nearest(pig), pig), Is.GreaterThan(2), "one goes round it");

        // The cast binds before the product, so whole seconds are left out of the count: at 10.4
        // s, 69.6 becomes 69. With the 50 frames taken off, this ends before the 80th second and
        // not after it.
        battle.Frames((int)(80 - ArenaBattle.Match.GameTime) * Second - 50);
        Assert.That(jackpot.Fate.IsMalletAwake, Is.False);
        // Four tanks stand round the pig, 5.2 m from it, at 20, 110, 200 and 290 degrees, so that
        // each side is tried in one blow.
        NetTankBody[] tanks = [.. Enumerable.Range(0, 4).Select(side => ArenaBattle.Put(pig + Vector3.Transform(new(0, 0, 5.2f), Space.Turn(0, 20 + 90 * side)), team: 0))];
        battle.Until(() => jackpot.Fate.IsMalletAwake);
        // Five frames before the mallet strikes, nobody may have lost anything yet.
        battle.Frames((int)(PigFate.Strike * Second) - 5);
        Assert.That(tanks.Select(static tank => tank.hp), Is.All.EqualTo(tanks[0].maxHp), "it only threatens");
        battle.Frames(2 * Second);
        foreach (var tank in tanks)
        {
            Assert.That(tank.hp, Is.EqualTo(tank.maxHp * 4 / 5));
            Assert.That((Vector3.Distance(tank.Object.Position, pig), tank.Object.Position.Y), Is.InRange((Jackpot.Reach, pig.Y - 0.5f), (14f, pig.Y + 1)), $"{tank.Object.Position}");
        }
        Assert.That(Vector3.Distance(ground.Nearest(pig), pig), Is.LessThan(0.5f), "the way is free");

        // What lies there after the blow is noted, and a second watcher joins who has not seen it
        // happen.
        var (coins, fate, late) = (Coins(), jackpot.Fate, battle.Watch());
        tanks[0].Object.Position = Scene.FindAll<StarCoin>()[^1].Object.Position;
        battle.Frames(40 * Second);
        // One tank was set on a coin, so one fewer lies there. The coins that are left and the
        // points of the four tanks still make 7 together: none was lost, and none was counted
        // twice. An unchanged fate shows that the pig did not burst again in these 40 seconds.
        Assert.That((Coins(), Coins() + tanks.Sum(static tank => tank.Score), jackpot.Fate), Is.EqualTo((coins - 1, 7, fate)), "it bursts once, and no coin comes back");
        foreach (var peer in new[] { guest, late })
            peer.Do(() => Assert.That((Scene.Find<Jackpot>()!.Fate, Scene.Find<PiggyBankPlace>()!.Body.IsDestroyed, Scene.Find<MalletPlace>()!.Body.All(static part => part.IsDestroyed), Coins()),
                Is.EqualTo((fate, true, true, coins - 1))));

        // A coin that has been taken can still be found in the scene, so those that were triggered
        // are left out.
        static int Coins() => Scene.FindAll<StarCoin>().Count(static coin => !coin.Triggered);
    }

    /// <summary>Its coins go to whoever takes them, and at the end it gives all that are left. Somebody who comes late sees it where it is.</summary>
    [GameTest]
    public void A_golden_pig_hops_about_in_the_last_minute()
    {
        using var battle = ArenaBattle.Empty("Game_OL_17");
        battle.Begin();
        var pig = Scene.Find<GoldenPig>()!;
        // Whole seconds are counted again, so this ends before second 119, when the pig may not
        // have come yet.
        battle.Frames((int)(119 - ArenaBattle.Match.GameTime) * Second);
        Assert.That(pig.Hops.IsHere, Is.False);
        var player = battle.Join("Ann");
        battle.Until(() => pig.Hops.IsHere);
        battle.Frames(20);
        player.Do(static () => Assert.That((GameInfoText.Instance!.popUpViewText.Text, GameTipsPool.instance!.Event.contentText!.Text),
            Is.EqualTo((Localization.Get("golden_pig_lands", 4), Localization.Get("golden_pig_comes"))), "nobody misses it"));
        var tank = ArenaBattle.Put(pig.Object.Position + new Vector3(0, 0, 2.8f), team: 0); // between the cubes that lie there
        // LandingsAt turns the pig's age into the number of times it has come down. The tank was
        // put there before the first landing and is to be hit by it.
        battle.Until(() => PigHops.LandingsAt(pig.Hops.Age) == 1);
        battle.Frames(3);
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp * 9 / 10), "it has come down on it");
        battle.Frames((int)(1.2f * Second));
        player.Do(static () => Assert.That(Scene.Find<GoldenPigView>()!.Look.FindAllBelow<ModelView>().Any(static part => part.IsActive), "it is seen"));
        // It began 2.8 m from the pig, so it must have been thrown further off.
        Assert.That(Vector3.Distance(tank.Object.Position, pig.Object.Position), Is.GreaterThan(4));

        var late = battle.Watch();
        for (var coin = 1; coin < 3; coin++)
        {
            // It takes this many hits until the pig drops one coin.
            for (var shot = 0; shot < GoldenPig.Hits; shot++)
            {
                // A shot is fired when the pig can be hit and does not come down within the next
                // 0.6 s, so that it does not hop away while the shell is in the air. The shell
                // needs about 0.2 s for its 4 m.
                battle.Until(() => pig.Body.IsEnabled && PigHops.LandingsAt(pig.Hops.Age + 0.6f) == PigHops.LandingsAt(pig.Hops.Age));
                Range.Fire(from: pig.Place.Position + new Vector3(0, 1, -4), velocity: new(0, 0, 20));
                battle.Frames(20);
            }
            // After the first round one coin less is in the pig and one lies on the ground, after
            // the second two. Together they stay the same number.
            Assert.That((pig.Hops.coins, Gold()), Is.EqualTo((GoldenPig.Coins - coin, coin)));
        }
        late.Do(() => Assert.That((Scene.Find<GoldenPig>()!.Hops, Vector3.Distance(Scene.Find<GoldenPig>()!.Place.Position, pig.Place.Position) < 1.5f), Is.EqualTo((pig.Hops, true))));
        // By now the pig has left. All its coins must lie on the ground, though only two were shot
        // out of it.
        battle.Frames((int)(172 - ArenaBattle.Match.GameTime) * Second);
        Assert.That((pig.Hops.IsHere, pig.Body.IsEnabled, Gold()), Is.EqualTo((false, false, GoldenPig.Coins)));
        tank.Object.Position = Scene.FindAll<StarCoin>()[^1].Object.Position;
        battle.Frames(Second);
        // The coins may lie so close that the tank takes several at once, so the sum over those
        // taken is compared and not a fixed number. More than 1 shows that a golden one was among
        // them.
        Assert.That(tank.Score, Is.EqualTo(Scene.FindAll<StarCoin>().Sum(static coin => coin.Triggered ? coin.Points : 0)).And.GreaterThan(1));

        // Golden coins are told from the ordinary ones by their two points.
        static int Gold() => Scene.FindAll<StarCoin>().Count(static coin => coin.Points == 2);
    }

    /// <summary>The houses and balls of the arena's own map are gone there, for arrows and for the computer's drivers, too.</summary>
    [GameTest]
    public void On_somebody_elses_map_nobody_drives_round_what_is_not_there()
    {
        // Twelve rows of 18 cells give a full floor. The level above it is empty but for the
        // seventh row drawn, in which three starts stand at either end: 3 signs, 12 dots and 3
        // signs again.
        var rows = Enumerable.Range(0, 12).Select(static row => $"{new string('#', 18)}  {(row == 6 ? "123............456" : new string('.', 18))}");
        var map = MapDrawing.Read($"PVP; 1 = start_a1; 2 = start_a2; 3 = start_a3; 4 = start_b1; 5 = start_b2; 6 = start_b3\n{string.Join('\n', rows)}");
        NetGameControllerBase.Order = new("Game_OL_15") { Built = map with { map_id = 1234 } };
        using var battle = new TestBattle("Game_OL_15");
        battle.Frames(30);
        var (root, ground) = (CMapGameSceneModule.Instance!.targetRoot, NavGround.instance!);
        // Each of the 18 times 12 cells is asked, so the trace of a house or a ball from the
        // arena's own map would show as another island or as none.
        var cells = from x in Enumerable.Range(0, 18) from z in Enumerable.Range(0, 12) select root.TopOf(new(x, 0, z));
        Assert.That(cells.Select(place => ground.IslandAt(place)).Distinct(), Is.EqualTo(new[] { 0 }), "one floor without a gap");
    }

    /// <summary>What happens in the toy shop is no business of those who guard another map.</summary>
    [GameTest]
    public void On_somebody_elses_map_all_guards_are_awake()
    {
        NetGameControllerBase.Order = new("Game_OL_18") { Built = new() { map_id = 1234, owner_name = "Ann", data = MapDrawing.Read("PVE; 1 = E1\n######  ......\n######  AAA..1").data } };
        using var battle = new TestBattle("Game_OL_18");
        battle.Frames(30);
        // Single throws if there is any guard but the one that is drawn, so guards left from the
        // arena's own map would be noticed here, too.
        var guard = CMapGameSceneModule.Instance!.Guards.Single().SubNetObject!;
        Assert.That((guard.Get<BTTankController>().IsAwake, Scene.Find<NightShift>()), Is.EqualTo((true, (NightShift?)null)));
        Assert.That(NetGameController.instance!.WantGamePlayMode.InGameModeInfo(), Does.Contain("Ann"), "one reads whose it is");
    }

    /// <summary>Whatever the players do: first the parcels burst, and then the boss leaps down to them.</summary>
    /// <param name="turn">Who comes again meets others in other places.</param>
    /// <param name="parcels">With somebody in them.</param>
    [GameTest]
    [TestCase(0, 3)]
    [TestCase(1, 4)]
    public void The_toy_shop_comes_to_life_in_three_acts(int turn, int parcels)
    {
        // No computers fill up his team, so the acts come by themselves and not because somebody
        // fights.
        using var battle = new ArenaBattle("Game_OL_18", new("Game_OL_18") { HasComputerPlayers = false, Turn = turn });
        battle.Begin();
        var player = ArenaBattle.Put(Teams[0][1], team: 1);
        // Damage is held at 0 until the test ends; he has to live through all three acts.
        using var safe = player.Injure(0);
        var place = player.Object.Position;
        battle.Frames(5 * Second);
        var shift = Scene.Find<NightShift>()!;
        var (boss, seat) = (shift.Boss!, shift.Boss!.Object.Position);
        // The objects are kept, and not their Waiting parts, because those are gone once the
        // parcels have burst and the same toys are asked again.
        var toys = Scene.FindAll<Waiting>().Where(static toy => !toy.IsSafe).Select(static toy => toy.Object).ToArray();
        Assert.That((shift.Act, toys.Length, toys.All(IsWalledIn)), Is.EqualTo((1, parcels, true)));
        battle.Frames(40 * Second);
        Assert.That((shift.Act, toys.Any(IsWalledIn), toys.Any(static toy => toy.Find<Waiting>() != null)), Is.EqualTo((2, false, false)));
        // The second act belongs to the parcels: the boss may not have moved half a metre from his
        // seat.
        Assert.That(boss.Object.Position, Is.EqualTo(seat).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 0.5f));
        // With the 5 and 40 seconds before, this makes 91 in all.
        for (var i = 0; i < 46; i++)
        {
            player.ChangePosition(place); // or they push him off the table, and the boss has nobody to leap at
            battle.Frames(Second);
        }
        Assert.That((shift.Act, boss.Object.Position.Y < seat.Y - 1), Is.EqualTo((3, true)), $"{boss.Object.Position}");

        // A toy is walled in when the cells at all four sides of its own are full, so one brick
        // shot away is enough to free it. The place is taken a metre above its foot, which gives
        // the cell it stands in and not the floor below.
        static bool IsWalledIn(SceneObject toy)
        {
            var map = CMapGameSceneModule.Instance!.targetRoot;
            var cell = MapBlocks.CellAt(map.Object.PointToLocal(toy.Position + Vector3.UnitY));
            return BlockSide.Walls.All(side => map.Blocks![cell + side.Beyond].IsFull);
        }
    }

    /// <summary>They stand about as toys do, and one can look round first.</summary>
    [GameTest]
    public void Those_who_guard_the_toy_shop_let_one_begin_in_peace()
    {
        using var battle = ArenaBattle.Empty("Game_OL_18");
        battle.Begin();
        // Those who still wait in parcels or on a seat are passed over, as they come to life by
        // other rules.
        var guard = BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().First(static tank => tank.teamID == 2 && tank.Object.Find<Waiting>() == null);
        using var safe = ArenaBattle.Put(guard.Object.Position + new Vector3(0, 0, -6), team: 1).Injure(0);
        // The first second is for coming to rest, so that settling is not taken for a move. The
        // guard then keeps still for five seconds, though an enemy stands 6 m away, and has to
        // have set out after eight more.
        battle.Frames(Second);
        var place = guard.Object.Position;
        battle.Frames(5 * Second);
        Assert.That(Vector3.Distance(guard.Object.Position, place), Is.LessThan(0.1f));
        battle.Frames(8 * Second);
        Assert.That(Vector3.Distance(guard.Object.Position, place), Is.GreaterThan(1));
    }

    [GameTest]
    public void The_squirrel_in_the_toy_shop_sways_until_one_turns_to_it()
    {
        using var battle = ArenaBattle.Empty("Game_OL_18");
        battle.Begin();
        var thief = Scene.Find<Sneaking>()!.Object;
        var player = ArenaBattle.Put(Teams[0][0], team: 1);
        // The tank is made the local player's, as it is his view that matters to the squirrel.
        BaseCampObject.localCampObject = player;
        var way = (thief.Position - player.Object.Position) with { Y = 0 };
        // He first looks away from it and then towards it. The order matters little, since each
        // call turns him anew.
        Assert.That((Sways(-way), Sways(way)), Is.EqualTo((true, false)));

        // Two frames let the new direction take effect. Then the rotation is compared over a third
        // of a second: it changes while the squirrel sways, and is exactly the same when it stands
        // still.
        bool Sways(Vector3 ahead)
        {
            player.Object.Forward = ahead;
            battle.Frames(2);
            var turn = thief.LocalRotation;
            battle.Frames(Second / 3);
            return thief.LocalRotation != turn;
        }
    }

    /// <summary>Bricks that wall in nobody have none.</summary>
    [GameTest]
    public void Ribbons_lead_over_a_parcel_to_all_sides_of_whoever_is_in_it()
    {
        var map = MapDrawing.Read("PVE\n######  .bbb..\n######  .b.b.b\n######  .bbb..").data;
        var blocks = MapBlocks.Of(map);
        var tied = from cell in map.Things() where cell.RawID == Block.Brick let side = Ribbons.Over(blocks, cell.Cell) where side != null select (cell.Cell.x, cell.Cell.z, side.Out);
        // Eight bricks surround the empty cell (2, 1). The four that touch it with a side carry a
        // ribbon, each leading outwards; the four at the corners do not, and neither does the
        // single brick at (5, 1).
        Assert.That(tied, Is.EquivalentTo(new[] { (1, 1, -Vector3.UnitX), (3, 1, Vector3.UnitX), (2, 0, -Vector3.UnitZ), (2, 2, Vector3.UnitZ) }));
    }

    /// <summary>Three shells of a player are too much for it, wherever he stands. An enemy flies from its pillow, and it is his hit.</summary>
    [GameTest]
    public void The_owl_throws_a_pillow_at_whoever_is_nearest_when_somebody_shoots_at_it()
    {
        using var battle = ArenaBattle.Empty("Game_OL_18");
        battle.Begin();
        var owl = Scene.Find<Watchman>()!.Plush;
        var player = ArenaBattle.Put(Teams[0][0], team: 1);
        var enemy = BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().First(static tank => tank.teamID == 2 && tank.Object.Find<Waiting>() == null);
        // The guard is to stay where he is put, so that a change of place later comes from the
        // pillow and not from his own driving.
        enemy.Object.Get<BTTankController>().Hold();
        // At 5.5 m from the owl he is meant to be the nearest, while the player stays at his
        // start.
        enemy.Object.Position = owl.Object.Position + new Vector3(5.5f, 0, 0);
        battle.Frames(6 * Second);
        // Place and hit points are noted after he has come to rest, as the checks at the end
        // compare with them.
        var (place, hp) = (enemy.Object.Position, enemy.hp);
        // The player fires with his own turret from where he stands, a metre above the owl's foot,
        // and three seconds leave time for the flight and the next shell.
        for (var shot = 0; shot < 3; shot++)
        {
            player.turret!.FireAt(owl.Object.Position + Vector3.UnitY);
            battle.Frames(3 * Second);
        }
        battle.Frames(2 * Second);
        Assert.That((enemy.hp < hp, Vector3.Distance(enemy.Object.Position, place) > 5), Is.EqualTo((true, true)), $"{enemy.hp} of {hp} at {enemy.Object.Position}, from {place}");
    }
}
