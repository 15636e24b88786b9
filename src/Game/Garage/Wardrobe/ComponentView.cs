using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

/// <summary>Gives the tank on the stand another part.</summary>
[TabOf(typeof(GarageView), 4)]
public sealed class ComponentView() : WardrobeView("components", "magnet")
{
    private protected override WardrobeController Make(WardrobeController.Parts parts) => new ComponentController { Panel = parts };
}
