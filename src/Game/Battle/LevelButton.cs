namespace Game.Battle;

/// <summary>Chooses a level of the single-player game.</summary>
public sealed class LevelButton : VComponent
{
    /// <summary>The player has clicked one.</summary>
    [field: ThreadStatic] public static event Action? onLevelButtonClick;

    public void OnClick() => onLevelButtonClick.Tell();
}
