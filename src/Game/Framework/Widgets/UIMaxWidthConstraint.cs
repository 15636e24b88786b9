namespace Game.Framework.Widgets;

/// <summary>Makes a text's rectangle as wide as the text wants, but not wider than allowed: from there on its lines break.</summary>
public sealed class UIMaxWidthConstraint : Arranger
{
    public float maxWidth { get; set; } = 500;

    protected override void Arrange()
    {
        if (Object.Find<Label>() is { } text && Math.Min(text.PreferredSize.X, maxWidth) is var width && width != Rect.Width)
            Rect.Width = width;
    }
}
