using Game.Presentation.Views;

namespace Game.Garage.Maps;

/// <summary>The maps that the player builds.</summary>
[TabOf(typeof(WorkshopView), 1)]
sealed class CMapHome_UIController() : ScreenView("workshop_build", "wrench")
{
    public override UiObject[] Build() => [];
}
