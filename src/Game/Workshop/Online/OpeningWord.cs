using Game.Battle;
using Game.Battle.Hud;

namespace Game.Workshop.Online;

/// <summary>Says as soon as the battle begins in earnest what one can do in this arena, and nowhere else.</summary>
sealed class OpeningWord : VComponent
{
    /// <summary>Of its text.</summary>
    public required string Key { get; init; }

    protected override void OnUpdate()
    {
        if (NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false })
            return;
        IsEnabled = false;
        GameTipsPool.ShowEvent(Localization.Get(Key));
    }
}
