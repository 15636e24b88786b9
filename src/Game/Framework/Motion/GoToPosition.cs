namespace Game.Framework.Motion;

/// <summary>Moves its object to a place, or to a thing that may itself be on its way.</summary>
public sealed class GoToPosition : Glide
{
    SceneObject? cacheTarget;
    Vector3 cachePositon, startPos;
    Action? onAnimationFinished;

    /// <summary>How high above a thing it ends, in metres: on a roof, say.</summary>
    public float Above { get; set; }

    /// <summary>Where it is going. If the target is destroyed, that is where it was last.</summary>
    Vector3 Goal => cachePositon = cacheTarget.Alive() is { } thing ? thing.Position + new Vector3(0, Above, 0) : cachePositon;

    public void GoTo(SceneObject target, float duration, Action? callback = null)
    {
        CatchUp();
        cacheTarget = target;
        Begin(duration, callback);
    }

    public void GoTo(Vector3 position, float duration, Action? callback = null)
    {
        CatchUp();
        (cacheTarget, cachePositon) = (null, position);
        Begin(duration, callback);
    }

    /// <summary>Changes the target on the way: it glides on from where it is, and arrives when it would have. One at rest is there at once.</summary>
    public void SetTarget(SceneObject? target)
    {
        cacheTarget = target;
        var goal = Goal;
        if (!IsMoving)
        {
            Object.Position = goal;
            onAnimationFinished?.Invoke();
        }
        else if (1 - Share is > 0.001f and var rest)
            startPos = goal + (Object.Position - goal) / rest;
    }

    /// <param name="callback">Called when it has arrived.</param>
    public void SetTarget(SceneObject? target, Action callback)
    {
        onAnimationFinished = callback;
        SetTarget(target);
    }

    protected override void Place(float share) => Object.Position = Vector3.Lerp(startPos, Goal, share);

    protected override void OnArrived() => onAnimationFinished?.Invoke();

    void Begin(float duration, Action? callback)
    {
        (startPos, onAnimationFinished) = (Object.Position, callback);
        SetOut(duration);
    }
}
