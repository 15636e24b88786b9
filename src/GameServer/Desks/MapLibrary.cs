using System.Text.Json;
using GameServer.Accounts;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>All maps, with what their makers are told about them.</summary>
sealed class MapLibrary(AccountRegister accounts)
{
    /// <summary>What reviewers would say of the maps that come with the game.</summary>
    const int OwnScore = 7;

    public MapStore Store { get; } = accounts.StoreOf<MapStore>();

    /// <summary>Keeps what has changed about a map, and tells its maker.</summary>
    public void Keep(BuiltMap map)
    {
        Store.Keep(map);
        if (!map.IsOwn)
            accounts.With(map.Maker)?.FindOrAdd<Cmap_infoDataClass>(map.Info.map_id).Set(map.Info.ToJson());
    }

    /// <summary>The map whose code somebody has typed; null if there is none.</summary>
    public BuiltMap? Find(string code) => Store.Find(CMapCommon.MapCode_CodeToInt(code.Trim()));

    /// <summary>An own map of a player's; null if it is none.</summary>
    public BuiltMap? Of(Player player, int id) => Store.Find(id) is { } map && map.Maker == player.Id ? map : null;

    /// <summary>Whether one could play it, although nobody has looked at it yet. Only its maker knows, and so he has to be there.</summary>
    public bool IsSound(BuiltMap map) => accounts.Online.TryGetValue(map.Maker, out var maker) && CMapCommon.CheckMapIfLegal(maker, Store.ContentOf(map.Info.map_id)).errs.Count == 0;

    /// <summary>Whether a player may play it alone. Friends try a map before others get it: once it is public, its maker can't change it any more.</summary>
    public bool MayPlay(int player, BuiltMap map) => map.IsPublic || map.Maker == player || accounts.StoreOf<FriendStore>().FriendsOf(player).Contains(map.Maker);

    public string NameOf(int maker) => maker == 0 ? OwnMaps.House : accounts.Store.NameOf(maker) ?? "";

    /// <summary>A map as lists show it.</summary>
    public CmapRankAndFavoData Describe(BuiltMap map) => new(map.Maker, map.Info, NameOf(map.Maker));

    /// <summary>A map to be played; null if there is nothing to play yet, or what there is was never built with the editor.</summary>
    public CMapContent? Open(BuiltMap map)
    {
        if (map.IsOwn)
            return OwnMaps.All.GetValueOrDefault(map.Info.map_id);
        try
        {
            return Store.ContentOf(map.Info.map_id) is { Length: > 0 } text ? new(map.Maker, map.Info, text, NameOf(map.Maker)) : null;
        }
        catch (JsonException)
        {
            return null; // others may have a map beside it in their run
        }
    }

    /// <summary>The maps that come with the game are played and liked like all others. One that is no longer there is not public any more.</summary>
    public void Fill()
    {
        foreach (var id in Store.Own.Except(OwnMaps.All.Keys))
            Renew(Store.Find(id)!, static info => info.open_state = CMapCommon.MAP_STATE_IN_DESIGN_0);
        foreach (var (id, map) in OwnMaps.All)
            Renew(Store.Find(id) ?? new(0, new Cmap_infoDataClass { map_id = id }), info => (info.open_state, info.map_mode, info.map_submode, info.map_title, info.difficulty, info.review_score) =
                (CMapCommon.MAP_STATE_REVIEW_PASSED_3, map.mode, map.subMode, map.mapTitle, map.difficulty, OwnScore));

        void Renew(BuiltMap map, Action<Cmap_infoDataClass> change)
        {
            change(map.Info);
            Store.Keep(map);
        }
    }
}
