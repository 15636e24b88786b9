/*
 * Keeps the numbers of ExplosionObjectType, so a plain cast replaces a lookup table between the
 * two.
 */
namespace Game.Data.Identifiers;

/// <summary>Lasers.</summary>
public enum LaserType
{
    SL = ExplosionObjectType.SL,
    AP_L = ExplosionObjectType.AP_L,
    NANO_L = ExplosionObjectType.NANO_L,
    VAMPIRE_L = ExplosionObjectType.VAMPIRE_L,
    HUNTER_L = ExplosionObjectType.HUNTER_L,
}
