using Game.Presentation.Views;

namespace Game.Garage.Shells;

/// <summary>A tab of the garage with shells on the shelf, and a panel about the one in the middle.</summary>
public abstract class ShellView([TextKey] string title, string icon) : ScreenView(title, icon)
{
    /// <summary>The middle of the shelf on the screen, from its own.</summary>
    static readonly Vector2 Shelf = new(-112, -242);

    ShellFragCountText? fragments;

    public override UiObject? FirstKey => fragments?.FirstKey;

    public override Action<int>? Turned => static side => ShellShelf.Row.Step(side);

    public override UiObject[] Build() => [ShellTray.Build(Shelf), ShellPanel.Build(Head, out fragments)];

    /// <summary>What stands above the rest of the panel.</summary>
    protected virtual UiObject[] Head => [];

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        Take(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        base.PresentViewImmediatly(present);
        Take(present);
    }

    /// <summary>Puts shells on the shelf, or takes note of what the player has chosen.</summary>
    protected abstract void OnPresent(bool present);

    void Take(bool present)
    {
        ShellShelf.Show(present);
        OnPresent(present);
    }
}
