namespace Game.Framework.Widgets;

/// <summary>Makes the rectangle of a text as high as its lines, but never lower than it was drawn.</summary>
public sealed class TextSizeFilter : UiComponent
{
    float? minYSize;

    /// <summary>Call it when the text has changed.</summary>
    public void OnUpdateText()
    {
        minYSize ??= Rect.Height;
        Rect.Height = Math.Max(Object.Get<Label>().PreferredSize.Y, minYSize.Value);
    }
}
