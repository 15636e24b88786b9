using Game.Battle;

namespace Game.Garage.Play;

/// <summary>Who has been cut off from a battle finds the way back on PLAY, which says so.</summary>
sealed class WayBackToBattle : Component
{
    /// <summary>How high the word is, and two lines.</summary>
    const float Low = 54, High = 92;

    public required Label Word { get; init; }

    /// <summary>What PLAY says besides, as long as it begins something new.</summary>
    public required UiObject Next { get; init; }

    protected override void OnEnable()
    {
        NetMatchTeamModule.onBattleStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => NetMatchTeamModule.onBattleStateChanged -= Refresh;

    void Refresh()
    {
        var hasBattle = NetMatchTeamModule.HasBattle;
        (Word.Key, Word.Rect.Height) = hasBattle ? ("back_to_battle", High) : ("start_play", Low);
        Next.SetActive(!hasBattle);
    }
}
