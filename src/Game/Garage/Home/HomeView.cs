using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>What the player sees first at home: his tank on its stand, and all ways from there.</summary>
public sealed class HomeView : AdvanceView
{
    [field: ThreadStatic] public static event Action? onPresentHomeView;

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (!present)
            return;
        var stand = ShowSingleTankController.instance;
        stand?.ShowTank();
        stand?.CheckTankPaintID(); // he may come from choosing one
        onPresentHomeView.Tell();
    }
}
