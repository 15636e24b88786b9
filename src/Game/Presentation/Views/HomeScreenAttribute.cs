namespace Game.Presentation.Views;

/// <summary>Marks a <see cref="ScreenView"/> to which the player goes from home.</summary>
/// <param name="key">The place of its key above PLAY, from 1; 0 if other things lead there.</param>
public sealed class HomeScreenAttribute(int key = 0) : ScreenAttribute(key)
{
    /// <summary>Whether the stand is seen behind it. On all others the scene is blurred.</summary>
    public bool ShowsStand { get; init; }

    /// <summary>Whether its key is a small one with its icon alone, beside the player's name: the place is that among the others there.</summary>
    public bool IsSmall { get; init; }
}
