using Game.Net;

namespace Game.Data;

/// <content>What may be in a loot box.</content>
public static partial class CommonTool
{
    /// <summary>All that may be in a box, each with its chance in percent, in the order of the table.</summary>
    public static IEnumerable<(GiftBoxRateTableData Prize, float Percent)> ChancesIn(GiftBoxType box)
    {
        var prizes = TableReader.GiftBoxRateTable.Values.Where(prize => prize.gift_box_type == (int)box).ToLookup(IsReal);
        var leftOver = prizes[false].Sum(static prize => prize.rate); // the default prize comes instead of it
        return prizes[true].Select(prize => (prize, prize.rate + (prize.is_default ? leftOver : 0)));
    }

    /// <summary>The tanks that a prize may be, as far as they are in the game.</summary>
    public static IEnumerable<TankType> TanksOf(GiftBoxRateTableData prize) =>
        from name in prize.content_name == S.tank ? prize.extra_params! : []
        let tank = Enum.TryParse<TankType>(name, out var known) ? known : default
        where IsInGame(tank)
        select tank;

    /// <summary>The tanks that the player may hope for in a royal box: those that are in it, and that he lacks.</summary>
    public static List<TankType> GetCanDesiredTank(IPlayerData pdata) =>
        [.. ChancesIn(GiftBoxType.royal_gift_box).Where(static chance => chance.Percent > 0).SelectMany(static chance => TanksOf(chance.Prize)).Where(tank => !pdata.IfHasTank(tank))];

    /// <summary>Whether a prize is in the game already, if it is a tank.</summary>
    static bool IsReal(GiftBoxRateTableData prize) => prize.content_name != S.tank || TanksOf(prize).Any();
}
