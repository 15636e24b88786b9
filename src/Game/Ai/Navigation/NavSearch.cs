namespace Game.Ai.Navigation;

/// <summary>
/// Finds ways by what can be seen: a step is the last bend, and the part of a way out that is in straight view from it. Ways bend only at the corners
/// of obstacles, so the first one found is the shortest of all.
/// </summary>
sealed class NavSearch
{
    const int None = -1;
    const float Tiny = 1e-3f;

    readonly List<Bend> bends = [];
    readonly List<State> states = [];
    readonly PriorityQueue<int, float> open = new();
    readonly List<(Vector2 Point, int Rect, int Corner)> way = [];
    float[] shortest = []; // by corner: the length of the shortest known way to it
    Vector2 goal;

    record struct Bend(Vector2 Point, float Driven, int Corner, int Rect, int Previous);

    record struct State(int Rect, int From, int Bend, Vector2 Left, Vector2 Right, int LeftCorner, int RightCorner);

    /// <summary>The points of the way from start to goal, each with a rectangle it lies on.</summary>
    public List<(Vector2 Point, int Rect, int Corner)> Run(NavMesh mesh, int startRect, int goalRect, Vector2 start, Vector2 goal)
    {
        Begin(mesh, startRect, start, goal);
        while (open.TryDequeue(out var index, out _))
        {
            var state = states[index];
            var bend = bends[state.Bend];
            if (state.Rect == goalRect)
            {
                Trace(state, startRect, goalRect, start);
                GiveRoom(mesh);
                break;
            }
            if (bend.Corner != None && bend.Driven > shortest[bend.Corner] + Tiny)
                continue;
            foreach (var link in LinksOf(mesh, state.Rect))
                if (link.To != state.From && link.To != startRect)
                    Pass(state, bend.Point, link);
        }
        return way;
    }

    static ReadOnlySpan<NavLink> LinksOf(NavMesh mesh, int rect) => mesh.Links.AsSpan(mesh.Rects[rect].FirstLink..mesh.Rects[rect].EndLink);

    void Begin(NavMesh mesh, int startRect, Vector2 start, Vector2 goal)
    {
        this.goal = goal;
        bends.Clear();
        states.Clear();
        open.Clear();
        way.Clear();
        if (shortest.Length < mesh.Corners.Length)
            shortest = new float[mesh.Corners.Length * 2];
        shortest.AsSpan(0, mesh.Corners.Length).Fill(float.MaxValue);
        bends.Add(new(start, 0, None, startRect, None));
        foreach (var link in LinksOf(mesh, startRect))
            Add(new(link.To, startRect, 0, link.Left, link.Right, link.LeftCorner, link.RightCorner));
    }

    void Trace(State state, int startRect, int goalRect, Vector2 start)
    {
        Remaining(state, out var last);
        if (last is { } point)
            way.Add((point, state.Rect, point == state.Left ? state.LeftCorner : state.RightCorner));
        for (var i = state.Bend; i != 0; i = bends[i].Previous)
            way.Add((bends[i].Point, bends[i].Rect, bends[i].Corner));
        way.Add((start, startRect, None));
        way.Reverse();
        way.Add((goal, goalRect, None));
    }

    /// <summary>Moves bends away from the corners they hug, where the way stays clear: tanks cut corners.</summary>
    void GiveRoom(NavMesh mesh)
    {
        for (var i = 1; i < way.Count - 1; i++)
            if (way[i].Corner != None && mesh.Corners[way[i].Corner] is var (point, rect)
                && Sees(mesh, way[i - 1].Point, way[i - 1].Rect, point, rect) && Sees(mesh, point, rect, way[i + 1].Point, way[i + 1].Rect))
                way[i] = (point, rect, None);
    }

    /// <summary>Whether a straight line stays on the ground. Walks from rectangle to rectangle; in doubt it says no.</summary>
    static bool Sees(NavMesh mesh, Vector2 from, int rect, Vector2 to, int toRect)
    {
        while (rect != toRect)
        {
            var driven = Leaves(mesh.Rects[rect], from, to);
            var exit = Vector2.Lerp(from, to, MathF.Min(driven, 1));
            var (best, furthest) = (None, driven + Tiny);
            foreach (var link in LinksOf(mesh, rect))
            {
                var detour = Vector2.Distance(link.Left, exit) + Vector2.Distance(exit, link.Right);
                if (detour > Vector2.Distance(link.Left, link.Right) + Tiny)
                    continue; // the line leaves elsewhere
                var leaves = link.To == toRect ? float.MaxValue : Leaves(mesh.Rects[link.To], from, to);
                if (leaves > furthest)
                    (best, furthest) = (link.To, leaves);
            }
            if (best == None)
                return false;
            rect = best;
        }
        return true;
    }

