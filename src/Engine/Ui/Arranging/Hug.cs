namespace Engine.Ui.Arranging;

/// <summary>Makes its rectangle as large as the text on it or below it wants.</summary>
public sealed class Hug : Arranger
{
    /// <summary>What to add to the text's own width and height.</summary>
    public Vector2 Margin { get; set; }

    /// <summary>Never narrower or lower than this.</summary>
    public Vector2 Least { get; set; }

    /// <summary>A text that breaks its lines does so at this width; any other is cut or shrinks.</summary>
    public float MaxWidth { get; set; } = float.MaxValue;

    public bool HugsWidth { get; set; } = true;
    public bool HugsHeight { get; set; }

    protected override void Arrange()
    {
        if (Object.FindBelow<Label>(inactive: true) is not { } label)
            return;
        var size = Rect.Size;
        if (HugsWidth)
            size.X = Math.Max(Math.Min(label.PreferredSize.X + Margin.X, MaxWidth), Least.X);
        if (size != Rect.Size)
            Rect.Size = size;
        if (HugsHeight)
            size.Y = Math.Max(label.PreferredSize.Y + Margin.Y, Least.Y);
        if (size != Rect.Size)
            Rect.Size = size;
    }
}
