namespace Game.Data.Identifiers;

/// <summary>What a shell can do. Those from <see cref="ExtraDamage"/> to <see cref="SuckRate"/> grow with its level.</summary>
public enum ShellProperty
{
    Rarity,
    ExtraDamage,
    ExtraPerDamage,
    CritRate,
    ExtraAP,
    MaxAP,
    SuckRate,
    IsAreaDamage,
    Range,
    IfAddForce,
    IsRealDamage,
    IsHitCrit,
    IsCapped,
    IsHEAT,
    IsHESH,
    IsRocketAssisted,
    IsFinStabilized,
}
