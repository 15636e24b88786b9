using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>An enemy of whom it has lost sight still lives.</summary>
public sealed class BTIfLastTargetNotNull : BTCondition
{
    protected override bool ConditionCheck() => btTankController.lastTarget is { hp: > 0 };
}
