namespace Game.Framework.Views;

/// <summary>Shows one of several views in one place. <see cref="TabViewButton"/>s below it choose which.</summary>
public sealed class TabView : VComponent
{
    /// <summary>The one that is open. The one that is written here stands open from the start.</summary>
    public BaseView? currentView { get; set; }

    public void OnTabViewButtonClick(TabViewButton button)
    {
        if (button.targetView == currentView)
            return;
        currentView?.PresentView(false);
        currentView = button.targetView;
        currentView.PresentView(true);
    }

    protected override void OnStart() => currentView?.PresentViewImmediatly(true);
}
