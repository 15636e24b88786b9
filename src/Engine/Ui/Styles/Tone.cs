namespace Engine.Ui.Styles;

/// <summary>A colour with its light and its shade, for all that can be pressed or counted.</summary>
public sealed class Tone
{
    /// <summary>Only for the one main action of a screen.</summary>
    public static readonly Tone Yellow = new(0xFFDD55, 0xFF9E1F, 0xB45A08);

    /// <summary>What is selected, and our own team.</summary>
    public static readonly Tone Blue = new(0x55B4FF, 0x2C6FED, 0x1A429B);

    /// <summary>More, done, healthy.</summary>
    public static readonly Tone Green = new(0x7BE36B, 0x31AE4C, 0x1C7636);

    /// <summary>Close, danger, the enemy.</summary>
    public static readonly Tone Red = new(0xFF8478, 0xE23B54, 0x97203A);

    /// <summary>All other keys.</summary>
    public static readonly Tone Slate = new(0x566CBC, 0x374793, 0x1D275C);

    Tone(uint top, uint bottom, uint side)
    {
        (Top, Bottom, Side) = (Color.Hex(top), Color.Hex(bottom), Color.Hex(side));
        KeyFace = new()
        {
            Top = Top,
            Bottom = Bottom,
            BorderWidth = 2,
            Border = new(1, 1, 1, 0.63f),
            BorderBottom = new(1, 1, 1, 0.1f),
            Glow = 9,
        };
        KeyFaceLit = KeyFace with { GlowColor = new(1, 1, 1, 0.45f) };
        KeySide = new() { Top = Side, Shadow = 10 };
        Chip = new()
        {
            Top = Top,
            Bottom = Bottom,
            BorderWidth = 1.5f,
            Border = new(1, 1, 1, 0.56f),
            BorderBottom = new(1, 1, 1, 0.06f),
        };
        Bar = new()
        {
            Top = Color.Lerp(Top, Color.White, 0.2f),
            Bottom = Bottom,
            BorderWidth = 1,
            Border = new(1, 1, 1, 0.44f),
            BorderBottom = new(1, 1, 1, 0.06f),
        };
    }

    public Color Top { get; }
    public Color Bottom { get; }

    /// <summary>In its own shadow, such as the side of a key.</summary>
    public Color Side { get; }

    /// <summary>The face of a key.</summary>
    public BoxLook KeyFace { get; }

    /// <summary>The face of a key with the pointer over it.</summary>
    public BoxLook KeyFaceLit { get; }

    /// <summary>What one sees of a key below its face.</summary>
    public BoxLook KeySide { get; }

    /// <summary>A flat piece of this colour, to hold an icon or a number.</summary>
    public BoxLook Chip { get; }

    /// <summary>The full part of a bar.</summary>
    public BoxLook Bar { get; }
}
