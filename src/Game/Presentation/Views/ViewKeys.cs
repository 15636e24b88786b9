using Game.Data.Scenes;

namespace Game.Presentation.Views;

/// <summary>
/// Lets a view be used without the mouse as long as nothing has the keyboard: Enter does the main thing, and the arrows go to it first, or do
/// something of their own. Escape leads back, whatever has the keyboard. It lies beside the view.
/// </summary>
public sealed class ViewKeys : VComponent, IFocusable
{
    bool wasFree;

    /// <summary>The key that calls for a click, if there is one now.</summary>
    public required Func<UiObject?> Main { get; init; }

    /// <summary>What the arrows go to, if anything.</summary>
    public required Func<UiObject?> First { get; init; }

    /// <summary>What the left and the right arrow do: -1 is left.</summary>
    public Action<int>? Turned { get; init; }

    bool IFocusable.TakesFocus => false;
    bool IFocusable.IsStop => false;

    BaseView View => field ??= Object.Get<BaseView>();

    public bool OnCancel() => BaseSceneController.currentSceneController is TankBaseSceneController scene && scene.OnEscape();

    protected override void OnUpdate()
    {
        var isFree = Focus.Current == null && !BlackImageController.IsDark && Object.FindAbove<BaseViewControlCenter>()?.currentView == View;
        if (isFree && wasFree) // the key that has closed a dialog is not for us
            Answer();
        wasFree = isFree;
    }

    void Answer()
    {
        var side = (GameKeys.WasPressed(Key.Right) ? 1 : 0) - (GameKeys.WasPressed(Key.Left) ? 1 : 0);
        if (GameKeys.WasPressed(Key.Enter))
            Main()?.Get<Button>().Click();
        else if (side != 0 && Turned != null)
            Turned(side);
        else if (side != 0 || GameKeys.WasPressed(Key.Up) || GameKeys.WasPressed(Key.Down))
            Focus.Set(First());
    }
}
