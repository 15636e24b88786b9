namespace Game.Account.Channels;

/// <summary>Hides its object in the stores that want no other adverts beside their own.</summary>
public sealed class ChannelDisableSetter : VComponent
{
    public static bool DisableAd => MarketChannel.CurrentChannel is MarketChannelType.HuaWei or MarketChannelType.Oppo or MarketChannelType.Vivo;

    protected override void OnStart()
    {
        if (DisableAd)
            Object.SetActive(false);
    }
}
