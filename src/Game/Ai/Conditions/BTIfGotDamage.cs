using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>Whether the tank has been hit since this was last asked.</summary>
public sealed class BTIfGotDamage : BTCondition
{
    protected override bool ConditionCheck()
    {
        var wasHit = btTankController.receiveDamage;
        btTankController.receiveDamage = false;
        return wasHit;
    }
}
