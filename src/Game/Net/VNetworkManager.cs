namespace Game.Net;

/// <summary>
/// Keeps the player connected: it connects again after every break, logs the player in again, and tells everybody.
/// Write it before the <see cref="Actor"/> on its object, so that it hears of the very first connection.
/// </summary>
public sealed class VNetworkManager : VComponent
{
    public const string SceneName_Start = "0Start", SceneName_Home = "1Home";

    /// <summary>Seconds between two looks at the network, before a new try after a break, and while there is no network at all.</summary>
    const float interval = 0.5f, pause = 1, delay = 5;

    float t;
    bool justDiconnected;

    [field: ThreadStatic] public static VNetworkManager? instance { get; private set; }

    /// <summary>How the server can be reached: told once at the start, and after each change.</summary>
    [field: ThreadStatic] public static event Action<Reach>? onNetWorkStateChanged;

    /// <summary>The game server has answered. If a login is due, it is on its way.</summary>
    [field: ThreadStatic] public static event Action? onConnected;

    /// <summary>The connection has broken, or could not be made. The next try is on its way.</summary>
    [field: ThreadStatic] public static event Action? onDisconnected;

    [field: ThreadStatic] public static event Action? onLogin;

    /// <summary>The player has left his account.</summary>
    [field: ThreadStatic] public static event Action? onLogOut;

    /// <summary>How the server could be reached when somebody last looked.</summary>
    [field: ThreadStatic] public static Reach cacheNetState { get; private set; }

    /// <summary>Whether there is a connection, and not only a try.</summary>
    [field: ThreadStatic] public static bool IsConnected { get; private set; }

    /// <summary>Whether the server knows who is playing. Only then does it keep what he does.</summary>
    [field: ThreadStatic] public static bool Logined { get; private set; }

    /// <summary>Whether the player has left his account. Then he alone decides when he comes back, wherever he still is.</summary>
    [field: ThreadStatic] public static bool HasLeft { get; private set; }

    public required BaseClient client { get; init; }

    public BaseLoginModule? loginModule { get; init; }

    /// <summary>Whether the player is logged in without being asked even where he would choose his account.</summary>
    public bool autoLoginAfterConnect { get; init; }

    internal Func<Reach> Look { get; init; } = static () => Reachability.Now;

    /// <summary>Breaks the connection, so that a sound one takes its place.</summary>
    public static void Disconnect() => instance.Alive()?.client.Disconnect();

    public void TestDisconnect() => client.Disconnect();

    /// <summary>The player has left his account; the connection stays, for the next one.</summary>
    internal static void OnLogOut()
    {
        (Logined, HasLeft) = (false, true);
        onLogOut.Tell();
    }

    protected override void OnCreate()
    {
        instance = this;
        client.onConnect += OnConnected;
        client.onDisconnect += OnDisconnected;
        loginModule?.onLogin += OnLogin;
        cacheNetState = Look();
        onNetWorkStateChanged.Tell(cacheNetState);
    }

    protected override void OnUpdate()
    {
        t += Time.RealDelta;
        if (t <= interval)
            return;
        t = 0;
        if (Look() is var state && state != cacheNetState)
            OnNetWorkChanged(state);
    }

    protected override void OnDestroy()
    {
        client.onConnect -= OnConnected;
        client.onDisconnect -= OnDisconnected;
        loginModule?.onLogin -= OnLogin;
        if (instance == this)
            IsConnected = Logined = HasLeft = false;
    }

    /// <summary>What went through the old network will not get through the new one.</summary>
    void OnNetWorkChanged(Reach state)
    {
        cacheNetState = state;
        DLog.L(() => $"网络状态已切换：{state}。主动断开链接，重新登入请求");
        onNetWorkStateChanged.Tell(state);
        client.Disconnect();
    }

    void OnConnected()
    {
        DLog.L(() => "ServerModule模块：连接服务器成功");
        IsConnected = true;
        var scene = BaseSceneController.GetCurrentSceneName();
        var willRequestLogin = !HasLeft && (autoLoginAfterConnect || scene != SceneName_Start);
        DLogWarning.L(() => $"[诊断] OnConnected 登入条件判断：autoLoginAfterConnect={autoLoginAfterConnect} 当前场景='{scene}' "
            + $"SceneName_Start='{SceneName_Start}' => willRequestLogin={willRequestLogin} loginModule={(loginModule == null ? "null" : "存在")}");
        if (!willRequestLogin)
            DLogWarning.L(() => "[诊断] OnConnected 未触发RequestLogin（条件不满足），服务端将无法识别此连接");
        else if (loginModule != null)
            Try(loginModule.RequestLogin, "OnConnected：RequestLogin 抛出异常：");
        TellAll(onConnected, "OnConnected：onConnected 订阅者抛出异常：");
        foreach (var member in Object.FindAllBelow<IInitAfterConnected>())
            Try(member.InitAfterConnected, "OnConnected：InitAfterConnected 抛出异常：");
    }

    void OnDisconnected()
    {
        DLogWarning.L(() => "[诊断] OnDisconnected 进入：连接已断开，将重新链接");
        justDiconnected = true;
        Try(ProtectedReconnect, "ProtectedReconnect 抛出异常！这会导致调用方后续逻辑被中断：");
        DLogWarning.L(() => "[诊断] OnDisconnected：ProtectedReconnect 已返回，准备触发 onDisconnected 回调");
        (IsConnected, Logined) = (false, false);
        DLogWarning.L(() => $"[诊断] OnDisconnected：即将调用 onDisconnected.Invoke()，订阅者数量={onDisconnected?.GetInvocationList().Length ?? 0}");
        TellAll(onDisconnected, "OnDisconnected：onDisconnected 订阅者抛出异常：");
        DLogWarning.L(() => "[诊断] OnDisconnected：onDisconnected.Invoke() 正常完成");
    }

    void OnLogin(JsonValue answer)
    {
        DLogDetail.L(() => "登入成功，即将启动其他模块");
        (Logined, HasLeft) = (true, false);
        TellAll(onLogin, "OnLogin：onLogin 订阅者抛出异常：");
        PlayerData.Singleton.TellLogin();
        foreach (var member in Object.FindAllBelow<IInitAfterLogin>())
            Try(member.InitAfterLogin, "OnLogin：InitAfterLogin 抛出异常：");
    }

    /// <summary>Sees to it that one try follows, and only one.</summary>
    void ProtectedReconnect()
    {
        DLogWarning.L(() => $"[诊断] ProtectedReconnect 进入。activeInHierarchy={Object.IsActive} enabled={IsEnabled} justDiconnected={justDiconnected}");
        StopRoutines();
        DLog.L(() => "尝试重连，将在1秒后开始连接");
        AfterReal(justDiconnected ? pause : delay, Reconnect);
        justDiconnected = false;
        DLogWarning.L(() => "[诊断] ProtectedReconnect 正常结束，重连协程已启动");
    }

    void Reconnect()
    {
        if (cacheNetState == Reach.None)
        {
            DLog.L(() => "准备连接，但网络不可达，重新请求重连");
            ProtectedReconnect();
            return;
        }
        DLog.L(() => "开始重新连接");
        client.Connect();
    }

    /// <summary>One listener that fails keeps nobody else from hearing.</summary>
    static void TellAll(Action? listeners, string complaint)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Try(listener, complaint);
    }

    static void Try(Action action, string complaint)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            DLogError.L(() => $"[诊断] {complaint}{error.Message}\r\n{error.StackTrace}");
        }
    }
}
