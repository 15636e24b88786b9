namespace Game.Net;

/// <summary>The names of the members in the documents that the game and the game server exchange.</summary>
public static class S
{
    // account and device
    public const string
        id = "id", ppw = "ppw", account_id = "account_id", account_pw = "account_pw", social_type = "social_type", social_pw = "social_pw",
        social_token = "social_token", market_channel = "market_channel", register_date = "register_date", time_zone = "time_zone",
        language_id = "language_id", platform = "platform", install_mode = "install_mode", build_guid = "build_guid", udid = "udid",
        device_model = "device_model", device_name = "device_name", operating_system = "operating_system", system_memory_size = "system_memory_size",
        local_random = "local_random", region_code = "region_code", nickname = "nickname", conn_type = "conn_type", token = "token", player_id = "player_id";

    // answers and common words
    public const string
        state = "state", success = "success", failed = "failed", name = "name", content = "content", version = "version",
        target_new_version = "target_new_version", forbidden_versions = "forbidden_versions", error_code = "error_code", password = "password",
        introduction = "introduction", old = "old", add = "add", bonus = "bonus", key = "key", fid1 = "fid1", fid2 = "fid2";

    // play-time limits
    public const string
        antiadi_level = "antiadi_level", antiadi_today_game_time = "antiadi_today_game_time", antiadi_birthday_date = "antiadi_birthday_date",
        antiadi_last_login_date = "antiadi_last_login_date", apple_current_version = "apple_current_version";

    // player record and counters
    public const string
        player_extra = "player_extra", login_times = "login_times", total_pvp_times = "total_pvp_times", today_pvp_times = "today_pvp_times",
        win_times = "win_times", defeat_times = "defeat_times", today_diamond_times = "today_diamond_times", allow_excep_collect = "allow_excep_collect",
        remove_ad = "remove_ad", ad_play_times = "ad_play_times", score = "score", exp = "exp", honor = "honor", match_level_limit = "match_level_limit", coin = "coin", cube = "cube",
        diamond = "diamond", point = "point", month_card_count = "month_card_count", month_card_date = "month_card_date",
        normal_gift_box = "normal_gift_box", battle_gift_box = "battle_gift_box", royal_gift_box = "royal_gift_box",
        open_box_total_times = "open_box_total_times", royal_box_open_times = "royal_box_open_times", common_components = "common_components",
        b_quest = "b_quest", b_quest_count = "b_quest_count", quest = "quest", quest0 = "quest0", quest0_count = "quest0_count", quest1 = "quest1",
        quest1_count = "quest1_count", quest_refresh_date = "quest_refresh_date", tank_has = "tank_has", tank_col = "tank_col", shell_has = "shell_has",
        shell_col = "shell_col", sign_month_sign_num = "sign_month_sign_num", sign_today_had_sign = "sign_today_had_sign",
        sign_month_date = "sign_month_date", np_gift_num = "np_gift_num", np_gift_got = "np_gift_got", np_gift_date = "np_gift_date",
        free_supply_num = "free_supply_num", free_supply_date = "free_supply_date", exchange_code = "exchange_code", got = "got", excode = "excode",
        config_id = "config_id";

    // tanks, shells, maps
    public const string
        tank = "tank", tank_id = "tank_id", tank_level = "tank_level", health = "health", armor = "armor", damage = "damage",
        inner_defence = "inner_defence", skill1 = "skill1", skill2 = "skill2", components = "components", talent = "talent", paint = "paint",
        component = "component", part = "part", shell = "shell", shell_id = "shell_id", shell_level = "shell_level", shell_frag_count = "shell_frag_count",
        blueprint = "blueprint", cmap_info = "cmap_info", cmap_favos = "cmap_favos", map_json = "map_json", map_id = "map_id", review_id = "review_id",
        review_weight = "review_weight", open_state = "open_state", rename_card = "rename_card";

    // channel accounts, comments, tasks, reports
    public const string
        openid = "openid", oppo_ssoid = "oppo_ssoid", barrage_id = "barrage_id", type = "type", date = "date", task_daily_bonus_got = "task_daily_bonus_got",
        task_weekly_bonus_got = "task_weekly_bonus_got", task = "task", task_record = "task_record", report_hang_up = "report_hang_up",
        report_script = "report_script", report_negative = "report_negative", report_times = "report_times", report_type = "report_type", reporter_id = "reporter_id",
        reporter_ip = "reporter_ip", reporter_udid = "reporter_udid", unblock_date = "unblock_date", sum = "sum";

