using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Flies at whatever lamp is lit, and fires at whom it sees there. In the dark a muzzle flash will do.</summary>
[Resource("11AI/Level2/BTAI_1_Moth")]
sealed class Moth : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 2, lead = 0.2f, scatter = 6, range = 11 }, new BTCircleLight(), keepsItsWay: true),
        Do("lamp", new BTCircleLight()),
        FollowShots(),
        LookForShooter(seconds: 1),
        GoAndSee(earshot: 9, leash: 30),
        Idle(new BTRectPatrol { halfSize = 8 }),
    ];
}
