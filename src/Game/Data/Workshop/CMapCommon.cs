namespace Game.Data.Workshop;

/// <summary>
/// What the game and its server agree on about maps that players build: how they are written, what they may hold, and who may do what with them.
/// </summary>
public static partial class CMapCommon
{
    /// <summary>Metres: a cell's width and depth, and its height.</summary>
    public const int RECT_WIDTH = 3, RECT_HEIGHT = 2;

    /// <summary>Cells of the largest map.</summary>
    public const int MAX_X_COUNT = 24, MAX_Y_COUNT = 16, MAX_Z_COUNT = 24;

    public const int DEFAULT_ENCODE_VER = 1;

    public const string ENTRANCE_ID = "1", EXIT_ID = "2", WORMHOLE_ID = "7", PLATFORM_ID = "8", OCCUPIED_MODE_ID = "17", WATER_ID = "58", BUSH_ID = "59";
    public const string POS_A1 = "11", POS_A2 = "12", POS_A3 = "13", POS_B1 = "14", POS_B2 = "15", POS_B3 = "16";

    /// <summary>The kinds of things that the game itself knows. The rest stands in the table of things alone.</summary>
    public const int BILL_BOARD = 4, TEAM_A1_ID = 11, CUBE = 51, SLOPE = 52;

    /// <summary>From the first number to the last, all are tanks.</summary>
    public const int FIRST_TANK = 60, LAST_TANK = 100;

    public const int
        MAP_STATE_IN_DESIGN_0 = 0, MAP_STATE_IN_REVIEW_1 = 1, MAP_STATE_REVIEW_REJECT_2 = 2, MAP_STATE_REVIEW_PASSED_3 = 3, MAP_STATE_PUBLICED_LOCKED_4 = 4;

    /// <summary>The kind of a thing, whichever way it is turned: "51" for "51_3".</summary>
    public static string GetRawID(string typeID) => typeID.Split('_')[0];

    /// <returns>Its kind, and quarter turns to the right.</returns>
    public static (string RawID, int Rotation) GetRawIDAndRotationByTypeID(string typeID) =>
        typeID.Split('_') is [var raw, var turn, ..] && int.TryParse(turn, out var rotation) ? (raw, rotation) : (GetRawID(typeID), 0);

    /// <summary>Whether it is written as such types are. Any other spelling would have limits of its own.</summary>
    public static bool IsTypeID(string typeID) =>
        new MapThing(typeID, default) is { RawID: > 0 and var id, Rotation: >= 0 and < 4 and var turn } && (typeID == $"{id}" || typeID == $"{id}_{turn}");

    public static bool IsTank(int rawID) => rawID is >= FIRST_TANK and <= LAST_TANK;

    /// <summary>Whether somebody begins a battle there.</summary>
    public static bool IsStart(int rawID) => rawID is >= TEAM_A1_ID and < TEAM_A1_ID + 6;

    /// <summary>The tank that stands on a map, or null if the thing is none.</summary>
    public static TankType? TankOf(int rawID) =>
        TableReader.ConstructItemsTable.GetValueOrDefault(rawID) is { is_tank: 1, content_key: { } name } && Enum.TryParse<TankType>(name, out var type) ? type : null;
}
