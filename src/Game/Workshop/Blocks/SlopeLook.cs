namespace Game.Workshop.Blocks;

/// <summary>A wedge of the same wood that goes up to its right, with ribs of rubber on it.</summary>
sealed class SlopeLook : BlockLook
{
    public static readonly SlopeLook Instance = new();

    const float Half = CMapCommon.RECT_WIDTH / 2f, Height = CMapCommon.RECT_HEIGHT;

    static readonly float Length = MathF.Sqrt(4 * Half * Half + Height * Height);
    static readonly BlockPaint Paint = new(WoodLook.Wood * 1.1f, 0.08f, Color.Hex(0x4A5560), 0.1f);

    static readonly BlockTile Way = new(2 * Half, Length, static pen =>
    {
        const int Ribs = 6;
        pen.In(new Paint(Color.White, 0)).Box(0, 0, -0.05f, 2 * Half, Length, 0.1f, 0);
        for (var i = 0; i < Ribs; i++)
            pen.In(new Paint(Color.White, 0, Team: 1)).Box(0, Length * ((i + 0.5f) / Ribs - 0.5f), 0.03f, 2 * Half - 0.5f, 0.2f, 0.06f, 0);
    }, isFlat: false);

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        var turn = Space.Turn(0, block.Rotation * 90);
        Vector3 At(float x, float y, float z) => MapBlocks.PlaceOf(cell) + Vector3.Transform(new(x * Half, y * Height, z * Half), turn);
        Vector3 a = At(-1, 0, -1), b = At(1, 1, -1), c = At(1, 1, 1), d = At(-1, 0, 1), e = At(1, 0, -1), f = At(1, 0, 1);
        stamp.Lay(Way, a, d - a, b - a, Paint);
        stamp.Face(Paint * 0.9f, a, e, b);
        stamp.Face(Paint * 0.9f, d, c, f);
        var back = BlockSide.Walls[block.Rotation % 4 is var turns && turns < 0 ? turns + 4 : turns];
        if (stamp.IsSeen(cell, back))
            WoodLook.Lay(stamp, cell, back, Paint * 0.9f);
    }
}
