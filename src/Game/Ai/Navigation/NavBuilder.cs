namespace Game.Ai.Navigation;

/// <summary>Finds out where tanks can drive: from solids to floors, from these to rectangles with ways between them.</summary>
sealed partial class NavBuilder
{
    const int None = -1;

    readonly NavSolid[] solids;
    readonly NavGrid grid;
    readonly List<int> columnOf = []; // by floor
    int[] next = [];                  // by floor, four each: the floors that one drives onto to +x, +z, -x and -z
    bool[] free = [];                 // by floor: whether there is room for the middle of a tank

    public NavBuilder(NavSolid[] solids)
    {
        this.solids = solids;
        var min = new Vector2(solids.Length == 0 ? 0 : float.MaxValue);
        var max = -min;
        foreach (var solid in solids)
            (min, max) = (Vector2.Min(min, solid.Min), Vector2.Max(max, solid.Max));
        var (left, back) = ((int)MathF.Floor(min.X / NavSettings.Cell), (int)MathF.Floor(min.Y / NavSettings.Cell));
        grid = new(NavSettings.Cell, left, back, Math.Max(1, (int)MathF.Ceiling(max.X / NavSettings.Cell) - left),
            Math.Max(1, (int)MathF.Ceiling(max.Y / NavSettings.Cell) - back), [.. solids.Select(static solid => solid.Top)]);
    }

    /// <inheritdoc cref="NavMesh.Build"/>
    public NavMesh Build(IReadOnlyList<Bounds> gaps)
    {
        FindFloors();
        JoinFloors();
        free = KeepClear((int)MathF.Ceiling(NavSettings.Radius / grid.Cell - 0.01f));
        if (gaps.Count > 0)
            OpenGaps(gaps);
        MergeRects();
        var links = LinkRects();
        MarkIslands(links);
        return new(grid, [.. rects], [.. links], [.. corners]);
    }

    /// <summary>A top is a floor if nothing stands on it or hangs too low over it.</summary>
    void FindFloors()
    {
        var first = new int[grid.FirstFloor.Length]; // by column: how many tops it has, then where they begin
        for (var i = 0; i < solids.Length; i++)
            Cover(i, first, []);
        var total = 0;
        for (var i = 0; i < first.Length; i++)
            (first[i], total) = (total, total + first[i]);
        var tops = new (float Y, int Solid)[total];
        for (var i = 0; i < solids.Length; i++)
            Cover(i, first, tops); // moves each beginning to the column's end

        var planeOf = new List<int>(total);
        for (int column = 0, start = 0; column < first.Length - 1; start = first[column++])
        {
            var ceiling = float.MaxValue;
            var stack = tops.AsSpan(start..first[column]);
            HighestFirst(stack);
            foreach (var (top, i) in stack)
            {
                ref readonly var solid = ref solids[i];
                if (solid.IsDrivable && ceiling - top >= NavSettings.Height && solid.Top.Steepness <= NavSettings.MaxSlope)
                {
                    planeOf.Add(i);
                    columnOf.Add(column);
                }
                ceiling = MathF.Min(ceiling, solid.Bottom);
            }
            grid.FirstFloor[column + 1] = planeOf.Count;
        }
        grid.PlaneOf = [.. planeOf];
    }

    /// <summary>Counts a solid in each column that it covers, and writes its top there if there is a place to write.</summary>
    void Cover(int index, int[] count, Span<(float, int)> tops)
    {
        ref readonly var solid = ref solids[index];
        var (x0, z0, x1, z1) = grid.Between(solid.Min, solid.Max);
        for (var z = z0; z < z1; z++)
        {
            var at = grid.Centre(z * grid.Width + x0);
            for (var column = z * grid.Width + x0; column < z * grid.Width + x1; column++, at.X += grid.Cell)
            {
                if (!solid.Covers(at))
                    continue;
                if (!tops.IsEmpty)
                    tops[count[column]] = (solid.Top.At(at.X, at.Y), index);
                count[column]++;
            }
        }
    }

