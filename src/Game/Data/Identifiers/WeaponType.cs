namespace Game.Data.Identifiers;

/// <summary>The families of weapons. Each has an enumeration of its own name that lists its shells.</summary>
public enum WeaponType
{
    CommonType,
    TankShellType,
    ArtilleryShellType,
    BallisticMissileType,
    GuidedMissileType,
    LaserType,
    HeavyShellType,
    KongFuType,
}
