namespace Game.Framework.Dialogs;

/// <summary>Tells the player something, or asks him: <c>AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_SignOut, AlertView.IfYes(LogOut))</c>.
/// Alerts do not wait for each other: a new one takes the place of the last. Only what he is told by <see cref="Explain"/> stays until he has read it, and
/// only <see cref="ShowNews">news</see> have the time to wait for him.</summary>
public sealed partial class AlertView : BaseView
{
    const string Ok = "ok", Yes = "yes", No = "no", News = "alert";

    /// <summary>Why the player stands where he stands, as far as he has not read it: the lines above whatever is said.</summary>
    readonly List<string> reasons = [];

    string message = "";
    Awaited? onConfirmOrCancel;

    [field: ThreadStatic] public static AlertView? instance { get; private set; }

    /// <summary>Whether the player is being told or asked something: keys are no orders for his tank then.</summary>
    public static bool IsShown => instance.Alive() is { Object.IsActive: true };

    public required Label alertText { get; init; }

    /// <summary>Says at a glance whether it tells or asks.</summary>
    public required Icon emblem { get; init; }

    /// <summary>Holds what a message has between its words and its key.</summary>
    public required UiObject more { get; init; }

    /// <summary>The key of a message that asks nothing.</summary>
    public required Button confirmButton { get; init; }

    public required VController confirmButtonController { get; init; }
    public required VController queryButtonsController { get; init; }

    /// <summary>The keys of a question.</summary>
    public required (Button Yes, Button No) queryButtons { get; init; }

    Modal Modal => field ??= Object.Get<Modal>();

    /// <summary>Tells the player why he stands where he stands: why he is out of a battle, or of a room. Until he has read it, nothing takes its place. Whatever is
    /// said before or after that is in the same window, and each line once.</summary>
    public static void Explain(params IEnumerable<string> lines)
    {
        Keep(lines);
        if (IsShown && instance!.viewState != ViewState.Closing)
            instance.Write();
        else
            ShowAlertView("", null);
    }

    /// <summary>What the player has been told by <see cref="Explain"/> is old by now, and in the way of something new: he need not read it any more.</summary>
    public static void TakeBack(string[] lines)
    {
        if (instance.Alive() is not { } view || view.reasons.RemoveAll(line => lines.Contains(line)) == 0)
            return;
        if (view.reasons.Count == 0 && view.message == "")
            view.CloseAlertText();
        else
            view.Write();
    }

    /// <summary>A message without keys. The player can still send it away.</summary>
    public static void ShowAlertView(string content) => Say(view => view.Show(content, Anchor.Centre, News, isPlain: false, null));

    /// <summary>A message with one key.</summary>
    /// <param name="buttonCallBack">Without one, that of an earlier message which is still unanswered stays.</param>
    /// <param name="alignment">Where the lines begin; the middle, unless given.</param>
    /// <param name="confirm">What the key says. It should tell what the callback does, if that is more than to close the message.</param>
    /// <param name="icon">Says at a glance what it is about.</param>
    /// <param name="isPlain">Whether there are words of players in it, who could hide some of them by signs that colour a text.</param>
    /// <param name="mayBeLeft">Whether nothing at all happens if he sends it away. Otherwise that is as if he had pressed the key.</param>
    /// <param name="more">What else is there for him, in rows between the words and the key.</param>
    public static void ShowAlertView(string content, Action<bool>? buttonCallBack, Anchor? alignment = null, [TextKey] string confirm = Ok, string icon = News, bool isPlain = false,
        bool mayBeLeft = false, IEnumerable<UiObject>? more = null) => Say(view =>
    {
        view.Show(content, alignment, icon, isPlain, buttonCallBack == null ? null : new(buttonCallBack, confirm, mayBeLeft));
        view.Modal.WantsAnswer = view.onConfirmOrCancel is { Key: not Ok, MayBeLeft: false }; // he may still be firing, and has not read where that would lead
        foreach (var row in more ?? [])
            view.more.Add(row);
        view.more.SetActive(view.more.Children.Count > 0);
        view.confirmButtonController.Play(true);
    });

    /// <summary>A question: yes is true, no is false.</summary>
    /// <param name="yes">What the key says, as the other.</param>
    /// <param name="isCostly">Whether a yes takes something from the player. Then Enter says no, until he has gone to the other key.</param>
    /// <param name="isPlain">Whether other players have written some of it: see <see cref="Label.IsPlain"/>.</param>
    /// <param name="mayBeLeft">Whether nothing at all happens if he sends the question away. Otherwise that is a no.</param>
    /// <param name="isReason">Whether it is asked because of where he stands, and tells why: see <see cref="Explain"/>.</param>
    /// <param name="wantsAnswer">Whether it comes in the middle of a battle: a click beside it is a shot then, and no answer.</param>
    public static void ShowQueryView(string content, Action<bool>? buttonCallBack, Anchor? alignment = null, [TextKey] string yes = Yes,
        [TextKey] string no = No, bool isCostly = false, bool isPlain = false, bool mayBeLeft = false, bool isReason = false, bool wantsAnswer = false)
    {
        if (isReason)
            Keep([content]);
        Say(view =>
        {
            (view.queryButtons.Yes.Key, view.queryButtons.No.Key) = (yes, no);
            view.Show(isReason ? "" : content, alignment, "question", isPlain, buttonCallBack == null ? null : new(buttonCallBack, Ok, mayBeLeft, IsForQuery: true));
            view.queryButtonsController.Play(true);
            (view.Modal.First, view.Modal.WantsAnswer) = (isCostly ? view.queryButtons.No.Rect : null, wantsAnswer);
        });
    }

