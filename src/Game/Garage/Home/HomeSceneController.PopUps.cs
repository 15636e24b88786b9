using System.Globalization;
using Game.Battle;
using Game.Battle.Peers;
using Game.Data.Scenes;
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

    const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    readonly Queue<BaseView> waitQueue = [];
    BaseView? currentWaitView, awaitedView;
    bool checkAndShowed, isThrough;
    float timePass;

    /// <summary>The player has seen all news with which he was met, or there were none. Told once in each visit.</summary>
    [field: ThreadStatic] public static event Action? onWaitViewQueueFinished;

    public BaseView? noticeView { get; init; } = new NoticeView();
    public BaseView? dailyGiftView { get; init; }
    public BaseView? newPlayerGiftView { get; init; }
    public BaseView? cubeCardView { get; init; }

    /// <summary>All that may pop up in this scene.</summary>
    public IEnumerable<BaseView> News => new[] { noticeView, dailyGiftView, newPlayerGiftView, cubeCardView }.Concat(Promotions.Select(static offer => offer.View)).OfType<BaseView>();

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
        currentWaitView = null;
        if (!IsFree)
            Run(GoOnWhenQuiet());
        else if (waitQueue.Count == 0)
        {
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
        if (currentWaitView is { } news && canvas3D.currentView is not MatchTeamView) // there a friend has called him away from it
            SetDate(AnswerTo(news), Now);
        ShowNext();
    }
}
