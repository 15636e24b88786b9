namespace Game.Data.Workshop;

/// <summary>
/// How the copies of an own map stand to each other. This device has the one that the player builds on, and the one that it has last sent to the game server or
/// fetched there; meanwhile another device may have sent a newer one.
/// </summary>
public static class MapCopies
{
    /// <summary>Whether the device has what the game server has now.</summary>
    public static bool IsFetched(Cmap_infoDataClass map) => map.map_hash.Length == 0 || CMapCenter.LoadNetMap(map.map_id, out var known) && STool.GetMD5(known) == map.map_hash;

    /// <summary>Whether the player has built here since the device last sent or fetched the map.</summary>
    public static bool IsChanged(Cmap_infoDataClass map) => CMapCenter.LoadLocalMap(map.map_id, out var own) && STool.GetMD5(own) != map.map_hash
        && !(CMapCenter.LoadNetMap(map.map_id, out var known) && known == own);

    /// <summary>Whether the player has finished the map as the game server has it now, for the tank that it asks for now: to hand it in, he need not do so again.</summary>
    public static bool IsPassed(Cmap_infoDataClass map) => LocalDBCtrl.GetString(PassKeyOf(map)) == PassFor(map, map.map_hash);

    /// <summary>The player has finished the copy that this device has from the game server.</summary>
    public static void Pass(Cmap_infoDataClass map)
    {
        if (CMapCenter.LoadNetMap(map.map_id, out var driven))
            LocalDBCtrl.SetString(PassKeyOf(map), PassFor(map, STool.GetMD5(driven)));
    }

    static string PassKeyOf(Cmap_infoDataClass map) => $"CMapPassed_{LocalDBCtrl.Owner}_{map.map_id}";

    static string PassFor(Cmap_infoDataClass map, string hash) => $"{hash} {map.limit_type}";

    /// <summary>Who has built on the practice table before he logged in finds that again.</summary>
    public static void TakePracticeAlong()
    {
        var (before, now) = (CMapCenter.GetMapKeyName(CMapCenter.PracticeMap, local: true, owner: "-1"), CMapCenter.GetMapKeyName(CMapCenter.PracticeMap, local: true));
        if (before == now || !LocalDBCtrl.HasKey(before) || LocalDBCtrl.HasKey(now))
            return;
        LocalDBCtrl.SetString(now, LocalDBCtrl.GetString(before));
        LocalDBCtrl.DeleteKey(before);
    }

    /// <summary>From now on he builds on what the game server has.</summary>
    public static void TakeFetched(int map)
    {
        if (CMapCenter.LoadNetMap(map, out var fetched))
            LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(map, local: true), fetched);
    }
}
