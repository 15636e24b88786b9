using GameServer.Matches;

namespace GameServer.Desks;

// Who comes and goes, and the way of all of them into battle.
sealed partial class RoomDesk
{
    /// <summary>Seconds that a seat waits for somebody whose line has broken.</summary>
    const double SeatWaits = 60;

    protected override void OnUpdate()
    {
        foreach (var room in rooms.ToArray())
            foreach (var mate in room.All.Where(static mate => mate.Until < Time.RealNow).ToArray())
                Remove(room, mate);
    }

    /// <summary>A game remembers its room while it is cut off, also if that is gone with its server: now it hears what is true.</summary>
    void Welcome(Player player)
    {
        if (RoomOf(player) is not { } room)
        {
            Accounts.Tell(player, Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, Room.None);
            return;
        }
        room.Find(player.Id)!.Until = null;
        Show(room);
    }

    /// <summary>Somebody's line has broken, or he has closed his game. Nobody waits for him in a battle that has not begun.</summary>
    void Miss(Player player)
    {
        if (RoomOf(player) is not { } room)
            return;
        var mate = room.Find(player.Id)!;
        mate.Until = Time.RealNow + SeatWaits;
        if (mate.State != MatchTeamPlayerState.InGame)
        {
            StopSearch(room);
            mate.State = MatchTeamPlayerState.JoinedRoom;
        }
        Show(room);
    }

    /// <summary>Somebody has left the battle of his friends. He is in their room again, and they still fight.</summary>
    public void ComeBack(int player)
    {
        if (rooms.Find(room => room.Find(player) is { State: MatchTeamPlayerState.InGame }) is not { } room)
            return;
        room.Find(player)!.State = MatchTeamPlayerState.JoinedRoom;
        Show(room);
    }

    /// <summary>Shows those in his room what a player is called now.</summary>
    public void TellName(Player player)
    {
        if (rooms.Find(room => room.Find(player.Id) != null) is not { } room)
            return;
        room.Find(player.Id)!.Name = player.MainData!.nickname;
        Show(room);
    }

    /// <summary>Without its host there is no room.</summary>
    void Remove(Room room, Roommate mate)
    {
        if (!rooms.Contains(room))
            return;
        StopSearch(room);
        room.Remove(mate);
        if (room.HasHost)
            Show(room);
        else
            Close(room);
    }

    void Close(Room room)
    {
        rooms.Remove(room);
        foreach (var mate in room.All)
            Accounts.Tell(mate.Id, Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, new(true));
    }

    /// <summary>Shows all members what has changed. If that was the last thing they were waiting for, they go to battle.</summary>
    void Show(Room room)
    {
        if (room.IsReady)
            Search(room);
        foreach (var mate in room.Members)
            Accounts.Tell(mate.Id, Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, room.News);
    }

    void Search(Room room)
    {
        MatchParty party = null!;
        party = room.Party = new(room.Fighters, room.Type, room.Setting, state => Hear(room, party, state));
        foreach (var mate in room.Members)
            mate.State = MatchTeamPlayerState.Matching;
        Accounts.Then(() => Battles.Seek(party));
    }

    /// <summary>Somebody is not ready any more. The others are.</summary>
    void StopSearch(Room room)
    {
        if (room.Party is not { } party || room.Members.All(static mate => mate.State != MatchTeamPlayerState.Matching))
            return;
        room.Party = null;
        Battles.GiveUp(party);
        foreach (var mate in room.Members)
            mate.State = MatchTeamPlayerState.JoinedRoomReady;
    }

    /// <summary>They have a battle, or it is over, or there is none for them. Their room may be gone by then.</summary>
    void Hear(Room room, MatchParty party, MatchTeamState state)
    {
        if (!rooms.Contains(room) || room.Party != party || state == MatchTeamState.Matching)
            return;
        if (state == MatchTeamState.Idle)
            room.Party = null;
        foreach (var mate in room.Members.Where(static mate => mate.State >= MatchTeamPlayerState.Matching))
            mate.State = state == MatchTeamState.InGame ? MatchTeamPlayerState.InGame : MatchTeamPlayerState.JoinedRoom;
        Show(room);
    }
}
