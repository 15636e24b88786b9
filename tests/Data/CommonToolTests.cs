/*
 * Holds CommonTool to its rules for task permission, names turned into enum values, tank scores
 * and the wording of task limits. Each test builds its own player or sets the language first, so
 * the expected values depend on what stands in the test itself.
 */
namespace Tests.Data;

public class CommonToolTests
{
    /// <summary>
    /// The last digit of levels decides: 1 is too little, 2 or 3 is enough even after a 0, as in
    /// 22203. A refresh date that is set allows tasks whatever the digits say.
    /// </summary>
    [GameTest]
    [TestCase("", false, false), TestCase("22221", false, false), TestCase("22222", false, true), TestCase("22203", false, true), TestCase("00000", true, true)]
    public void Tasks_begin_when_the_third_chapter_is_passed_and_who_has_had_some_keeps_them(string levels, bool hasHadSome, bool isAllowed)
    {
        var player = new PlayerData { playerData = new() { e1_levels = "22222", e3_levels = levels, task_daily_refresh_date = hasHadSome ? new(2030, 1, 1) : default } };
        Assert.That(((TaskType[])[TaskType.DailyTask, TaskType.WeeklyTask, (TaskType)2]).Select(type => CommonTool.HasTaskPermission(player, type)),
            Is.EqualTo(new[] { isAllowed, isAllowed, false }));
        // A player whose playerData was not filled in is refused and does not throw.
        Assert.That(CommonTool.HasTaskPermission(new PlayerData(), TaskType.DailyTask), Is.False);
    }

    [GameTest]
    public void A_name_that_nobody_knows_is_logged_and_stands_for_the_most_common_thing()
    {
        Assert.That((CommonTool.GetCurrentTypeByName("point"), CommonTool.GetTankTypeByName("T200"), CommonTool.GetTankPropertyTypeByName("Skill1"), CommonTool.GetShellTypeByName("HEAT")),
            Is.EqualTo((CurrencyType.point, TankType.T200, TankProperty.Skill1, ExplosionObjectType.HEAT)));
        // Case counts: "Coin" and "heat" are unknown names. As the fallback for "Coin" is coin
        // itself, only the number of logged errors, four, shows that it was not recognised.
        Assert.That((CommonTool.GetCurrentTypeByName("Coin"), CommonTool.GetTankTypeByName(""), CommonTool.GetTankPropertyTypeByName("?"), CommonTool.GetShellTypeByName("heat")),
            Is.EqualTo((CurrencyType.coin, TankType.E1, TankProperty.TankLevel, ExplosionObjectType.SS)));
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(4).And.Some.Contains("未能解析出炮弹类型：heat"));
        // The list is static, so the four expected errors would otherwise stay in it.
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void Tanks_count_by_their_levels_and_steps()
    {
        var player = new PlayerData();
        Assert.That(CommonTool.GetPlayerTankScore(player), Is.Zero);
        player.FindOrAdd<TankDataClass>(1);
        Assert.That(CommonTool.GetPlayerTankScore(player), Is.EqualTo(200));
        (player.GetTankData(TankType.E1).tank_level, player.GetTankData(TankType.E1).health) = (1, 5);
        // No tank scores 0 and an untouched one 200; level 1 and health 5 together add 415.
        Assert.That(CommonTool.GetPlayerTankScore(player), Is.EqualTo(615));
    }

    [GameTest]
    public void A_task_names_the_tank_or_shell_that_it_is_about()
    {
        Localization.language = "English";
        // The number is looked up by the kind of limit; tank_col names no single thing, so its
        // text is empty.
        Assert.That((CommonTool.GetTaskLimitContent("tank_has", 1001), CommonTool.GetTaskLimitContent("shell_has", 1303), CommonTool.GetTaskLimitContent("tank_col", 3)),
            Is.EqualTo((Localization.Get("T1"), "Vampire Shell", "")));
    }
}
