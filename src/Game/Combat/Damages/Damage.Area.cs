/*
 * Works out an explosion on the server: it finds the centre, collects the living targets, hurts or
 * repairs them, then sets off explosives, pushes loose props and broadcasts the effect. Targets
 * are all collected before the first is hurt, so a death on the way cannot change who is reached.
 * Range is measured to a target's centre, and a ray from the explosion must get there unhindered.
 */
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;

namespace Game.Combat.Damages;

// How far an explosion reaches.
public sealed partial class Damage
{
    /// <summary>Hurts all in range that nothing protects, sets off what can explode, and throws away the rest.</summary>
    public void MakeRangeDamage(BaseLifeObject? hitLO, SceneObject? source, List<BaseLifeObject>? outLOs = null)
    {
        // Must be set before damage is worked out: ValueAlgorithm gives everyone else only
        // areaDamagePercent, and isHitCrit counts for this one alone.
        hitTarget = hitLO;
        if (GetExploPos(hitLO, source) is not { } center)
            return;
        using var _ = VListPool<BaseLifeObject>.Rent(out var targets);
        CollectTargetsInRange(center, hitLO, LifeOf(source), targets);
        ApplyRangeDamageToTargets(targets, source);
        TriggerExplosivesInRange(center, source);
        if (range_force > 0)
            foreach (var prop in SceneRigidObject.AllObjects)
                prop.AddExplosionForce(center);
        NetGameControllerBase.instance?.SerBroadcastAreaExplosionFx(center, range, range_force);
        outLOs?.AddRange(targets);
    }

    /// <summary>Where it explodes; null if there is no such place.</summary>
    Vector3? GetExploPos(BaseLifeObject? hitLO, SceneObject? source) =>
        holderTrans.Alive() is { } holder ? holder.Find<Collider>()?.Bounds.Center ?? holder.Position : hitLO?.Center ?? source.Alive()?.Position;

    void CollectTargetsInRange(Vector3 center, BaseLifeObject? hitLO, BaseLifeObject? sourceLO, List<BaseLifeObject> into)
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && !ShouldSkipSelf(life, sourceLO) && IsInRange(life.Center, center)
                && (IsReached(life.Center, center, DamageLayerMasks.Tank, out var hit) || hit.Body?.Object.Find<BaseLifeObject>() == life))
                into.Add(life);
        // Whoever was hit directly is added even if his centre is out of range or covered.
        if (hitLO != null && !into.Contains(hitLO) && !ShouldSkipSelf(hitLO, sourceLO))
            into.Add(hitLO);
    }

    void ApplyRangeDamageToTargets(List<BaseLifeObject> targets, SceneObject? source)
    {
        var (sourceLO, total) = (LifeOf(source), 0);
        // Allies handled here add nothing to the total, but stay among the targets reported to the
        // caller.
        foreach (var target in targets)
            if (!TryHandleAllyHeal(target, sourceLO, isDirectHit: target == hitTarget))
                total += target.SerAPI_ApplyDamage(this, source);
        // Rounded down once for the sum: two losses of 15 at 10 percent give 3, not 1 + 1.
        ApplySuck(total, sourceLO);
    }

    void TriggerExplosivesInRange(Vector3 center, SceneObject? source)
    {
        var all = NetTriggerExplosionObject.AllObjects;
        // With five entries, if the last takes three along, indices 3 and 2 are skipped and 1 is
        // next.
        for (var i = all.Count - 1; i >= 0; i--) // one that goes off may take others with it
            if (i < all.Count && all[i] is var explosive && IsInRange(explosive.Center, center)
                && (IsReached(explosive.Center, center, DamageLayerMasks.Explo, out var hit) || hit.Object == explosive.Object))
                explosive.SerSetOff(LifeOf(source) != null ? new(source) : By);
    }

    /// <summary>
    /// Exactly at the edge is outside: at range 4, 16 &lt; 16 fails.
    /// </summary>
    bool IsInRange(Vector3 place, Vector3 center) => Vector3.DistanceSquared(place, center) < range * range;

    /// <summary>Whether nothing is in the way.</summary>
    static bool IsReached(Vector3 place, Vector3 center, Layers layers, out Hit hit) =>
        !World.Ray(center, place - center, out hit, layers, Vector3.Distance(place, center), triggers: false);
}
