namespace Game.Data.Identifiers;

/// <summary>Why a workshop map is being played.</summary>
public enum CMapGameSceneMode
{
    /// <summary>From the editor, to try out what is built so far.</summary>
    DesignMode = 0,

    /// <summary>An own map as it is on the server.</summary>
    TryMode = 1,

    /// <summary>The run by which its maker proves that it can be won, before others see it.</summary>
    SelfReviewMode = 2,

    ReviewMode = 3,
    BattleMode = 4,
}
