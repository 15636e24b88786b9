using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>Fights for points as a player does: it roams the map, follows the noise, loads behind cover, and does not let go.</summary>
[Resource("11AI/Level1/BTAI_1_DodgePVPAI")]
sealed class Rival : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { range = 14, lockTime = 1.4f, lead = 0.6f, lateLead = 0, scatter = 5 }, new BTManoeuvre { distance = 8, caution = 2 }, agility: 0.3f),
        LookForShooter(seconds: 1),
        Fetch(),
        BreakIn(),
        FollowShots(),
        Chase(patience: 1.5f),
        GoAndSee(earshot: 10),
        Idle(new BTRandomPatrol()),
    ];
}
