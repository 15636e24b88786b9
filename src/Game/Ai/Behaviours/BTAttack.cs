using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Fires at its enemy again and again.</summary>
public sealed class BTAttack : BTBehaviour
{
    float lTime;

    /// <summary>Seconds until the first shot, and from shot to shot if the gun is ready.</summary>
    public float lockTime { get; init; } = 1.5f;

    protected override void OnStartBehaviour() => lTime = lockTime;

    protected override bool UpdateBehaviour()
    {
        if (lTime > 0)
            lTime -= Time.Step;
        else
        {
            lTime = lockTime;
            btTankController.RequestFireAtTarget();
        }
        return true;
    }
}
