using Game.Net;

namespace Game.Account;

/// <summary>What the player has won since he was last at home. There he sees it fly into his purse.</summary>
public static class Winnings
{
    [field: ThreadStatic] static Dictionary<string, int> Unseen => field ??= [];

    public static void Add(FinishLevelCallBack reward)
    {
        (string Currency, int Count)[] all =
        [
            (S.coin, reward.coinBonus + reward.priceBack), (S.cube, reward.levelCubeBonus), (S.diamond, reward.diamondBonus), (S.point, reward.pointBonus),
        ];
        foreach (var (currency, count) in all)
            if (count > 0)
                Unseen[currency] = Unseen.GetValueOrDefault(currency) + count;
    }

    /// <summary>Names of currencies, and how much of each. Who asks again gets nothing.</summary>
    public static (string Currency, int Count)[] Take()
    {
        (string, int)[] taken = [.. Unseen.Select(static won => (won.Key, won.Value))];
        Unseen.Clear();
        return taken;
    }
}
