namespace Game.Combat.Damages;

/// <summary>
/// What a hit does. Each shell, mine or laser has one, and on the server it calls <see cref="Apply"/> for every hit.
/// How it is made of the shell's properties, and of the target's, is in <see cref="ValueAlgorithm.GetFinalDamage"/>.
/// </summary>
public sealed partial class Damage
{
    public int damage { get; set; } = 1000;

    /// <summary>Armour that it takes off. What is left over may blow up the ammunition.</summary>
    public int ap { get; set; }

    /// <summary>Percent of the hits that count double.</summary>
    public int critRate { get; set; }

    /// <summary>How many times the damage a critical hit does.</summary>
    public float critMultiply { get; set; } = 2;

    // What skills and components add to it for good.
    public int extraDamage { get; set; }
    public float extraDamageMulti { get; set; } = 1;

    /// <summary>Percent, weighted by <see cref="extraPerMultiply"/>.</summary>
    public int extraPerDamage { get; set; }
    public float extraPerMultiply { get; set; } = 1;

    /// <summary>Percent that are added to <see cref="critRate"/>.</summary>
    public float extraCritRate { get; set; }
    public float extraCritRateMultiply { get; set; } = 1;
    public int extraAP { get; set; }

    // For the next hit only.
    public int oneTimeExtra_damage { get; set; }
    public float oneTimeExtra_multi { get; set; } = 1;

    /// <summary>Whether it hurts all around.</summary>
    public bool isAreaDamage { get; set; }

    /// <summary>How far, in metres.</summary>
    public float range { get; set; } = 4;

    /// <summary>How fast it throws away what is near, in metres per second.</summary>
    public float range_force { get; set; } = 8;

    /// <summary>The share of the damage for those around the one that is hit.</summary>
    public float areaDamagePercent { get; set; } = 1;

    /// <summary>Goes through all armour, and is never better or worse than it says.</summary>
    public bool isRealDamage { get; set; }

    /// <summary>Whoever is hit directly is hit in a weak spot.</summary>
    public bool isHitCrit { get; set; }

    /// <summary>It never bounces off.</summary>
    public bool isCapped { get; set; }

    /// <summary>A shaped charge: more damage for all penetration that the armour does not need.</summary>
    public bool isHEAT { get; set; }

    /// <summary>A squash head: only armour that it has not taken off protects from it.</summary>
    public bool isHESH { get; set; }

    /// <summary>Kills, whatever protects the target.</summary>
    public bool isFatalDamage { get; set; }

    /// <summary>Percent of the damage that the shooter gets as hit points.</summary>
    public int suckRate { get; set; }

    /// <summary>Allies are repaired instead of hurt, by this share of the damage.</summary>
    public float addAllyHpPer { get; set; }

    /// <summary>Of the allies only the shooter himself is repaired, and only by a direct hit.</summary>
    public bool onlySelf_onAddAllyHp { get; set; }

    /// <summary>The shooter is never hit.</summary>
    public bool dontHurtSelf { get; set; }

    // What only the projectile itself looks at.
    public int maxAP { get; set; }
    public bool isRocketAssisted { get; set; }
    public bool isFinStabilized { get; set; }

    /// <summary>The projectile that carries it: there it explodes.</summary>
    public SceneObject? holderTrans { get; set; }

    /// <summary>Whose projectile it is the damage of, from its launch on.</summary>
    public Shooter By { get; set; }

    /// <summary>Whom the last hit met directly.</summary>
    public BaseLifeObject? hitTarget { get; private set; }

    public bool HasAreaDamage => isAreaDamage && areaDamagePercent > 0;

    /// <summary>Server: something has been hit.</summary>
    /// <param name="hitLO">Whom it met; null if it burst on the ground.</param>
    /// <param name="source">Who did it, such as the tank that fired.</param>
    /// <param name="outLOs">Gets all that were reached.</param>
    public void Apply(BaseLifeObject? hitLO, SceneObject? source, List<BaseLifeObject>? outLOs = null)
    {
        outLOs?.Clear();
        if (HasAreaDamage)
            MakeRangeDamage(hitLO, source, outLOs);
        else
            MakeDamage(hitLO, source, outLOs);
        ConsumeOneTimeExtra();
    }

    /// <summary>Hurts one, without any area.</summary>
    public void MakeDamage(BaseLifeObject? hitLO, SceneObject? source, List<BaseLifeObject>? outLOs = null)
    {
        if (hitLO == null)
            return;
        hitTarget = hitLO;
        var sourceLO = LifeOf(source);
        if (TryHandleAllyHeal(hitLO, sourceLO, isDirectHit: true) || ShouldSkipSelf(hitLO, sourceLO))
            return;
        var total = hitLO.SerAPI_ApplyDamage(this, source);
        outLOs?.Add(hitLO);
        ApplySuck(total, sourceLO);
    }

    public void ConsumeOneTimeExtra() => (oneTimeExtra_damage, oneTimeExtra_multi) = (0, 1);

    static BaseLifeObject? LifeOf(SceneObject? source) => source.Alive()?.Find<BaseLifeObject>();

    /// <summary>Repairs allies, if that is what it is for. Answers whether there is nothing more to do.</summary>
    bool TryHandleAllyHeal(BaseLifeObject target, BaseLifeObject? sourceLO, bool isDirectHit)
    {
        if (addAllyHpPer <= 0 || sourceLO == null || !sourceLO.IsAlly(target))
            return false;
        if (!onlySelf_onAddAllyHp || target == sourceLO && isDirectHit)
            target.SerAPI_AddHP((int)(addAllyHpPer * (damage + extraDamage)));
        return true;
    }

    bool ShouldSkipSelf(BaseLifeObject target, BaseLifeObject? sourceLO) => dontHurtSelf && target == sourceLO;

    void ApplySuck(int totalDamage, BaseLifeObject? sourceLO)
    {
        if (suckRate > 0 && totalDamage > 0)
            sourceLO?.SerAPI_AddHP((int)((long)totalDamage * suckRate / 100));
    }
}
