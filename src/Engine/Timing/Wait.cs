namespace Engine.Timing;

/// <summary>What a routine waits for: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    readonly double until;
    readonly object? what;
    readonly int frame = Time.Frame;
    readonly bool isRealTime;

    Wait(Moment moment, double until = 0, bool isRealTime = false, object? what = null) =>
        (Moment, this.until, this.isRealTime, this.what) = (moment, until, isRealTime, what);

    /// <summary>Until the next frame, after its updates.</summary>
    public static Wait Frame => new(Moment.Frame);

    /// <summary>Until all late updates of this frame are done.</summary>
    public static Wait EndOfFrame => new(Moment.EndOfFrame);

    /// <summary>Until the physics of the next step are done; of this one, if it is still on its way.</summary>
    public static Wait Step => Steps(1);

    internal Moment Moment { get; }

    internal bool IsOver => Moment == Moment.Frame
        ? Time.Frame != frame && (isRealTime ? Time.RealNow : Time.Now) >= until && IsMet
        : Time.StepCount >= until;

    /// <summary>In the past: goes on to the frame in which it ends, if that has come since. Each is as long as a step there.</summary>
    internal bool Skip()
    {
        var end = Time.Now + Math.Max(1, Math.Ceiling((until - Time.Now) / Time.Step)) * Time.Step;
        if (Moment != Moment.Frame || isRealTime || what != null || !(end <= Time.Present))
            return false;
        Time.Now = end;
        return true;
    }

    bool IsMet
    {
        get
        {
            switch (what)
            {
                case Func<bool> condition:
                    return condition();
                case SceneLoad load:
                    return load.IsOver;
                case Task { IsCompleted: false }:
                    return false;
                case Task task:
                    task.GetAwaiter().GetResult(); // throws what the task has thrown
                    return true;
                default:
                    return true;
            }
        }
    }

    /// <summary>Until the physics of so many steps are done.</summary>
    public static Wait Steps(int count) => new(Moment.Step, until: Time.StepCount + count);

    /// <summary>Game time, which stands still at time scale 0. Zero seconds are one frame.</summary>
    public static Wait Seconds(float seconds) => new(Moment.Frame, until: Time.Now + seconds);

    public static Wait RealSeconds(float seconds) => new(Moment.Frame, until: Time.RealNow + seconds, isRealTime: true);

    /// <summary>Until the condition holds, looked at once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Moment.Frame, what: condition);

    /// <summary>Until the task is done. If it fails, the error is logged and the routine ends.</summary>
    public static Wait For(Task task) => new(Moment.Frame, what: task);

    /// <summary>Until the scene stands, or has failed to load.</summary>
    public static Wait For(SceneLoad load) => new(Moment.Frame, what: load);
}

/// <summary>When waiting routines are looked at.</summary>
enum Moment { Step, Frame, EndOfFrame }
