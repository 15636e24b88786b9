namespace Game.Combat.Projectiles.Special;

/// <summary>The fourth quick hit tears a larger hole, and what the target loses by it repairs the shooter.</summary>
public class Combo4HEShell : ComboHEShell
{
    protected override string ComboKey => nameof(Combo4HEShell);
    protected override int ComboCount => 4;
    protected override float ComboDuration => 2;
    protected override float UsualDamageMulti => 2;

    protected override void DoSpecialToComboHolder(BaseLifeObject target)
    {
        base.DoSpecialToComboHolder(target);
        damageSource?.Find<BaseLifeObject>()?.SerAPI_AddHP(ExtraDamage);
    }
}
