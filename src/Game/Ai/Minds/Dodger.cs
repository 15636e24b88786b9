using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Sidesteps while it fights, and turns to whoever hits it.</summary>
[Resource("11AI/Level1/BTAI_0_DodgeFire")]
sealed class Dodger : Mind
{
    protected override SceneObject[] Branches => [Fight(new() { lockTime = 1.4f, lead = 0.4f, scatter = 5 }, new BTDodgeRectPatrol { halfSize = 2.4f }), LookForShooter(seconds: 2.5f), Idle(new BTRectPatrol { halfSize = 4 })];
}
