namespace Game.Net.Waiting;

/// <summary>Lies over the whole screen, and can't be seen. While it is enabled, no pointer and no key gets past it.</summary>
public sealed class InputBlock : Box, IFocusable
{
    UiObject? lastFocus;

    public InputBlock() => (Color, IsSolid, IsEnabled) = (Color.Clear, true, false);

    bool IFocusable.TakesFocus => IsEnabled;
    bool IFocusable.IsTyping => true;
    bool IFocusable.OnCancel() => true;

    protected override void OnEnable()
    {
        lastFocus = Focus.Current;
        Focus.Set(Rect);
    }

    protected override void OnDisable()
    {
        if (Focus.Current == Rect)
            Focus.Set(lastFocus.Alive());
    }
}
