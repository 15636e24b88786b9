using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

/// <summary>Paints the tank on the stand.</summary>
[TabOf(typeof(GarageView), 3)]
public sealed class PaintView() : ScreenView("garage_paints", "brush")
{
    WardrobeController? controller;

    public override UiObject? MainKey => controller?.MainKey;

    public override UiObject[] Build() => [WardrobeController.Build(parts => controller = new PaintController
    {
        Grid = parts.Grid, NameText = parts.Name, InfoText = parts.Info, PurchaseButton = parts.Purchase, CurrencyIcon = parts.Currency, PriceText = parts.Price,
        LevelText = parts.Level,
    })];
}
