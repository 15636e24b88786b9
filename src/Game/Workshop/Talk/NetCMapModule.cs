using Game.Account;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Workshop.Talk;

/// <summary>Talks with the game server about maps that players build: own ones to be kept, and those of others to be played.</summary>
[ClientModule]
public sealed partial class NetCMapModule : ClientMsgHandler
{
    /// <summary>Whether the next request for the ranks is the first one since the game has begun.</summary>
    bool firstRequest = true;

    [field: ThreadStatic] public static NetCMapModule? Singleton { get; private set; }

    /// <summary>More is known about the player's favourites.</summary>
    [field: ThreadStatic] public static event Action? onGetFavosMapInfoUpdate;

    /// <summary>The ranks are there.</summary>
    [field: ThreadStatic] public static event Action? onUpdateCmapRank;

    /// <summary>What is known about the player's favourites, by their numbers.</summary>
    [field: ThreadStatic] public static Dictionary<int, CmapRankAndFavoData> dicFavosMapInfo => field ??= [];

    [field: ThreadStatic] public static IReadOnlyDictionary<CMapRankType, List<CmapRankAndFavoData>> dicRankInfo { get => field ?? new Dictionary<CMapRankType, List<CmapRankAndFavoData>>(); set; }

    public override void Init()
    {
        DLogModule.L(static () => "构建工坊地图模块已启动");
        Singleton = this;
        dicFavosMapInfo.Clear(); // by the same numbers, a friend's server has other maps
        BaseAppController.onSceneLoaded += OnSceneChange;
    }

    protected override void OnDestroy() => BaseAppController.onSceneLoaded -= OnSceneChange;

    void OnSceneChange()
    {
        if (!SceneFacts.Here.IsHome)
            return;
        RequestCmapRank(firstRequest);
        firstRequest = false;
        CheckAndRequestFavoeInfo();
    }

    /// <summary>Asks about favourites of which nothing is known yet.</summary>
    /// <returns>Whether there are any.</returns>
    public static bool CheckAndRequestFavoeInfo()
    {
        var unknown = PlayerData.Singleton.GetAllCmap_favosData().Keys.Except(dicFavosMapInfo.Keys).ToList();
        if (unknown.Count > 0)
            Singleton?.RequestGetFavosInfo(unknown);
        return unknown.Count > 0;
    }

    public void RequestGetFavosInfo(IReadOnlyList<int> maps) => Ask(Msg.CMAP_PL_REQUEST_GET_FAVORITE, [maps], static (List<CmapRankAndFavoData> found) =>
    {
        foreach (var map in found)
            dicFavosMapInfo[map.map_id] = map;
        onGetFavosMapInfoUpdate?.Invoke();
    });

    public void RequestRemoveFavo(int map) => Claim(Msg.CMAP_PL_REQUEST_REMOVE_FAVORITE, [map], static (ErrorCode code) =>
    {
        if (code == ErrorCode.Success)
            Toast.Show(Localization.Get("removed")); // he may want to go on with the next one
        else
            AlertView.ShowAlertViewByLocalizeKey("removal_failed", null);
    });

    public void RequestCmapRank(bool forceUpdate) => Ask(Msg.CMAP_PL_REQUEST_RANK, [forceUpdate], static (Dictionary<CMapRankType, List<CmapRankAndFavoData>> ranks) =>
    {
        dicRankInfo = ranks;
        onUpdateCmapRank?.Invoke();
    });

    /// <summary>An order of somebody who looks after all maps.</summary>
    public void RequestSuperManangerCMD(string command) => Ask(Msg.CMAP_SUPER_MANAGER_CMD, [command], static (string answer) => AlertView.ShowAlertView(answer, null, isPlain: true));
}
