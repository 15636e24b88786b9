using System.Runtime.CompilerServices;

namespace Game.Workshop.Blocks;

/// <summary>Puts the look of a map together from tiles, with the shade of corners and the sun that gets past the other blocks.</summary>
public sealed class BlockStamp(MapBlocks blocks, BlockDress dress)
{
    const float Width = CMapCommon.RECT_WIDTH, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>How much darker each of the blocks that meet there makes a place, and from how far away, in metres.</summary>
    const float Shade = 0.17f, Reach = 0.8f;

    static readonly Vector3 Size = new(Width, Height, Width);

    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];

    /// <summary>Above it, nothing is in the way of the sun.</summary>
    readonly float top = blocks.Top * Height;

    /// <summary>Light asks thousands of times. Where the answer is no, a brick may stand that has holes.</summary>
    readonly bool[] isFull = blocks.WhereFull();

    readonly bool hasHoles = blocks.Worn.Any();

    public MapBlocks Blocks => blocks;
    public BlockDress Dress => dress;

    /// <summary>Upright planes in the map, as x, z and the distance: nothing that is laid from now on goes beyond them. What would is pressed onto them.</summary>
    public List<Vector3> Cuts { get; } = [];

    /// <summary>Shows a square of cells.</summary>
    public void Square(int squareX, int squareZ, Mesh into)
    {
        vertices.Clear();
        indices.Clear();
        for (var y = 0; y * Height < top; y++)
            for (var z = 0; z < BlockViews.Side; z++)
                for (var x = 0; x < BlockViews.Side; x++)
                    if (new XYZPos(squareX * BlockViews.Side + x, y, squareZ * BlockViews.Side + z) is var cell && blocks[cell] is { IsAir: false } block)
                    {
                        BlockLook.Of(block, dress).Stamp(this, cell, block);
                        if (y == 0)
                            Shelf.Stamp(this, cell);
                    }
        into.Set([.. vertices], [.. indices]);
    }

    /// <summary>Whether one would see a side of this block.</summary>
    public bool IsSeen(XYZPos cell, BlockSide side) => !(blocks[cell].IsFull && BrickPlan.IsBox(blocks, cell + side.Beyond)) && (cell.y > 0 || side != BlockSide.Bottom);

    /// <summary>Lays a tile onto a side of a cell.</summary>
    public void Lay(BlockTile tile, XYZPos cell, BlockSide side, BlockPaint paint, bool isFine = false) => Lay(tile, CornerOf(cell, side), side.U * Size, side.V * Size, paint, isFine);

    /// <summary>Where a side of a cell begins, in the map.</summary>
    public static Vector3 CornerOf(XYZPos cell, BlockSide side) => MapBlocks.PlaceOf(cell) + new Vector3(0, Height / 2, 0) + (side.Out - side.U - side.V) * Size / 2;

    /// <summary>Lays a tile anywhere.</summary>
    /// <param name="corner">Its lower left corner, in the map.</param>
    /// <param name="right">From there to the right one.</param>
    /// <param name="up">From there to the upper one.</param>
    /// <param name="isFine">Whether light is worked out for each of its corners, and not only for the four outer ones.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // a map comes before the compiler has found its best code
    public void Lay(BlockTile tile, Vector3 corner, Vector3 right, Vector3 up, BlockPaint paint, bool isFine = false)
    {
        var (across, upwards, normal) = (right.Normalised(), up.Normalised(), Vector3.Cross(right, up).Normalised());
        Span<Vector2> light = stackalloc Vector2[4];
        if (!isFine)
            for (var i = 0; i < 4; i++)
                light[i] = LightAt(corner + right * (0.03f + 0.94f * (i % 2)) + up * (0.03f + 0.94f * (i / 2)), across, upwards, normal);
        var start = vertices.Count;
        foreach (ref readonly var drawn in tile.Corners.AsSpan())
        {
            var (u, v) = (drawn.Position.X, drawn.Position.Y);
            var place = corner + right * u + up * v;
            var seen = isFine ? LightAt(corner + right * (0.01f + 0.98f * u) + up * (0.01f + 0.98f * v), across, upwards, normal)
                : Vector2.Lerp(Vector2.Lerp(light[0], light[1], u), Vector2.Lerp(light[2], light[3], u), v);
            var (shade, trim) = (drawn.Albedo.X / 255f, drawn.Surface.X / 255f);
            var color = trim > 0.5f ? paint.Trim : paint.Color;
            var (point, facing) = (place + normal * drawn.Position.Z, across * drawn.Normal.X + upwards * drawn.Normal.Y + normal * drawn.Normal.Z);
            var dim = dress.DimAt(point);
            foreach (var cut in Cuts)
                if (cut.X * point.X + cut.Y * point.Z - cut.Z is var beyond && beyond > 0)
                {
                    point -= new Vector3(cut.X, 0, cut.Y) * beyond;
                    facing = MathF.Abs(normal.Y) > 0.5f ? facing : new(cut.X, 0, cut.Y);
                }
            vertices.Add(new()
            {
                Position = point,
                Normal = facing,
                Albedo = new(color.R * shade * dim.X, color.G * shade * dim.Y, color.B * shade * dim.Z, seen.X),
                Surface = new(seen.Y, trim > 0.5f ? paint.TrimGloss : paint.Gloss, 0, 0),
            });
        }
        foreach (var index in tile.Indices)
            indices.Add(start + index);
    }

    /// <summary>A flat face of any form, in the map, with its corners counter-clockwise.</summary>
    public void Face(BlockPaint paint, params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Cross(corners[2] - corners[0], corners[1] - corners[0]).Normalised();
        var start = vertices.Count;
        foreach (var corner in corners)
        {
            var dim = dress.DimAt(corner);
            vertices.Add(new()
            {
                Position = corner, Normal = normal, Albedo = new(paint.Color.R * dim.X, paint.Color.G * dim.Y, paint.Color.B * dim.Z, 0.9f),
                Surface = new(SunAt(corner + normal * 0.1f, normal), paint.Gloss, 0, 0),
            });
        }
        for (var i = 2; i < corners.Length; i++)
            indices.AddRange([start, start + i - 1, start + i]);
    }

    /// <summary>Whether it lies in the same beam, or beside all, from end to end.</summary>
    public bool IsDressedEvenly(XYZPos cell, BlockSide side)
    {
        const float Least = 0.03f; // nobody sees less
        if (dress.Light is not { } light)
            return true;
        var (corner, right, up) = (CornerOf(cell, side), side.U * Size, side.V * Size);
        var (first, second, third, last) = (light(corner), light(corner + right), light(corner + up), light(corner + right + up));
        return MathF.Max(MathF.Max(first, second), MathF.Max(third, last)) - MathF.Min(MathF.Min(first, second), MathF.Min(third, last)) < Least;
    }

    /// <summary>Whether all of a side is in the sun, or in the same shade.</summary>
    public bool IsEven(XYZPos cell, BlockSide side)
    {
        var (corner, right, up) = (CornerOf(cell, side), side.U * Size, side.V * Size);
        var first = LightAt(corner + right * 0.03f + up * 0.03f, side.U, side.V, side.Out);
        for (var i = 1; i < 4; i++)
            if (LightAt(corner + right * (0.03f + 0.94f * (i % 2)) + up * (0.03f + 0.94f * (i / 2)), side.U, side.V, side.Out) != first)
                return false;
        return true;
    }

    /// <summary>The shares of the sky and of the sun that a place sees: blocks that stand beside it take some.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Vector2 LightAt(Vector3 place, Vector3 right, Vector3 up, Vector3 normal)
    {
        var (sky, above) = (1f, place + normal * (Reach / 2));
        for (var i = 0; i < 4; i++)
            if (IsSolidAt(above + right * (Reach * (i % 2 * 2 - 1)) + up * (Reach * (i / 2 * 2 - 1))))
                sky -= Shade;
        return new(sky, SunAt(place + normal * 0.05f, normal));
    }

    bool IsSolidAt(Vector3 place)
    {
        var cell = MapBlocks.CellAt(place);
        return blocks.Has(cell) && (isFull[CMapCommon.XYZPos_To_IntPos(cell, blocks.Bound)] || hasHoles && blocks.IsSolidAt(place));
    }

    /// <summary>1 if the usual sun gets there, else 0.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float SunAt(Vector3 place, Vector3 normal)
    {
        const float Pace = 0.7f;
        if (Vector3.Dot(normal, Daylight.UsualToSun) <= 0)
            return 0;
        for (var ray = place + Daylight.UsualToSun * 0.2f; ray.Y < top; ray += Daylight.UsualToSun * Pace)
            if (IsSolidAt(ray))
                return 0;
        return 1;
    }
}
