using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Keeps its eyes open: ahead, and to the sides by turns. If it hears an enemy's engine nearby, it looks there.</summary>
public sealed class BTLookAround : BTBehaviour
{
    /// <summary>By how much earlier or later it may look elsewhere, as a share of the interval.</summary>
    const float Whim = 0.3f;

    float rest;
    int glance;

    /// <summary>Seconds from one look to the next.</summary>
    public float interval { get; init; } = 1.6f;

    /// <summary>How far aside it looks, in degrees.</summary>
    public float breadth { get; init; } = 70;

    /// <summary>How far it hears engines, in metres.</summary>
    public float earshot { get; init; } = 10;

    protected override void OnStartBehaviour() => rest = 0;

    protected override bool UpdateBehaviour()
    {
        if ((rest -= Time.Step) > 0)
            return true;
        rest = interval * Chance.Between(1 - Whim, 1 + Whim);
        var mind = btTankController;
        if (mind.HearEngine(earshot) is { } enemy)
            mind.LookAt(enemy.Object.Position);
        else
            mind.turret?.SerAIRotateTowards(Vector3.Transform(mind.Object.Forward,
                Space.Turn(0, breadth * mind.FavouriteSide * (++glance % 4) switch { 1 => 1, 3 => -1, _ => 0 })));
        return true;
    }
}
