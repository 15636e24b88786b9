using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Drives to and fro, and fires at what comes before its gun. Nothing else interests it.</summary>
[Resource("11AI/Level0/BTAI_0_Simple")]
sealed class Careless : Mind
{
    protected override SceneObject[] Branches => [Fight(new() { lockTime = 1.8f, scatter = 6, stops = true }), Idle(new BTRectPatrol_Simple())];
}
