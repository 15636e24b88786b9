namespace Game.Presentation.Views;

/// <summary>
/// A screen, or a tab of one, in a class of its own. Its <see cref="ScreenAttribute"/> says where it belongs: there it is found and built, a key leads to it,
/// and nobody else needs to name it.
/// </summary>
public abstract class ScreenView : AdvanceView
{
    readonly string title;

    /// <param name="title">What it is called, on its key and above it.</param>
    /// <param name="icon">On its key, if there is one.</param>
    protected ScreenView([TextKey] string title, string icon = "") => (this.title, Icon, StartsHidden) = (title, icon, true);

    public string Icon { get; }

    /// <summary>Whether there is anything to see yet. If not, it isn't built, and no key leads there.</summary>
    public virtual bool HasContent => true;

    /// <summary>Whether there is anything to do there now. A tab without that has no key for so long.</summary>
    public virtual bool IsNeeded => true;

    /// <summary>Its title, where it has room for one. It may say something else later.</summary>
    public Label Heading => field ??= new() { Key = title, Style = TextStyles.Title, Align = Anchor.Left, Shrinks = true };

    /// <summary>What Enter presses; null if nothing is more important than the rest, or if it would cost the player something.</summary>
    public virtual UiObject? MainKey => null;

    /// <summary>What the arrow keys go to first.</summary>
    public virtual UiObject? FirstKey => MainKey;

    /// <summary>What the left (-1) and the right arrow (1) do, if anything of their own.</summary>
    public virtual Action<int>? Turned => null;

    /// <summary>Where the camera goes on it, with whatever stands there.</summary>
    public virtual IEnumerable<SceneObject> Places => camTransform == null ? [] : [camTransform];

    /// <summary>What is seen on it. Asked for once.</summary>
    public abstract UiObject[] Build();

    /// <summary>A key that leads here. Whoever takes it says what a click does.</summary>
    public UiObject MakeKey(Vector2 size) => new(title, size: size) { new Button { Icon = Icon, Key = title } };

    /// <summary>Whether a small key at home leads here, if it has one.</summary>
    public virtual bool HasKey => true;

    /// <summary>Adds to its small key at home what that has besides its icon, such as a red dot for news.</summary>
    public virtual void Complete(UiObject key) { }

    /// <summary>Leads the player here, from any other screen. The way back is remembered.</summary>
    public void Open()
    {
        if (Object.Parent?.FindAbove<TabbedView>() is { } screen)
        {
            screen.Open();
            screen.Show(this);
        }
        else
            Object.FindAbove<BaseViewControlCenter>()?.ShowTargetView(this, closeCurrent: true);
    }
}
