namespace Game.Account.Platforms;

public enum AppleLoginState
{
    /// <summary>This device does not know it.</summary>
    Unsupport,
    Normal,

    /// <summary>Somebody has signed in before: is he still known there?</summary>
    CheckingCredentials,
    AttemptQuickLogin,

    /// <summary>The player is being asked, or is in.</summary>
    AreSigning,
}
