namespace Game.Account.Diagnostics;

/// <summary>Reports what goes wrong in this program. If it goes wrong frame after frame, it saves what can be saved and ends the game, which says why.</summary>
public sealed class ExceptionCollectorController : VComponent
{
    /// <summary>Faults that came right after another, in the very next frame, until the game gives up.</summary>
    const int Most = 5;

    int lastExceptionFrame = -10, continueExceptionTime;

    protected override void OnStart() => Log.Written += LogMessageReceived;
    protected override void OnDestroy() => Log.Written -= LogMessageReceived;

    void LogMessageReceived(LogLine line)
    {
        if (line is not { Kind: LogKind.Exception, Exception: { } error })
            return;
        DLog.L(() => Localization.Get("error_exception_take_screenshot", error.Message, error.StackTrace ?? ""));
        if (Time.Frame - lastExceptionFrame == 1 && ++continueExceptionTime == Most)
        {
            LocalDBCtrl.Save();
            Application.Current.Quit(error);
        }
        NetExceptionCollectorModule.ColExc(Localization.Get("consecutive_exception_error", error.Message, error.StackTrace ?? ""));
        lastExceptionFrame = Time.Frame;
    }
}
