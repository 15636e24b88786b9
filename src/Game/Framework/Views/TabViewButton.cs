namespace Game.Framework.Views;

/// <summary>Brings a view to the front of its <see cref="TabView"/>.</summary>
public sealed class TabViewButton : ViewButton
{
    public required BaseView targetView { get; init; }

    /// <summary>The nearest above, unless given.</summary>
    public TabView? tabView { get; set; }

    public override void OnClick() => (tabView ??= Object.FindAbove<TabView>())?.OnTabViewButtonClick(this);
}
