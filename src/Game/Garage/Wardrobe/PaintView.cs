/*
 * Adds a garage tab whose wardrobe is run by a PaintController, made when the view is built.
 */
using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

/// <summary>Paints the tank on the stand.</summary>
[TabOf(typeof(GarageView), 3)]
public sealed class PaintView() : WardrobeView("garage_paints", "brush")
{
    private protected override WardrobeController Make(WardrobeController.Parts parts) => new PaintController { Panel = parts };
}
