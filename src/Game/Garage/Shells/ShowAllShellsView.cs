using Game.Presentation.Views;

namespace Game.Garage.Shells;

/// <summary>All shells of the game, whatever tank is on the stand.</summary>
[TabOf(typeof(GarageView), 5)]
public sealed class ShowAllShellsView() : ShellView("all_shells", "list")
{
    /// <summary>Here one only looks: the tank keeps what it fires.</summary>
    protected override UiObject[] Head =>
        [new("where to choose", size: new(ShellPanel.Row, 20)) { new Label { Key = "shell_chosen_where", Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true } }];

    protected override void OnPresent(bool present)
    {
        if (present)
            ShellShelf.Row.ShowAllShells();
    }
}
