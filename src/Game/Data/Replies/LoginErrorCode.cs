namespace Game.Data.Replies;

/// <summary>Why a login or a registration was refused.</summary>
public enum LoginErrorCode
{
    Success = 0,
    PIM_VersionTooLow = 1,
    PIM_AccountNameLengthError = 2,
    PIM_PasswordLengthError = 3,
    PIM_AccountNameIllegal = 4,
    PIM_PassworkIllegal = 5,
    PIM_AccountNameAlreadyRegisted = 6,
    PIM_RequireSocialLogin = 7,

    /// <summary>The server has no account of this number, and the game has said that it does not want a new one.</summary>
    PIM_AccountUnknown = 8,
    FORBIDDEN_ID = 20,
    FORBIDDEN_IP = 21,
    FORBIDDEN_UDID = 22,
    FORBIDDEN_ID_TEMPORARY = 30,
}
