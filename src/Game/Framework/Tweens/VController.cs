namespace Game.Framework.Tweens;

/// <summary>
/// Plays the tweens of an object and all below it as one: forward to show it, backward to hide it. Those with its <see cref="group"/> take part.
/// </summary>
public class VController : VComponent
{
    VBase[] tBases = [];
    VBase? lastT;
    bool inited, isStarting;
    bool? arrived, underWay;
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

    public void Play(bool forward) => Run(forward, resetOnPlay ? forward ? 0 : 1 : null);

    /// <summary>Shows or hides the target without a way there.</summary>
    public void PlayImmediately(bool forward) => Run(forward, forward ? 1 : 0);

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

    protected override void OnCreate() => HideAtFirst();

    /// <summary>If the tween that should arrive last is taken away or switched off, the run ends with the others.</summary>
    protected override void OnLateUpdate()
    {
        if (underWay is not { } forward || Array.Exists(tBases, static tween => tween is { isPlaying: true, IsActive: true }))
            return;
        underWay = null;
        if (lastT is { isPlaying: true })
            OnTweenFinished(forward);
    }

    /// <summary>What starts hidden within it goes first: its tweens are not for this controller.</summary>
    void HideAtFirst()
    {
        if (!StartsHidden || inited)
            return;
        foreach (var inner in Target.FindAllBelow<VController>())
            if (inner != this)
                inner.HideAtFirst();
        Init();
        Target.SetActive(false);
    }

    /// <param name="from">Where all tweens jump to first, if anywhere.</param>
    void Run(bool forward, float? from)
    {
        Init();
        if (forward)
            Target.SetActive(true);
        else if (!Target.IsActive)
            from = 0; // nobody sees the way
        arrived = tBases.Length == 0 ? forward : null;
        isStarting = true;
        try
        {
            foreach (var tween in tBases)
            {
                if (from is { } place)
                    tween.Alive()?.SetPercent(place);
                tween.Alive()?.Play(forward);
            }
        }
        finally
        {
            isStarting = false;
        }
        underWay = arrived == null ? forward : null;
        if (arrived is { } way)
            OnTweenFinished(way);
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
        tBases = Target.IsActive ? [.. Target.FindAllBelow<VBase>().Where(tween => tween.group == group && !IsOfInnerView(tween.Object))] : [];
        foreach (var tween in tBases)
            if (tween.Length >= duration)
                (duration, lastT) = (tween.Length, tween);
        lastT?.onTweenFinished += YieldFinished;
    }

    /// <summary>What starts hidden within the target has tweens of its own, even if it is open already.</summary>
    bool IsOfInnerView(SceneObject place)
    {
        for (var above = place; above != null && above != Target; above = above.Parent)
            if (above.Find<VController>() is { StartsHidden: true } inner && inner != this)
                return true;
        return false;
    }

    /// <summary>If it has arrived at once, the others have to be sent on their way first: who hears of it may turn them round.</summary>
    void YieldFinished(bool forward)
    {
        if (isStarting)
            arrived = forward;
        else
            OnTweenFinished(forward);
    }
}
