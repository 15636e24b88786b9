namespace Engine.Ui.Controls;

// How it looks, and where its letters are.
public partial class TextField
{
    const float Margin = 14, CaretWidth = 2, BlinkTime = 1, BlinkOn = 0.55f;

    /// <summary>The text shakes its head when there is no room for more: for so many seconds, and so many units to each side.</summary>
    const float ShakeTime = 0.35f, ShakeWidth = 7, ShakeSpeed = 50;

    readonly TextLayout layout = new(), hint = new();
    float scroll, letters;
    double blink, fullAt = double.NegativeInfinity;

    /// <summary>Of the letters, in units.</summary>
    public float Size { get => field > 0 ? field : Math.Min(19, Rect.Height * 0.5f); set; }

    /// <summary>What one writes on, unless it is a hollow in a panel.</summary>
    public BoxLook? Ground { get; set; }

    /// <summary>The colour of the letters.</summary>
    public Color Ink { get; set; } = Color.White;

    /// <summary>Whether a text that fits stands in the middle, as suits a single number.</summary>
    public bool IsCentred { get; set; }

    protected internal override void Paint(Brush brush)
    {
        var (area, radius) = (Rect.Area, Math.Min(12, Rect.Height / 2));
        var ground = Ground ?? Looks.Well;
        brush.Box(area, !IsFocused ? ground : ground with { BorderWidth = Looks.WellLit.BorderWidth, Border = Looks.WellLit.Border, BorderBottom = Looks.WellLit.BorderBottom }, radius);
        Lay(brush.PixelsPerUnit);
        brush.BeginMask(Rect);
        brush.Go(Rect);
        PaintText(brush, area);
        brush.EndMask();
        brush.Go(Rect);
    }

    void PaintText(Brush brush, Area area)
    {
        var (start, half) = (area.Min.X + TextStart, letters * 0.65f);
        float Place(int index) => start + layout.PlaceOf(index);
        if (IsFocused && edit.From != edit.To)
            brush.Box(new(new(Place(edit.From), area.Centre.Y - half), new(Place(edit.To), area.Centre.Y + half)), Looks.Selection, 3);
        if (Text.Length > 0)
            brush.Text(layout, TextStyles.Name with { Color = Ink }, area.Centre + new Vector2(TextStart - Margin, 0));
        else
            brush.Text(hint, TextStyles.Hint, area.Centre);
        if (IsFocused && (Time.RealNow - blink) % BlinkTime < BlinkOn)
            brush.Box(new(new(Place(edit.Caret), area.Centre.Y - half), new(Place(edit.Caret) + CaretWidth, area.Centre.Y + half)), Looks.Caret, 1);
    }

    /// <summary>Where the text begins, from the left side.</summary>
    float TextStart => Margin - scroll + Shake + (IsCentred ? Math.Max(0, (Rect.Width - layout.PreferredSize.X) / 2 - Margin) : 0);

    float Shake => (float)(Time.RealNow - fullAt) is var time && time < ShakeTime ? ShakeWidth * (1 - time / ShakeTime) * MathF.Sin(time * ShakeSpeed) : 0;

    /// <summary>Moves the text as far as the caret needs.</summary>
    void Lay(float pixelsPerUnit)
    {
        var room = Rect.Size - new Vector2(Margin * 2, 0);
        letters = Math.Max(Size, Math.Min(TextLayout.Legible / pixelsPerUnit, Rect.Height * 0.7f)); // the same however long the text gets
        layout.Update(new(Text, TextStyles.Name, letters, room, new(0, 0.5f), IsPlain: true), pixelsPerUnit);
        hint.Update(new(Placeholder, TextStyles.Hint, letters, room, new(0, 0.5f), Shrinks: true), pixelsPerUnit);
        var caret = layout.PlaceOf(edit.Caret);
        scroll = Math.Clamp(scroll, caret - room.X, caret);
        scroll = IsFocused ? Math.Clamp(scroll, 0, Math.Max(0, layout.PreferredSize.X - room.X)) : 0;
    }

    int IndexUnder(PointerEvent pointer)
    {
        Lay(Rect.Canvas?.PixelsPerUnit ?? 1);
        return layout.IndexAt(pointer.In(Rect).X - Rect.Area.Min.X - TextStart);
    }
}
