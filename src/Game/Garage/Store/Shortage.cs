using Game.Net;

namespace Game.Garage.Store;

/// <summary>Who has too little to pay hears how much is missing, and where there is more.</summary>
static class Shortage
{
    public static void Tell(string? currency, long missing) => AlertView.ShowAlertView(currency switch
    {
        S.coin => Localization.Get("cannot_purchase_insufficient_coins", missing),
        S.cube => Localization.Get("cannot_purchase_insufficient_cubes", missing),
        S.diamond => Localization.Get("cannot_purchase_insufficient_diamonds", missing),
        _ => Localization.Get("cannot_purchase_insufficient_tokens", missing),
    }, null);
}
