/*
 * Serves table rows whose logic_id is 1101: progress is the record's upgrade_tank_property, or 0
 * without a record.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Improve tanks.</summary>
public sealed class TaskLogic_UpgradeTankProperty : TaskLogic
{
    public override int logicID => 1101;
    public override int TaskFinishCount => record?.upgrade_tank_property ?? 0;
}
