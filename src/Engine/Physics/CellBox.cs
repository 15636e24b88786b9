/*
 * Packs a set of blocks into boxes that do not overlap. Merge starts at the first block left,
 * grows a box from it while the set holds the whole next slice, then takes the box's blocks out.
 * Cells lists the blocks for both the test and the removal.
 */
using Cell = Engine.Physics.BlockTerrain.Cell;

namespace Engine.Physics;

/// <summary>Blocks that fill a box.</summary>
readonly record struct CellBox(Cell Start, Cell Size)
{
    public IEnumerable<Cell> Cells
    {
        get
        {
            for (var x = 0; x < Size.X; x++)
                for (var y = 0; y < Size.Y; y++)
                    for (var z = 0; z < Size.Z; z++)
                        yield return new(Start.X + x, Start.Y + y, Start.Z + z);
        }
    }

    /// <summary>
    /// The end is outside: start 2 with size 3 has 2, 3 and 4.
    /// </summary>
    public bool Has(Cell cell) => cell.X >= Start.X && cell.X < Start.X + Size.X && cell.Y >= Start.Y && cell.Y < Start.Y + Size.Y
        && cell.Z >= Start.Z && cell.Z < Start.Z + Size.Z;

    /// <summary>Covers all blocks with boxes, each as large as it can be, first along x, then z, then upwards. Empties the set.</summary>
    public static List<CellBox> Merge(HashSet<Cell> open)
    {
        var boxes = new List<CellBox>();
        // Works on a sorted copy, as the set shrinks meanwhile. No block left comes before the
        // start in this order, so growing towards higher numbers is enough.
        foreach (var start in open.OrderBy(cell => cell.Y).ThenBy(cell => cell.Z).ThenBy(cell => cell.X).ToArray())
        {
            if (!open.Contains(start))
                continue;
            var size = new Cell(1, 1, 1);
            while (IsOpen(start with { X = start.X + size.X }, size with { X = 1 }))
                size = size with { X = size.X + 1 };
            // A box 3 long in x needs all 3 blocks of the next row, or it stops here.
            while (IsOpen(start with { Z = start.Z + size.Z }, size with { Z = 1 }))
                size = size with { Z = size.Z + 1 };
            while (IsOpen(start with { Y = start.Y + size.Y }, size with { Y = 1 }))
                size = size with { Y = size.Y + 1 };
            var box = new CellBox(start, size);
            open.ExceptWith(box.Cells);
            boxes.Add(box);
        }
        return boxes;

        bool IsOpen(Cell from, Cell size) => new CellBox(from, size).Cells.All(open.Contains);
    }
}
