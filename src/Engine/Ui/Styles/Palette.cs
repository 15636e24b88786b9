namespace Engine.Ui.Styles;

/// <summary>The colours of the interface that are no <see cref="Tone"/>.</summary>
public static class Palette
{
    public static readonly Color
        Ink = Color.Hex(0x141A33),
        White = Color.White,
        Soft = Color.Hex(0xB9C6EA),
        Gold = Color.Hex(0xFFD04A),
        Good = Color.Hex(0x8BF07A),
        WellTop = Color.Hex(0x0C1128),
        WellBottom = Color.Hex(0x1A2246);
}
