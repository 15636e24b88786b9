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
        BaseAppController.onLogin += SendReport;
        BaseAppController.onSceneLoaded += TellAtHome;
    }

    protected override void OnDestroy()
    {
        BaseAppController.onLogin -= SendReport;
        BaseAppController.onSceneLoaded -= TellAtHome;
    }

    public void RequestChangeNickName(string nickName) => Ask<RenameErrcode, string>(Msg.PLAYER_CHANGE_NICKNAME, [nickName], OnReceivePlayerChangeNickName);

    /// <summary>The player wants out of the room for those who spoil the game of others.</summary>
    public void RequestAppealLeftPeaceRoom() => Ask(Msg.PLAYER_APPEAL_LEFT_PEACE_ROOM, [],
        static (ErrorCode code) => AlertView.ShowAlertViewByLocalizeKey(code == ErrorCode.Success ? AltKey.Alt_Succeeded : AltKey.Alt_Failed, null));

    /// <summary>The player would also fight weaker tanks, or would not any more.</summary>
    public void RequestSwitchAllowMatchDownGrade() => Ask(Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE, [], static () => DLog.L(static () => "设置匹配降级成功"));

    public void RequestSetMatchLevelLimit(int limit) => Ask(Msg.PLAYER_SET_MATCH_LEVEL_LIMIT, [limit], static () => DLog.L(static () => "设置房间匹配等级"));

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
