namespace Engine.Ui.Controls;

/// <summary>A shade over a round key that runs away clockwise, with the seconds in its middle.</summary>
public sealed class Cooldown : Graphic
{
    const float FlashTime = 0.35f;

    readonly Caption number = new();
    float flash;

    /// <summary>Seconds that are left.</summary>
    public float Left
    {
        get;
        set
        {
            if (field > 0 && value <= 0)
                flash = FlashTime;
            field = Math.Max(0, value);
        }
    }

    /// <summary>Seconds of the whole time.</summary>
    public float Length { get; set; } = 1;

    protected override void OnUpdate() => flash = Math.Max(0, flash - Time.RealDelta);

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        if (flash > 0)
            brush.Box(area.Grow(4 * (1 - flash / FlashTime)), Looks.Ready, area.Size.Y);
        if (Left <= 0)
            return;
        brush.Box(area, Looks.Rest, area.Size.Y);
        brush.Box(area, Looks.RestLeft, area.Size.Y, new(Math.Min(1, Left / Length), FillFrom.Round));
        number.Write(brush, area, Numerals.Of((int)MathF.Ceiling(Left)), TextStyles.Title, area.Size.Y * 0.4f);
    }
}
