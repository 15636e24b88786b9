namespace Game.Data.Identifiers;

/// <summary>From shells to their families, and back.</summary>
public static class WeaponFamilies
{
    public static WeaponType ToWeaponType(this ExplosionObjectType explosionType) => (WeaponType)((int)explosionType / 1000);

    /// <summary>The standard shell of a family. <see cref="WeaponType.CommonType"/> has none.</summary>
    public static ExplosionObjectType ToExplosionObjectType(this WeaponType weaponType) =>
        weaponType == WeaponType.KongFuType ? ExplosionObjectType.KF_YONGCHUN_DORSAK : (ExplosionObjectType)((int)weaponType * 1000);
}
