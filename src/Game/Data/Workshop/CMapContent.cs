using System.Text.Json;

namespace Game.Data.Workshop;

/// <summary>A map that the game server gives out to be played or reviewed, with what is said about it.</summary>
public sealed record CMapContent
{
    public int map_id { get; init; }
    public int player_id { get; init; }
    public int version { get; init; }

    /// <summary>The tank that one has to drive there: a <see cref="TankType"/>, or 0 for any.</summary>
    public int limit_type { get; init; }

    /// <summary>A <see cref="CMapGameMode"/>.</summary>
    public int mode { get; init; }

    /// <summary>A <see cref="SAMode"/> or a <see cref="PVPMode"/>, as the mode has it.</summary>
    public int subMode { get; init; }
    public string mapTitle { get; init; } = "";
    public int difficulty { get; init; }
    public int review_score { get; init; }
    public string owner_name { get; init; } = "";
    public CMapData data { get; init; } = new();

    public CMapContent() { }

    /// <summary>One that a server has sent.</summary>
    /// <exception cref="JsonException">It is no map, or one that nobody could have built. The message says why.</exception>
    public static CMapContent Read(JsonValue? answer)
    {
        var map = answer?.To<CMapContent?>() ?? throw new JsonException("There is no map.");
        CMapData.Checked(map.data);
        return map;
    }

    /// <summary>An own map.</summary>
    public CMapContent(int player, Cmap_infoDataClass map, string mapJson, string ownerName)
    {
        (map_id, player_id, version, limit_type, mode) = (map.map_id, player, map.map_version, map.limit_type, map.map_mode);
        (subMode, mapTitle, difficulty, review_score, owner_name) = (map.map_submode, map.map_title, map.difficulty, map.review_score, ownerName);
        data = CMapData.Read(mapJson);
    }
}
