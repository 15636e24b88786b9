namespace GameServer.Desks;

/// <summary>Gives out coins for nothing, some times a day. Who has the supply card gets more of them; what a game says of adverts counts for nothing.</summary>
sealed class SupplyDesk : Desk
{
    /// <summary>Seconds that a player may be early: his clock is not the server's.</summary>
    const int Tolerance = 2;

    public override void Init()
    {
        Answer<bool>(Msg.FREESUPPLY_REQUESTSUPPLY, static (player, _) => Supply(player));
        RegisterHandler(Msg.FREESUPPLY_PVE_AD_REVIVE, conn =>
        {
            if (PlayerOf(conn) is { IsLoggedIn: true } player)
                Accounts.Do(() =>
                {
                    Accounts.With(player.Id);
                    player.MainData!.ad_play_times++;
                });
        });
    }

    static Reply Supply(Player player)
    {
        var (record, config) = (player.MainData!, TableReader.DefaultConfig);
        var isNewDay = STool.IsNewDate(record.free_supply_date, record.time_zone) != DateDifState.None;
        var waited = (Time.Date.UtcDateTime - record.free_supply_date).TotalSeconds + Tolerance;
        if (!isNewDay && (record.free_supply_num >= config.free_supply_daily_count || waited < config.free_supply_interval))
            return new(ErrorCode.Failed, 0);
        (record.free_supply_num, record.free_supply_date) = (isNewDay ? 1 : record.free_supply_num + 1, Time.Date.UtcDateTime);
        var coins = config.free_supply_coin_count * (record.remove_ad ? config.free_supply_multi : 1);
        player.Give(S.currency, S.coin, coins);
        return new(ErrorCode.Success, coins);
    }
}
