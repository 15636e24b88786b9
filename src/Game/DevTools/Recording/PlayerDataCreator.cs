/*
 * Builds one fixed JSON object and writes it as text once, when the component starts. Plain
 * columns lie at the top; tank, shell and friend each hold an object whose keys are row numbers
 * written as text. Sample and Tank make new objects at each read, so changing one result leaves
 * the next read as it was. The level columns are strings because a number would lose the leading
 * zeros: "00000" would become 0.
 */
namespace Game.DevTools.Recording;

/// <summary>Writes a sample of all that the game server knows about a player.</summary>
public sealed class PlayerDataCreator : VComponent
{
    /// <summary>
    /// Inside this class the plain name File means this constant and hides System.IO.File.
    /// </summary>
    public const string File = "PLAYER_DATA_Origion.txt";

    /// <summary>
    /// Text, not a date type, so whoever reads it must know the order: the month comes first, as
    /// the 15 in second place shows. A reader that expects the day first would fail on Date and
    /// silently swap day and month in SupplyDate.
    /// </summary>
    const string Date = "11/15/2020 1:09:20 PM", SupplyDate = "4/6/2020 4:18:35 PM";

    public string outputPath { get; init; } = PictureTool.Folder;

    /// <summary>The columns of the player's own row, then the rows of his other tables by their numbers.</summary>
    public static JsonValue Sample => new()
    {
        ["id"] = 1000, ["nickname"] = "Test Nick Name", ["time_zone"] = 8, ["login_times"] = 137,
        ["total_pvp_times"] = 10, ["today_pvp_times"] = 0, ["win_times"] = 0, ["defeat_times"] = 0, ["today_diamond_times"] = 0,
        ["allow_excep_collect"] = true, ["rename_card"] = 0, ["remove_ad"] = false, ["ad_play_times"] = 0,
        ["score"] = 5, ["exp"] = 20, ["honor"] = 10, ["coin"] = 10, ["cube"] = 20, ["diamond"] = 10,
        ["month_card_count"] = 5, ["month_card_date"] = true,
        ["normal_gift_box"] = 10, ["battle_gift_box"] = 10, ["royal_gift_box"] = 10, ["open_box_total_times"] = 5, ["royal_box_open_times"] = 9,
        ["b_quest"] = 1, ["b_quest_count"] = 0, ["quest0"] = 1, ["quest0_count"] = 0, ["quest1"] = 2, ["quest1_count"] = 2, ["quest_refresh_date"] = Date,
        ["sign_month_sign_num"] = 1, ["sign_month_date"] = Date, ["np_gift_num"] = 5, ["np_gift_date"] = Date, ["free_supply_num"] = 5, ["free_supply_date"] = SupplyDate,
        ["e1_levels"] = "10000", ["e2_levels"] = "00000", ["e3_levels"] = "00000", ["e4_levels"] = "00000",
        ["e5_levels"] = "00000", ["e6_levels"] = "00000", ["e7_levels"] = "00000", ["e8_levels"] = "00000",
        ["cube_1"] = 1, ["cube_2"] = 1, ["cube_3"] = 1, ["cube_4"] = 1, ["cube_5"] = 1, ["cube_6"] = 1,
        ["package1"] = 1, ["package2"] = 2, ["package3"] = 3, ["cube_card"] = 1, ["no_ads_nc"] = false, ["fs_bullet_text_card"] = 1, ["vampire_shell"] = 0,
        ["antiadi_level"] = 0, ["antiadi_today_game_time"] = 10, ["antiadi_month_pay_total"] = 0, ["antiadi_birthday_date"] = Date, ["antiadi_last_login_date"] = Date,
        ["tank"] = new() { ["1000"] = Tank },
        ["shell"] = new() { ["2001"] = new() { ["shell_id"] = 100, ["shell_level"] = 5, ["shell_frag_count"] = 20 } },
        ["friend"] = new() { ["1000"] = new() { ["friend_id"] = 10001 } },
    };

    /// <summary>
    /// One row of the tank table. Sample files it under "1000", while tank_id inside is 10: the key
    /// numbers the row, not the kind of tank.
    /// </summary>
    static JsonValue Tank => new()
    {
        ["tank_id"] = 10, ["tank_level"] = 5, ["health"] = 2, ["armor"] = 10, ["damage"] = 20, ["inner_defence"] = 20, ["skill1"] = 2, ["skill2"] = 1,
        ["components"] = 12, ["talent"] = 16,
    };

    protected override void OnStart() => STool.WriteTextFileFullPath(outputPath, File, Sample.ToJson());
}
