using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Sidesteps while it fights, and sees many a shell coming. It stays near its home.</summary>
[Resource("11AI/Level1/BTAI_0_DodgeFire")]
sealed class Dodger : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 1.7f, lead = 0.3f, scatter = 5 }, new BTDodgeRectPatrol { halfSize = 2.4f }, agility: 0.6f),
        LookForShooter(seconds: 1),
        GoAndSee(earshot: 8, leash: 12),
        Idle(new BTRectPatrol { halfSize = 5 }),
    ];
}
