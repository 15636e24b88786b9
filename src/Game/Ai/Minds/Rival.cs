using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Fights for points as a player does: it roams the map, follows the noise, and does not let go.</summary>
[Resource("11AI/Level1/BTAI_1_DodgePVPAI")]
sealed class Rival : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 1.3f, lead = 0.6f, scatter = 4 }, new BTDodgeRectPatrol { halfSize = 2.8f }), LookForShooter(seconds: 1.2f), FollowShots(), Chase(lookAround: 1.5f), Idle(new BTRandomPatrol(), lookAround: 1.5f),
    ];
}
