using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Races at you and fires as fast as its gun allows, whether it hits or not.</summary>
[Resource("11AI/Level3/BTAI_0_Crazy")]
sealed class Madman : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 0.4f, lead = 0.8f, scatter = 4 }, new BTManoeuvre { distance = 4, stride = 4, flanking = 4 }, agility: 0.35f, meanwhile: new BTSetSpeed { speed = 5.5f }),
        LookForShooter(seconds: 0.5f),
        Chase(patience: 0.5f),
        GoAndSee(earshot: 9, leash: 16),
        Idle(new BTRectPatrol { halfSize = 8 }, lookAround: 0.8f),
    ];
}
