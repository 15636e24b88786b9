namespace Game.Data.Identifiers;

/// <summary>What grows with the level of a shell, by the names of its texts.</summary>
public enum ShellUpgradeableProperty
{
    ShellDamage,
    ExtraDamage,
    CritRate,
    ArmorPiercing,
    MaxAP,
    SuckRate,
}
