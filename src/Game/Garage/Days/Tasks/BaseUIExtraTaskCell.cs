/*
 * Compares the number of claimed tasks of one period with the number its config row asks for, and
 * offers an extra bonus once that is reached. Subclasses only name the period; the keys, the
 * config row and the request follow from it. UpdateInfo recomputes the whole state each time, and
 * is called by changes of the player's data, by task refreshes and by updates of single task
 * cells. The static questions answer the same for callers that have no cell, such as the keys at
 * home.
 */
using Game.Data.Tasks;
using Game.Framework.Sounds;
using Game.Net;
using Game.Social;

namespace Game.Garage.Days.Tasks;

/// <summary>Counts the tasks of a period that the player has claimed: for enough of them there is more.</summary>
abstract partial class BaseUIExtraTaskCell : VComponent
{
    /// <summary>
    /// The claimed state at the last update, null before the first. Only a change from false to
    /// true celebrates, so a cell that opens on a bonus already fetched stays quiet.
    /// </summary>
    bool? wasGot;

    public Label textExtraBonus1count { get; } = Count(Anchor.Left);
    public Label textExtraBonus2count { get; } = Count(Anchor.Left);
    public Label textExtraBonus3count { get; } = Count(Anchor.Left);
    public Label textExtraBonus4count { get; } = Count(Anchor.Left);
    public Label percentText { get; } = Count(Anchor.Centre);
    public ProgressBar progressImage { get; } = new();
    public Button getButton { get; } = new(Tone.Yellow);

    /// <summary>Says that a task of the period waits to be claimed.</summary>
    public Dot redDot { get; } = new();

    public abstract TaskType UITaskType { get; }

    public bool Finished { get; private set; }

    bool IsWeekly => UITaskType == TaskType.WeeklyTask;

    string GotKey => GotKeyOf(UITaskType);

    /// <summary>
    /// The number behind the TaskType picks the row, so the enum's values and the table's ids must
    /// agree.
    /// </summary>
    TaskConfigTableData Config => TableReader.TaskConfigTable[(int)UITaskType];

    /// <summary>Whether a task of the period is done, and not claimed yet.</summary>
    public static bool IsWaiting(TaskType period) => TaskController.dicTaskGroup.Any(task =>
        BaseUITaskController.PeriodOf(task.Key) == period && task.Value is { dbData.bonus_got: false } group && group.taskLogic.IfTaskFinished());

    /// <summary>Whether enough tasks of the period are claimed for more, and that is not fetched yet.</summary>
    public static bool HasMore(TaskType period) => CommonTool.HasTaskPermission(PlayerData.Singleton, period)
        && ClaimedIn(period) >= TableReader.TaskConfigTable[(int)period].finish_need_count && !PlayerData.Singleton.GetBool(GotKeyOf(period));

    public void UpdateInfo()
    {
        // Without player data nothing is touched, wasGot included, so the first update with data
        // still counts as the first.
        if (PlayerData.Singleton.playerData is not { } player)
            return;
        var isOpen = CommonTool.HasTaskPermission(PlayerData.Singleton, UITaskType); // a newcomer's few tasks are not enough for more
        sum?.SetActive(isOpen);
        later.Text = isOpen ? "" : Localization.Get("tasks_later", (int)TankType.E3);
        var (need, got) = (Config.finish_need_count, IsWeekly ? player.task_weekly_bonus_got : player.task_daily_bonus_got);
        var claimed = ClaimedIn(UITaskType);
        // With 3 claimed of 5 this reads 3/5 and the bar stands at 0.6. With 6 of 5 it reads 6/5,
        // while the bar stops at 1.
        percentText.Text = $"{claimed}/{need}";
        progressImage.Value = Math.Min(1, (float)claimed / need);
        Finished = claimed >= need;
        getButton.IsUsable = Finished && !got;
        (getButton.Key, getButton.Tone) = (!Finished ? "incomplete" : got ? "claimed" : "claim", Finished ? Tone.Yellow : Tone.Slate);
        redDot.IsEnabled = IsWaiting(UITaskType);
        // This must come before wasGot is overwritten. A hidden cell skips the show but still
        // stores the new state, so it does not make up for it when it is opened later.
        if (got && wasGot == false && Object.IsActive)
            Celebrate();
        wasGot = got;
    }

    public void OnUITaskCell(UITaskCell cell)
    {
        // Cells of both periods raise the same static event, so those of the other period are left
        // out here.
        if (BaseUITaskController.PeriodOf(cell.dbid) == UITaskType)
            UpdateInfo();
    }

    public void OnGetExtraBonusButtonClick()
    {
        // Nothing is marked as claimed here. The request only goes out, and the key and the
        // celebration follow when the player's data reports the bonus as got.
        if (!Finished)
            return;
        if (IsWeekly)
            NetTaskModule.Singleton?.RequestFinishExtraWeeklyTask();
        else
            NetTaskModule.Singleton?.RequestFinishExtraDailyTask();
    }

    public virtual void SetExtraBonusUI()
    {
        var row = Config;
        textExtraBonus1count.Text = $"x{row.bonus1_count}";
        textExtraBonus2count.Text = $"x{row.bonus2_count}";
        textExtraBonus3count.Text = $"x{row.bonus3_count}";
        textExtraBonus4count.Text = $"x{row.bonus4_count}";
    }

    protected override void OnCreate()
    {
        UpdateInfo();
        // Each of these four is undone in OnDestroy. The last two are static events, which would
        // otherwise keep a destroyed cell alive and go on calling it.
        PlayerData.AddListener(GotKey, Refresh);
        PlayerData.AddListener(S.task, Refresh);
        TaskController.onTaskRefresh += UpdateInfo;
        UITaskCell.onUITaskCellUpdate += OnUITaskCell;
    }

    /// <summary>The player may come from choosing another language.</summary>
    protected override void OnEnable()
    {
        SetExtraBonusUI();
        UpdateInfo();
    }

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(GotKey, Refresh);
        PlayerData.RemoveListener(S.task, Refresh);
        TaskController.onTaskRefresh -= UpdateInfo;
        UITaskCell.onUITaskCellUpdate -= OnUITaskCell;
    }

    static string GotKeyOf(TaskType period) => period == TaskType.WeeklyTask ? S.task_weekly_bonus_got : S.task_daily_bonus_got;

    /// <summary>
    /// Counts the player's own records, not the loaded task groups. With 3, 7 and 104 claimed, the
    /// day has 2 and the week 1, since ids from 100 on belong to the week.
    /// </summary>
    static int ClaimedIn(TaskType period) =>
        PlayerData.Singleton.GetAllTaskData().Values.Count(task => task.bonus_got && BaseUITaskController.PeriodOf(task.task_id) == period);

    void Refresh(JsonValue value) => UpdateInfo();

    void Celebrate()
    {
        var row = Config;
        AlertView.HoldBack(0.9f);
        InterfaceSounds.Gift.Play();
        PaperBurst.From(getButton.Rect, 60);
        // Where the key has no place on the screen, the rewards start from the middle of it.
        Windfall.Fly(ScreenPlace.Of(getButton.Object) ?? Screen.Size / 2,
            [(row.bonus1_type!, row.bonus1_count), (row.bonus2_type!, row.bonus2_count), (row.bonus3_type!, row.bonus3_count), (row.bonus4_type!, row.bonus4_count)]);
    }
}
