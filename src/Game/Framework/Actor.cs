namespace Game.Framework;

/// <summary>
/// Leads a tree of components that outlives all scenes: it starts them in three phases, brings work of other threads home, and keeps clocks.
/// </summary>
public class Actor : VBehaviour, IMainThreadAsync
{
    readonly List<VClock> clockPool = [];
    Application home = null!;

    /// <summary>What this actor is for.</summary>
    public string ActorName { get; set; } = "";

    /// <summary>The thread of the game.</summary>
    public int mainThreadId { get; private set; }

    /// <summary>Seconds that this frame takes in the game, which can be slowed down or paused.</summary>
    public float DeltaTime => Time.Delta;

    /// <summary>Seconds that this frame takes for the player.</summary>
    public float UnscaledDeltaTime => Time.RealDelta;

    protected override void OnCreate()
    {
        if (Object.Parent?.FindAbove<Actor>() == null)
            Scene.Keep(Object); // one below another lives as long as that one
        InitActor();
    }

    /// <summary>
    /// Starts all active components below, each phase on all of them before the next. Every call starts them anew.
    /// Those below another actor are left to that one.
    /// </summary>
    public void InitActor()
    {
        (home, mainThreadId) = (Application.Current, Environment.CurrentManagedThreadId);
        DLogWarning.L(() => $"启动Actor，线程ID为：{mainThreadId}");
        var behaviours = Object.FindAllBelow<VBehaviour>();
        behaviours.RemoveAll(behaviour => behaviour.Object.FindAbove<Actor>() != this);
        foreach (var member in behaviours.OfType<ObjectInActor>())
            member.actor = this;
        RunPhase(behaviours, static behaviour => behaviour.PreInitComponent());
        RunPhase(behaviours, static behaviour => behaviour.InitComponent());
        RunPhase(behaviours, static behaviour => behaviour.Init());
    }

    /// <summary>Does something on the game's thread: at once if this is it, else early in the next frame.</summary>
    public virtual void Post(Action action)
    {
        if (Environment.CurrentManagedThreadId == mainThreadId)
            Try(action, "Actor Post Action 出现异常：");
        else
            home.Post(() => Try(action, "Actor Update出现异常："));
    }

    /// <summary>Works on another thread. Whoever waits for the end hears of it, or of the failure, on the game's thread.</summary>
    public Task AsyncAction(Action action) => AsyncAction(() =>
    {
        action();
        return true;
    });

    /// <inheritdoc cref="AsyncAction(Action)"/>
    public Task<T> AsyncAction<T>(Func<T> function)
    {
        var end = new TaskCompletionSource<T>();
        Task.Run(function).ContinueWith(work => Post(() => end.SetFromTask(work)), TaskScheduler.Default);
        return end.Task;
    }

    /// <summary>Ends after some real time, on another thread.</summary>
    public Task Delay(float seconds) => Task.Delay((int)(seconds * 1000));

    /// <summary>
    /// Calls somebody every so many seconds of game time, from the next frame on. He gets the clock, to stop it with <see cref="RemoveClock"/>.
    /// </summary>
    public void AddClock(int interval, Action<VClock> action)
    {
        if (clockPool.Find(static clock => !clock.working) is { } free)
            free.Start(interval, action);
        else
            clockPool.Add(new(interval, action));
    }

    public void RemoveClock(VClock clock)
    {
        if (clockPool.Contains(clock))
            clock.Stop();
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < clockPool.Count; i++)
            try
            {
                clockPool[i].Update(DeltaTime);
            }
            catch (Exception error)
            {
                Report("Actor Clock出现异常：", error);
            }
    }

    static void RunPhase(List<VBehaviour> behaviours, Action<VBehaviour> phase)
    {
        foreach (var behaviour in behaviours)
            if (!behaviour.IsDestroyed)
                Try(() => phase(behaviour), "");
    }

    static void Try(Action action, string complaint)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Report(complaint, error);
        }
    }

    static void Report(string complaint, Exception error) => DLogError.L(() => $"{complaint}{error.Message}\r\n{error.StackTrace}");
}
