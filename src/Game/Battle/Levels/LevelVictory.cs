using Game.Account;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Battle.Levels;

/// <summary>What a level that the player has won brings him, and the way on to the next. It lies beside the <see cref="NetGameController"/>.</summary>
public sealed class LevelVictory : VComponent
{
    /// <summary>Seconds of real time that the game server has to say what a victory brings. The player sees it later if it takes longer.</summary>
    const float Patience = 0.7f;

    /// <summary>Seconds of real time until he hears that the game server does not answer at all, and those between two requests.</summary>
    const float ServerPatience = 7, RequestPause = 1.5f;

    /// <summary>Seconds of real time that the player looks at what he has won.</summary>
    const float FeastTime = 4.5f;

    double askedAt = double.MinValue, wonAt = double.MaxValue;
    bool isShown;

    /// <summary>Whether the player has won the level, and seen what that has brought.</summary>
    public bool IsEnjoyed => Time.RealNow > wonAt + FeastTime;

    /// <summary>The level that the player may go on to; null if there is none yet.</summary>
    public static (TankType Chapter, int Level)? Next
    {
        get
        {
            var (chapter, next) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex() + 1);
            if (TankBaseSceneController.IsLastLevelOfStage() && NetPlayerInfoModule.IfNextStageUnlocked(chapter)
                && NetPlayerInfoModule.GetNextTankType(chapter, out var following))
                (chapter, next) = (following, 0);
            else if (next >= PlayerData.Singleton.GetTankLevels(chapter).Length)
                return null;
            return Campaign.IsBuilt(chapter, next) ? (chapter, next) : null;
        }
    }

    /// <summary>Whether the player has won this level on another day.</summary>
    public static bool WasWonBefore => Campaign.StateOf(TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex()) >= LevelSign.Won;

    /// <summary>Tells the game server, and shows what it gives.</summary>
    public void Begin(bool gotCube)
    {
        wonAt = Time.RealNow;
        var (chapter, level) = (TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());
        NetPlayerInfoModule.RequestFinisheLevel(chapter, level, gotCube ? LevelSign.WonWithCube : LevelSign.Won, record =>
        {
            Show(record);
            if (!LocalDBCtrl.GetHasRate() && chapter is TankType.E2 or TankType.E3 or TankType.E4 or TankType.E8
                && PlayerData.Singleton.GetTankLevels(chapter).Length == level + 1)
                BaseAppController.RateGame();
        });
        AfterReal(Patience, () => Show(null)); // without an answer, the victory is worth seeing all the same
    }

    /// <summary>Goes on, if the game server lets the player. He hears of it if it does not answer.</summary>
    public void GoOn()
    {
        if (Next is not var (chapter, level))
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
        TankBaseSceneController.GoToLevel(chapter, level);
        AfterReal(RequestPause, static () => IfUnanswered(static () => Toast.Show(Localization.Get("NRWV_Requesting"))));
        AfterReal(ServerPatience, static () => IfUnanswered(static () => AlertView.ShowAlertViewByLocalizeKey("server_away", null)));

        static void IfUnanswered(Action tell)
        {
            if (NetPlayerInfoModule.Singleton is { IsAsking: true } && !AlertView.IsShown)
                tell();
        }
    }

    /// <param name="reward">Null as long as the game server has not answered.</param>
    void Show(FinishLevelCallBack? reward)
    {
        if (reward is { unlockTank: true })
            EndGameViewController.instance?.BringsTank = true;
        if (isShown)
        {
            if (reward != null) // the server has answered after all
                LevelResultViewController.instance?.ShowSpoils(reward);
            return;
        }
        isShown = true;
        LevelResultViewController.instance?.InitByCallBack(reward ?? new());
        var game = Object.Get<NetGameController>();
        game.Show(LevelResultViewController.instance);
        game.Show(EndGameViewController.instance, closeCurrent: false);
        if (Next is var (chapter, level))
            Object.Add(new NextScene { Path = Campaign.SceneOf(chapter, level) });
    }
}
