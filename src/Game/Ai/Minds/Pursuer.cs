using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Once it has seen you it comes after you, wherever you go, and never quite gets there.</summary>
[Resource("11AI/Level2/BTAI_2_Pursuing")]
sealed class Pursuer : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 4, scatter = 5 }, new BTPursue(), keepsItsWay: true),
        Do("go after him", new BTPursue()),
        LookForShooter(seconds: 1),
        Idle(new BTRectPatrol { halfSize = 4 }),
    ];
}
