using Game.Battle.Levels;

namespace Game.Battle;

// The ways into what a player alone can do with his battle, and what a level that he has won brings him.
public partial class NetGameController
{
    [field: ThreadStatic] public static event Action? onShowPauseView;

    /// <summary>The battle of a player who is alone.</summary>
    StandAloneGame Alone => field ??= VTool_Tank.ForceGetComponent<StandAloneGame>(Object);

    /// <summary>The end of a level.</summary>
    LevelVictory Victory => field ??= VTool_Tank.ForceGetComponent<LevelVictory>(Object);

    public StandAloneState StandAloneGameState => Alone.State;

    /// <inheritdoc cref="LevelVictory.IsEnjoyed"/>
    public bool HasEnjoyedVictory => Object.Find<LevelVictory>() is { IsEnjoyed: true };

    /// <inheritdoc cref="LevelVictory.Next"/>
    public static (TankType Chapter, int Level)? NextLevel => LevelVictory.Next;

    public void TryReviveStandAlone() => Alone.OfferRevive();
    public void ReviveStandAlone() => Alone.Revive();
    public void GameOverStandAlone(bool win, bool gotCube) => Alone.End(win, gotCube);
    public void RestartStandAloneLevel() => StandAloneGame.Restart();
    public void QuitStandAlone() => StandAloneGame.Quit();
    public void StartNextStandAloneLevel() => Victory.GoOn();

    public void PauseStandAlone()
    {
        if (Alone.Pause())
            onShowPauseView.Tell();
    }

    public void ResumeStandAlone() => Alone.Resume();
}
