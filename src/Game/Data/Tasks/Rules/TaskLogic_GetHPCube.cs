namespace Game.Data.Tasks.Rules;

/// <summary>Gather health cubes in battle.</summary>
public sealed class TaskLogic_GetHPCube : TaskLogic
{
    public override int logicID => 2003;
    public override int TaskFinishCount => record?.get_hp_cube ?? 0;
}
