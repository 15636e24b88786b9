using Game.Battlefield.Scenery;

namespace Game.Workshop.Blocks;

/// <summary>Parcels in striped paper, which shells tear. A ribbon leads over some of them, with a bow on the side from which one looks.</summary>
sealed class ParcelLook : QuadLook
{
    public static readonly ParcelLook Instance = new();

    /// <summary>Metres: a stripe, the side of the lid, and a ribbon.</summary>
    const float Stripe = Half / 2, Lid = 0.45f, Breadth = 0.74f;

    protected override BlockTile[] Sides { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Height, pen => DrawSide(pen, wear)))];
    protected override BlockTile[] Tops { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Half, pen => DrawPaper(pen, -Half / 2, Half / 2, Half, wear)))];

    /// <summary>As long as a brick, and as high.</summary>
    static readonly BlockTile Ribbon = new(Width, Width, static pen => DrawRibbon(pen, Width)), Hanging = new(Width, Height, static pen => DrawRibbon(pen, Height));

    /// <summary>Two soft loops and two ends, which lie towards the tile's top.</summary>
    static readonly BlockTile Bow = new(Width, Width, static pen =>
    {
        Paint silk = new(Color.White, 0), fold = new(Color.White * 0.72f, 0);
        pen.OnBothSides(side =>
        {
            side.At(new(0.1f, 0.2f, 0.04f), turn: new(0, 180, 0)).In(silk).Line(0.42f, new(0, 0), new(-0.55f, 0.85f));
            var loop = side.At(new(0.72f, -0.05f, 0.05f), turn: new(0, 0, 14));
            loop.In(silk).Egg(default, new(0.68f, 0.5f, 0.16f), segments: 20);
            loop.In(fold).Egg(new(0.1f, 0, 0.1f), new(0.36f, 0.22f, 0.09f), segments: 14);
        });
        pen.In(silk).Egg(new(0, 0, 0.1f), new(0.3f, 0.3f, 0.18f), segments: 16);
    });

    protected override BlockPaint PaintOf(BlockDress dress, XYZPos cell) => new(dress.Clay(cell).Skin, 0.1f, dress.Clay(cell).Heart, 0.1f);

    protected override void Crown(BlockStamp stamp, XYZPos cell, int quarter, Vector3 middle)
    {
        if (quarter != 0 || stamp.Blocks[cell].Wear.HasHole || stamp.Dress.Ribbon?.Invoke(stamp.Blocks, cell) is not { } side)
            return;
        var (right, ahead, silk) = (Vector3.Cross(side.Out, Vector3.UnitY) * Width, side.Out * Width, new BlockPaint(stamp.Dress.Label, 0.3f));
        var corner = MapBlocks.PlaceOf(cell) + new Vector3(0, Height, 0) - (right + ahead) / 2;
        stamp.Lay(Ribbon, corner, right, ahead, silk);
        if (stamp.IsSeen(cell, side))
            stamp.Lay(Hanging, cell, side, silk * 0.92f);
        if (side.Beyond.z < 0)
            stamp.Lay(Bow, corner, right, ahead, silk);
    }

    static void DrawSide(Pen pen, int wear)
    {
        DrawPaper(pen, -Height / 2 - Skirt, Height / 2, Height, wear);
        ClayLook.Plate(pen.In(new Paint(Color.White * 0.86f, 0)), -Half / 2, Height / 2 - Lid - 0.09f, Half / 2, Height / 2 - Lid, 0.004f, 0); // the shadow of the lid
    }

    /// <summary>Half a stripe is at each end, so that they go on round a corner.</summary>
    static void DrawPaper(Pen pen, float from, float to, float height, int wear)
    {
        ClayLook.Plate(pen.In(new Paint(Color.White, 0)), -Half / 2, from, -Stripe / 2, to, 0, 0);
        ClayLook.Plate(pen.In(new Paint(Color.White, 0, Team: 1)), -Stripe / 2, from, Stripe / 2, to, 0, 0);
        ClayLook.Plate(pen.In(new Paint(Color.White, 0)), Stripe / 2, from, Half / 2, to, 0, 0);
        ClayLook.Chip(pen, height, wear);
    }

    static void DrawRibbon(Pen pen, float length)
    {
        ClayLook.Plate(pen.In(new Paint(Color.White, 0)), -Breadth / 2, -length / 2, Breadth / 2, length / 2, 0.02f, 0);
        foreach (var side in new[] { -1, 1 })
            ClayLook.Plate(pen.In(new Paint(Color.White * 0.84f, 0)), side * Breadth * 0.38f - 0.04f, -length / 2, side * Breadth * 0.38f + 0.04f, length / 2, 0.026f, 0);
    }
}
