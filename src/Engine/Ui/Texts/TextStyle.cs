namespace Engine.Ui.Texts;

/// <summary>The hand in which a text is written. Widths are parts of the font size, so that one style fits all sizes.</summary>
public sealed record TextStyle
{
    /// <summary>Nothing smaller can be read with ease.</summary>
    public const float SmallestSize = 13;

    /// <summary>The height of the letters with their room, in units; at least <see cref="SmallestSize"/>.</summary>
    public float Size { get; init; } = 18;

    public Color Color { get; init; } = Color.White;

    /// <summary>The colour at the foot of the letters, if not the same.</summary>
    public Color? ColorBelow { get; init; }

    /// <summary>The width of the dark line around the letters. Text on colour or on the scene wants one; small text does not.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Hex(0x141A33);

    /// <summary>How far the letters lean forward; 0.12 suits a battle cry.</summary>
    public float Slant { get; init; }
}
