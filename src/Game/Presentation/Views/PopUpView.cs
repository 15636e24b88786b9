namespace Game.Presentation.Views;

/// <summary>
/// A window that pops up above the screens at home, with a title and a way out: news, presents, offers. <c>PopUpView.Open&lt;CalendarView&gt;()</c> shows it.
/// </summary>
public abstract class PopUpView : AdvanceView
{
    readonly string title;

    protected PopUpView([TextKey] string title) => (this.title, StartsHidden) = (title, true);

    /// <summary>Leads back to what was open before.</summary>
    public BackButton backButton { get; } = new();

    /// <summary>Units. The narrowest screen is 960 wide, all are 720 high.</summary>
    public abstract Vector2 Size { get; }

    /// <summary>What Enter presses; null if there is nothing to press now.</summary>
    public virtual UiObject? MainKey => null;

    /// <summary>It will soon open by itself, after other news: then all of it should be there.</summary>
    public virtual void Prepare() { }

    /// <summary>Leads the player there, if he is at home.</summary>
    public static void Open<T>() where T : PopUpView
    {
        if (Scene.Active.FindBelow<T>(inactive: true) is { } view)
            view.Object.FindAbove<BaseViewControlCenter>()?.ShowTargetView(view, closeCurrent: false);
    }

    /// <summary>The window with all that is in it.</summary>
    public UiObject Frame()
    {
        var banner = DialogFrame.Banner(out var name);
        name.Key = title;
        var frame = HomeScreens.Frame(GetType().Name, this,
            new UiObject("window", size: Size)
            {
                new VScale { from = new(0.8f), duration = 0.26f, animationCurve = Ease.Spring },
                new Panel(Looks.Dialog, 26),
                Build(),
                banner,
                new("close", Anchor.TopRight, at: new(14, 14), size: new(46, 44)) { new Button(Tone.Red) { Icon = "close" }, backButton },
            });
        frame.Add(new Box(Looks.Sheet));
        frame.Add(new Modal { Dismissed = backButton.OnClick, Submitted = () => MainKey?.Get<Button>().Click() });
        return frame;
    }

    /// <summary>What is seen in it. Asked for once.</summary>
    protected abstract UiObject[] Build();
}
