namespace Engine.Ui.Controls;

/// <summary>Shows how much there is of something. The bar moves softly, and what was lost glows for a moment.</summary>
public sealed class ProgressBar : Graphic
{
    const float Speed = 12, LossSpeed = 0.5f, LossDelay = 0.35f;

    float shown, loss, waits;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            var next = value > 0 ? Math.Min(value, 1) : 0; // a part of nothing is no number
            if (next < field)
                waits = LossDelay;
            field = next;
        }
    }

    public Tone Tone { get; set; } = Tone.Green;

    /// <summary>Parts to divide it into, for things that one counts.</summary>
    public int Segments { get; set; } = 1;

    /// <summary>Shows the value as it is now, without moving there.</summary>
    public void Settle() => (shown, loss, waits) = (Value, Value, 0);

    protected override void OnEnable() => Settle();

    protected override void OnUpdate()
    {
        shown = Math.Abs(Value - shown) < 0.002f ? Value : shown + (Value - shown) * Math.Min(1, Time.RealDelta * Speed);
        waits -= Time.RealDelta;
        loss = Math.Max(shown, waits > 0 ? loss : loss - Time.RealDelta * LossSpeed);
    }

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        var (radius, inner) = (area.Size.Y / 2, area.Grow(-2));
        brush.Box(area, Looks.Well, radius);
        if (loss > shown)
            brush.Box(inner, Looks.Loss, radius - 2, new(loss));
        if (shown > 0)
            brush.Box(inner, Tone.Bar, radius - 2, new(shown));
        for (var i = 1; i < Segments; i++)
        {
            var x = inner.Min.X + inner.Size.X * i / Segments;
            brush.Box(new(new(x - 1, inner.Min.Y), new(x + 1, inner.Max.Y)), Looks.Notch, 0);
        }
    }
}
