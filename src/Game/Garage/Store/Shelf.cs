using Game.Showcase;

namespace Game.Garage.Store;

/// <summary>
/// Wooden boards, one below each row of goods. A label on the board says what stands there, and the price hangs below it. Where the last row has room left, jars
/// and boxed tanks stand.
/// </summary>
/// <param name="scale">Of the goods, and so of the boards.</param>
sealed class Shelf(float scale) : Graphic
{
    /// <summary>Where the board is, from the top of a row; how high it is; and how far it stands out at both ends.</summary>
    public const float BoardAt = 142, BoardHeight = 36, Overhang = 8;

    public static readonly Vector2 Cell = new(196, 234);

    static readonly Vector2 Gap = new(9, 6);

    /// <summary>Of the picture of what stands there.</summary>
    public static readonly Vector2 Good = new(186, 140);

    static readonly Color Back = Color.Hex(0xD79B5C), Edge = Color.Hex(0xF6CB92);

    public static readonly BoxLook Front = new()
    {
        Top = Color.Hex(0xC98A4C), Bottom = Color.Hex(0x9A6232), BorderWidth = 1.5f, Border = Color.Hex(0xFFDFAE, 0.5f), BorderBottom = Color.Hex(0x5A3416, 0.6f),
        Shadow = 16, ShadowDrop = 9, ShadowColor = Color.Hex(0x1A0D05, 0.6f),
    };

    /// <summary>Under what stands on a board.</summary>
    public static readonly BoxLook Shade = new() { Shadow = 16, ShadowDrop = 0, ShadowColor = Color.Hex(0x1A0D05, 0.75f) };

    Picture[] Wares => field ??= [.. Enumerable.Range(0, WareModel.Count).Select(static number => Photographer.OfThing($"Store/Wares/{number}"))];

    /// <param name="offers">Rows of the store's table.</param>
    public static UiObject Build(int[] offers, float width, float scale) => new("shelf", size: new(width, 0))
    {
        new Shelf(scale),
        new Grid { Cell = Cell * scale, Gap = Gap, Hugs = true },
        offers.Select(offer => StoreItem.Build(offer, scale)),
    };

    protected override void Paint(Brush brush)
    {
        var area = Rect.Area;
        for (var top = area.Max.Y; top > area.Min.Y + 1; top -= Cell.Y * scale + Gap.Y)
        {
            var (left, right, edge) = (area.Min.X - Overhang, area.Max.X + Overhang, top - BoardAt * scale);
            brush.Box(new(new(left, edge - BoardHeight * scale), new(right, edge)), Front, 5);
            brush.Quad(new(left + 10, edge + 13 * scale), new(right - 10, edge + 13 * scale), new(right, edge - 1), new(left, edge - 1), Back, Edge);
        }
        FillUp(brush, area);
    }

    void FillUp(Brush brush, Area area)
    {
        var (goods, step, size) = (0, Cell.X * scale + Gap.X, Good * scale * 0.62f);
        foreach (var good in Object.Children)
            goods += good.IsSwitchedOn ? 1 : 0;
        var columns = (int)((area.Size.X + Gap.X) / step);
        for (var column = goods % columns; column > 0 && column < columns; column++)
        {
            var foot = new Vector2(area.Min.X + Cell.X * scale / 2 + column * step, area.Min.Y + (Cell.Y - BoardAt) * scale);
            brush.Box(Area.Around(foot + new Vector2(0, 5 * scale), new Vector2(70, 2) * scale), Shade, 1);
            brush.Picture(Wares[(2 * goods + column) % Wares.Length], Area.Around(foot + new Vector2(0, size.Y / 2 - 6 * scale), size), Portion.All);
        }
    }
}