    /// <summary>At which share of a line, which touches the rectangle, it leaves it.</summary>
    static float Leaves(in NavRect rect, Vector2 from, Vector2 to)
    {
        var line = to - from;
        var x = line.X > 0 ? rect.Max.X - from.X : from.X - rect.Min.X;
        var z = line.Y > 0 ? rect.Max.Y - from.Y : from.Y - rect.Min.Y;
        return MathF.Min(line.X == 0 ? float.MaxValue : x / MathF.Abs(line.X), line.Y == 0 ? float.MaxValue : z / MathF.Abs(line.Y));
    }

    /// <summary>Splits the next way out into the part in view, and the parts behind the two edges of the view.</summary>
    void Pass(in State state, Vector2 eye, in NavLink link)
    {
        var (toLeft, toRight) = (state.Left - eye, state.Right - eye);
        var right = Crossing(NavSolid.Cross(toRight, link.Right - eye), NavSolid.Cross(toRight, link.Left - eye));
        var left = 1 - Crossing(-NavSolid.Cross(toLeft, link.Left - eye), -NavSolid.Cross(toLeft, link.Right - eye));
        var (rightEdge, leftEdge) = (Vector2.Lerp(link.Right, link.Left, right), Vector2.Lerp(link.Right, link.Left, left));
        if (left > right)
            Add(new(link.To, state.Rect, state.Bend, leftEdge, rightEdge, left == 1 ? link.LeftCorner : None, right == 0 ? link.RightCorner : None));
        if (right > 0 && state.RightCorner != None && TurnAt(state, state.Right, state.RightCorner) is var atRight and not None)
            Add(new(link.To, state.Rect, atRight, rightEdge, link.Right, right == 1 ? link.LeftCorner : None, link.RightCorner));
        if (left < 1 && state.LeftCorner != None && TurnAt(state, state.Left, state.LeftCorner) is var atLeft and not None)
            Add(new(link.To, state.Rect, atLeft, link.Left, leftEdge, link.LeftCorner, left == 0 ? link.RightCorner : None));
    }

    /// <summary>Where a value that runs from a to b stops being negative, as a share of the way; 1 if never.</summary>
    static float Crossing(float a, float b) => b < -Tiny ? 1 : a >= -Tiny ? 0 : b <= Tiny ? 1 : a / (a - b);

    /// <summary>A new bend at a corner, or none if a shorter way to it is known.</summary>
    int TurnAt(in State state, Vector2 point, int corner)
    {
        var driven = bends[state.Bend].Driven + Vector2.Distance(bends[state.Bend].Point, point);
        if (driven > shortest[corner] + Tiny)
            return None;
        shortest[corner] = MathF.Min(driven, shortest[corner]);
        bends.Add(new(point, driven, corner, state.Rect, state.Bend));
        return bends.Count - 1;
    }

    void Add(State state)
    {
        var eye = bends[state.Bend].Point;
        var (toLeft, toRight) = (state.Left - eye, state.Right - eye);
        if (Vector2.DistanceSquared(state.Left, state.Right) < Tiny * Tiny)
            return;
        if (Vector2.Dot(toLeft, toRight) > Tiny && MathF.Abs(NavSolid.Cross(toLeft, toRight)) < Tiny)
        {
            // The eye looks along the way out: one leaves by its near end, and only around an obstacle.
            var isLeft = toLeft.LengthSquared() < toRight.LengthSquared();
            var (end, corner) = isLeft ? (state.Left, state.LeftCorner) : (state.Right, state.RightCorner);
            if (corner == None || (state.Bend = TurnAt(state, end, corner)) == None)
                return;
        }
        open.Enqueue(states.Count, bends[state.Bend].Driven + Remaining(state, out _));
        states.Add(state);
    }

    /// <summary>The shortest way from the last bend through the way out to the goal, and where it bends again.</summary>
    float Remaining(in State state, out Vector2? bend)
    {
        var (eye, target) = (bends[state.Bend].Point, goal);
        if (NavSolid.Cross(state.Left - state.Right, target - state.Right) > 0) // on the near side: its mirror image is as far
            target = state.Left.X == state.Right.X ? target with { X = 2 * state.Left.X - target.X } : target with { Y = 2 * state.Left.Y - target.Y };
        bend = NavSolid.Cross(state.Left - eye, target - eye) > Tiny ? state.Left
            : NavSolid.Cross(state.Right - eye, target - eye) < -Tiny ? state.Right : null;
        return bend is { } point ? Vector2.Distance(eye, point) + Vector2.Distance(point, target) : Vector2.Distance(eye, target);
    }
}
