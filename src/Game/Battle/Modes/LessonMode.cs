namespace Game.Battle.Modes;

/// <summary>The first level: nobody can lose, and its steps say themselves what to do.</summary>
public sealed class LessonMode : BaseSAPlayMode
{
    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;
    public override string InitModeKey => "";
    public override string InGameModeKey => "";

    public override ReviveCondition RequestReviveCondition() => ReviveCondition.Free;
}
