using Game.Combat.Projectiles;

namespace Game.Combat.Shields;

/// <summary>All shields share one walk over the shells in the air, in each physics step: in a slow frame, some would slip through.</summary>
public static class ShellWalk
{
    /// <summary>Add yourself while you are active.</summary>
    [field: ThreadStatic] public static List<IShellGuard> Guards => field ??= [];

    /// <summary>Shows each flying shell to each guard, before it flies on.</summary>
    public static void Step()
    {
        if (Guards.Count == 0)
            return;
        var shells = FlyerExplosionObject.IShellPool;
        for (var i = 0; i < shells.Count; i++)
            for (var guard = 0; guard < Guards.Count && !shells[i].Exploded && !shells[i].IsIdle; guard++)
                Guards[guard].Meet(shells[i]);
    }
}
