namespace Game.Data.Tasks.Rules;

/// <summary>Win online battles with a certain shell.</summary>
public sealed class TaskLogic_PVPShellWin : TaskLogic
{
    public override int logicID => 2202;
    public override int TaskFinishCount => CountOf<ShellDataClass>(shell => (shell.daily_win, shell.weekly_win));
}
