using Game.Account;
using Game.Net;

namespace Game.Data;

/// <summary>What this version of the game has to play alone, and how far the player is. A chapter is about a tank, and has its name.</summary>
public static class Campaign
{
    /// <summary>Those that can be played, in their order.</summary>
    [field: ThreadStatic]
    public static IReadOnlyList<TankType> Chapters => field ??= [.. TankEnumTool.AllTankTypes.Where(static chapter => IsBuilt(chapter, 0))];

    public static string SceneOf(TankType chapter, int level) => $"Game_SA_{chapter}_{level}";

    public static bool IsBuilt(TankType chapter, int level) => Template.Has(SceneOf(chapter, level));

    public static int LevelsIn(TankType chapter) => Enumerable.Range(0, int.MaxValue).First(level => !IsBuilt(chapter, level));

    /// <summary>The <see cref="LevelSign"/> of a level.</summary>
    public static char StateOf(TankType chapter, int level) =>
        PlayerData.Singleton.GetTankLevels(chapter).ElementAtOrDefault(level) is var sign && sign > LevelSign.Locked ? sign : LevelSign.Locked;

    public static int WonIn(TankType chapter) => Enumerable.Range(0, LevelsIn(chapter)).Count(level => StateOf(chapter, level) >= LevelSign.Won);

    /// <summary>How many hidden cubes the player has found, and how many there are: one in each level.</summary>
    public static (int Found, int All) Cubes => (Chapters.Sum(static chapter => PlayerData.Singleton.GetTankLevels(chapter).Count(LevelSign.WonWithCube)), Chapters.Sum(LevelsIn));

    /// <summary>The first level that is open and not yet won; null if there is none.</summary>
    public static (TankType Chapter, int Level)? Next
    {
        get
        {
            foreach (var chapter in Chapters)
                for (var level = 0; level < LevelsIn(chapter); level++)
                    if (StateOf(chapter, level) == LevelSign.Open)
                        return (chapter, level);
            return null;
        }
    }

    /// <summary>The tank that comes with the last victory of a chapter.</summary>
    public static TankType PrizeOf(TankType chapter) => NetPlayerInfoModule.GetNextTankType(chapter, out var next) ? next : chapter;

    /// <summary>The chapter in which the player can still win a tank; null if there is none.</summary>
    public static TankType? WhereToWin(TankType tank) =>
        Chapters.Where(chapter => PrizeOf(chapter) == tank && WonIn(chapter) < LevelsIn(chapter)).Select(static chapter => (TankType?)chapter).FirstOrDefault();

    /// <summary>The coins that come with the last victory of a chapter in place of its tank, if one has bought that before. 0 if it is not sold for coins.</summary>
    public static int PriceBack(TankType prize) => TableReader.TankPropertiesTable[(int)prize] is { unlock_type: S.coin, unlock_amount: var price } ? price : 0;

    /// <summary>The key of a level's name.</summary>
    public static string KeyOf(TankType chapter, int level) => $"level_{chapter}_{level}";

    /// <summary>The key of what a level tells the player for a start: its joke, and a hint at its trick. Those with steps have none: each step says what it wants.</summary>
    public static string TaskOf(TankType chapter, int level) => $"task_{chapter}_{level}";

    /// <summary>The key of how one gets at the hidden cube of a level; there are no words for those that simply lie there.</summary>
    public static string CubeOf(TankType chapter, int level) => $"cube_{chapter}_{level}";

    /// <summary>What a level is called.</summary>
    public static string NameOf(TankType chapter, int level) => Localization.Get(KeyOf(chapter, level));

    /// <summary>The number and the name of a level.</summary>
    public static string TitleOf(TankType chapter, int level) => $"{chapter:D} - {level + 1}  {NameOf(chapter, level)}";
}
