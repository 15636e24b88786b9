namespace Game.Data.Tasks.Rules;

/// <summary>Log in: whoever sees this has done it.</summary>
public sealed class TaskLogic_Login : TaskLogic
{
    public override int logicID => 1001;
    public override int TaskFinishCount => 1;
}
