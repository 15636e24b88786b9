namespace Game.Presentation.Views;

/// <summary>A screen with tabs, which are marked as <see cref="TabOfAttribute">its own</see>. It has nothing but them, and their keys on the left.</summary>
public abstract class TabbedView : ScreenView
{
    static readonly Vector2 KeySize = new(196, 64);

    readonly (ScreenView View, UiObject Key)[] tabs;

    protected TabbedView([TextKey] string title, string icon) : base(title, icon)
    {
        tabs = [.. from tab in ScreenAttribute.Find<TabOfAttribute>() where tab.Mark.Screen == GetType() select (tab.Screen, tab.Screen.MakeKey(KeySize))];
        Current = tabs.FirstOrDefault().View;
        foreach (var (view, key) in tabs)
            key.Get<Button>().Clicked = () => Show(view);
        ShowKeys();
    }

    public sealed override bool HasContent => tabs.Length > 0;

    public sealed override UiObject? MainKey => Current?.MainKey;

    public sealed override UiObject? FirstKey => Current?.FirstKey;

    public sealed override IEnumerable<SceneObject> Places => base.Places.Concat(tabs.SelectMany(static tab => tab.View.Places));

    /// <summary>The tab that is open whenever the screen is.</summary>
    public ScreenView? Current { get; private set; }

    public override UiObject[] Build() =>
    [
        .. from tab in tabs select HomeScreens.Frame(tab.Key.Name, tab.View, tab.View.Build()),
        new("keys", Anchor.TopLeft, at: new(16, -HomeScreens.Top - 8), size: new(KeySize.X, 0)) { new Column { Hugs = true, Gap = 14 }, tabs.Select(tab => tab.Key) },
    ];

    /// <summary>Opens one of its tabs in place of the current one.</summary>
    public void Show(ScreenView tab)
    {
        if (tab == Current)
            return;
        if (Current?.camTransform != null && tab.camTransform == null)
            base.PresentView(true); // the camera comes back from a place that only that tab has
        Current?.PresentView(false);
        Current = tab;
        Current.PresentView(true);
        ShowKeys();
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        Current?.PresentView(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        base.PresentViewImmediatly(present);
        Current?.PresentViewImmediatly(present);
    }

    /// <summary>Finds out anew which tabs are needed.</summary>
    protected void Renew()
    {
        if (Current is { IsNeeded: false })
            Show(tabs.First(static tab => tab.View.IsNeeded).View);
        ShowKeys();
    }

    void ShowKeys()
    {
        foreach (var (view, key) in tabs)
        {
            key.Get<Button>().Tone = view == Current ? Tone.Blue : Tone.Slate;
            key.SetActive(view.IsNeeded);
        }
    }
}
