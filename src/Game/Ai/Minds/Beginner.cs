using Game.Ai.Behaviours;

namespace Game.Ai.Minds;

/// <summary>A driver for players who want to win: it takes its time, stops to fire, loses you easily, and mostly leaves you what you fight for.</summary>
[Resource("11AI/Level1/BTAI_2_CasualPVPAI")]
sealed class Beginner : Mind
{
    protected override SceneObject[] Branches => [
        Fight(new() { range = 14, lockTime = 2.4f, lead = 0.2f, scatter = 7, stops = true }, new BTManoeuvre { distance = 9 }),
        LookForShooter(seconds: 0.8f),
        BreakIn(),
        GoAndSee(earshot: 6),
        Idle(new BTRandomPatrol { zeal = 0.25f }, lookAround: 2),
    ];
}
