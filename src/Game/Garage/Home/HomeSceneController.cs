using Game.Account;
using Game.Battle;
using Game.Data.Scenes;
using Game.Garage.Maps;
using Game.Garage.Play;
using Game.Garage.Rooms;
using Game.Net;
using Game.Presentation.Views;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>Leads the scene between battles: it opens what the player has come back for, and then shows him the news of the day.</summary>
public sealed partial class HomeSceneController : TankBaseSceneController
{
    [field: ThreadStatic] public static HomeSceneController? instance { get => field.Alive(); private set; }

    /// <summary>The main screens.</summary>
    public required BaseViewControlCenter canvas3D { get; init; }

    /// <summary>What pops up above them.</summary>
    public required BaseViewControlCenter canvas2D { get; init; }

    /// <summary>Chapters and their levels.</summary>
    public void GoToStartStandAloneGameView() => HomeScreens.Open<LevelScreen>();

    /// <summary>All kinds of battles.</summary>
    public void GoToSelectGameView() => HomeScreens.Open<SelectGameView>();

    /// <summary>Who the player is, and how he likes his game.</summary>
    public void GoToPlayerInfoView() => HomeScreens.Open<PlayerScreen>();

    /// <summary>One view back. False if the player is at home already.</summary>
    public bool TryGoBack()
    {
        var center = canvas2D.currentView != canvas2D.defaultView ? canvas2D : canvas3D;
        if (center.currentView == center.defaultView)
            return false;
        center.Back(closeImmediatly: false);
        return true;
    }

    public override bool OnEscape() => AvoidClickController.IsActivated || TryGoBack();

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        TimeSpeedController.Pause(false);
    }

    protected override void OnStart()
    {
        NetMatchTeamModule.TellWhyOut();
        var isBuilding = waitMode == HomeSceneWaitMode.Workshop; // his friends wait while he does
        var isInRoom = !isBuilding && MatchTeamView.instance?.BackToHomeSceneAndCheck() == true;
        BaseView?[] wanted = waitMode switch
        {
            _ when isInRoom => [],
            HomeSceneWaitMode.StandAloneLevelMode => [HomeScreens.Find<LevelScreen>()],
            HomeSceneWaitMode.SelectGameMode => [HomeScreens.Find<SelectGameView>()],
            HomeSceneWaitMode.Workshop => [HomeScreens.Find<SelectGameView>(), HomeScreens.Find<WorkshopView>()],
            _ => [],
        };
        waitMode = HomeSceneWaitMode.None;
        foreach (var view in wanted.OfType<BaseView>())
            canvas3D.ShowTargetView(view, closeCurrent: true, showImmediatly: true);
        BackToMatchTeamView.Offer(isBuilding && NetMatchTeamModule.roomSeats != null);
        if (!isInRoom)
            CheckAndShowView();
        PlayerData.AddListener(S.month_card_count, OnMonthCardChanged);
        HomeView.onPresentHomeView += OnHomePresented;
        CheckNewVersionAndShowAlert();
        Run(BringHome());
    }

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(S.month_card_count, OnMonthCardChanged);
        HomeView.onPresentHomeView -= OnHomePresented;
    }

    /// <summary>What he has won flies into his purse as soon as he can see that.</summary>
    static IEnumerator<Wait> BringHome()
    {
        while (BlackImageController.IsDark || !Screen.IsWhole)
            yield return Wait.Frame;
        if (Winnings.Take() is { Length: > 0 } won)
            Windfall.Fly(Screen.Size * new Vector2(0.5f, 0.4f), won);
    }

    static void CheckNewVersionAndShowAlert()
    {
        if (BaseAppController.CurrentIntVersion < NetPlayerLoginModule.TargetNewVersion)
            AlertView.ShowAlertView(Localization.Get("new_version_detected_tanker", NetPlayerLoginModule.TargetNewVersion), null);
    }
}
