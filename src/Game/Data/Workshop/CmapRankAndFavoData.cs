/*
 * Carries what a list needs to know of a map but not its cells, which CMapContent holds; the
 * values come from an initialiser or are copied from an own map's record.
 */
namespace Game.Data.Workshop;

/// <summary>A public map as lists show it.</summary>
public sealed record CmapRankAndFavoData
{
    public int map_id { get; init; }
    public int player_id { get; init; }
    public string owner_name { get; init; } = "";
    public int map_version { get; init; }
    public int map_mode { get; init; }
    /// <summary>
    /// Means nothing without map_mode, which decides whether this is an SAMode or a PVPMode.
    /// </summary>
    public int map_subMode { get; init; }
    public int limit_type { get; init; }
    public string map_title { get; init; } = "";
    public DateTime public_date { get; init; }
    public int difficulty { get; init; }
    public int play_count { get; init; }
    public int finish_count { get; init; }
    public int like_count { get; init; }
    public int favos_count { get; init; }

    /// <summary>
    /// Has to be written out, since the constructor below keeps the language from supplying an
    /// empty one.
    /// </summary>
    public CmapRankAndFavoData() { }

    /// <summary>
    /// Player and owner name come from the caller, the rest from the map; counts that change there
    /// later do not change here.
    /// </summary>
    public CmapRankAndFavoData(int player, Cmap_infoDataClass map, string ownerName)
    {
        (map_id, player_id, owner_name, map_version, map_mode) = (map.map_id, player, ownerName, map.map_version, map.map_mode);
        (map_subMode, limit_type, map_title, public_date, difficulty) = (map.map_submode, map.limit_type, map.map_title, map.public_date, map.difficulty);
        (play_count, finish_count, like_count, favos_count) = (map.play_count, map.finish_count, map.like_count, map.favos_count);
    }
}
