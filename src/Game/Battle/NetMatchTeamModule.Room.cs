using Game.Data.Matches;
using Game.Net;

namespace Game.Battle;

// The room that the player shares with his friends, and what one can do there.
public sealed partial class NetMatchTeamModule
{
    [ThreadStatic] static MatchTeamType? type;

    /// <summary>The kind of the room, or of that which the player would open. What was chosen for another kind counts no more.</summary>
    public static MatchTeamType roomType
    {
        get => type ?? MatchTeamType.Team;
        set
        {
            if (value != roomType)
                roomSetting = new();
            type = value;
        }
    }

    /// <summary>What its host has chosen.</summary>
    [field: ThreadStatic] public static MatchTeamSetting roomSetting { get => field ??= new(); set; }

    /// <summary>Who is in the room, the host first; null if the player is in none.</summary>
    [field: ThreadStatic] public static MatchTeamSeatInfo[]? roomSeats { get; private set; }

    /// <summary>The seat for the friend who is asked next.</summary>
    [field: ThreadStatic] public static int inviteSeatIndex { get; set; }

    /// <summary>Somebody has come, gone or changed. Null if the player is in no room any more.</summary>
    [field: ThreadStatic] public static event Action<MatchTeamSeatInfo[]?>? onUpdateRoomSeats;

    /// <summary>He would like to see where he can unlock rooms for six.</summary>
    [field: ThreadStatic] public static event Action? onPermissionWanted;

    /// <summary>Whether he may have a room for six.</summary>
    public static bool HasCustomTeamPermission => PlayerData.Singleton.HasCustomTeamPermission;

    /// <summary>Whether he is in a room.</summary>
    public static bool InMatch => roomSeats is [{ id: > 0 }, ..];

    /// <summary>How many are in the room.</summary>
    public static int MatchCount => roomSeats?.Count(static seat => seat.id > 0) ?? 0;

    /// <summary>Whether he has the room before his eyes, and sees who gets ready.</summary>
    [field: ThreadStatic] public static bool IsRoomSeen { get; set; }

    /// <summary>The player's own seat; null if he is in no room.</summary>
    public static MatchTeamSeatInfo? OwnSeat => PlayerData.Singleton.playerData is { } player ? roomSeats?.FirstOrDefault(seat => seat.id == player.id) : null;

    /// <summary>Asks a friend into the player's room. If he has none, this makes it.</summary>
    public void InviteButtonRequestInvite(int fid)
    {
        if (InMatch)
            RequestHostInviteFriend(fid);
        else
            RequestCreateRoomAndInviteFriend(fid);
    }

    public void RequestCreateRoomAndInviteFriend(int fid)
    {
        if (roomType == MatchTeamType.Customize && !HasCustomTeamPermission)
        {
            OfferPermission("custom_team_permission_expired");
            return;
        }
        DLog.L(static () => "请求创建房间并邀请好友组队对战");
        var wish = roomSetting;
        Ask(Msg.MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND, [roomType, GetMatchPlayerSetting(), inviteSeatIndex, fid],
            (MatchErrorCode err) => OnReceiveCreateRoomAndInviteFriendCB(err, wish));
    }

    public void RequestHostInviteFriend(int fid)
    {
        DLog.L(static () => "请求邀请好友组队对战");
        Ask<MatchErrorCode>(Msg.MATCH_TEAM_HOST_INVITE_FRIEND, [inviteSeatIndex, fid], OnReceiveHostInviteFriendCB);
    }

    public void RequestHostKickOutFriend(int fid)
    {
        DLog.L(static () => "请求踢出好友");
        kicked = fid;
        Ask(Msg.MATCH_TEAM_HOST_KICKOUT_FRIEND, [fid]);
    }

    public void RequestHostSetCustomTeamState(MatchTeamSetting rSetting)
    {
        DLog.L(static () => "设置自定义房间状态");
        Ask(Msg.MATCH_TEAM_HOST_SET_CUSTOM_TEAM, [rSetting], (RoomMapErrorCode obstacle) =>
        {
            if (rSetting.cmapCode != "" && InMatch && roomSetting.cmapCode == "") // the room has changed already
                TellWhyNot(obstacle);
        });
    }

    public void RequestSetState(MatchTeamPlayerState state) =>
        Ask(Msg.MATCH_TEAM_FRIEND_SET_STATE, [state], static () => DLog.L(static () => "收到玩家确认准备就绪或取消准备回调"));

    /// <summary>The player comes back from choosing what he takes along.</summary>
    public void RequestSetStateAndSetTankSetting() =>
        Ask(Msg.MATCH_TEAM_FRIEND_SET_STATE_TANK_SHELL, [MatchTeamPlayerState.JoinedRoom, GetMatchPlayerSetting()]);

    public void RequestLeftRoom() => Ask(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, [], OnReceiveFriendLeftRoomCB);

    /// <summary>Tells the player for what he would have to unlock rooms for six, and leads him there if he likes.</summary>
    public static void OfferPermission([TextKey] string why) =>
        AlertView.ShowQueryView(Localization.Get(why), AlertView.IfYes(static () => onPermissionWanted.Tell()), yes: "promotion_to_shop", no: "not_now");

    /// <summary>The room does not take the map whose code its host has typed.</summary>
    static void TellWhyNot(RoomMapErrorCode obstacle)
    {
        if (obstacle == RoomMapErrorCode.NoPermission)
            OfferPermission("unlock_custom_team_to_test_pve");
        else
            AlertView.ShowAlertViewByLocalizeKey(obstacle switch
            {
                RoomMapErrorCode.NoMap => roomType == MatchTeamType.Customize ? "no_arena_with_code" : "no_mission_with_code",
                RoomMapErrorCode.ForOnePlayer => "map_is_for_one",
                RoomMapErrorCode.NeedsRoomForSix => "arena_needs_room_for_six",
                RoomMapErrorCode.NeedsTeamRoom => "mission_needs_team_room",
                RoomMapErrorCode.Unfinished => "own_map_unfinished",
                RoomMapErrorCode.NotPublic => "map_not_public",
                _ => AltKey.Alt_Failed, // older servers do not say why
            }, null);
    }

    /// <summary>A new room knows nothing yet of what its host has chosen before.</summary>
    void OnReceiveCreateRoomAndInviteFriendCB(MatchErrorCode err, MatchTeamSetting wish)
    {
        if (err == MatchErrorCode.Success && wish != roomSetting)
            RequestHostSetCustomTeamState(wish);
        Note(err, "创建房间并要求好友的回调，错误码：");
    }

    void OnReceiveHostInviteFriendCB(MatchErrorCode err) => Note(err, "邀请好友失败，错误码：");

    void Note(MatchErrorCode err, string words)
    {
        if (err == MatchErrorCode.Success)
            return;
        DLogWarning.L(() => $"{words}{err}");
        ShowMatchError(err);
    }

    /// <summary>Whoever goes to fight elsewhere is no longer ready: the match of his friends would pull him out of there.</summary>
    void StepBack(Role role)
    {
        if (OwnSeat is { state: MatchTeamPlayerState.JoinedRoomReady or MatchTeamPlayerState.Matching } && $"{Network.Address}:{Network.Port}" != battle)
            RequestSetState(MatchTeamPlayerState.JoinedRoom);
    }
}
