/*
 * Gives the shells of tank guns the same numbers as their namesakes in ExplosionObjectType, so a
 * plain cast turns one into the other.
 */
namespace Game.Data.Identifiers;

/// <summary>Shells of tank guns.</summary>
public enum TankShellType
{
    SS = ExplosionObjectType.SS,
    HE = ExplosionObjectType.HE,
    HEP = ExplosionObjectType.HEP,
    AP = ExplosionObjectType.AP,
    HERA = ExplosionObjectType.HERA,
    HESQ = ExplosionObjectType.HESQ,
    APC = ExplosionObjectType.APC,
    APCR = ExplosionObjectType.APCR,
    HVAP = ExplosionObjectType.HVAP,
    HEAT = ExplosionObjectType.HEAT,
    COMBO_HE_S = ExplosionObjectType.COMBO_HE_S,
    HESH = ExplosionObjectType.HESH,
    HE_FRAG = ExplosionObjectType.HE_FRAG,
    APFSDS = ExplosionObjectType.APFSDS,
    VAMPIRE = ExplosionObjectType.VAMPIRE,
    APRA = ExplosionObjectType.APRA,
    SHIELD_BOOST_S = ExplosionObjectType.SHIELD_BOOST_S,
    METEOR_HE_S = ExplosionObjectType.METEOR_HE_S,
    PIRATE_CANNONBALL_S = ExplosionObjectType.PIRATE_CANNONBALL_S,
    /// <summary>
    /// A member added below without an initialiser would get this number plus one, whatever shell
    /// ExplosionObjectType has there, if any.
    /// </summary>
    COMBO4_HE_S = ExplosionObjectType.COMBO4_HE_S,
}
