namespace Game.Data.Records;

/// <summary>The player's main record. Columns that the game does not read are the game server's own.</summary>
public sealed class PlayerDataClass : DataFlager
{
    public int id { get; set => Keep(ref field, value); }
    public string nickname { get; set => Keep(ref field, value); } = "";

    /// <summary>Hours from UTC, as the player's device has told them.</summary>
    public int time_zone { get; set => Keep(ref field, value); }

    /// <summary>When the counts of a day were last begun anew.</summary>
    public DateTime daily_refresh_date { get; set => Keep(ref field, value); }

    /// <summary>1 at the very first login.</summary>
    public int login_times { get; set => Keep(ref field, value); }

    /// <summary>Online battles of all time.</summary>
    public int total_pvp_times { get; set => Keep(ref field, value); }

    /// <summary>Many battles on one day pay less, and then nothing.</summary>
    [Daily] public int today_pvp_times { get; set => Keep(ref field, value); }
    public int win_times { get; set => Keep(ref field, value); }
    public int defeat_times { get; set => Keep(ref field, value); }
    [Daily] public int today_diamond_times { get; set => Keep(ref field, value); }

    /// <summary>Whether the player's program may send in the errors it meets.</summary>
    public bool allow_excep_collect { get; set => Keep(ref field, value); }
    public bool allow_match_low_room { get; set => Keep(ref field, value); }

    /// <summary>The highest tank level that the player wants to meet.</summary>
    public int match_level_limit { get; set => Keep(ref field, value); }

    /// <summary>How many new names the player may still choose: each costs one card.</summary>
    public int rename_card { get; set => Keep(ref field, value); }
    public bool remove_ad { get; set => Keep(ref field, value); }
    public int ad_play_times { get; set => Keep(ref field, value); }

    /// <summary>Comments sent today that scroll in one line.</summary>
    [Daily] public int bullet_one_text_count { get; set => Keep(ref field, value); }

    /// <summary>Cards for comments that fill the screen.</summary>
    public int bullet_fs_text_count { get; set => Keep(ref field, value); }
    public int score { get; set => Keep(ref field, value); }

    /// <summary>The player's level follows from it.</summary>
    public int exp { get; set => Keep(ref field, value); }
    public int honor { get; set => Keep(ref field, value); }
    public int point { get; set => Keep(ref field, value); }
    public int coin { get; set => Keep(ref field, value); }
    public int cube { get; set => Keep(ref field, value); }
    public int diamond { get; set => Keep(ref field, value); }

    /// <summary>Parts that fit every tank.</summary>
    public int common_components { get; set => Keep(ref field, value); }
    public int star_cube { get; set => Keep(ref field, value); }
    public int task_point { get; set => Keep(ref field, value); }

    /// <summary>Above 0 when the first of today's three offers is bought.</summary>
    [Daily] public int daily_limit1_got { get; set => Keep(ref field, value); }
    [Daily] public int daily_limit2_got { get; set => Keep(ref field, value); }
    [Daily] public int daily_limit3_got { get; set => Keep(ref field, value); }

    /// <summary>Above 0 when today's gift for all three offers is claimed.</summary>
    [Daily] public int daily_task_got { get; set => Keep(ref field, value); }

    /// <summary>Days that the cube card still pays; 0 or less when it has expired.</summary>
    public int month_card_count { get; set => Keep(ref field, value); }

    /// <summary>When the cube card last paid.</summary>
    public DateTime month_card_date { get; set => Keep(ref field, value); }
    public int normal_gift_box { get; set => Keep(ref field, value); }
    public int battle_gift_box { get; set => Keep(ref field, value); }
    public int royal_gift_box { get; set => Keep(ref field, value); }

    /// <summary>Loot boxes opened today.</summary>
    [Daily] public int open_box_total_times { get; set => Keep(ref field, value); }
    public int royal_box_open_times { get; set => Keep(ref field, value); }

    /// <summary>Days signed in this month.</summary>
    public int sign_month_sign_num { get; set => Keep(ref field, value); }
    public DateTime sign_month_date { get; set => Keep(ref field, value); }

    /// <summary>Days of the newcomer's gifts that are claimed.</summary>
    public int np_gift_num { get; set => Keep(ref field, value); }
    public DateTime np_gift_date { get; set => Keep(ref field, value); }

    /// <summary>Free supplies claimed today.</summary>
    public int free_supply_num { get; set => Keep(ref field, value); }
    public DateTime free_supply_date { get; set => Keep(ref field, value); }
    public string exchange_code_uni { get; set => Keep(ref field, value); } = "";
    public string exchange_code_one_time { get; set => Keep(ref field, value); } = "";

    /// <summary>Until then the player may set up team battles of his own.</summary>
    [Ahead] public DateTime custom_team_mode_date { get; set => Keep(ref field, value); }

