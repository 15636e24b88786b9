using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Keeps its gun on its enemy.</summary>
public sealed class BTTurretLockTarget : BTBehaviour
{
    protected override void OnStartBehaviour()
    {
        if (btTankController.target is { } enemy)
            btTankController.turret?.SerAILockTarget(enemy);
    }

    protected override void OnEndBehaviour() => btTankController.turret?.SerAILockTarget(null);

    protected override bool UpdateBehaviour() => true;
}
