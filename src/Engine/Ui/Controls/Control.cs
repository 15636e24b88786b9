namespace Engine.Ui.Controls;

/// <summary>What the player can work with: it knows whether a pointer is over it or on it, and whether it has the keyboard.</summary>
public abstract class Control : Graphic, IPressable, IHoverable, IFocusable
{
    int pointersOver, pointersOn;

    /// <summary>The player has clicked, switched or chosen something: for whoever plays a sound to it.</summary>
    [field: ThreadStatic] public static event Action<Control>? Used;

    /// <summary>Whether it can be used now. If not, it is grey with all below it, and hears of nothing.</summary>
    public bool IsUsable { get; set; } = true;

    public bool IsHovered => pointersOver > 0 && IsUsable;
    public bool IsPressed => pointersOn > 0 && IsUsable;
    public bool IsFocused => Focus.Current == Object;

    public virtual bool TakesFocus => IsUsable;
    public virtual bool TakesPress => false;
    public virtual bool IsTyping => false;

    public virtual void OnFocus() { }
    public virtual void OnFocused() { }
    public virtual void OnBlur() { }
    public virtual bool OnMove(Vector2 direction) => false;
    public virtual void OnSubmit() { }
    public virtual bool OnCancel() => false;

    public virtual void OnEnter(PointerEvent pointer) => pointersOver++;
    public virtual void OnExit(PointerEvent pointer) => pointersOver = Math.Max(0, pointersOver - 1);
    public virtual void OnPress(PointerEvent pointer) => pointersOn++;
    public virtual void OnRelease(PointerEvent pointer) => pointersOn = Math.Max(0, pointersOn - 1);

    protected override void OnDisable() => (pointersOver, pointersOn) = (0, 0);

    protected void ReportUse() => Used?.Invoke(this);

    /// <summary>The ring around what has the keyboard. Its light reaches inwards too: draw the control over it.</summary>
    protected void PaintFocus(Brush brush, Area area, float radius)
    {
        if (IsFocused)
            brush.Box(area.Grow(5), Looks.Focus, radius + 5);
    }
}
