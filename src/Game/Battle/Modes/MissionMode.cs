using Game.Data.Scenes;

namespace Game.Battle.Modes;

/// <summary>A level: all enemies have to go.</summary>
public sealed class MissionMode : BaseSAPlayMode
{
    public ReviveCondition reviveCondition { get; init; } = ReviveCondition.Free;

    /// <summary>Whether the steps of the level say what to do.</summary>
    public bool HasSteps { get; init; }

    public override string InGameModeKey => HasSteps ? "" : Localization.HasKey(OwnTask) ? OwnTask : base.InGameModeKey;
    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;

    static string OwnTask => Campaign.TaskOf(TankBaseSceneController.GetStandAloneSceneTankType(), TankBaseSceneController.GetCurrentStandAloneSceneIndex());

    public override ReviveCondition RequestReviveCondition() => reviveCondition;
}
