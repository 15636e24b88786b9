using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

// The heights of the nursery: each floor of a hill is laid with pillows.
sealed partial class NurseryModel
{
    /// <summary>How many cells a pillow is long at most.</summary>
    const int Longest = 4;

    /// <summary>No two that lie side by side, or on top of each other, have the same.</summary>
    static readonly uint[] Fabrics = [0x4DB4F5, 0xFFBE2E, 0xFF86A4];

    static readonly Paint Piping = new(0xFFFFFF, 0, glow: 0.25f);

    /// <param name="pen">In the lower left corner of the map.</param>
    void DrawCushions(Pen pen)
    {
        foreach (var (place, size, fabric) in FindPillows())
            DrawPillow(pen.At(place), size, fabric);
    }

    /// <summary>The middle of the foot of each, from the lower left corner of the map, and its size.</summary>
    IEnumerable<(Vector3 Place, Vector3 Size, Color Fabric)> FindPillows()
    {
        for (var floor = 0; FloorsOf((floor + 1) * Block).ToArray() is { Length: > 0 } floors; floor++)
            foreach (var (x, z, width, depth) in floors)
            {
                var (columns, rows) = ((width + Longest - 1) / Longest, (depth + Longest - 1) / Longest);
                var size = new Vector3((float)width / columns * Cell, Block, (float)depth / rows * Cell);
                for (var column = 0; column < columns; column++)
                    for (var row = 0; row < rows; row++)
                        yield return (new(x * Cell + (column + 0.5f) * size.X, floor * Block, z * Cell + (row + 0.5f) * size.Z), size, Color.Hex(Fabrics[(column + row + floor) % Fabrics.Length]));
            }
    }

    /// <summary>The rectangles of cells that are at least so high, in metres.</summary>
    IEnumerable<(int X, int Z, int Width, int Depth)> FloorsOf(float height)
    {
        var taken = new HashSet<(int, int)>();
        for (var z = BattleMap.WildEdge; z < Map.Depth - BattleMap.WildEdge; z++)
            for (var x = BattleMap.WildEdge; x < Map.Width - BattleMap.WildEdge; x++)
            {
                if (!IsFree(x, z))
                    continue;
                var (width, depth) = (1, 1);
                while (IsFree(x + width, z))
                    width++;
                while (Enumerable.Range(x, width).All(column => IsFree(column, z + depth)))
                    depth++;
                for (var i = 0; i < width * depth; i++)
                    taken.Add((x + i % width, z + i / width));
                yield return (x, z, width, depth);
            }

        bool IsFree(int x, int z) => Math.Min(Math.Min(x, Map.Width - 1 - x), Math.Min(z, Map.Depth - 1 - z)) >= BattleMap.WildEdge
            && Map[x, z].Earth >= height && !taken.Contains((x, z));
    }

    /// <summary>It has a white piping around its top, a button in its middle, and a bobble at each corner.</summary>
    static void DrawPillow(Pen pen, Vector3 size, Color fabric)
    {
        const int Hems = 12;
        const float Inset = 0.4f; // metres from its rim to the piping: those of two neighbours lie side by side
        var half = size / 2;
        var (u, v) = (1 - Inset / half.X, 1 - Inset / half.Z);
        pen.In(new Paint(fabric * 0.4f, 0)).At(0, 0.02f, 0).Sheet(size.X, size.Z, 1); // or one would see into the light between them
        pen = pen.At(0, half.Y, 0);
        DrawPuffed(pen.In(new Paint(fabric, 0)).Shaded((place, color) => Puff(place, color, half)), half, isSeen: true);
        DrawPuffed(pen.At(Matrix4x4.CreateScale(1, -1, 1)).In(new Paint(fabric * 0.75f, 0)), half, isSeen: false);
        for (var side = 0; side < 4; side++)
        {
            pen.In(Piping).Taper(0.17f, 0.17f, 5, [.. Enumerable.Range(0, Hems + 1).Select(i => 2f * i / Hems - 1).Select(part =>
                side % 2 == 0 ? OnPillow(part * u, (side - 1) * v, half) : OnPillow((side - 2) * u, part * v, half))]);
        }
        pen.In(new Paint(fabric * 0.8f, 0)).Dome(OnPillow(0, 0, half) + new Vector3(0, 0.1f, 0), 0.6f, squash: 0.25f, segments: 20);
    }

    /// <summary>Its fabric shines where it is full, and lies in the shade at its rim and around the button: from above, nothing else shows how soft it is.</summary>
    static Color Puff(Vector3 place, Color fabric, Vector3 half)
    {
        var (u, v) = (place.X / half.X, place.Z / half.Z);
        var full = MathF.Max(0, (1 - u * u) * (1 - v * v)) - 0.7f * MathF.Exp(-0.4f * new Vector2(place.X, place.Z).LengthSquared());
        var shine = MathF.Exp(-5 * new Vector2(u + 0.42f, v - 0.4f).LengthSquared());
        return Color.Lerp(fabric * float.Lerp(0.56f, 1.16f, full), Color.White, 0.45f * shine);
    }

    /// <summary>The upper half of a pillow.</summary>
    /// <param name="isSeen">Or only its rim is drawn.</param>
    static void DrawPuffed(Pen pen, Vector3 half, bool isSeen)
    {
        const int Steps = 10; // from its middle to its seam
        const float Little = 0.01f;
        var corners = new int[2 * Steps + 1, 2 * Steps + 1];
        for (var i = -Steps; i <= Steps; i++)
            for (var k = -Steps; k <= Steps; k++)
            {
                var (u, v) = (MathF.Sin(i * MathF.PI / 2 / Steps), MathF.Sin(k * MathF.PI / 2 / Steps));
                var (x, z) = (Math.Clamp(u, 2 * Little - 1, 1 - 2 * Little), Math.Clamp(v, 2 * Little - 1, 1 - 2 * Little));
                var normal = Vector3.Cross(OnPillow(x, z + Little, half) - OnPillow(x, z - Little, half), OnPillow(x + Little, z, half) - OnPillow(x - Little, z, half));
                corners[i + Steps, k + Steps] = pen.Corner(OnPillow(u, v, half), normal);
            }
        for (var i = 0; i < 2 * Steps; i++)
            for (var k = 0; k < 2 * Steps; k++)
                if (isSeen || Math.Min(Math.Min(i, k), 2 * Steps - 1 - Math.Max(i, k)) < Steps / 2)
                    pen.Quad(corners[i, k], corners[i + 1, k], corners[i + 1, k + 1], corners[i, k + 1]);
    }

    /// <summary>A place on the upper half, from the middle of the pillow.</summary>
    /// <param name="u">From -1 at its left seam to 1.</param>
    static Vector3 OnPillow(float u, float v, Vector3 half)
    {
        const float Bulge = 0.35f, Waist = 0.015f, Dent = 0.3f;
        var puff = MathF.Sqrt((1 - MathF.Pow(u, 4)) * (1 - MathF.Pow(v, 4)));
        var way = new Vector2(u * (half.X + Bulge), v * (half.Z + Bulge));
        return new(way.X * (1 - Waist * (1 - v * v)), puff * half.Y - Dent * MathF.Exp(-way.LengthSquared()), way.Y * (1 - Waist * (1 - u * u)));
    }
}
