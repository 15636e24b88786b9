using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Lets the tree begin at its root again.</summary>
public sealed class BTSetNoContinueNode : BTBehaviour
{
    protected override bool UpdateBehaviour()
    {
        btTankController.continueNode = null;
        return true;
    }
}
