using Game.Net;

namespace Game.Account;

/// <summary>Asks the game server for what a player can change of himself, and for levels.</summary>
[ClientModule]
public sealed partial class NetPlayerInfoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetPlayerInfoModule? Singleton { get; private set; }

    public override void Init()
    {
        Singleton = this;
        DLogModule.L(static () => "玩家单机关卡模块启动");
        RegisterHandler<RenameErrcode, string>(Msg.PLAYER_CHANGE_NICKNAME, OnReceivePlayerChangeNickName);
        RegisterHandler<PlayerLevelsErrorCode>(Msg.PLAYER_PLAY_LEVEL, OnReceivePlayLevel);
        RegisterHandler<PlayerLevelsErrorCode, FinishLevelCallBack>(Msg.PLAYER_FINISH_LEVEL, OnReceiveFinishLevel);
        RegisterHandler<ErrorCode>(Msg.PLAYER_APPEAL_LEFT_PEACE_ROOM, static code =>
            AlertView.ShowAlertViewByLocalizeKey(code == ErrorCode.Success ? AltKey.Alt_Succeeded : AltKey.Alt_Failed, null));
        RegisterHandler(Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE, static () => DLog.L(static () => "设置匹配降级成功"));
        RegisterHandler(Msg.PLAYER_SET_MATCH_LEVEL_LIMIT, static () => DLog.L(static () => "设置房间匹配等级"));
        BaseAppController.onLogin += SendReport;
    }

    protected override void OnDestroy() => BaseAppController.onLogin -= SendReport;

    public void RequestChangeNickName(string nickName) => Send(Msg.PLAYER_CHANGE_NICKNAME, nickName);

    /// <summary>The player wants out of the room for those who spoil the game of others.</summary>
    public void RequestAppealLeftPeaceRoom() => Send(Msg.PLAYER_APPEAL_LEFT_PEACE_ROOM);

    /// <summary>The player would also fight weaker tanks, or would not any more.</summary>
    public void RequestSwitchAllowMatchDownGrade() => Send(Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE);

    public void RequestSetMatchLevelLimit(int limit) => Send(Msg.PLAYER_SET_MATCH_LEVEL_LIMIT, limit);

    /// <param name="avoidCheck">The word that nobody may have in his name.</param>
    static void OnReceivePlayerChangeNickName(RenameErrcode code, string avoidCheck)
    {
        var text = code switch
        {
            RenameErrcode.Success => Localization.Get(AltKey.Alt_Succeeded),
            RenameErrcode.UnKnown or RenameErrcode.NoRenameCard => Localization.Get(AltKey.Alt_Failed),
            RenameErrcode.TooLong => Localization.Get(AltKey.Alt_NickNameTooLong),
            RenameErrcode.IllegalWord => Localization.Get(AltKey.Alt_NickNameSensitive, avoidCheck),
            RenameErrcode.NotSafeStr => Localization.Get(AltKey.Alt_NickNameLetterError),
            _ => "",
        };
        if (text.Length > 0)
            AlertView.ShowAlertView(text, null);
    }
}
