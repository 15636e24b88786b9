namespace Engine;

/// <summary>What a machine speaks with its player. The game server knows the numbers.</summary>
public enum Language
{
    Other = 0,
    English = 1,
    SimplifiedChinese = 2,
    TraditionalChinese = 3,
    Japanese = 4,
    Korean = 5,
    Vietnamese = 6,
}
