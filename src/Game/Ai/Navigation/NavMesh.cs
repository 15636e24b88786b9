namespace Game.Ai.Navigation;

/// <summary>Where tanks can drive, and the way there. It never changes: build it on any thread, and ask it from several.</summary>
public sealed class NavMesh
{
    [ThreadStatic] static NavSearch? search;

    internal NavMesh(NavGrid grid, NavRect[] rects, NavLink[] links, NavCorner[] corners) => (Grid, Rects, Links, Corners) = (grid, rects, links, corners);

    internal NavGrid Grid { get; }
    internal NavRect[] Rects { get; }
    internal NavLink[] Links { get; }
    internal NavCorner[] Corners { get; }

    /// <param name="gaps">Where a tank may come as near to walls and ledges as a square of the ground is long.</param>
    public static NavMesh Build(IReadOnlyCollection<NavSolid> solids, IReadOnlyList<Bounds>? gaps = null) =>
        new NavBuilder([.. solids]).Build(gaps ?? []);

    /// <summary>The place nearest to another one where a tank can stand.</summary>
    public bool Nearest(Vector3 place, float maxDistance, out Vector3 point) => Grid.Nearest(place, maxDistance, out point) >= 0;

    /// <summary>
    /// The number of the ground on which a tank stands there: what has another number cannot be reached from it. -1 if there is no room for a tank.
    /// </summary>
    /// <remarks>Ways lead along the very edge of the ground, and nobody keeps to them that well.</remarks>
    public int IslandAt(Vector3 place)
    {
        const float Off = 0.3f; // metres
        var floor = Grid.FloorAt(place);
        for (var side = 0; side < 4 && floor < 0; side++)
            floor = Grid.FloorAt(place + new Vector3(side < 2 ? Off - 2 * Off * side : 0, 0, side < 2 ? 0 : Off - 2 * Off * (side - 2)));
        return floor < 0 ? -1 : Rects[Grid.RectOf[floor]].Island;
    }

    /// <summary>The number of the ground that is nearest to a place; -1 if there is none at all.</summary>
    public int IslandNear(Vector3 place) => Grid.Nearest(place, float.MaxValue, out _) is >= 0 and var floor ? Rects[Grid.RectOf[floor]].Island : -1;

    /// <summary>The nearest point on the ground with a number, seen from above.</summary>
    public Vector3 NearestOn(int island, Vector3 place)
    {
        var (nearest, best) = (place, float.MaxValue);
        for (var i = 0; i < Rects.Length; i++)
        {
            var point = Vector2.Clamp(new(place.X, place.Z), Rects[i].Min, Rects[i].Max);
            if (Rects[i].Island == island && Vector2.DistanceSquared(point, new(place.X, place.Z)) is var square && square < best)
                (nearest, best) = (new(point.X, Grid.HeightIn(i, Rects[i], point), point.Y), square);
        }
        return nearest;
    }

    /// <summary>Any place to which one can drive from another one, each as likely as the others. False if that one is nowhere.</summary>
    public bool AnyPlace(Vector3 from, out Vector3 place)
    {
        place = from;
        if (Grid.Nearest(from, float.MaxValue, out _) is not (>= 0 and var floor))
            return false;
        place = AnyPlaceOn(Rects[Grid.RectOf[floor]].Island);
        return true;
    }

    /// <summary>Finds a place on the largest ground. False if there is no ground at all.</summary>
    public bool AnyPlace(out Vector3 place)
    {
        place = default;
        if (Rects.Length == 0)
            return false;
        place = AnyPlaceOn(Rects.GroupBy(static rect => rect.Island).MaxBy(static ground => ground.Sum(static rect => Area(rect)))!.Key);
        return true;
    }

    Vector3 AnyPlaceOn(int island)
    {
        var total = 0f;
        foreach (ref readonly var rect in Rects.AsSpan())
            total += rect.Island == island ? Area(rect) : 0;
        var pick = Chance.Between(0, total);
        for (var i = 0; i < Rects.Length; i++)
            if (Rects[i].Island == island && (pick -= Area(Rects[i])) <= 0)
            {
                var at = new Vector2(Chance.Between(Rects[i].Min.X, Rects[i].Max.X), Chance.Between(Rects[i].Min.Y, Rects[i].Max.Y));
                return new(at.X, Grid.HeightIn(i, Rects[i], at), at.Y);
            }
        throw new ArgumentException($"There is no ground {island}.");
    }

    static float Area(in NavRect rect) => (rect.Max.X - rect.Min.X) * (rect.Max.Y - rect.Min.Y);

    /// <summary>The shortest way as points, of which the first is the start. False, with an empty list, if there is none.</summary>
    public bool FindPath(Vector3 from, Vector3 to, List<Vector3> path)
    {
        const float Reach = 3; // metres that the start and the end may lie beside the ground that can be driven on
        path.Clear();
        if (Grid.Nearest(from, Reach, out from) is not (>= 0 and var fromFloor) || Grid.Nearest(to, Reach, out to) is not (>= 0 and var toFloor))
            return false;
        var (start, goal) = (Grid.RectOf[fromFloor], Grid.RectOf[toFloor]);
        if (Rects[start].Island != Rects[goal].Island)
            return false;
        if (start == goal)
        {
            path.Add(from);
            if (from != to)
                path.Add(to);
            return true;
        }
        foreach (var (point, rect, _) in (search ??= new()).Run(this, start, goal, new(from.X, from.Z), new(to.X, to.Z)))
            path.Add(new(point.X, Grid.HeightIn(rect, Rects[rect], point), point.Y));
        return path.Count > 0; // from the very edge of the ground there may be none
    }
}
