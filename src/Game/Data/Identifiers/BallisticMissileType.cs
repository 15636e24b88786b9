/*
 * Borrows its numbers from ExplosionObjectType, so a new missile has to exist there first and is
 * then listed here by hand.
 */
namespace Game.Data.Identifiers;

/// <summary>Missiles that fly in a high curve.</summary>
public enum BallisticMissileType
{
    SBM = ExplosionObjectType.SBM,
    HE_BM = ExplosionObjectType.HE_BM,
    AP_BM = ExplosionObjectType.AP_BM,
    HIGH_BM = ExplosionObjectType.HIGH_BM,
    CLUSTER_BM = ExplosionObjectType.CLUSTER_BM,
    L_BM = ExplosionObjectType.L_BM,
    SHIELD_BOOST_BM = ExplosionObjectType.SHIELD_BOOST_BM,
}
