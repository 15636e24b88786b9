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

    /// <summary>A <see cref="Header"/> with the pointer over it.</summary>
    public static readonly BoxLook HeaderLit = new() { Top = Color.Hex(0x6077C8), Bottom = Color.Hex(0x4A5CA8) };

    /// <summary>Sunk into a panel: fields to write in, bars to fill, lists to scroll.</summary>
    public static readonly BoxLook Well = new()
    {
        Top = Palette.WellTop,
        Bottom = Palette.WellBottom,
        BorderWidth = 1.5f,
        Border = Color.Hex(0x0A0E22),
        BorderBottom = Color.Hex(0x5C70B8, 0.7f),
    };

    /// <summary>A <see cref="Well"/> in which somebody writes.</summary>
    public static readonly BoxLook WellLit = Well with { BorderWidth = 2, Border = Palette.Gold, BorderBottom = Color.Hex(0xFFB02E) };

    /// <summary>Behind selected text.</summary>
    public static readonly BoxLook Selection = new() { Top = Color.Hex(0x2C6FED) };

    /// <summary>Where the next character goes.</summary>
    public static readonly BoxLook Caret = new() { Top = Palette.Gold };

    /// <summary>What one moves with a finger.</summary>
    public static readonly BoxLook Knob = new()
    {
        Top = Color.White,
        Bottom = Color.Hex(0xC4D0F2),
        BorderWidth = 1,
        Border = Color.White,
        BorderBottom = Color.Hex(0x8FA3DC),
        Shadow = 5,
        ShadowDrop = 2,
    };

    /// <summary>A <see cref="Knob"/> with the pointer over it.</summary>
    public static readonly BoxLook KnobLit = Knob with { Bottom = Color.White, Shadow = 9, ShadowDrop = 0, ShadowColor = new(1, 1, 1, 0.5f) };

    public static readonly BoxLook KnobDent = new() { Top = Color.Hex(0x8FA3DC, 0.38f), Bottom = new(1, 1, 1, 0.4f) };

    /// <summary>What a thumb stick moves on, over the scene.</summary>
    public static readonly BoxLook StickGround = new()
    {
        Top = Color.Hex(0x2B3FA0, 0.6f),
        Bottom = Color.Hex(0x18246C, 0.7f),
        BorderWidth = 3,
        Border = new(1, 1, 1, 0.7f),
        BorderBottom = new(1, 1, 1, 0.35f),
    };

    /// <summary>What a bar has just lost.</summary>
    public static readonly BoxLook Loss = new() { Top = Color.Hex(0xFFF3D0), Bottom = Color.Hex(0xFFB46A) };

    /// <summary>Divides a bar.</summary>
    public static readonly BoxLook Notch = new() { Top = Color.Hex(0x0A0E22, 0.45f) };

    /// <summary>Lies over what cannot be used yet, and more of it over the part that is still to come.</summary>
    public static readonly BoxLook Rest = new() { Top = Color.Hex(0x0A0F2C, 0.32f) };

    public static readonly BoxLook RestLeft = new() { Top = Color.Hex(0x0A0F2C, 0.62f) };

    /// <summary>Flashes up when it can be used again.</summary>
    public static readonly BoxLook Ready = new() { Top = new(1, 1, 1, 0.3f), Shadow = 16, ShadowDrop = 0, ShadowColor = new(1, 1, 1, 0.7f) };

    /// <summary>A dark pill for numbers that stand over the scene.</summary>
    public static readonly BoxLook Pill = new()
    {
        Top = Color.Hex(0x0C1230, 0.88f),
        Bottom = Color.Hex(0x1B2450, 0.88f),
        BorderWidth = 1.5f,
        Border = Color.Hex(0x7C90D8, 0.38f),
    };

    /// <summary>A word that comes and goes over everything.</summary>
    public static readonly BoxLook Toast = new()
    {
        Top = Color.Hex(0x0C1230, 0.94f),
        Bottom = Color.Hex(0x1B2450, 0.94f),
        BorderWidth = 2.5f,
        Border = Palette.Gold,
        BorderBottom = Color.Hex(0xE08A1E),
        Shadow = 18,
        ShadowDrop = 6,
    };

    /// <summary>Something new.</summary>
    public static readonly BoxLook Dot = new()
    {
        Top = Color.Hex(0xFF7467),
        Bottom = Color.Hex(0xE23B54),
        BorderWidth = 2,
        Border = Color.White,
        Shadow = 4,
        ShadowDrop = 2,
    };

    /// <summary>Covers all behind a dialog.</summary>
    public static readonly BoxLook Sheet = new() { Top = Color.Hex(0x070B1F, 0.57f) };

    /// <summary>The ring around what has the keyboard: white, or a yellow key would swallow it.</summary>
    public static readonly BoxLook Focus = new()
    {
        BorderWidth = 3.5f,
        Border = Color.White,
        BorderBottom = Color.Hex(0xFFE9A0),
    };
}
