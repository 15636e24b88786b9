using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Races about and fires as fast as its gun allows, whether it hits or not.</summary>
[Resource("11AI/Level3/BTAI_0_Crazy")]
sealed class Madman : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 0.5f, lead = 0.5f, scatter = 8 }, new BTSetSpeed { speed = 5.5f }, new BTDodgeRectPatrol { halfSize = 4.5f }), Chase(lookAround: 0.5f), Idle(new BTRectPatrol { halfSize = 8 }, lookAround: 0.7f),
    ];
}
