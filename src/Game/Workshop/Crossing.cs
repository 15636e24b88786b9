using Game.Ai.Navigation;
using Game.Devices.Springs;
using Game.Workshop.Blocks;
using Game.Workshop.Things;

namespace Game.Workshop;

/// <summary>Takes a tank from one ground of a built map to another where no way leads: a drain, a ferry, or the leap from a spring.</summary>
/// <param name="By">Null if one has to shoot away a brick for it.</param>
readonly record struct Crossing(Vector3 From, Vector3 To, ConstructObject? By)
{
    /// <summary>How far off one may land whom a spring throws, in metres.</summary>
    public const float Miss = 1.25f;

    const string Spring = "Devices/Spring/On";

    /// <summary>Levels up and down to which somebody may come whom a spring has thrown.</summary>
    const int Highest = 3, Lowest = -5;

    /// <summary>Metres before a spring where one turns towards it, from how far away one drives straight on, and how far beside that line.</summary>
    const float RunUp = 3, Straight = 4.2f, Aside = 0.8f;

    /// <summary>Metres from its place at which a ferry still lies at the shore.</summary>
    const float Moored = 0.1f;

    static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    static NavGround Ground => NavGround.instance!;

    /// <summary>The number of the ground there. Half a brick joins two.</summary>
    public static int Island(Vector3 place) => Ground.IslandNear(place, isSlim: true);

    /// <summary>Where to drive for it: onto a ferry if that is there. A spring throws one on the way that he drives: he has to come from the other side.</summary>
    public Vector3 EntryFrom(Vector3 here)
    {
        if (By is Construct_FloatMovePlatform { Ferry.Object.Position: var ferry } landing && Vector3.Distance(ferry, landing.Landing.Position) < Moored)
            return ferry;
        if (By?.NetPath != Spring)
            return From;
        var ahead = ((To - From) with { Y = 0 }).Normalised();
        var (left, start) = ((From - here) with { Y = 0 }, From - ahead * RunUp);
        var isInLine = Vector3.Dot(left, ahead) is > 0 and < Straight && Vector3.Cross(left, ahead).Length() < Aside;
        return isInLine || Vector3.Distance(Ground.Nearest(start), start) > 1 ? From : start;
    }

    public static IEnumerable<Crossing> AllOf(CMapRoot map)
    {
        foreach (var thing in map.Things)
            if (thing is Construct_WormHole { another: { } exit })
                yield return new(thing.Object.Position, exit.Object.Position, thing);
            else if (thing is Construct_FloatMovePlatform { another: { } shore } landing)
                yield return new(Ground.Nearest(landing.Landing.Position), Ground.Nearest(shore.Landing.Position), thing);
            else if (thing.NetPath == Spring)
                foreach (var side in Sides)
                    if (FindLanding(thing.Object.Position, side) is { } place && Island(place) != Island(thing.Object.Position))
                        yield return new(thing.Object.Position, place, thing);
    }

    /// <summary>Where one comes down whom a spring throws to that side: on the highest ground below his way. The lower it is, the farther he flies.</summary>
    static Vector3? FindLanding(Vector3 spring, Vector3 side)
    {
        var (speed, fall) = (Config.SpringChanged.Y, -World.Gravity.Y);
        for (var level = Highest; level >= Lowest; level--)
        {
            var rise = level * CMapCommon.RECT_HEIGHT;
            var place = spring + side * (NetSpringBox.Flight * (speed + MathF.Sqrt(speed * speed - 2 * fall * rise)) / (2 * speed)) + new Vector3(0, rise, 0);
            if (Ground.Nearest(place) is var ground && Math.Abs(ground.Y - place.Y) < CMapCommon.RECT_HEIGHT / 2f && (ground - place).XZ_To_Vector2().Length() < Miss)
                return place with { Y = ground.Y };
        }
        return null;
    }

    /// <summary>The bricks through which one would get elsewhere.</summary>
    public static IEnumerable<Crossing> ThroughBricks(CMapRoot map) =>
        from brick in map.Blocks!.All
        where brick.Block.RawID == Block.Brick
        from side in BlockSide.Walls
        let near = brick.Cell + side.Beyond
        let far = new XYZPos(2 * brick.Cell.x - near.x, near.y, 2 * brick.Cell.z - near.z)
        where IsFree(map.Blocks, near) && IsFree(map.Blocks, far)
        select new Crossing(map.TopOf(near with { y = near.y - 1 }), map.TopOf(far with { y = far.y - 1 }), null);

    /// <summary>Half a brick that is gone is enough.</summary>
    static bool IsFree(MapBlocks blocks, XYZPos cell) => blocks.Has(cell)
        && (blocks[cell].IsAir || Enumerable.Range(0, QuadLife.Length).Any(blocks[cell].Wear.IsOpen)) && !blocks[cell with { y = cell.y - 1 }].IsAir;

    /// <summary>The first crossing of the way that leads there, with no brick in its way if there is such a one. Null if there is none, or none is needed.</summary>
    public static Crossing? FindFirst(CMapRoot map, Vector3 here, Vector3 goal) =>
        FindFirst(AllOf(map), here, goal) ?? FindFirst([.. AllOf(map), .. ThroughBricks(map)], here, goal);

    /// <summary>The first crossing of the way with the fewest of them, the nearest of equals; null if there is none, or none is needed.</summary>
    static Crossing? FindFirst(IEnumerable<Crossing> all, Vector3 here, Vector3 goal)
    {
        var (from, to) = (Island(here), Island(goal));
        if (from == to)
            return null;
        var ways = all.OrderBy(way => Vector3.DistanceSquared(here, way.From)).Select(static way => (Way: way, From: Island(way.From), To: Island(way.To))).ToArray();
        var (seen, rest) = (new HashSet<int> { from }, new Queue<(int Island, Crossing? First)>([(from, null)]));
        while (rest.TryDequeue(out var at))
            foreach (var next in ways.Where(next => next.From == at.Island))
                if (next.To == to)
                    return at.First ?? next.Way;
                else if (seen.Add(next.To))
                    rest.Enqueue((next.To, at.First ?? next.Way));
        return null;
    }
}
