namespace Engine.Ui.Controls;

/// <summary>A window onto something larger, which the player moves by the wheel or by anything that lies in it.
/// Its content is the first object below it; anchor that along the top for a list, and to the left for a row.</summary>
public sealed class ScrollView : UiComponent, IDraggable, IScrollable
{
    const float Friction = 6, SoftEnd = 16, WheelSpeed = 700, Slowest = 5, SlowestStep = 160, Nothing = 0.001f;

    /// <summary>How much of the finger's way the content follows over its end.</summary>
    const float Give = 0.4f;

    Vector2 speed, last;
    bool isDragged;

    public UiObject Content { get => field ??= (UiObject)Object.Children[0]; set; }

    public bool IsVertical { get; set; } = true;
    public bool IsHorizontal { get; set; }

    /// <summary>Units: it comes to rest only after whole steps of this length, so that nothing is cut off at its beginning. 0 if it may stop anywhere.</summary>
    public float Step { get; set; }

    /// <summary>The content has moved. 0 is its beginning (left and top), 1 its end.</summary>
    public Action<Vector2>? Scrolled { get; set; }

    /// <summary>Where the content is: 0 is its beginning (left and top), 1 its end.</summary>
    public Vector2 Part
    {
        get => new(
            Hidden.X > 0 ? (Rect.Area.Min.X - ContentArea.Min.X) / Hidden.X : 0,
            Hidden.Y > 0 ? (ContentArea.Max.Y - Rect.Area.Max.Y) / Hidden.Y : 0);
        set
        {
            speed = default;
            Move((value - Part) * Vector2.Max(Hidden, default) * new Vector2(-1, 1));
        }
    }

    /// <summary>How much of the content does not fit.</summary>
    Vector2 Hidden => Content.Size - Rect.Size;

    Area ContentArea => Content.Area.Shift(new(Content.LocalPosition.X, Content.LocalPosition.Y));

    Vector2 Axes => new(IsHorizontal ? 1 : 0, IsVertical ? 1 : 0);

    /// <summary>The way to the nearest place where it may rest.</summary>
    Vector2 ToStep
    {
        get
        {
            var way = Axes * new Vector2(ContentArea.Min.X - Rect.Area.Min.X, ContentArea.Max.Y - Rect.Area.Max.Y);
            return new Vector2(MathF.Round(way.X / Step), MathF.Round(way.Y / Step)) * Step - way;
        }
    }

    /// <summary>How far the content was pulled over one of its ends.</summary>
    Vector2 Overshoot
    {
        get
        {
            var (window, content) = (Rect.Area, ContentArea);
            return Axes * new Vector2(
                content.Min.X > window.Min.X || Hidden.X <= 0 ? content.Min.X - window.Min.X : Math.Min(0, content.Max.X - window.Max.X),
                content.Max.Y < window.Max.Y || Hidden.Y <= 0 ? content.Max.Y - window.Max.Y : Math.Max(0, content.Min.Y - window.Min.Y));
        }
    }

    /// <summary>Moves it so that an object in it can be seen.</summary>
    public void Reveal(UiObject item)
    {
        var toWindow = item.ToWorld * (Matrix4x4.Invert(Object.ToWorld, out var toLocal) ? toLocal : Matrix4x4.Identity);
        var (window, area) = (Rect.Area, item.Area.Shift(new(toWindow.M41, toWindow.M42)));
        speed = default;
        Move(Axes * (Vector2.Max(window.Min - area.Min, default) + Vector2.Min(window.Max - area.Max, default)));
    }

    /// <summary>Once the direction of a drag is known, those across its own are for others.</summary>
    public bool TakesDrag(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Way);
        return way.X > way.Y ? IsHorizontal : IsVertical || way == default && IsHorizontal;
    }

    public bool TakesWheel(PointerEvent pointer) => IsVertical && Hidden.Y > 0 || IsHorizontal && Hidden.X > 0;

    public void OnDragReady(PointerEvent pointer) => speed = default;

    public void OnDragBegin(PointerEvent pointer) => isDragged = true;

    public void OnDrag(PointerEvent pointer)
    {
        var before = Overshoot;
        Move(pointer.DeltaIn(Rect) * Axes);
        if (Overshoot.LengthSquared() > before.LengthSquared())
            Move((before - Overshoot) * (1 - Give));
    }

    public void OnDragEnd(PointerEvent pointer) => isDragged = false;

    public void OnWheel(PointerEvent pointer) => speed += (IsVertical ? new Vector2(0, -1) : new Vector2(1, 0)) * pointer.Wheel * WheelSpeed;

    protected override void OnEnable() => Rect.IsMasked = true;

    protected override void OnDisable() => (Rect.IsMasked, isDragged, speed) = (false, false, default);

    protected override void OnUpdate()
    {
        var seconds = Math.Max(Time.RealDelta, 0.001f);
        if (isDragged)
        {
            speed = Vector2.Lerp(speed, (Content.At - last) / seconds, 0.5f); // it flies on as it was thrown
            last = Content.At;
            return;
        }
        if (speed != default)
        {
            Move(speed * seconds);
            speed *= MathF.Exp(-Friction * seconds);
            if (speed.Length() < (Step > 0 ? SlowestStep : Slowest))
                speed = default;
        }
        else if (Step > 0 && ToStep is var rest && rest.Length() > Nothing)
            Move(rest.Length() < 0.3f ? rest : rest * (1 - MathF.Exp(-SoftEnd * seconds)));
        if (Overshoot is var overshoot && overshoot.Length() > Nothing)
        {
            speed *= MathF.Exp(-SoftEnd * seconds);
            Move(overshoot.Length() < 0.3f ? -overshoot : -overshoot * (1 - MathF.Exp(-SoftEnd * seconds)));
        }
        last = Content.At;
    }

    void Move(Vector2 way)
    {
        if (way == default)
            return;
        Content.At += way;
        Scrolled?.Invoke(Part);
    }
}
