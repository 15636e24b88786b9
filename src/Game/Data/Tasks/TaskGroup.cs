namespace Game.Data.Tasks;

/// <summary>One of the player's tasks: his record of it, its row in the designers' table, and how far he is.</summary>
public sealed class TaskGroup
{
    /// <exception cref="KeyNotFoundException">The table has no such task, or the game no such rule: the server may be newer.</exception>
    public TaskGroup(int taskDBID, int taskTableID)
    {
        TaskDBID = taskDBID;
        if (!TableReader.TaskTable.ContainsKey(taskTableID))
            DLog.L(() => $"表中不存在taskTableID：{taskTableID}");
        taskTableData = TableReader.TaskTable[taskTableID];
        taskLogic = TaskLogic.GetTaskLogicByLogicID(taskTableData.logic_id);
        taskLogic.InitTaskTableID(taskTableID);
        taskLogic.DBTaskData = dbData;
    }

    /// <summary>The number of the player's record.</summary>
    public int TaskDBID { get; }

    public TaskTableData taskTableData { get; }
    public TaskLogic taskLogic { get; }

    /// <summary>The player's record as it is now. Null if the server has taken the task away.</summary>
    public TaskDataClass? dbData => PlayerData.Singleton.TryGetOneTaskData(TaskDBID, out var data) ? data : null;

    /// <summary>The task is not shown any more.</summary>
    public void Delete() => taskLogic.Delete();
}
