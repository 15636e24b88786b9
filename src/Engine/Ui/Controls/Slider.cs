namespace Engine.Ui.Controls;

/// <summary>Lets the player choose a value by moving a knob.</summary>
public sealed class Slider : Control, IDraggable
{
    /// <summary>Where no step is set, an arrow key moves the knob by this part of the way.</summary>
    const float KeyStep = 0.05f;

    float value;

    public float Min { get; init; }
    public float Max { get; set; } = 1;

    /// <summary>The distance between two values, such as 1 for whole numbers; 0 for all values.</summary>
    public float Step { get; init; }

    public Tone Tone { get; set; } = Tone.Blue;

    /// <summary>Setting it tells <see cref="Moved"/> too, if it changes.</summary>
    public float Value
    {
        get => Math.Clamp(Step > 0 ? Min + MathF.Round((value - Min) / Step) * Step : value, Min, Max);
        set
        {
            var last = Value;
            this.value = value;
            if (Value != last)
                Moved?.Invoke(Value);
        }
    }

    public Action<float>? Moved { get; set; }

    float Part => Max > Min ? (Value - Min) / (Max - Min) : 0;

    /// <summary>Drags up or down are for the list that it may lie in.</summary>
    public bool TakesDrag(PointerEvent pointer) => IsUsable && Math.Abs(pointer.Way.X) >= Math.Abs(pointer.Way.Y);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnd(PointerEvent pointer) => ReportUse();

    public override void OnRelease(PointerEvent pointer)
    {
        if (IsPressed && !pointer.IsDragging)
            Follow(pointer);
        base.OnRelease(pointer);
    }

    public override bool OnMove(Vector2 direction)
    {
        if (direction.X == 0)
            return false;
        Value += direction.X * (Step > 0 ? Step : (Max - Min) * KeyStep);
        return true;
    }

    protected internal override void Paint(Brush brush)
    {
        var (area, knob) = (Rect.Area, Rect.Height);
        var track = Area.Around(area.Centre, new(area.Size.X, Math.Min(14, area.Size.Y)));
        var centre = new Vector2(area.Min.X + knob / 2 + (area.Size.X - knob) * Part, area.Centre.Y);
        PaintFocus(brush, track, track.Size.Y / 2);
        brush.Box(track, Looks.Well, track.Size.Y / 2);
        brush.Box(new Area(track.Min, new(centre.X, track.Max.Y)).Grow(-2), Tone.Bar, track.Size.Y / 2 - 2);
        brush.Box(Area.Around(centre, new(knob)), IsHovered ? Looks.KnobLit : Looks.Knob, knob / 2);
        brush.Box(Area.Around(centre, new(knob * 0.36f)), Tone.Chip, knob / 2);
    }

    void Follow(PointerEvent pointer)
    {
        var (area, knob) = (Rect.Area, Rect.Height);
        Value = Min + (Max - Min) * Math.Clamp((pointer.In(Rect).X - area.Min.X - knob / 2) / Math.Max(1, area.Size.X - knob), 0, 1);
    }
}
