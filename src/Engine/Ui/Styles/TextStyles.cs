namespace Engine.Ui.Styles;

/// <summary>The type scale of the whole interface.</summary>
public static class TextStyles
{
    static readonly Color Ember = Color.Hex(0x7A3300);

    /// <summary>The one thing to do, or to shout.</summary>
    public static readonly TextStyle Call = new() { Size = 44, Slant = 0.12f, Outline = 0.07f, OutlineColor = Ember, ColorBelow = Color.Hex(0xFFF0B0) };

    public static readonly TextStyle Title = new() { Size = 30, Outline = 0.08f };

    /// <summary>On keys. Those of the main action take <see cref="MainKey"/>.</summary>
    public static readonly TextStyle Key = new() { Size = 22, Outline = 0.08f };

    public static readonly TextStyle MainKey = Key with { OutlineColor = Ember };

    /// <summary>Names and values on panels.</summary>
    public static readonly TextStyle Name = new() { Size = 18 };

    /// <summary>Names on colour, or over the scene.</summary>
    public static readonly TextStyle Caption = new() { Size = 18, Outline = 0.08f };

    public static readonly TextStyle Detail = new() { Size = 15, Color = Palette.Soft };

    /// <summary>What an empty field asks for.</summary>
    public static readonly TextStyle Hint = new() { Color = Color.Hex(0x7C8FC8) };

    /// <summary>On a <see cref="Styles.Dot"/>.</summary>
    public static readonly TextStyle Dot = new() { Size = 13 };
}
