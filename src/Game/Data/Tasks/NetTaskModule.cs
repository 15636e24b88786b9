using Game.Net;

namespace Game.Data.Tasks;

/// <summary>Claims what the player has earned by his tasks, and asks for new ones. The rewards themselves come as changes of his data.</summary>
[ClientModule]
public sealed class NetTaskModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetTaskModule? Singleton { get; private set; }

    public override void Init()
    {
        Singleton = this;
        DLogModule.L(() => "任务模块已启动");
    }

    /// <summary>Asks for the tasks of a new day.</summary>
    /// <param name="callback">Called when they are there.</param>
    public void RequestRefreshTask(Action? callback) => Ask(Msg.TASK_REFRESH, [], callback);

    /// <summary>Claims the reward for one task.</summary>
    /// <param name="dbid">The number of the player's record.</param>
    public void RequestFinishTask(int dbid)
    {
        var task = TaskController.dicTaskGroup.GetValueOrDefault(dbid)?.taskTableData;
        Claim(Msg.TASK_FINISH_TASK, [dbid], (ErrorCode code) => OnClaimed(code, task));
    }

    /// <summary>Claims what there is for enough daily tasks.</summary>
    public void RequestFinishExtraDailyTask() => Claim<TaskErrorCode>(Msg.TASK_FINISH_EXTRA_DAILY_TASK, [], OnExtraClaimed);

    /// <summary>Claims what there is for enough weekly tasks.</summary>
    public void RequestFinishExtraWeeklyTask() => Claim<TaskErrorCode>(Msg.TASK_FINISH_EXTRA_WEEKLY_TASK, [], OnExtraClaimed);

    static void OnClaimed(ErrorCode code, TaskTableData? task)
    {
        var words = Localization.Get(code == ErrorCode.Success ? "claim_successful" : "claim_failed");
        if (code == ErrorCode.Success)
            AlertView.TellGain(task == null ? words : $"{words}\n{RewardsOf(task)}");
        else
            AlertView.ShowAlertView(words, null);
    }

    /// <summary>"+200 Coins   +15 Diamonds", in the player's language.</summary>
    static string RewardsOf(TaskTableData task) => string.Join("   ", from bonus in task.Bonuses select $"+{Localization.Amount(bonus.Count, bonus.Type)}");

    static void OnExtraClaimed(TaskErrorCode code)
    {
        if (code == TaskErrorCode.Success)
            AlertView.TellGain(Localization.Get("claim_successful"));
        else
            AlertView.ShowAlertView(Localization.Get("claim_failed_with_error", code));
    }
}
