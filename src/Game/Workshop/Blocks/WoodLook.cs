using Game.Battlefield.Scenery;

namespace Game.Workshop.Blocks;

/// <summary>Wooden building blocks with soft edges. Neighbours are one board, up to three cells long. The colour on top tells how high one is.</summary>
sealed class WoodLook : BlockLook
{
    public static readonly WoodLook Instance = new();
    public static readonly Color Wood = Color.Hex(0xCB9A62);

    /// <summary>How a side of a block ends: it goes on, a wall stands there, a groove parts it from the next board, or there is an edge.</summary>
    enum End { Joined, Wall, Groove, Edge }

    /// <param name="Step">Metres from one corner to the next, where light changes; else 0.</param>
    readonly record struct Panel(bool IsTop, float Step, End Left, End Right, End Low, End High);

    /// <summary>Metres from one corner of a top to the next: where a shadow ends, and where a beam of light does.</summary>
    const float InShadow = 0.6f, InBeam = 4 / 3f;

    /// <summary>The share of tops on which something is printed.</summary>
    const float PrintShare = 0.12f;

    /// <summary>How many cells the boards of a row are long, again and again.</summary>
    static readonly int[] Boards = [3, 2, 3, 1, 3, 2];

    /// <summary>What is printed on them is no brighter than a tank.</summary>
    static readonly BlockPaint[] Inks = [new(Color.Hex(0x9DBB7C), 0), new(Color.Hex(0xC98B72), 0.05f), new(Color.Hex(0xF0DCA0), 0.05f), new(Color.Hex(0xE3B08A), 0.05f)];

    /// <summary>What is printed on a top here and there, as on the blocks from which one learns to read.</summary>
    static readonly BlockTile[] Prints =
    [
        Print(static pen => pen.At(default, turn: new(90, 0, 0)).Star(0.85f, square: 1)),
        .. "ABCKMRS".Select(static letter => Print(pen => pen.At(default, turn: new(0, 180, 180)).Write($"{letter}", height: 1.5f, stroke: 0.3f))),
    ];

    /// <summary>The four parts of a diamond, by whether the number of their column is odd, and that of their row: for even light, and for where it changes.</summary>
    static readonly BlockTile[] Quarters = QuartersIn(1), FineQuarters = QuartersIn((int)MathF.Round(CMapCommon.RECT_WIDTH / InShadow));

