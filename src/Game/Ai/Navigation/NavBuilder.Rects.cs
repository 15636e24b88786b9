namespace Game.Ai.Navigation;

// From free floors to rectangles, and to the ways between them.
sealed partial class NavBuilder
{
    readonly List<NavRect> rects = [];
    readonly List<(int Floor, int Columns, int Rows)> extents = []; // by rectangle: its first floor, and its size
    readonly List<NavCorner> corners = [];
    readonly Dictionary<(int, Vector2), int> cornerIds = [];

    /// <summary>Covers the free floors with rectangles. Each grows by turns to the right and forward.</summary>
    void MergeRects()
    {
        var rectOf = grid.RectOf = new int[free.Length];
        Array.Fill(rectOf, None);
        for (var start = 0; start < free.Length; start++)
        {
            if (!free[start] || rectOf[start] != None)
                continue;
            var (columns, rows, right, front) = (1, 1, start, start);
            for (bool isWider = true, isLonger = true; isWider || isLonger;)
            {
                if (isWider && (isWider = CanGrow(right, rows, 1, 0)))
                    (right, columns) = (next[right * 4], columns + 1);
                if (isLonger && (isLonger = CanGrow(front, columns, 0, 1)))
                    (front, rows) = (next[front * 4 + 1], rows + 1);
            }
            for (int row = start, z = 0; z < rows; row = next[row * 4 + 1], z++)
                for (int floor = row, x = 0; x < columns; floor = next[floor * 4], x++)
                    rectOf[floor] = rects.Count;
            var min = grid.Centre(columnOf[start]) - new Vector2(grid.Cell / 2);
            rects.Add(new(min, min + new Vector2(columns, rows) * grid.Cell));
            extents.Add((start, columns, rows));
        }
    }

    /// <summary>Whether the floors beyond a rectangle's side are free, and joined to the side and to each other.</summary>
    bool CanGrow(int side, int count, int along, int outward)
    {
        var beyond = next[side * 4 + outward];
        for (; count > 0; count--, side = next[side * 4 + along], beyond = next[beyond * 4 + along])
            if (beyond == None || !free[beyond] || grid.RectOf[beyond] != None || beyond != next[side * 4 + outward])
                return false;
        return true;
    }

    List<NavLink> LinkRects()
    {
        var links = new List<NavLink>();
        for (var i = 0; i < rects.Count; i++)
        {
            var firstLink = links.Count;
            var (floor, columns, rows) = extents[i];
            for (var side = 3; side < 7; side++) // counter-clockwise from the -z side: the right end of a way out comes first
            {
                var (outward, along) = (side % 4, (side + 1) % 4);
                for (var left = side % 2 == 1 ? columns : rows; left > 0; left--)
                {
                    var other = next[floor * 4 + outward];
                    if (other != None && grid.RectOf[other] is var to and not None)
                    {
                        var (right, end) = EdgeOf(floor, outward);
                        if (links.Count == firstLink || links[^1].To != to)
                            links.Add(new(to, end, right, None, CornerAt(floor, other, along ^ 2, right)));
                        links[^1] = links[^1] with { Left = end, LeftCorner = CornerAt(floor, other, along, end) };
                    }
                    if (left > 1)
                        floor = next[floor * 4 + along];
                }
            }
            rects[i] = rects[i] with { FirstLink = firstLink, EndLink = links.Count };
        }
        return links;
    }

    /// <summary>Ways bend only where exactly one of the four squares around a point is blocked.</summary>
    int CornerAt(int floor, int other, int direction, Vector2 at)
    {
        var (a, b) = (next[floor * 4 + direction], next[other * 4 + direction]);
        var (isFreeA, isFreeB) = (a != None && free[a], b != None && free[b]);
        if (isFreeA == isFreeB)
            return None;
        var key = (Math.Min(Math.Min(floor, other), isFreeA ? a : b), at);
        if (cornerIds.TryGetValue(key, out var id))
            return id;
        var middle = isFreeA ? floor : other; // of the three free squares, the one opposite the blocked one
        corners.Add(new(grid.Centre(columnOf[middle]), grid.RectOf[middle]));
        return cornerIds[key] = cornerIds.Count;
    }

    /// <summary>The right and the left end of a square's edge, seen from its centre.</summary>
    (Vector2 Right, Vector2 Left) EdgeOf(int floor, int direction)
    {
        var (centre, half) = (grid.Centre(columnOf[floor]), grid.Cell / 2);
        return direction switch
        {
            0 => (centre + new Vector2(half, -half), centre + new Vector2(half, half)),
            1 => (centre + new Vector2(half, half), centre + new Vector2(-half, half)),
            2 => (centre + new Vector2(-half, half), centre + new Vector2(-half, -half)),
            _ => (centre + new Vector2(-half, -half), centre + new Vector2(half, -half)),
        };
    }

    void MarkIslands(List<NavLink> links)
    {
        var open = new Stack<int>();
        for (var i = 0; i < rects.Count; i++)
        {
            open.Push(i);
            while (open.TryPop(out var rect))
            {
                if (rects[rect].Island != None)
                    continue;
                rects[rect] = rects[rect] with { Island = i };
                for (var link = rects[rect].FirstLink; link < rects[rect].EndLink; link++)
                    open.Push(links[link].To);
            }
        }
    }
}
