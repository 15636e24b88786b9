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

    public static NavMesh Build(IReadOnlyCollection<NavSolid> solids, NavSettings? settings = null) => new NavBuilder([.. solids], settings ?? new()).Build();

    /// <summary>The place nearest to another one where a tank can stand.</summary>
    public bool Nearest(Vector3 place, float maxDistance, out Vector3 point) => Grid.Nearest(place, maxDistance, out point) >= 0;

    /// <summary>The shortest way as points, of which the first is the start. False, with an empty list, if there is none.</summary>
    /// <param name="reach">How far the start and the end may lie beside the ground that can be driven on, in metres.</param>
    public bool FindPath(Vector3 from, Vector3 to, List<Vector3> path, float reach = 3)
    {
        path.Clear();
        if (Grid.Nearest(from, reach, out from) is not (>= 0 and var fromFloor) || Grid.Nearest(to, reach, out to) is not (>= 0 and var toFloor))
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
        return true;
    }
}
