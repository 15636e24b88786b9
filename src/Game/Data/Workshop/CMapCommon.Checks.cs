/*
 * Checks a player-built map and gathers its faults in a list instead of stopping at the first.
 * CheckMapIfLegal measures and reads the JSON, then hands the map to FindFaults, which looks in
 * turn at the needs of the mode, the limits of each type, the total of tanks, and the room and
 * footing of things. Each step appends to the same list, so their order is the order of the
 * report. Limits and traits come from TableReader, whose first construct config row has to be
 * there.
 */
using System.Runtime.CompilerServices;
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
        // Counted in UTF-8 bytes, not characters, so a Chinese character weighs three; the lower
        // of the two limits decides. A map that is too big is still read, so that its other faults
        // are reported too.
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
            // A text that cannot be parsed has no mode or tanks to tell of, so defaults stand in
            // for them. The list was made before the try, which keeps a fault of size found
            // earlier.
            return CheckMapResult.Of(default, 0, [.. faults, new(CMapCheckErr.OBJECT_POS_CONFLICT)]);
        }
    }

    /// <inheritdoc cref="CheckMapIfLegal"/>
    public static List<MapFault> FindFaults(IPlayerData player, CMapData map)
    {
        var faults = new List<MapFault>();
        Tool_CheckModeProblems(map, faults);
        // A key holds kind and turn, so "51" and "51_3" are checked separately, each against the
        // limit of 51.
        foreach (var type in map.data.Keys)
            CheckType(player, map, type, faults);
        CheckTankCount(map, faults);
        Tool_CheckObjsProblems(map, faults);
        return faults;
    }

    /// <summary>Whether it has what its mode needs: a way in and out, or places to start.</summary>
    public static void Tool_CheckModeProblems(CMapData map, List<MapFault> faults)
    {
        // Reports the first missing thing only: if 12 and 13 are both absent, there is one fault,
        // for 12.
        void Miss(CMapCheckErr error, params IEnumerable<string> things) =>
            faults.AddRange(things.Where(thing => !map.data.ContainsKey(thing)).Take(1).Select(thing => new MapFault(error, IdOf(thing))));
        string[] teamA = [POS_A1, POS_A2, POS_A3], starts = [.. teamA, POS_B1, POS_B2, POS_B3];
        // Water on the same level as the landing is already too high here, while single play
        // allows water level with the lower of entrance and exit.
        if (map.mode != CMapGameMode.SinglePlay)
        {
            if (map.FindLanding() is not { } landing)
                faults.Add(new(CMapCheckErr.NO_GROUND, CUBE));
            else if (FirstCell(map, WATER_ID) is { } lake && lake.y >= landing)
                faults.Add(new(CMapCheckErr.WATER_TOO_HIGH, IdOf(WATER_ID), lake));
        }
        // An Occupied PVP map needs all six starts. Other PVP maps may have none or six; a count
        // of one to five names the first that is absent.
        if (map.mode == CMapGameMode.SinglePlay)
        {
            Miss(CMapCheckErr.SA_PVE_NoEntranceOrExit, ENTRANCE_ID, EXIT_ID);
            // The lower of the two doors decides: with the entrance on level 2 and the exit on 0,
            // water on level 1 is a fault and water on level 0 is not.
            if (FirstCell(map, WATER_ID) is { } water && FirstCell(map, ENTRANCE_ID) is { } entrance && FirstCell(map, EXIT_ID) is { } exit && Math.Min(entrance.y, exit.y) < water.y)
                faults.Add(new(CMapCheckErr.WATER_TOO_HIGH, IdOf(WATER_ID), water));
        }
        else if (map.mode == CMapGameMode.PVE)
        {
            Miss(CMapCheckErr.PVE_TEAM_NO_3Poses, teamA);
            if (TankCount(map) == 0)
                faults.Add(new(CMapCheckErr.PVE_NO_TANK, FIRST_TANK));
        }
        else if (map.mode == CMapGameMode.PVP && map.GetPVPModeType() == PVPMode.Occupied)
            Miss(CMapCheckErr.PVP_TEAM_NO_6Poses, starts);
        else if (map.mode == CMapGameMode.PVP && map.HasTeamStartPosCount() is > 0 and < 6)
            Miss(CMapCheckErr.PVP_CHAOS_ContainStartPos, starts);
    }

    /// <summary>
    /// Cells are numbered level by level, so the first of an ascending list also lies on the lowest
    /// level. Null if the type has no positions.
    /// </summary>
    static XYZPos? FirstCell(CMapData map, string type) => map.PositionsOf(type) is [var first, ..] ? IntPos_To_XYZPos(first, map.boundXY) : null;

    static void CheckType(IPlayerData player, CMapData map, string type, List<MapFault> faults)
    {
        var id = IdOf(type);
        var (limit, positions) = (GetObjLimitCount(id, map.mode), map.PositionsOf(type));
        // One fault per type at most, and the order ranks them: a thing still to be bought is
        // reported as such even if the mode forbids it. An id without a table row falls through to
        // the limit of -1.
        CMapCheckErr? error =
            TableReader.ConstructItemsTable.GetValueOrDefault(id) is { need_unlock: > 0 and var item } && !player.IfStoreContainsData(item) ? CMapCheckErr.OBJECT_NEED_STORE_UNLOCK
            : limit == -1 ? CMapCheckErr.OBJECT_NOT_SUPPORT
            : positions.Count > limit ? CMapCheckErr.OBJECT_ABOVE_LIMIT
            : null;
        // Above the limit, only the surplus is marked: with a limit of 3 and 5 positions, the last
        // two. The other faults mark every position. Math.Max keeps a negative limit from becoming
        // a bad start of the slice.
        if (error is { } fault)
            faults.Add(new(fault, id, positions[(fault == CMapCheckErr.OBJECT_ABOVE_LIMIT ? Math.Max(0, limit) : 0)..].ConvertAll(position => IntPos_To_XYZPos(position, map.boundXY))));
    }

    static void CheckTankCount(CMapData map, List<MapFault> faults)
    {
        // No limit, as in PVP, means no check. The total runs over all kinds of tanks, so the
        // fault bears FIRST_TANK for all of them and marks those after the first ones allowed.
        if (TankLimit(map.mode) is { } limit && TankCount(map) > limit)
            faults.Add(new(CMapCheckErr.TANK_ABOVE_LIMIT, FIRST_TANK, [.. map.Things().Where(static thing => IsTank(thing.RawID)).Skip(limit).Select(static thing => thing.Cell)]));
    }

    static int TankCount(CMapData map) => map.data.Keys.Where(static type => IsTank(IdOf(type))).Sum(type => map.PositionsOf(type).Count);

    /// <summary>Whether each thing has room, and stands on what it needs.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // somebody builds, and would feel how the compiler looks for its best code
    public static void Tool_CheckObjsProblems(CMapData map, List<MapFault> faults)
    {
        // Kept as an array because several passes follow; a lazy query would decode all positions
        // and footprints again in each.
        var types = map.data.Keys.Select(type => new Standing(map, type)).ToArray();
        // The second set lists a cell once, however many things claim it. Two things with the
        // corners "0,0,0;1,0,0" at x 4 and x 5 both fill x 5, so that cell is doubled.
        var (covered, doubled) = (new HashSet<XYZPos>(), new HashSet<XYZPos>());
        foreach (var type in types)
            foreach (var root in type.Roots)
                foreach (var cell in type.Cells)
                    if (!covered.Add(root + cell))
                        doubled.Add(root + cell);
        // Several types may share such a cell, so the fault names none and carries 0.
        if (doubled.Count > 0)
            faults.Add(new(CMapCheckErr.OBJECT_POS_CONFLICT, 0, [.. doubled]));
        var ground = Above(static row => row.gound == 1);
        // Every bottom cell needs a ground thing right below it. The floor of the map is not in
        // the set by itself, so level 0 alone carries nothing.
        AddAll(CMapCheckErr.OBJECT_MUST_ON_GROUND, static row => row.must_on_ground == 1, (type, root) => !type.Bottom.All(cell => ground.Contains(root + cell)));
        var forbidden = Above(static row => row.no_tank_upside == 1);
        // For a tank, its own cell alone is compared, not its whole footprint.
        AddAll(CMapCheckErr.OBJECT_UPSIDE_NO_TANK, static row => row.is_tank == 1, (_, root) => forbidden.Contains(root));

        void AddAll(CMapCheckErr error, Predicate<ConstructItemsTableData> isConcerned, Func<Standing, XYZPos, bool> isWrong)
        {
            var (first, wrong) = (0, new List<XYZPos>());
            // Types without a table row are passed over; in FindFaults, CheckType has already
            // reported them as not supported.
            foreach (var type in types)
                if (type.Row is { } row && isConcerned(row) && type.Roots.FindAll(root => isWrong(type, root)) is { Count: > 0 } roots)
                {
                    // Must come before AddRange: the empty list is the sign that this is the first
                    // type at fault, whose id stands for the whole group.
                    first = wrong.Count == 0 ? type.RawID : first;
                    wrong.AddRange(roots);
                }
            if (wrong.Count > 0)
                faults.Add(new(error, first, wrong));
        }

        // Collects the cells directly over the top level of such things. "with" binds tighter than
        // "+", so the offset is raised before the root is added: a thing at (4,1,2) with the
        // corners "0,0,0;0,1,0" yields (4,3,2).
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        HashSet<XYZPos> Above(Predicate<ConstructItemsTableData> carries)
        {
            var above = new HashSet<XYZPos>();
            foreach (var type in types)
                if (type.Row is { } row && carries(row))
                    foreach (var root in type.Roots)
                        foreach (var cell in type.Top)
                            above.Add(root + cell with { y = cell.y + 1 });
            return above;
        }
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
        // 0 in a row means that it sets no limit of its own and the usual one holds. -1 passes
        // through and bars the thing from that mode, as does an unknown mode.
        return own == 0 ? usual : own;
    }

    static int IdOf(string type) => new MapThing(type, default).RawID;

    /// <summary>All things of a type: there are thousands, but few types.</summary>
    sealed class Standing
    {
        public Standing(CMapData map, string type)
        {
            var thing = new MapThing(type, default);
            (RawID, Row) = (thing.RawID, TableReader.ConstructItemsTable.GetValueOrDefault(thing.RawID));
            Roots = map.PositionsOf(type).ConvertAll(position => IntPos_To_XYZPos(position, map.boundXY));
            Cells = GetFootprintLocal(RawID, thing.Rotation);
            // Cells holds at least the thing's own cell, so Min and Max have something to work on.
            var (lowest, highest) = (Cells.Min(static cell => cell.y), Cells.Max(static cell => cell.y));
            (Bottom, Top) = (Cells.FindAll(cell => cell.y == lowest), Cells.FindAll(cell => cell.y == highest));
        }

        public int RawID { get; }
        public ConstructItemsTableData? Row { get; }
        public List<XYZPos> Roots { get; }

        /// <summary>The cells that each of them fills, seen from its own.</summary>
        public List<XYZPos> Cells { get; }
        public List<XYZPos> Bottom { get; }
        public List<XYZPos> Top { get; }
    }
}
