/*
 * Takes each number from ExplosionObjectType, so a cast between the two types keeps both the
 * number and the name.
 */
namespace Game.Data.Identifiers;

/// <summary>Shells of artillery.</summary>
public enum ArtilleryShellType
{
    SAS = ExplosionObjectType.SAS,
    HE_AS = ExplosionObjectType.HE_AS,
    AP_AS = ExplosionObjectType.AP_AS,
    HUNTER_AS = ExplosionObjectType.HUNTER_AS,
    CLUSTER_AS = ExplosionObjectType.CLUSTER_AS,
    HRHE_AS = ExplosionObjectType.HRHE_AS,
}
