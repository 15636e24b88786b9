namespace Game.Framework.Tools;

/// <summary>Tells how long something took that takes less than a second.</summary>
public sealed class StopWatcher
{
    DateTimeOffset start;

    public void Start() => start = Time.Date;

    /// <summary>The milliseconds since the start, without whole seconds. It starts again at once.</summary>
    public int Stop()
    {
        var passed = (Time.Date - start).Milliseconds;
        Start();
        return passed;
    }
}
