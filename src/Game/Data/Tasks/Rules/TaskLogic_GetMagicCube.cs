/*
 * Reads progress from get_magic_cube in the record for the task's type; without a record it is 0.
 */
namespace Game.Data.Tasks.Rules;

/// <summary>Gather cubes in battle.</summary>
public sealed class TaskLogic_GetMagicCube : TaskLogic
{
    public override int logicID => 2002;
    public override int TaskFinishCount => record?.get_magic_cube ?? 0;
}
