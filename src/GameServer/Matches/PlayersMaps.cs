using Game.Data.Scenes;
using GameServer.Desks;
using GameServer.Stores;

namespace GameServer.Matches;

/// <summary>Maps of players on which one fights: those that friends choose by their code, and, every other time when an arena for such maps is drawn, any public one.</summary>
sealed class PlayersMaps(MapLibrary maps)
{
    bool isTheirTurn;

    /// <summary>The map whose code a host has typed; null if they can't fight there. In a room of their own they may also try one that he is still building.</summary>
    public CMapContent? Find(string code, int host, MatchTeamType room)
    {
        var mode = room == MatchTeamType.Customize ? CMapGameMode.PVP : CMapGameMode.PVE;
        return maps.Store.Find(CMapCommon.MapCode_CodeToInt(code.Trim())) is { } map && map.Info.map_mode == (int)mode
            && (map.IsPublic || mode == CMapGameMode.PVP && map.Maker == host && maps.IsSound(map)) ? Open(map) : null;
    }

    /// <summary>Null if the arena has maps of its own, or it is their turn.</summary>
    public CMapContent? Draw(string arena)
    {
        var (mode, kind) = ArenaNames.ForBuilt.FirstOrDefault(entry => entry.Value == ArenaNames.NumberOf(arena)).Key;
        if (mode == CMapGameMode.SinglePlay)
            return null;
        isTheirTurn = !isTheirTurn;
        return isTheirTurn && maps.Store.Find(maps.Store.Draw(mode, (int)kind)) is { } map ? Open(map) : null;
    }

    /// <summary>Null if all would fall into the depth: a map can be public without anybody having tried it.</summary>
    CMapContent? Open(BuiltMap map) => maps.Open(map) is { } content && content.data.HasGround() ? content : null;
}
