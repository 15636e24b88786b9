using Game.Combat.Projectiles.Special;
using Game.Combat.Shields;

namespace Game.Combat.Missiles;

/// <summary>Once a shield has turned it back, it is always critical, and repairs allies.</summary>
public sealed class ShieldBoostBallisticMissile : BallisticMissile, IOnHitShield
{
    /// <summary>Percent.</summary>
    const int CritRate = 100;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        (damage.extraCritRate, damage.addAllyHpPer) = (0, 0);
    }

    public void OnHitShield(BaseShieldCollider shield) => (damage.extraCritRate, damage.addAllyHpPer) = (CritRate, 1);
}
