namespace Engine.Ui.Arranging;

/// <summary>Makes its rectangle as wide as the text on it or below it wants.</summary>
public sealed class Hug : Arranger
{
    /// <summary>What to add to the text's own width.</summary>
    public float Margin { get; set; }

    public float MinWidth { get; set; }

    /// <summary>A text that breaks its lines does so at this width; any other is cut or shrinks.</summary>
    public float MaxWidth { get; set; } = float.MaxValue;

    protected override void Arrange()
    {
        if (Object.FindBelow<Label>(inactive: true) is not { } label)
            return;
        var width = Math.Max(Math.Min(label.FullWidth + Margin, MaxWidth), MinWidth);
        if (width != Rect.Width)
            Rect.Width = width;
    }
}
