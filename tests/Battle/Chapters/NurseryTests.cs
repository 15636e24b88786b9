/*
 * Plays E2 levels in the running game and checks springs, barrels, pillows and the doorstops,
 * tanks that fill the gaps in the walls. A level test calls Enter first, since enemies and springs
 * are looked up in the loaded scene. It then puts the player somewhere by writing his position,
 * lets time pass with Drive or Frames, and reads positions, hp or flags. The test of the pillows'
 * corners needs no level and drafts its model from a map written as text.
 */
using Game.Ai;
using Game.Battle.Chapters.E2;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Devices.Springs;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed partial class NurseryTests
{
    /// <summary>
    /// Ways are given as (X, Z) on the ground, so the Y of this vector is Z in the world: driving
    /// ahead raises Position.Z.
    /// </summary>
    static readonly Vector2 Ahead = Vector2.UnitY;

    /// <summary>From left to right, and from the player on.</summary>
    static Vector3[] Springs => [.. from spring in Scene.FindAll<NetSpringBox>() orderby spring.Object.Position.Z, spring.Object.Position.X select spring.Object.Position];

    static void Enter(string level, bool isPeaceful = true)
    {
        // The class name is needed: a bare Enter(level) would mean this very method, with its
        // default for isPeaceful, and call itself without end.
        LevelPlay.Enter(level);
        if (isPeaceful)
            HoldDrivers();
    }

    /// <summary>The player keeps a key down until something has happened; the answer is after how many seconds.</summary>
    static float Drive(Vector2 way, Func<bool> until, float atMost = 10)
    {
        var seconds = 0f;
        // The condition is asked before the first step, so 0 comes back if it already holds.
        // Running out of time throws nothing: the result is then atMost or slightly more, and the
        // caller has to assert what he wanted.
        for (; seconds < atMost && !until(); seconds += Time.Step)
        {
            Player.ApplyMoveTowards(Vector2.Normalize(way), 1);
            Frames(1);
        }
        return seconds;
    }

    /// <summary>Before each wall stands a spring; whoever drives over it comes down behind him who fills the gap.</summary>
    [GameTest]
    public void A_jack_in_the_box_throws_one_behind_each_doorstop()
    {
        Enter("Game_SA_E2_0");
        foreach (var stop in GameOverDetector.Instance!.Enemies.Where(static enemy => ((NetTankBody)enemy).tankType == TankType.E9).ToArray())
        {
            // A smaller Z is the player's side of the wall; without this filter a spring beyond it
            // might be nearest. With none left MinBy would throw, as Vector3 has no null.
            var spring = Springs.Where(spring => spring.Z < stop.Object.Position.Z).MinBy(spring => Vector3.Distance(spring, stop.Object.Position));
            Player.Object.Position = spring + new Vector3(0, 0, -3);
            Drive(Ahead, static () => Player.Object.Position.Y > 2);
            Frames(2 * Second);
            Assert.That(Player.Object.Position.Z, Is.GreaterThan(stop.Object.Position.Z + 1.5f), $"from {spring}");
            Assert.That(Player.Object.Position.Y, Is.LessThan(1), "not on the wall");
        }
    }

    [GameTest]
    public void A_doorstop_needs_three_seconds_to_turn_round_and_turns_back_when_one_has_gone()
    {
        Enter("Game_SA_E2_0", isPeaceful: false);
        var stop = GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E9).Object;
        var driver = stop.Find<BTTankController>()!;
        // His own driver has to think, so the level isn't peaceful; the others are held one by
        // one.
        foreach (var other in Scene.Active.FindAllBelow<BTTankController>().Where(other => other != driver))
            other.Hold();
        Player.Object.Position = stop.Position + new Vector3(0, 0, 5);
        // He looks towards -Z at first. The clock starts when he is about 8 degrees off (cosine
        // 0.99), so the time until he notices the player is not counted.
        while (stop.Forward.Z < -0.99f)
            Frames(1);
        var seconds = 0f;
        // Ends about 8 degrees short of +Z. At an even 60 degrees a second the 164 degrees between
        // both marks take 2.7 seconds, within 3 ± 0.5. If he stops halfway, the limit of 6 makes
        // the assertion fail.
        for (; seconds < 6 && stop.Forward.Z < 0.99f; seconds += Time.Step)
            Frames(1);
        Assert.That(seconds, Is.EqualTo(3).Within(0.5f));
        GameOverDetector.Instance.Revive();
        // One second is too short for a half turn at the pace just measured, so it must be the
        // revival that has put him right.
        Frames(Second);
        Assert.That(stop.Forward.Z, Is.LessThan(-0.99f), "who has been destroyed there comes back behind it");
        Player.Object.Position = Scene.FindNamed("map")!.PointToWorld(new(4, 0, 4));
        Frames(8 * Second);
        Assert.That(stop.Forward.Z, Is.LessThan(-0.9f));
        Assert.That(Vector3.Distance(stop.Position, driver.StartPosition), Is.LessThan(0.5f), "a cork stays where it is");
    }

    /// <summary>Neither friends of his, nor who has leapt over him.</summary>
    [GameTest]
    public void Nobody_pushes_a_doorstop_out_of_his_gap()
    {
        Enter("Game_SA_E2_0");
        foreach (var stop in Corks.Select(static cork => cork.Object).ToArray())
        {
            var gap = stop.Position;
            Player.Object.Position = gap + new Vector3(0, 0, 3);
            // The condition is never met, so the player pushes from behind for the full four
            // seconds.
            Drive(-Ahead, static () => false, atMost: 4);
            Assert.That(Vector3.Distance(stop.Position, gap), Is.LessThan(0.3f));
        }
    }

    [GameTest]
    public void The_wreck_of_a_doorstop_does_not_keep_the_gap_closed()
    {
        Enter("Game_SA_E2_3");
        var stop = Corks.First();
        var gap = stop.Object.Position;
        Player.Object.Position = gap + new Vector3(0, 0, -3);
        stop.SerAPI_ApplyDamage(DamageFactory.FatalDamage, Player.Object);
        // From 3 before the gap to 2 behind it in under three seconds. Before a closed gap Drive
        // would give up after its 10 seconds, and that number fails the test.
        Assert.That(Drive(Ahead, () => Player.Object.Position.Z > gap.Z + 2), Is.LessThan(3));
    }

    /// <summary>Others are sent to look for a player whom nobody has seen for long. A cork would only turn to him, and never show his back.</summary>
    [GameTest]
    public void Nobody_tells_a_doorstop_of_who_stays_far_behind_him()
    {
        Enter("Game_SA_E2_3", isPeaceful: false);
        var stop = GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E9).Object;
        // Skip(1) spares one other enemy. He comes first among the others before and after this
        // loop, so First below finds the same one and holds his driver.
        foreach (var other in GameOverDetector.Instance.Enemies.Where(other => other.Object != stop).Skip(1).ToArray())
            other.SerAPI_ApplyDamage(DamageFactory.FatalDamage, Player.Object);
        GameOverDetector.Instance.Enemies.First(other => other.Object != stop).Object.Find<BTTankController>()!.Hold();
        Player.Object.Position = stop.Position + new Vector3(-12, 0, 6);
        Frames(15 * Second);
        Assert.That(stop.Forward.Z, Is.LessThan(-0.9f));
    }

    /// <summary>He comes down on the side to which he has looked, and whoever saw it gapes at him, but not for ever.</summary>
    [GameTest]
    public void A_hit_in_the_back_pops_a_doorstop_out_of_his_gap([Values] bool isDeadly)
    {
        Enter("Game_SA_E2_1", isPeaceful: false);
        // In this level type E6 fills the gaps. Two are needed: the first is hit, and the second
        // one's driver sees it.
        var corks = GameOverDetector.Instance!.Enemies.Where(static enemy => ((NetTankBody)enemy).tankType == TankType.E6).ToArray();
        var (gap, other) = (corks[0].Object.Position, corks[1].Object.Find<BTTankController>()!);
        Hit(from: gap + new Vector3(0, 0, -5), damage: 100);
        Assert.That(Vector3.Distance(corks[0].Object.Position, gap), Is.LessThan(0.5f), "from the front he stays where he is");
        Hit(from: gap + new Vector3(0, 0, 5), isDeadly ? 100_000 : 100);
        Assert.That(corks[0].Object.Position.Y, Is.GreaterThan(gap.Y + 0.5f));
        Assert.That(other.IsAwake, Is.False);
        Frames(6 * Second);
        // This holds for the hit of 100 too: whoever is popped out is dead within six seconds,
        // even if the shot itself did not kill him.
        Assert.That(corks[0].hp, Is.Zero);
        Assert.That(corks[0].Object.Position.Z, Is.LessThan(gap.Z - 4));
        Assert.That(other.IsAwake);

        void Hit(Vector3 from, int damage)
        {
            // The player is named as the source of the damage, so his place makes it a hit from
            // the front (-Z) or from the back (+Z).
            Player.Object.Position = from;
            corks[0].SerAPI_ApplyDamage(new() { damage = damage }, Player.Object);
            Frames(Second / 3);
        }
    }

    /// <summary>Whoever takes a run-up in the right direction flies onto the wall, or lets himself fall from the summit.</summary>
    [GameTest]
    [TestCase("Game_SA_E2_0", 1, 1, 1)]
    [TestCase("Game_SA_E2_1", 2, 0, 1)]
    [TestCase("Game_SA_E2_3", 0, 0, 1)]
    public void The_cube_is_had_by_flying(string level, int spring, int x, int z)
    {
        Enter(level);
        var way = Vector2.Normalize(new(x, z));
        // He starts 3 before the spring, against his way: (1, 1) becomes (0.71, 0.71), so he
        // begins 2.1 lower in both X and Z. The index counts springs by Z, then by X.
        Player.Object.Position = Springs[spring] - new Vector3(way.X, 0, way.Y) * 3;
        Drive(way, static () => CubeBonus.gotCubeBonus, atMost: 8);
        Assert.That(CubeBonus.gotCubeBonus, $"he is at {Player.Object.Position}, and it at {Scene.Find<CubeBonus>()!.Object.Position}");
    }

    [GameTest]
    public void Three_leaps_lead_to_the_top_of_the_pillows()
    {
        const float Summit = 3 * BattleMap.BlockHeight;
        Enter("Game_SA_E2_1");
        // The height alone would also be met in mid-flight; HasCollision tells that he stands on
        // something, and Z that he has come far enough.
        Drive(Ahead, static () => Player.Object.Position is { Y: > Summit - 0.1f and < Summit + 0.1f, Z: > 7 } && Player.HasCollision, atMost: 9);
        Assert.That(Player.Object.Position.Y, Is.EqualTo(Summit).Within(0.3f));
    }

    [GameTest]
    public void Who_drives_down_from_the_top_is_not_thrown_back_onto_it()
    {
        Enter("Game_SA_E2_1");
        var top = Springs[2] + new Vector3(0, 1.5f * BattleMap.BlockHeight, 6);
        Player.Object.Position = top;
        // From 6 beyond the third spring to 4 before it: 10 units in at most 5 seconds, which
        // fails if the spring throws him back.
        Drive(-Ahead, () => Player.Object.Position.Z < Springs[2].Z - 4, atMost: 5);
        Assert.That(Player.Object.Position.Z, Is.LessThan(Springs[2].Z - 4));
    }

    /// <summary>One need only drive ahead.</summary>
    [GameTest]
    public void Jack_lights_the_barrel_that_one_pushes_onto_him_and_it_bursts_among_those_in_the_yard()
    {
        Enter("Game_SA_E2_3");
        var barrel = Scene.FindAll<NetExplosionBarrel>().MinBy(static barrel => Vector3.Distance(barrel.Object.Position, Player.Object.Position))!;
        // Kept before the burst, so that the destroyed can be counted below even if the detector
        // has dropped them.
        var enemies = GameOverDetector.Instance!.Enemies.ToArray();
        Drive(Ahead, () => barrel.IsBurning);
        // The E9 stands in the gap, so his Z serves as that of the wall. The flight is timed from
        // the barrel's catching fire until it bursts.
        var (wall, flight) = (enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E9).Object.Position.Z, 0f);
        for (; flight < 3 && !barrel.Exploded; flight += Time.Step)
            Frames(1);
        Assert.That(flight, Is.EqualTo(1.3f).Within(0.1f));
        Assert.That(barrel.Object.Position.Z, Is.GreaterThan(wall + 1.5f));
        Frames(Second);
        Assert.That(enemies.Count(static enemy => enemy.hp < enemy.maxHp), Is.GreaterThanOrEqualTo(2));
        Assert.That(enemies.Count(static enemy => enemy.hp <= 0), Is.GreaterThanOrEqualTo(1));
        Drive(Ahead, () => Player.Object.Position.Z > wall, atMost: 4);
        Assert.That(Player.Object.Position.Z, Is.GreaterThan(wall), "who stays on the box flies after his barrel");
    }

    /// <summary>One corner that is nowhere takes everything for nine metres around with it.</summary>
    [GameTest]
    public void The_smallest_pillow_is_sewn_as_well_as_the_largest()
    {
        // The lone 1 in the fourth row has dots on its eight sides and is the smallest patch;
        // beside it lies one of four by two.
        var map = new BattleMap("111111111111\n111111111111\n11........11\n11.1.1111.11\n11...1111.11\n11........11\n111111111111\n111111111111");
        var corners = new NurseryModel(map, "", []).Draft(detail: 2).SelectMany(static sheet => sheet.Vertices);
        // One NaN or infinite component spoils the whole sum, so a single check covers position
        // and normal. Normalising a vector of length zero gives such a NaN.
        Assert.That(corners.Count(static corner => !float.IsFinite(corner.Position.LengthSquared() + corner.Normal.LengthSquared())), Is.Zero);
    }
}
