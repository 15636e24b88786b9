namespace Game.Battle.Modes;

/// <summary>The rules of one kind of battle. Each battle scene has one.</summary>
public abstract class BaseGamePlayMode : BaseBehaviour
{
    /// <summary>What scores count by the rules that came last.</summary>
    [field: ThreadStatic] public static ScoreType CurrentScoreType { get; private set; }

    public virtual ScoreType GetScoreType => ScoreType.KillCount;

    protected override void OnCreate() => CurrentScoreType = GetScoreType;
}
