using Game.Data.Tasks;
using Game.Net;

namespace Game.Garage.Days.Tasks;

/// <summary>Lists the player's tasks of a period: those that he can claim first, those that he has claimed last.</summary>
abstract class BaseUITaskController : VComponent
{
    /// <summary>The tasks of a week are numbered from here, those of a day below.</summary>
    public const int WEEKLY_TASK_START_INDEX = 100;

    /// <summary>At first only the pattern of all.</summary>
    public required List<UITaskCell> taskCellList { get; init; }

    public abstract TaskType UITaskType { get; }

    /// <summary>Until when all cells stay where they are, in real time: the player looks at one of them.</summary>
    public double StillUntil { get; set; }

    public static TaskType PeriodOf(int taskID) => taskID < WEEKLY_TASK_START_INDEX ? TaskType.DailyTask : TaskType.WeeklyTask;

    public void RefreshTask()
    {
        int[] ids = [.. TaskController.dicTaskGroup.Keys.Where(id => PeriodOf(id) == UITaskType)];
        VTool_Tank.RegularList(taskCellList, ids.Length);
        for (var i = 0; i < ids.Length; i++)
            taskCellList[i].InitWithDBID(ids[i]);
        SortForTaskCell();
    }

    public void SortForTaskCell()
    {
        foreach (var (cell, i) in taskCellList.Select(static (cell, i) => (cell, i)).OrderBy(static entry => entry.i + Turn(entry.cell)).Select(static (entry, rank) => (entry.cell, rank)).ToArray())
            cell.Object.SiblingIndex = i;
    }

    protected override void OnCreate()
    {
        RefreshTask();
        TaskController.onTaskRefresh += OnTasksRefresh;
        PlayerData.AddListener(S.task, OnTasksChanged);
    }

    protected override void OnEnable() => SortForTaskCell();

    protected override void OnDestroy()
    {
        TaskController.onTaskRefresh -= OnTasksRefresh;
        PlayerData.RemoveListener(S.task, OnTasksChanged);
    }

    void OnTasksRefresh() => RefreshTask();

    void OnTasksChanged(JsonValue value) => SortForTaskCell();

    static int Turn(UITaskCell cell) => cell.TaskGroup is not { } task || !task.taskLogic.IfTaskFinished() ? 0 : task.dbData is { bonus_got: false } ? -100 : 100;
}
