/*
 * Plays guard tanks against the player on small maps and checks how they drive, aim, get stuck and
 * die. Apart from the test that runs over TankField.Types on a field of its own, the tests first
 * enter a map, because Map, Player and Guards are read from it, then place the tanks and let time
 * pass with Frames or WaitFor. A drawn map has its settings before the first slash and then its
 * rows along z. In a row two spaces part the layers from the ground up, so new(3, 1, 1) is the
 * fourth sign of the second layer in the second row.
 */
using Game.Ai;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Data.Workshop;
using Game.Devices.Wormholes;
using Game.Presentation.Cameras;
using Game.Workshop.Blocks;
using Game.Workshop.Guards;
using Tests.Ai;
using Tests.Net;
using Tests.Tanks;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

public sealed class GuardsTests
{
    /// <summary>
    /// Read anew from Map.Things at each use and in its order, so Guards[0] throws on a map without
    /// a tank. SubNetObject is taken for granted: a guard has to be spawned before this is asked.
    /// </summary>
    static NetTankBody[] Guards => [.. Map.Things.OfType<Construct_Tank>().Select(static guard => guard.SubNetObject!.Get<NetTankBody>())];

    /// <summary>
    /// Counts frames, not clock time: at most 8 * Second steps by default, and none if the
    /// condition already holds. The condition is asked again in the assertion, so it must have no
    /// side effects and must still be true then.
    /// </summary>
    static void WaitFor(Func<bool> isThere, float seconds = 8)
    {
        for (var left = seconds * Second; left > 0 && !isThere(); left--)
            Frames();
        Assert.That(isThere(), $"the player is at {Player.Object.Position}, {string.Join(", ", Guards.Select(static guard => $"{guard.tankType} at {guard.Object.Position}"))}");
    }

    /// <summary>He drives about near a drain, and the other one is on an island, over nothing, or missing.</summary>
    [GameTest]
    public void A_drain_costs_nobody_a_guard([Values("#####..###", "#####..#..", "#####.....")] string row, [Values] bool isPaired, [Values(1, 2)] int seed)
    {
        // Set before Enter, so that whatever the map draws by chance while it is built already
        // follows the seed.
        Chance.Source = new Random(seed).NextDouble;
        Enter($"SinglePlay; 1 = E1; w = wormhole/{row}  ....w..w../{row}  ...1....../E####X....  ..........");
        var place = Guards[0].Object.Position;
        Frames(5 * Second);
        Assert.That(Vector3.Distance(Guards[0].Object.Position, place), Is.LessThan(0.1f), "he waits for the player");
        // Cut only after the quiet five seconds, so the guard has waited with both drains linked
        // in all cases. From here on a drain without its partner must not cost him his life.
        if (!isPaired)
            foreach (var hole in Scene.FindAll<NetWormhole>())
                hole.anotherHole = null;
        Player.SerSetInvincible = true;
        Stand(new(1, 0, 0));
        // Sampled once a second for 40 seconds. Hp alone would prove nothing, since a guard who
        // never moves also lives; he must have been more than 1 away from his place at some
        // sample.
        var farthest = 0f;
        for (var second = 0; second < 40; second++)
        {
            Frames(Second);
            farthest = Math.Max(farthest, Vector3.Distance(Guards[0].Object.Position, place));
        }
        Assert.That((Guards[0].hp > 0, farthest > 1), Is.EqualTo((true, true)), "he drives about, and lives");
    }

    /// <summary>It may be the only way to the exit.</summary>
    [GameTest]
    public void Drains_of_a_map_swallow_the_largest_tanks_too([Values("E1", "E100", "T100")] string type)
    {
        // The ground has a gap at columns 4 and 5, between the drains at 2 and 7, so a tank near
        // column 7 can only have come through the drain.
        Enter("SinglePlay; w = wormhole/E###..###X  ..w....w..");
        var tank = TankField.Put(type, Map.TopOf(new(1, 0, 0)));
        Frames(Second / 2);
        // Set right onto the drain after half a second beside it, which leaves the driving out of
        // the test: only the size of the tank matters.
        tank.Object.Position = Map.TopOf(new(2, 0, 0));
        Frames(2 * Second);
        Assert.That(Vector3.Distance(tank.Object.Position, Map.TopOf(new(7, 0, 0))), Is.LessThan(4), $"{tank.Object.Position}");
    }

