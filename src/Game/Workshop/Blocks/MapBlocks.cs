namespace Game.Workshop.Blocks;

/// <summary>The blocks of a built map, cell by cell. Whoever shows them, makes them solid or drives over them hears of each change.</summary>
public sealed class MapBlocks(XZPos bound)
{
    readonly Block[] cells = new Block[bound.x * bound.z * CMapCommon.MAX_Y_COUNT];

    /// <summary>The blocks of a map, without its things.</summary>
    public static MapBlocks Of(CMapData map)
    {
        var blocks = new MapBlocks(map.boundXY);
        foreach (var thing in map.Things())
            if (Block.Has(thing.RawID))
                blocks[thing.Cell] = Block.Of(thing);
        return blocks;
    }

    /// <summary>A copy of some of its levels, with nothing below and above them.</summary>
    public MapBlocks Levels(int from, int to)
    {
        var (part, level) = (new MapBlocks(bound), bound.x * bound.z);
        Array.Copy(cells, from * level, part.cells, from * level, (to - from) * level);
        return part;
    }

    /// <summary>A cell has another block now, or one that is worn.</summary>
    public event Action<XYZPos>? Changed;

    public XZPos Bound => bound;

    /// <summary>Outside there is nothing.</summary>
    public Block this[XYZPos cell]
    {
        get => Has(cell) ? cells[CMapCommon.XYZPos_To_IntPos(cell, bound)] : default;
        set
        {
            ref var block = ref cells[CMapCommon.XYZPos_To_IntPos(cell, bound)];
            if (block == value)
                return;
            block = value;
            Changed?.Invoke(cell);
        }
    }

    /// <summary>All that is not air, the lowest first.</summary>
    public IEnumerable<(XYZPos Cell, Block Block)> All => Where(static block => !block.IsAir);

    /// <summary>How many are just like this one.</summary>
    public int CountOf(Block block) => cells.AsSpan().Count(block);

    /// <summary>How many levels there are, up to the highest block.</summary>
    public int Top => (Array.FindLastIndex(cells, static block => !block.IsAir) + bound.x * bound.z) / (bound.x * bound.z);

    /// <summary>By the number of a cell, whether its block fills it.</summary>
    public bool[] WhereFull() => Array.ConvertAll(cells, static block => block.IsFull);

    /// <summary>Whether something fills a place of the map; slopes do not.</summary>
    public bool IsSolidAt(Vector3 place)
    {
        var cell = CellAt(place);
        var block = this[cell];
        return block.IsFull || block is { IsAir: false, IsSlope: false, Wear: var wear }
            && wear[QuadLife.At(place.X - cell.x * CMapCommon.RECT_WIDTH, place.Z - cell.z * CMapCommon.RECT_WIDTH)] < QuadLife.Gone;
    }

    /// <summary>All that fire has touched, and what has gone.</summary>
    public IEnumerable<(XYZPos Cell, Block Block)> Worn => Where(static block => !block.Wear.IsWhole);

    /// <summary>What loses its hold with a block that has gone: whatever hung on that one alone. What has hung in the air from the beginning stays there.</summary>
    public List<XYZPos> FallWith(XYZPos gone)
    {
        var (falling, seen, wasHeld) = (new List<XYZPos>(), new HashSet<XYZPos>(), gone.y == 0);
        foreach (var side in BlockSide.All)
        {
            var (part, isHeld) = (new Queue<XYZPos>(), false);
            var start = falling.Count;
            Reach(gone + side.Beyond);
            while (part.TryDequeue(out var cell))
            {
                falling.Add(cell);
                isHeld |= cell.y == 0 || this[cell].IsFixed;
                foreach (var next in BlockSide.All)
                    Reach(cell + next.Beyond);
            }
            if (isHeld)
                falling.RemoveRange(start, falling.Count - start);
            wasHeld |= isHeld;

            void Reach(XYZPos cell)
            {
                if (!this[cell].IsAir && seen.Add(cell))
                    part.Enqueue(cell);
            }
        }
        return wasHeld ? falling : [];
    }

    /// <summary>Whether nobody gets out of a cell.</summary>
    public bool IsWalledIn(XYZPos cell) => BlockSide.Walls.All(side => this[cell + side.Beyond].IsFull);

    public bool Has(XYZPos cell) => (uint)cell.x < (uint)bound.x && (uint)cell.z < (uint)bound.z && (uint)cell.y < CMapCommon.MAX_Y_COUNT;

    /// <summary>Where a map has to stand for its middle to be that of the scene.</summary>
    public static Vector3 MiddleOf(XZPos bound) => new Vector3(1 - bound.x, 0, 1 - bound.z) * (CMapCommon.RECT_WIDTH / 2f);

    /// <summary>The middle of a cell's floor, in the map.</summary>
    public static Vector3 PlaceOf(XYZPos cell) => new(cell.x * CMapCommon.RECT_WIDTH, cell.y * CMapCommon.RECT_HEIGHT, cell.z * CMapCommon.RECT_WIDTH);

    /// <summary>The cell in which a place of the map lies.</summary>
    public static XYZPos CellAt(Vector3 place) =>
        new((int)MathF.Floor(place.X / CMapCommon.RECT_WIDTH + 0.5f), (int)MathF.Floor(place.Y / CMapCommon.RECT_HEIGHT), (int)MathF.Floor(place.Z / CMapCommon.RECT_WIDTH + 0.5f));

    IEnumerable<(XYZPos Cell, Block Block)> Where(Predicate<Block> isMeant)
    {
        for (var i = 0; i < cells.Length; i++)
            if (isMeant(cells[i]))
                yield return (CMapCommon.IntPos_To_XYZPos(i, bound), cells[i]);
    }
}
