namespace Game.Workshop.Blocks;

/// <summary>Puts the look of a map together from tiles, with the shade of corners and the sun that gets past the other blocks.</summary>
public sealed class BlockStamp(MapBlocks blocks)
{
    const float Width = CMapCommon.RECT_WIDTH, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>How much darker each of the three neighbours makes a corner.</summary>
    const float Shade = 0.17f;

    static readonly Vector3 Size = new(Width, Height, Width);

    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];

    /// <summary>Shows a square of cells.</summary>
    public void Square(int squareX, int squareZ, Mesh into)
    {
        vertices.Clear();
        indices.Clear();
        for (var y = 0; y < CMapCommon.MAX_Y_COUNT; y++)
            for (var z = 0; z < BlockViews.Side; z++)
                for (var x = 0; x < BlockViews.Side; x++)
                    if (new XYZPos(squareX * BlockViews.Side + x, y, squareZ * BlockViews.Side + z) is var cell && blocks[cell] is { IsAir: false } block)
                        BlockLook.Of(block).Stamp(this, cell, block);
        into.Set([.. vertices], [.. indices]);
    }

    /// <summary>Whether one would see a side of this block.</summary>
    public bool IsSeen(XYZPos cell, BlockSide side) => !(blocks[cell].IsFull && blocks[cell + side.Beyond].IsFull) && (cell.y > 0 || side != BlockSide.Bottom);

    /// <summary>Lays a tile onto a side of a cell, or onto a part of it.</summary>
    /// <param name="from">Where the part begins, across and up, from 0 to 1.</param>
    /// <param name="depth">Metres from the side into the cell.</param>
    public void Put(BlockTile tile, XYZPos cell, BlockSide side, Color color, Vector2 from, Vector2 to, float depth = 0)
    {
        var middle = MapBlocks.PlaceOf(cell) + new Vector3(0, Height / 2, 0);
        var corner = middle + (side.Out - side.U - side.V) * Size / 2 - side.Out * depth;
        var (right, up) = (side.U * Size, side.V * Size);
        Span<float> sky = stackalloc float[4], sun = stackalloc float[4];
        for (var i = 0; i < 4; i++)
        {
            var (u, v) = (i % 2, i / 2);
            sky[i] = SkyAt(cell, side, u, v);
            sun[i] = SunAt(corner + right * (0.06f + 0.88f * u) + up * (0.06f + 0.88f * v) + side.Out * 0.05f, side.Out);
        }
        var start = vertices.Count;
        foreach (var drawn in tile.Corners)
        {
            var (u, v) = (float.Lerp(from.X, to.X, drawn.Position.X), float.Lerp(from.Y, to.Y, drawn.Position.Y));
            var shade = drawn.Albedo.X / 255f;
            vertices.Add(new()
            {
                Position = corner + right * u + up * v + side.Out * drawn.Position.Z,
                Normal = side.U * drawn.Normal.X + side.V * drawn.Normal.Y + side.Out * drawn.Normal.Z,
                Albedo = new(color.R * shade, color.G * shade, color.B * shade, Mix(sky, u, v)),
                Surface = new(Mix(sun, u, v), drawn.Surface.Y / 255f, 0, 0),
            });
        }
        foreach (var index in tile.Indices)
            indices.Add(start + index);
    }

    public void Put(BlockTile tile, XYZPos cell, BlockSide side, Color color) => Put(tile, cell, side, color, Vector2.Zero, Vector2.One);

    /// <summary>A flat face of any form, in the map, with its corners counter-clockwise.</summary>
    public void Face(Color color, float gloss, params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Cross(corners[2] - corners[0], corners[1] - corners[0]).Normalised();
        var start = vertices.Count;
        foreach (var corner in corners)
            vertices.Add(new()
            {
                Position = corner, Normal = normal, Albedo = new(color.R, color.G, color.B, 0.9f),
                Surface = new(SunAt(corner + normal * 0.1f, normal), gloss, 0, 0),
            });
        for (var i = 2; i < corners.Length; i++)
            indices.AddRange([start, start + i - 1, start + i]);
    }

    static float Mix(ReadOnlySpan<float> at, float u, float v) => float.Lerp(float.Lerp(at[0], at[1], u), float.Lerp(at[2], at[3], u), v);

    /// <summary>How much of the sky a corner of a side sees: blocks that meet there take some of it.</summary>
    float SkyAt(XYZPos cell, BlockSide side, int u, int v)
    {
        var (beyond, right, up) = (cell + side.Beyond, Step(side.U, u), Step(side.V, v));
        var (one, other) = (blocks[beyond + right].IsFull, blocks[beyond + up].IsFull);
        var around = one && other ? 3 : (one ? 1 : 0) + (other ? 1 : 0) + (blocks[beyond + right + up].IsFull ? 1 : 0);
        return 1 - Shade * around;

        static XYZPos Step(Vector3 way, int end) => end == 0 ? new(-(int)way.X, -(int)way.Y, -(int)way.Z) : new((int)way.X, (int)way.Y, (int)way.Z);
    }

    /// <summary>1 if the usual sun gets there, else 0.</summary>
    float SunAt(Vector3 place, Vector3 normal)
    {
        const float Pace = 0.9f;
        if (Vector3.Dot(normal, Daylight.UsualToSun) <= 0)
            return 0;
        for (var ray = place + Daylight.UsualToSun * 0.35f; ray.Y < CMapCommon.MAX_Y_COUNT * Height && blocks.Has(MapBlocks.CellAt(ray)); ray += Daylight.UsualToSun * Pace)
            if (blocks[MapBlocks.CellAt(ray)].IsFull)
                return 0;
        return 1;
    }
}
