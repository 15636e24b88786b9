using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>Whether the tank sees an enemy. It keeps to him until it loses sight of him, and remembers where that was.</summary>
public sealed class BTIfFoundEnemy : BTCondition
{
    protected override bool ConditionCheck()
    {
        var mind = btTankController;
        if (mind.target is { } target)
        {
            if (target.hp > 0 && (mind.Rival ?? target) == target && mind.StillSees(target))
                return true;
            mind.LoseTarget();
            return false;
        }
        var seen = mind.Rival is not { } rival ? mind.TankBody?.GetClosestEnemyInViewField() : mind.StillSees(rival) ? rival : null;
        if (seen is not { } found)
            return false;
        (mind.target, mind.selfPosWhenFoundTarget) = (found, mind.Object.Position);
        return true;
    }
}
