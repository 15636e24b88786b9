using Game.Account;
using Game.Battle.Levels;

namespace Game.Battle.Screens;

/// <summary>A level is over: once more, on, or home?</summary>
public sealed class EndGameViewController : AdvanceView
{
    public static EndGameViewController? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static EndGameViewController? Current { get; set; }

    /// <summary>It is there if there is another level to go to.</summary>
    public required SceneObject nextGameButton { get; init; }

    public static void OnRestartButtonClick() => NetGameController.instance?.RestartStandAloneLevel();
    public static void OnQuitButtonClick() => NetGameController.instance?.QuitStandAlone();
    public static void OnNextGameClick() => NetGameController.instance?.StartNextStandAloneLevel();

    public override void PresentView(bool present)
    {
        if (present)
            nextGameButton.SetActive(NetGameController.instance is not { StandAloneGameState: StandAloneState.GameOverDefeated }
                && (!TankBaseSceneController.IsLastLevelOfStage() || NetPlayerInfoModule.IfNextStageUnlocked(TankBaseSceneController.GetStandAloneSceneTankType())));
        base.PresentView(present);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
