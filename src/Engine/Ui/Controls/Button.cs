namespace Engine.Ui.Controls;

/// <summary>A key that sinks under the finger, with an icon, a word or both. What else it shall show goes below its object, and sinks with it.
/// Its side hangs out below its rectangle.</summary>
public partial class Button : Control, IClickable, IPointerTarget
{
    Spring sink = new(900, 38);

    public Button() { }

    public Button(Tone? tone) => Tone = tone;

    /// <summary>Its colour; null for a place to press that others paint.</summary>
    public Tone? Tone { get; set; } = Tone.Slate;

    /// <summary>How far it stands out.</summary>
    public float Height { get => field > 0 ? field : Math.Clamp(Rect.Height * 0.08f, 3, 8); set; }

    public Action? Clicked { get; set; }

    /// <summary>All that is seen of it while it rests: its side below, and its upper edge too, from under which it sinks away.</summary>
    Area IPointerTarget.Reach(UiObject rect) =>
        Tone == null ? rect.Area : new(rect.Area.Min - new Vector2(0, Height + rect.Shift.Y), rect.Area.Max - new Vector2(0, rect.Shift.Y));

    public virtual void OnClick(PointerEvent pointer) => Click();

    public override void OnSubmit() => Click();

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        if (!IsUsable)
            return;
        ReportUse();
        Clicked?.Invoke();
    }

    protected override void OnUpdate()
    {
        sink.Follow(Tone != null && IsPressed ? 0.85f : 0, Time.RealDelta);
        var shift = new Vector2(0, -sink.Value * Height);
        if (Rect.Shift != shift)
            Rect.Shift = shift;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        sink.Jump(0);
        Rect.Shift = default;
    }
}
