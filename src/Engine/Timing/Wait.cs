namespace Engine.Timing;

/// <summary>What a routine waits for: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    /// <summary>Until the next frame, after its updates.</summary>
    public static Wait Frame => new(Moment.Frame);

    /// <summary>Until all late updates of this frame are done.</summary>
    public static Wait EndOfFrame => new(Moment.EndOfFrame);

    /// <summary>Until the physics of the next step are done; of this one, if it is still on its way.</summary>
    public static Wait Step => Steps(1);

    /// <summary>Until the physics of so many more steps are done.</summary>
    public static Wait Steps(int count) => new(Moment.Step, step: Time.StepCount + count);

    /// <summary>Game time, which stands still at time scale 0. Zero seconds are one frame.</summary>
    public static Wait Seconds(float seconds) => new(Moment.Frame, gameTime: Time.Now + seconds);

    public static Wait RealSeconds(float seconds) => new(Moment.Frame, realTime: Time.RealNow + seconds);

    /// <summary>Until the condition holds, looked at once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Moment.Frame, condition: condition);

    /// <summary>Until the task is done. If it fails, the error is logged and the routine ends.</summary>
    public static Wait For(Task task) => new(Moment.Frame, task: task);

    /// <summary>Until a scene stands, or has failed to load.</summary>
    public static Wait For(SceneLoad load) => new(Moment.Frame, load: load);

    readonly double gameTime, realTime;
    readonly Func<bool>? condition;
    readonly Task? task;
    readonly SceneLoad? load;
    readonly int step, frame = Time.Frame;

    Wait(Moment moment, double gameTime = 0, double realTime = 0, int step = 0, Func<bool>? condition = null, Task? task = null, SceneLoad? load = null) =>
        (Moment, this.gameTime, this.realTime, this.step, this.condition, this.task, this.load) = (moment, gameTime, realTime, step, condition, task, load);

    internal Moment Moment { get; }

    internal bool IsOver
    {
        get
        {
            if (Moment != Moment.Frame)
                return Time.StepCount >= step;
            if (load is { IsOver: false } || Time.Frame == frame || Time.Now < gameTime || Time.RealNow < realTime || task is { IsCompleted: false })
                return false;
            task?.GetAwaiter().GetResult();
            return condition?.Invoke() ?? true;
        }
    }
}

/// <summary>When waiting routines are looked at.</summary>
enum Moment { Step, Frame, EndOfFrame }
