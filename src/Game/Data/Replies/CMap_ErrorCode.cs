/*
 * Numbers the outcomes of map workshop requests, 0 being success; with no declared base its values
 * are int, not ushort as in MatchErrorCode.
 */
namespace Game.Data.Replies;

/// <summary>The answer of the map workshop.</summary>
public enum CMap_ErrorCode
{
    Success = 0,
    Error = 1,
    NoMap = 2,
    CallTooMuch = 3,
    NoCmapPermission = 11,
    MapCountLimit = 12,
    NoCmapData = 15,
    UpdateErr_IllegalWord = 21,
    UpdateErr_WordsTooLong = 22,
    UpdateMapErr_MapNotChanged = 23,
    Modify_BaseInfo_NoEnoughCoin = 31,
    Upload_Map_NoEnoughCoin = 32,
    Review_NoEnoughCoin = 33,
    Machine_ReviewError = 50,
    AboveLimit = 60,
    StringIllegal = 61,
    StringTooLong = 62,
}
