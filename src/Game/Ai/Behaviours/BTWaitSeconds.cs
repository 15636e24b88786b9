/*
 * Adds up step time from zero at each start and returns false, which keeps it busy, until the sum
 * has passed keepSeconds.
 */
using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Waits, and lets nothing else begin meanwhile.</summary>
public sealed class BTWaitSeconds : BTBehaviour
{
    float recorder;

    public float keepSeconds { get; init; } = 5;

    protected override void OnStartBehaviour() => recorder = 0;

    protected override bool UpdateBehaviour()
    {
        if (recorder > keepSeconds)
            return true;
        recorder += Time.Step;
        return false;
    }
}
