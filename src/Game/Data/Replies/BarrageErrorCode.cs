namespace Game.Data.Replies;

/// <summary>The answer to a scrolling comment.</summary>
public enum BarrageErrorCode : ushort
{
    Success = 0,
    TooLong = 10,
    ContainIllegalWords = 11,
    ContainUnsafeString = 12,
    NoFullScreenCard = 13,
    BarrageTextReachLimit = 14,
}
