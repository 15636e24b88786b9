namespace Game.Combat.Strips;

/// <summary>
/// Where the strip of a life object hangs, if not above its hull. It can glide to a second place and back, for tanks that change their shape.
/// </summary>
public sealed class HPProxy : VComponent
{
    Vector3 startPos, endPos;
    bool started, forward = true;
    float t;

    /// <summary>The way to the second place, in metres.</summary>
    public Vector3 offset { get; init; }

    /// <summary>Seconds.</summary>
    public float duration { get; init; } = 1;

    /// <param name="goForward">To the second place, or back. It may turn round on its way.</param>
    public void GoToTarget(bool goForward) => (forward, started) = (goForward, true);

    protected override void OnCreate() => (startPos, endPos) = (Object.LocalPosition, Object.LocalPosition + offset);

    protected override void OnLateUpdate()
    {
        if (!started)
            return;
        t = Math.Clamp(t + (forward ? 1 : -1) * Time.Delta / duration, 0, 1);
        started = t != (forward ? 1 : 0);
        Object.LocalPosition = Vector3.Lerp(startPos, endPos, Ease.Smooth(t));
    }
}
