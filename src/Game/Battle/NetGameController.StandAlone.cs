using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Screens;
using Game.Combat;

namespace Game.Battle;

// The player's way through a level.
public partial class NetGameController
{
    /// <summary>Seconds of real time between a death and the question whether he wants back.</summary>
    const float ReviveOffer = 1.2f;

    /// <summary>Seconds until he is.</summary>
    const float ReviveTime = 0.5f;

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
