using Game.Presentation.Views;

namespace Game.Garage.Shells;

/// <summary>All shells of the game, whatever tank is on the stand.</summary>
[TabOf(typeof(GarageView), 5)]
public sealed class ShowAllShellsView() : ShellView("all_shells", "list")
{
    protected override void OnPresent(bool present)
    {
        if (present)
            ShellShelf.Row.ShowAllShells();
    }
}
