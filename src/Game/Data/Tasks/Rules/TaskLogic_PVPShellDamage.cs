namespace Game.Data.Tasks.Rules;

/// <summary>Do damage online with a certain shell.</summary>
public sealed class TaskLogic_PVPShellDamage : TaskLogic
{
    public override int logicID => 2203;
    public override int TaskFinishCount => CountOf<ShellDataClass>(shell => (shell.daily_damage, shell.weekly_damage));
}
