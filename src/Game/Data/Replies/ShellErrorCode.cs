namespace Game.Data.Replies;

/// <summary>The answer to an upgrade of a shell, or to the sale of its fragments.</summary>
public enum ShellErrorCode : ushort
{
    Success = 0,
    Error = 1,
    DontHaveShell = 10,
    NoEnoughCoin = 11,
    NoEnoughShellFragCount = 12,
    ShellReachMaxLevel = 13,
    ShellNotReachMaxLevel = 20,
    ShellHasNoLeftFrags = 21,
}
