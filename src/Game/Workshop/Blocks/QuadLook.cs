namespace Game.Workshop.Blocks;

/// <summary>What fire breaks, quarter by quarter: each that stands shows the sides that are open, as worn as it is.</summary>
abstract class QuadLook : BlockLook
{
    protected const float Width = CMapCommon.RECT_WIDTH, Half = Width / 2, Height = CMapCommon.RECT_HEIGHT;

    /// <summary>Metres by which sides go on below their foot, for the edges of what lies before them are round.</summary>
    protected const float Skirt = 0.16f;

    /// <summary>By wear: a side as wide as a quarter, and its top.</summary>
    protected abstract BlockTile[] Sides { get; }

    /// <inheritdoc cref="Sides"/>
    protected abstract BlockTile[] Tops { get; }

    /// <summary>A side where another quarter has broken off.</summary>
    protected virtual BlockTile Torn => Sides[1];

    protected abstract BlockPaint PaintOf(BlockDress dress, XYZPos cell);

    /// <summary>What lies on top besides, for a quarter that stands.</summary>
    /// <param name="middle">Of the quarter's top, in the map.</param>
    protected virtual void Crown(BlockStamp stamp, XYZPos cell, int quarter, Vector3 middle) { }

    public sealed override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        var paint = PaintOf(stamp.Dress, cell);
        for (var quarter = 0; quarter < QuadLife.Length; quarter++)
        {
            if (block.Wear[quarter] is var wear && wear >= QuadLife.Gone)
                continue;
            var middle = new Vector3(QuadLife.MiddleOf(quarter).X, Height / 2, QuadLife.MiddleOf(quarter).Y) + MapBlocks.PlaceOf(cell);
            CutCorners(stamp, cell, block.Wear, QuadLife.MiddleOf(quarter));
            if (stamp.IsSeen(cell, BlockSide.Top))
            {
                Lay(Tops[wear], BlockSide.Top);
                Crown(stamp, cell, quarter, middle + new Vector3(0, Height / 2, 0));
            }
            for (var i = 0; i < BlockSide.Walls.Count; i++)
            {
                var side = BlockSide.Walls[i];
                if (!stamp.Blocks.IsSolidAt(middle + side.Out * Half))
                    Lay(Vector3.Dot(side.Out, middle - MapBlocks.PlaceOf(cell)) < 0 ? Torn : Sides[wear], side);
            }

            void Lay(BlockTile tile, BlockSide side)
            {
                var size = new Vector3(Half, Height, Half);
                stamp.Lay(tile, middle + (side.Out - side.U - side.V) * size / 2, side.U * size, side.V * size, paint);
            }
        }
        stamp.Cuts.Clear();
    }

    /// <summary>What is not solid is not to be seen either.</summary>
    static void CutCorners(BlockStamp stamp, XYZPos cell, QuadLife wear, Vector2 quarter)
    {
        stamp.Cuts.Clear();
        if (BrickPlan.IsBox(stamp.Blocks, cell))
            return;
        var place = new Vector2(cell.x, cell.z) * Width;
        foreach (var (min, max) in wear.Boxes())
            foreach (var (x, z) in new[] { (1, 1), (1, -1), (-1, -1), (-1, 1) })
            {
                var corner = new Vector2(x > 0 ? max.X : min.X, z > 0 ? max.Y : min.Y);
                if (corner != quarter + new Vector2(x, z) * (Half / 2))
                    continue; // it is that of another quarter
                var (first, second) = BrickPlan.CornerAt(stamp.Blocks, cell, corner, x, z);
                var way = new Vector2(x * MathF.Abs(second.Y - first.Y), z * MathF.Abs(second.X - first.X)).Normalised();
                if (first != second)
                    stamp.Cuts.Add(new(way, Vector2.Dot(way, place + first)));
            }
    }
}
