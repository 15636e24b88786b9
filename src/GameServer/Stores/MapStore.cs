namespace GameServer.Stores;

/// <summary>The maps that one can play: those that players have built, and those that come with the game. And who has done what there.</summary>
sealed class MapStore(Database database) : Store(database)
{
    /// <summary>What anybody may be given, and what the ranks show of it. Never change them: the file holds them too.</summary>
    const string IsOpen = "info ->> 'open_state' >= 3 AND info ->> 'featured' >= 0", IsListed = $"info ->> 'map_mode' = 0 AND {IsOpen}";

    const string IsGood = "(info ->> 'review_score' BETWEEN 6 AND 9 OR info ->> 'review_score' = 0 AND info ->> 'like_count' > 0)";

    public override string Name => "maps";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE map (id INTEGER PRIMARY KEY, maker INTEGER NOT NULL, info TEXT NOT NULL, content TEXT NOT NULL) STRICT;
        CREATE INDEX map_kind ON map (info ->> 'map_mode', info ->> 'open_state', info ->> 'difficulty');
        CREATE TABLE map_deed (player INTEGER NOT NULL, map INTEGER NOT NULL, finished INTEGER NOT NULL, liked INTEGER NOT NULL, PRIMARY KEY (player, map)) STRICT;
        CREATE TABLE map_run (player INTEGER PRIMARY KEY, maps TEXT NOT NULL) STRICT;
        """,
        $"""
        CREATE INDEX map_new ON map (info ->> 'featured', info ->> 'public_date') WHERE {IsListed};
        CREATE INDEX map_best ON map (info ->> 'featured', info ->> 'review_score') WHERE {IsListed};
        CREATE INDEX map_played ON map (info ->> 'featured', info ->> 'play_count') WHERE {IsListed};
        """,
        $"""
        DROP INDEX map_kind;
        CREATE INDEX map_open ON map (info ->> 'map_mode', info ->> 'difficulty', info ->> 'map_submode', maker) WHERE {IsOpen};
        """,
        "UPDATE map_run SET maps = (SELECT json_group_object(CAST(value AS TEXT), json('false')) FROM json_each(maps))",
        "UPDATE map_run SET maps = replace(replace(maps, 'false', '0'), 'true', '1')",
        "ALTER TABLE map_deed ADD COLUMN known INTEGER NOT NULL DEFAULT 0; UPDATE map_deed SET known = finished",
    ];

    public BuiltMap? Find(int id) => Read("SELECT maker, info FROM map WHERE id = $0", id).Select(static row => new BuiltMap((int)(long)row[0], (string)row[1])).FirstOrDefault();

    /// <summary>The map itself, as its maker has sent it. Empty if he never has.</summary>
    public string ContentOf(int id) => (string?)Read("SELECT content FROM map WHERE id = $0", id).FirstOrDefault()?[0] ?? "";

    /// <summary>A number for one more map of a player.</summary>
    public int NextId() => Numbers("SELECT max(ifnull(max(id), 0) + 1, $0) FROM map", OwnMaps.FirstOfPlayers).Single();

    /// <summary>Keeps what is said about a map, and begins it if it is a new one.</summary>
    public void Keep(BuiltMap map) =>
        Write("INSERT INTO map VALUES ($0, $1, $2, '') ON CONFLICT (id) DO UPDATE SET info = $2", map.Info.map_id, map.Maker, map.Info.ToJson().ToJson());

    public void KeepContent(int id, string content) => Write("UPDATE map SET content = $1 WHERE id = $0", id, content);

    /// <summary>The numbers of the maps that come with the game, as they were kept last.</summary>
    public IReadOnlyList<int> Own => [.. Numbers("SELECT id FROM map WHERE id < $0", OwnMaps.FirstOfPlayers)];

    /// <summary>A public map for one player, by somebody else: one that he has not finished yet, as long as there is any. 0 if there is none at all.</summary>
    public int Draw(int player, int easiest, int hardest) => Numbers(
        $"""
        SELECT id FROM map INDEXED BY map_open LEFT JOIN map_deed ON map = id AND player = $0
        WHERE {IsListed} AND info ->> 'difficulty' BETWEEN $1 AND $2 AND maker <> $0
        ORDER BY ifnull(finished, 0), random() LIMIT 1
        """, player, easiest, hardest).FirstOrDefault();

    /// <summary>A public map for battles of a kind; 0 if there is none.</summary>
    /// <param name="kind">A <see cref="PVPMode"/>, if the mode has them.</param>
    public int Draw(CMapGameMode mode, int kind) => Numbers(
        $"SELECT id FROM map INDEXED BY map_open WHERE {IsOpen} AND info ->> 'map_mode' = $0 AND info ->> 'map_submode' = $1 ORDER BY random() LIMIT 1", (int)mode, kind).FirstOrDefault();

    /// <summary>
    /// The best maps for a single player. Recommended ones come first; and among equally good ones those that somebody likes, then those that somebody has
    /// tried. What nobody has judged is good if somebody likes it.
    /// </summary>
    /// <param name="choice">Any number above 0. As long as it is the same, so are those that are chosen among many equally good ones.</param>
    public IReadOnlyList<BuiltMap> Best(CMapRankType type, int count, int choice) =>
        [.. Read(type switch
        {
            CMapRankType.NewMap => Top("map_new", "public_date", "$0"),
            CMapRankType.MostPlayed => Top("map_played", "play_count", "$0"),
            _ => $"SELECT maker, info FROM ({Top("map_best", "review_score", "200", $"AND {IsGood}")})"
                + " ORDER BY info ->> 'featured' DESC, info ->> 'like_count' > 0 DESC, info ->> 'play_count' > 0 DESC, info ->> 'map_id' * $1 % 1000003 LIMIT $0",
        }, count, choice).Select(static row => new BuiltMap((int)(long)row[0], (string)row[1]))];

    static string Top(string index, string column, string count, string condition = "") =>
        $"SELECT maker, info FROM map INDEXED BY {index} WHERE {IsListed} {condition} ORDER BY info ->> 'featured' DESC, info ->> '{column}' DESC LIMIT {count}";

    /// <summary>How many maps of others somebody knows to the end.</summary>
    public int CountKnown(int player) => Numbers("SELECT count(*) FROM map_deed JOIN map ON id = map WHERE player = $0 AND known = 1 AND maker <> $0", player).Single();

    /// <summary>Notes what a player has done with a map.</summary>
    /// <returns>Whether he had not before.</returns>
    public bool Note(int player, int map, Deed deed)
    {
        Write("INSERT INTO map_deed (player, map, finished, liked) VALUES ($0, $1, 0, 0) ON CONFLICT DO NOTHING", player, map);
        var column = deed switch { Deed.Finished => "finished", Deed.Known => "known", _ => "liked" };
        return Write($"UPDATE map_deed SET {column} = 1 WHERE player = $0 AND map = $1 AND {column} = 0", player, map) > 0;
    }

    /// <summary>The maps of a player's run, and how far he has got with them.</summary>
    public IReadOnlyDictionary<int, Progress> RunOf(int player) =>
        Read("SELECT maps FROM map_run WHERE player = $0", player).Select(static row => JsonValue.Parse((string)row[0]).To<Dictionary<int, Progress>>()).FirstOrDefault() ?? [];

    public void KeepRun(int player, IReadOnlyDictionary<int, Progress> maps) =>
        Write("INSERT INTO map_run VALUES ($0, $1) ON CONFLICT (player) DO UPDATE SET maps = $1", player, JsonValue.From(maps).ToJson());

    /// <summary>Who has finished a map in no time at all does not know it yet.</summary>
    public enum Deed { Finished, Known, Liked }

    /// <summary>Never change the numbers: the file holds them.</summary>
    public enum Progress { Untried, Failed, Finished }
}
