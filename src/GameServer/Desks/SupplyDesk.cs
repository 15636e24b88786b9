namespace GameServer.Desks;

/// <summary>
/// Gives out what costs nothing: coins some times a day, the cubes of the cube card, and a present to who has bought all offers of the day. The supply card
/// brings more coins, and so does an advert.
/// </summary>
sealed class SupplyDesk : Desk
{
    /// <summary>Seconds that a player may be early: his clock is not the server's.</summary>
    const int Tolerance = 2;

    public override void Init()
    {
        Answer<bool>(Msg.FREESUPPLY_REQUESTSUPPLY, Supply);
        Answer(Msg.STORE_GET_MCARD_CONTENT, static player => new JsonValue { [S.count] = PayCard(player), [S.bonus_type] = S.cube });
        Answer(Msg.FREESUPPLY_DAILY_LIMIT_FREE_GIFT, static player => GiveDailyPresent(player) ? ErrorCode.Success : ErrorCode.Failed);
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

    static Reply Supply(Player player, bool hasSeenAdvert)
    {
        var (record, config) = (player.MainData!, TableReader.DefaultConfig);
        var isNewDay = !record.IsToday(record.free_supply_date);
        var waited = (Time.Date.UtcDateTime - record.free_supply_date).TotalSeconds + Tolerance;
        if (!isNewDay && (record.free_supply_num >= config.free_supply_daily_count || waited < config.free_supply_interval))
            return new(ErrorCode.Failed, 0);
        (record.free_supply_num, record.free_supply_date) = (isNewDay ? 1 : record.free_supply_num + 1, Time.Date.UtcDateTime);
        var coins = config.free_supply_coin_count * (player.EarnsMore(hasSeenAdvert) ? config.free_supply_multi : 1);
        player.Give(S.currency, S.coin, coins);
        return new(ErrorCode.Success, coins);
    }

    /// <summary>The cubes of a day, for which the card has one day less; 0 if there is no card, or it has paid today.</summary>
    static int PayCard(Player player)
    {
        var record = player.MainData!;
        if (record.month_card_count <= 0 || record.IsToday(record.month_card_date)
            || !TableReader.TryGetIntKV("MonthCard_DailyCubes", out var cubes))
            return 0;
        (record.month_card_count, record.month_card_date) = (record.month_card_count - 1, Time.Date.UtcDateTime);
        player.Give(S.currency, S.cube, cubes);
        return cubes;
    }

    /// <returns>Whether he has it: also if he has clicked twice.</returns>
    static bool GiveDailyPresent(Player player)
    {
        var (record, config) = (player.MainData!, TableReader.DefaultConfig);
        if (record.daily_task_got > 0)
            return true;
        if (record is not { daily_limit1_got: > 0, daily_limit2_got: > 0, daily_limit3_got: > 0 })
            return false;
        record.daily_task_got = 1;
        player.Give(S.currency, S.cube, config.daily_limit_free_cube);
        player.Give(S.currency, S.diamond, config.daily_limit_free_diamond);
        player.Give(S.currency, S.common_components, config.daily_limit_free_component);
        return true;
    }
}
