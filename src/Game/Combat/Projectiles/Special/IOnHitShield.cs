using Game.Combat.Shields;

namespace Game.Combat.Projectiles.Special;

/// <summary>Gains something when a shield turns it back.</summary>
public interface IOnHitShield : IMortal
{
    void OnHitShield(BaseShieldCollider shield);
}
