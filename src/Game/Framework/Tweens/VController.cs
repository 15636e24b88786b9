namespace Game.Framework.Tweens;

/// <summary>
/// Plays the tweens of an object and all below it as one: forward to show it, backward to hide it. Those with its <see cref="group"/> take part.
/// </summary>
public class VController : VComponent
{
    VBase[] tBases = [];
    VBase? lastT;
    bool inited;
    float duration;

    /// <summary>What it shows and hides: its own object, unless given.</summary>
    public SceneObject? tTarget { get; set; }

    public ushort group { get; init; }

    /// <summary>Whether the target is switched off once it is hidden.</summary>
    public bool disableAfterFinish { get; set; } = true;

    /// <summary>Whether the target is switched off once it is shown, as a flash that is over.</summary>
    public bool disableAfterFowardFinish { get; set; }

    /// <summary>Whether each run begins at its start, wherever the last one was.</summary>
    public bool resetOnPlay { get; set; }

    /// <summary>Whether the target is out of sight until it is played. Write it switched on, or nobody finds its tweens and it appears without them.</summary>
    public bool StartsHidden { get; init; }

    /// <summary>Seconds until all have arrived, with their delays.</summary>
    public float Duration
    {
        get
        {
            Init();
            return duration;
        }
    }

    /// <summary>A run is over: true when it is shown, false when it is hidden.</summary>
    public event Action<bool>? onTweenFinished;

    SceneObject Target => tTarget ?? Object;

    public void Play(bool forward)
    {
        Begin(forward);
        foreach (var tween in tBases)
        {
            if (resetOnPlay)
                tween.Alive()?.SetPercent(forward ? 0 : 1);
            tween.Alive()?.Play(forward);
        }
        EndIfStill(forward);
    }

    /// <summary>Shows or hides the target without a way there.</summary>
    public void PlayImmediately(bool forward)
    {
        Begin(forward);
        foreach (var tween in tBases)
        {
            tween.Alive()?.SetPercent(forward ? 1 : 0);
            tween.Alive()?.Play(forward);
        }
        EndIfStill(forward);
    }

    public void Pause()
    {
        foreach (var tween in tBases)
            tween.Pause();
    }

    /// <summary>Jumps to a place on the way; see <see cref="VBase.percent"/>.</summary>
    public void SetPercent(float p)
    {
        Init();
        foreach (var tween in tBases)
            tween.Alive()?.SetPercent(p);
    }

    /// <summary>Looks for tweens again, after objects were added or switched on.</summary>
    public void Refresh()
    {
        inited = false;
        Init();
    }

    /// <summary>Ends a run. Who overrides it calls the base.</summary>
    protected virtual void OnTweenFinished(bool forward)
    {
        if (forward ? disableAfterFowardFinish : disableAfterFinish)
            Target.SetActive(false);
        onTweenFinished.Tell(forward);
    }

    protected override void OnCreate()
    {
        if (!StartsHidden || inited)
            return;
        Init();
        Target.SetActive(false);
    }

    void Begin(bool forward)
    {
        Init();
        if (forward)
            Target.SetActive(true);
    }

    void EndIfStill(bool forward)
    {
        if (tBases.Length == 0)
            OnTweenFinished(forward);
    }

    /// <summary>Finds the tweens that are active now, and listens to the one that arrives last.</summary>
    void Init()
    {
        if (inited && lastT.Alive() != null)
            return;
        inited = true;
        lastT?.onTweenFinished -= YieldFinished;
        lastT = null;
        duration = 0;
        tBases = Target.IsActive ? [.. Target.FindAllBelow<VBase>().Where(tween => tween.group == group)] : [];
        foreach (var tween in tBases)
            if (tween.Length >= duration)
                (duration, lastT) = (tween.Length, tween);
        lastT?.onTweenFinished += YieldFinished;
    }

    void YieldFinished(bool forward) => OnTweenFinished(forward);
}
