/*
 * Turns the pointer's place in the rectangle into a direction no longer than 1. Press and drag set
 * it, release and disabling set it back to zero, and all of them go through Push, which reports
 * only changes. Value jumps at once, while two springs trail after it in OnUpdate. Paint takes the
 * knob's place from the springs, but the light of the four arrows from Value.
 */
namespace Engine.Ui.Controls;

/// <summary>A stick to steer by with the thumb. It centres itself when it is let go.</summary>
public sealed class ThumbStick : Control, IDraggable
{
    Spring x = new(700, 34), y = new(700, 34);

    /// <summary>Where it is pushed to, x to the right and y up, from 0 to 1 long.</summary>
    public Vector2 Value { get; private set; }

    /// <summary>Hears of each new <see cref="Value"/>.</summary>
    public Action<Vector2>? Moved { get; set; }

    public override bool TakesFocus => false;

    public override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        var way = pointer.In(Rect) - Rect.Area.Centre;
        var reach = Rect.Width * 0.3f;
        // With a width of 200 the reach is 60: 30 units to the right give 0.5, and 120 give 1.
        // Paint uses the same 0.3, so the knob comes to rest under the finger within that reach.
        Push(way.Length() > reach ? Vector2.Normalize(way) : way / reach);
    }

    public override void OnRelease(PointerEvent pointer)
    {
        base.OnRelease(pointer);
        Push(default);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Without this a stick disabled while it is held would go on steering.
        Push(default);
    }

    protected override void OnUpdate()
    {
        x.Follow(Value.X, Time.RealDelta);
        y.Follow(Value.Y, Time.RealDelta);
    }

    protected internal override void Paint(Brush brush)
    {
        var (area, size) = (Rect.Area, Rect.Width);
        brush.Box(area, Looks.StickGround, size / 2);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var (ahead, aside) = (new Vector2(cos, sin), new Vector2(-sin, cos));
            var tip = area.Centre + ahead * size * 0.43f;
            // An arrow has 0.35 at rest or when pushed away from, and 1 at a full push its way. A
            // Value of (0.6, 0.8) gives the right one 0.74.
            var light = 0.35f + 0.65f * Math.Clamp(Vector2.Dot(Value, ahead), 0, 1);
            brush.Line(tip, tip - (ahead + aside) * size * 0.035f, size * 0.025f, new(1, 1, 1, light));
            brush.Line(tip, tip - (ahead - aside) * size * 0.035f, size * 0.025f, new(1, 1, 1, light));
        }
        var knob = Area.Around(area.Centre + new Vector2(x.Value, y.Value) * size * 0.3f, new(size * 0.44f));
        brush.Box(knob, IsPressed ? Looks.KnobLit : Looks.Knob, size);
        brush.Box(knob.Grow(-size * 0.07f), Looks.KnobDent, size);
    }

    void Push(Vector2 way)
    {
        if (way == Value)
            return;
        Value = way;
        Moved?.Invoke(way);
    }
}
