/*
 * Ties its numbers to ExplosionObjectType, so a number changed there changes here with the next
 * build.
 */
namespace Game.Data.Identifiers;

/// <summary>Shells of heavy guns.</summary>
public enum HeavyShellType
{
    HSS = ExplosionObjectType.HSS,
    HE_HS = ExplosionObjectType.HE_HS,
    AP_HS = ExplosionObjectType.AP_HS,
    LITE_HS = ExplosionObjectType.LITE_HS,
    HRHE_HS = ExplosionObjectType.HRHE_HS,
}
