/*
 * Plays small levels, some built here from maps and some of the game's own, and checks that the
 * arrow brings the player to where he can hit an enemy. A test enters a level, thins out the
 * enemies until only the wanted ones are left, waits until the arrow shows, and then shifts the
 * player 0.1 m per frame towards it until it vanishes. Only then does it check distance and sight,
 * so every walk has a limit of steps in case the arrow never goes out. One duel has no arrow walk
 * and waits for the enemy to come instead.
 */
using Game.Ai.Navigation;
using Game.Battle.Chapters;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Strips;
using Tests.Battle.Chapters;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Levels;

/// <summary>How the player and the enemies of a level find each other.</summary>
public sealed class MeetingTests
{
    /// <summary>Round trees and a ledge leads the way to one enemy. Another one hides behind the player.</summary>
    [Resource("Game_SA_E1_94")]
    sealed class Maze : LevelScene
    {
        /// <summary>
        /// The row of 2s above the player bars the straight way to 'a'; its only '.' is at the left
        /// end, and a tree fills the right one. So an arrow that simply points at the enemy would
        /// fail here.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            2222222222
            2.......a2
            2.222222T2
            2.T2.....2
            2T.2.@.T.2
            2..2.....2
            2.T..T...2
            2........2
            2....h...2
            2222222222
            """);

        protected override BattleMap Ground => Map;

        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 0),
            ['a'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 2400, damage: 0),
            ['h'] = Hidden(Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 2400, damage: 0), "gang"),
        };
    }

    /// <summary>Nobody gets up to the enemy, and only from the far side one can hit him.</summary>
    [Resource("Game_SA_E1_92")]
    sealed class Niche : LevelScene
    {
        /// <summary>
        /// The first grid is the ground, the second places the cast on it. 'a' falls on the single
        /// 1, with a 3 on either side and 333 in the row below, which is the side where '@' starts.
        /// The niche is open only at the top, so the player has to go round it.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            2222222222222
            2...........2
            2...........2
            2...........2
            2...........2
            2....313....2
            2....333....2
            2...........2
            2...........2
            2...........2
            2...........2
            2222222222222
            """,
            """
            .............
            .............
            .............
            .............
            .............
            ......a......
            .............
            .............
            .............
            .............
            ......@......
            .............
            """);

