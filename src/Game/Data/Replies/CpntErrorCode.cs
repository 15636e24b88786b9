namespace Game.Data.Replies;

/// <summary>The answer to the wish for a tank component.</summary>
public enum CpntErrorCode : ushort
{
    Success = 0,
    Error = 1,
    NoThisCpnt = 10,
    AlreadyHave = 11,
    DontHaveTank = 12,
    TankLevelLimit = 13,
    NoEnoughCurrency = 14,
    NoEnoughParts = 15,
    NoEnoughBluePrint = 16,
}