    /// <summary>The drain ends on the player's shore, with water before it and a spring beside it.</summary>
    [GameTest]
    public void Guards_who_come_through_a_drain_neither_drive_into_the_water_nor_land_on_a_spring([Values(4, 5, 7)] int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        Enter([new CMapContent { map_id = 1, data = CMapData.Read(
            """
            {"mapID":1001,"encodeVer":1,"mode":0,"boundXY":{"x":11,"z":10},
            "data":{"1":"B","2":";a1","7":";E2w2","9":";F2b2","51":"0-24-7C-IM-OQ-Tp;41-Z1b1-l1","58":"w","61":";83","65":";L3","60_3":";32"},
            "data_config":{"7":["182","138"]}}
            """) }]);
        Player.SerSetInvincible = true;
        // The player has to arrive, or the guards might never be drawn through the drain and would
        // live for the wrong reason.
        Assert.That(DriveTo(Player.Object.Position + new Vector3(10.5f, 0, 0)));
        Frames(90 * Second);
        // Compares the whole list, so it also fails if there are more or fewer than three guards.
        Assert.That(Guards.Select(static guard => guard.hp > 0), Is.EqualTo(new[] { true, true, true }));
    }

    /// <summary>In a lane, on a wall and on top of a tower there is hardly any way to go. They once swung to and fro there all the time.</summary>
    [GameTest]
    [TestCase("E1", "#########  #########/E#######X  .....g.../#########  #########")]
    [TestCase("E1", "#########  .....#...  ........./#########  .....#...  ........./E#######X  .....#...  .....g.../#########  .....#...  ........./#########  .....#...  .........")]
    [TestCase("E4", "#########  .........  ........./E#######X  .....#...  .....g.../#########  .........  .........")]
    [TestCase("E10", "#########  .........  ........./E#######X  .....#...  .....g.../#########  .........  .........")]
    [TestCase("T61", "#########  .........  ........./E#######X  .....#...  .....g.../#########  .........  .........")]
    public void Guards_fight_without_shaking_where_there_is_little_room(string guard, string map)
    {
        const int Most = 3; // swings in a second
        Enter($"SinglePlay; g = {guard} 2/{map}");
        // Half the number of slashes is the middle row, where the entrance lies: three rows have 2
        // slashes and give 1, five rows have 4 and give 2.
        Stand(new(2, 0, map.Count(static sign => sign == '/') / 2));
        // Enough health to last the 30 seconds, as he stands still under fire and the guard needs
        // somebody to fight.
        Player.SerAPI_InitHP(1_000_000);
        var (tank, before, wild) = (Guards[0].Object, 0f, 0);
        for (var second = 0; second < 30; second++)
        {
            var swings = 0;
            for (var frame = 0; frame < Second; frame++)
            {
                var ahead = tank.Forward;
                Frames();
                // Turns of up to 5 in one frame are ordinary steering and leave the last sharp
                // turn in place. Of the turns 8, 2, -7, 9 the 2 is passed over, and -7 and 9 count
                // as two swings.
                if (Space.Angle(ahead, tank.Forward, Vector3.UnitY) is var turn && Math.Abs(turn) <= 5)
                    continue;
                // A swing is a sharp turn against the last sharp one. The first never counts, as
                // before is still 0, and before is kept from one second to the next.
                swings += turn * before < 0 ? 1 : 0;
                before = turn;
            }
            // A second is wild from its fourth swing on, and up to three such seconds out of 30
            // are let pass.
            wild += swings > Most ? 1 : 0;
        }
        Assert.That(wild, Is.LessThan(4), "seconds in which it shakes");
        // A guard who stands idle would not shake either, so he must also have hit the player.
        Assert.That(Player.hp, Is.LessThan(Player.maxHp));
    }