    /// <summary>Of equal tops, the one that nobody drives on comes first and so hides the other.</summary>
    void HighestFirst(Span<(float Y, int Solid)> stack)
    {
        for (var i = 1; i < stack.Length; i++)
            for (var k = i; k > 0 && IsAbove(stack[k], stack[k - 1]); k--)
                (stack[k], stack[k - 1]) = (stack[k - 1], stack[k]);

        bool IsAbove((float Y, int Solid) a, (float Y, int Solid) b) => a.Y > b.Y || a.Y == b.Y && !solids[a.Solid].IsDrivable;
    }

    /// <summary>Two neighbouring floors join if their tops meet at the common edge: ramps do, steps do not.</summary>
    void JoinFloors()
    {
        next = new int[columnOf.Count * 4];
        Array.Fill(next, None);
        for (var floor = 0; floor < columnOf.Count; floor++)
        {
            var column = columnOf[floor];
            if (column % grid.Width < grid.Width - 1)
                Join(floor, column + 1, 0, new(grid.Cell / 2, 0));
            if (column / grid.Width < grid.Depth - 1)
                Join(floor, column + grid.Width, 1, new(0, grid.Cell / 2));
        }
    }

    void Join(int floor, int column, int direction, Vector2 toEdge)
    {
        var edge = grid.Centre(columnOf[floor]) + toEdge;
        var height = grid.Ground(floor).At(edge.X, edge.Y);
        for (var other = grid.FirstFloor[column]; other < grid.FirstFloor[column + 1]; other++)
            if (MathF.Abs(grid.Ground(other).At(edge.X, edge.Y) - height) <= NavSettings.MaxStep)
            {
                next[floor * 4 + direction] = other;
                next[other * 4 + direction + 2] = floor;
                return;
            }
    }

    /// <summary>
    /// A floor is free if all floors in the square around it exist and join: every row of it, and every column.
    /// Rows alone would miss the side of a ramp, which grows out of the ground.
    /// </summary>
    /// <param name="reach">From its middle to the sides of the square, in floors.</param>
    bool[] KeepClear(int reach)
    {
        var (row, column) = (new bool[columnOf.Count], new bool[columnOf.Count]);
        var free = new bool[columnOf.Count];
        for (var floor = 0; floor < free.Length; floor++)
        {
            row[floor] = IsClear(floor, 0, reach) && IsClear(floor, 2, reach);
            column[floor] = IsClear(floor, 1, reach) && IsClear(floor, 3, reach);
        }
        for (var floor = 0; floor < free.Length; floor++)
            free[floor] = row[floor] && IsClear(floor, 1, reach, row) && IsClear(floor, 3, reach, row)
                && column[floor] && IsClear(floor, 0, reach, column) && IsClear(floor, 2, reach, column);
        return free;
    }

    void OpenGaps(IReadOnlyList<Bounds> gaps)
    {
        var narrow = KeepClear(reach: 1);
        foreach (var gap in gaps)
        {
            var (x0, z0, x1, z1) = grid.Between(new(gap.Min.X, gap.Min.Z), new(gap.Max.X, gap.Max.Z));
            for (var z = Math.Max(0, z0); z < Math.Min(grid.Depth, z1); z++)
                for (var x = Math.Max(0, x0); x < Math.Min(grid.Width, x1); x++)
                    for (var floor = grid.FirstFloor[z * grid.Width + x]; floor < grid.FirstFloor[z * grid.Width + x + 1]; floor++)
                        if (narrow[floor] && grid.Centre(z * grid.Width + x) is var at && grid.Ground(floor).At(at.X, at.Y) is var height && height > gap.Min.Y && height < gap.Max.Y)
                            free[floor] = true;
        }
    }

    bool IsClear(int floor, int direction, int steps, bool[]? wanted = null)
    {
        for (; steps > 0; steps--)
        {
            floor = next[floor * 4 + direction];
            if (floor == None || wanted != null && !wanted[floor])
                return false;
        }
        return true;
    }
}
