namespace Engine.Ui.Styles;

/// <summary>The ground of a group of things that belong together, with their title if it has one. It stops the pointer.</summary>
public sealed class Panel : Box
{
    const float HeaderHeight = 38, HeaderMargin = 6;

    readonly Words title = new();
    readonly Caption caption = new();

    public Panel() : this(Looks.Panel) { }

    public Panel(BoxLook look, float radius = 16) : base(look, radius) => IsSolid = true;

    /// <summary>What stands in a bright strip at its top.</summary>
    public string Title { get => title.Text; set => title.Text = value; }

    /// <summary>The name of a title that comes in the player's language.</summary>
    [TextKey] public string? Key { get => title.Key; set => title.Key = value; }

    protected internal override void Paint(Brush brush)
    {
        base.Paint(brush);
        if (Title.Length == 0)
            return;
        var area = Rect.Area.Grow(-HeaderMargin);
        var strip = new Area(new(area.Min.X, area.Max.Y - HeaderHeight), area.Max);
        brush.Box(strip, Looks.Header, Radius - HeaderMargin + 2);
        caption.Write(brush, strip.Grow(-4), Title, TextStyles.Caption);
    }
}
