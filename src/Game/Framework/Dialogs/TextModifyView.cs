namespace Game.Framework.Dialogs;

/// <summary>Lets the player write a line: <c>TextModifyView.ShowView(name, (isDone, text) => …, tips, placeholder)</c>.</summary>
public sealed class TextModifyView : BaseView
{
    Action<bool, string>? callBack;

    [field: ThreadStatic] public static TextModifyView? Instance { get; private set; }

    public required Label tipsContent { get; init; }

    /// <summary>What is hidden where there is nothing to say.</summary>
    public required UiObject tipsWindow { get; init; }

    public required TextField textInput { get; init; }

    /// <param name="content">What is written there already.</param>
    /// <param name="cb">Hears whether the player has confirmed, and his text; of one who has not, no text.</param>
    /// <param name="tipsInfo">What he should know before he writes.</param>
    /// <param name="placeHolderContent">What the empty line asks for.</param>
    public static void ShowView(string content, Action<bool, string>? cb, string tipsInfo, string placeHolderContent)
    {
        if (Instance.Alive() is not { } view)
            return;
        (view.textInput.Placeholder, view.textInput.Text, view.tipsContent.Text) = (placeHolderContent, content, tipsInfo);
        view.tipsWindow.SetActive(tipsInfo.Length > 0);
        view.callBack = cb;
        view.PresentView(true);
    }

    public void OnConfirmButtonClick() => Answer(true, textInput.Text);

    public void OnCancelButtonClick() => Answer(false, "");

    protected override void OnCreate()
    {
        Instance = this;
        Scene.Loaded += CloseWithScene;
        PointerEventListener.GetListener(textInput.Rect).onSubmit += _ => ConfirmByKey();
        base.OnCreate();
    }

    protected override void OnDestroy() => Scene.Loaded -= CloseWithScene;

    /// <summary>Enter ends the line and the dialog, but not while it chooses characters.</summary>
    void ConfirmByKey()
    {
        if (!textInput.IsFocused)
            OnConfirmButtonClick();
    }

    /// <summary>What is said while its own scene is built is for the player to read.</summary>
    void CloseWithScene(SceneLoad load)
    {
        if (Object.IsActive && !Object.IsIn(load.Scene!))
            PresentView(false);
    }

    void Answer(bool isConfirmed, string text)
    {
        PresentView(false);
        var answered = callBack;
        callBack = null;
        answered?.Invoke(isConfirmed, text);
    }
}
