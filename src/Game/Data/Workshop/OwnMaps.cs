namespace Game.Data.Workshop;

/// <summary>The maps that come with the game. Their numbers are below those of players' maps, and stand in their drawings.</summary>
public static class OwnMaps
{
    public const string Folder = "ConstructMap";

    /// <summary>The lowest number of a map that a player has built.</summary>
    public const int FirstOfPlayers = 1000;

    static readonly Lazy<IReadOnlyDictionary<int, CMapContent>> Maps = new(static () => Resources.TextsIn(Folder)
        .Select(static path => Resources.Read(path, MapDrawing.Read)).Where(static map => map.map_id > 0).ToDictionary(static map => map.map_id), LazyThreadSafetyMode.PublicationOnly);

    /// <summary>Those with a number, for one player.</summary>
    public static IReadOnlyDictionary<int, CMapContent> All => Maps.Value;

    /// <summary>One of each difficulty, the easiest first, in the order of a run.</summary>
    public static IEnumerable<CMapContent> AnyRun() => from map in All.Values group map by map.difficulty into same orderby same.Key select Chance.Of(same.ToList());

    /// <summary>What a map is called, or what stands on its billboards. Players have written theirs themselves; the game's own are keys of texts.</summary>
    public static string WordsOf(int id, string words) => id is > 0 and < FirstOfPlayers && words != "" ? Localization.Get(words) : words;
}
