using Game.Combat.Projectiles;

namespace Game.Combat.Clusters;

/// <summary>The small bombs below a carrier, in the order in which they are thrown out.</summary>
sealed class ClusterLoad
{
    readonly List<SubExplosionObject> bombs = [];

    /// <summary>Whether all have exploded, and may be used anew.</summary>
    public bool IsIdle => bombs.TrueForAll(static bomb => bomb.IsIdle);

    public void Find(SceneObject carrier) => carrier.FindAllBelow(inactive: true, into: bombs);

    /// <inheritdoc cref="SubExplosionObject.ParentShellInitSubShell"/>
    public void Unhook(float expand)
    {
        for (var i = 0; i < bombs.Count; i++)
            bombs[i].ParentShellInitSubShell(i, expand);
    }

    /// <summary>Throws them out of where the carrier is now.</summary>
    /// <param name="damage">Of each, as is <paramref name="extraPerDamage"/>.</param>
    public void Scatter(ExplosionObject carrier, float speed, int damage, int extraPerDamage)
    {
        foreach (var bomb in bombs)
        {
            bomb.InitSubShell(carrier.damageSource, speed);
            (bomb.damage.damage, bomb.damage.extraPerDamage, bomb.damage.By) = (damage, extraPerDamage, carrier.damage.By);
        }
    }
}
