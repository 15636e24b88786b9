using Game.Net;

namespace Game.Social.Comments;

/// <summary>Brings the player's comments to everybody, and those of all others to him.</summary>
[ClientModule]
public sealed class NetBarragesModule : ClientMsgHandler, IInitAfterLogin
{
    [field: ThreadStatic] public static NetBarragesModule? Singleton { get => field.Alive(); private set; }

    /// <summary>What had been said lately when the player logged in, the oldest first.</summary>
    [field: ThreadStatic] public static List<BarrageInfo> barrages { get => field ??= []; private set; }

    /// <summary>Somebody says something now.</summary>
    [field: ThreadStatic] public static event Action<BarrageInfo>? onGetABarrage;

    [field: ThreadStatic] public static event Action<List<BarrageInfo>>? onGetBarrages;

    /// <summary>Begins with nothing: it may be another server than before.</summary>
    public override void Init()
    {
        (Singleton, barrages) = (this, []);
        RegisterHandler<BarrageInfo>(Msg.BARRAGES_BROADCAST, OnGetBroadCastBarrage);
    }

    public void InitAfterLogin() => GetBarrages();

    public void GetBarrages() => Ask<List<BarrageInfo>>(Msg.BARRAGES_GET, [], OnGetBarrages);

    public void SendABarrage(BarrageType t, string? content)
    {
        if (string.IsNullOrEmpty(content))
            DLog.L(static () => "弹幕不能为空");
        else
            Ask<BarrageErrorCode, string>(Msg.BARRAGES_REQUEST,
                [new BarrageInfo { barrageType = t, content = content, id = PlayerData.Singleton.GetInt(S.id) }], OnReceiveRequestBarrageCallBack);
    }

    /// <param name="masked">What the player has written, with stars for what nobody should read.</param>
    static void OnReceiveRequestBarrageCallBack(BarrageErrorCode err, string masked) => AlertView.ShowAlertView(err switch
    {
        BarrageErrorCode.Success => Localization.Get("danmaku_sent_success"),
        BarrageErrorCode.TooLong => Localization.Get("danmaku_fail_content_too_long"),
        BarrageErrorCode.ContainIllegalWords => Localization.Get("danmaku_fail_sensitive_words", masked.Replace('<', '‹')), // or it could be taken for a colour
        BarrageErrorCode.ContainUnsafeString => Localization.Get("danmaku_fail_unsafe_string"),
        BarrageErrorCode.NoFullScreenCard => Localization.Get("danmaku_fail_no_fullscreen_card"),
        BarrageErrorCode.BarrageTextReachLimit => Localization.Get("danmaku_fail_send_limit"),
        _ => Localization.Get(AltKey.Alt_Failed),
    }, null);

    static void OnGetBarrages(List<BarrageInfo> list)
    {
        barrages = list;
        onGetBarrages.Tell(list);
    }

    static void OnGetBroadCastBarrage(BarrageInfo comment) => onGetABarrage.Tell(comment);
}
