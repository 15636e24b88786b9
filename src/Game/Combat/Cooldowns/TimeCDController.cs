namespace Game.Combat.Cooldowns;

/// <summary>Lets the cooldowns and buffs of a battle run out. Each battle scene has one.</summary>
public sealed class TimeCDController : BaseBehaviour
{
    /// <summary>In the order in which they came. It keeps nothing alive: a tank's timers go with their tank.</summary>
    [field: ThreadStatic] static List<WeakReference<Timed>> Timers => field ??= [];

    /// <summary>Tells something of every frame from now on, until nobody refers to it any more.</summary>
    internal static void Join(Timed timer) => Timers.Add(new(timer));

    public override void MUpdate()
    {
        var (timers, kept) = (Timers, 0);
        var count = timers.Count; // those that come meanwhile begin with the next frame
        for (var i = 0; i < count; i++)
            if (timers[i].TryGetTarget(out var timer))
            {
                timers[kept++] = timers[i];
                Tick(timer);
            }
        timers.RemoveRange(kept, count - kept);
    }

    static void Tick(Timed timer)
    {
        try
        {
            timer.UpdateTime(Time.Delta);
        }
        catch (Exception error)
        {
            Log.Error($"{timer} failed.", error);
        }
    }
}
