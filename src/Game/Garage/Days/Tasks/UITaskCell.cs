using Game.Data.Tasks;
using Game.Net;
using Game.Social;

namespace Game.Garage.Days.Tasks;

/// <summary>One task: what to do, how far the player is, and what he gets for it.</summary>
sealed partial class UITaskCell : VComponent
{
    bool wasSeen;
    bool? wasClaimed;

    /// <summary>A cell shows its task anew.</summary>
    [field: ThreadStatic] public static event Action<UITaskCell>? onUITaskCellUpdate;

    public required Label description { get; init; }
    public required Label percentText { get; init; }
    public required ProgressBar progressImage { get; init; }
    public required Label bonus1Text { get; init; }
    public required Label bonus2Text { get; init; }
    public required Button getButton { get; init; }
    public Box? bg { get; init; }

    /// <summary>The print on what the player has claimed.</summary>
    public Stamp? taskFinishedIcon { get; init; }

    public BoxLook bgHighColor { get; init; } = Lit;
    public BoxLook bgNormalColor { get; init; } = Looks.Panel;

    public TaskGroup? TaskGroup { get; private set; }

    /// <summary>The number of the player's record.</summary>
    public int dbid { get; private set; }

    public bool Finished { get; private set; }

    /// <param name="dbID">The number of the player's record. One that is gone is skipped.</param>
    public void InitWithDBID(int dbID)
    {
        TaskGroup?.taskLogic.onTaskStateChanged -= OnTaskStateChanged;
        if (!TaskController.dicTaskGroup.TryGetValue(dbID, out var group))
            return;
        (TaskGroup, dbid, wasClaimed) = (group, dbID, null);
        description.Text = Describe(group);
        UpdateCellInfo();
        if (wasSeen)
            group.taskLogic.onTaskStateChanged += OnTaskStateChanged;
    }

    /// <summary>What to do, in the player's language.</summary>
    public static string Describe(TaskGroup task)
    {
        var (row, text) = (task.taskTableData, Localization.Get(task.taskTableData.des_key!, task.taskTableData.parameters ?? ""));
        return string.IsNullOrEmpty(row.parameter_limit) || !text.Contains("[0]") ? text
            : KoreanParticles.Settle(text.Replace("[0]", CommonTool.GetTaskLimitContent(row.parameter_limit, task.dbData?.task_param_limit ?? 0)));
    }

    public void UpdateCellInfo()
    {
        if (TaskGroup is not { dbData: { } record } task)
            return;
        var (logic, row) = (task.taskLogic, task.taskTableData);
        percentText.Text = $"{Math.Min(logic.TaskFinishCount, logic.TaskNeedCount)}/{logic.TaskNeedCount}";
        progressImage.Value = Math.Min(1, (float)logic.TaskFinishCount / logic.TaskNeedCount);
        (bonus1Text.Text, bonus2Text.Text) = ($"x{row.bonus1_count}", $"x{row.bonus2_count}");
        Finished = logic.IfTaskFinished();
        getButton.IsUsable = Finished && !record.bonus_got;
        (getButton.Key, getButton.Tone) = (!Finished ? "incomplete" : record.bonus_got ? "claimed" : "claim", Finished ? Tone.Green : Tone.Slate);
        bg?.Look = getButton.IsUsable ? bgHighColor : bgNormalColor;
        if (record.bonus_got && wasClaimed == false)
            Celebrate(task);
        else
            SetStamped(record.bonus_got);
        wasClaimed = record.bonus_got;
        onUITaskCellUpdate.Tell(this);
    }

    public void OnReceiveGiftsButtonClick()
    {
        DLog.L(static () => "请求领取");
        NetTaskModule.Singleton?.RequestFinishTask(dbid);
    }

    /// <summary>It listens only from now on: a cell that is never seen hears nothing of the end of its scene, and would keep that.</summary>
    protected override void OnCreate()
    {
        (wasSeen, wasClaimed) = (true, null);
        UpdateCellInfo();
        TaskGroup?.taskLogic.onTaskStateChanged += OnTaskStateChanged;
        PlayerData.AddListener(S.task, ReceiveChange);
    }

    protected override void OnDestroy()
    {
        TaskGroup?.taskLogic.onTaskStateChanged -= OnTaskStateChanged;
        PlayerData.RemoveListener(S.task, ReceiveChange);
    }

    void OnTaskStateChanged() => UpdateCellInfo();

    void ReceiveChange(JsonValue value) => UpdateCellInfo();

    /// <summary>The stamp says it all: no word of the key is to be read through it.</summary>
    void SetStamped(bool isStamped)
    {
        if (taskFinishedIcon is not { } stamp)
            return;
        stamp.IsEnabled = isStamped;
        getButton.IsEnabled = !isStamped;
    }

    /// <summary>The stamp comes down where the player has pressed, and only then his list moves on.</summary>
    void Celebrate(TaskGroup task)
    {
        if (!Object.IsActive || taskFinishedIcon == null)
        {
            SetStamped(true);
            return;
        }
        Object.FindAbove<BaseUITaskController>()?.StillUntil = Time.RealNow + Stamp.Fall + 0.8f;
        AlertView.HoldBack(Stamp.Fall + 0.9f);
        taskFinishedIcon.Slam(() =>
        {
            SetStamped(true);
            PaperBurst.From(taskFinishedIcon.Rect, 20);
            Windfall.Fly(ScreenPlace.Of(taskFinishedIcon.Object) ?? Screen.Size / 2, task.taskTableData.Bonuses);
        });
    }
}
