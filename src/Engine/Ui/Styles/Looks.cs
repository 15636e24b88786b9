namespace Engine.Ui.Styles;

/// <summary>The looks that the whole interface shares.</summary>
public static class Looks
{
    /// <summary>Plain white, to be coloured by the graphic's own colour.</summary>
    public static readonly BoxLook Plain = new() { Top = Color.White };

    /// <summary>The ground of everything: deep blue, a little open to what is behind.</summary>
    public static readonly BoxLook Panel = new()
    {
        Top = Color.Hex(0x33417A, 0.94f),
        Bottom = Color.Hex(0x20294F, 0.94f),
        BorderWidth = 1.5f,
        Border = Color.Hex(0x7C90D8, 0.44f),
        BorderBottom = Color.Hex(0x3A4885, 0.38f),
        Shadow = 14,
        ShadowDrop = 5,
    };

    /// <summary>A dialog stands before the panels, and is quite closed.</summary>
    public static readonly BoxLook Dialog = new()
    {
        Top = Color.Hex(0x3E4F96),
        Bottom = Color.Hex(0x232D5C),
        BorderWidth = 3,
        Border = Color.Hex(0x9DB2F5),
        BorderBottom = Color.Hex(0x4A5BA0),
        Shadow = 40,
        ShadowDrop = 14,
        ShadowColor = Color.Hex(0x04071A, 0.82f),
    };

    /// <summary>The bright strip that holds a panel's title.</summary>
    public static readonly BoxLook Header = new() { Top = Color.Hex(0x4C5FA8), Bottom = Color.Hex(0x3A4A8C) };

    /// <summary>Sunk into a panel: fields to write in, bars to fill, lists to scroll.</summary>
    public static readonly BoxLook Well = new()
    {
        Top = Palette.WellTop,
        Bottom = Palette.WellBottom,
        BorderWidth = 1.5f,
        Border = Color.Hex(0x0A0E22),
        BorderBottom = Color.Hex(0x5C70B8, 0.7f),
    };

    /// <summary>A dark pill for numbers that stand over the scene.</summary>
    public static readonly BoxLook Pill = new()
    {
        Top = Color.Hex(0x0C1230, 0.88f),
        Bottom = Color.Hex(0x1B2450, 0.88f),
        BorderWidth = 1.5f,
        Border = Color.Hex(0x7C90D8, 0.38f),
    };

    /// <summary>Covers all behind a dialog.</summary>
    public static readonly BoxLook Sheet = new() { Top = Color.Hex(0x070B1F, 0.57f) };

    /// <summary>The ring around what has the keyboard.</summary>
    public static readonly BoxLook Focus = new()
    {
        BorderWidth = 3,
        Border = Color.Hex(0xFFE27A),
        BorderBottom = Palette.Gold,
        Shadow = 12,
        ShadowDrop = 0,
        ShadowColor = Color.Hex(0xFFD04A, 0.5f),
    };
}
