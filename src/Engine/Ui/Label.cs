namespace Engine.Ui;

/// <summary>A text in its rectangle, or around it if the rectangle has no size. Parts of it may be coloured:
/// <c>Ready in &lt;color=yellow&gt;5 s&lt;/color&gt;</c>.</summary>
public class Label : Graphic
{
    readonly TextLayout layout = new();
    readonly Words words = new();
    float? sharpness;

    public Label() { }

    public Label(string text) => Text = text;

    public Label(string text, TextStyle style) => (Text, Style) = (text, style);

    /// <summary>What it says. Setting it takes the place of a <see cref="Key"/>.</summary>
    public virtual string Text { get => words.Text; set => words.Text = value; }

    /// <summary>The name of a text that comes in the player's language.</summary>
    [TextKey] public string? Key { get => words.Key; set => words.Key = value; }

    public TextStyle Style { get; set; } = TextStyles.Name;

    /// <summary>Of the letters, in units; the style's, unless set.</summary>
    public float Size { get => field > 0 ? field : Style.Size; set; }

    /// <summary>Where the text sits in its rectangle: at the rectangle's own pivot, unless set.</summary>
    public Anchor? Align { get; set; }

    /// <summary>Whether lines break at the width of the rectangle.</summary>
    public bool Wraps { get; set; }

    /// <summary>Whether the letters get smaller where the rectangle is too small, and at last the end is cut off.</summary>
    public bool Shrinks { get; set; }

    /// <summary>Whether signs for colours count as text like any other: for what players have written.</summary>
    public bool IsPlain { get; set; }

    /// <summary>How many characters are to be seen, while a text is being typed. The others already have their places.</summary>
    public int Shown { get; set; } = int.MaxValue;

    /// <summary>The room that the text would like to have: the width if no line were broken, and the height of the lines as they are.</summary>
    public Vector2 PreferredSize => Wished.PreferredSize;

    /// <inheritdoc cref="TextLayout.FullWidth"/>
    public float FullWidth => Wished.FullWidth;

    TextLayout Wished => Layout(sharpness ??= Rect.Canvas?.PixelsPerUnit ?? 1);

    protected internal override void Paint(Brush brush)
    {
        sharpness = brush.PixelsPerUnit;
        if (Text.Length > 0)
            brush.Text(Layout(brush.PixelsPerUnit), Style, Rect.Area.Centre);
    }

    internal TextLayout Layout(float pixelsPerUnit)
    {
        layout.Update(new(Text, Style, Size, Rect.Size, Align?.Pivot ?? Rect.Pivot, Wraps, Shrinks && Rect.Width > 0, IsPlain, Shown), pixelsPerUnit);
        return layout;
    }
}
