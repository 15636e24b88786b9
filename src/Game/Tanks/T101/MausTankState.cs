namespace Game.Tanks.T101;

/// <summary>Which of its two lives a T101 lives. There is no way back.</summary>
public enum MausTankState
{
    /// <summary>The giant, with the mouse on its deck.</summary>
    Normal,

    /// <summary>The mouse alone.</summary>
    MauseMode,
}
