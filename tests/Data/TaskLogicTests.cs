/*
 * Checks the rules that count a player's progress on tasks, from finding a rule by its logic ID to
 * reporting changes. Begin loads a small task table, fetches a rule and binds it to a row, and the
 * tests then read its count, share and finished state. Most counts come from records held by the
 * shared PlayerData.Singleton, so a test adds its records there before it reads a count.
 */
using Game.Data.Tasks;
using Game.Data.Tasks.Rules;

namespace Tests.Data;

public class TaskLogicTests
{
    static PlayerData Player => PlayerData.Singleton;

    /// <summary>Task 1 lasts a day, and task 2 a week. Both need 5.</summary>
    static TaskLogic Begin(int logicID, int table = 1, int about = 0)
    {
        // Both rows carry the same logic_id, so the table argument alone decides whether a rule
        // counts by day or by week. The table has to be loaded before InitTaskTableID picks a row
        // from it.
        TableReader.ReloadTable("Task", $$"""
            {"1":{"id":1,"logic_id":{{logicID}},"parameters":"5","task_type":0},
            "2":{"id":2,"logic_id":{{logicID}},"parameters":"5","task_type":1} }
            """);
        var logic = TaskLogic.GetTaskLogicByLogicID(logicID);
        logic.InitTaskTableID(table);
        logic.DBTaskData = new() { task_param_limit = about };
        return logic;
    }

    /// <summary>Each count is another number.</summary>
    static void Fill()
    {
        foreach (var period in (int[])[0, 1])
        {
            var record = new Task_recordDataClass { task_record_id = period };
            string[] counts = ["normal_gift_box", "battle_gift_box", "royal_gift_box", "upgrade_tank_property", "win_pvp", "get_magic_cube", "get_hp_cube"];
            // Daily counts become 1 to 7 and weekly ones 11 to 17, so a rule that reads the wrong
            // field or period shows a wrong number. For example, win_pvp has index 4 and gives 5
            // for the day and 15 for the week.
            foreach (var (i, count) in counts.Index())
                record.Set(count, 10 * period + i + 1);
            Player.Add(record);
        }
        Player.Add(new TankDataClass
        {
            tank_id = 1001, daily_damage = 21, daily_kill = 22, daily_win = 23, weekly_damage = 31, weekly_kill = 32, weekly_win = 33,
        });
        Player.Add(new ShellDataClass
        {
            shell_id = 1001, daily_damage = 41, daily_kill = 42, daily_win = 43, weekly_damage = 51, weekly_kill = 52, weekly_win = 53,
        });
    }

    [GameTest]
    public void Each_rule_has_its_count()
    {
        Fill();
        var counts = new Dictionary<int, (int Day, int Week)>
        {
            [1001] = (1, 1), [1002] = (1, 11), [1003] = (2, 12), [1004] = (3, 13), [1101] = (4, 14), [2001] = (5, 15), [2002] = (6, 16), [2003] = (7, 17),
            [2101] = (22, 32), [2102] = (23, 33), [2103] = (21, 31), [2201] = (42, 52), [2202] = (43, 53), [2203] = (41, 51),
        };
        // 1001 is the id of both the tank and the shell from Fill. Rules 21xx read the tank and
        // 22xx the shell, while the others give their count whatever this number is.
        Assert.That(counts.Keys.ToDictionary(id => id, id => (Begin(id, 1, 1001).TaskFinishCount, Begin(id, 2, 1001).TaskFinishCount)), Is.EqualTo(counts));
        Assert.That(() => TaskLogic.GetTaskLogicByLogicID(9), Throws.TypeOf<KeyNotFoundException>());
        // Two lookups of one ID give two objects, so state set on one rule does not leak into
        // another.
        Assert.That(TaskLogic.GetTaskLogicByLogicID(2002), Is.TypeOf<TaskLogic_GetMagicCube>().And.Not.SameAs(TaskLogic.GetTaskLogicByLogicID(2002)));
    }

    [GameTest]
    public void A_task_is_finished_when_its_count_is_reached()
    {
        // Rule 1001 needs 1 although its row says 5, and it is finished without any record.
        Assert.That((Begin(1001).IfTaskFinished(), Begin(1001).Percent(), Begin(1001).TaskNeedCount), Is.EqualTo((true, 1f, 1)));
        var states = new List<(int, bool, float)>();
        foreach (var count in (int[])[0, 4, 5, 7])
        {
            Player.Add(new Task_recordDataClass { win_pvp = count });
            var logic = Begin(2001);
            states.Add((logic.TaskFinishCount, logic.IfTaskFinished(), logic.Percent()));
        }
        // The row needs 5, so 4 gives 0.8, and 7 is capped at 1 instead of giving 1.4.
        Assert.That(states, Is.EqualTo(new[] { (0, false, 0), (4, false, 0.8f), (5, true, 1), (7, true, 1) }));
    }

    [GameTest]
    public void What_the_player_does_not_have_counts_nothing()
    {
        Assert.That((Begin(2001).TaskFinishCount, Begin(2103, 1, 1001).TaskFinishCount, Begin(2203, 2, 1001).TaskFinishCount), Is.EqualTo((0, 0, 0)));
        var logic = Begin(2101);
        // A tank rule learns from DBTaskData which tank it is about. Without it the count is zero
        // and a line is logged, but nothing is thrown.
        logic.DBTaskData = null;
        DLoger.onLog += (_, text) => Probe.Write(text);
        Assert.That(logic.TaskFinishCount, Is.Zero);
        AssertJournal("LogicID2101，未设置DBData");
    }

    [GameTest]
    public void Another_player_can_be_judged()
    {
        var other = new PlayerData();
        other.Add(new Task_recordDataClass { win_pvp = 5 });
        var logic = Begin(2001);
        // The singleton has no wins here, so the task can only be finished if the rule reads the
        // player it was given.
        logic.playerData = other;
        Assert.That(logic.IfTaskFinished());
    }

    [GameTest]
    public void A_rule_tells_of_progress_until_it_is_deleted()
    {
        var logic = Begin(2001);
        logic.onTaskStateChanged = () => Probe.Write($"{logic.TaskFinishCount}");
        // The added record arrives as JSON inside a string, the change below as a plain object;
        // both must reach the callback.
        Player.ReceiveAddJdata(JsonValue.Parse("""{"task_record":{"0":"{\"win_pvp\":1}"}}"""));
        Player.ReceiveChangeJdata(JsonValue.Parse("""{"task_record":{"0":{"win_pvp":2}}}"""));
        AssertJournal("1 2");
        logic.Delete();
        Player.ReceiveChangeJdata(JsonValue.Parse("""{"task_record":{"0":{"win_pvp":3}}}"""));
        AssertJournal("");
    }
}
