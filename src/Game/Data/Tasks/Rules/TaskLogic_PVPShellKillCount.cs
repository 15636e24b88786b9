namespace Game.Data.Tasks.Rules;

/// <summary>Destroy tanks online with a certain shell.</summary>
public sealed class TaskLogic_PVPShellKillCount : TaskLogic
{
    public override int logicID => 2201;
    public override int TaskFinishCount => CountOf<ShellDataClass>(shell => (shell.daily_kill, shell.weekly_kill));
}
