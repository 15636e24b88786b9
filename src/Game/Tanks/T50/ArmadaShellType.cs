namespace Game.Tanks.T50;

/// <summary>What a side gun fires.</summary>
public enum ArmadaShellType
{
    AP,
    Mortar,
    Guillotine,
}
