using System.Text;
using System.Text.Json;

namespace Game.Data.Workshop;

/// <content>What a map may hold. Whoever builds one sees at each cell what is wrong there; the game server sees the same before others may play it.</content>
public static partial class CMapCommon
{
    /// <summary>Bytes. The network sends no longer map, whatever the tables say.</summary>
    const int LongestMap = 65534;

    /// <param name="player">Who has built it: some things have to be bought first.</param>
    public static CheckMapResult CheckMapIfLegal(IPlayerData player, string mapJson)
    {
        var faults = new List<MapFault>();
        if (Encoding.UTF8.GetByteCount(mapJson) is var size && (size > TableReader.ConstructConfigTable[0].map_max_length || size > LongestMap))
            faults.Add(new(CMapCheckErr.CMap_File_Too_Big));
        try
        {
            var map = CMapData.Read(mapJson);
            faults.AddRange(FindFaults(player, map));
            return CheckMapResult.Of(map.mode, TankCount(map), faults);
        }
        catch (JsonException)
        {
            return CheckMapResult.Of(default, 0, [.. faults, new(CMapCheckErr.OBJECT_POS_CONFLICT)]);
        }
    }

    /// <inheritdoc cref="CheckMapIfLegal"/>
    public static List<MapFault> FindFaults(IPlayerData player, CMapData map)
    {
        var faults = new List<MapFault>();
        Tool_CheckModeProblems(map, faults);
        foreach (var type in map.data.Keys)
            CheckType(player, map, type, faults);
        CheckTankCount(map, faults);
        Tool_CheckObjsProblems(map, faults);
        return faults;
    }

    /// <summary>Whether it has what its mode needs: a way in and out, or places to start.</summary>
    public static void Tool_CheckModeProblems(CMapData map, List<MapFault> faults)
    {
        void Miss(CMapCheckErr error, params IEnumerable<string> things) => faults.AddRange(things.Where(thing => !map.data.ContainsKey(thing)).Take(1).Select(thing => new MapFault(error, IdOf(thing))));
        string[] teamA = [POS_A1, POS_A2, POS_A3], starts = [.. teamA, POS_B1, POS_B2, POS_B3];
        if (map.mode == CMapGameMode.SinglePlay)
        {
            Miss(CMapCheckErr.SA_PVE_NoEntranceOrExit, ENTRANCE_ID, EXIT_ID);
            if (FirstCell(map, WATER_ID) is { } water && FirstCell(map, ENTRANCE_ID) is { } entrance && FirstCell(map, EXIT_ID) is { } exit && Math.Min(entrance.y, exit.y) < water.y)
                faults.Add(new(CMapCheckErr.WATER_TOO_HIGH, IdOf(WATER_ID), water));
        }
        else if (map.mode == CMapGameMode.PVE)
            Miss(CMapCheckErr.PVE_TEAM_NO_3Poses, teamA);
        else if (map.mode == CMapGameMode.PVP && map.GetPVPModeType() == PVPMode.Occupied)
            Miss(CMapCheckErr.PVP_TEAM_NO_6Poses, starts);
        else if (map.mode == CMapGameMode.PVP && map.HasTeamStartPosCount() is > 0 and < 6)
            Miss(CMapCheckErr.PVP_CHAOS_ContainStartPos, starts);
    }

    static XYZPos? FirstCell(CMapData map, string type) => map.PositionsOf(type) is [var first, ..] ? IntPos_To_XYZPos(first, map.boundXY) : null;

    static void CheckType(IPlayerData player, CMapData map, string type, List<MapFault> faults)
    {
        var id = IdOf(type);
        var limit = GetObjLimitCount(id, map.mode);
        CMapCheckErr? error =
            TableReader.ConstructItemsTable.GetValueOrDefault(id) is { need_unlock: > 0 and var item } && !player.IfStoreContainsData(item) ? CMapCheckErr.OBJECT_NEED_STORE_UNLOCK
            : limit == -1 ? CMapCheckErr.OBJECT_NOT_SUPPORT
            : map.PositionsOf(type).Count > limit ? CMapCheckErr.OBJECT_ABOVE_LIMIT
            : null;
        if (error is { } fault)
            faults.Add(new(fault, id, [.. map.PositionsOf(type).Skip(Math.Max(0, fault == CMapCheckErr.OBJECT_ABOVE_LIMIT ? limit : 0)).Select(position => IntPos_To_XYZPos(position, map.boundXY))]));
    }

