/*
 * Draws the frame, back wall and striped awning of a shop window in Paint, from back to front,
 * since later shapes cover earlier ones. The upper edge is Max.Y, so the awning is measured
 * downwards from there. PaintGlass is separate and static: it takes its area from the caller, so
 * the pane's light can be painted apart from the wall behind it.
 */
using Game.Garage.Store;

namespace Game.Garage.Maps;

/// <summary>The window of a toy shop, with a warm light and an awning.</summary>
sealed class ShopWindow : Graphic
{
    /// <summary>Units: how far its frame reaches inwards, and how far down the awning does.</summary>
    public const float Frame = 16, Awning = 62;

    const float Rail = 18, Overhang = 8;
    const int Stripes = 13;

    static readonly BoxLook Wall = new() { Top = Color.Hex(0xE2B06C), Bottom = Color.Hex(0x94602F), BorderWidth = 2, Border = Color.Hex(0x4E2C12), BorderBottom = Color.Hex(0x5E3819) };
    static readonly BoxLook Red = Cloth(0xF2604F, 0xC93A3E), Cream = Cloth(0xFFF8E6, 0xE9D3AE);
    static readonly Color Shade = Color.Hex(0x2A1406, 0.5f);

    public ShopWindow() => IsSolid = true;

    protected override void Paint(Brush brush)
    {
        var area = Rect.Area;
        brush.Box(area, Shelf.Front, 16);
        var inside = area.Grow(-Frame);
        brush.Box(inside, Wall, 8);
        var (left, right, edge) = (inside.Min.X, inside.Max.X, area.Max.Y - Awning);
        // The shadow starts 20 above the awning's lower edge, where the cloth painted later hides
        // its beginning, and fades out 44 below it.
        brush.Quad(new(left, edge + 20), new(right, edge + 20), new(right, edge - 44), new(left, edge - 44), Shade, Shade.Fade(0));
        // The stripes share the width plus both overhangs: at 244 wide, (244 + 16) / 13 = 20 each.
        // An odd count lets the awning begin and end in red.
        var width = (area.Size.X + 2 * Overhang) / Stripes;
        for (var i = 0; i < Stripes; i++)
        {
            var from = area.Min.X - Overhang + i * width;
            brush.Box(new(new(from, edge), new(from + width, area.Max.Y + 4)), i % 2 == 0 ? Red : Cream, width * 0.42f);
        }
        // Painted last, because it covers the upper ends of the stripes: they reach 4 above the
        // area, the rail 6.
        brush.Box(new(new(area.Min.X - Overhang, area.Max.Y - Rail + 6), new(area.Max.X + Overhang, area.Max.Y + 6)), Shelf.Front, 6);
    }

    /// <summary>Light that the pane throws back.</summary>
    public static void PaintGlass(Brush brush, Area area)
    {
        // Two slanted streaks, a broad one from 0.58 to 0.72 of the width and a thin one from 0.76
        // to 0.80. Their lower ends lie further left by 0.4 of the height, 80 for a height of 200.
        foreach (var (from, width) in new[] { (0.58f, 0.14f), (0.76f, 0.04f) })
        {
            var (left, right, lean) = (area.At(new(from, 0)).X, area.At(new(from + width, 0)).X, area.Size.Y * 0.4f);
            brush.Quad(new(left, area.Max.Y - Awning), new(right, area.Max.Y - Awning), new(right - lean, area.Min.Y), new(left - lean, area.Min.Y), new(1, 1, 1, 0.1f), new(1, 1, 1, 0.03f));
        }
    }

    static BoxLook Cloth(uint top, uint bottom) => new()
    {
        Top = Color.Hex(top), Bottom = Color.Hex(bottom), BorderWidth = 1, Border = new(1, 1, 1, 0.2f), BorderBottom = Color.Hex(0x3A1A0A, 0.4f),
        Shadow = 6, ShadowDrop = 4,
    };
}
