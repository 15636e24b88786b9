using Game.Data.Matches;
using Game.Data.Scenes;
using GameServer.Matches;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>
/// Lets friends share a room: one asks the others in, each says when he is ready, and then all of them go to battle. After each change everybody in it sees
/// the whole room. Rooms are gone with the server.
/// </summary>
sealed partial class RoomDesk : Desk
{
    readonly List<Room> rooms = [];

    MatchDesk Battles => field ??= Object.Get<MatchDesk>();

    public override void Init()
    {
        Answer<MatchTeamType, MatchPlayerSetting, int, int>(Msg.MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND, (player, type, loadout, seat, friend) => Open(player, type, loadout, seat, friend));
        Answer<int, int>(Msg.MATCH_TEAM_HOST_INVITE_FRIEND, (player, seat, friend) => RoomOf(player) is { } room ? Invite(room, player, seat, friend) : MatchErrorCode.YouAreNotHost);
        Answer<int>(Msg.MATCH_TEAM_HOST_KICKOUT_FRIEND, Kick);
        Answer<MatchTeamSetting>(Msg.MATCH_TEAM_HOST_SET_CUSTOM_TEAM, Choose);
        Answer<MatchPlayerSetting>(Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, (player, loadout) => Join(player, loadout));
        Answer(Msg.MATCH_TEAM_FRIEND_REFUSE_JOIN_ROOM, Refuse);
        Answer<MatchTeamPlayerState>(Msg.MATCH_TEAM_FRIEND_SET_STATE, (player, state) => SetState(player, state));
        Answer<MatchTeamPlayerState, MatchPlayerSetting>(Msg.MATCH_TEAM_FRIEND_SET_STATE_TANK_SHELL, SetState);
        Answer(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, Leave);
        Accounts.Entered += Welcome;
        Accounts.Left += Miss;
    }

    /// <summary>Somebody has pressed PLAY. If he is alone in his room, he does not need it any more; if not, he has to fight with his friends.</summary>
    public MatchErrorCode MaySeekAlone(Player player)
    {
        if (RoomOf(player) is not { } room)
            return MatchErrorCode.Success;
        if (room.IsShared)
            return MatchErrorCode.FriendInGameOrAlreadyInRoom;
        rooms.Remove(room);
        foreach (var asked in room.All.Where(asked => !asked.IsIn && !rooms.Exists(other => other.Find(asked.Id) != null))) // or he would take it for the end of his own
            Accounts.Tell(asked.Id, Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, new(true));
        Accounts.Tell(player, Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, Room.None);
        return MatchErrorCode.Success;
    }

    MatchErrorCode Open(Player player, MatchTeamType type, MatchPlayerSetting loadout, int seat, int friend)
    {
        if (RoomOf(player) != null)
            return MatchErrorCode.CreateRoomFailedAlreadyInARoom;
        if (Battles.Expects(player.Id))
            return MatchErrorCode.CreateRoomFailedNotIdle;
        if (InvitationOf(player) is { } invitation && invitation.Host.Id == friend)
            return Join(player, loadout); // they have asked each other
        if (type != MatchTeamType.Team && !(type == MatchTeamType.Customize && player.HasCustomTeamPermission))
            return MatchErrorCode.CustomTeamModeNoPermission;
        var room = new Room(type, new(player) { State = MatchTeamPlayerState.JoinedRoom, Loadout = Loadout.Check(player, loadout) });
        var answer = Invite(room, player, seat, friend);
        if (answer == MatchErrorCode.Success)
            rooms.Add(room);
        return answer;
    }

    MatchErrorCode Invite(Room room, Player host, int seat, int id)
    {
        if (room.Host.Id != host.Id)
            return MatchErrorCode.YouAreNotHost;
        if (!Accounts.StoreOf<FriendStore>().FriendsOf(host.Id).Contains(id))
            return MatchErrorCode.IsNotFriend;
        if (!Accounts.Online.TryGetValue(id, out var friend))
            return MatchErrorCode.FriendNotOnLine;
        if (friend.Build != host.Build)
            return MatchErrorCode.VersionNotSame;
        if (InvitationOf(friend) is { } other)
            return other == room ? MatchErrorCode.FriendAlreadyInvetied : MatchErrorCode.FriendAlreadyInvitiedByOther;
        if (Battles.Expects(id))
            return MatchErrorCode.FriendInGameOrAlreadyInRoom;
        if (RoomOf(friend) is { IsShared: true } shared)
            return shared == room ? Move(room, room.Find(id)!, seat) : MatchErrorCode.FriendInGameOrAlreadyInRoom;
        if (!room.Seat(new(friend) { Until = Time.RealNow + Config_Common.InvitationTime }, seat))
            return MatchErrorCode.HasNoEmptySeat;
        Accounts.Tell(friend, Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, new(host.Id, host.MainData!.nickname));
        Show(room);
        return MatchErrorCode.Success;
    }

