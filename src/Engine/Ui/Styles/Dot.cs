namespace Engine.Ui.Styles;

/// <summary>The red dot on a corner that says: there is something new.</summary>
public sealed class Dot(string text = "!") : Graphic
{
    const float Pulse = 1.6f;

    readonly Caption caption = new();

    public string Text { get; set; } = text;

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        var beat = MathF.Max(0, MathF.Sin((float)(Time.RealNow * Math.Tau / Pulse % Math.Tau)));
        area = area.Grow(beat * beat * 1.5f);
        brush.Box(area, Looks.Dot, area.Size.Y / 2);
        caption.Write(brush, Rect.Area, Text, TextStyles.Dot, Rect.Height * 0.58f);
    }
}
