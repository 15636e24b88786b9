using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Forgets the shot that it has heard.</summary>
public sealed class BTSetLostHearFire : BTBehaviour
{
    protected override bool UpdateBehaviour()
    {
        btTankController.hearFire = false;
        return true;
    }
}
