/*
 * Stamps one shared, whitish brick tile, tinted with the instance's colour, on the top and walls
 * of a cell that the stamp reports as seen; the block itself, and so its wear, is not read.
 */
namespace Game.Workshop.Blocks;

/// <summary>A wall that fire breaks, quarter by quarter.</summary>
sealed class BrickLook(Color color) : BlockLook
{
    public static readonly BrickLook Clay = new(Color.Hex(0xC4644A)), Tin = new(Color.Hex(0x9FB4BE));

    /// <summary>Four courses of small bricks.</summary>
    static readonly BlockTile Wall = new(3, 2, static pen =>
    {
        // Its front ends at -0.04 while the bricks reach 0, so it shows as dark joints in the 0.06
        // gaps.
        pen.In(new Paint(Color.White * 0.6f, 0)).Box(0, 0, -0.06f, 3, 2, 0.04f, 0);
        for (var course = 0; course < 4; course++)
            for (var i = 0; i < 3; i++)
                pen.In(new Paint(Color.White * (0.85f + 0.15f * Noise.Pick(i, course)), 0.05f)).Box(i - 1, course * 0.5f - 0.75f, -0.03f, 0.94f, 0.44f, 0.06f, 0.02f);
    });

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        if (stamp.IsSeen(cell, BlockSide.Top))
            stamp.Put(Wall, cell, BlockSide.Top, color);
        foreach (var side in BlockSide.Walls)
            if (stamp.IsSeen(cell, side))
                stamp.Put(Wall, cell, side, color);
    }
}