    /// <summary>They lie there only when the map has come.</summary>
    [GameTest]
    public void Guards_drive_round_the_mousetraps_of_their_map([Values("E1", "E4", "E10")] string guard)
    {
        // Traps lie on all eight cells around the guard, so his very first move can lead onto one.
        // Full health after 20 seconds shows that he touched none that hurts.
        Enter($"SinglePlay; g = {guard} 2/##########  .....mmm../E########X  .....mgm../##########  .....mmm..");
        Stand(new(3, 0, 1));
        Player.SerSetInvincible = true;
        Frames(20 * Second);
        Assert.That(Guards[0].HPPercent, Is.EqualTo(1));
    }

    /// <summary>The Castle sees the player through half a brick.</summary>
    static void EnterBeforeHole()
    {
        // The half brick d at column 3 of the middle row has tins on both sides, and the guard
        // stands two columns behind it. He is the only tank on this map, which the tests that call
        // Single() rely on.
        Enter("SinglePlay; 1 = E100 3; d = brick: 3003/#########  ...t...../#########  ...d.1.../E#######X  ...t.....");
        Stand(new(2, 0, 1));
        // Moved back and to the side, out of the middle of his cell, to where the open part of the
        // brick lets the guard see him.
        Player.Object.Position += new Vector3(-0.75f, 0, 0.75f);
    }

