namespace Engine.Desktop.Ui.Fonts;

/// <summary>A letter in one font, size and style. Its pictures are drawn when it is first shown.</summary>
sealed class GlyphPicture(float advance)
{
    /// <summary>The way to the next letter, in pixels.</summary>
    public float Advance => advance;

    public Sprite Fill { get; set; }

    /// <summary>What lies below the letter: its dark line, and the drop under it.</summary>
    public Sprite Outline { get; set; }

    public bool IsDrawn { get; set; }
}
