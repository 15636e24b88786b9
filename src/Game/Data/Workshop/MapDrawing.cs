using System.Text.Json;

namespace Game.Data.Workshop;

/// <summary>
/// A map as designers write it: a line that says what it is, then its levels side by side, the lowest first, each seen from above.
/// <code>
/// SinglePlay, difficulty 0; 1 = E100
/// ########   ...#....
/// E######X   ...b..1.
/// ########   ...#....
/// </code>
/// A sign for any other thing is named in the first line: by its tank, or as in the table of things, with quarter turns behind it: <c>c = conveyor 3</c>.
/// What it knows stands after a colon, such as the key of the words on a billboard: <c>k = billboard: cmap_words_ferry</c>;
/// a brick knows how worn its quarters are, from 0 to 3, the first one at the upper right, then clockwise: <c>c = brick: 0220</c>.
/// Two platforms or wormholes with the same sign belong together, the left or upper one first. The maps that come with the game also have a number there,
/// <c>number 7</c>: see <see cref="OwnMaps"/>.
/// </summary>
public static class MapDrawing
{
    const string Names = "cmap_obj_";

    /// <summary>What a sign means unless the first line says otherwise. Slopes go up where they point.</summary>
    static readonly IReadOnlyDictionary<char, string> Usual = new Dictionary<char, string>
    {
        ['#'] = "51", ['>'] = "52", ['v'] = "52_1", ['<'] = "52_2", ['^'] = "52_3", ['b'] = "53", ['t'] = "54",
        ['E'] = CMapCommon.ENTRANCE_ID, ['X'] = CMapCommon.EXIT_ID, ['R'] = "3", ['+'] = "5", ['?'] = "6", ['s'] = "9", ['P'] = CMapCommon.OCCUPIED_MODE_ID,
        ['m'] = "18", ['o'] = "19", ['O'] = "20", ['T'] = "21", ['~'] = CMapCommon.WATER_ID, ['"'] = CMapCommon.BUSH_ID,
    };

    /// <param name="text">A drawing, or the text of a map if it begins with "{".</param>
    /// <exception cref="JsonException">The message says which line or sign is wrong.</exception>
    public static CMapContent Read(string text)
    {
        if (text.TrimStart().StartsWith('{'))
        {
            var written = CMapData.Read(text);
            return new() { map_id = written.mapID, mode = (int)written.mode, data = written };
        }
        var lines = text.Split('\n').Select(static line => line.TrimEnd('\r', ' ')).Where(static line => line.Length > 0).ToArray();
        var (signs, infos) = (new Dictionary<char, string>(Usual), new Dictionary<char, string>());
        var parts = lines.FirstOrDefault("").Split(';', StringSplitOptions.TrimEntries);
        var kind = parts[0].Split([',', ' '], StringSplitOptions.RemoveEmptyEntries);
        if (!Enum.TryParse<CMapGameMode>(kind.FirstOrDefault(), out var mode))
            throw new JsonException($"\"{lines.FirstOrDefault()}\" must begin with {string.Join(", ", Enum.GetNames<CMapGameMode>())}.");
        foreach (var part in parts.Skip(1))
        {
            var name = part.Split('=', 2, StringSplitOptions.TrimEntries) is [{ Length: 1 }, var what] ? what.Split(':', 2, StringSplitOptions.TrimEntries)
                : throw new JsonException($"\"{part}\" must be such as \"1 = E100\".");
            (signs[part[0]], infos[part[0]]) = (TypeOf(name[0]), name.ElementAtOrDefault(1) ?? "");
        }
        var things = Things(lines[1..], signs, infos, out var bound);
        var number = NumberAfter("number");
        var map = CMapData.Checked(CMapData.Of(things, bound, mode, number));
        return new()
        {
            map_id = number, owner_name = OwnMaps.House, mapTitle = number > 0 ? $"cmap_own_{number}" : "", mode = (int)mode,
            difficulty = NumberAfter("difficulty"), subMode = NumberAfter("kind"), data = map,
        };

        int NumberAfter(string word) => Array.IndexOf(kind, word) is > 0 and var at && int.TryParse(kind.ElementAtOrDefault(at + 1), out var number) ? number : 0;
    }

    static string TypeOf(string name)
    {
        var words = name.Split(' ');
        var row = TableReader.ConstructItemsTable.Values.FirstOrDefault(row => row.content_key == words[0] || row.content_key == Names + words[0])
            ?? throw new JsonException($"There is no thing called \"{words[0]}\".");
        return words is [_, not "0" and var turn] ? $"{row.id}_{turn}" : $"{row.id}";
    }

    static List<MapThing> Things(string[] rows, Dictionary<char, string> signs, Dictionary<char, string> infos, out XZPos bound)
    {
        var levels = rows.Select(static row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        var size = bound = new(levels.FirstOrDefault()?.FirstOrDefault()?.Length ?? 0, rows.Length);
        if (levels.Any(row => row.Length != levels[0].Length || row.Any(level => level.Length != size.x)))
            throw new JsonException("All rows of all levels must be equally long.");
        var cells = from y in Enumerable.Range(0, levels.FirstOrDefault()?.Length ?? 0)
                    from row in Enumerable.Range(0, rows.Length)
                    from x in Enumerable.Range(0, size.x)
                    where levels[row][y][x] != '.'
                    select (Sign: levels[row][y][x], Cell: new XYZPos(x, y, rows.Length - 1 - row));
        var things = new List<MapThing>();
        foreach (var same in cells.GroupBy(static thing => thing.Sign))
        {
            var places = same.Select(static thing => thing.Cell).ToArray();
            if (same.Key is 'A' or 'B' && !signs.ContainsKey(same.Key))
                things.AddRange((same.Key == 'A' ? places : Enumerable.Reverse(places)) // the teams look at each other: each counts from its own left
                    .Select((cell, i) => new MapThing($"{CMapCommon.TEAM_A1_ID + (same.Key == 'A' ? 0 : 3) + i}", cell)));
            else if (signs.GetValueOrDefault(same.Key) is not { } type)
                throw new JsonException($"Nothing says what '{same.Key}' is.");
            else if (CMapCommon.GetRawID(type) is CMapCommon.WORMHOLE_ID or CMapCommon.PLATFORM_ID)
                things.AddRange(Pair(type, places, size));
            else
                things.AddRange(places.Select(cell => new MapThing(type, cell, infos.GetValueOrDefault(same.Key, ""))));
        }
        return things;
    }

    static MapThing[] Pair(string type, XYZPos[] places, XZPos bound)
    {
        if (places is not [var first, var second])
            throw new JsonException($"Two things must have the same sign to belong together, not {places.Length}.");
        var (one, other) = CMapCommon.GetRawID(type) == CMapCommon.PLATFORM_ID ? ("1", "0") : ("", "");
        return [new(type, first, one + CMapCommon.XYZPos_To_IntPos(second, bound)), new(type, second, other + CMapCommon.XYZPos_To_IntPos(first, bound))];
    }
}
