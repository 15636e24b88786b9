namespace Game.Framework.Views;

/// <summary>
/// A screen, a dialog or a toast: its tweens open it, and close it on their way back. Write it as it looks when it is open, with
/// <see cref="VController.StartsHidden"/> if it is not the first to be seen.
/// </summary>
public class BaseView : VController
{
    /// <summary>Any view has been asked to open (true) or to close.</summary>
    [field: ThreadStatic] public static Action<BaseView, bool>? onViewPresentedCallBack { get; set; }

    /// <summary>These open and close with it.</summary>
    public List<BaseView> additionalViews { get; init; } = [];

    /// <summary>These close when it opens, and open when it closes.</summary>
    public List<BaseView> extraCloseViews { get; init; } = [];

    public ViewState viewState { get; private set; }

    /// <summary>Called once, the next time that it stands open.</summary>
    public Action? onPresentedCallBack { get; set; }

    /// <summary>Called once, the next time that it is closed.</summary>
    public Action? onCloseCallBack { get; set; }

    /// <summary>Opens it, or closes it. On its way it can be turned round at any time.</summary>
    public virtual void PresentView(bool present) => Request(present, static (view, forward) => view.Play(forward));

    /// <summary>Opens or closes it without a way there.</summary>
    public virtual void PresentViewImmediatly(bool present) => Request(present, static (view, forward) => view.PlayImmediately(forward));

    /// <param name="onPresentedCB">Takes the place of an earlier <see cref="onPresentedCallBack"/>, if given.</param>
    /// <param name="onCloseCB">Takes the place of an earlier <see cref="onCloseCallBack"/>, if given.</param>
    public void PresentView(bool present, Action? onPresentedCB, Action? onCloseCB = null)
    {
        onPresentedCallBack = onPresentedCB ?? onPresentedCallBack;
        onCloseCallBack = onCloseCB ?? onCloseCallBack;
        PresentView(present);
    }

    protected override void OnTweenFinished(bool forward)
    {
        viewState = ViewState.Idle;
        var callBack = forward ? onPresentedCallBack : onCloseCallBack;
        if (forward)
            onPresentedCallBack = null;
        else
            onCloseCallBack = null;
        base.OnTweenFinished(forward);
        callBack?.Invoke(); // it may open the view again, with callbacks for the next time
    }

    void Request(bool present, Action<BaseView, bool> play)
    {
        viewState = present ? ViewState.Presenting : ViewState.Closing;
        play(this, present);
        foreach (var view in additionalViews)
            if (view.Alive() != null)
                play(view, present);
        foreach (var view in extraCloseViews)
            if (view.Alive() != null)
                play(view, !present);
        onViewPresentedCallBack.Tell(this, present);
    }
}
