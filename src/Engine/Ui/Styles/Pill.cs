namespace Engine.Ui.Styles;

/// <summary>A number with its icon, such as the player's coins. A key to get more of it may lie at its right end.</summary>
public sealed class Pill(string icon, string text = "") : Graphic
{
    readonly Caption caption = new();

    public string Icon { get; set; } = icon;
    public string Text { get; set; } = text;

    /// <summary>Room at the right end, for a key.</summary>
    public float Room { get; set; }

    protected internal override void Paint(Brush brush)
    {
        var (area, height) = (Rect.Area, Rect.Height);
        brush.Box(area, Looks.Pill, height / 2);
        brush.Icon(Icon, Area.Around(new(area.Min.X + height * 0.3f, area.Centre.Y), new(height * 1.26f)));
        caption.Write(brush, new(area.Min + new Vector2(height * 0.95f, 0), area.Max - new Vector2(Room + height * 0.3f, 0)), Text, TextStyles.Name,
            height * 0.48f, Anchor.Right);
    }
}
