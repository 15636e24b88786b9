namespace Game.Garage.Days.Tasks;

/// <summary>What there is for enough tasks of this week.</summary>
sealed class UIWeeklyExtraTaskCell : BaseUIExtraTaskCell
{
    public override TaskType UITaskType => TaskType.WeeklyTask;
}
