using Game.Account;
using Game.Combat;
using Game.Data.Matches;
using Game.Net;
using Game.Showcase;

namespace Game.Battle;

/// <summary>
/// Finds the player a battle, alone or with his friends. What it knows of the room that he shares with them outlives scenes: screens look at it, and at
/// <see cref="onUpdateRoomSeats"/>.
/// </summary>
[ClientModule]
public sealed partial class NetMatchTeamModule : ClientMsgHandler, IInitAfterLogin
{
    /// <summary>Where a search has led, as "address:port".</summary>
    string? battle;

    /// <summary>Whom the player himself has just sent away, and the runs of the server that has his room and his battle.</summary>
    [ThreadStatic] static int kicked, roomRun, battleRun;

    /// <summary>Why the player is in no room, as far as he has not heard it.</summary>
    [field: ThreadStatic] static string[] whyOut { get => field ?? []; set; }

    /// <summary>What he has heard of that last. He may still have it before him.</summary>
    [field: ThreadStatic] static string[] toldWhyOut { get => field ?? []; set; }

    [field: ThreadStatic] public static NetMatchTeamModule? Singleton { get; private set; }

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

    /// <summary>The server begins to look for a battle: from now on the player waits for it.</summary>
    [field: ThreadStatic] public static event Action? onRequestMatch;

    /// <summary>The server has an answer, be it a battle or a no.</summary>
    [field: ThreadStatic] public static event Action? onReceiveIPAndPort;

    /// <summary>What the server says of the player and battles.</summary>
    [field: ThreadStatic] public static BattleState battleState { get; private set; }

    /// <summary>Whether there is a battle that has a place for him: if he is at home, he can go back to it by <see cref="StartMatch"/>.</summary>
    public static bool HasBattle => battleState >= BattleState.Fighting;

    [field: ThreadStatic] public static event Action? onBattleStateChanged;

    /// <summary>Somebody has come, gone or changed. Null if the player is in no room any more.</summary>
    [field: ThreadStatic] public static event Action<MatchTeamSeatInfo[]?>? onUpdateRoomSeats;

    /// <summary>A friend, by his number and name, would like to have the player in his room.</summary>
    [field: ThreadStatic] public static event Action<int, string>? onInviteByHostCB;

    /// <summary>Who has asked last, and when, on the real clock; null once that is settled. The player may have been where he could not see it.</summary>
    [field: ThreadStatic] public static (int Id, string Name, double Since)? Invitation { get; private set; }

    /// <summary>The friend has changed his mind before the player has answered.</summary>
    [field: ThreadStatic] public static event Action? onInvitationWithdrawn;

    /// <summary>The player is in the room to which he has been asked.</summary>
    [field: ThreadStatic] public static event Action<MatchErrorCode>? onReceiveConfirmJoinRoomCB;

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

    /// <summary>From so many battles a day on they bring half.</summary>
    public int HalfBonusLimitPlayTimes => TableReader.DefaultConfig.pvp_half_bonus_limit;

    /// <summary>From so many battles a day on they bring nothing.</summary>
    public int NoneBonusLimitPlayTimes => TableReader.DefaultConfig.pvp_none_bonus_limit;

    /// <summary>Looks for a battle, once the player knows what it will bring.</summary>
    public void RequestMatch()
    {
        var played = PlayerData.Singleton.GetInt(S.today_pvp_times);
        if (played == HalfBonusLimitPlayTimes)
            AlertView.ShowAlertView(Localization.Get("play_count_reached_coin_reward_halved", played), _ => StartMatch(), confirm: "go_on");
        else if (played == NoneBonusLimitPlayTimes)
            AlertView.ShowAlertView(Localization.Get("play_count_reached_no_more_rewards", played), _ => StartMatch(), confirm: "go_on");
        else if (BaseAppController.CurrentIntVersion >= NetPlayerLoginModule.TargetNewVersion)
            StartMatch();
        else
        {
            AlertView.ShowAlertView(Localization.Get("new_version_detected_update_prompt", NetPlayerLoginModule.TargetNewVersion), null);
            BlackImageController.instance?.ShowBlackImage(false, null); // nothing comes that he could wait for
        }
    }

    public void StartMatch()
    {
        DLogDetail.L(static () => "请求空房间Ip和端口");
        onRequestMatch.Tell();
        Send(Msg.MATCH_TEAM_REQUEST_MATCH, GetMatchPlayerSetting());
    }

    /// <summary>What the player would take into a battle now.</summary>
    public MatchPlayerSetting GetMatchPlayerSetting()
    {
        var tank = ShowSingleTankController.GetSelectedOwnedTankType();
        BaseTankBody.TryGetLocalSelectedSecondShell(tank, out var second);
        return new(tank, BaseTankBody.GetTankSelectedShell(tank), TankSettingController.FailSafeModeProperty.V, LocalDBCtrl.GetBool(TankConfigName.SPVP_CasualMode),
            second, LocalDBCtrl.GetTankSelectedTrackID(tank), LocalDBCtrl.GetTankSelectedPaintID(tank), LocalDBCtrl.GetTankSelectedCpntID(tank));
    }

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

    /// <summary>Tells the player for what he would have to unlock rooms for six, and leads him there if he likes.</summary>
    public static void OfferPermission([TextKey] string why) => AlertView.ShowQueryView(Localization.Get(why), static isWanted =>
    {
        if (isWanted)
            onPermissionWanted.Tell();
    }, yes: "promotion_to_shop", no: "not_now");

    /// <summary>The player comes into the room to which he has been asked.</summary>
    public void RequestFriendConfirmJoinRoom() =>
        Ask<MatchErrorCode>(Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, [GetMatchPlayerSetting()], OnReceiveFriendConfirmJoinRoomCB);

    public void RequestFriendRefuseJoinRoom() => Ask(Msg.MATCH_TEAM_FRIEND_REFUSE_JOIN_ROOM, [], static () => DLog.L(static () => "拒绝加入游戏回调"));

    /// <summary>The player has answered, or need not any more.</summary>
    public static void ForgetInvitation() => Invitation = null;

    public void RequestSetState(MatchTeamPlayerState state) =>
        Ask(Msg.MATCH_TEAM_FRIEND_SET_STATE, [state], static () => DLog.L(static () => "收到玩家确认准备就绪或取消准备回调"));

    /// <summary>The player comes back from choosing what he takes along.</summary>
    public void RequestSetStateAndSetTankSetting() =>
        Ask(Msg.MATCH_TEAM_FRIEND_SET_STATE_TANK_SHELL, [MatchTeamPlayerState.JoinedRoom, GetMatchPlayerSetting()]);

    public void RequestLeftRoom() => Ask(Msg.MATCH_TEAM_FRIEND_LEFT_ROOM, [], OnReceiveFriendLeftRoomCB);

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

    /// <summary>Whoever goes to fight elsewhere is no longer ready: the match of his friends would pull him out of there.</summary>
    void StepBack(Role role)
    {
        if (OwnSeat is { state: MatchTeamPlayerState.JoinedRoomReady or MatchTeamPlayerState.Matching } && $"{Network.Address}:{Network.Port}" != battle)
            RequestSetState(MatchTeamPlayerState.JoinedRoom);
    }
}
