namespace Game.Account;

// The way from the server's answer to a player who is in: steps that others add, one after the other.
public abstract partial class BaseAppController
{
    int extraLoginActionIndex;
    bool isProcessingExtraLogin;

    /// <summary>Counts the steps of all logins, so that each can go on only once, and only in its own login.</summary>
    int turn;

    /// <summary>The player is logged in, and every extra step is done.</summary>
    public static event Action? onLogin { add => Application.AtHome(() => loggedIn += value); remove => Application.AtHome(() => loggedIn -= value); }

    public static event Action? onLogOut { add => Application.AtHome(() => loggedOut += value); remove => Application.AtHome(() => loggedOut -= value); }

    [field: ThreadStatic] static List<Action<Action>> extraLoginAction => field ??= [];

    /// <summary>Adds a step behind the others. It gets what to call when it is done. The same method added again takes the place of its old entry.</summary>
    public static void AddAdditionalLoginProcessing(Action<Action>? step)
    {
        if (step == null)
            return;
        extraLoginAction.RemoveAll(old => old.Method == step.Method);
        extraLoginAction.Add(step);
    }

    public virtual void LogOut()
    {
        isProcessingExtraLogin = false;
        loggedOut.Tell();
    }

    protected virtual void OnDisconnect() => isProcessingExtraLogin = false;

    /// <summary>The server has let the player in.</summary>
    protected virtual void OnLoginCallBack()
    {
        if (isProcessingExtraLogin)
        {
            DLog.L(() => "上一次额外登入流程尚未结束，忽略重复的登入回调");
            return;
        }
        (isProcessingExtraLogin, extraLoginActionIndex) = (true, 0);
        DoExtraLoginProcess();
    }

    protected virtual void DoExtraLoginProcess()
    {
        var own = ++turn;
        if (extraLoginActionIndex < extraLoginAction.Count)
            extraLoginAction[extraLoginActionIndex++](() =>
            {
                if (isProcessingExtraLogin && own == turn)
                    DoExtraLoginProcess();
            });
        else
        {
            isProcessingExtraLogin = false;
            OnLogin();
        }
    }

    protected virtual void OnLogin() => loggedIn.Tell();
}
