using Game.Net;

namespace Game.Data.Tasks;

/// <summary>Has the player's tasks, and asks for new ones when a new day has begun for him.</summary>
public sealed class TaskController : Component
{
    /// <summary>Seconds of real time between two looks at the calendar.</summary>
    const float interval = 60;

    bool logined;
    float timePass = interval;

    [field: ThreadStatic] public static TaskController? Instance { get; private set; }

    /// <summary>By the numbers of the player's records.</summary>
    [field: ThreadStatic] public static OrderedDictionary<int, TaskGroup> dicTaskGroup => field ??= [];

    /// <summary>All tasks were made anew.</summary>
    [field: ThreadStatic] public static event Action? onTaskRefresh;

    /// <summary>Takes the tasks from the player's data. One that this game does not know is left out.</summary>
    public void OnTaskRefreshCallBack()
    {
        foreach (var group in dicTaskGroup.Values)
            group.Delete();
        dicTaskGroup.Clear();
        foreach (var (key, task) in PlayerData.Singleton.GetAllTaskData())
            try
            {
                dicTaskGroup[key] = new(task.task_id, task.task_table_id);
            }
            catch (Exception error) when (error is KeyNotFoundException or FormatException)
            {
                DLogWarning.L(() => $"任务{key}无法使用：{error.Message}");
            }
        onTaskRefresh.Tell();
    }

    protected override void OnCreate()
    {
        Instance = this;
        VNetworkManager.onLogin += OnLogin;
        TableReader.onTaskTableRefresh += OnTaskRefreshCallBack; // after a reconnection it comes later than the tasks
    }

    protected override void OnUpdate()
    {
        if (!logined || !VNetworkManager.Logined)
            return;
        timePass += Time.RealDelta;
        if (timePass <= interval)
            return;
        timePass = 0;
        if (PlayerData.Singleton is { playerData: { } player } data && CommonTool.HasTaskPermission(data, TaskType.DailyTask)
            && !player.IsToday(player.task_daily_refresh_date))
            NetTaskModule.Singleton?.RequestRefreshTask(OnTaskRefreshCallBack);
    }

    protected override void OnDestroy()
    {
        VNetworkManager.onLogin -= OnLogin;
        TableReader.onTaskTableRefresh -= OnTaskRefreshCallBack;
    }

    void OnLogin()
    {
        logined = true;
        OnTaskRefreshCallBack();
    }
}
