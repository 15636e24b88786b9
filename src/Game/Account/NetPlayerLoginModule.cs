using Game.Net;
using Game.Net.Waiting;

namespace Game.Account;

/// <summary>Gets the player an account, logs him in, and takes in what the game server sends of his data.</summary>
public sealed partial class NetPlayerLoginModule : BaseLoginModule, IInitAfterConnected
{
    /// <summary>The server may ask again while a login is still on its way.</summary>
    const int RELOGIN_THROTTLE_SECONDS = 10;

    MsgNeedShowWaitingViewHelper waitMsgViewHelper = null!;
    DateTime lastLoginRequestTime;

    /// <summary>Whether the account is in use on another device now. Two that take it from each other would never end.</summary>
    bool isElsewhere;

    /// <summary>Whether the player wants to get in, but there is no connection yet.</summary>
    bool isAwaited;

    /// <summary>Whether the server still owes an answer. If the connection breaks, it will not come.</summary>
    bool isAsked;

    /// <summary>Who a stranger is, once he has been let in.</summary>
    (int Id, string Password)? stranger;

    [field: ThreadStatic] public static NetPlayerLoginModule? Singleton { get; private set; }

    /// <summary>The newest version of the game, as the server has said at the last login; 0 until then.</summary>
    [field: ThreadStatic] public static int TargetNewVersion { get; private set; }

    /// <summary>The version that players find in Apple's store, as the server has said at the last login; 0 if it has not.</summary>
    [field: ThreadStatic] public static int AppleVersion { get; private set; }

    /// <summary>Another number each time the game server starts: battles and rooms are gone with its last run. 0 if it has not said.</summary>
    [field: ThreadStatic] public static int ServerRun { get; private set; }

    /// <summary>The counts of the day have begun anew.</summary>
    [field: ThreadStatic] public static event Action? onDailyRefreshed;

    /// <summary>The server does not believe what a store or a platform says of the player. Who listens also tells him.</summary>
    [field: ThreadStatic] public static event Action<JsonValue>? onSocialLoginWithTokenFailed;

    /// <summary>The game is too old for the server. Who listens also tells the player.</summary>
    [field: ThreadStatic] public static event Action? onVersionTooLowAlert;

    /// <summary>
    /// Whether this is somebody new, whose account lasts as long as he is here. So many can play in one program: with the account of this device, they would
    /// throw each other out, and the player too.
    /// </summary>
    public bool IsStranger { get; init; }

    (int Id, string Password)? Account => IsStranger ? stranger : OwnAccount.Find();

    static DateTime Now => Time.Date.UtcDateTime;

    public override void Init()
    {
        Singleton = this;
        waitMsgViewHelper = Object.Get<MsgNeedShowWaitingViewHelper>();
        DLog.L(() => "玩家客户端登入模块启动成功");
        RegisterHandler(Msg.LOGIN, OnReceiveLogin);
        RegisterHandler(Msg.LOGOUT_NEW_DEVICE, OnReceiveLogoutCauseNewDevice);
        RegisterHandler(Msg.REQUEST_RELOGIN, OnReceiveRequestRelogin);
        RegisterHandler(Msg.SOCIAL_LOGIN, static () => { }); // the login answer says all
        RegisterHandler(Msg.SOCIAL_LOGIN_WITH_TOKEN, OnReceiveSocialLoginWithToken);
        RegisterHandler(Msg.CHANGE_PROPERTY, static changes => PlayerData.Singleton.ReceiveChangeJdata(changes!));
        RegisterHandler(Msg.CHANGE_PROPERTY_ADD_SUB_DATA, static additions => PlayerData.Singleton.ReceiveAddJdata(additions!));
        RegisterHandler(Msg.CHANGE_PROPERTY_CHANGE_SUB_DATA, static () => { }); // such changes come with the others
        RegisterHandler(Msg.CHANGE_PROPERTY_REMOVE_SUB_DATA, static removals => PlayerData.Singleton.ReceiveRemoveJdata(removals!));
        RegisterHandler(Msg.DAILY_REFRESH, OnReceiveDailyRefresh);
        RegisterHandler<string>(Msg.COMMON_ALERT_INFO, static text => AlertView.ShowAlertView(Localization.Get(text), null));
        Scene.Loaded += OnSceneLoaded;
        VNetworkManager.onDisconnected += OnDisconnected;
    }

    protected override void OnDestroy()
    {
        Scene.Loaded -= OnSceneLoaded;
        VNetworkManager.onDisconnected -= OnDisconnected;
    }

    public void InitAfterConnected()
    {
        if (isAwaited)
            RequestLogin();
    }

    void OnDisconnected() => (isAwaited, isAsked) = (isAwaited || isAsked, false);

    static void OnReceiveDailyRefresh()
    {
        DLogDetail.L(() => "每日刷新成功");
        onDailyRefreshed.Tell();
    }

    static void OnReceiveSocialBind(JsonValue? answer)
    {
        var state = answer?[S.state]?.ToString();
        if (state is not (S.success or S.failed))
            return;
        DLog.L(() => state == S.success ? "绑定成功" : "绑定失败");
        if (state == S.failed && answer![S.content] != null) // nobody could say who he is there
        {
            OnReceiveSocialLoginWithToken(answer);
            return;
        }
        AlertView.ShowAlertViewByLocalizeKey(state == S.success ? AltKey.Alt_Succeeded : AltKey.Alt_Failed, null);
    }

    void OnReceiveLogoutCauseNewDevice(JsonValue? answer)
    {
        isElsewhere = true;
        VNetworkManager.OnLogOut();
        TellElsewhere();
    }

    /// <summary>An alert goes with its scene, and he may not have read it.</summary>
    void OnSceneLoaded(SceneLoad load)
    {
        if (isElsewhere)
            TellElsewhere();
    }

    static void TellElsewhere() =>
        AlertView.ShowAlertViewByLocalizeKey("您的账号已在其他设备登入！", static _ => BaseAppController.Quit(), confirm: "quit_game");

    void OnReceiveRequestRelogin()
    {
        if (VNetworkManager.HasLeft || BaseAppController.Instance.Alive() is { InLoginScene: true }) // there he alone decides whether he wants in, and with which account
            return;
        if ((Now - lastLoginRequestTime).TotalSeconds < RELOGIN_THROTTLE_SECONDS)
        {
            DLogDetail.L(() => "收到服务端重新登入请求，但距上次登入不足10秒，忽略");
            return;
        }
        DLog.L(() => "收到服务端重新登入请求，尝试重新登入");
        RequestLogin();
    }

    static void OnReceiveSocialLoginWithToken(JsonValue? answer)
    {
        if (answer?[S.state]?.ToString() != S.failed)
            return;
        NetRequestWaitingView.FinishMsgCommand(); // it waits for another message, which will not come
        var text = answer[S.content]?.ToString() ?? Localization.Get("渠道登入失败");
        DLog.L(() => $"渠道 token 登入失败：{text}");
        if (onSocialLoginWithTokenFailed != null)
            onSocialLoginWithTokenFailed.Tell(answer);
        else
            AlertView.ShowAlertView(text, null);
    }
}