    [field: ThreadStatic] static Dictionary<Panel, BlockTile> Panels => field ??= [];

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        if (stamp.IsSeen(cell, BlockSide.Top))
        {
            var isLowest = cell.y == 0; // beyond its rim lies the abyss: one has to see it at once
            var paint = new BlockPaint(stamp.Dress.TopOf(cell), isLowest ? 0 : 0.05f, isLowest ? stamp.Dress.Rim : stamp.Dress.Wood * 1.12f, 0.1f) * ToneOf(stamp, cell);
            var step = !stamp.IsEven(cell, BlockSide.Top) ? InShadow : !stamp.IsDressedEvenly(cell, BlockSide.Top) ? InBeam : 0;
            Lay(stamp, cell, BlockSide.Top, paint, step);
            if (stamp.Dress.HasPrints && Noise.Pick(cell.x, cell.y, cell.z) is var pick && pick < PrintShare && block.RawID == Block.Cube)
                stamp.Lay(Prints[(int)(pick / PrintShare * Prints.Length)], cell, BlockSide.Top, Inks[cell.y % Inks.Length]);
            if (isLowest && stamp.Dress.FloorDiamond is { } dye)
                stamp.Lay((step > 0 ? FineQuarters : Quarters)[cell.x % 2 + 2 * (cell.z % 2)], cell, BlockSide.Top, new(dye, 0), isFine: step > 0);
        }
        foreach (var side in BlockSide.Walls)
            if (stamp.IsSeen(cell, side))
                Lay(stamp, cell, side, new BlockPaint(stamp.Dress.Wood, 0.08f) * (ToneOf(stamp, cell) * (side.Beyond.x != 0 ? 0.9f : 1)));
    }

    /// <summary>Lays a wooden side onto a cell, whatever stands there.</summary>
    /// <param name="step">Metres from one of its corners to the next; 0 if the same light falls on all of it.</param>
    public static void Lay(BlockStamp stamp, XYZPos cell, BlockSide side, BlockPaint paint, float step = 0)
    {
        var panel = new Panel(side == BlockSide.Top, step, EndAt(-side.U), EndAt(side.U), EndAt(-side.V), EndAt(side.V));
        if (!Panels.TryGetValue(panel, out var tile))
            Panels.Add(panel, tile = new(CMapCommon.RECT_WIDTH, panel.IsTop ? CMapCommon.RECT_WIDTH : CMapCommon.RECT_HEIGHT, pen => Draw(pen, panel)));
        stamp.Lay(tile, cell, side, paint, isFine: step > 0);

        End EndAt(Vector3 way)
        {
            var step = new XYZPos((int)way.X, (int)way.Y, (int)way.Z);
            var next = stamp.Blocks[cell + step];
            return !stamp.Blocks[cell + side.Beyond + step].IsAir ? End.Wall
                : next is { IsFull: true, IsBreakable: true } ? End.Joined
                : !next.IsFull ? End.Edge
                : !stamp.Dress.HasJoints || step.x != 0 && BoardOf(cell) == BoardOf(cell + step) ? End.Joined : End.Groove;
        }
    }

    static BlockTile Print(Action<Pen> draw) => new(CMapCommon.RECT_WIDTH, CMapCommon.RECT_WIDTH, pen => draw(pen.At(0, 0, 0.006f).In(new Paint(Color.White, 0))));

    static BlockTile[] QuartersIn(int steps) => [.. Enumerable.Range(0, 4).Select(number => Print(pen => DrawQuarter(pen, number % 2 == 0 ? 1 : -1, number / 2 == 0 ? 1 : -1, steps)))];

    /// <summary>The half of a top that lies towards one of its corners.</summary>
    static void DrawQuarter(Pen pen, int x, int y, int steps)
    {
        const float Side = CMapCommon.RECT_WIDTH;
        int Corner(int i, int j) => pen.Corner(new(x * (Side / 2 - Side * i / steps), y * (Side / 2 - Side * j / steps), 0), Vector3.UnitZ);
        for (var i = 0; i < steps; i++)
            for (var j = 0; i + j < steps; j++)
            {
                Triangle(Corner(i, j), Corner(i + 1, j), Corner(i, j + 1));
                if (i + j + 1 < steps)
                    Triangle(Corner(i + 1, j), Corner(i + 1, j + 1), Corner(i, j + 1));
            }

        void Triangle(int a, int b, int c) => pen.Triangle(a, x == y ? c : b, x == y ? b : c);
    }

    static float ToneOf(BlockStamp stamp, XYZPos cell) => !stamp.Dress.HasJoints ? 1 : 0.93f + 0.12f * Noise.Pick(BoardOf(cell), cell.y, cell.z);

    /// <summary>The number of its board in the row along x.</summary>
    static int BoardOf(XYZPos cell)
    {
        var (place, board) = (cell.x + (int)(14 * Noise.Pick(cell.y, cell.z, 3)), 0);
        for (; place >= Boards[board % Boards.Length]; board++)
            place -= Boards[board % Boards.Length];
        return board;
    }

    static void Draw(Pen pen, Panel panel)
    {
        var (width, height) = (CMapCommon.RECT_WIDTH, panel.IsTop ? CMapCommon.RECT_WIDTH : CMapCommon.RECT_HEIGHT);
        Line[] columns = [.. LinesOf(width, panel.Left, panel.Right, panel)], rows = [.. LinesOf(height, panel.Low, panel.High, panel)];
        for (var j = 0; j + 1 < rows.Length; j++)
            for (var i = 0; i + 1 < columns.Length; i++)
            {
                var (isGroove, isRim) = (columns[i].IsGroove || rows[j].IsGroove, columns[i].IsRim || rows[j].IsRim);
                var grain = panel.IsTop ? 1 : 0.95f + 0.08f * Noise.Pick(j, 5);
                var ink = pen.In(new Paint(Color.White * (isRim ? 1 : isGroove ? 0.66f : grain), 0, Team: isRim && panel.IsTop ? 1 : 0));
                ink.Quad(Corner(ink, i, j), Corner(ink, i, j + 1), Corner(ink, i + 1, j + 1), Corner(ink, i + 1, j));
            }

        int Corner(Pen ink, int i, int j) => ink.Corner(new(columns[i].At - width / 2f, rows[j].At - height / 2f, -Math.Max(columns[i].Depth, rows[j].Depth)), new(columns[i].Lean, rows[j].Lean, 1));
    }

    /// <summary>Where a panel bends or changes its colour, from one end to the other.</summary>
    /// <param name="Depth">Metres below the face.</param>
    /// <param name="Lean">Which way the surface looks there.</param>
    /// <param name="IsGroove">Whether a groove lies between this line and the next; the same for the bare rim of a painted top.</param>
    readonly record struct Line(float At, float Depth = 0, float Lean = 0, bool IsGroove = false, bool IsRim = false);

    static IEnumerable<Line> LinesOf(float length, End first, End last, Panel panel)
    {
        const float Soft = 0.05f, Groove = 0.035f, Rim = 0.24f;
        const float Below = 0.08f; // a little way under what stands there, whose foot may have gaps
        var (from, to) = (InsetOf(first), length - InsetOf(last));
        yield return first switch { End.Edge => new(Soft, Soft, -1, IsRim: true), End.Groove => new(0, Soft, -1, IsGroove: true), End.Wall => new(-Below), _ => new(0) };
        if (first == End.Edge)
            yield return new(2 * Soft, IsRim: panel.IsTop);
        if (from > 0 && (first == End.Groove || panel.IsTop))
            yield return new(from);
        if (panel.Step > 0)
            for (var at = panel.Step; at < length - 0.1f; at += panel.Step)
                if (at > from + 0.1f && at < to - 0.1f)
                    yield return new(at);
        if (to < length && (last == End.Groove || panel.IsTop))
            yield return new(to, IsGroove: last == End.Groove, IsRim: last == End.Edge);
        if (last == End.Edge)
            yield return new(length - 2 * Soft, IsRim: true);
        yield return last switch { End.Edge => new(length - Soft, Soft, 1), End.Groove => new(length, Soft, 1), End.Wall => new(length + Below), _ => new(length) };

        float InsetOf(End end) => end switch { End.Edge => panel.IsTop ? Rim : 2 * Soft, End.Groove => Groove, _ => 0 };
    }
}
