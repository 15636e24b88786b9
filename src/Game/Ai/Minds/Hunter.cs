using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Hears you, comes after you, and goes round you to where you do not look.</summary>
[Resource("11AI/Level2/BTAI_0_Chasing")]
sealed class Hunter : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 1.2f, lead = 0.7f, scatter = 3.5f }, new BTManoeuvre { distance = 7, flanking = 4 }, agility: 0.5f),
        FollowShots(),
        LookForShooter(seconds: 1),
        Chase(patience: 3),
        GoAndSee(earshot: 12, leash: 20),
        Idle(new BTRectPatrol { halfSize = 8 }, lookAround: 1.2f),
    ];
}
