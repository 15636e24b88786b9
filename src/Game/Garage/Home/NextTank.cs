using Game.Net;

namespace Game.Garage.Home;

/// <summary>
/// The tank that the player gets next, and how far he is on the way there. First come those of the levels, then those that he can save up for, the cheapest
/// first, and at last those that only boxes have.
/// </summary>
/// <param name="Words">How far he is, in his language.</param>
/// <param name="All">What it takes; 0 if nobody can tell how long it will be.</param>
readonly record struct NextTank(TankType Tank, string Words, int Done = 0, int All = 0)
{
    static readonly string[] Currencies = [S.coin, S.cube, S.diamond];

    static readonly (string Box, string Words)[] Boxes =
        [(S.normal_gift_box, "UnlockInNormalGiftBox"), (S.battle_gift_box, "UnlockInBattleGiftBox"), (S.royal_gift_box, "UnlockInRoyalGiftBox")];

    /// <summary>Whether victories in levels bring it.</summary>
    public bool IsWon { get; private init; }

    /// <summary>What may change it.</summary>
    public static IEnumerable<string> Reasons => [.. Currencies, S.tank];

    /// <summary>Null if he has all there are.</summary>
    public static NextTank? Find()
    {
        if (Campaign.Next is var (chapter, _) && Campaign.PrizeOf(chapter) is var prize && !PlayerData.Singleton.IfHasTank(prize))
        {
            var (won, all) = (Campaign.WonIn(chapter), Campaign.LevelsIn(chapter));
            return new(prize, Localization.Get("levels_won", won, all), won, all) { IsWon = true };
        }
        var lacking = TableReader.TankPropertiesTable.Values.Where(static row => CommonTool.IsInGame((TankType)row.id) && !PlayerData.Singleton.IfHasTank((TankType)row.id)).ToArray();
        foreach (var currency in Currencies)
            if (lacking.Select(PriceOf).Where(price => price.Currency == currency).OrderBy(static price => price.Count).FirstOrDefault() is { Count: > 0 } cheapest)
            {
                var saved = Math.Min(PlayerData.Singleton.GetInt(currency), cheapest.Count);
                return new(cheapest.Tank, Localization.Get("saved_up", Numerals.Of(saved), Numerals.Of(cheapest.Count), Localization.Countable(currency)), saved, cheapest.Count);
            }
        foreach (var (box, words) in Boxes)
            if (Array.Find(lacking, row => row.unlock_type == box) is { } hidden)
                return new((TankType)hidden.id, Localization.Get(words));
        return null;
    }

    /// <summary>What a tank costs, be it on the stand or in the shop. Nothing, if it is not sold.</summary>
    static (TankType Tank, string? Currency, int Count) PriceOf(TankPropertiesTableData row)
    {
        var tank = (TankType)row.id;
        return row.unlock_type != S.store ? (tank, row.unlock_type, row.unlock_amount)
            : TableReader.StoreItemsTable.Values.FirstOrDefault(offer => offer.item_id == $"{tank}" && CommonTool.IsForSale(offer)) is { } offer ? (tank, offer.cost_type, offer.cost_count)
            : (tank, null, 0);
    }
}
