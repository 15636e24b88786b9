namespace Game.Framework.Views;

/// <summary>Opens a view.</summary>
public class GoToViewButton : ViewButton
{
    /// <summary>Somebody has gone to another view by a button.</summary>
    [field: ThreadStatic] public static event Action? onGoToViewButtonClick;

    public BaseView? targetView { get; set; }

    /// <summary>Who remembers the way back. Without one, the view that the button lies in closes.</summary>
    public BaseViewControlCenter? viewControlCenter { get; set; }

    public bool closeCurrentView { get; init; } = true;

    /// <summary>Whether both views change without a way there. Only with a <see cref="viewControlCenter"/>.</summary>
    public bool closeImmediatly { get; init; }

    public virtual void GoToView()
    {
        if (viewControlCenter != null)
        {
            if (targetView != null)
                viewControlCenter.ShowTargetView(targetView, closeCurrentView, closeImmediatly);
            return;
        }
        targetView?.PresentView(true);
        if (closeCurrentView)
            Object.FindAbove<BaseView>()?.PresentView(false);
    }

    public override void OnClick()
    {
        GoToView();
        onGoToViewButtonClick.Tell();
    }
}
