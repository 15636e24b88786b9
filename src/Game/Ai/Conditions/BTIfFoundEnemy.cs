using Game.Ai.Trees;

namespace Game.Ai.Conditions;

/// <summary>Whether the tank sees an enemy. It keeps to him until it loses sight of him, and remembers where that was.</summary>
public sealed class BTIfFoundEnemy : BTCondition
{
    double seenAt;

    /// <summary>Seconds for which it keeps in mind whom it sees no more: at the very limit of its sight it would waver. Not if its gun stands in the hull.</summary>
    public float memory { get; init; }

    protected override bool ConditionCheck()
    {
        var mind = btTankController;
        if (mind.target is { } target)
        {
            if (mind.StillSees(target))
                seenAt = Time.Now;
            if (target.hp > 0 && (mind.Rival ?? target) == target && (seenAt == Time.Now || !mind.AimsWithHull && Time.Now - seenAt < memory))
                return true;
            mind.LoseTarget();
            return false;
        }
        var seen = mind.Rival is not { } rival ? mind.TankBody?.GetClosestEnemyInViewField() : mind.StillSees(rival) ? rival : null;
        if (seen is not { } found)
            return false;
        (mind.target, mind.selfPosWhenFoundTarget, seenAt) = (found, mind.Object.Position, Time.Now);
        return true;
    }
}
