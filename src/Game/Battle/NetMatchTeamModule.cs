using Game.Account;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Battles;
using Game.Data.Matches;
using Game.Data.Scenes;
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

    /// <summary>The run of the server that has his battle.</summary>
    [ThreadStatic] static int battleRun;

    [field: ThreadStatic] public static NetMatchTeamModule? Singleton { get; private set; }

    /// <summary>The server begins to look for a battle: from now on the player waits for it.</summary>
    [field: ThreadStatic] public static event Action? onRequestMatch;

    /// <summary>The server has an answer, be it a battle or a no.</summary>
    [field: ThreadStatic] public static event Action? onReceiveIPAndPort;

    /// <summary>What the server says of the player and battles.</summary>
    [field: ThreadStatic] public static BattleState battleState { get; private set; }

    /// <summary>Whether there is a battle that has a place for him: if he is at home, he can go back to it by <see cref="StartMatch"/>.</summary>
    public static bool HasBattle => battleState >= BattleState.Fighting;

    [field: ThreadStatic] public static event Action? onBattleStateChanged;

    /// <summary>From so many battles a day on they bring half.</summary>
    public int HalfBonusLimitPlayTimes => TableReader.DefaultConfig.pvp_half_bonus_limit;

    /// <summary>From so many battles a day on they bring nothing.</summary>
    public int NoneBonusLimitPlayTimes => TableReader.DefaultConfig.pvp_none_bonus_limit;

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

    internal static void UpdateBattleState(BattleState state)
    {
        (battleState, battleRun) = (state, NetPlayerLoginModule.ServerRun);
        onBattleStateChanged.Tell();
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
}
