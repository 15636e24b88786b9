namespace Game.Data.Tasks.Rules;

/// <summary>Destroy tanks online with a certain tank.</summary>
public sealed class TaskLogic_PVPTankKillCount : TaskLogic
{
    public override int logicID => 2101;
    public override int TaskFinishCount => CountOf<TankDataClass>(tank => (tank.daily_kill, tank.weekly_kill));
}
