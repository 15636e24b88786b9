namespace Game.Workshop.Blocks;

/// <summary>A wooden building block with soft edges. The colour on its top tells how high it lies.</summary>
sealed class WoodLook : BlockLook
{
    public static readonly WoodLook Instance = new();
    public static readonly Color Wood = Color.Hex(0xC99A62);

    static readonly Color[] Tops = [Color.Hex(0x6E9A58), Color.Hex(0xEBDDB8), Color.Hex(0xE3B65E), Color.Hex(0xC9744E)];

    static readonly BlockTile Top = new(3, 3, static pen => pen.In(new Paint(Color.White, 0)).Box(0, 0, -0.05f, 3, 3, 0.1f, 0.05f)),
        Side = new(3, 2, static pen => pen.In(new Paint(Color.White, 0.1f)).Box(0, 0, -0.05f, 3, 2, 0.1f, 0.05f));

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        if (stamp.IsSeen(cell, BlockSide.Top))
            stamp.Put(Top, cell, BlockSide.Top, Tops[cell.y % Tops.Length]);
        foreach (var side in BlockSide.Walls)
            if (stamp.IsSeen(cell, side))
                stamp.Put(Side, cell, side, Wood);
    }
}
