using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Hears you, finds you, and comes after you.</summary>
[Resource("11AI/Level2/BTAI_0_Chasing")]
sealed class Hunter : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 1.3f, lead = 0.7f, scatter = 4 }, new BTDodgeRectPatrol { halfSize = 2 }), FollowShots(), LookForShooter(seconds: 1), Chase(lookAround: 3), Idle(new BTRectPatrol { halfSize = 6 }, lookAround: 1.2f),
    ];
}
