namespace Game.Framework;

/// <summary>Calls somebody at regular times. Start it with <see cref="Actor.AddClock"/>.</summary>
/// <param name="interval">Seconds between two calls.</param>
public sealed class VClock(float interval, Action<VClock>? action)
{
    /// <summary>Seconds since the last call.</summary>
    float t;

    /// <summary>The frame in which it was started: it begins to count in the next one.</summary>
    int frame = Time.Frame;

    /// <summary>Whether it runs, or waits to be used again.</summary>
    public bool working { get; private set; } = true;

    internal void Start(float newInterval, Action<VClock> newAction) => (interval, action, t, working, frame) = (newInterval, newAction, 0, true, Time.Frame);

    internal void Stop() => (action, t, working) = (null, 0, false);

    /// <summary>Time beyond the interval is dropped: after a hitch, nobody is called twice.</summary>
    internal void Update(float seconds)
    {
        if (!working || frame == Time.Frame)
            return;
        t += seconds;
        if (t < interval)
            return;
        t = 0;
        action?.Invoke(this);
    }
}
