using Game.Account;

namespace Game.Net.Waiting;

/// <summary>
/// Keeps the player from pressing anything until the game server has answered him. If that takes a while, it says so; if it takes too long,
/// it gives up, and breaks the connection so that a sound one takes its place. Whenever a connection breaks off his wait, he reads that he has to ask again.
/// </summary>
public sealed class NetRequestWaitingView : BaseView
{
    /// <summary>Seconds until the player sees that he waits, and from then on until it gives up.</summary>
    const float Patience = 1, LongestWait = 6;

    ushort currentMsg;
    Routine? waiting;

    public enum State { idle, requestButViewNotPresented, requestAndViewPresented, canceling }

    [field: ThreadStatic] public static NetRequestWaitingView? instance { get; private set; }

    [field: ThreadStatic] public static State state { get; private set; }

    public required VController cancelButtonCtrl { get; init; }

    public required Label contentText { get; init; }

    /// <summary>Enabled from the request to its answer.</summary>
    public required InputBlock bg { get; init; }

    string Failure => $"{Localization.Get("NRVW_RequestFailed")}：{currentMsg}";

    /// <returns>Whether it waits for this message; if not, it still waits for another, or this is no place for it.</returns>
    public static bool RequestMsgCommand(ushort msg)
    {
        if (!BaseAppController.ShouldShowNetInfoView)
            return false;
        if (state is State.requestButViewNotPresented or State.requestAndViewPresented)
        {
            DLogWarning.L(() => "正在请求一个命令，无法重复申请");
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

    public void OnCancelButtonClick() => CloseView();

    protected override void OnCreate()
    {
        (instance, state) = (this, State.idle);
        VNetworkManager.onDisconnected += BreakOff;
        Scene.Loaded += CloseWithScene;
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        VNetworkManager.onDisconnected -= BreakOff;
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
        (bg.IsEnabled, state, currentMsg) = (true, State.requestButViewNotPresented, msg);
        waiting?.Stop();
        waiting = Run(WaitForAnswer());
    }

    IEnumerator<Wait> WaitForAnswer()
    {
        yield return Wait.RealSeconds(Patience);
        state = State.requestAndViewPresented;
        contentText.Key = "NRWV_Requesting";
        PresentView(true);
        yield return Wait.RealSeconds(LongestWait);
        contentText.Text = Failure;
        cancelButtonCtrl.Play(true);
        VNetworkManager.Disconnect();
    }

    /// <summary>The view goes with the connection, and nobody could read it there.</summary>
    void BreakOff()
    {
        if (state is State.requestButViewNotPresented or State.requestAndViewPresented)
            Toast.Show(Failure);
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
            cancelButtonCtrl.Play(false);
        }
    }

    void CloseWithScene(SceneLoad load) => CloseView();

    void End() => (bg.IsEnabled, state) = (false, State.idle);
}
