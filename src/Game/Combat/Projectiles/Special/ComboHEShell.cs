using Game.Combat.Damages;

namespace Game.Combat.Projectiles.Special;

/// <summary>The third quick hit tears a hole that no armour prevents.</summary>
public class ComboHEShell : BaseComboShell
{
    /// <summary>Seconds for which the hole is shown.</summary>
    const float Blink = 0.3f;

    readonly Damage extra = new() { isRealDamage = true };

    protected override string ComboKey => nameof(ComboHEShell);
    protected override int ComboCount => 3;
    protected override float ComboDuration => 1.5f;

    /// <summary>How many times the shell's damage the hole does, unless the configuration has a number for it.</summary>
    protected virtual float UsualDamageMulti => 1.5f;

    /// <summary>What the hole takes from its target.</summary>
    protected int ExtraDamage => (int)(damage.damage * (TableReader.TryGetFloatKV($"{ComboKey}_DamageMulti", out var multi) ? multi : UsualDamageMulti));

    protected override void DoSpecialToComboHolder(BaseLifeObject target)
    {
        extra.damage = ExtraDamage;
        target.SerAPI_ApplyDamage(extra, damageSource);
        target.SendAddBuff(new(target.RequestBuffID(), Buffs.BuffName.BuffHealth, Blink, positive: false));
    }
}
