namespace Game.Battle.Modes;

/// <summary>A level: all enemies have to go.</summary>
public sealed class MissionMode : BaseSAPlayMode
{
    public ReviveCondition reviveCondition { get; init; } = ReviveCondition.Free;

    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;

    public override ReviveCondition RequestReviveCondition() => reviveCondition;
}
