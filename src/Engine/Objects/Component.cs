namespace Engine.Objects;

/// <summary>
/// One concern of a scene object. Derive from it, set it up with an object initialiser, and override the hooks you need.
/// Leave constructors empty: <see cref="Object"/> is there from <see cref="OnCreate"/> on.
/// </summary>
public abstract partial class Component : IMortal
{
    List<Routine>? routines;

    public SceneObject Object { get; private set; } = null!;

    /// <summary>The component's own switch. See <see cref="IsActive"/> for what comes of it.</summary>
    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    /// <summary>Whether it takes part in the game now: it is enabled, and its object and all above are active.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Whether a routine of it is on its way.</summary>
    public bool IsAtWork => routines is { Count: > 0 };

    /// <summary>The heavier are updated first; equals in the order in which they became active. Asked for at that moment.</summary>
    protected virtual int Weight => 0;

    /// <summary>The whole tree stands and is wired. Runs once, when the object is active for the first time.</summary>
    protected virtual void OnCreate() { }

    /// <summary>Runs each time the component becomes active. Take here what <see cref="OnDisable"/> gives back.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Runs once, before the first update or step.</summary>
    protected virtual void OnStart() { }

    /// <summary>The rules of the game, every <see cref="Time.Step"/> seconds.</summary>
    protected virtual void OnFixedUpdate() { }

    /// <summary>What is seen and heard, every frame.</summary>
    protected virtual void OnUpdate() { }

    /// <summary>Runs every frame after all updates and routines: for what follows others, such as the camera.</summary>
    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisable() { }

    /// <summary>Runs once, after <see cref="OnDisable"/>, if <see cref="OnCreate"/> has run.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Runs a routine up to its first wait, and on from there. It ends with this component,
    /// or when the object is deactivated; disabling the component alone does not stop it.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (Object is { IsActive: true } && !IsDestroyed)
        {
            (routines ??= []).Add(routine);
            routine.Resume();
        }
        else
        {
            Log.Warn($"{this}: no routine can run on an inactive object.");
            routine.Stop();
        }
        return routine;
    }

    /// <summary>Does something later, in game time. It is a routine, and ends like one.</summary>
    public Routine After(float seconds, Action action) => Run(Later(Wait.Seconds(seconds), action));

    /// <summary>Does something later, in real time. It is a routine, and ends like one.</summary>
    public Routine AfterReal(float seconds, Action action) => Run(Later(Wait.RealSeconds(seconds), action));

    public void StopRoutines()
    {
        for (var i = routines?.Count ?? 0; i > 0; i--)
            if (i <= routines!.Count) // stopping one may stop others
                routines[i - 1].Stop();
    }

    public override string ToString() => $"{Object?.Path} ({GetType().Name})";

    static IEnumerator<Wait> Later(Wait wait, Action action)
    {
        yield return wait;
        action();
    }
}
