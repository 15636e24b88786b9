namespace Game.Data.Tasks.Rules;

/// <summary>Do damage online with a certain tank.</summary>
public sealed class TaskLogic_PVPTankDamage : TaskLogic
{
    public override int logicID => 2103;
    public override int TaskFinishCount => CountOf<TankDataClass>(tank => (tank.daily_damage, tank.weekly_damage));
}
