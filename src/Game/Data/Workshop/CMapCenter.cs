namespace Game.Data.Workshop;

/// <summary>What the workshop remembers from scene to scene, and the player's own maps on this device.</summary>
public static class CMapCenter
{
    /// <summary>What the player has set out for. He tries out what he builds, unless somebody says otherwise.</summary>
    public static CMapGameSceneMode CurrentGameSceneMode { get => wanted ?? CMapGameSceneMode.DesignMode; set => wanted = value; }
    [ThreadStatic] static CMapGameSceneMode? wanted;

    /// <summary>Whether he has set out for anything. If not, somebody has opened the scene by its name.</summary>
    public static bool HasSetOut => wanted != null;

    /// <summary>The map on which everybody may practise building. It is on this device alone: the game server knows nothing of it.</summary>
    public const int PracticeMap = 0;

    /// <summary>The own map that is being built or tried out.</summary>
    [field: ThreadStatic] public static int CurrentDesignMapID { get; set; }
    [field: ThreadStatic] public static CMapGameMode CurrentDesignMapGameMode { get; set; }

    /// <summary>The number of the review that is under way.</summary>
    [field: ThreadStatic] public static int ReviewID { get; set; }

    /// <summary>Whether the run is a challenge of the day. Otherwise somebody has typed the map's code.</summary>
    public static bool SABattleMode { get => !isByCode; set => isByCode = !value; }
    [ThreadStatic] static bool isByCode;

    /// <summary>The maps of the run or the review, by their numbers, in the order in which they come.</summary>
    [field: ThreadStatic] public static IReadOnlyDictionary<int, CMapContent>? CurrentSAMapDic { get; set; }

    /// <summary>What the map is called on which one plays alone, and who has built it. In the words of players.</summary>
    [field: ThreadStatic] public static string CurrentTitle { get => field ?? ""; set; }

    /// <summary>Whether the game server has given out the run, and wants to hear how it went. Without a line, one plays the game's own maps for oneself.</summary>
    [field: ThreadStatic] public static bool IsRunCounted { get; private set; }

    /// <summary>Whether anybody hears what the player thinks of a map, on his run. Of his own it does not count.</summary>
    public static bool AsksFor(int map) => CurrentGameSceneMode == CMapGameSceneMode.BattleMode && IsRunCounted && !PlayerData.Singleton.IfCmap_infoContainsData(map);

    /// <summary>The player is about to play these maps, one after another.</summary>
    /// <param name="isChallenge">See <see cref="SABattleMode"/>.</param>
    /// <param name="isCounted">See <see cref="IsRunCounted"/>.</param>
    public static void BeginRun(IEnumerable<CMapContent> maps, bool isChallenge = true, bool isCounted = false)
    {
        (CurrentSAMapDic, SABattleMode, IsRunCounted) = (maps.ToDictionary(static map => map.map_id), isChallenge, isCounted);
        CurrentGameSceneMode = CMapGameSceneMode.BattleMode;
    }

    /// <summary>The player is about to judge a map.</summary>
    /// <param name="review">See <see cref="ReviewID"/>.</param>
    public static void BeginReview(int review, CMapContent map)
    {
        (CurrentSAMapDic, ReviewID, IsRunCounted) = (new Dictionary<int, CMapContent> { [map.map_id] = map }, review, false);
        CurrentGameSceneMode = CMapGameSceneMode.ReviewMode;
    }

    /// <param name="local">The copy that is being built; otherwise the one that the game server has.</param>
    /// <param name="owner">The player who is logged in, unless given.</param>
    public static string GetMapKeyName(int id, bool local, string? owner = null) => $"CMap_{owner ?? LocalDBCtrl.Owner}_{id}_{(local ? "Local" : "Net")}";

    public static bool HasLocalMap(int id) => HasMap(id, local: true);
    public static bool HasNetMap(int id) => HasMap(id, local: false);
    public static bool LoadLocalMap(int id, out string mapJson) => LoadMap(id, local: true, out mapJson);
    public static bool LoadNetMap(int id, out string mapJson) => LoadMap(id, local: false, out mapJson);

    /// <summary>The own map that is being tried out: as he builds it now, or else as the game server has it. Null if it is not on this device.</summary>
    public static CMapContent? FindOwnMap()
    {
        var (id, player) = (CurrentDesignMapID, PlayerData.Singleton);
        if (!(CurrentGameSceneMode == CMapGameSceneMode.DesignMode ? LoadLocalMap(id, out var mapJson) : LoadNetMap(id, out mapJson)))
            return null;
        return JsonValue.ReadOrNull<CMapContent>(() => new(player.playerData?.id ?? 0, player.TryGetOneCmap_infoData(id, out var info) ? info
            : new() { map_id = id, map_title = Localization.Get("practice_table") }, mapJson, player.playerData?.nickname ?? ""));
    }

    static bool HasMap(int id, bool local) => (id == PracticeMap || PlayerData.Singleton.IfCmap_infoContainsData(id)) && LocalDBCtrl.HasKey(GetMapKeyName(id, local));

    static bool LoadMap(int id, bool local, out string mapJson)
    {
        mapJson = HasMap(id, local) ? LocalDBCtrl.GetString(GetMapKeyName(id, local)) : id == PracticeMap && !local ? OwnMaps.PracticeTable.ToJson() : "";
        return mapJson.Length > 0;
    }

    /// <summary>Whether there is something to send to the game server.</summary>
    public static MapModifyState GetMapModifyState(Cmap_infoDataClass map) =>
        map.open_state != CMapCommon.MAP_STATE_IN_DESIGN_0 ? MapModifyState.Synced
        : MapCopies.IsChanged(map) ? MapModifyState.Modified
        : map.map_hash.Length > 0 ? MapModifyState.Synced : MapModifyState.Empty;
}
