namespace Game.Framework.Widgets;

/// <summary>Tells beside a list how much more there is of it, and where one is. Where all can be seen, there is nothing to tell.</summary>
public sealed class ScrollMark : Graphic
{
    const float Shortest = 30;

    static readonly BoxLook Track = new() { Top = Color.Hex(0x0A0E22, 0.35f) }, Thumb = new() { Top = Color.Hex(0x9DB2F5, 0.8f) };

    public required ScrollView View { get; init; }

    protected override void Paint(Brush brush)
    {
        var (area, window, content) = (Rect.Area, View.Rect.Height, View.Content.Height);
        if (content <= window + 1)
            return;
        var length = Math.Max(Shortest, area.Size.Y * window / content);
        var top = area.Max.Y - (area.Size.Y - length) * Math.Clamp(View.Part.Y, 0, 1);
        brush.Box(area, Track, area.Size.X / 2);
        brush.Box(new(new(area.Min.X, top - length), new(area.Max.X, top)), Thumb, area.Size.X / 2);
    }
}
