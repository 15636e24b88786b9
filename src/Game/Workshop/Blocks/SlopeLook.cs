/*
 * Builds a ramp in one cell, rising from floor level on one side to full height on the other,
 * turned in quarters by the block's rotation. Stamp covers the slant with the ribbed tile or, when
 * the dress has bars, with a smooth board and a row of bars. It then closes both flanks with
 * triangles, and the high end with a wooden wall where that is seen.
 */
namespace Game.Workshop.Blocks;

/// <summary>A wedge of the same wood that goes up to its right, with ribs of rubber on it.</summary>
sealed class SlopeLook : BlockLook
{
    public static readonly SlopeLook Instance = new();

    const float Half = CMapCommon.RECT_WIDTH / 2f, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>
    /// Static fields are set in the order they stand, so this must stay above the tiles that take
    /// it, or they would get 0.
    /// </summary>
    static readonly float Length = MathF.Sqrt(4 * Half * Half + Height * Height);
    static readonly Color Rubber = Color.Hex(0x4A5560);

    static readonly BlockTile Way = new(2 * Half, Length, static pen =>
    {
        const int Ribs = 6;
        pen.In(new Paint(Color.White, 0)).Box(0, 0, -0.05f, 2 * Half, Length, 0.1f, 0);
        for (var i = 0; i < Ribs; i++)
            pen.In(new Paint(Color.White, 0, Team: 1)).Box(0, Length * ((i + 0.5f) / Ribs - 0.5f), 0.03f, 2 * Half - 0.5f, 0.2f, 0.06f, 0);
    }, isFlat: false);

    /// <summary>A smooth board, and a bar of a xylophone on two nails.</summary>
    static readonly BlockTile Board = new(2 * Half, Length, static pen => pen.In(new Paint(Color.White, 0)).Box(0, 0, -0.05f, 2 * Half, Length, 0.1f, 0)),
        Bar = new(1, 1, static pen =>
        {
            pen.In(new Paint(Color.White, 0)).Box(0, 0, 0.05f, 1, 1, 0.1f, 0);
            foreach (var side in new[] { -1, 1 })
                pen.In(new Paint(Color.White, 0, Team: 1)).Box(side * 0.38f, 0, 0.1f, 0.06f, 0.34f, 0.05f, 0);
        }, isFlat: false);

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        var turn = Space.Turn(0, block.Rotation * 90);
        Vector3 At(float x, float y, float z) => MapBlocks.PlaceOf(cell) + Vector3.Transform(new(x * Half, y * Height, z * Half), turn);
        Vector3 a = At(-1, 0, -1), b = At(1, 1, -1), c = At(1, 1, 1), d = At(-1, 0, 1), e = At(1, 0, -1), f = At(1, 0, 1);
        var paint = new BlockPaint(stamp.Dress.Wood * 1.1f, 0.08f, Rubber, 0.1f);
        stamp.Lay(stamp.Dress.Bars == null ? Way : Board, a, d - a, b - a, paint);
        if (stamp.Dress.Bars is { } bars)
            for (var i = 0; i < bars.Count; i++)
            {
                const float Breadth = 0.74f, Narrow = 0.3f; // of a bar's share of the way, and by how much the last one is shorter
                // Bars taper towards the high end: of eight, the first spans 1 - 2 * 0.06 = 0.88
                // of the width, the last, inset by 0.191, about 0.62.
                var inset = 0.06f + Narrow / 2 * i / bars.Count;
                stamp.Lay(Bar, a + (d - a) * inset + (b - a) * ((i + (1 - Breadth) / 2) / bars.Count), (d - a) * (1 - 2 * inset),
                    (b - a) * (Breadth / bars.Count), new(bars[i], 0.2f, Color.White, 0.2f));
            }
        stamp.Face(paint * 0.9f, a, e, b);
        stamp.Face(paint * 0.9f, d, c, f);
        // A remainder keeps its sign: a rotation of -1 gives -1, which is raised to 3 to be a
        // valid index.
        var back = BlockSide.Walls[block.Rotation % 4 is var turns && turns < 0 ? turns + 4 : turns];
        if (stamp.IsSeen(cell, back))
            WoodLook.Lay(stamp, cell, back, paint * 0.9f);
    }
}
