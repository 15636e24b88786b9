using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Tanks.T34;

/// <summary>The suitcase: it hits harder the more enemies stand together.</summary>
public sealed class T34_Shell : BaseTankShell
{
    /// <summary>How many times its usual damage each further enemy adds.</summary>
    public float t34Multi { get; init; } = 1;

    public override void PerformLocalExplosion()
    {
        if (!Exploded && !waitToActivate)
            damage.extraDamageMulti = 1 + Math.Max(0, CountInRange() - 1) * t34Multi;
        base.PerformLocalExplosion();
    }

    /// <summary>It bursts in the middle of whom it has met: in a heap, he would hide the others.</summary>
    protected override void Hurt()
    {
        if (Victim != null)
            damage.holderTrans = null;
        base.Hurt();
    }

    /// <summary>Enemies of whoever has fired it.</summary>
    int CountInRange()
    {
        var (count, own) = (0, damageSource);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && life.Object != own && damage.By.IsHostile(life) && Vector3.Distance(life.Center, Object.Position) <= damage.range)
                count++;
        return count;
    }
}
