namespace Game.Data;

/// <summary>What victories bring, and the honour of battles. The designers have the numbers in content/Tables/KeyValueConfig.json.</summary>
public static class VictoryPay
{
    /// <summary>How many victories of a day bring diamonds and parts, in levels and online together.</summary>
    public static int VictoriesADay => Number("Victory_DailyCount");
    public static int Diamonds => Number("Victory_Diamonds");

    /// <summary>Universal ones.</summary>
    public static int Parts => Number("Victory_Parts");

    /// <summary>For a level that was not won before.</summary>
    public static int FirstCoins => Number("Level_FirstPass_Coin");
    public static int FirstExp => Number("Level_Exp");

    /// <summary>For the hidden cube of a level, once.</summary>
    public static int Cubes => Number("Level_Cube");

    /// <summary>For the last level of a chapter, once.</summary>
    public static int ChapterPoints => Number("Level_Chapter_Point");

    /// <summary>Seconds that every victory in a level takes at least.</summary>
    public static int ShortestLevel => Number("Level_Shortest_Seconds");

    /// <summary>How many victories of a day are paid in levels that were won before.</summary>
    public static int ReplaysADay => Number("Level_Replay_DailyCount");

    /// <summary>What a level that was won before is worth again: a coin for each second that it can have taken. Nobody gets rich by winning what is won at once.</summary>
    /// <param name="seconds">That the victory can have taken.</param>
    public static (int Coins, int Exp) OfReplay(long seconds)
    {
        var coins = seconds < ShortestLevel ? 0 : (int)Math.Min(seconds, Number("Level_Replay_Coin"));
        return (coins, coins / Math.Max(1, Number("Level_Replay_CoinsPerExp")));
    }

    /// <summary>
    /// Seconds after which an online battle has brought all that it can. One that ends before brings its <see cref="PartOf"/> the coins, the experience and the
    /// honour, and nothing else: friends can't get rich by leaving in turns.
    /// </summary>
    public static int ShortestBattle => Number("Battle_Shortest_Seconds");

    /// <summary>What is left of a gain if the online battle has lasted for so many seconds.</summary>
    public static int PartOf(int gain, int seconds) => seconds < ShortestBattle ? gain * seconds / ShortestBattle : gain;

    /// <summary>How an online battle changes a player's honour. Who wins half of his battles climbs slowly.</summary>
    /// <param name="result">1 for a victory, 0 for a draw, -1 for a defeat.</param>
    /// <param name="hasMetPeople">Whether somebody was against him, and not only the computer.</param>
    public static int HonorOf(int result, bool isBest, bool hasMetPeople) => hasMetPeople
        ? Number(result switch { > 0 => "Honor_Victory", 0 => "Honor_Draw", _ => "Honor_Defeat" }) + (isBest ? Number("Honor_Best") : 0)
        : result > 0 ? Number("Honor_Victory_Computer") : 0;

    static int Number(string key) => TableReader.TryGetIntKV(key, out var value) ? value : 0;
}
