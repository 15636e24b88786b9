using Game.Combat.Shields;

namespace Game.Combat.Projectiles.Special;

/// <summary>Once through a shield of its own side it is often critical, and repairs its shooter.</summary>
public class ShieldBoostShell : BaseTankShell, IOnThroughShield
{
    /// <summary>Percent.</summary>
    const int EXTRA_CRIT_RATE = 50, SUCK_RATE = 50;

    public bool OnThroughTriggered { get; set; }

    public override void InitTankShell(Vector3 pos, Vector3 velo)
    {
        base.InitTankShell(pos, velo);
        OnThroughTriggered = false;
        (damage.extraCritRate, damage.suckRate) = (0, 0);
    }

    public void OnThroughShield(BaseShieldCollider shield) => (damage.extraCritRate, damage.suckRate) = (EXTRA_CRIT_RATE, SUCK_RATE);
}
