namespace Game.Framework.Tweens;

/// <summary>
/// Moves one property of its object from a start to an end, and back: <c>new VScale { duration = 0.2f, animationCurve = Ease.Spring }</c>.
/// It runs on real time, so the interface moves while the game is paused. At rest it costs nothing.
/// </summary>
public abstract class VBase : VComponent
{
    float currentTime, mDelayTime, playMultiply = 1;
    bool isOneTime, isOneTimeDestroyObject;

    /// <summary>Whether it runs forward as soon as it starts.</summary>
    public bool playOnAwake { get; init; }

    /// <summary>Seconds from the start to the end.</summary>
    public float duration { get; set => field = MathF.Max(value, 0.0001f); } = 0.3f;

    /// <summary>Seconds to wait before a run from either end. One that is turned round on its way does not wait again.</summary>
    public float delay { get; set; }

    /// <summary>Where it is now: 0 is the start, 1 the end.</summary>
    public float percent { get; set; }

    /// <summary>Which <see cref="VController"/> it listens to: the one with the same number.</summary>
    public ushort group { get; set; }

    /// <summary>How it gets from 0 to 1; see <see cref="Ease"/>.</summary>
    public Func<float, float> animationCurve { get; set; } = Ease.Smooth;

    public VStyle playStyle { get; set; }

    /// <summary>Whether it follows the game's time, and stops with it.</summary>
    public bool UseNormalScaleTime { get; set; }

    public bool isPlaying { get; protected set; }
    public bool IsPlaying => isPlaying;

    /// <summary>Seconds with the wait before it.</summary>
    public float Length => duration + delay;

    public virtual ushort Group => group;

    /// <summary>It has arrived: true at the end, false back at the start.</summary>
    public event Action<bool>? onTweenFinished;

    /// <summary>Whether a curve that goes beyond 1 takes the property beyond its end.</summary>
    protected virtual bool MayOvershoot => false;

    /// <summary>Applies a value of the curve: 0 is the start, 1 the end.</summary>
    protected abstract void SetTrans(float value);

    /// <summary>Runs to the end, or back to the start, from wherever it is. If it is there already, it has finished before this returns.</summary>
    public virtual void Play(bool forward)
    {
        if (forward && percent == 1)
            PlayAtEnd();
        else if (!forward && percent == 0 && !Object.IsActive)
            PlayHiddenAtStart();
        else
        {
            Object.SetActive(true);
            isPlaying = true;
            IsEnabled = true;
            currentTime = duration * percent;
            playMultiply = forward ? 1 : -1;
            if (percent is 0 or 1)
                mDelayTime = delay;
            InitTrans();
        }
    }

    /// <summary>Stands still until the next <see cref="Play"/>, which goes on from here.</summary>
    public void Pause() => isPlaying = false;

    /// <summary>Jumps to a place on the way, and shows it at once.</summary>
    public void SetPercent(float p)
    {
        percent = p;
        currentTime = duration * p;
        InitTrans();
    }

    /// <summary>Shows the place where it is.</summary>
    public void InitTrans()
    {
        var value = animationCurve(percent);
        SetTrans(MayOvershoot ? value : Math.Clamp(value, 0, 1));
    }

    /// <summary>Adds a tween that takes itself off after its first run. Set it up and play it.</summary>
    /// <param name="destroyObject">Whether the object goes with it.</param>
    public static T AddOneTimeTween<T>(Component c, bool destroyObject = false) where T : VBase, new() =>
        c.Object.Add(new T { isOneTime = true, isOneTimeDestroyObject = destroyObject });

    /// <summary>Comes to rest after a run, and says so.</summary>
    protected virtual void AfterTweenFinish(bool forward)
    {
        isPlaying = false;
        IsEnabled = false;
        onTweenFinished.Tell(forward);
        if (!isOneTime)
            return;
        if (isOneTimeDestroyObject)
            Object.Destroy();
        else
            Object.Remove(this);
    }

    protected override void OnStart()
    {
        if (playOnAwake && !isPlaying)
        {
            isPlaying = true;
            SetPercent(0);
        }
        IsEnabled = isPlaying;
    }

    protected override void OnUpdate()
    {
        if (!isPlaying)
            return;
        var delta = UseNormalScaleTime ? Time.Delta : Time.RealDelta;
        if (mDelayTime > 0)
        {
            mDelayTime -= delta;
            return;
        }
        var finished = TurnAtEnds();
        percent = currentTime / duration;
        InitTrans();
        currentTime += delta * playMultiply;
        if (finished is { } forward)
            AfterTweenFinish(forward);
    }

    /// <summary>Does what the style asks for beyond an end, and answers in which direction the run is over, if it is.</summary>
    bool? TurnAtEnds()
    {
        var isPastEnd = currentTime > duration;
        if (!isPastEnd && currentTime >= 0)
            return null;
        currentTime = isPastEnd ? duration : 0;
        switch (playStyle)
        {
            case VStyle.Loop:
                currentTime = duration - currentTime;
                return null;
            case VStyle.PingPong:
            case VStyle.PingPongConce when isPastEnd:
                playMultiply = isPastEnd ? -1 : 1;
                return null;
            default:
                return isPastEnd;
        }
    }

    void PlayAtEnd()
    {
        if (playStyle == VStyle.Once)
            AfterTweenFinish(true);
        else if (playStyle == VStyle.Loop)
            currentTime = 0;
        else
            playMultiply = -1;
    }

    void PlayHiddenAtStart()
    {
        if (playStyle is VStyle.Once or VStyle.PingPongConce)
            AfterTweenFinish(false);
        else if (playStyle == VStyle.Loop)
            currentTime = duration;
        else
            playMultiply = 1;
    }
}
