namespace Game.Battle.Screens;

/// <summary>
/// Lets a key of the keyboard press the button on its object, as long as nothing lies over that. Enter is for what has the keyboard, if anything has.
/// </summary>
sealed class Shortcut : UiComponent
{
    public required Key Key { get; init; }

    protected override void OnUpdate()
    {
        if (InputDevices.WasPressed(Key) && IsHeard && Focus.IsOnTop(Rect))
            Object.Get<Button>().Click();
    }

    bool IsHeard => (Key != Key.Enter || Focus.Current == null) && !BlackImageController.IsDark
        && Object.FindAbove<BaseView>() is not { viewState: not ViewState.Idle };
}
