using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

/// <summary>Gives the tank on the stand another part.</summary>
[TabOf(typeof(GarageView), 4)]
public sealed class ComponentView() : ScreenView("components", "magnet")
{
    WardrobeController? controller;

    public override UiObject? MainKey => controller?.MainKey;

    public override UiObject[] Build() => [WardrobeController.Build(parts => controller = new ComponentController
    {
        Grid = parts.Grid, NameText = parts.Name, InfoText = parts.Info, PurchaseButton = parts.Purchase, CurrencyIcon = parts.Currency, PriceText = parts.Price,
        LevelText = parts.Level,
    })];
}
