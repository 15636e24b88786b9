namespace Game.Data.Replies;

/// <summary>The answer to the wish for a paint.</summary>
public enum PaintErrorCode : ushort
{
    Success = 0,
    Error = 1,
    NoThisPaint = 10,
    AlreadyHave = 11,
    DontHaveTank = 12,
    TankLevelLimit = 13,
    NoEnoughCurrency = 14,
    NoEnoughParts = 15,
    NoEnoughPaintToken = 16,
}