    /// <summary>The host has asked a guest onto another seat, perhaps on the other side.</summary>
    MatchErrorCode Move(Room room, Roommate mate, int seat)
    {
        if (!room.IsFree(seat))
            return MatchErrorCode.FriendInGameOrAlreadyInRoom;
        StopSearch(room);
        room.Remove(mate);
        room.Seat(mate, seat);
        Show(room);
        return MatchErrorCode.Success;
    }

    Reply Kick(Player player, int id)
    {
        if (RoomOf(player) is not { } room || room.Host.Id != player.Id || id == player.Id || room.Find(id) is not { } mate)
            return Reply.Done;
        Remove(room, mate);
        Accounts.Tell(mate.Id, Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, new(false));
        return Reply.Done;
    }

    /// <summary>The host has chosen how they fight. What he may not choose, or nobody can, stays as it is without a choice.</summary>
    Reply Choose(Player player, MatchTeamSetting setting)
    {
        if (RoomOf(player) is not { } room || room.Host.Id != player.Id)
            return Reply.Done;
        StopSearch(room);
        var mayJoinForces = player.HasCustomTeamPermission && ArenaNames.SceneOf(ArenaNames.PveMap) != null;
        var (built, obstacle) = Battles.BuiltMaps.Find(setting.cmapCode ?? "", player.Id, room.Type);
        if (built != null && room.Type != MatchTeamType.Customize && !mayJoinForces)
            (built, obstacle) = (null, RoomMapErrorCode.NoPermission);
        var code = built != null ? CMapCommon.MapCode_IntToCode(built.map_id) : "";
        room.Setting = setting with
        {
            dontAddBot = room.Type == MatchTeamType.Customize && setting.dontAddBot, // others fight on one side, perhaps alone
            pvpMapIndex = built != null ? ArenaNames.For(built.data) : ArenaNames.ForSix.Contains(setting.pvpMapIndex) ? setting.pvpMapIndex : 0,
            pveMode = mayJoinForces && (setting.pveMode || built?.data.mode == CMapGameMode.PVE && code != room.Setting.cmapCode), // who types it wants to go there
            cmapCode = code,
            cmapTitle = built?.mapTitle ?? "",
        };
        Show(room);
        return obstacle;
    }

    MatchErrorCode Join(Player player, MatchPlayerSetting loadout)
    {
        if (InvitationOf(player) is not { } room)
            return RoomOf(player) is { IsShared: true } ? MatchErrorCode.Success // his friend has joined him first
                : MatchErrorCode.HasBeenKickOutByHost; // or it has lapsed
        if (Battles.Expects(player.Id) || MaySeekAlone(player) != MatchErrorCode.Success)
            return MatchErrorCode.JoinRoomFailedNotIdle;
        var mate = room.Find(player.Id)!;
        (mate.State, mate.Until, mate.Loadout) = (MatchTeamPlayerState.JoinedRoom, null, Loadout.Check(player, loadout));
        Show(room);
        return MatchErrorCode.Success;
    }

    Reply Refuse(Player player)
    {
        if (InvitationOf(player) is { } room)
            Remove(room, room.Find(player.Id)!);
        return Reply.Done;
    }

    /// <param name="loadout">What he takes along from now on; null if that has not changed.</param>
    Reply SetState(Player player, MatchTeamPlayerState state, MatchPlayerSetting? loadout = null)
    {
        if (RoomOf(player) is not { } room || state is not (MatchTeamPlayerState.JoinedRoom or MatchTeamPlayerState.JoinedRoomConfig or MatchTeamPlayerState.JoinedRoomReady))
            return Reply.Done;
        var mate = room.Find(player.Id)!;
        if (state == MatchTeamPlayerState.JoinedRoomReady && mate.State == MatchTeamPlayerState.Matching || Battles.Expects(player.Id))
            return Reply.Done; // he is on his way, or his battle waits for him
        StopSearch(room);
        (mate.State, mate.Loadout) = (state, loadout == null ? mate.Loadout : Loadout.Check(player, loadout));
        Show(room);
        return Reply.Done;
    }

    Reply Leave(Player player)
    {
        if (RoomOf(player) is { } room)
            Remove(room, room.Find(player.Id)!);
        return Reply.Done;
    }

    /// <summary>Where he is.</summary>
    Room? RoomOf(Player player) => rooms.Find(room => room.Find(player.Id) is { IsIn: true });

    /// <summary>Where he has been asked to come.</summary>
    Room? InvitationOf(Player player) => rooms.Find(room => room.Find(player.Id) is { IsIn: false });
}
