namespace Game.Battle.Screens;

/// <summary>
/// Lets a key of the keyboard press the button on its object, as long as nothing lies over that. Enter is for what has the keyboard, if anything has.
/// </summary>
sealed class Shortcut : UiComponent
{
    public Key Key { get; init; }

    /// <summary>In the place of a key: the letter that does it together with Control, wherever that is printed.</summary>
    public char? Command { get; init; }

    protected override void OnUpdate()
    {
        if (WasPressed && IsHeard && Focus.IsOnTop(Rect))
            Object.Get<Button>().Click();
    }

    bool WasPressed => Command is { } letter ? InputDevices.IsHeld(Key.Control) && Keyboard.WasPressed(letter) : InputDevices.WasPressed(Key);

    bool IsHeard => (Key != Key.Enter || Focus.Current == null) && !BlackImageController.IsDark
        && Object.FindAbove<BaseView>() is not { viewState: not ViewState.Idle };
}