    /// <summary>How far the player is in a chapter, a <see cref="LevelSign"/> for each level.</summary>
    public string e1_levels { get; set => Keep(ref field, value); } = "";
    public string e2_levels { get; set => Keep(ref field, value); } = "";
    public string e3_levels { get; set => Keep(ref field, value); } = "";
    public string e4_levels { get; set => Keep(ref field, value); } = "";
    public string e5_levels { get; set => Keep(ref field, value); } = "";
    public string e6_levels { get; set => Keep(ref field, value); } = "";
    public string e7_levels { get; set => Keep(ref field, value); } = "";
    public string e8_levels { get; set => Keep(ref field, value); } = "";

    /// <summary>How the player's age was checked, for the hours that minors may play.</summary>
    public int antiadi_level { get; set => Keep(ref field, value); }

    /// <summary>Seconds played today.</summary>
    [Daily] public int antiadi_today_game_time { get; set => Keep(ref field, value); }
    public DateTime antiadi_birthday_date { get; set => Keep(ref field, value); }
    public DateTime antiadi_last_login_date { get; set => Keep(ref field, value); }
    public string antiadi_pi { get; set => Keep(ref field, value); } = "";

    /// <summary>Above 0 when today's gift of the workshop is claimed.</summary>
    [Daily] public int cmap_daily_gift_count { get; set => Keep(ref field, value); }
    [Daily] public int cmap_daily_request_count { get; set => Keep(ref field, value); }

    /// <summary>Workshop maps played.</summary>
    [Daily] public int cmap_play_count_today { get; set => Keep(ref field, value); }
    [Weekly] public int cmap_play_count_week { get; set => Keep(ref field, value); }
    public int cmap_play_count_total { get; set => Keep(ref field, value); }
    public int cmap_play_permission { get; set => Keep(ref field, value); }
    public int cmap_permission { get; set => Keep(ref field, value); }
    public DateTime task_daily_refresh_date { get; set => Keep(ref field, value); }
    public bool task_daily_bonus_got { get; set => Keep(ref field, value); }

    /// <summary>By the player's own calendar: whichever way he travels, it tells for which week he has his tasks.</summary>
    [Ahead] public DateTime task_weekly_refresh_date { get; set => Keep(ref field, value); }
    public bool task_weekly_bonus_got { get; set => Keep(ref field, value); }

    /// <summary>The password that the game itself has made for the account.</summary>
    public string ppw { get; set => Keep(ref field, value); } = "";

    /// <summary>Empty for a guest.</summary>
    public string account_id { get; set => Keep(ref field, value); } = "";
    public string account_pw { get; set => Keep(ref field, value); } = "";

    /// <summary>The store channel's account that is bound to this one: a <see cref="SocialType"/>.</summary>
    public int social_type { get; set => Keep(ref field, value); }

    /// <summary>The player's id there.</summary>
    public string social_pw { get; set => Keep(ref field, value); } = "";
    public string market_channel { get; set => Keep(ref field, value); } = "";
    public string ip { get; set => Keep(ref field, value); } = "";
    public DateTime register_date { get; set => Keep(ref field, value); }
    public DateTime last_login_date { get; set => Keep(ref field, value); }
    public int language_id { get; set => Keep(ref field, value); }
    public string platform { get; set => Keep(ref field, value); } = "";
    public string install_mode { get; set => Keep(ref field, value); } = "";
    public string build_guid { get; set => Keep(ref field, value); } = "";

    /// <summary>This and the texts about the device have at most 20 signs.</summary>
    public string udid { get; set => Keep(ref field, value); } = "";
    public string device_model { get; set => Keep(ref field, value); } = "";
    public string device_name { get; set => Keep(ref field, value); } = "";
    public string operating_system { get; set => Keep(ref field, value); } = "";
    public string system_memory_size { get; set => Keep(ref field, value); } = "";

    /// <summary>8 signs that the player's device has drawn once for itself.</summary>
    public string local_random { get; set => Keep(ref field, value); } = "";
    public int region_code { get; set => Keep(ref field, value); }
    public int report_hang_up { get; set => Keep(ref field, value); }
    public int report_script { get; set => Keep(ref field, value); }
    public int report_negative { get; set => Keep(ref field, value); }

    /// <summary>Reports that the player has sent in about others today.</summary>
    [Daily] public int report_times { get; set => Keep(ref field, value); }

    /// <summary>How often somebody has answered what the player has written to the makers, and the last answer.</summary>
    public int feedback { get; set => Keep(ref field, value); }
    public string feed_back_reply { get; set => Keep(ref field, value); } = "";

    /// <summary>Midnights since the registration: they choose today's offers. The server counts them anew at each login.</summary>
    [DBIgnore] public int reg_days { get; set => Keep(ref field, value, ref changJdataToClientOnly); }

    /// <summary>Whether something has happened since the player's last midnight.</summary>
    public bool IsToday(DateTime utc) => STool.IsNewDate(utc, time_zone) == DateDifState.None;
}
