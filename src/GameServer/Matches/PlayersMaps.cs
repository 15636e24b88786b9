using Game.Data.Scenes;
using GameServer.Desks;
using GameServer.Stores;

namespace GameServer.Matches;

/// <summary>Maps of players on which one fights: those that friends choose by their code, and, every other time when an arena for such maps is drawn, any public one.</summary>
sealed class PlayersMaps(MapLibrary maps)
{
    bool isTheirTurn;

    /// <summary>How many battles there have been on the game's own maps in their place.</summary>
    public int OwnTurns { get; private set; }

    /// <summary>The map whose code a host has typed, or why they can't fight there. His own they may also try before others get it.</summary>
    public (CMapContent? Map, RoomMapErrorCode Obstacle) Find(string code, int host, MatchTeamType room)
    {
        if (maps.Find(code) is not { } map)
            return (null, RoomMapErrorCode.NoMap);
        var obstacle = ((CMapGameMode)map.Info.map_mode, room) switch
        {
            (CMapGameMode.SinglePlay, _) => maps.MayPlay(host, map) ? RoomMapErrorCode.ForOnePlayer : RoomMapErrorCode.NoMap,
            _ when !map.IsPublic && map.Maker != host => RoomMapErrorCode.NotPublic,
            (CMapGameMode.PVP, not MatchTeamType.Customize) => RoomMapErrorCode.NeedsRoomForSix,
            (CMapGameMode.PVE, MatchTeamType.Customize) => RoomMapErrorCode.NeedsTeamRoom,
            _ when !map.IsPublic && !maps.IsSound(map) => RoomMapErrorCode.Unfinished,
            _ => RoomMapErrorCode.Success,
        };
        if (obstacle != RoomMapErrorCode.Success)
            return (null, obstacle);
        return Open(map) is { } content ? (content, obstacle) : (null, RoomMapErrorCode.NoMap);
    }

    /// <summary>Null if the arena has maps of its own, or it is their turn.</summary>
    public CMapContent? Draw(string arena)
    {
        var (mode, kind) = ArenaNames.ForBuilt.FirstOrDefault(entry => entry.Value == ArenaNames.NumberOf(arena)).Key;
        if (mode == CMapGameMode.SinglePlay)
            return null;
        isTheirTurn = !isTheirTurn;
        if (isTheirTurn && maps.Store.Find(maps.Store.Draw(mode, (int)kind)) is { } map && Open(map) is { } theirs)
            return theirs;
        OwnTurns++;
        return null;
    }

    /// <summary>Null if all would fall into the depth there, or drown: a map may be public from times when that was not looked for.</summary>
    CMapContent? Open(BuiltMap map)
    {
        var faults = new List<MapFault>();
        if (maps.Open(map) is not { } content)
            return null;
        CMapCommon.Tool_CheckModeProblems(content.data, faults);
        return faults.Exists(static fault => fault.Error is CMapCheckErr.NO_GROUND or CMapCheckErr.WATER_TOO_HIGH) ? null : content;
    }
}
