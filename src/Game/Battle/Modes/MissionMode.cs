using Game.Data.Scenes;

namespace Game.Battle.Modes;

/// <summary>A level: all enemies have to go.</summary>
public sealed class MissionMode : BaseSAPlayMode
{
    bool isTaskDone;

    public ReviveCondition reviveCondition { get; init; } = ReviveCondition.Free;

    /// <summary>Whether the steps of the level say what to do, from the countdown on.</summary>
    public bool HasSteps { get; init; }

    public override string InitModeKey => HasSteps ? "" : base.InitModeKey;
    public override string InGameModeKey => HasSteps ? "" : !isTaskDone && Localization.HasKey(OwnTask) ? OwnTask : base.InGameModeKey;
    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;

    static string OwnTask => Campaign.TaskOf(TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());

    public override ReviveCondition RequestReviveCondition() => reviveCondition;

    /// <summary>What the level's own task speaks of has been done, or can be done no more: from now on the player reads that all have to go.</summary>
    public static void EndTask()
    {
        if (NetGameController.instance?.WantGamePlayMode is MissionMode rules)
            rules.isTaskDone = true;
    }
}
