using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

/// <summary>A tab of the garage with things that the tank on the stand can have.</summary>
public abstract class WardrobeView([TextKey] string title, string icon) : ScreenView(title, icon)
{
    WardrobeController? controller;

    public sealed override UiObject? FirstKey => controller?.FirstKey;

    /// <summary>Not for a tank that can have nothing of the kind.</summary>
    public sealed override bool IsNeeded => controller?.HasAny != false;

    public sealed override UiObject[] Build() => [WardrobeController.Build(parts => controller = Make(parts))];

    /// <summary>What was only tried on stays in its tab. The player may go round the tank in it, but not on to another tab.</summary>
    public sealed override void PresentView(bool present)
    {
        base.PresentView(present);
        if (!present && HomeScreens.Find<GarageView>()?.viewState != ViewState.Closing)
            controller?.TakeOff();
    }

    private protected abstract WardrobeController Make(WardrobeController.Parts parts);
}
