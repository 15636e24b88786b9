using Game.Account;

namespace Game.Net.Waiting;

/// <summary>
/// Keeps the player from pressing anything until the game server has answered him. If that takes a while, it says so; if it takes too long,
/// it gives up, and breaks the connection so that a sound one takes its place. Without a connection no answer can come, and he reads that at once.
/// </summary>
public sealed class NetRequestWaitingView : BaseView
{
    /// <summary>Seconds until the player sees that he waits, and from then on until it gives up.</summary>
    const float Patience = 1, LongestWait = 6;

    Routine? waiting;

    public enum State { idle, requestButViewNotPresented, requestAndViewPresented, canceling }

    [field: ThreadStatic] public static NetRequestWaitingView? instance { get; private set; }

    [field: ThreadStatic] public static State state { get; private set; }

    public required Label contentText { get; init; }

    /// <summary>Enabled from the request to its answer.</summary>
    public required InputBlock bg { get; init; }

    static bool IsWaiting => state is State.requestButViewNotPresented or State.requestAndViewPresented;

    /// <returns>Whether it waits for this message; if not, it still waits for another, or this is no place for it, or nobody can answer.</returns>
    public static bool RequestMsgCommand(ushort msg)
    {
        if (!BaseAppController.ShouldShowNetInfoView)
            return false;
        if (IsWaiting)
        {
            DLogWarning.L(() => "正在请求一个命令，无法重复申请");
            return false;
        }
        if (VNetworkManager.instance.Alive() != null && !VNetworkManager.IsConnected)
        {
            TellFailure();
            return false;
        }
        instance.Alive()?.Begin(msg);
        return true;
    }

    /// <returns>Whether anybody has waited.</returns>
    public static bool FinishMsgCommand()
    {
        if (state == State.idle)
            return false;
        instance.Alive()?.CloseView();
        return true;
    }

    protected override void OnCreate()
    {
        (instance, state) = (this, State.idle);
        VNetworkManager.onDisconnected += GiveUp;
        Scene.Loaded += CloseWithScene;
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        VNetworkManager.onDisconnected -= GiveUp;
        Scene.Loaded -= CloseWithScene;
        state = State.idle;
    }

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (!forward && state == State.canceling)
            End();
    }

    void Begin(ushort msg)
    {
        (bg.IsEnabled, state) = (true, State.requestButViewNotPresented);
        waiting?.Stop();
        waiting = Run(WaitForAnswer(msg));
    }

    IEnumerator<Wait> WaitForAnswer(ushort msg)
    {
        yield return Wait.RealSeconds(Patience);
        state = State.requestAndViewPresented;
        contentText.Key = "NRWV_Requesting";
        PresentView(true);
        yield return Wait.RealSeconds(LongestWait);
        DLogWarning.L(() => $"服务器没有回应消息{msg}");
        VNetworkManager.Disconnect();
    }

    void GiveUp()
    {
        if (IsWaiting)
            TellFailure();
        CloseView();
    }

    void CloseView()
    {
        if (state == State.requestButViewNotPresented)
        {
            waiting?.Stop();
            End();
        }
        else if (state == State.requestAndViewPresented)
        {
            waiting?.Stop();
            state = State.canceling;
            PresentView(false);
        }
    }

    void CloseWithScene(SceneLoad load) => CloseView();

    static void TellFailure() => Toast.Show(Localization.Get("NRVW_RequestFailed"));

    void End() => (bg.IsEnabled, state) = (false, State.idle);
}
