/*
 * Supplies win_pvp, which the base class compares with TaskNeedCount; a missing record counts as
 * 0.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Win online battles.</summary>
public sealed class TaskLogic_WinPVPForTargetTime : TaskLogic
{
    public override int logicID => 2001;
    public override int TaskFinishCount => record?.win_pvp ?? 0;
}
