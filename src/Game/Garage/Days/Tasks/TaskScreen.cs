/*
 * Sets two columns side by side, one for the day and one for the week. In each, Period puts the
 * extra bonus cell above a scrolling list and hands the list's first cell to a controller. The
 * controller then brings the list to the number of tasks and keeps it sorted.
 */
using Game.Presentation.Views;

namespace Game.Garage.Days.Tasks;

/// <summary>All that the player may do for a reward, today and this week.</summary>
[HomeScreen]
sealed class TaskScreen() : ScreenView("home_tasks")
{
    /// <summary>Of a list, and between the two.</summary>
    const float Width = 452, Gap = 20, CellGap = 7;

    /// <summary>Five tasks are seen whole.</summary>
    const float ListHeight = 5 * (UITaskCell.Height + CellGap) - CellGap;

    /// <summary>
    /// The sizes follow from the cells: five of 86 with gaps of 7 make a list of 458, and with 126
    /// for the bonus and 12 to spare a column is 596 high.
    /// </summary>
    public override UiObject[] Build() =>
    [
        new("periods", at: new(0, -36), size: new(2 * Width + Gap, BaseUIExtraTaskCell.Height + ListHeight + 12))
        {
            new Row { Gap = Gap, Across = 0 },
            Period("day", new UIDailyExtraTaskCell().Build(Width, "tasks_of_day"), static cells => new UIDailyTaskController { taskCellList = cells }),
            Period("week", new UIWeeklyExtraTaskCell().Build(Width, "tasks_of_week"), static cells => new UIWeeklyTaskController { taskCellList = cells }),
        },
    ];

    static UiObject Period(string name, UiObject extra, Func<List<UITaskCell>, BaseUITaskController> lead)
    {
        // The controller starts with this one cell as its pattern, so the list must never be
        // handed over empty.
        var pattern = SceneObject.From(static () => UITaskCell.Build(Width - 8));
        return new(name, size: new(Width, BaseUIExtraTaskCell.Height + ListHeight + 12))
        {
            extra,
            new("list", Anchor.Bottom, size: new(Width, ListHeight + 4))
            {
                new ScrollView(),
                new("tasks", Anchor.AlongTop) { new Column { Hugs = true, Gap = CellGap }, pattern, lead([pattern.Get<UITaskCell>()]) },
            },
        };
    }
}
