namespace GameServer.Desks;

/// <summary>Begins a player's new day, when his game asks for it: whatever is counted by the day starts over.</summary>
sealed class DayDesk : Desk
{
    public override void Init() => Answer(Msg.DAILY_REFRESH, player =>
    {
        var record = player.MainData!;
        if (STool.IsNewDate(record.daily_refresh_date, record.time_zone) != DateDifState.None)
            Begin(record);
        return Reply.Done;
    });

    static void Begin(PlayerDataClass player)
    {
        if (STool.IsNewWeek(player.daily_refresh_date, player.time_zone, DayOfWeek.Monday))
            player.cmap_play_count_week = 0;
        player.daily_refresh_date = Time.Date.UtcDateTime;
        player.reg_days = STool.RegistrationDays(player.register_date, player.time_zone);
        player.today_pvp_times = player.today_diamond_times = player.bullet_one_text_count = player.open_box_total_times = 0;
        player.daily_limit1_got = player.daily_limit2_got = player.daily_limit3_got = player.daily_task_got = 0;
        player.cmap_daily_gift_count = player.cmap_daily_request_count = player.cmap_play_count_today = 0;
        player.antiadi_today_game_time = player.report_times = 0;
    }
}
