/*
 * Plays three levels and checks what their springs, holes and shots that go round do to foes,
 * player and cube. Most tests load a level with Enter or Hands, place the player, hold the foes,
 * order one shot or move, let frames pass and compare hp, positions or CubeBonus.gotCubeBonus with
 * what was before. HeadBefore, Mouths and Backwards read the scene anew at each call, so a level
 * must be loaded first, and their answers change as things move. The explicit tests hand
 * Tricks.Pays a tactic, which gives a tank its orders and returns false when it has none.
 */
using Game.Ai;
using Game.Battle.Chapters.E7;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Devices.Springs;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class MoonTests
{
    /// <summary>
    /// Springs are looked for in the first level, Mouths is used only with the second, and
    /// Backwards only with the third.
    /// </summary>
    const string MoonHop = "Game_SA_E7_0", Holes = "Game_SA_E7_1", OnceAround = "Game_SA_E7_2";

    /// <summary>How far ahead of a spring the head is onto which it throws, in metres.</summary>
    const float Throw = 18;

    /// <summary>For five seconds.</summary>
    [GameTest]
    public void Nobody_fires_at_who_looks_around_first([Values(MoonHop, Holes)] string level)
    {
        // The hands do nothing but wait, so hp that is still maxHp afterwards means that no foe
        // has hit him.
        new Hands(level, seed: 1).Wait(5);
        Assert.That(Player.hp, Is.EqualTo(Player.maxHp));
    }

    /// <summary>Somebody on whose head a spring throws, or who was there.</summary>
    static NetTankBody? HeadBefore(NetSpringBox spring) =>
        Foes.Alive.FirstOrDefault(foe => Vector3.Distance(foe.Object.Position, spring.Object.Position + new Vector3(0, 0, Throw)) < 2);

    /// <summary>From the first head he bounces onto the next, if he steers there.</summary>
    [GameTest]
    public void Each_spring_throws_onto_a_head_and_from_there_one_bounces_onto_the_next([Values] bool isSteering)
    {
        Enter(MoonHop);
        var springs = Scene.FindAll<NetSpringBox>();
        // HeadBefore gives null when no living foe is within two metres of the point 18 metres
        // ahead of a spring. This has to be checked before anybody moves.
        Assert.That(springs.Select(HeadBefore), Has.All.Not.Null);
        // The spring nearest the middle in X is the one he takes. The enemies are counted before
        // he leaps, because the last check subtracts from that count.
        var (spring, count) = (springs.MinBy(static spring => Math.Abs(spring.Object.Position.X))!, GameOverDetector.Instance!.EnemiesLeft);
        Player.Injure(0);
        Player.Object.Position = spring.Object.Position - new Vector3(0, 0, 3);
        for (var frame = 0; frame < 7 * Second; frame++)
        {
            // Half a second straight along Z takes him over the three metres onto the spring.
            // After that he gets orders only if he steers, and they lead him aside to the next
            // head.
            if (frame < Second / 2)
                Player.ApplyMoveTowards(Vector2.UnitY, 1);
            else if (isSteering)
                Player.ApplyMoveTowards(new(1, 0.25f), 1);
            Frames();
        }
        // The throw fells one, and the bounce a second: of 7 enemies 5 must be left if he steers,
        // and 6 if not.
        Assert.That(GameOverDetector.Instance.EnemiesLeft, Is.EqualTo(count - (isSteering ? 2 : 1)));
        Assert.That(CubeBonus.gotCubeBonus, Is.EqualTo(isSteering), "it hangs between the two");
    }

    /// <summary>Takes a while.</summary>
    [Explicit, GameTest]
    public void It_pays_to_leap_onto_heads() => Tricks.Pays(MoonHop, static tank =>
    {
        var here = tank.Object.Position;
        // A spring whose head is gone is left out, as HeadBefore finds nobody there. If none
        // remains, MinBy gives null and the tactic returns false on the ground.
        var spring = Scene.FindAll<NetSpringBox>().Where(static spring => HeadBefore(spring) != null).MinBy(spring => Vector3.Distance(spring.Object.Position, here));
        if (tank.HasCollision)
            return spring != null && Tricks.Leap(tank, spring.Object.Position, Vector3.UnitZ);
        // In the air the nearest E7 is the one he comes down on, so index 1, the second nearest,
        // is where to bounce next. With fewer than two left this is null, and he falls without
        // steering.
        if (Foes.Alive.Where(foe => foe.tankType == TankType.E7).OrderBy(foe => Vector3.Distance(foe.Object.Position, here)).ElementAtOrDefault(1) is { } next)
            tank.ApplyMoveTowards((next.Object.Position - here).XZ_To_Vector2(), 1);
        return true;
    });

    /// <summary>Where the holes are, those before the wall first.</summary>
    static Vector3[] Mouths => [.. Scene.FindAll<Bullseye>().Where(static hole => hole.Object.Find<CubeHole>() == null).Select(static hole => hole.Object.Position).OrderBy(static place => place.Z)];

    [GameTest]
    public void What_one_fires_into_a_hole_hits_somebody_behind_the_wall()
    {
        Enter(Holes);
        Player.Injure(0);
        foreach (var foe in Foes.Alive)
            foe.Object.Get<BTTankController>().Hold();
        // The dictionary keeps the foes themselves, so one that is destroyed by the shot still
        // counts as hit, although Foes.Alive no longer has it.
        var before = Foes.Alive.ToDictionary(static foe => foe, static foe => foe.hp);
        // Mouths is sorted by Z, so the first and last lie on either side of the wall. Mouths at Z
        // 4 and 20 would put it at 12.
        var wall = (Mouths[0].Z + Mouths[^1].Z) / 2;
        Player.AIRequestFireAt(Mouths[0]);
        Frames(3 * Second);
        Assert.That(before.Where(static foe => foe.Key.hp < foe.Value), Has.Exactly(1).Matches<KeyValuePair<NetTankBody, int>>(foe => foe.Key.Object.Position.Z > wall));
        Assert.That(Foes.Alive.Count(static foe => foe.Object.Find<Dazzled>() != null), Is.EqualTo(2), "they accuse each other");
    }

    /// <summary>A beam is no shell, but his only gun.</summary>
    [GameTest]
    [TestCase(Holes, 0, TestName = "A beam goes through a hole, too")]
    [TestCase(Holes, 5, TestName = "A beam goes through a hole that is so near that no gun can be lowered to it, too")]
    [TestCase(OnceAround, 0, TestName = "A beam goes round the moon, too")]
    public void Who_drives_a_lantern_can_do_all_that(string level, float near)
    {
        // The tank is added and selected before Enter, so that the level starts with it.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)TankType.E4, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(TankType.E4);
        Enter(level);
        Player.Injure(0);
        foreach (var foe in Foes.Alive)
            foe.Object.Get<BTTankController>().Hold();
        // Zero leaves him where the level starts him. Five puts him that many metres before the
        // first mouth, on the side of lower Z.
        if (near != 0)
            Player.Object.Position = Mouths[0] - new Vector3(0, 0, near);
        Frames(5);
        var before = Foes.Alive.ToDictionary(static foe => foe, static foe => foe.hp);
        Player.AIRequestFireAt(level == Holes ? Mouths[0] : Backwards);
        Frames(3 * Second);
        Assert.That(before.Where(static foe => foe.Key.hp < foe.Value), Is.Not.Empty);
        // A shot that goes round comes back towards him who fired it, so he has to be unhurt as
        // well.
        Assert.That(Player.hp, Is.EqualTo(Player.maxHp));
    }

    [GameTest]
    public void A_shot_throws_the_cube_out_of_its_hole()
    {
        Enter(Holes);
        var cube = Scene.Find<CubeBonus>()!.Object;
        Player.Object.Position = cube.Position with { Y = 0 } + new Vector3(3, 0, -4);
        Frames(Second);
        // Without this check the last one would also pass for a cube that had never lain in the
        // hole.
        Assert.That(cube.Position.Y, Is.LessThan(-2));
        Player.AIRequestFireAt(cube.Position with { Y = 0 });
        Frames(3 * Second);
        Assert.That(cube.Position.Y, Is.EqualTo(0).Within(0.1f));
    }

    [GameTest]
    public void No_gold_shines_in_a_hole_out_of_which_the_cube_has_come_before()
    {
        // Set before Enter, so that the level finds all five places marked as won with the cube.
        PlayerData.Singleton.playerData = new() { e7_levels = new string(LevelSign.WonWithCube, 5) };
        Enter(Holes);
        var hole = Scene.Find<CubeHole>()!;
        Assert.That((hole.IsReady, hole.Object.FindNamed("gold")), Is.EqualTo((false, (SceneObject?)null)));
    }

    /// <summary>Tanks go round a hole, and nobody sees what holds them off. Whoever stood on that would hang in the air for good.</summary>
    [GameTest]
    public void Who_is_thrown_onto_a_hole_comes_down_beside_it()
    {
        const float Flight = 1.5f; // seconds
        Enter(Holes);
        foreach (var foe in Foes.Alive)
            foe.Object.Get<BTTankController>().Hold();
        foreach (var hole in Mouths)
        {
            var way = new Vector3(0, 0, 3.5f);
            Player.Object.Position = hole - way;
            Frames(Second);
            // Way is v * t + g * t² / 2, solved here for v. Over 3.5 metres in 1.5 seconds that is
            // 2.33 m/s forward, and with a gravity of 9.81 downwards about 7.36 m/s up.
            Player.ChangeVelocity((way - World.Gravity * (Flight * Flight / 2)) / Flight, freezeRotate: false);
            // The flight takes 1.5 seconds of these four; the rest is for sliding off and coming
            // to the ground.
            Frames(4 * Second);
            Assert.That(Player.HasCollision, $"at {Player.Object.Position}, thrown onto {hole}");
        }
    }

    /// <summary>Takes a while.</summary>
    [Explicit, GameTest]
    public void It_pays_to_fire_into_holes() => Tricks.Pays(Holes, static tank =>
    {
        const float Safe = 12;
        const int Stragglers = 2; // no shell comes out behind them
        if (Foes.Alive.Count(static foe => foe.tankType != TankType.E2) <= Stragglers || GameOverDetector.Instance!.HasPlayerFallen
            || Foes.Alive.Any(foe => foe.tankType == TankType.E2 && Vector3.Distance(foe.Object.Position, tank.Object.Position) < Safe))
            return false;
        // Low indices are mouths before the wall, since Mouths is sorted by Z. While the gun still
        // loads he just waits, and the tactic returns true all the same.
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Mouths[Chance.Between(0, 1)]);
        return true;
    }, runs: 15);

    /// <summary>Over the edge behind the player: he looks at them, and they at him.</summary>
    static Vector3 Backwards => Player.Object.Position + new Vector3(0, 0.9f, -8);

    [GameTest]
    public void What_one_fires_over_the_edge_hits_a_rhino_in_its_back()
    {
        Enter(OnceAround);
        Player.Injure(0);
        foreach (var foe in Foes.Alive)
            foe.Object.Get<BTTankController>().Hold();
        var before = Foes.Alive.ToDictionary(static foe => foe, static foe => foe.hp);
        Player.AIRequestFireAt(Backwards);
        Frames(5 * Second);
        // Single throws unless exactly one foe has lost hp, so this line is a check, too.
        var hit = before.Single(static foe => foe.Key.hp < foe.Value);
        Assert.That(hit.Key.tankType, Is.EqualTo(TankType.T80));
        Assert.That(hit.Value - hit.Key.hp, Is.GreaterThan(785), "more than any shot does to its thick front");
    }

    [GameTest]
    public void Who_comes_back_before_his_last_shell_does_is_no_longer_its_master()
    {
        var hands = new Hands(OnceAround, seed: 1);
        // ToArray is needed because each death changes Foes.Alive while the loop runs.
        foreach (var foe in Foes.Alive.Skip(1).ToArray())
            foe.SerApplyDead(DeadType.DamageDead);
        HoldDrivers();
        Foes.Alive.Single().Object.Position = new(17, 0, 8); // not in its way
        hands.ShootAt(Backwards);
        hands.Wait(0.1f); // it flies towards him when he has no tank
        // Kept because Player gives another body once he is back, and the last check compares the
        // two.
        var fallen = Player;
        fallen.SerApplyDead(DeadType.DamageDead);
        hands.Wait(4);
        Assert.That((NetTankBody.Player != null, NetTankBody.Player != fallen), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void The_cube_flies_round_the_moon_until_somebody_is_in_its_way()
    {
        Enter(OnceAround);
        Player.Injure(0);
        var cube = Scene.Find<CubeBonus>()!.Object;
        var lowest = 0f;
        for (var frame = 0; frame < 15 * Second; frame++)
        {
            Frames();
            // The cube is below only for a part of its round, so the lowest point of all frames
            // counts. One look at the end could miss it.
            lowest = Math.Min(lowest, cube.Position.Y);
        }
        Assert.That(lowest, Is.LessThan(-3));
        Assert.That(CubeBonus.gotCubeBonus, Is.False);
        // Only now does somebody stand in its way; the fifteen seconds before have shown that it
        // takes a round without being got.
        Player.Object.Position = Vector3.Zero;
        Frames(15 * Second);
        Assert.That(CubeBonus.gotCubeBonus);
    }

    /// <summary>Takes a while.</summary>
    [Explicit, GameTest]
    public void It_pays_to_turn_ones_back() => Tricks.Pays(OnceAround, static tank =>
    {
        const float Safe = 11;
        if (!Foes.Alive.Any(static foe => foe.tankType == TankType.T80) || Foes.Alive.Any(foe => Vector3.Distance(foe.Object.Position, tank.Object.Position) < Safe))
            return false;
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Backwards);
        return true;
    });
}