    // game and client state, prices, items
    public const string
        game_info_version = "game_info_version", activate = "activate", activate_excp_collect = "active_exccollect", pvp_ad_bonus = "pvp_ad_bonus",
        game_state = "game_state", client_state = "client_state", match_state = "match_state", first_time_login = "first_time_login", language = "language",
        time = "time", occupied_time = "occupied_time", result = "result", last_login_time = "last_login_time", settle = "settle", giftbox = "gift_box",
        gift_box_daily_limit = "gift_box_daily_limit", rate = "rate", fragment = "fragment", price = "price", UpgradePrice = "upgrade_price",
        extra_coin = "extra_coin", extra_diamond = "extra_diamond", component_box = "component_box", tank_component = "tank_component",
        tank_extra = "tank_extra", size = "size", bullet_texts = "bullet_texts", bullet_fs_text_count = "bullet_fs_text_count", sign_msg = "sign_msg",
        sign = "sign", interval = "interval", version_too_low = "version_too_low", np_gift_items = "npgift_items", sign_reward_items = "sign_reward_items",
        notice = "notice", bquest = "bquest", bquest_count = "bquest_count", quest_total_count = "quest_total_count", quest_cost_time = "quest_cost_time",
        target = "target", target_count = "target_count", bonus_type = "bonus_type", bonus_count = "bonus_count", battle_score = "battle_score";

    // store, friends, servers, battles
    public const string
        store = "store", store_items = "store_items", finish_level = "finish_level", condition = "condition", new_player = "new_player",
        limit_once = "limit_once", limit_once_key = "limit_once_key", mcard = "mcard", mcard_count = "mcard_count", mcard_got = "mcard_got",
        friend_id = "friend_id", friend = "friend", ad_played_times = "ad_played_times", ad_reward_played = "ad_reward_played", server = "server", ip = "ip",
        port = "port", player_count = "player_count", level_name = "level_name", game_play_mode_type = "gpmode", tank_type = "tank_type",
        tank_name = "tank_name", tank_property = "tank_property", tank_property_version = "tank_property_version", property_level = "property_level",
        player_data = "player_data", player_enter = "player_enter", has_ai = "has_ai", tank_shell = "tank_shell", unlock_type = "unlock_type",
        unlock_amount = "unlock_amount", shell_type = "shell_type", shell_name = "shell_name", description = "description",
        tank_upgrade_version = "tank_upgrade_version", new_bee_gift_has_got = "new_bee_gift_has_got", code_id = "code_id",
        reward_description = "reward_description", keys = "keys", team_id = "team_id", mvp = "mvp", count = "count", rank = "rank", rankid = "rankid",
        tank_property_type = "tank_property_type", detail = "detail", shell_property_version = "shell_property_version", code = "code", levels = "levels",
        index = "index";

    // talents, feedback, costs, skills, items
    public const string
        parent_id = "parent_id", talent_id = "talent_id", tank_talent_node = "tank_talent_node", talent_node_type = "talent_node_type",
        sub_nodes = "sub_nodes", right_node = "right_node", left_node = "left_node", up_node = "up_node", down_node = "down_node", feed_back = "feed_back",
        feed_back_id = "feed_back_id", replied = "replied", feed_back_reply = "feed_back_reply", fake_name = "fake_name", gift_box = "gift_box",
        cost = "cost", cost_count = "cost_count", cost_type = "cost_type", Skill1CD = "Skill1CD", Skill1MaxCD = "Skill1MaxCD", Skill1Value = "Skill1Value",
        Skill1ValueD = "Skill1ValueD", Skill2CD = "Skill2CD", Skill2MaxCD = "Skill2MaxCD", Skill2Value = "Skill2Value", Skill2ValueD = "Skill2ValueD",
        item_id = "item_id", get_count = "get_count", get_type = "get_type", content_image = "content_image", weapon_type = "weapon_type",
        explosion_object_type = "explosion_object_type", currency_type = "currency_type", currency = "currency", data = "data";
}
