namespace Engine.Animation;

/// <summary>
/// Moves its object and the parts below by clips, one at a time. Each clip remembers its own time: playing goes on from there, a clip that ends stands at
/// time 0 again, and the parts stay as its last moment left them.
/// </summary>
public sealed class ClipPlayer : Component
{
    readonly Dictionary<string, MovedPart> parts = [];
    ClipState[]? states;
    ClipState? current;
    float fadeSeconds, faded;
    bool wasForward;

    /// <summary>The first is the one that plays until another is chosen.</summary>
    public required IReadOnlyList<Clip> Clips { get; init; }

    /// <summary>Whether the first clip runs from the start.</summary>
    public bool PlaysAtOnce { get; init; }

    /// <summary>Whether it goes on while the game is paused.</summary>
    public bool UsesRealTime { get; init; }

    public bool IsPlaying { get; private set; }

    /// <summary>The chosen clip, with its time and speed.</summary>
    public ClipState State => current ??= States[0];

    /// <summary>Seconds that the chosen clip takes.</summary>
    public float Length => State.Length;

    /// <summary>A clip has run to its end, or back to its start. It did not, if it was stopped or another took over.</summary>
    public event Action<Clip>? Ended;

    ClipState[] States => states ??= [.. Clips.Select(clip => new ClipState(clip))];

    /// <summary>Chooses a clip without playing it. One that runs is stopped.</summary>
    public void Choose(string clip)
    {
        var chosen = Array.Find(States, state => state.Clip.Name == clip)
            ?? throw new KeyNotFoundException($"{this} has no clip \"{clip}\". It has: {string.Join(", ", Clips.Select(clip => clip.Name))}.");
        IsPlaying &= chosen == State;
        current = chosen;
    }

    /// <summary>Plays a clip, and lets the parts glide into it from where they are.</summary>
    public void FadeTo(string clip, float seconds)
    {
        Choose(clip);
        foreach (var part in State.Clip.Motions.Keys)
            Find(part).Remember();
        PlayForward();
        (fadeSeconds, faded) = (seconds, 0);
    }

    public void PlayForward()
    {
        wasForward = true;
        Play(speed: 1);
    }

    /// <summary>Plays, unless the last call for this was for forward too.</summary>
    public void PlayForwardIfNotPlayed()
    {
        if (!wasForward)
            PlayForward();
    }

    /// <summary>Runs backwards from where it is. After it has played to its end, that is from the end.</summary>
    public void PlayBack()
    {
        if (wasForward && !IsPlaying && State.Time == 0)
            State.Time = Length;
        wasForward = false;
        Play(speed: -1);
    }

    /// <summary>Stops where it is.</summary>
    public void Pause() => IsPlaying = false;

    /// <summary>Stops, and will begin anew next time. The parts stay as they are.</summary>
    public void Stop()
    {
        IsPlaying = false;
        State.Time = 0;
    }

    /// <summary>Shows the first moment without playing.</summary>
    public void ResetToStart() => Sample(0);

    /// <summary>Shows the last moment, and stands there.</summary>
    public void SetToEnd()
    {
        Sample(Length);
        State.Time = Length;
    }

    /// <summary>Shows a moment of the chosen clip without playing.</summary>
    public void Sample(float time) => Show(time, share: 1);

    protected override void OnCreate()
    {
        foreach (var clip in Clips)
            foreach (var part in clip.Motions.Keys)
                Find(part); // before anybody moves it
    }

    protected override void OnStart()
    {
        if (PlaysAtOnce)
            PlayForward();
    }

    protected override void OnUpdate()
    {
        if (IsPlaying)
            GoOn(UsesRealTime ? Time.RealDelta : Time.Delta);
    }

    void GoOn(float delta)
    {
        var state = State;
        state.Time += delta * state.Speed;
        faded += delta;
        var isOver = state.Speed < 0 ? state.Time <= 0 : state.Time >= state.Length;
        if (isOver && state.Clip.IsEndless)
            state.Time -= MathF.Floor(state.Time / state.Length) * state.Length;
        else if (isOver)
        {
            Sample(state.Speed < 0 ? 0 : state.Length);
            Stop();
            Ended?.Invoke(state.Clip);
            return;
        }
        Show(state.Time, faded < fadeSeconds ? faded / fadeSeconds : 1);
    }

    void Play(float speed)
    {
        State.Speed = speed;
        IsPlaying = true;
        fadeSeconds = 0;
        if (Time.Late > 0)
            GoOn(Time.Late);
    }

    void Show(float time, float share)
    {
        foreach (var (part, motion) in State.Clip.Motions)
            Find(part).Show(motion, time, share);
    }

    MovedPart Find(string part) => parts.TryGetValue(part, out var known) ? known : parts[part] = new(Object.Part(part));
}
