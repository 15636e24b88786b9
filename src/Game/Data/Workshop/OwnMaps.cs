[assembly: CountsLikeCode(Game.Data.Workshop.OwnMaps.Folder)]

namespace Game.Data.Workshop;

/// <summary>The maps that come with the game. Those for one player have a number, below those of players' maps; it stands in their drawings.</summary>
public static class OwnMaps
{
    public const string Folder = "ConstructMap";

    /// <summary>Who has built them.</summary>
    public const string House = "Clatterfield";

    /// <summary>The lowest number of a map that a player has built.</summary>
    public const int FirstOfPlayers = 1000;

    /// <summary>Read once for all. Whoever asks before there are tables is told so, and spoils nothing for the next.</summary>
    static readonly Lazy<IReadOnlyList<(string Path, CMapContent Map)>> Drawings =
        new(static () => [.. from path in Resources.TextsIn(Folder) select (path, Resources.Read(path, MapDrawing.Read))], LazyThreadSafetyMode.PublicationOnly);

    /// <summary>All of them, by the names of their files.</summary>
    public static IReadOnlyDictionary<string, CMapContent> ByName => Drawings.Value.ToDictionary(static drawing => drawing.Path[(Folder.Length + 1)..], static drawing => drawing.Map);

    /// <summary>Those with a number, for one player.</summary>
    public static IReadOnlyDictionary<int, CMapContent> All => Drawings.Value.Select(static drawing => drawing.Map).Where(static map => map.map_id > 0).ToDictionary(static map => map.map_id);

    /// <summary>All that are for such battles. The first one is shown on the arena's card.</summary>
    public static IReadOnlyList<CMapContent> PoolOf(CMapGameMode mode, PVPMode kind) =>
        [.. from drawing in Drawings.Value
            where drawing.Map.data.mode == mode && (mode != CMapGameMode.PVP || drawing.Map.data.GetPVPModeType() == kind)
            orderby !drawing.Path.StartsWith($"{Folder}/Default", StringComparison.Ordinal)
            select drawing.Map];

    /// <summary>What stands on the table where everybody may practise building: a way with a gap in it.</summary>
    public static CMapData PracticeTable => Resources.Read("ConstructDesign/Practice", MapDrawing.Read).data;

    /// <summary>One of each difficulty, the easiest first, in the order of a run.</summary>
    public static IEnumerable<CMapContent> AnyRun() => from map in All.Values group map by map.difficulty into same orderby same.Key select Chance.Of(same.ToList());

    /// <summary>What a map is called, or what stands on its billboards. Players have written theirs themselves; the game's own are keys of texts.</summary>
    public static string WordsOf(int id, string words) => id is > 0 and < FirstOfPlayers && words != "" ? Localization.Get(words) : words;
}
