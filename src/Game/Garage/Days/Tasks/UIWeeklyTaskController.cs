namespace Game.Garage.Days.Tasks;

/// <summary>The tasks of this week.</summary>
sealed class UIWeeklyTaskController : BaseUITaskController
{
    public override TaskType UITaskType => TaskType.WeeklyTask;
}
