using Game.Account;
using Game.Battle.Peers;
using Game.Data.Battles;
using Game.Data.Matches;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Battle;

// What the game server says of rooms and battles.
public sealed partial class NetMatchTeamModule
{
    /// <summary>Begins without a room: it may be another server than before.</summary>
    public override void Init()
    {
        (Singleton, roomSeats, type, roomSetting, whyOut, Invitation) = (this, null, null, new(), [], null);
        DLogModule.L(static () => $"匹配模块启动：{LogLevel.Module}");
        RegisterRawStrHandler(Msg.MATCH_TEAM_REQUEST_MATCH, answer => OnReceiveMatch(JsonValue.Parse(answer ?? "{}")));
        RegisterHandler<BattleState>(Msg.MATCH_UPDATE_STATE, UpdateBattleState);
        RegisterHandler<int, string>(Msg.MATCH_TEAM_FRIEND_INVITED_BY_HOST, OnReceiveFriendInviteByHostCB);
        RegisterHandler<bool>(Msg.MATCH_TEAM_FRIEND_KICKOUT_BY_HOST, OnReceiveFriendKickOutByHostCB);
        RegisterHandler<MatchTeamSeatInfo[]?, MatchTeamType>(Msg.MATCH_TEAM_SYNC_ROOM_INFO, OnReceiveUpdateRoomSeats);
        RegisterHandler<MatchTeamSeatInfo[]?, MatchTeamType, MatchTeamSetting>(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, OnReceiveUpdateRoomSeatsWithRoomSetting);
        Network.Started += StepBack;
        BlackImageController.onPresentOrCloseBlackImage += RemindOfInvitation;
    }

    protected override void OnDestroy()
    {
        Network.Started -= StepBack;
        BlackImageController.onPresentOrCloseBlackImage -= RemindOfInvitation;
    }

    /// <summary>If there is a battle for the player, the server says so now. One to which he could have gone back is gone with an earlier server.</summary>
    public void InitAfterLogin()
    {
        if (HasBattle && battleRun != NetPlayerLoginModule.ServerRun && SceneFacts.Here.IsHome && !TankBaseSceneController.IsExplaining)
            AlertView.Explain(Localization.Get("server_anew"), Localization.Get("MB_ServerGone"));
        UpdateBattleState(BattleState.Idle);
    }

    internal static void UpdateBattleState(BattleState state)
    {
        (battleState, battleRun) = (state, NetPlayerLoginModule.ServerRun);
        onBattleStateChanged.Tell();
    }

    /// <summary>Tells the player why not. One code is for those who have been told already.</summary>
    public void ShowMatchError(MatchErrorCode ecode)
    {
        var word = ecode switch
        {
            MatchErrorCode.YouAreNotHost => "not_room_owner",
            MatchErrorCode.VersionNotSame => "friend_version_mismatch",
            MatchErrorCode.FriendAlreadyInvetied => "friend_already_invited",
            MatchErrorCode.FriendInGameOrAlreadyInRoom => "player_busy_or_in_room",
            MatchErrorCode.FriendNotOnLine => "friend_not_online",
            MatchErrorCode.IsNotFriend => "not_a_friend",
            MatchErrorCode.FriendAlreadyInvitiedByOther => "friend_invited_by_others",
            MatchErrorCode.HasNoEmptySeat => "no_empty_slots",
            MatchErrorCode.PVPVersionTooLow => "pvp_version_too_low",
            MatchErrorCode.NotRoom => "no_empty_rooms",
            MatchErrorCode.CreateRoomFailedNotIdle => "create_room_failed_not_idle",
            MatchErrorCode.JoinRoomFailedNotIdle => "join_room_failed_not_idle",
            MatchErrorCode.HasBeenKickOutByHost => "kicked_by_host",
            _ => null,
        };
        if (ecode == MatchErrorCode.CustomTeamModeNoPermission)
            OfferPermission("no_custom_team_permission");
        if (word != null)
            AlertView.ShowAlertViewByLocalizeKey(word, null);
    }

    /// <summary>Comes unasked, too: when all in the player's room are ready.</summary>
    void OnReceiveMatch(JsonValue answer)
    {
        int Number(string place) => answer[place]?.To<int>() ?? 0; // older servers say less
        OnReceiveMatchCB((MatchErrorCode)Number("0"), $"{answer["1"]}", Number("2"), new(Number("3"), Number("4")));
    }

