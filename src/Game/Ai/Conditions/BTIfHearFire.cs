using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>Whether the tank has heard an enemy fire.</summary>
public sealed class BTIfHearFire : BTCondition
{
    protected override bool ConditionCheck()
    {
        var hasHeard = btTankController.hearFire;
        if (myNode is BTConditionNode { isContinueNode: true })
            btTankController.hearFire = false;
        return hasHeard;
    }
}
