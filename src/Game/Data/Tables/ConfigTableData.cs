namespace Game.Data.Tables;

/// <summary>The economy, its rewards and its limits. There is one row.</summary>
public sealed class ConfigTableData
{
    public int id { get; init; }
    /// <summary>Online battles a day.</summary>
    public int pvp_limit_times { get; init; }
    /// <summary>Boxes of all kinds together.</summary>
    public int gift_box_daily_limit { get; init; }
    /// <summary>Whether the home screen may recommend something from the store.</summary>
    public bool open_self_ad { get; init; }
    public int nickname_max_length { get; init; }
    /// <summary>Scrolling comments a day.</summary>
    public int bullet_text_one_max_limit { get; init; }

    public int free_supply_daily_count { get; init; }
    /// <summary>Seconds.</summary>
    public int free_supply_interval { get; init; }
    public int free_supply_coin_count { get; init; }
    /// <summary>What an advert multiplies the coins by.</summary>
    public int free_supply_multi { get; init; }

    /// <summary>The daily gift for those who took all three daily offers.</summary>
    public int daily_limit_free_cube { get; init; }
    public int daily_limit_free_diamond { get; init; }
    public int daily_limit_free_component { get; init; }
    /// <summary>Coins for a part of a tank of the E series that needs no more of them; then the T series, then the skill tanks.</summary>
    public int sell_component_coin_0 { get; init; }
    public int sell_component_coin_1 { get; init; }
    public int sell_component_coin_2 { get; init; }

    public int pve_win_bonus_coin { get; init; }
    public int win_bonus_coin { get; init; }
    public int draw_bonus_coin { get; init; }
    public int defeated_bonus_coin { get; init; }
    /// <summary>Coins on top, by place: the best of the battle comes first.</summary>
    public int[]? individual_bonus_coin { get; init; }
    /// <summary>Online battles on one day after which a battle brings half.</summary>
    public int pvp_half_bonus_limit { get; init; }
    /// <summary>And after which it brings nothing.</summary>
    public int pvp_none_bonus_limit { get; init; }
    public int pvp_ad_coin_bonus { get; init; }
    public int win_exp { get; init; }
    public int draw_exp { get; init; }
    public int defeated_exp { get; init; }

    /// <summary>Chance in tenths that the next battle takes a map, from map 1 on.</summary>
    public int[]? pvp_map_rate { get; init; }
    /// <summary>Online battles in all, after which a player is matched as a beginner no more.</summary>
    public int pvp_new_player_threshold { get; init; }
    public int pvp_middle_player_threshold { get; init; }
    public int pvp_high_player_threshold { get; init; }
    /// <summary>Level of the tanks that the battle server drives.</summary>
    public int fs_ctrl_tank_level { get; init; }
}
