namespace Game.Garage.Days.Tasks;

/// <summary>What there is for enough tasks of today.</summary>
sealed class UIDailyExtraTaskCell : BaseUIExtraTaskCell
{
    public override TaskType UITaskType => TaskType.DailyTask;
}
