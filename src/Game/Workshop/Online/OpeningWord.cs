using Game.Battle;
using Game.Battle.Hud;

namespace Game.Workshop.Online;

/// <summary>Says what one can do in this arena, and nowhere else, as soon as the battle has begun in earnest and its task has been read.</summary>
sealed class OpeningWord : VComponent
{
    /// <summary>Of its text.</summary>
    public required string Key { get; init; }

    /// <summary>Whether one still can: who comes late may find it done.</summary>
    public Func<bool> Holds { get; init; } = static () => true;

    protected override void OnUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false })
            return;
        IsEnabled = false;
        After(GameInfoText.TaskTime, () =>
        {
            if (Holds())
                GameTipsPool.ShowEvent(Localization.Get(Key));
        });
    }
}
