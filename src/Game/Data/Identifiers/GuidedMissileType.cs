/*
 * Shares its numbers with ExplosionObjectType, so a guided missile fits methods such as
 * CommonTool.IsInGame after an explicit cast; C# does not convert one enum to another by itself.
 */
namespace Game.Data.Identifiers;

/// <summary>Missiles that follow their target.</summary>
public enum GuidedMissileType
{
    SGM = ExplosionObjectType.SGM,
    HE_GM = ExplosionObjectType.HE_GM,
    AP_GM = ExplosionObjectType.AP_GM,
    RC_S_GM = ExplosionObjectType.RC_S_GM,
    RC_HE_GM = ExplosionObjectType.RC_HE_GM,
    RC_AP_GM = ExplosionObjectType.RC_AP_GM,
    HE_AIR_GM = ExplosionObjectType.HE_AIR_GM,
    L_GM = ExplosionObjectType.L_GM,
    MOYU_GM = ExplosionObjectType.MOYU_GM,
    NANO_GM = ExplosionObjectType.NANO_GM,
    AGILE_GM = ExplosionObjectType.AGILE_GM,
}
