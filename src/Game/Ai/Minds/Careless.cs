using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Drives to and fro, and stops to fire at what comes before its gun. It dodges nothing and follows nobody.</summary>
[Resource("11AI/Level0/BTAI_0_Simple")]
sealed class Careless : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 2, scatter = 6, stops = true }, new BTRectPatrol_Simple(), memory: 0.4f),
        LookForShooter(seconds: 0.6f),
        GoAndSee(earshot: 7, leash: 9),
        Idle(new BTRectPatrol_Simple { inRegion = new(5, 5) }, lookAround: 2.2f),
    ];
}
