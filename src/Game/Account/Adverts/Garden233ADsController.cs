/*
 * Passes the wish for an advert on to the channel's controller, and OnAdPlayed carries the end of
 * it back to the listener waiting in ADController.
 */
using Game.Account.Channels;

namespace Game.Account.Adverts;

/// <summary>The adverts of the 233 platform, which plays them itself. It never says that one was broken off.</summary>
public sealed class Garden233ADsController : BaseADModule
{
    [field: ThreadStatic] public static Garden233ADsController? instance { get => field.Alive(); private set; }

    protected override bool EnableAdsCtrl => MarketChannel.CurrentChannel == MarketChannelType.Garden233;

    protected override void InitAD() { }

    public override bool IfAdReady(ADType adType) => true;

    public override bool ShowAD(ADType adType)
    {
        (ChannelController.instance.Alive() as Garden233ChannelController)?.U2J_PlayAD(rewardAd: adType == ADType.RewardedVedio);
        return true;
    }

    public void OnAdPlayed() => ADController.OnAdFnished(ADType.RewardedVedio, showed: true);

    protected override void OnCreate()
    {
        base.OnCreate();
        // Set even if the base has just switched this module off for another channel, so an
        // instance alone does not mean that adverts are served.
        instance = this;
    }
}
