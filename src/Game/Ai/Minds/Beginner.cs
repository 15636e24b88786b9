using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>The same for players who want to win: it takes its time, and loses you easily.</summary>
[Resource("11AI/Level1/BTAI_2_CasualPVPAI")]
sealed class Beginner : Mind
{
    protected override SceneObject[] Branches => [Fight(new() { lockTime = 2.6f, scatter = 7, stops = true }, new BTDodgeRectPatrol()), LookForShooter(seconds: 3), Idle(new BTRandomPatrol())];
}
