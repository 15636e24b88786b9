using Game.Combat.Damages;

namespace Game.Combat.Projectiles;

/// <summary>What does damage: a projectile or a beam.</summary>
public interface IWeaponObject : IMortal
{
    ExplosionObjectType MyExplosionObjectType { get; }
    Damage MyDamage { get; }

    /// <summary>The tank that has fired it.</summary>
    SceneObject? MyDamageSource { get; }
}