        protected override BattleMap Ground => Map;

        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 0),
            ['a'] = Enemy(TankType.E2, BTAILevel.Doorstop, yaw: 0, hp: 2400, damage: 0, speed: 0),
        };
    }

    /// <summary>
    /// Ten cells of open ground with one enemy at the far end, and a player who already looks his
    /// way.
    /// </summary>
    [Resource("Game_SA_E1_95")]
    sealed class Duel : LevelScene
    {
        static readonly BattleMap Map = new("@.........a");

        protected override BattleMap Ground => Map;

        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 90),
            ['a'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 0, hp: 2400, damage: 0),
        };
    }

    /// <summary>
    /// Looked up anew at each use, so it is right after every Enter. Setting its Position shifts
    /// the player outright, without driving, so nothing but the test itself decides how far he
    /// gets.
    /// </summary>
    static SceneObject Player => BaseCampObject.localCampObject!.Object;

    [GameTest]
    public void Whoever_follows_the_arrow_gets_to_who_does_not_hide_and_can_hit_him([Values("Game_SA_E1_94", "Game_SA_E1_92")] string level)
    {
        Enter(level);
        var arrow = Scene.Find<TrailArrow>()!;
        Assert.That(arrow.Look.IsActive, Is.False, "at first he looks around");
        // The arrow has to be dark at the start and lit after eleven seconds; the walk below would
        // end at once if it were still dark.
        Frames(11 * Second);
        Assert.That(arrow.Look.IsActive);
        var (ground, steps) = (NavGround.instance!, 0);
        // Each step is 0.1 m, so 500 steps are at most 50 m. The height is left out of the way,
        // because the arrow may lie higher or lower than the player.
        for (; arrow.Look.IsActive && steps < 500; steps++)
        {
            var way = (arrow.Object.Position - Player.Position) with { Y = 0 };
            Assert.That(Vector3.Distance(ground.Nearest(arrow.Object.Position), arrow.Object.Position), Is.LessThan(0.9f), $"it lies where one can drive, after {steps} steps");
            Player.Position += way.Normalised() * 0.1f;
            Frames();
        }
        var enemy = GameOverDetector.Instance!.Enemies.Single(static enemy => enemy.Object.Find<Lurking>() == null);
        // From a metre above the player's position to the middle of the enemy, so that the ray
        // does not start in the ground. The player's own body is left out of it, or it would be
        // the first thing hit.
        var line = enemy.Center - Player.Position - Vector3.UnitY;
        Assert.That(line.Length(), Is.LessThan(11), $"after {steps} steps");
        Assert.That(World.Ray(Player.Position + Vector3.UnitY, line, out var hit, triggers: false, except: Player.Get<Body>()) && hit.Body?.Object == enemy.Object, "a wall is between them");
    }

    /// <summary>Ramps lead up the cushions, and one bends before them and after them only.</summary>
    [GameTest]
    public void The_arrow_lies_on_the_ramp_that_it_leads_up()
    {
        Enter("Game_SA_E2_1");
        HoldDrivers();
        // Only those with a Cork are left, so the arrow has no one to lead to but them. The list
        // is copied first, since the loop kills those it goes through.
        foreach (var foe in Foes.Alive.Where(static foe => foe.Object.Find<Cork>() == null).ToArray())
            foe.SerApplyDead(DeadType.DamageDead);
        Frames(11 * Second);
        var (arrow, start, steps) = (Scene.Find<TrailArrow>()!, Player.Position.Y, 0);
        var (strip, covered) = (Scene.FindAll<HealthStrip>().Single(static strip => strip.lifeObject!.Object == Player), 0);
        for (; Player.Position.Y < start + 1.5f && steps < 1000; steps++)
        {
            Assert.That(arrow.Look.IsActive, $"after {steps} steps");
            var place = arrow.Object.Position;
            // Looks down from 3 m above the arrow: the first ground met must be lower than the
            // arrow, or the ramp would swallow it.
            Assert.That(World.Ray(place + new Vector3(0, 3, 0), new(0, -10, 0), out var top, [Layer.Default], triggers: false) && top.Point.Y < place.Y,
                $"after {steps} steps it is {top.Point.Y - place.Y} m under the ground");
            var seen = Camera.Main!.ToScreen(place);
            covered += strip.PlaceAt(strip.Spot).Contains(new(seen.X, seen.Y)) ? 1 : 0;
            Player.Position += ((place - Player.Position) with { Y = 0 }).Normalised() * 0.1f;
            Frames();
        }
        Assert.That(steps, Is.LessThan(1000), "he has got up");
        // A few hidden frames are allowed, fewer than a fifth of the walk: after 300 steps, at
        // most 59.
        Assert.That(covered, Is.LessThan(steps / 5), "his own strip hides it");
    }

    /// <summary>It is shut as long as somebody else is left.</summary>
    [GameTest]
    public void The_arrow_leads_to_nobody_behind_the_last_gate()
    {
        Enter("Game_SA_E1_4");
        HoldDrivers();
        var gate = Scene.Find<Gate>()!.Object.Position;
        var (king, last) = (Foes.Alive.Single(static foe => foe.tankType == TankType.E11), Foes.Alive.MinBy(static foe => foe.Object.Position.Z)!);
        foreach (var foe in Foes.Alive.Where(foe => foe != king && foe != last).ToArray())
            foe.SerApplyDead(DeadType.DamageDead);
        // The king is now about 13 m ahead of the player in Z, 9 behind the gate and 4 before it,
        // and the other enemy is the one with the lowest Z. The arrow must pass over the nearer
        // king and lead back to the other.
        king.ChangePosition(gate + new Vector3(0, 0, 9));
        Player.Position = gate - new Vector3(0, 0, 4);
        Frames(11 * Second);
        var arrow = Scene.Find<TrailArrow>()!;
        Assert.That(arrow.Look.IsActive);
        for (var steps = 0; arrow.Look.IsActive && steps < 1000; steps++, Frames())
            Player.Position += ((arrow.Object.Position - Player.Position) with { Y = 0 }).Normalised() * 0.1f;
        Assert.That(Vector3.Distance(Player.Position, last.Object.Position), Is.LessThan(11.5f), $"{Player.Position}");
    }

    /// <summary>He may stand where nobody gets up to him.</summary>
    [GameTest]
    public void No_arrow_leads_away_from_whom_one_is_about_to_beat()
    {
        Enter("Game_SA_E2_4");
        HoldDrivers();
        var king = Foes.Alive.MaxBy(static foe => foe.Object.Position.Y)!;
        // On the ground and 10 m in front of him, which has to be near enough that no arrow shows,
        // even after twelve seconds.
        Player.Position = king.Object.Position with { Y = 0.1f, Z = king.Object.Position.Z - 10 };
        Frames(12 * Second);
        var arrow = Scene.Find<TrailArrow>()!;
        Assert.That(arrow.Look.IsActive, Is.False, $"{Player.Position} {king.Object.Position} {arrow.Object.Position}");
    }

    /// <summary>From below one can neither see him nor aim at him; and for whoever has got into the fort he stands behind a wall.</summary>
    [GameTest]
    [TestCase("Game_SA_E1_2")]
    [TestCase("Game_SA_E1_3")]
    public void To_a_guard_on_a_tower_the_arrow_leads_until_one_can_hit_him(string level)
    {
        Enter(level);
        HoldDrivers();
        // Jumps from one lesson to the next until the one with BesideEnemy is current, with a
        // second at each place for the lesson to notice him. Twenty rounds are the limit.
        for (var i = 0; i < 20 && TeachStep.currentTeachStep!.Object.Find<BesideEnemy>() == null; i++)
        {
            Player.Position = TeachStep.currentTeachStep.Object.Position;
            Frames(Second);
        }
        var (arrow, ground, start) = (Scene.Find<LeadArrow>()!, NavGround.instance!, Player.Position);
        // Kills whoever can be reached on the ground, so that only the guards out of reach are
        // left. ToArray judges them all from the player's first place, before the loop moves
        // start; afterwards start is where the last of them fell, and the player goes on from
        // there.
        foreach (var foe in Foes.Alive.Where(foe => ground.FindPath(start, foe.Object.Position, [])).ToArray())
        {
            start = foe.Object.Position;
            foe.SerApplyDead(DeadType.DamageDead);
        }
        Player.Position = start;
        Frames(Second);
        Assert.That(arrow.Look.IsActive);
        for (var steps = 0; arrow.Look.IsActive && steps < 1000; steps++)
        {
            Player.Position += arrow.Object.Forward * 0.1f;
            Frames();
        }
        // The arrow going out is not enough: a led player put in at this moment must really see
        // somebody.
        Assert.That(Scene.Active.Add(new TestPlayer { IsLed = true }).SeesAnybody,
            $"at {Player.Position}, {string.Join(", ", Foes.Alive.Select(static foe => $"{foe.tankType} at {foe.Object.Position}"))}");
    }

    /// <summary>
    /// The player does not move at all, so the distance can shrink from over 24 m to under 16 only
    /// if the enemy drives to him.
    /// </summary>
    [GameTest]
    public void The_last_enemy_comes_to_the_player()
    {
        Enter("Game_SA_E1_95");
        var enemy = GameOverDetector.Instance!.Enemies.Single().Object;
        Assert.That(Vector3.Distance(Player.Position, enemy.Position), Is.GreaterThan(24));
        Frames(18 * Second);
        Assert.That(Vector3.Distance(Player.Position, enemy.Position), Is.LessThan(16), "they see each other");
    }
}