    /// <summary>There is a battle for the player: he goes there at once.</summary>
    void OnReceiveMatchCB(MatchErrorCode err, string ip, int port, MatchedBattle matched)
    {
        onReceiveIPAndPort.Tell();
        if (err != MatchErrorCode.Success)
        {
            DLogWarning.L(() => $"请求房间失败：{err}");
            if (err == MatchErrorCode.FriendInGameOrAlreadyInRoom)
                AlertView.ShowAlertViewByLocalizeKey("you_share_a_room", null); // here it is the player himself who is in one
            else
                ShowMatchError(err);
            BlackImageController.instance?.ShowBlackImage(false, null);
            return;
        }
        AlertView.HideView();
        DLog.L(() => $"请求空房间IP和端口成功：{ip} {port}");
        battle = $"{ip}:{port}";
        TankBaseSceneController.GoToOnlineSceneOf(battle, matched);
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

    /// <summary>Only at home the player can answer. Elsewhere he reads it, and finds the letter if he comes home in time. What became of an earlier room is no
    /// news any more: he would take it for the end of this one.</summary>
    static void OnReceiveFriendInviteByHostCB(int fid, string nickName)
    {
        DLog.L(() => $"好友邀请组队：{fid} {nickName}");
        Invitation = (fid, nickName, Time.RealNow);
        AlertView.TakeBack(toldWhyOut);
        whyOut = [];
        RemindOfInvitation(isDark: false);
        onInviteByHostCB.Tell(fid, nickName);
    }

    /// <summary>Who goes from his map to a test drive, or back, may have missed it in the dark. He reads that he has a minute, and so it is.</summary>
    static void RemindOfInvitation(bool isDark)
    {
        if (!isDark && !SceneFacts.Here.IsHome && Invitation is var (_, friend, since) && Time.RealNow < since + Config_Common.InvitationTime - 60)
            Toast.Show(Localization.Get("invite_while_away", friend));
    }

    /// <summary>Whoever has not answered yet was in no room, and only his invitation is gone.</summary>
    static void OnReceiveFriendKickOutByHostCB(bool disbanded)
    {
        if (Invitation is not var (_, friend, _))
        {
            TellWhyOut(disbanded ? "room_disbanded" : "removed_by_host");
            Leave();
            return;
        }
        ForgetInvitation();
        Toast.Show(Localization.Get("invitation_withdrawn", friend));
        onInvitationWithdrawn.Tell();
    }

    /// <summary>The friend waits no more. The player may have been away, and reads who it was.</summary>
    public static void LetInvitationLapse()
    {
        if (Invitation is var (_, friend, _))
            TellWhyOut("invitation_lapsed", friend);
        ForgetInvitation();
    }

    void OnReceiveFriendConfirmJoinRoomCB(MatchErrorCode err)
    {
        if (err == MatchErrorCode.Success)
            onReceiveConfirmJoinRoomCB.Tell(err);
        else if (err == MatchErrorCode.HasBeenKickOutByHost)
            TellWhyOut("kicked_by_host");
        else
            ShowMatchError(err);
    }

    /// <summary>He has wanted it: that needs no answer.</summary>
    static void OnReceiveFriendLeftRoomCB()
    {
        if (SceneFacts.Here.IsHome)
            Toast.Show(Localization.Get("left_room"));
        Leave();
    }

    /// <summary>The player is out of his room.</summary>
    static void Leave()
    {
        DLog.L(static () => "收到玩家离开房间的信息");
        if (!HasCustomTeamPermission)
            roomType = MatchTeamType.Team; // he can open no other
        roomSetting = new(); // the choice of its host
        onUpdateRoomSeats.Tell(roomSeats = null);
    }

    /// <summary>Tells the player why he is out of his room, if he has not heard that yet. Only at home he has an eye for it.</summary>
    public static void TellWhyOut()
    {
        if (whyOut.Length == 0 || !SceneFacts.Here.IsHome)
            return;
        AlertView.Explain(whyOut);
        (toldWhyOut, whyOut) = (whyOut, []);
    }

    static void TellWhyOut([TextKey] string why, params object[] about)
    {
        whyOut = [Localization.Get(why, about)];
        TellWhyOut();
    }

    static void OnReceiveUpdateRoomSeats(MatchTeamSeatInfo[]? seats, MatchTeamType type) => Update(seats, type, roomSetting);

    internal static void OnReceiveUpdateRoomSeatsWithRoomSetting(MatchTeamSeatInfo[]? seats, MatchTeamType type, MatchTeamSetting setting) => Update(seats, type, setting);

    static void Update(MatchTeamSeatInfo[]? seats, MatchTeamType type, MatchTeamSetting setting)
    {
        DLog.L(static () => "收到更新玩家座位信息");
        seats = seats is { Length: > 0 } ? seats : null;
        Explain(seats);
        (roomSeats, kicked, roomRun) = (seats, 0, NetPlayerLoginModule.ServerRun);
        (roomType, roomSetting) = roomSeats != null ? (type, setting) : (MatchTeamType.Team, new());
        onUpdateRoomSeats.Tell(roomSeats);
    }

    /// <summary>Says what the player would not understand from the room alone: it is gone, a friend whom he has asked does not come, or the others wait for him.</summary>
    static void Explain(MatchTeamSeatInfo[]? seats)
    {
        if (seats == null && InMatch && roomRun != NetPlayerLoginModule.ServerRun)
            whyOut = [Localization.Get("server_anew"), Localization.Get("room_gone_with_server")];
        else if (seats == null && roomSeats?.Count(static seat => seat is { id: > 0, state: not MatchTeamPlayerState.Idle }) > 1)
            whyOut = [Localization.Get("room_lost")];
        else if (seats != null)
        {
            whyOut = [];
            if (SceneFacts.Here.IsHome && seats[0].id == OwnSeat?.id && roomSeats?.FirstOrDefault(IsMissing) is { id: > 0 } friend)
                Toast.Show(Localization.Get("friend_has_not_come", friend.nickName));
            else if (!IsRoomSeen && IsLast())
                Toast.Show(Localization.Get("all_ready_but_you"));
        }
        TellWhyOut();

        bool IsMissing(MatchTeamSeatInfo seat) => seat is { id: > 0, state: MatchTeamPlayerState.Idle } && seat.id != kicked && seats.All(other => other.id != seat.id);

        // Whoever has just changed his own mind knows that the others wait.
        bool IsLast() => OwnSeat is { state: < MatchTeamPlayerState.JoinedRoomReady } own && Unready(roomSeats!).Length > 1
            && Unready(seats).SequenceEqual([own.id]) && seats.Count(static seat => seat.id > 0) > 1;

        static int[] Unready(MatchTeamSeatInfo[] seats) =>
            [.. seats.Where(static seat => seat is { id: > 0, state: not MatchTeamPlayerState.JoinedRoomReady }).Select(static seat => seat.id)];
    }
}
