
namespace Tests.Data;

public class CommonToolTests
{
    [TestCase("", false), TestCase("1111", false), TestCase("1112", true), TestCase("2223", true), TestCase("2220", false)]
    public void Tasks_begin_when_the_third_chapter_is_passed(string levels, bool isAllowed)
    {
        var player = new PlayerData { playerData = new() { e3_levels = levels } };
        Assert.That(((TaskType[])[TaskType.DailyTask, TaskType.WeeklyTask, (TaskType)2]).Select(type => CommonTool.HasTaskPermission(player, type)),
            Is.EqualTo(new[] { isAllowed, isAllowed, false }));
        Assert.That(CommonTool.HasTaskPermission(new PlayerData(), TaskType.DailyTask), Is.False);
    }
}
