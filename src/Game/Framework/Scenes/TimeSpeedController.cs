namespace Game.Framework.Scenes;

/// <summary>Decides how fast the game runs: the strongest slow motion counts, and a pause stops it.</summary>
public sealed class TimeSpeedController : Component
{
    readonly List<TimeSpeedChange> timeSpeedChangePool = [];

    [field: ThreadStatic] public static TimeSpeedController? instance { get; private set; }

    /// <summary>Whether game time stands still. Every change of scenes ends it.</summary>
    [field: ThreadStatic] public static bool pause { get; private set; }

    /// <summary>The speed without slow motion.</summary>
    public static float DefaultSpeed { get => usualSpeed ?? 1; set => usualSpeed = value; }

    [ThreadStatic] static float? usualSpeed;

    public static void AddTimeSpeedChangePool(TimeSpeedChange change) => instance.Alive()?.timeSpeedChangePool.Add(change);

    public static void Pause(bool value) => pause = value;

    protected override void OnCreate() => instance = this;

    protected override void OnUpdate()
    {
        var factor = 1f;
        foreach (var change in timeSpeedChangePool)
            if ((change.duration -= Time.RealDelta) > 0)
                factor = Math.Min(factor, change.slowDownPercent);
        timeSpeedChangePool.RemoveAll(static change => change.duration <= 0);
        Time.Scale = pause ? 0 : factor * DefaultSpeed;
    }
}
