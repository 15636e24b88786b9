using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>Whether the tank's gun is loaded.</summary>
public sealed class BTIfTankFinishedCD : BTCondition
{
    protected override bool ConditionCheck() => btTankController.AIFinisheCD();
}
