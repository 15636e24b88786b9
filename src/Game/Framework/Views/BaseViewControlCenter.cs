namespace Game.Framework.Views;

/// <summary>Goes from view to view, and finds the way back.</summary>
public sealed class BaseViewControlCenter : VComponent
{
    readonly Stack<BaseView> viewsPool = [];
    BaseView? lastView;

    /// <summary>The view that stands now. The one that is written here opens at the start.</summary>
    public BaseView? currentView { get; set; }

    /// <summary>Where the player is when nothing else is going on: the first view, unless given.</summary>
    public BaseView? defaultView { get; set; }

    /// <param name="closeCurrent">Or else the new view opens above the current one.</param>
    public void ShowTargetView(BaseView view, bool closeCurrent, bool showImmediatly = false)
    {
        if (view == currentView)
            return;
        if (currentView != null)
        {
            if (closeCurrent)
                Present(currentView, false, showImmediatly);
            viewsPool.Push(currentView);
        }
        currentView = view;
        Present(view, true, showImmediatly);
    }

    /// <summary>Closes the current view and returns to the one before, unless the last one to go is still on its way out.</summary>
    public void Back(bool closeImmediatly)
    {
        if (currentView == null || lastView.Alive()?.viewState == ViewState.Closing)
            return;
        lastView = currentView;
        currentView = viewsPool.TryPop(out var before) ? before : null;
        Present(lastView, false, closeImmediatly);
        if (before != null)
            Present(before, true, closeImmediatly);
    }

    protected override void OnCreate() => defaultView ??= currentView;

    protected override void OnStart()
    {
        if (currentView == defaultView) // or else somebody has opened another one already
            currentView?.PresentView(true);
    }

    static void Present(BaseView view, bool present, bool isImmediate)
    {
        if (isImmediate)
            view.PresentViewImmediatly(present);
        else
            view.PresentView(present);
    }
}