    static void CheckTankCount(CMapData map, List<MapFault> faults)
    {
        var count = TankCount(map);
        if (map.mode == CMapGameMode.PVE && count == 0)
            faults.Add(new(CMapCheckErr.PVE_NO_TANK, FIRST_TANK));
        else if (TankLimit(map.mode) is { } limit && count > limit)
            faults.Add(new(CMapCheckErr.TANK_ABOVE_LIMIT, FIRST_TANK, [.. map.Things().Where(static thing => IsTank(thing.RawID)).Skip(limit).Select(static thing => thing.Cell)]));
    }

    static int TankCount(CMapData map) => map.data.Keys.Where(static type => IsTank(IdOf(type))).Sum(type => map.PositionsOf(type).Count);

    /// <summary>Whether each thing has room, and stands on what it needs.</summary>
    public static void Tool_CheckObjsProblems(CMapData map, List<MapFault> faults)
    {
        var placements = map.Things().Select(static thing => new Placement(thing)).ToList();
        var covered = new HashSet<XYZPos>();
        if (placements.SelectMany(static thing => thing.Cells).Where(cell => !covered.Add(cell)).Distinct().ToArray() is { Length: > 0 } doubled)
            faults.Add(new(CMapCheckErr.OBJECT_POS_CONFLICT, 0, doubled));
        var ground = Above(static row => row.gound == 1);
        AddAll(CMapCheckErr.OBJECT_MUST_ON_GROUND, thing => thing.Row?.must_on_ground == 1 && !thing.Bottom.All(ground.Contains));
        var forbidden = Above(static row => row.no_tank_upside == 1);
        AddAll(CMapCheckErr.OBJECT_UPSIDE_NO_TANK, thing => thing.Row?.is_tank == 1 && forbidden.Contains(thing.Root));

        void AddAll(CMapCheckErr error, Predicate<Placement> isWrong)
        {
            if (placements.FindAll(isWrong) is [var first, ..] wrong)
                faults.Add(new(error, first.RawID, [.. wrong.Select(static thing => thing.Root)]));
        }

        HashSet<XYZPos> Above(Func<ConstructItemsTableData, bool> carries) =>
            [.. placements.Where(thing => thing.Row is { } row && carries(row)).SelectMany(static thing => thing.Top).Select(static cell => cell with { y = cell.y + 1 })];
    }

    /// <summary>How many such things a map may hold; -1 if none at all.</summary>
    public static int GetObjLimitCount(int rawID, CMapGameMode mode)
    {
        if (TableReader.ConstructItemsTable.GetValueOrDefault(rawID) is not { } row)
            return -1;
        var config = TableReader.ConstructConfigTable[0];
        var (own, usual) = mode switch
        {
            CMapGameMode.SinglePlay => (row.limit_count_sa, config.default_max_count_sa),
            CMapGameMode.PVE => (row.limit_count_pve, config.default_max_count_pve),
            CMapGameMode.PVP => (row.limit_count_pvp, config.default_max_count_pvp),
            _ => (-1, -1),
        };
        return own == 0 ? usual : own;
    }

    static int IdOf(string type) => new MapThing(type, default).RawID;

    /// <summary>A thing with all the cells that it fills.</summary>
    sealed record Placement(int RawID, XYZPos Root, XYZPos[] Cells)
    {
        public Placement(MapThing thing) : this(thing.RawID, thing.Cell, [.. GetFootprintLocal(thing.RawID, thing.Rotation).Select(cell => thing.Cell + cell)]) { }

        public ConstructItemsTableData? Row { get; } = TableReader.ConstructItemsTable.GetValueOrDefault(RawID);
        public IEnumerable<XYZPos> Top => Cells.Where(cell => cell.y == Cells.Max(static cell => cell.y));
        public IEnumerable<XYZPos> Bottom => Cells.Where(cell => cell.y == Cells.Min(static cell => cell.y));
    }
}
