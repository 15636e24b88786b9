using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

// The heights of the nursery: each floor of a hill is one cushion, however large.
sealed partial class NurseryModel
{
    /// <summary>How round they are, in metres.</summary>
    const float Bend = 0.45f;

    static readonly uint[] Fabrics = [0xD0AA62, 0x9C87B0, 0xC98A7A, 0x8FA9A4];

    /// <param name="pen">In the lower left corner of the map.</param>
    void DrawCushions(Pen pen)
    {
        for (var floor = 0; ; floor++)
        {
            var isEmpty = true;
            foreach (var (x, z, width, depth) in FloorsOf((floor + 1) * Block))
            {
                isEmpty = false;
                DrawCushion(pen.At((x + width / 2f) * Cell, floor * Block, (z + depth / 2f) * Cell), new(width * Cell - 0.05f, Block, depth * Cell - 0.05f), Color.Hex(Fabrics[floor % Fabrics.Length]));
            }
            if (isEmpty)
                return;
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

    /// <summary>A mattress: quilted, with a button where the seams cross, striped at its sides, and with a cord along both edges.</summary>
    static void DrawCushion(Pen pen, Vector3 size, Color fabric)
    {
        const float Quilt = 3, Stripe = 0.5f;
        var cord = new Paint(Color.Lerp(fabric, Seam, 0.75f), 0);
        pen.In(new Paint(fabric, 0)).Shaded((place, color) => place.Y > Block - Bend / 2
            ? color * (0.9f + 0.14f * MathF.Abs(MathF.Sin(place.X * MathF.PI / Quilt) * MathF.Sin(place.Z * MathF.PI / Quilt))) : color * 0.78f).Cushion(size, Bend);
        foreach (var (length, depth, turn) in new[] { (size.X, size.Z, 0), (size.Z, size.X, 90), (size.X, size.Z, 180), (size.Z, size.X, 270) })
            for (var x = Stripe - length / 2 + Bend / 2; x < length / 2 - Bend; x += 2 * Stripe)
                pen.At(default, turn: new(0, turn, 0)).At(new(x + Stripe / 2, (Block - Bend) / 2, -depth / 2 - 0.01f), turn: new(-90, 0, 0)).In(cord).Sheet(Stripe * 0.5f, Block - Bend - 0.2f, 0.8f);
        pen.In(cord).Piping(size, Bend, Block - Bend / 2, thickness: 0.13f);
        pen.In(cord).Piping(size, Bend, 0.12f, thickness: 0.1f);
        for (var x = Quilt * MathF.Ceiling(-size.X / 2 / Quilt + 0.3f); x < size.X / 2 - 1; x += Quilt)
            for (var z = Quilt * MathF.Ceiling(-size.Z / 2 / Quilt + 0.3f); z < size.Z / 2 - 1; z += Quilt)
                pen.In(new Paint(Seam, 0.1f)).Disc(new(x, size.Y - 0.01f, z), Vector3.UnitY, 0.16f, 0.05f, segments: 12);
    }
}
