using System.Globalization;
using Game.Account;
using Game.Account.Channels;
using Game.Battle;
using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Garage.Days.Promotions;
using Game.Garage.Maps;
using Game.Garage.Rooms;
using Game.Net;
using Game.Presentation.Views;
using Game.Social.Notices;

namespace Game.Garage.Home;

// The news of the day, one after the other. A view that this version of the game does not have is left out.
public sealed partial class HomeSceneController
{
    /// <summary>Seconds between two looks at the cube card.</summary>
    const float interval = 60;

    /// <summary>Seconds of quiet after which news come that have waited for it. A player who has just logged in hears in them whether a battle waits for him.</summary>
    const float Pause = 0.5f;

    const string PromotionDate = "PromotionDate", DateFormat = "yyyy-MM-dd HH:mm:ss";

    readonly Queue<BaseView> waitQueue = [];
    BaseView? currentWaitView, awaitedView;
    bool checkAndShowed, hasBeenHome, isThrough;
    float timePass;

    /// <summary>The player has seen all news with which he was met, or there were none. Told once in each visit.</summary>
    [field: ThreadStatic] public static event Action? onWaitViewQueueFinished;

    public BaseView? noticeView { get; init; } = new NoticeView();
    public BaseView? dailyGiftView { get; init; }
    public BaseView? newPlayerGiftView { get; init; }
    public BaseView? cubeCardView { get; init; }

    public BaseView? aegisTankPromotionView { get; init; }
    public BaseView? puppetTankPromotionView { get; init; }
    public BaseView? cubeCardPromotionView { get; init; }
    public BaseView? noAdsPromotionView { get; init; }
    public BaseView? armadaTankPromotionView { get; init; }
    public BaseView? spaceTankPromotionView { get; init; }
    public BaseView? fireTankPromotionView { get; init; }
    public BaseView? gatherTankPromotionView { get; init; }
    public BaseView? t100TankPromotionView { get; init; }

    /// <summary>All that may pop up in this scene.</summary>
    public IEnumerable<BaseView> News => new[]
    {
        noticeView, dailyGiftView, newPlayerGiftView, cubeCardView, aegisTankPromotionView, puppetTankPromotionView, cubeCardPromotionView, noAdsPromotionView,
        armadaTankPromotionView, spaceTankPromotionView, fireTankPromotionView, gatherTankPromotionView, t100TankPromotionView,
    }.OfType<BaseView>();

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

    static DateTime Now => Time.Date.UtcDateTime;

    /// <summary>Whether anything may open by itself. Whoever is cut off from a battle first has to see the way back, or to read why there is none, who is with
    /// his friends stays there, and who has handed a map in sees it off.</summary>
    public bool IsQuiet => !NetMatchTeamModule.HasBattle && !TankBaseSceneController.IsExplaining && !AlertView.IsShown && canvas3D.currentView is not MatchTeamView
        && CMapHome_UIController.Singleton is not { IsSending: true };

    /// <summary>Whether the next news may open: only on the first screen, or Enter would take what lies over the key that the player means.</summary>
    bool IsFree => IsQuiet && (waitQueue.Count == 0 || canvas3D.currentView == canvas3D.defaultView);

    /// <summary>Finds out what there is to tell today, once in each visit.</summary>
    public void CheckAndShowView()
    {
        if (checkAndShowed || PlayerData.Singleton.playerData is not { } player)
            return;
        checkAndShowed = true;
        if (NetNoticeModule.NoticeChanged && noticeView != null)
        {
            NetNoticeModule.NoticeChanged = false;
            Enqueue(noticeView);
        }
        (BaseView? View, bool IsNew)[] today =
        [
            (dailyGiftView, !player.IsToday(player.sign_month_date)),
            (newPlayerGiftView, player.np_gift_num <= 6 && !player.IsToday(player.np_gift_date)),
            (cubeCardView, HasCardToPay(player)),
        ];
        foreach (var (view, isNew) in today)
            if (isNew && !HasAnswered(view))
                Enqueue(view);
        ShowWaitView();
    }

    /// <summary>Whether the player has no news in this visit.</summary>
    public bool IsLeftAlone { get; private set; }

    /// <summary>Leaves the player alone in this visit.</summary>
    public void SkipNews() => IsLeftAlone = checkAndShowed = true;

    /// <summary>The player has not left by himself: who comes back from there wants no offer yet.</summary>
    public void LeadAway() => hasBeenHome = false;

    /// <summary>Begins to show what waits, unless the player is reading something already.</summary>
    public void ShowWaitView()
    {
        if (currentWaitView == null)
            ShowNext();
    }

    protected override void OnUpdate()
    {
        if ((timePass += Time.Delta) <= interval)
            return;
        timePass = 0;
        CheckCubeCard();
    }

