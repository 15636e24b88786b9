namespace Engine.Ui.Texts;

/// <summary>A text that a graphic writes itself, such as the word on a key. It keeps its layout from frame to frame.</summary>
public sealed class Caption
{
    readonly TextLayout layout = new();

    /// <summary>Writes a text into an area; where that is too small, the letters get smaller.</summary>
    /// <param name="size">Of the letters; the style's, unless given.</param>
    /// <param name="align">The middle, unless given.</param>
    /// <param name="isPlain">Whether signs for colours count as text like any other, as in what players write.</param>
    public void Write(Brush brush, Area area, string text, TextStyle style, float? size = null, Anchor? align = null, bool isPlain = false)
    {
        if (text.Length == 0)
            return;
        layout.Update(new(text, style, size ?? style.Size, area.Size, (align ?? Anchor.Centre).Pivot, Shrinks: true, IsPlain: isPlain), brush.PixelsPerUnit);
        brush.Text(layout, style, area.Centre);
    }
}
