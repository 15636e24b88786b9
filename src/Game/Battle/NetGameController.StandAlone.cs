using Game.Account;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Combat;
using Game.Garage.Home;
using Game.Net;

namespace Game.Battle;

// The player's way through a level.
public partial class NetGameController
{
    /// <summary>Seconds of real time between a death and the question whether he wants back.</summary>
    const float ReviveOffer = 1.2f;

    /// <summary>Seconds until he is.</summary>
    const float ReviveTime = 0.5f;

    /// <summary>Seconds of real time that the game server has to say what a victory brings. The player sees it later if it takes longer.</summary>
    const float Patience = 0.7f;

    /// <summary>Seconds of real time until he hears that the game server does not answer at all, and those between two requests.</summary>
    const float ServerPatience = 7, RequestPause = 1.5f;

    double askedAt = double.MinValue;

    bool reviving;

    /// <summary>How the player's tank comes back. Known when it dies, for later there may be nothing left of it.</summary>
    Action? revive;

    [field: ThreadStatic] public static event Action? onShowPauseView;

    public StandAloneState StandAloneGameState { get; private set; }

    /// <summary>What the views of the scene go by.</summary>
    public BaseViewControlCenter? ViewControlCenter => field.Alive() ?? (field = Scene.Active.FindBelow<BaseViewControlCenter>());

    /// <summary>The player's tank has died.</summary>
    public void TryReviveStandAlone()
    {
        if (!Network.RequireServer() || StandAloneGameState != StandAloneState.Playing || CurrentPlayMode is not BaseSAPlayMode mode)
            return;
        var condition = mode.RequestReviveCondition();
        if (condition == ReviveCondition.NotAllowed)
        {
            GameOverStandAlone(win: false, gotCube: false);
            return;
        }
        StandAloneGameState = StandAloneState.DelayingTryRevive;
        if (BaseCampObject.localCampObject is NetTankBody tank)
        {
            mode.GetRevivePosAndRotation(tank, out var place, out var turn);
            var type = mode.CheckTankType(tank.tankType);
            revive = () =>
            {
                tank.Object.Destroy();
                DelayAction(ReviveTime, () => DelayReviveTank(place, turn, type));
            };
        }
        DelayRealTimeAction(ReviveOffer, () =>
        {
            if (StandAloneGameState != StandAloneState.DelayingTryRevive || ReviveView.Instance is not { } view)
                return; // the level has ended meanwhile
            TimeSpeedController.Pause(true);
            view.CurrentReviveCondition = condition;
            Show(view);
        });
    }

    /// <summary>The player wants back.</summary>
    public void ReviveStandAlone()
    {
        if (reviving || StandAloneGameState != StandAloneState.DelayingTryRevive)
            return;
        reviving = revive != null;
        revive?.Invoke();
        revive = null;
        TimeSpeedController.Pause(false);
        Show(GameViewController.instance);
    }

    /// <summary>Puts a tank into a level.</summary>
    /// <param name="initAction">Sets it up before it lives.</param>
    public SceneObject CreateTank_StandAlone(Vector3 position, Quaternion rotation, TankType tType, SceneObject root, Action<SceneObject>? initAction = null)
    {
        var tank = NetTemplatesController.GetATank(tType);
        (tank.LocalPosition, tank.LocalRotation) = (root.PointToLocal(position), Quaternion.Inverse(root.Rotation) * rotation);
        initAction?.Invoke(tank);
        root.Add(tank);
        Network.Spawn(tank);
        return tank;
    }

    /// <summary>The level is over.</summary>
    public void GameOverStandAlone(bool win, bool gotCube)
    {
        if (!Network.RequireServer() || StandAloneGameState is StandAloneState.GameOverVictory or StandAloneState.GameOverDefeated)
            return;
        TimeSpeedController.Pause(true);
        StandAloneGameState = win ? StandAloneState.GameOverVictory : StandAloneState.GameOverDefeated;
        if (!win)
        {
            Show(EndGameViewController.instance);
            return;
        }
        var (chapter, level) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());
        var isShown = false;
        NetPlayerInfoModule.RequestFinisheLevel(chapter, level, gotCube ? '3' : '2', record =>
        {
            ShowVictory(record);
            if (!LocalDBCtrl.GetHasRate() && chapter is TankType.E2 or TankType.E3 or TankType.E4 or TankType.E8 && PlayerData.Singleton.GetTankLevels(chapter).Length == level + 1)
                BaseAppController.RateGame();
        });
        DelayRealTimeAction(Patience, () => ShowVictory(null)); // without an answer, the victory is worth seeing all the same

