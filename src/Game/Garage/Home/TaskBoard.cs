/*
 * Lists the tasks that have a record, with their progress and a button to claim the bonus, in a
 * board that grows with their number. Build wires the list to Show, which fills a row from the
 * sorted tasks by index. While enabled, the board sorts anew whenever tasks or their records
 * change. Claim only notes a place and sends a request; the bonus flies from there once a later
 * Refresh finds it granted.
 */
using Game.Data.Tasks;
using Game.Garage.Days.Tasks;
using Game.Net;
using Game.Presentation.Views;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>The player's tasks of the day and the week: how far he is, and what he gets for them.</summary>
sealed class TaskBoard : Component
{
    /// <summary>
    /// Top stays free above the list, Margin beside and beneath it. Shifting the list by (10 - 50)
    /// / 2 = -20 leaves 50 above and 10 below.
    /// </summary>
    const float Top = 50, RowHeight = 84, Gap = 6, Margin = 10;

    readonly List<TaskGroup> tasks = [];

    /// <summary>Where the player has claimed what, by the number of his record: from there it flies to him.</summary>
    readonly Dictionary<int, Vector2> claims = [];

    RecycledList list = null!;
    UiGroup group = null!;

    /// <summary>As high as it may get, in units. Whoever has more tasks turns the wheel.</summary>
    public required float Most { get; init; }

    public static UiObject Build(float width, float most)
    {
        var board = new TaskBoard { Most = most };
        return new("tasks", size: new(width, Top))
        {
            new UiGroup().As(out board.group),
            new Panel { Key = "home_tasks" },
            new("all", Anchor.AlongTop, size: new(0, Top - 4)) { new Button(null) { Clicked = HomeScreens.Open<TaskScreen> } },
            new("list", Anchor.Fill, at: new(0, (Margin - Top) / 2), size: new(-2 * Margin, -Top - Margin))
            {
                new ScrollView(),
                new RecycledList { Row = () => MakeRow(width - 2 * Margin), Show = board.Show, Gap = Gap }.As(out board.list),
            },
            board,
        };
    }

    protected override void OnEnable()
    {
        // Changes go unheard while the board is disabled, hence the Refresh at the end. OnDisable
        // must take off the same three listeners.
        TaskController.onTaskRefresh += Refresh;
        PlayerData.AddListener(S.task_record, OnProgress);
        PlayerData.AddListener(S.task, OnProgress);
        Refresh();
    }

    protected override void OnDisable()
    {
        TaskController.onTaskRefresh -= Refresh;
        PlayerData.RemoveListener(S.task_record, OnProgress);
        PlayerData.RemoveListener(S.task, OnProgress);
    }

    static UiObject MakeRow(float width) => new("task", size: new(width, RowHeight))
    {
        new Box(Looks.Well, 12),
        new("what", Anchor.TopLeft, at: new(12, -8), size: new(width - 24, 24))
        {
            new Label("", TextStyles.Caption) { Size = 17, Align = Anchor.Left, Shrinks = true },
        },
        new("done", Anchor.BottomLeft, at: new(12, 19), size: new(width - 162, 14)) { new ProgressBar { Tone = Tone.Yellow } },
        new("count", Anchor.BottomRight, at: new(-98, 14), size: new(46, 22)) { new Label("", TextStyles.Detail) { Align = Anchor.Centre, Shrinks = true } },
        new("claim", Anchor.BottomRight, at: new(-9, 10), size: new(84, 36)) { new Button(Tone.Green) },
    };

    /// <summary>What can be claimed comes first, what is claimed goes last.</summary>
    void Refresh()
    {
        // Goes through the list of the last refresh, so it must come before Clear. Remove is
        // reached only once the bonus is granted, and it lets each claim fly just once, however
        // many events follow.
        foreach (var task in tasks)
            if (task.dbData is { bonus_got: true } && claims.Remove(task.TaskDBID, out var place))
            {
                AlertView.HoldBack(Windfall.Length);
                Windfall.Fly(place, task.taskTableData.Bonuses);
            }
        tasks.Clear();
        tasks.AddRange(TaskController.dicTaskGroup.Values.Where(static task => task.dbData != null)
            .OrderBy(task => task.dbData!.bonus_got ? 2 : task.taskLogic.IfTaskFinished() ? 0 : 1));
        list.Count = tasks.Count;
        // Rows have one gap fewer than their number: three tasks give 50 + 3 * 90 + 10 - 6 = 324,
        // unless Most is less.
        group.Alpha = tasks.Count > 0 ? 1 : 0;
        ((UiObject)Object).Height = Math.Min(Most, Top + tasks.Count * (RowHeight + Gap) + Margin - Gap);
        list.Renew();
    }

    void OnProgress(JsonValue value) => Refresh();

    void Show(UiObject row, int index)
    {
        var (task, logic, table) = (tasks[index], tasks[index].taskLogic, tasks[index].taskTableData);
        // A missing record counts as claimed, so nothing can be claimed on it.
        var isClaimed = task.dbData is not { bonus_got: false };
        row.Find("what")!.Get<Label>().Text = UITaskCell.Describe(task);
        row.Find("done")!.Get<ProgressBar>().Value = logic.Percent();
        // Progress beyond the goal is capped: 7 of 5 reads 5/5.
        row.Find("count")!.Get<Label>().Text = $"{Math.Min(logic.TaskFinishCount, logic.TaskNeedCount)}/{logic.TaskNeedCount}";
        var claim = row.Find("claim")!.Get<Button>();
        (claim.Icon, claim.Text) = isClaimed ? ("check", "") : (table.bonus1_type ?? "", Numerals.Of(table.bonus1_count));
        claim.IsUsable = !isClaimed && logic.IfTaskFinished();
        // Assigned, not added, because a row is used again for other tasks. It holds the task
        // itself, as sorting may change its index.
        claim.Clicked = () => Claim(task, claim.Object);
    }

    void Claim(TaskGroup task, SceneObject key)
    {
        // Noted before the request, so that the refresh after the answer finds it.
        claims[task.TaskDBID] = ScreenPlace.Of(key) ?? default;
        NetTaskModule.Singleton?.RequestFinishTask(task.TaskDBID);
    }
}
