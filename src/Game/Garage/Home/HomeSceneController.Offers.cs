using Game.Account;
using Game.Account.Channels;
using Game.Garage.Days.Promotions;

namespace Game.Garage.Home;

// What the shop offers by itself: one thing a day, to who comes back to the first screen.
public sealed partial class HomeSceneController
{
    const string PromotionDate = "PromotionDate";

    bool hasBeenHome;

    public BaseView? aegisTankPromotionView { get; init; }
    public BaseView? puppetTankPromotionView { get; init; }
    public BaseView? cubeCardPromotionView { get; init; }
    public BaseView? noAdsPromotionView { get; init; }
    public BaseView? armadaTankPromotionView { get; init; }
    public BaseView? spaceTankPromotionView { get; init; }
    public BaseView? fireTankPromotionView { get; init; }
    public BaseView? gatherTankPromotionView { get; init; }
    public BaseView? t100TankPromotionView { get; init; }

    /// <summary>All of them in their order, and to whom they are of use.</summary>
    (BaseView? View, Func<PlayerDataClass, bool> IsFor)[] Promotions =>
    [
        (aegisTankPromotionView, Lacks(TankType.AegisTank)),
        (puppetTankPromotionView, Lacks(TankType.PuppetTank)),
        (cubeCardPromotionView, static player => player.month_card_count <= 0),
        (noAdsPromotionView, static player => !ChannelDisableSetter.DisableAd && !player.remove_ad && !ChannelController.IsHardCoreChannel),
        (armadaTankPromotionView, Lacks(TankType.ArmadaTank)),
        (spaceTankPromotionView, Lacks(TankType.SpaceTank)),
        (fireTankPromotionView, Lacks(TankType.FireTank)),
        (gatherTankPromotionView, Lacks(TankType.GatherTank)),
        (t100TankPromotionView, Lacks(TankType.T100)),
    ];

    static Func<PlayerDataClass, bool> Lacks(TankType tank) => _ => !PlayerData.Singleton.IfHasTank(tank);

    /// <summary>Counts the promotions that were shown on this device, so that each has its turn.</summary>
    static int promotionLoop { get => LocalDBCtrl.GetInt("promotionLoop"); set => LocalDBCtrl.SetInt("promotionLoop", value); }

    /// <summary>When this device showed the last one.</summary>
    static DateTime lastPromotion { get => GetDate(PromotionDate); set => SetDate(PromotionDate, value); }

    /// <summary>How many times a promotion came or went on this device.</summary>
    public static int ShowPromotionViewTotalTimes
    {
        get => LocalDBCtrl.GetInt(nameof(ShowPromotionViewTotalTimes));
        set => LocalDBCtrl.SetInt(nameof(ShowPromotionViewTotalTimes), value);
    }

    /// <summary>The player has not left by himself: who comes back from there wants no offer yet.</summary>
    public void LeadAway() => hasBeenHome = false;

    /// <summary>Who comes from a battle, or has just begun, wants something else. Who comes back to the first screen from another has time for an offer, once a day from his
    /// second on.</summary>
    void OnHomePresented()
    {
        CheckAndShowView();
        if (hasBeenHome && !IsLeftAlone && currentWaitView == null && PlayerData.Singleton.playerData is { reg_days: > 0 } player && !LocalDBCtrl.GetBool("DontShowPromotion")
            && TableReader.DefaultConfig.open_self_ad && !player.IsToday(lastPromotion))
            Run(Promote(player));
        hasBeenHome = true;
    }

    /// <summary>Waits for the picture: without it, an offer is an empty frame.</summary>
    IEnumerator<Wait> Promote(PlayerDataClass player)
    {
        BaseView[] offers = [.. from offer in Promotions where offer.View != null && offer.IsFor(player) select offer.View];
        if (offers.Length == 0)
            yield break;
        var next = offers[promotionLoop % offers.Length];
        while (next is PromotionView { IsReady: false })
            yield return Wait.Seconds(0.5f);
        if (canvas3D.currentView != canvas3D.defaultView || canvas2D.currentView != canvas2D.defaultView || player.IsToday(lastPromotion))
            yield break; // he has gone on meanwhile
        promotionLoop++;
        lastPromotion = Now;
        Enqueue(next);
        ShowWaitView();
    }
}
