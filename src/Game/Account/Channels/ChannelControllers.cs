/*
 * Builds one template for each MarketChannelType, holding that store's controller and an advert
 * controller.
 */
using Game.Account.Adverts;

namespace Game.Account.Channels;

/// <summary>A controller for each store.</summary>
[Resource("System/ChannelController")]
sealed class ChannelControllers : TemplateTable<MarketChannelType>
{
    /// <summary>
    /// These names must match what ChannelControllerCreator asks for: for Oppo,
    /// ChannelController_Oppo under System/ChannelController.
    /// </summary>
    protected override IReadOnlyDictionary<string, MarketChannelType> Rows =>
        Enum.GetValues<MarketChannelType>().ToDictionary(channel => $"ChannelController_{channel}");

    protected override SceneObject Build(string name, MarketChannelType row) => new(name) { Controller(row), new Garden233ADsController() };

    /// <summary>
    /// Channels without an arm, such as Google, get the desktop controller. It is no
    /// PhoneStoreController, so the casts in StoreLoginButton and StandInStore give null there and
    /// nothing is called.
    /// </summary>
    static ChannelController Controller(MarketChannelType channel) => channel switch
    {
        MarketChannelType.HuaWei => new HuaWeiChannelController(),
        MarketChannelType.Oppo => new OppoChannelController(),
        MarketChannelType.Vivo => new VivoChannelController(),
        MarketChannelType.XiaoMi => new XiaoMiChannelController(),
        MarketChannelType.Garden233 => new Garden233ChannelController(),
        MarketChannelType.Apple => new AppleChannelController(),
        _ => new DesktopChannelController(),
    };
}
