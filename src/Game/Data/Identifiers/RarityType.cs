namespace Game.Data.Identifiers;

/// <summary>How rare a shell is.</summary>
public enum RarityType
{
    N,
    R,
    SR,
    SSR,
    UR,
}
