using Game.Combat.Projectiles;

namespace Game.Workshop;

/// <summary>Sets off shells that have left the map: beyond it there is nothing to hit. It lies beside the <see cref="CMapRoot"/>.</summary>
public sealed class Construct_ShellBound : VComponent
{
    /// <summary>Seconds between two looks.</summary>
    const float INTERVAL = 1;

    readonly List<IShell> list = [];
    CMapRoot root = null!;
    float t;

    protected override void OnStart() => root = Object.Get<CMapRoot>();

    protected override void OnUpdate()
    {
        if ((t += Time.Delta) < INTERVAL || root.Blocks == null)
            return;
        t = 0;
        list.AddRange(FlyerExplosionObject.IShellPool); // who bursts leaves the pool
        foreach (var shell in list)
            if (!shell.Exploded && shell.MyTransform.Position is var place && Vector3.Clamp(place, root.BoundMin, root.BoundMax) != place)
                shell.Detonate();
        list.Clear();
    }
}
