using System.Text.Json;

namespace Game.Data.Workshop;

/// <summary>A map that somebody has built, as it is kept and sent: read one with <see cref="Read"/>, and ask for its <see cref="Things"/>.</summary>
public sealed record CMapData
{
    public int mapID { get; init; }

    /// <summary>How the cells are written: maps that do not say it are of version 0.</summary>
    public int encodeVer { get; init; }
    public CMapGameMode mode { get; init; }

    /// <summary>Cells along x and z.</summary>
    public XZPos boundXY { get; init; }

    /// <summary>The cells of each kind of thing, by its number and turn: "51" or "55_3".</summary>
    public Dictionary<string, string> data { get; init; } = [];

    /// <summary>What things of a kind know besides, in the order of their cells: the words on a billboard, the other end of a wormhole.</summary>
    public Dictionary<string, List<string>> data_config { get; init; } = [];

    /// <exception cref="JsonException">It is no map, or one that nobody could have built. The message says why.</exception>
    public static CMapData Read(string json) => Checked(JsonValue.Parse(json).To<CMapData?>() ?? throw new JsonException("There is no map."));

    /// <summary>A map that came as a part of something else, such as an answer of the game server.</summary>
    /// <inheritdoc cref="Read"/>
    public static CMapData Checked(CMapData map)
    {
        if (map.boundXY is not { x: >= 1 and <= CMapCommon.MAX_X_COUNT, z: >= 1 and <= CMapCommon.MAX_Z_COUNT })
            throw new JsonException($"A map cannot be {map.boundXY.x} x {map.boundXY.z} cells large.");
        if (map.data == null || map.data_config == null || map.data.ContainsValue(null!) || map.data_config.Values.Any(static texts => texts?.Contains(null!) != false))
            throw new JsonException("A part of the map is missing.");
        if (map.data.Keys.FirstOrDefault(IsMisspelt) is { } other)
            throw new JsonException($"Nobody writes a thing as \"{other}\".");
        try
        {
            var (count, cells) = (0, map.boundXY.x * map.boundXY.z * CMapCommon.MAX_Y_COUNT);
            foreach (var type in map.data.Keys)
            {
                var standing = map.PositionsOf(type).Count;
                if (standing == 0) // its name alone would pass for an exit
                    throw new JsonException($"Nothing of the type {type} stands anywhere.");
                if ((count += standing) > cells)
                    throw new JsonException("The map holds more things than it has cells.");
            }
        }
        catch (FormatException error)
        {
            throw new JsonException(error.Message);
        }
        return map;

        bool IsMisspelt(string type) =>
            !CMapCommon.IsTypeID(type) || type.EndsWith("_0", StringComparison.Ordinal) && map.data.ContainsKey(CMapCommon.GetRawID(type));
    }

    /// <summary>All that stands there, kind by kind, each in the order of its cells.</summary>
    public IEnumerable<MapThing> Things() =>
        from type in data.Keys
        let texts = data_config.GetValueOrDefault(type)
        from entry in PositionsOf(type).Index()
        select new MapThing(type, CMapCommon.IntPos_To_XYZPos(entry.Item, boundXY), texts?.ElementAtOrDefault(entry.Index) ?? "");

    /// <summary>The cell where one comes in who plays alone; null if there is none.</summary>
    public XYZPos? FindEntrance() => PositionsOf(CMapCommon.ENTRANCE_ID) is [var first, ..] ? CMapCommon.IntPos_To_XYZPos(first, boundXY) : null;

    /// <summary>The numbers of the cells where things of a type stand; none if there are none.</summary>
    public List<int> PositionsOf(string type) => data.TryGetValue(type, out var text)
        ? CMapCommon.PosString_To_IntPoses(text, encodeVer, boundXY.x * boundXY.z * CMapCommon.MAX_Y_COUNT) : [];

    /// <summary>How many of the six places where players start it has.</summary>
    public int HasTeamStartPosCount() => Enumerable.Range(CMapCommon.TEAM_A1_ID, 6).Count(id => data.ContainsKey($"{id}"));

    /// <summary>
    /// The lowest level on which somebody comes down who begins a battle there: below a place to start, or on top of the map if it has none. Null if anybody would fall
    /// into the depth.
    /// </summary>
    public int? FindLanding()
    {
        var ground = Things().Where(static thing => thing.RawID == CMapCommon.SLOPE
            || TableReader.ConstructItemsTable.GetValueOrDefault(thing.RawID) is { gound: 1 }).ToLookup(static thing => (thing.Cell.x, thing.Cell.z), static thing => thing.Cell.y + 1);
        var starts = Things().Where(static thing => CMapCommon.IsStart(thing.RawID)).Select(static thing => thing.Cell).ToArray();
        var landings = starts.Select(start => ground[(start.x, start.z)].Where(level => level <= start.y).Cast<int?>().Max()).ToArray();
        return starts.Length == 0 ? ground.SelectMany(static column => column).Cast<int?>().Max() : landings.Contains(null) ? null : landings.Min();
    }

    /// <summary>What one fights for on a map for battles.</summary>
    public PVPMode GetPVPModeType() => data.ContainsKey(CMapCommon.OCCUPIED_MODE_ID) ? PVPMode.Occupied : HasTeamStartPosCount() == 6 ? PVPMode.TeamFight : PVPMode.ChaosFight;

    /// <summary>The same map always makes the same text.</summary>
    public string ToJson() => JsonValue.From(this with
    {
        data = new(data.OrderBy(static type => type.Key, TypeOrder)),
        data_config = new(data_config.OrderBy(static type => type.Key, TypeOrder)),
    }).ToJson();

    static readonly IComparer<string> TypeOrder = Comparer<string>.Create(static (one, other) => one.Length != other.Length ? one.Length - other.Length : string.CompareOrdinal(one, other));

    /// <summary>Writes things as a map.</summary>
    public static CMapData Of(IEnumerable<MapThing> things, XZPos bound, CMapGameMode mode, int id = 0)
    {
        var map = new CMapData { mapID = id, encodeVer = CMapCommon.DEFAULT_ENCODE_VER, mode = mode, boundXY = bound };
        foreach (var kind in things.GroupBy(static thing => thing.TypeID))
        {
            var cells = kind.Select(thing => CMapCommon.XYZPos_To_IntPos(thing.Cell, bound)).ToArray();
            var texts = kind.Select(static thing => thing.Info).ToArray();
            Array.Sort(cells, texts);
            map.data[kind.Key] = CMapCommon.IntPoses_To_PosString(cells);
            if (Array.Exists(texts, static text => text != ""))
                map.data_config[kind.Key] = [.. texts];
        }
        return map;
    }
}
