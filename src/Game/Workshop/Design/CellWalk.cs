using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Finds the cells of a map at which somebody points: by arithmetic, for thousands of blocks have no colliders.</summary>
public static class CellWalk
{
    static readonly Vector3 Size = new(CMapCommon.RECT_WIDTH, CMapCommon.RECT_HEIGHT, CMapCommon.RECT_WIDTH);
    static readonly XYZPos Room = new(CMapCommon.MAX_X_COUNT, CMapCommon.MAX_Y_COUNT, CMapCommon.MAX_Z_COUNT);

    /// <summary>Follows a ray until something is in its way, or to the ground.</summary>
    /// <param name="ray">In the map's space.</param>
    /// <returns>The first cell that is full, and the empty one before it, where another thing can stand. Null if there is none.</returns>
    public static (XYZPos? Full, XYZPos? Empty) Walk(Ray ray, Func<XYZPos, bool> isFull)
    {
        var (from, way) = (ToCells(ray.From), ray.Direction / Size);
        if (Enter(from, way) is not { } start)
            return default;
        var now = Clamp(from + way * (start + 1e-4f));
        XYZPos? before = null;
        var (stepX, stepY, stepZ) = (Math.Sign(way.X), Math.Sign(way.Y), Math.Sign(way.Z));
        // How far along the ray the next border of each kind is. One beside which it runs never comes.
        var each = Vector3.Abs(Vector3.One / way);
        var next = new Vector3(Border(now.x, stepX, from.X, way.X), Border(now.y, stepY, from.Y, way.Y), Border(now.z, stepZ, from.Z, way.Z));
        while (Has(now))
        {
            if (isFull(now))
                return (now, before);
            before = now;
            if (next.X < next.Y && next.X < next.Z)
                (now.x, next.X) = (now.x + stepX, next.X + each.X);
            else if (next.Y < next.Z)
                (now.y, next.Y) = (now.y + stepY, next.Y + each.Y);
            else
                (now.z, next.Z) = (now.z + stepZ, next.Z + each.Z);
        }
        return (null, now.y < 0 ? before : null);
    }

    /// <summary>The cell of one level through whose floor a ray goes. Null if that is beside the map.</summary>
    public static XYZPos? OnFloor(Ray ray, int level) =>
        ray.AtHeight(level * Size.Y) is { } place && MapBlocks.CellAt(place) with { y = level } is var cell && Has(cell) ? cell : null;

    public static bool Has(XYZPos cell) => (uint)cell.x < Room.x && (uint)cell.y < Room.y && (uint)cell.z < Room.z;

    /// <summary>The nearest cell that a map can have.</summary>
    public static XYZPos Clamp(XYZPos cell) => new(Math.Clamp(cell.x, 0, Room.x - 1), Math.Clamp(cell.y, 0, Room.y - 1), Math.Clamp(cell.z, 0, Room.z - 1));

    static XYZPos Clamp(Vector3 place) => Clamp(new XYZPos((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y), (int)MathF.Floor(place.Z)));

    /// <summary>A cell reaches from its number to the next one here, and in metres to both sides of its middle.</summary>
    static Vector3 ToCells(Vector3 place) => place / Size + new Vector3(0.5f, 0, 0.5f);

    static float Border(int cell, int step, float from, float way) => step == 0 ? float.PositiveInfinity : (cell + (step > 0 ? 1 : 0) - from) / way;

    /// <summary>How far along the ray it comes into the room of a map, or null if it never does.</summary>
    static float? Enter(Vector3 from, Vector3 way)
    {
        var (enter, leave) = (0f, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var most = axis switch { 0 => Room.x, 1 => Room.y, _ => Room.z };
            if (way[axis] == 0 && (from[axis] < 0 || from[axis] >= most))
                return null;
            if (way[axis] == 0)
                continue;
            var (one, other) = (-from[axis] / way[axis], (most - from[axis]) / way[axis]);
            (enter, leave) = (MathF.Max(enter, MathF.Min(one, other)), MathF.Min(leave, MathF.Max(one, other)));
        }
        return enter <= leave ? enter : null;
    }
}