    static DateTime GetDate(string key) =>
        DateTime.TryParseExact(LocalDBCtrl.GetString(key), DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : default;

    static void SetDate(string key, DateTime date) => LocalDBCtrl.SetString(key, date.ToString(DateFormat, CultureInfo.InvariantCulture));

    /// <summary>Where the device keeps when a player has closed something that had opened by itself.</summary>
    static string AnswerTo(BaseView news) => $"Closed{news.Object.Name}{PlayerData.Singleton.GetInt(S.id)}";

    /// <summary>Who has closed something has answered for the day. The keys of the day still lead there.</summary>
    static bool HasAnswered(BaseView? news) => news != null && PlayerData.Singleton.playerData!.IsToday(GetDate(AnswerTo(news)));

    static bool HasCardToPay(PlayerDataClass player) => player.month_card_count > 0 && !player.IsToday(player.month_card_date);

    void Enqueue(BaseView? view)
    {
        if (view == null)
            return;
        (view as PopUpView)?.Prepare();
        waitQueue.Enqueue(view);
    }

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
        var offers = PromotionsFor(player);
        if (offers.Length == 0)
            yield break;
        var offer = offers[promotionLoop % offers.Length];
        while (offer is PromotionView { IsReady: false })
            yield return Wait.Seconds(0.5f);
        if (canvas3D.currentView != canvas3D.defaultView || canvas2D.currentView != canvas2D.defaultView || player.IsToday(lastPromotion))
            yield break; // he has gone on meanwhile
        promotionLoop++;
        lastPromotion = Now;
        Enqueue(offer);
        ShowWaitView();
    }

    BaseView[] PromotionsFor(PlayerDataClass player)
    {
        bool Lacks(TankType tank) => !PlayerData.Singleton.IfHasTank(tank);
        var hasAds = !ChannelDisableSetter.DisableAd && !player.remove_ad && !ChannelController.IsHardCoreChannel;
        (BaseView? View, bool IsWanted)[] all =
        [
            (aegisTankPromotionView, Lacks(TankType.AegisTank)),
            (puppetTankPromotionView, Lacks(TankType.PuppetTank)),
            (cubeCardPromotionView, player.month_card_count <= 0),
            (noAdsPromotionView, hasAds),
            (armadaTankPromotionView, Lacks(TankType.ArmadaTank)),
            (spaceTankPromotionView, Lacks(TankType.SpaceTank)),
            (fireTankPromotionView, Lacks(TankType.FireTank)),
            (gatherTankPromotionView, Lacks(TankType.GatherTank)),
            (t100TankPromotionView, Lacks(TankType.T100)),
        ];
        return [.. from entry in all where entry is { IsWanted: true, View: not null } select entry.View];
    }

    void OnMonthCardChanged(JsonValue value) => CheckCubeCard();

    /// <summary>A new day may begin, or the player may buy a card, while he is at home.</summary>
    void CheckCubeCard()
    {
        if (cubeCardView == null || PlayerData.Singleton.playerData is not { } player || !HasCardToPay(player)
            || HasAnswered(cubeCardView) || waitQueue.Contains(cubeCardView) || currentWaitView == cubeCardView)
            return;
        Enqueue(cubeCardView);
        ShowWaitView();
    }

    void ShowNext()
    {
        Await(null);
        if (!IsFree)
        {
            currentWaitView = null;
            Run(GoOnWhenQuiet());
        }
        else if (waitQueue.Count == 0)
        {
            currentWaitView = null;
            if (!isThrough)
                onWaitViewQueueFinished.Tell();
            isThrough = true;
        }
        else if (canvas2D.currentView is { } other && other != canvas2D.defaultView)
            Await(other);
        else
        {
            Await(currentWaitView = waitQueue.Dequeue());
            canvas2D.ShowTargetView(currentWaitView, closeCurrent: false);
        }
    }

    IEnumerator<Wait> GoOnWhenQuiet()
    {
        for (var since = Time.RealNow; Time.RealNow < since + Pause; since = IsFree ? since : Time.RealNow)
            yield return Wait.Frame;
        ShowWaitView();
    }

    /// <summary>Goes on when this view has closed.</summary>
    void Await(BaseView? view)
    {
        awaitedView?.onTweenFinished -= GoOnWhenClosed;
        awaitedView = view;
        awaitedView?.onTweenFinished += GoOnWhenClosed;
    }

    void GoOnWhenClosed(bool isOpen)
    {
        if (isOpen)
            return;
        if (currentWaitView is { } news && news == awaitedView && canvas3D.currentView is not MatchTeamView) // there a friend has called him away from it
            SetDate(AnswerTo(news), Now);
        ShowNext();
    }
}
