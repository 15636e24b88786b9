namespace Engine.Timing;

/// <summary>The clocks of the application on this thread, in seconds.</summary>
public static class Time
{
    /// <summary>The length of a step of the game's rules and physics.</summary>
    public const float Step = 0.02f;

    /// <summary>The most game time that one frame makes up for, however long the machine was busy: the game then slows down,
    /// and no clock of it outruns its steps.</summary>
    const float LongestDelta = 5 * Step;

    /// <summary>The longest real time that a frame is said to have taken, or else what moves on the screen would leap.</summary>
    const float LongestRealDelta = 0.25f;

    /// <summary>Game time since the last frame; within a step, <see cref="Step"/>.</summary>
    [field: ThreadStatic] public static float Delta { get; internal set; }

    /// <summary>Real time since the last frame.</summary>
    [field: ThreadStatic] public static float RealDelta { get; internal set; }

    /// <summary>Game time since the start. A double: a float is 8 ms off after a day.</summary>
    [field: ThreadStatic] public static double Now { get; internal set; }

    /// <summary>By how many seconds what is being done now comes too late. 0, unless somebody has gone back.</summary>
    public static float Late => Present is { } present ? (float)(present - Now) : 0;

    /// <summary>What it is really, while somebody has gone back.</summary>
    [field: ThreadStatic] internal static double? Present { get; set; }

    /// <summary>Real time since the start, all of it.</summary>
    [field: ThreadStatic] public static double RealNow { get; internal set; }

    /// <summary>The date and the time of day. A test can set it; from then on it goes with <see cref="RealNow"/>.</summary>
    public static DateTimeOffset Date
    {
        get => Turned is var (date, at) ? date.AddSeconds(RealNow - at) : DateTimeOffset.Now;
        set => Turned = (value, RealNow);
    }

    [field: ThreadStatic] static (DateTimeOffset Date, double At)? Turned { get; set; }

    /// <summary>The speed of game time: 1 as a rule, 0 while the game is paused.</summary>
    [field: ThreadStatic] public static float Scale { get; set; }

    /// <summary>The number of this frame.</summary>
    [field: ThreadStatic] public static int Frame { get; internal set; }

    /// <summary>How many steps are behind us.</summary>
    [field: ThreadStatic] public static int StepCount { get; internal set; }

    /// <summary>Game time since the scene was loaded.</summary>
    public static double SinceSceneLoad => Now - SceneLoadedAt;

    [field: ThreadStatic] internal static double SceneLoadedAt { private get; set; }

    /// <summary>Lets things begin so many seconds ago, for who has come too late.</summary>
    public static Past GoBack(float seconds) => new(seconds);

    internal static void Reset() =>
        (Delta, RealDelta, Now, Present, RealNow, Scale, Frame, StepCount, SceneLoadedAt, Turned) = (0, 0, 0, null, 0, 1, 0, 0, 0, null);

    internal static void Advance(float seconds)
    {
        Frame++;
        RealDelta = Math.Min(seconds, LongestRealDelta);
        RealNow += seconds;
        Delta = Math.Min(seconds * Scale, LongestDelta);
        Now += Delta;
    }
}
