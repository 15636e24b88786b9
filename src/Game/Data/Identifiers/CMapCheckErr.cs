/*
 * Names the outcomes of a map check by fixed numbers, with gaps where new ones fit without moving
 * the rest.
 */
namespace Game.Data.Identifiers;

/// <summary>What may be wrong with a workshop map.</summary>
public enum CMapCheckErr
{
    /// <summary>
    /// Zero is the default of the type, so a result that was never set reads as passed.
    /// </summary>
    Success = 0,
    SA_PVE_NoEntranceOrExit = 1,
    PVP_CHAOS_ContainStartPos = 20,
    PVP_CHAOS_ContainOccupiedObj = 21,
    PVE_TEAM_NO_3Poses = 22,
    PVE_NO_TANK = 23,
    PVP_TEAM_NO_6Poses = 25,
    PVP_OCCUPIED_NotContainOccupiedObject = 26,
    OBJECT_NOT_SUPPORT = 30,
    OBJECT_ABOVE_LIMIT = 31,
    OBJECT_NEED_STORE_UNLOCK = 32,
    TANK_ABOVE_LIMIT = 40,
    WATER_TOO_HIGH = 41,
    BILL_BOARD_CONTENT_ILLEGAL = 50,
    BILL_BOARD_CONTENT_TOO_LONG = 51,
    OBJECT_POS_CONFLICT = 60,
    OBJECT_MUST_ON_GROUND = 61,
    OBJECT_UPSIDE_NO_TANK = 62,
    NO_GROUND = 63,
    CMap_File_Too_Big = 100,
}
