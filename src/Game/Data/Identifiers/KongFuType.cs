namespace Game.Data.Identifiers;

/// <summary>Fighting styles of the kung-fu tank.</summary>
public enum KongFuType
{
    KF_YONGCHUN_DORSAK = ExplosionObjectType.KF_YONGCHUN_DORSAK,
}
