namespace Game.Workshop.Blocks;

/// <summary>The board on which a map stands, as far as there is one: its rim, and posts that go down into the haze.</summary>
static class Shelf
{
    const float Half = CMapCommon.RECT_WIDTH / 2f;

    /// <summary>Metres: how thick the board is, how far it stands out, and how deep the room is.</summary>
    const float Thickness = 0.5f, Rim = 0.16f, Depth = ShelfRoom.Depth, Post = 0.45f;

    static readonly BlockPaint Walnut = new(Color.Hex(0x8A5B3C), 0.1f), Pine = new(Color.Hex(0xA8784E), 0.06f);

    static readonly BlockTile Plain = new(1, 1, static pen => pen.In(new Paint(Color.White, 0)).Box(0, 0, -0.05f, 1, 1, 0.1f, 0));

    /// <summary>Draws it below a cell of the lowest level.</summary>
    public static void Stamp(BlockStamp stamp, XYZPos cell)
    {
        var place = MapBlocks.PlaceOf(cell);
        foreach (var side in BlockSide.Walls)
            if (stamp.Blocks[cell + side.Beyond].IsAir)
            {
                var (along, start) = (side.U * (2 * Half + 2 * Rim), place + side.Out * (Half + Rim) - side.U * (Half + Rim));
                stamp.Lay(Plain, start - new Vector3(0, Thickness, 0), along, new(0, Thickness, 0), Walnut);
                stamp.Lay(Plain, start, along, -side.Out * (Rim + 0.1f), Walnut * 1.25f);
            }
        if (HasPost(stamp.Blocks, cell))
            foreach (var side in BlockSide.Walls)
                for (var part = 0; part < 3; part++) // the haze is worked out at its corners
                    stamp.Lay(Plain, place + (side.Out - side.U) * Post - new Vector3(0, Thickness + (part + 1) * Depth / 3, 0), side.U * 2 * Post, new(0, Depth / 3, 0), Pine);
    }

    /// <summary>At corners, and here and there along the rim.</summary>
    static bool HasPost(MapBlocks blocks, XYZPos cell)
    {
        bool IsOpen(int side) => blocks[cell + BlockSide.Walls[side].Beyond].IsAir;
        var (alongX, alongZ) = (IsOpen(1) || IsOpen(3), IsOpen(0) || IsOpen(2));
        return alongX && alongZ || alongX && cell.x % 5 == 2 || alongZ && cell.z % 5 == 2;
    }
}
