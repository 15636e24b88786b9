namespace Engine.Ui.Controls;

// How it looks.
public partial class Button
{
    readonly Words words = new();
    readonly Caption caption = new();

    /// <summary>The word on it. Setting it takes the place of a <see cref="Key"/>.</summary>
    public string Text { get => words.Text; set => words.Text = value; }

    /// <summary>The name of a word that comes in the player's language.</summary>
    [TextKey] public string? Key { get => words.Key; set => words.Key = value; }

    /// <summary>Whether signs for colours count as text like any other, as in what players write.</summary>
    public bool IsPlain { get; set; }

    /// <summary>The name of an icon. Beside a word on a wide key, above it on a high one.</summary>
    public string Icon { get; set; } = "";

    /// <summary>How the word is written; as it suits the size and the tone, unless set.</summary>
    public TextStyle? Style { get; set; }

    /// <summary>The rounding of its corners; it follows the size, unless set.</summary>
    public float? Radius { get; set; }

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        var radius = Radius ?? Math.Clamp(Math.Min(area.Size.X, area.Size.Y) * 0.3f, 6, 20);
        var whole = new Area(area.Min - new Vector2(0, Tone == null ? 0 : Height + Rect.Shift.Y), area.Max);
        PaintFocus(brush, whole, radius);
        if (Tone != null)
        {
            brush.Box(whole, Tone.KeySide, radius);
            brush.Box(area, IsHovered ? Tone.KeyFaceLit : Tone.KeyFace, radius);
        }
        PaintContent(brush, area);
    }

    void PaintContent(Brush brush, Area area)
    {
        var (width, height) = (area.Size.X, area.Size.Y);
        if (Text.Length == 0)
        {
            if (Icon.Length > 0)
                brush.Icon(Icon, Area.Around(area.Centre, new(Math.Min(width, height) * 0.66f)));
        }
        else if (Icon.Length == 0)
            Write(brush, area.Grow(-Math.Min(10, height * 0.16f)), height * 0.36f);
        else if (height > width * 0.6f)
        {
            brush.Icon(Icon, Area.Around(area.At(new(0.5f, 0.68f)), new(height * 0.74f)));
            Write(brush, new(area.Min + new Vector2(6, 4), new(area.Max.X - 6, area.Min.Y + height * 0.32f)), height * 0.17f);
        }
        else
        {
            var left = height * 0.9f;
            brush.Icon(Icon, Area.Around(new(area.Min.X + left / 2 + height * 0.08f, area.Centre.Y), new(height * 0.72f)));
            Write(brush, new(area.Min + new Vector2(height * 0.95f, 4), area.Max - new Vector2(height * 0.15f, 4)), height * 0.36f);
        }
    }

    void Write(Brush brush, Area area, float size)
    {
        var style = Style ?? (Tone == Tone.Yellow ? TextStyles.MainKey : TextStyles.Key);
        caption.Write(brush, area, Text, style, Style == null ? Math.Clamp(size, 13, 30) : null, isPlain: IsPlain);
    }
}
