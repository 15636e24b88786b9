namespace Game.Data.Identifiers;

/// <summary>What a player has to do before something opens: finish a chapter, or reach a level.</summary>
public enum UnlockType
{
    e1_levels = 1,
    e2_levels = 2,
    e3_levels = 3,
    e4_levels = 4,
    e5_levels = 5,
    e6_levels = 6,
    e7_levels = 7,
    e8_levels = 8,
    Level_10 = 10,
    Level_15 = 15,
    Level_20 = 20,
}
