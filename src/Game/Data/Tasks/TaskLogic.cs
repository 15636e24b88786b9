using System.Globalization;
using Game.Data.Tasks.Rules;
using Game.Net;

namespace Game.Data.Tasks;

/// <summary>
/// How far the player is with a task. The game server counts; a rule knows which of its counts is meant, and tells when they have changed.
/// </summary>
public abstract class TaskLogic
{
    /// <summary>The server pushes these whenever a task has come further, also those about tanks and shells.</summary>
    const string ListenKey = S.task_record;

    static readonly IReadOnlyDictionary<int, Func<TaskLogic>> logicsTypes = new Func<TaskLogic>[]
    {
        () => new TaskLogic_Login(),
        () => new TaskLogic_OpenNormalGiftBox(),
        () => new TaskLogic_OpenBattleGiftBox(),
        () => new TaskLogic_OpenRoyalGiftBox(),
        () => new TaskLogic_UpgradeTankProperty(),
        () => new TaskLogic_WinPVPForTargetTime(),
        () => new TaskLogic_GetMagicCube(),
        () => new TaskLogic_GetHPCube(),
        () => new TaskLogic_PVPTankKillCount(),
        () => new TaskLogic_PVPTankWin(),
        () => new TaskLogic_PVPTankDamage(),
        () => new TaskLogic_PVPShellKillCount(),
        () => new TaskLogic_PVPShellWin(),
        () => new TaskLogic_PVPShellDamage(),
    }.ToDictionary(make => make().logicID);

    bool listened;

    /// <summary>The rule's number in the table of tasks.</summary>
    public abstract int logicID { get; }

    /// <summary>How much is done.</summary>
    public abstract int TaskFinishCount { get; }

    /// <summary>How much there is to do.</summary>
    public int TaskNeedCount { get; private set; } = 1;

    /// <summary>The player's own task: it says which tank or shell is meant.</summary>
    public TaskDataClass? DBTaskData { get; set; }

    /// <summary>Whose task it is: the player who is logged in, unless set.</summary>
    public IPlayerData playerData { get => field ??= PlayerData.Singleton; set; }

    /// <summary>Called when the player may have come further.</summary>
    public Action? onTaskStateChanged { get; set; }

    public TaskType TableTaskType { get; private set; }

    /// <summary>What is counted for the task's day or week. Null if the server counts nothing.</summary>
    public Task_recordDataClass? record => playerData.TryGetOneTask_recordData((int)TableTaskType, out var found) ? found : null;

    /// <exception cref="KeyNotFoundException">There is no such rule.</exception>
    public static TaskLogic GetTaskLogicByLogicID(int logicID) =>
        logicsTypes.TryGetValue(logicID, out var make) ? make() : throw new KeyNotFoundException($"不存在的任务规则：{logicID}");

    /// <summary>Goes by a row of <see cref="TableReader.TaskTable"/>, and follows the player from now on.</summary>
    public void InitTaskTableID(int tableID)
    {
        var row = TableReader.TaskTable[tableID];
        TableTaskType = (TaskType)row.task_type;
        if (this is not TaskLogic_Login)
            TaskNeedCount = int.Parse(row.parameters ?? "", CultureInfo.InvariantCulture);
        if (listened)
            return;
        listened = true;
        PlayerData.AddListener(ListenKey, OnListenerDataCallBack);
    }

    /// <summary>Follows the player no more.</summary>
    public void Delete()
    {
        if (listened)
            PlayerData.RemoveListener(ListenKey, OnListenerDataCallBack);
        listened = false;
    }

    public bool IfTaskFinished() => TaskFinishCount >= TaskNeedCount;

    /// <summary>From 0 to 1.</summary>
    public float Percent() => IfTaskFinished() ? 1 : (float)TaskFinishCount / TaskNeedCount;

    /// <summary>What was done on this day or in this week with the tank or shell that the task is about. Nothing, if the player does not have it.</summary>
    protected int CountOf<T>(Func<T, (int Daily, int Weekly)> counts) where T : SubDataFlager, new()
    {
        if (DBTaskData == null)
            DLog.L(() => $"LogicID{logicID}，未设置DBData");
        if (DBTaskData == null || !playerData.GetAll<T>().TryGetValue(DBTaskData.task_param_limit, out var thing))
            return 0;
        var (daily, weekly) = counts(thing);
        return TableTaskType switch { TaskType.DailyTask => daily, TaskType.WeeklyTask => weekly, _ => 0 };
    }

    void OnListenerDataCallBack(JsonValue value) => onTaskStateChanged?.Invoke();
}
