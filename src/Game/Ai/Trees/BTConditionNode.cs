namespace Game.Ai.Trees;

/// <summary>Lets what is below it decide if all conditions hold that lie on it.</summary>
public sealed class BTConditionNode : BTNode
{
    readonly List<BTBehaviour> begun = [];
    List<BTCondition> btConditions = [];

    /// <summary>Whether the tree stays here once the conditions have held, until <see cref="Behaviours.BTSetNoContinueNode"/> ends it.</summary>
    public bool isContinueNode { get; init; }

    public override void Init(BTTankController controller)
    {
        base.Init(controller);
        btConditions = [.. Object.Components.ToArray().OfType<BTCondition>()];
        foreach (var condition in btConditions)
            condition.Init(controller, this);
    }

    public override bool UpdateAction()
    {
        if (isContinueNode && btTankController.continueNode == this)
            return base.UpdateAction();
        if (!ConditionCheck())
            return false;
        if (isContinueNode)
        {
            btTankController.continueNode = this;
            begun.Clear();
            foreach (var behaviour in Object.FindAllBelow(into: begun))
                behaviour.ContinueNodeTreeReset();
        }
        base.UpdateAction();
        return true;
    }

    bool ConditionCheck()
    {
        foreach (var condition in btConditions)
            if (!condition.Check())
                return false;
        return true;
    }
}
