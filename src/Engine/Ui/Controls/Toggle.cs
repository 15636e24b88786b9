/*
 * Keeps a state that is on or off, and a knob that runs after it between 0 and 1. Click and submit
 * both go through Turn, which ignores them while the control is not usable; setting IsOn from code
 * has no such check. OnUpdate moves the knob, and both ways of painting draw from it, so they show
 * the change gradually.
 */
namespace Engine.Ui.Controls;

/// <summary>A switch that is on or off.</summary>
public class Toggle : Control, IClickable
{
    const float Speed = 18;

    float knob;
    bool isOn;

    public Toggle() { }

    /// <summary>
    /// Sets the fields directly, so the knob starts at its end instead of sliding there.
    /// </summary>
    public Toggle(bool isOn) => (this.isOn, knob) = (isOn, isOn ? 1 : 0);

    /// <summary>Setting it tells <see cref="Switched"/> too, if it changes.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            // Stored before the call, so a listener that reads IsOn gets the new value.
            isOn = value;
            Switched?.Invoke(value);
        }
    }

    public Action<bool>? Switched { get; set; }

    /// <summary>Whether it is a box with a tick, not a switch.</summary>
    public bool IsTick { get; set; }

    public void OnClick(PointerEvent pointer) => Turn();

    public override void OnSubmit() => Turn();

    /// <summary>
    /// Each update covers a share of the way left: at 0.02 s that is 0.36, so the knob goes from 0
    /// to 0.36, then to 0.59. The limit of 1 keeps long frames from overshooting. The last 0.01 is
    /// jumped, so the knob truly reaches 0 and the green disappears.
    /// </summary>
    protected override void OnUpdate() =>
        knob = Math.Abs((IsOn ? 1 : 0) - knob) < 0.01f ? IsOn ? 1 : 0 : knob + ((IsOn ? 1 : 0) - knob) * Math.Min(1, Time.RealDelta * Speed);

    protected internal override void Paint(Brush brush)
    {
        if (IsTick)
            PaintTick(brush, Area.Around(Rect.Area.Centre, new(Math.Min(Rect.Width, Rect.Height))));
        else
            PaintSwitch(brush, Rect.Area);
    }

    void PaintTick(Brush brush, Area area)
    {
        var radius = area.Size.Y * 0.28f;
        PaintFocus(brush, area, radius);
        brush.Box(area, Looks.Well, radius);
        if (knob > 0)
        {
            brush.Box(Area.Around(area.Centre, area.Size * knob).Grow(-2), Tone.Green.Chip, radius - 2);
            brush.Icon("check", Area.Around(area.Centre, area.Size * (0.4f + 0.36f * knob)));
        }
    }

    void PaintSwitch(Brush brush, Area area)
    {
        var (height, radius) = (area.Size.Y, area.Size.Y / 2);
        // At 100 by 40 the knob's centre runs from 20 to 80, with 4 units free around it.
        var knobArea = Area.Around(new(area.Min.X + radius + (area.Size.X - height) * knob, area.Centre.Y), new(height - 8));
        PaintFocus(brush, area, radius);
        brush.Box(area, Looks.Well, radius);
        if (knob > 0)
            brush.Box(new(area.Min + new Vector2(2), knobArea.Max + new Vector2(2)), Tone.Green.Bar, radius - 2);
        brush.Box(knobArea, IsHovered ? Looks.KnobLit : Looks.Knob, radius);
    }

    void Turn()
    {
        if (!IsUsable)
            return;
        ReportUse();
        IsOn = !IsOn;
    }
}
