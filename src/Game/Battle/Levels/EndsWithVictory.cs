using Game.Battle.Lessons;

namespace Game.Battle.Levels;

/// <summary>Takes the steps of a level away when no enemy is left: it is won, and nothing more is to be done, whatever they still want.</summary>
sealed class EndsWithVictory : VComponent
{
    protected override void OnUpdate()
    {
        if (GameOverDetector.Instance is not { IsWon: true })
            return;
        TeachStep.currentTeachStep?.introText?.Get<VController>().Play(false);
        Object.Destroy();
    }
}