    /// <summary>Also those that can't turn their gun, or have none.</summary>
    [GameTest, TestCaseSource(typeof(TankField), nameof(TankField.Types))]
    public void Whoever_stands_guard_hurts_whom_he_sees(string guard)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Arena.Build(string.Join('/', Enumerable.Repeat("................", 16)));
        var player = TankField.Put("E1", new(0, 0, 8));
        // This field has no map to make the guard, so SetUp gives him here the team of map guards
        // and a seat number equal to the player limit.
        TankField.Put(guard, before: tank => Construct_Tank.SetUp(tank, Enum.Parse<TankType>(guard), Construct_Tank.Team, seat: Config.maxPlayerCount));
        battle.Until(() => player.hp < player.maxHp);
    }

    /// <summary>Whoever stands behind a tin is let through: the shot that is meant for him opens it. Other guards know nothing of him.</summary>
    [GameTest]
    [TestCase("E9", true)]
    [TestCase("E1", false)]
    public void A_doorstop_opens_the_tin_before_one(string guard, bool isOpened)
    {
        Enter($"SinglePlay; 9 = {guard} 3/######  ...t..  ....../E####X  ...t9.  ....../######  ...t..  ......");
        Stand(new(2, 0, 1));
        Frames(7 * Second);
        // One assertion for both cases: E9 must have opened the tin and E1 must have left it, and
        // in both the player lives.
        Assert.That((Map.Blocks![new(3, 1, 1)].IsAir, Player.hp > 0), Is.EqualTo((isOpened, true)));
        Assert.That(Map.Blocks[new(3, 1, 0)].Wear.IsWhole, "only that one");
    }

    /// <summary>He fires where one stood when he took aim, through the tin. Who has gone by then is cheered, and who has not feels it.</summary>
    [GameTest]
    public void A_doorstop_hits_who_does_not_step_aside([Values] bool stepsAside, [Values('t', '.')] char before)
    {
        Enter($"SinglePlay; 9 = E9 3/#######  ......./E#####X  ...{before}.9./#######  .......");
        Stand(new(2, 0, 1));
        var driver = Guards[0].Object.Get<BTTankController>();
        // Mark is set while he aims at a spot and null again once that is over, so the two waits
        // enclose the time in which the player may step aside.
        WaitFor(() => driver.Mark != null);
        Player.Object.Position += new Vector3(0, 0, stepsAside ? 2 : 0);
        WaitFor(() => driver.Mark == null);
        Frames(Second);
        // Hurt and confetti exclude each other. The cell at column 3 must be empty in all four
        // cases: with '.' it was so from the start, with 't' the shot has to have gone through the
        // tin.
        Assert.That((Player.HPPercent < 0.9f, Scene.FindNamed("Confetti") != null, Map.Blocks![new(3, 1, 1)].IsAir), Is.EqualTo((!stepsAside, stepsAside, true)));
    }

    /// <summary>
    /// The friend is put between the two only after the bull has taken aim at the player, so the
    /// shot is already meant for somebody else. The player's full health shows that it went no
    /// further than the friend.
    /// </summary>
    [GameTest]
    public void A_doorstop_also_hits_his_friends()
    {
        Enter("SinglePlay; 9 = E9 3; 1 = E1/########  ......../E######X  ......9./########  ...1....");
        Stand(new(3, 0, 1));
        var (bull, friend) = (Guards.Single(static guard => guard.tankType == TankType.E9), Guards.Single(static guard => guard.tankType == TankType.E1));
        // Held, or he would drive off or fire himself and spoil both health readings.
        friend.Object.Get<BTTankController>().Hold();
        WaitFor(() => bull.Object.Get<BTTankController>().Mark != null);
        friend.Object.Position = Map.TopOf(new(5, 0, 1));
        Frames(2 * Second);
        Assert.That((friend.HPPercent < 0.5f, Player.HPPercent), Is.EqualTo((true, 1f)));
    }

    /// <summary>
    /// The paper target must be there before the guard is killed, or its absence afterwards would
    /// say nothing. Five frames are left for it to vanish.
    /// </summary>
    [GameTest]
    public void A_dead_doorstop_threatens_nobody()
    {
        Enter("SinglePlay; 9 = E9 3/#######  ......./E#####X  ....9../#######  .......");
        Stand(new(2, 0, 1));
        WaitFor(static () => Scene.Find<PaperTarget>() != null);
        Guards[0].SerAPI_ApplyDamage(new() { isRealDamage = true, damage = 100_000 }, Player.Object);
        Frames(5);
        Assert.That(Scene.Find<PaperTarget>(), Is.Null);
    }

    /// <summary>He comes after the player, and does not get through half a brick. Then he fights no more, and falls at the first hit from behind.</summary>
    [GameTest]
    public void The_castle_is_stuck_in_half_a_brick()
    {
        EnterBeforeHole();
        var (guard, castle) = (Map.Things.OfType<Construct_Tank>().Single(), Guards[0]);
        WaitFor(() => guard.IsBeaten);
        Frames(Second);
        // A hit from the front, blindness and a push upwards follow one another, and 20 seconds
        // later he must still be alive in the cell of the half brick.
        Player.turret!.FireAt(castle.Center);
        Dazzled.Blind(castle, seconds: 2, weakness: 1);
        castle.ChangeVelocity(new(0, 6, 3), freezeRotate: false); // the shot of a friend
        Frames(20 * Second);
        var hole = castle.Object.Position;
        Assert.That((castle.hp > 0, MapBlocks.CellAt(Map.Object.PointToLocal(castle.Center))), Is.EqualTo((true, new XYZPos(3, 1, 1))));
        Assert.That(hole.Y, Is.EqualTo(Map.TopOf(new(3, 0, 1)).Y).Within(0.05f), "he neither rises nor sinks");
        var health = Player.hp;
        // The first goal lies ahead of the castle and the second behind him. The second drive
        // starts only if the first arrives, so False means that the player did not reach both.
        Assert.That(DriveTo(hole + castle.Object.Forward * 3, seconds: 4) && DriveTo(hole - castle.Object.Forward * 3, seconds: 4), Is.False, "nobody drives through him");
        Assert.That(Player.hp, Is.EqualTo(health), "nor is anybody hurt who tries");

        // Now from the far side: column 7 is behind the castle, who sits in column 3, and this
        // time the hit must throw him out.
        Player.Object.Position = Map.TopOf(new(7, 0, 1)) + new Vector3(0, 0, 0.75f);
        Player.turret!.FireAt(castle.Center);
        WaitFor(() => Vector3.Distance(castle.Object.Position, hole) > 3);
        Assert.That((castle.hp > 0, guard.IsBeaten, castle.Object.Position.Y > hole.Y + 2), Is.EqualTo((true, true, true)), "he flies over the wall");
        WaitFor(() => castle.hp == 0);
        // Up.Y of -1 is upside down, and he lies about 5 nearer to the entrance than the hole,
        // away from the one who fired.
        Assert.That((castle.Object.Up.Y, hole.X - castle.Object.Position.X), Is.EqualTo((-1f, 5f)).Within(0.5f), "he has lain on his roof before");
        Assert.That(Vector3.Distance(Scene.Find<SmoothFollow>()!.Object.Position, castle.Object.Position), Is.LessThan(2), "and the player has seen it");
    }

    /// <summary>
    /// Dying must not push the body out of the brick: after three seconds it may be off by less
    /// than 0.1.
    /// </summary>
    [GameTest]
    public void The_wreck_of_the_castle_stays_in_the_hole()
    {
        EnterBeforeHole();
        WaitFor(static () => Map.Things.OfType<Construct_Tank>().Single().IsBeaten);
        Frames(Second);
        var (castle, hole) = (Guards[0], Guards[0].Object.Position);
        castle.SerApplyDead(DeadType.DamageDead);
        Frames(3 * Second);
        Assert.That(Vector3.Distance(castle.Object.Position, hole), Is.LessThan(0.1f));
    }

    /// <summary>It may be the next one.</summary>
    [GameTest]
    public void The_castle_is_free_again_when_a_whole_brick_is_gone([Values(1, 2)] int row)
    {
        EnterBeforeHole();
        var guard = Map.Things.OfType<Construct_Tank>().Single();
        WaitFor(() => guard.IsBeaten);
        // Row 1 is the half brick itself, row 2 the tin beside it. Either leaves a gap wide
        // enough, so the guard has to look at the neighbours too.
        Map.Blocks![new(3, 1, row)] = default;
        WaitFor(() => !guard.IsBeaten, seconds: 3);
        Assert.That(Guards[0].Object.Get<BTTankController>().IsAwake);
        var words = Localization.Get("guard_is_stuck", Guards[0].nickName);
        Assert.That(Scene.FindAll<GameTipsCell>().Where(static tip => tip.Object.IsActive).Select(static tip => tip.text.Text), Has.None.EqualTo(words), "nobody says that he is still stuck");
    }

    /// <summary>
    /// The halves d and e lie in neighbouring rows, and the player is moved by 1.5 in z so as to
    /// stand before the place where they meet. The castle has passed when he is more than 1 beyond
    /// column 3.
    /// </summary>
    [GameTest]
    public void Two_halves_side_by_side_are_wide_enough_for_the_castle()
    {
        Enter("SinglePlay; 1 = E100 3; d = brick: 3003; e = brick: 0330/#########  ...t...../#########  ...e...../#########  ...d.1.../E#######X  ...t.....");
        Stand(new(1, 0, 1));
        Player.SerSetInvincible = true;
        Player.Object.Position += new Vector3(0, 0, 1.5f);
        WaitFor(static () => Guards[0].Object.Position.X < Map.TopOf(new(3, 0, 0)).X - 1, seconds: 15);
    }

    /// <summary>Though somebody is hidden by it, and there would be a way past it.</summary>
    [GameTest]
    public void Who_fires_with_a_key_at_a_cracked_brick_opens_half_of_it_with_two_shots()
    {
        Enter("SinglePlay; 1 = E1; c = brick: 2222/#######  ......./E#####X  ...c.../#######  .....1.");
        // Held and moved into the player's row behind the brick, so that somebody is there to aim
        // at but does not drive away.
        Guards[0].Object.Get<BTTankController>().Hold();
        Guards[0].Object.Position = Map.TopOf(new(5, 0, 1));
        Stand(new(1, 0, 1));
        Player.Object.Rotation = Space.Look(Vector3.UnitX);
        for (var shot = 0; shot < 2; shot++)
        {
            // Waits before each shot, also the first, so that the gun is ready again when the key
            // goes down.
            Frames(3 * Second);
            InputDevices.Press(Key.Space);
            Frames(5);
            InputDevices.Release(Key.Space);
        }
        Frames(Second);
        var wear = Map.Blocks![new(3, 1, 1)].Wear;
        // Either of the two may be the open one; the test does not prescribe which half goes.
        Assert.That(wear.IsOpen(1) || wear.IsOpen(3), $"{wear}");
    }
}
