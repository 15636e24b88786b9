using Game.Account.Buttons;
using Game.Net;

namespace Game.Account.Minors;

/// <summary>
/// Sees to it that minors play only when the law lets them. It asks at the login, and then watches the clock. Only stores that need it bring it.
/// </summary>
public sealed partial class AntiAddictionController : VComponent
{
    /// <summary>Seconds a day: of somebody whose age nobody knows, and of a minor, on working days and others.</summary>
    const float VISITOR_PLAYER_TIME = 3600, CHILD_PLAYER_TIME = 5400, CHILD_PLAYER_TIME_HOLIDAY = 10800;

    /// <summary>Between these hours minors may play.</summary>
    const int beforeLimit = 20, afterLimit = 21;

    const string START_SCENE_NAME = "0Start";

    TipState tipState;
    Action? enterGameCallBack;

    [field: ThreadStatic] public static AntiAddictionController? instance { get => field.Alive(); private set; }

    /// <summary>Whether minors may play longer today.</summary>
    [field: ThreadStatic] public static bool IsHoliday { get; private set; }

    [field: ThreadStatic] public static AntiAdiSceneState sceneState { get; private set; }
    [field: ThreadStatic] public static UserType userType { get; private set; }

    /// <summary>Seconds of today, as the game server has counted them.</summary>
    [field: ThreadStatic] public static float playedTime { get; private set; }

    public List<HolidayDate> holidays { get; init; } = [new(1, 1), new(5, 1), new(10, 1), new(10, 2), new(10, 3)];

    /// <summary>Seconds that are left today.</summary>
    public static float leftTime => Math.Max(0, (userType == UserType.Unknown ? VISITOR_PLAYER_TIME : IsHoliday ? CHILD_PLAYER_TIME_HOLIDAY : CHILD_PLAYER_TIME) - playedTime);

    static bool NeedAntiCheck => ChannelController.instance.Alive()?.NeedAntiCheck ?? true;

    static DateTime Now => Time.Date.DateTime;

    /// <summary>In seconds. Who comes in on a new day still brings the count of his last one.</summary>
    static int PlayedToday => PlayerData.Singleton.playerData is { } player && player.IsToday(player.daily_refresh_date)
        ? player.antiadi_today_game_time : 0;

    static bool IsMinor => userType is UserType.Child or UserType.Teen or UserType.Young;

    /// <summary>Whether it is an hour in which no minor may play.</summary>
    public static bool InTimeRangeLimit() => Now.Hour is >= afterLimit or < beforeLimit;

    public bool IfTodayCanPlay() =>
        Now.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday || holidays.Contains(new(Now.Month, Now.Day));

    /// <summary>A step of the login: it goes on when the player may play.</summary>
    public void AfterLogin(Action continuation)
    {
        if (BaseSceneController.GetCurrentSceneName() != START_SCENE_NAME)
        {
            continuation(); // he was in already, and his line had broken
            return;
        }
        enterGameCallBack = continuation;
        ReadPlayer();
        if (userType == UserType.Adult)
            continuation();
        else if (userType == UserType.Unknown)
            verifyView.PresentView(true);
        else if (IsMinor)
            GoOnOrStop(InTimeRangeLimit() || leftTime <= 0);
    }

    public void EnterGame()
    {
        sceneState = AntiAdiSceneState.EnterGame;
        var enter = enterGameCallBack;
        enterGameCallBack = null;
        enter?.Invoke();
    }

    /// <summary>All but the one that says that there is no more time.</summary>
    public void CloseOpenedViews()
    {
        healthyTipView.onCloseCallBack = null; // it would let him in
        foreach (var view in new[] { remainingTimeView, healthyTipView, chooseVerifyView, verifyView, alertVerifyFailedView })
            view.PresentView(false);
    }

    /// <summary>Another player may log in here.</summary>
    public void OnArriveTimeView_SwitchAccountButtonClick()
    {
        arriveTimeLimitView.PresentView(false);
        (sceneState, tipState) = (AntiAdiSceneState.LoginScene, TipState.notTipYet);
        LogOutOrRegisterButton.LogOut();
    }

    public static void OnArriveTimeView_QuitGameButtonClick() => BaseAppController.Quit();

    protected override void OnCreate()
    {
        instance = this;
        IsHoliday = IfTodayCanPlay();
        if (!NeedAntiCheck)
            return;
        BaseAppController.AddAdditionalLoginProcessing(AfterLogin);
        VNetworkManager.onDisconnected += CloseOpenedViews;
    }

    protected override void OnDestroy() => VNetworkManager.onDisconnected -= CloseOpenedViews;

    protected override void OnUpdate()
    {
        if (sceneState != AntiAdiSceneState.EnterGame || userType > UserType.Young || tipState == TipState.hadTipArriveTimeLimit || !InTimeRangeLimit())
            return;
        CloseOpenedViews();
        tipState = TipState.hadTipArriveTimeLimit;
        arriveTimeLimitView.PresentView(true);
    }

    static void ReadPlayer() => (userType, playedTime) = ((UserType)PlayerData.Singleton.GetInt(S.antiadi_level), PlayedToday);

    void GoOnOrStop(bool stops)
    {
        if (stops)
            arriveTimeLimitView.PresentView(true);
        else
            healthyTipView.PresentView(true, null, EnterGame);
    }
}