    /// <summary>The answer to a question of which each key leads somewhere else, or the no nowhere.</summary>
    public static Action<bool> IfYes(Action yes, Action? no = null) => isSure => (isSure ? yes : no)?.Invoke();

    /// <summary>Gives the message that is shown its key.</summary>
    public static void ShowButton(Action<bool>? cb)
    {
        if (instance.Alive() is not { } view)
            return;
        view.confirmButtonController.Play(true);
        if (cb != null)
            view.Await(new(cb, Ok));
    }

    public static void HideView() => instance.Alive()?.CloseAlertText();

    public static void ShowAlertViewByLocalizeKey([TextKey] string key) => ShowAlertView(Localization.Get(key));

    public static void ShowAlertViewByLocalizeKey([TextKey] string key, Action<bool>? buttonCallBack, [TextKey] string confirm = Ok) =>
        ShowAlertView(Localization.Get(key), buttonCallBack, confirm: confirm);

    public static void ShowQueryViewByLocalizeKey([TextKey] string key, Action<bool>? buttonCallBack, bool isCostly = false) =>
        ShowQueryView(Localization.Get(key), buttonCallBack, isCostly: isCostly);

    public void OnConfirmButtonClick() => Answer(true);

    public void OnCancelButtonClick() => Answer(false);

    /// <summary>Sends it away by another way than its keys. Where only one answer can be given, that is it.</summary>
    public void Dismiss()
    {
        if (onConfirmOrCancel is { MayBeLeft: true })
            onConfirmOrCancel = null;
        Answer(confirmButtonController.Object.IsActive && !queryButtonsController.Object.IsActive);
    }

    /// <summary>What Enter answers, if there is a key to press.</summary>
    public void Submit()
    {
        if (confirmButtonController.Object.IsActive || queryButtonsController.Object.IsActive)
            OnConfirmButtonClick();
    }

    protected override void OnCreate()
    {
        instance = this;
        Scene.Loaded += CloseWithScene;
        base.OnCreate();
    }

    protected override void OnDestroy() => Scene.Loaded -= CloseWithScene;

    /// <summary>The rows of keys go with the view, however far their own tweens are.</summary>
    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (Object.IsActive) // open, or opened anew by somebody who has heard of its end
            return;
        confirmButtonController.PlayImmediately(false);
        queryButtonsController.PlayImmediately(false);
    }

    static void Keep(IEnumerable<string> lines)
    {
        if (instance.Alive() is { } view)
            view.reasons.AddRange(lines.Except(view.reasons));
    }

    static void Say(Action<AlertView> message)
    {
        if (instance.Alive() is { } view)
            message(view);
    }

    void Show(string content, Anchor? alignment, string icon, bool isPlain, Awaited? answer)
    {
        foreach (var row in more.Children.ToArray())
            row.Destroy();
        more.SetActive(false);
        (message, alertText.Align, alertText.IsPlain, emblem.Name) = (content, alignment ?? Anchor.Centre, isPlain, icon);
        Write();
        Await(answer ?? (onConfirmOrCancel is { IsForQuery: true } ? null : onConfirmOrCancel)); // nobody is asked an earlier question any more
        (Modal.First, Modal.WantsAnswer) = (null, false);
        PresentView(true);
    }

    /// <summary>One begins to read at the top, wherever the last text was left.</summary>
    void Write()
    {
        alertText.Text = string.Join("\n\n", new[] { string.Join('\n', reasons), message }.Where(static text => text.Length > 0));
        alertText.Object.FindAbove<ScrollView>()?.Part = default;
    }

    void Await(Awaited? answer) => (onConfirmOrCancel, confirmButton.Key) = (answer, answer?.Key ?? Ok);

    /// <summary>What is said while its own scene is built is for the player to read.</summary>
    void CloseWithScene(SceneLoad load)
    {
        if (Object.IsActive && !Object.IsIn(load.Scene!))
            CloseAlertText();
    }

    void CloseAlertText()
    {
        reasons.Clear();
        PresentView(false);
        confirmButtonController.Play(false);
        queryButtonsController.Play(false);
    }

    void Answer(bool isYes)
    {
        CloseAlertText();
        var answer = onConfirmOrCancel;
        onConfirmOrCancel = null;
        answer?.CallBack(isYes);
    }

    /// <summary>An answer that the player has yet to give.</summary>
    /// <param name="Key">What the single key says that gives it.</param>
    /// <param name="MayBeLeft">Whether it is none if he sends the message away by another way than its keys.</param>
    sealed record Awaited(Action<bool> CallBack, string Key, bool MayBeLeft = false, bool IsForQuery = false);
}
