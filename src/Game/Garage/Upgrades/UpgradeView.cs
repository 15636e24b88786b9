using Game.Presentation.Views;
using Game.Showcase.Labels;

namespace Game.Garage.Upgrades;

/// <summary>Makes the tank on the stand better: step by step for diamonds, and level by level for its parts.</summary>
[TabOf(typeof(GarageView), 1)]
public sealed class UpgradeView() : ScreenView("garage_upgrades", "plus")
{
    const float Width = 396;

    TankPropertyCellsController? controller;

    public override UiObject? FirstKey => controller?.FirstKey;

    public override UiObject[] Build()
    {
        var panel = TankPropertyCellsController.Build(Anchor.TopRight, new(-16, -HomeScreens.Top - 8), Width, out controller);
        return [panel.SlidesIn(Width + 32), TankCard.Build().SlidesIn(-220)];
    }
}
