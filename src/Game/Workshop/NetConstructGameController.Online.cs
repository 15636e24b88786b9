using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;
using Game.Data.Scenes;

namespace Game.Workshop;

// An online battle: the server chooses the map, and everybody gets it from him.
public sealed partial class NetConstructGameController
{
    /// <summary>Server: how many maps of its pool it has had, for each kind of battle.</summary>
    [field: ThreadStatic] static Dictionary<GamePlayModeType, int> Turns => field ??= [];

    /// <summary>The game's own maps for battles by such rules.</summary>
    internal static IReadOnlyList<CMapContent> PoolOf(BaseGamePlayMode rules) => OwnMaps.PoolOf(KindOf(rules).Mode, KindOf(rules).Kind);

    static (CMapGameMode Mode, PVPMode Kind) KindOf(BaseGamePlayMode rules) => rules switch
    {
        PVEMode => (CMapGameMode.PVE, default),
        OccupiedMode => (CMapGameMode.PVP, PVPMode.Occupied),
        TeamFightMode => (CMapGameMode.PVP, PVPMode.TeamFight),
        _ => (CMapGameMode.PVP, PVPMode.ChaosFight),
    };

    /// <summary>What the battle was ordered for, if it suits the rules here; else the next of the game's own.</summary>
    static CMapContent ChooseMap()
    {
        var rules = NetGameController.instance!.WantGamePlayMode;
        var (mode, kind) = KindOf(rules);
        if (NetGameControllerBase.Order.Built is { } ordered && ordered.data.mode == mode && (mode != CMapGameMode.PVP || ordered.data.GetPVPModeType() == kind))
            return ordered;
        var (pool, turn) = (PoolOf(rules), Turns.GetValueOrDefault(rules.ModeType));
        Turns[rules.ModeType] = turn + 1;
        return pool[(NetGameControllerBase.Order.Turn + turn) % pool.Count];
    }

    /// <summary>Server: teams begin where the map says.</summary>
    void PublishStarts()
    {
        SceneObject[] At(int first) => [.. Enumerable.Range(first, Config.teamSize).SelectMany(Module.targetRoot.Find).Select(static place => place.Object)];
        TeamStartPosition.Set(At(CMapCommon.TEAM_A1_ID), At(CMapCommon.TEAM_A1_ID + Config.teamSize));
    }

    /// <summary>Who fights on somebody's map reads whose it is and what to do, and on the game's own only that.</summary>
    void TellWhose()
    {
        if (currentMapData is not { map_id: not 0 } map || NetGameController.instance?.WantGamePlayMode is not { } rules)
            return;
        var title = map.mapTitle != "" ? OwnMaps.WordsOf(map.map_id, map.mapTitle)
            : map.map_id >= OwnMaps.FirstOfPlayers ? Localization.Get("untitled") : Localization.Get(ArenaNames.KeyOf(BaseSceneController.GetCurrentSceneName()));
        var whose = rules is PVEMode
            ? Localization.Get("team_challenge_info_line", title, map.owner_name, map.map_id)
            : Localization.Get("pvp_submode_info_line", CMapCommon.GetSubModeString_PVP(map.data.GetPVPModeType()), title, map.owner_name, CMapCommon.MapCode_IntToCode(map.map_id));
        rules.CMapInGameInfo = $"{whose}\n{Localization.Get(rules.InGameModeKey)}";
    }
}
