using System.Globalization;

namespace Game.Garage.Maps;

/// <summary>What the player has last seen of one of his maps on this device. The rest is news.</summary>
readonly record struct SeenMap(int State, int Likes)
{
    /// <summary>Whether others have come to like any of his maps.</summary>
    public static bool HasNews => PlayerData.Singleton.GetAllCmap_infoData().Values.Any(static map => Of(map).NewLikesOf(map) > 0);

    /// <summary>Nothing is news about a map that he sees here for the first time.</summary>
    public static SeenMap Of(Cmap_infoDataClass map) =>
        LocalDBCtrl.GetString(KeyOf(map)).Split(' ') is [var state, var likes] && Read(state) is { } known && Read(likes) is { } count ? new(known, count) : new(map.open_state, map.like_count);

    public int NewLikesOf(Cmap_infoDataClass map) => Math.Max(0, map.like_count - Likes);

    public void Keep(Cmap_infoDataClass map)
    {
        var text = $"{State} {Likes}";
        if (LocalDBCtrl.GetString(KeyOf(map)) != text)
            LocalDBCtrl.SetString(KeyOf(map), text);
    }

    static string KeyOf(Cmap_infoDataClass map) => $"CMapSeen_{LocalDBCtrl.Owner}_{map.map_id}";

    static int? Read(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
