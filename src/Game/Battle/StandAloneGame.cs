using Game.Account;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle;

/// <summary>
/// The battle of a player who is alone: it stops when he likes, offers him to come back, ends, and lets him go. It lies beside the
/// <see cref="NetGameController"/>, which has the ways in.
/// </summary>
public sealed class StandAloneGame : VComponent
{
    /// <summary>Seconds of real time between a death and the question whether he wants back.</summary>
    const float ReviveOffer = 1.2f;

    /// <summary>Seconds until he is.</summary>
    const float ReviveTime = 0.5f;

    /// <summary>Metres that he may come down from.</summary>
    const float Fall = 10;

    NetGameController game = null!;
    bool reviving;

    /// <summary>How the player's tank comes back. Known when it dies, for later there may be nothing left of it.</summary>
    Action? revive;

    public StandAloneState State { get; private set; }

    /// <summary>What the player finds open when he leaves. Who has never been at home sees that first.</summary>
    public static HomeSceneWaitMode WayOut => AppController.HasNotSeenHome ? HomeSceneWaitMode.None : SceneFacts.Here.LeadsTo();

    /// <summary>The player's tank has died. Who has taken the last enemy with him has nothing to come back for: he has won.</summary>
    public void OfferRevive()
    {
        if (!Network.RequireServer() || State != StandAloneState.Playing || game.CurrentPlayMode is not BaseSAPlayMode mode)
            return;
        var condition = mode.RequestReviveCondition();
        if (condition == ReviveCondition.NotAllowed)
        {
            End(win: false, gotCube: false);
            return;
        }
        State = StandAloneState.DelayingTryRevive;
        if (BaseCampObject.localCampObject is NetTankBody tank)
        {
            mode.GetRevivePosAndRotation(tank, out var place, out var turn);
            var type = mode.CheckTankType(tank.tankType);
            revive = () =>
            {
                tank.Object.Destroy();
                After(ReviveTime, () => Return(place, turn, type));
            };
        }
        AfterReal(ReviveOffer, () =>
        {
            if (State != StandAloneState.DelayingTryRevive || ReviveView.Instance is not { } view)
                return; // the level has ended meanwhile
            if (GameOverDetector.Instance is { IsWon: true } referee)
            {
                if (referee.Suspense > 0 || SceneFacts.Here.IsBuilt)
                    Revive(); // there is something to see yet, and he takes part in it
                else
                    End(win: true, CubeBonus.gotCubeBonus);
                return;
            }
            TimeSpeedController.Pause(true);
            view.CurrentReviveCondition = condition;
            game.Show(view);
        });
    }

    /// <summary>The player wants back.</summary>
    public void Revive()
    {
        if (reviving || State != StandAloneState.DelayingTryRevive)
            return;
        reviving = revive != null;
        revive?.Invoke();
        revive = null;
        Resume();
    }

    /// <summary>Stops the time. False if there is nothing to stop.</summary>
    public bool Pause()
    {
        if (State != StandAloneState.Playing || PauseView.instance is not { } view)
            return false;
        if (GameOverDetector.Instance is { HasEpilogue: true, IsWon: true })
        {
            if (LevelVictory.WasWonBefore)
                End(win: true, CubeBonus.gotCubeBonus);
            return true;
        }
        TimeSpeedController.Pause(true);
        game.Show(view);
        return true;
    }

    public void Resume()
    {
        TimeSpeedController.Pause(false);
        game.Show(GameViewController.instance);
    }

    /// <summary>The player has won or lost.</summary>
    /// <param name="gotCube">Whether he has found the hidden cube of the level.</param>
    public void End(bool win, bool gotCube)
    {
        if (!Network.RequireServer() || State is StandAloneState.GameOverVictory or StandAloneState.GameOverDefeated)
            return;
        TimeSpeedController.Pause(true);
        State = win ? StandAloneState.GameOverVictory : StandAloneState.GameOverDefeated;
        if (win)
            VTool_Tank.ForceGetComponent<LevelVictory>(Object).Begin(gotCube);
        else
        {
            game.Show(EndGameViewController.instance);
            (game.CurrentPlayMode as BaseSAPlayMode)?.OnEndedEarly(static () => { });
        }
    }

    public static void Restart() => TankBaseSceneController.GoToStandAloneScene(BaseSceneController.GetCurrentSceneName());

    /// <summary>Leaves for where the player has come from. Who tries out what he builds goes on building.</summary>
    public static void Quit()
    {
        var here = SceneFacts.Here;
        TankBaseSceneController.waitMode = WayOut;
        TankBaseSceneController.WaitChapter = here.LeadsTo() != HomeSceneWaitMode.StandAloneLevelMode ? null
            : NetGameController.instance?.StandAloneGameState == StandAloneState.GameOverVictory && LevelVictory.Next is var (next, _) ? next
            : TankBaseSceneController.GetStandAloneSceneTankType();
        if (AppController.FirstTimeLogin)
            AppController.FirstTimeLevelQuit = true;
        TankBaseSceneController.LeaveBattle(here.IsTrial ? SceneFacts.DesignScene : null);
    }

    protected override void OnCreate() => game = Object.Get<NetGameController>();

    void Return(Vector3 position, Quaternion rotation, TankType type)
    {
        var setter = PlayerTankSetter.instance;
        var floor = World.Ray(position + Vector3.UnitY, -Vector3.UnitY, out var ground, Layer.Default, Fall, triggers: false) ? ground.Point : position;
        position += ElbowRoom.At(floor, Vector3.Transform(Vector3.UnitZ, rotation)) - floor; // an enemy may stand there now
        game.CreateTank_StandAlone(position, rotation, type, setter?.Object ?? Scene.Active);
        setter?.Init();
        GameOverDetector.Instance?.Revive();
        ReviveRegion.currentRegion?.OnRevive();
        Clue.Repeat();
        (State, reviving) = (StandAloneState.Playing, false);
    }
}
