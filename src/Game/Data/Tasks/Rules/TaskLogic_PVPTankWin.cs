namespace Game.Data.Tasks.Rules;

/// <summary>Win online battles with a certain tank.</summary>
public sealed class TaskLogic_PVPTankWin : TaskLogic
{
    public override int logicID => 2102;
    public override int TaskFinishCount => CountOf<TankDataClass>(tank => (tank.daily_win, tank.weekly_win));
}
