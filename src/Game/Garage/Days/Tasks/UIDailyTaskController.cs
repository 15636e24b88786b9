namespace Game.Garage.Days.Tasks;

/// <summary>The tasks of today.</summary>
sealed class UIDailyTaskController : BaseUITaskController
{
    public override TaskType UITaskType => TaskType.DailyTask;
}
