namespace Game.Data.Replies;

/// <summary>The answer to an upgrade of a tank.</summary>
public enum TankErrorCode : ushort
{
    Success = 0,
    DontHaveTank = 10,
    NoEnoughDiamond = 11,
    PropertyLevelReachMax = 12,
    TankLevelReachMax = 13,
    NotAllPropertyReachMax = 14,
    NoEnoughComponent = 15,
}
