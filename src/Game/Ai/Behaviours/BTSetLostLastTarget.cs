using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Gives up the enemy of whom it has lost sight.</summary>
public sealed class BTSetLostLastTarget : BTBehaviour
{
    protected override void OnStartBehaviour() => btTankController.lastTarget = null;

    protected override bool UpdateBehaviour() => true;
}
