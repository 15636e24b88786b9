namespace Game.Combat.Damages;

/// <summary>The formulas of a battle.</summary>
public static class ValueAlgorithm
{
    /// <summary>More damage of a shaped charge for each point of penetration that the armour did not need.</summary>
    const int HeatBonus = 15;

    /// <summary>The highest level of a skill.</summary>
    const int TopLevel = 25;

    /// <summary>Seconds of a skill's cooldown: <paramref name="max"/> at level 0, <paramref name="min"/> at level 25.</summary>
    public static float Algorithm_CDBy_Max_Min_Level(float max, float min, int level) => max - (max - min) / TopLevel * level;

    /// <summary>A tank's property, which grows by the same step from level to level.</summary>
    public static int Algorithm_ValueBy_Base_D_Level(int @base, int d, int level) => @base + d * level;

    /// <summary>What a hit does to its target. Nothing happens to it yet, but luck is tried.</summary>
    public static HPModifyInfo GetFinalDamage(Damage d, BaseLifeObject target)
    {
        var penetration = d.ap + d.extraAP;
        var (damage, effect) = d.isRealDamage
            ? ((int)((d.damage + d.extraDamage + d.oneTimeExtra_damage) * d.extraDamageMulti * d.oneTimeExtra_multi), ExtraEffectType.None)
            : Strike(d, target, penetration);
        if (d.isAreaDamage && d.hitTarget != target)
            damage = (int)(d.areaDamagePercent * damage);
        if (!d.isFatalDamage && effect != ExtraEffectType.Blast)
            damage = (int)(target.InjuryFactor * damage);

        var loss = d.isFatalDamage ? target.hp : LossOf(target, damage);
        var reduceHp = Math.Min(loss, target.hp);
        return new(damage, reduceHp, Math.Min(penetration, target.armor), effect, isFatalDamage: loss >= target.hp,
            endHP: target.hp - reduceHp, endArmor: Math.Max(0, target.armor - penetration), damageType: 0);
    }

    /// <summary>Lets a hit meet armour: it bounces off, blows up the ammunition, or does the more damage the less armour there is.</summary>
    static (int Damage, ExtraEffectType Effect) Strike(Damage d, BaseLifeObject target, int penetration)
    {
        if (!d.isAreaDamage && !d.isCapped && Chance.Next() < target.BonucingRate)
            return (0, ExtraEffectType.Bounce);

        var over = Math.Max(0, penetration - target.armor);
        if (over > 0 && over - target.innerDefence is > 0 and var strain && Chance.Next() <= strain / (strain + 1000f))
            return (target.hp, ExtraEffectType.Blast);

        var isCrit = d.isHitCrit && d.hitTarget == target || Chance.Next() <= (d.extraCritRate + d.critRate) * d.extraCritRateMultiply * 0.01f;
        float sum = d.damage + (d.isHEAT ? HeatBonus * over : 0) + d.extraDamage + d.oneTimeExtra_damage;
        var raw = (int)(sum * d.extraDamageMulti * d.oneTimeExtra_multi * (d.extraPerMultiply * d.extraPerDamage + 100) / 100 * (isCrit ? d.critMultiply : 1));
        var armor = d.isHESH ? Math.Max(0, target.armor - penetration) : target.armor;
        return ((int)((1 - armor / (armor + 100f)) * raw), isCrit ? ExtraEffectType.Crit : ExtraEffectType.None);
    }

    /// <summary>Some targets keep a few hit points, whatever happens.</summary>
    static int LossOf(BaseLifeObject target, int damage)
    {
        var (min, max) = target.ApplyDamageHpLimitRange;
        var left = target.hp - damage;
        return target.hp - (left > max ? max : left < min ? min : left);
    }
}
