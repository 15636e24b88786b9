using Game.Ai.Navigation;
using Game.Battlefield.Scenery;
using Game.Combat;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class WallTests
{
    /// <summary>Cells at the edge of a map, where great toys lean on its wall.</summary>
    const int Rim = 2;

    /// <summary>A spring or a blast may have put him there, over the head of his last enemy: no gun can be lowered so far.</summary>
    [GameTest, TestCaseSource(typeof(ChapterTests), nameof(ChapterTests.Levels))]
    public void Whoever_stands_on_a_wall_gets_down_by_driving_over_its_edge(string level)
    {
        Enter(level);
        HoldDrivers();
        var (player, map) = (Player, ((DrawnShape)NavGround.instance!.Shape).Map);
        player.invincible = true;
        var walls = (from z in Enumerable.Range(Rim, map.Depth - 2 * Rim)
                     from x in Enumerable.Range(Rim, map.Width - 2 * Rim)
                     where map[x, z].Walls.Count > 0
                     let edges = EdgesOf(map, x, z).ToArray()
                     where edges.Length > 0
                     select (X: x, Z: z, IsWayDown: edges.Any(way => GetsDown(player, map.FloorOf(x, z), way)))).ToArray();
        Assert.That(walls.Where(wall => !walls.Any(next => next.IsWayDown && Math.Abs(next.X - wall.X) + Math.Abs(next.Z - wall.Z) <= 1)), Is.Empty);
    }

    /// <summary>The ways to cells that lie lower.</summary>
    static IEnumerable<Vector2> EdgesOf(BattleMap map, int x, int z) =>
        from way in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }
        where map[x + (int)way.X, z + (int)way.Y].Floor < map[x, z].Floor
        select way;

    static bool GetsDown(NetTankBody player, Vector3 from, Vector2 way)
    {
        const float Lower = BattleMap.BlockHeight / 2 - 0.2f;
        player.Object.Position = from;
        player.RigidBody!.Velocity = default;
        for (var i = 0; i < 3 * Second && !(player.HasCollision && player.Object.Position.Y < from.Y - Lower); i++)
        {
            player.ApplyMoveTowards(way, 1);
            Frames();
        }
        return player.Object.Position.Y < from.Y - Lower;
    }
}