        void ShowVictory(FinishLevelCallBack? reward)
        {
            if (reward != null || !isShown)
                LevelResultViewController.instance?.InitByCallBack(reward ?? new());
            if (isShown)
                return;
            isShown = true;
            Show(LevelResultViewController.instance);
            Show(EndGameViewController.instance, closeCurrent: false);
            if (NextLevel is var (nextChapter, next))
                Object.Add(new NextScene { Path = Campaign.SceneOf(nextChapter, next) });
        }
    }

    /// <summary>The level that the player may go on to; null if there is none yet.</summary>
    public static (TankType Chapter, int Level)? NextLevel
    {
        get
        {
            var (chapter, next) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex() + 1);
            if (TankBaseSceneController.IsLastLevelOfStage() && NetPlayerInfoModule.IfNextStageUnlocked(chapter) && NetPlayerInfoModule.GetNextTankType(chapter, out var following))
                (chapter, next) = (following, 0);
            else if (next >= PlayerData.Singleton.GetTankLevels(chapter).Length)
                return null;
            return Template.Has($"Game_SA_{chapter}_{next}") ? (chapter, next) : null;
        }
    }

    /// <summary>Goes on, if the game server lets the player. He hears of it if it does not answer.</summary>
    public void StartNextStandAloneLevel()
    {
        if (NextLevel is not var (chapter, level))
        {
            DLogError.L(static () => "请求关卡不存在");
            return;
        }
        if (Time.RealNow < askedAt + RequestPause)
            return;
        askedAt = Time.RealNow;
        if (!VNetworkManager.Logined)
        {
            AlertView.ShowAlertViewByLocalizeKey("server_away", null);
            return;
        }
        NetPlayerInfoModule.Singleton?.RequestPlayLevel(chapter, level);
        DelayRealTimeAction(RequestPause, static () => IfUnanswered(static () => Toast.Show(Localization.Get("NRWV_Requesting"))));
        DelayRealTimeAction(ServerPatience, static () => IfUnanswered(static () => AlertView.ShowAlertViewByLocalizeKey("server_away", null)));

        static void IfUnanswered(Action tell)
        {
            if (!BlackImageController.IsDark && AlertView.instance.Alive() is not { Object.IsActive: true })
                tell();
        }
    }

    public void RestartStandAloneLevel() => TankBaseSceneController.GoToStandAloneScene(BaseSceneController.GetCurrentSceneName());

    /// <summary>Leaves for where the player has come from.</summary>
    public void QuitStandAlone()
    {
        HomeSceneController.waitMode = TankBaseSceneController.GetTankSceneType() switch
        {
            TankSceneType.GameStandAlone when !AppController.HasNotSeenHome => HomeSceneWaitMode.StandAloneLevelMode,
            TankSceneType.Training => HomeSceneWaitMode.SelectGameMode,
            _ => HomeSceneWaitMode.None,
        };
        if (AppController.FirstTimeLogin)
            AppController.FirstTimeLevelQuit = true;
        TankBaseSceneController.LeaveBattle();
    }

    public void PauseStandAlone()
    {
        if (StandAloneGameState != StandAloneState.Playing || PauseView.instance is not { } view)
            return;
        TimeSpeedController.Pause(true);
        Show(view);
        onShowPauseView.Tell();
    }

    public void ResumeStandAlone()
    {
        TimeSpeedController.Pause(false);
        Show(GameViewController.instance);
    }

    void DelayReviveTank(Vector3 position, Quaternion rotation, TankType tType)
    {
        var setter = PlayerTankSetter.instance;
        CreateTank_StandAlone(position, rotation, tType, setter?.Object ?? Scene.Active);
        setter?.Init();
        GameOverDetector.Instance?.Revive();
        ReviveRegion.currentRegion?.OnRevive();
        (StandAloneGameState, reviving) = (StandAloneState.Playing, false);
    }

    void Show(BaseView? view, bool closeCurrent = true)
    {
        if (view != null)
            ViewControlCenter?.ShowTargetView(view, closeCurrent);
    }
}
