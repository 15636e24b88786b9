namespace Game.Framework.Dialogs;

/// <summary>Keeps the player with an open dialog: it has the keyboard, and all behind it rests. Escape and a click beside it dismiss it.
/// While it comes and goes, or the screen is dark, it hears of nothing: a hasty second click answers no question that nobody has read.</summary>
public sealed class Modal : UiComponent, IClickable, IFocusable
{
    UiObject? lastFocus;

    [field: ThreadStatic] static List<Modal> Open => field ??= [];

    /// <summary>Whether there is one before the player that wants his answer, wherever it lies: nothing opens by itself above it.</summary>
    public static bool IsAnswerWanted => Open.Exists(static modal => modal.WantsAnswer && modal.View.viewState != ViewState.Closing);

    required public Action Dismissed { get; init; }

    /// <summary>Whether a click beside it does nothing: it would be an answer to somebody else, or throw away what he has typed.</summary>
    public bool WantsAnswer { get; set; }

    /// <summary>What Enter does. Nothing in a dialog that opens by itself: the player may just be writing, and mean something else.</summary>
    public Action? Submitted { get; init; }

    /// <summary>Has the keyboard first, such as the field to write in. While the dialog is open, it gets it at once.</summary>
    public UiObject? First
    {
        get;
        set
        {
            field = value;
            if (IsActive && Focus.Current?.IsIn(Object) == true)
                Focus.Set(value ?? Rect);
        }
    }

    bool IFocusable.IsStop => false;
    bool IFocusable.TakesPress => true;
    bool IFocusable.IsTyping => true;

    BaseView View => field ??= Object.Get<BaseView>();
    UiGroup Group => field ??= Object.Get<UiGroup>();

    public void OnClick(PointerEvent pointer)
    {
        if (!WantsAnswer && pointer.Over == Rect && pointer.Pressed == Rect)
            Dismissed();
    }

    /// <summary>A press beside its keys brings the keyboard here, and Enter would then say yes to a question whose first key is the no.</summary>
    public void OnFocus()
    {
        if (First is not { } first)
            return;
        Focus.Set(first);
        first.Find<TextField>()?.GoToEnd(); // he has not written there to begin anew
    }

    public void OnSubmit()
    {
        if (Group.IsInteractive)
            Submitted?.Invoke();
    }

    public bool OnCancel()
    {
        if (Group.IsInteractive)
            Dismissed();
        return true;
    }

    protected override void OnEnable()
    {
        Open.Add(this);
        Rect.SiblingIndex = int.MaxValue;
        TakeFocus();
    }

    protected override void OnUpdate()
    {
        Group.IsInteractive = View.viewState == ViewState.Idle && !BlackImageController.IsDark;
        if (View.viewState == ViewState.Closing)
            GiveBack();
        else if (Focus.Current == null && Open[^1] == this)
            Focus.Set(First ?? Rect);
        else if (Open.TrueForAll(static modal => modal.View.viewState == ViewState.Idle) && Focus.IsCovered && Focus.IsOnTop(Rect))
            TakeFocus(); // a view has opened below this one
    }

    protected override void OnDisable()
    {
        GiveBack();
        Open.Remove(this);
    }

    void TakeFocus()
    {
        lastFocus = Focus.Current;
        Focus.Set(First ?? Rect);
    }

    void GiveBack()
    {
        if (Focus.Current?.IsIn(Object) == true)
            Focus.Set(lastFocus.Alive());
    }
}
