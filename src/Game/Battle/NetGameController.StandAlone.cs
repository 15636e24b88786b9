using Game.Account;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Combat;
using Game.Garage.Home;

namespace Game.Battle;

// The player's way through a level.
public partial class NetGameController
{
    /// <summary>Seconds of real time between a death and the question whether he wants back.</summary>
    const float ReviveOffer = 1.2f;

    /// <summary>Seconds until he is.</summary>
    const float ReviveTime = 0.5f;

    /// <summary>Seconds of real time that the game server has to say what the victory brings.</summary>
    const float Patience = 4;

    bool reviving;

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
        if (reviving)
            return;
        if (BaseCampObject.localCampObject is NetTankBody tank && CurrentPlayMode is BaseSAPlayMode mode)
        {
            reviving = true;
            mode.GetRevivePosAndRotation(tank, out var place, out var turn);
            var type = mode.CheckTankType(tank.tankType);
            DelayAction(ReviveTime, () => DelayReviveTank(place, turn, type));
            tank.Object.Destroy();
        }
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
        var isShown = false;
        void ShowResult(FinishLevelCallBack record)
        {
            if (isShown)
                return;
            isShown = true;
            LevelResultViewController.instance?.InitByCallBack(record);
            Show(LevelResultViewController.instance);
        }
        var (chapter, level) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());
        NetPlayerInfoModule.RequestFinisheLevel(chapter, level, gotCube ? '3' : '2', ShowResult);
        DelayRealTimeAction(Patience, () => ShowResult(new())); // without an answer, the victory is worth seeing all the same
    }

    /// <summary>The player has seen what he has won: where to now?</summary>
    public void ShowEnd() => Show(EndGameViewController.instance);

    public void StartNextStandAloneLevel()
    {
        var (chapter, next) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex() + 1);
        if (next < PlayerData.Singleton.GetTankLevels(chapter).Length)
            NetPlayerInfoModule.Singleton?.RequestPlayLevel(chapter, next);
        else if (NetPlayerInfoModule.IfNextStageUnlocked(chapter) && NetPlayerInfoModule.GetNextTankType(chapter, out var following))
            NetPlayerInfoModule.Singleton?.RequestPlayLevel(following, 0);
        else
            DLogError.L(static () => "请求关卡不存在");
    }

    public void RestartStandAloneLevel() => TankBaseSceneController.GoToStandAloneScene(BaseSceneController.GetCurrentSceneName());

    /// <summary>Leaves for where the player has come from.</summary>
    public void QuitStandAlone()
    {
        HomeSceneController.waitMode = TankBaseSceneController.GetTankSceneType() switch
        {
            TankSceneType.GameStandAlone => HomeSceneWaitMode.StandAloneLevelMode,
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

    void Show(BaseView? view)
    {
        if (view != null)
            ViewControlCenter?.ShowTargetView(view, closeCurrent: true);
    }
}
