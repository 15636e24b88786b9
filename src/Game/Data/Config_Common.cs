namespace Game.Data;

/// <summary>Limits that the game and the game server agree on.</summary>
public static class Config_Common
{
    /// <summary>Characters of a scrolling comment.</summary>
    public const int MaxBarrageLength = 20;

    /// <summary>Characters of the name that a player gives his map.</summary>
    public const int MaxMapTitleLength = 20;

    /// <summary>The longest letter to the makers, in characters.</summary>
    public const int MaxFeedbackLength = 300;

    /// <summary>Characters of what a game tells when something has gone wrong in it.</summary>
    public const int MaxExceptionLength = 4000;

    /// <summary>Steps by which a property can rise on each tank level.</summary>
    public const int MaxTankPropertyLevel = 5;

    /// <summary>Tank levels count from 0.</summary>
    public const int MaxTankLevel = 4;

    /// <summary>Shell levels count from 0.</summary>
    public const int MAX_SHELL_LEVEL = 4;
    public const int MAX_FRIENDS_COUNT = 30;

    /// <summary>Seconds for which a friend waits whom the player has asked to join: who is in a battle has to come home first.</summary>
    public const int InvitationTime = 90;

    /// <summary>What kills whatever it hits.</summary>
    public const int FATAL_DAMAGE = 1_000_000;

    /// <summary>Requests a second that the game server takes from a client: of one kind, and of all together.</summary>
    public const int ONE_MSG_MAX_CALL_PER_SECOND = 5, TOTAL_MSG_MAX_CALL_PER_SECOND = 30;
}
