namespace Game.Ai.Navigation;

/// <summary>The ground in squares. Each square has its floors: all tops that tanks can drive on, one above the other.</summary>
sealed class NavGrid(float cell, int left, int back, int width, int depth, NavPlane[] planes)
{
    public float Cell => cell;
    public int Width => width;
    public int Depth => depth;

    /// <summary>By column: its floors begin with this number, and end before that of the next column.</summary>
    public int[] FirstFloor { get; } = new int[width * depth + 1];

    /// <summary>By floor.</summary>
    public int[] PlaneOf { get; set; } = [];

    /// <summary>By floor; -1 if it is too near to a wall or ledge.</summary>
    public int[] RectOf { get; set; } = [];

    public Vector2 Centre(int column) => new((left + column % width + 0.5f) * cell, (back + column / width + 0.5f) * cell);

    public ref readonly NavPlane Ground(int floor) => ref planes[PlaneOf[floor]];

    /// <summary>The columns whose centres lie between two points.</summary>
    public (int X0, int Z0, int X1, int Z1) Between(Vector2 min, Vector2 max) =>
        (ColumnAfter(min.X) - left, ColumnAfter(min.Y) - back, ColumnAfter(max.X) - left, ColumnAfter(max.Y) - back);

    /// <summary>The floor nearest to a place on which a tank may stand, or -1. Looks in growing squares around it.</summary>
    public int Nearest(Vector3 place, float maxDistance, out Vector3 point)
    {
        var (best, bestSquare) = (-1, maxDistance * maxDistance);
        var (x, z) = (Index(place.X, left, width), Index(place.Z, back, depth));
        point = place;
        for (var ring = 0; ring < Math.Max(width, depth); ring++)
        {
            var gap = (ring - 1) * cell; // no floor in this ring is nearer
            if (gap > 0 && gap * gap > bestSquare)
                break;
            for (var row = Math.Max(z - ring, 0); row <= Math.Min(z + ring, depth - 1); row++)
            {
                var step = ring == 0 || row == z - ring || row == z + ring ? 1 : 2 * ring;
                for (var column = x - ring; column <= x + ring; column += step)
                    if (column >= 0 && column < width)
                        LookAt(column, row, place, ref best, ref bestSquare, ref point);
            }
        }
        return best;
    }

    /// <summary>The floor of a place on which a tank may stand there, or -1.</summary>
    public int FloorAt(Vector3 place)
    {
        const float Off = 1.2f; // metres up or down: hills are not part of the ground here
        var (x, z) = ((int)MathF.Floor(place.X / cell) - left, (int)MathF.Floor(place.Z / cell) - back);
        if (x < 0 || z < 0 || x >= width || z >= depth)
            return -1;
        for (var floor = FirstFloor[z * width + x]; floor < FirstFloor[z * width + x + 1]; floor++)
            if (RectOf[floor] >= 0 && MathF.Abs(Ground(floor).At(place.X, place.Z) - place.Y) < Off)
                return floor;
        return -1;
    }

    /// <summary>The height of a rectangle's ground at a point in it or on its edge.</summary>
    public float HeightIn(int rect, in NavRect bounds, Vector2 at)
    {
        var half = new Vector2(cell / 2);
        var inside = Vector2.Clamp(at, bounds.Min + half, bounds.Max - half);
        var column = Index(inside.Y, back, depth) * width + Index(inside.X, left, width);
        for (var floor = FirstFloor[column]; floor < FirstFloor[column + 1]; floor++)
            if (RectOf[floor] == rect)
                return Ground(floor).At(at.X, at.Y);
        return 0;
    }

    void LookAt(int x, int z, Vector3 place, ref int best, ref float bestSquare, ref Vector3 point)
    {
        for (var floor = FirstFloor[z * width + x]; floor < FirstFloor[z * width + x + 1]; floor++)
        {
            if (RectOf[floor] < 0)
                continue;
            var nearX = Math.Clamp(place.X, (left + x) * cell, (left + x + 1) * cell);
            var nearZ = Math.Clamp(place.Z, (back + z) * cell, (back + z + 1) * cell);
            var near = new Vector3(nearX, Ground(floor).At(nearX, nearZ), nearZ);
            if (Vector3.DistanceSquared(near, place) is var square && square < bestSquare)
                (best, bestSquare, point) = (floor, square, near);
        }
    }

    int ColumnAfter(float at) => (int)MathF.Ceiling(at / cell - 0.501f);

    int Index(float at, int first, int count) => Math.Clamp((int)MathF.Floor(at / cell) - first, 0, count - 1);
}
