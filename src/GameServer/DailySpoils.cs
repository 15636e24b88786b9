namespace GameServer;

/// <summary>What the first victories of a day bring, wherever they are won: after each there is something to screw on, and after the last nobody must go on.</summary>
static class DailySpoils
{
    public static (int Diamonds, int Parts) GiveTo(Player player)
    {
        var record = player.MainData!;
        if (record.today_diamond_times >= VictoryPay.VictoriesADay)
            return default;
        record.today_diamond_times++;
        player.Give(S.currency, S.diamond, VictoryPay.Diamonds);
        player.Give(S.currency, S.common_components, VictoryPay.Parts);
        return (VictoryPay.Diamonds, VictoryPay.Parts);
    }
}
