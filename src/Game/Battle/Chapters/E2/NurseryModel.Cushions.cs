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

    /// <summary>Quilted, with a button where the seams cross.</summary>
    static void DrawCushion(Pen pen, Vector3 size, Color fabric)
    {
        const float Quilt = 3;
        pen.In(new Paint(fabric, 0)).Shaded(static (place, color) => color * (0.86f + 0.18f * MathF.Abs(MathF.Sin(place.X * MathF.PI / Quilt) * MathF.Sin(place.Z * MathF.PI / Quilt)))).Cushion(size, Bend);
        pen.In(new Paint(fabric * 0.7f, 0)).Piping(size, Bend, Block - Bend, thickness: 0.09f);
        for (var x = Quilt * MathF.Ceiling(-size.X / 2 / Quilt + 0.3f); x < size.X / 2 - 1; x += Quilt)
            for (var z = Quilt * MathF.Ceiling(-size.Z / 2 / Quilt + 0.3f); z < size.Z / 2 - 1; z += Quilt)
                pen.In(new Paint(Seam, 0.1f)).Disc(new(x, size.Y - 0.01f, z), Vector3.UnitY, 0.16f, 0.05f, segments: 12);
    }
}
