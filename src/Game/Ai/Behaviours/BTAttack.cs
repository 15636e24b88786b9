using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Fires at its enemy again and again, as soon as the gun is loaded and points at him.</summary>
public sealed class BTAttack : BTBehaviour
{
    /// <summary>Seconds for which it stands before it fires, if it has to.</summary>
    const float Stand = 0.45f;

    /// <summary>Seconds.</summary>
    const float LongFlight = 1;

    float lTime;
    bool isFirst;

    /// <summary>Seconds until the first shot, and from shot to shot if the gun is ready.</summary>
    public float lockTime { get; init; } = 1.5f;

    /// <summary>The part of its enemy's way that it allows for: with 0 it fires at where he is, with 1 at where he will be.</summary>
    public float lead { get; init; }

    /// <summary>The same for a shell that flies longer than a second: whoever fights has mostly turned by then. As for others, unless given.</summary>
    public float? lateLead { get; init; }

    /// <summary>By how many degrees it may miss. The first shot at somebody may go twice as far aside.</summary>
    public float scatter { get; init; }

    /// <summary>How near its enemy must be, in metres: in a battle of many, nobody should be hit by somebody whom he cannot see yet.</summary>
    public float range { get; init; } = float.MaxValue;

    /// <summary>Whether it cannot drive and aim at the same time.</summary>
    public bool stops { get; init; }

    /// <summary>Whether it holds its fire as long as something is in the way that would blow up beside it.</summary>
    public bool mindsBarrels { get; init; }

    protected override void OnStartBehaviour() => (lTime, isFirst) = (lockTime, true);

    protected override void OnEndBehaviour() => btTankController.ShotIn = null;

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        lTime -= Time.Step;
        if (mind.turret is { KeepsAiming: true })
        {
            mind.StandAndAim(lead);
            return true;
        }
        if (lTime > Math.Max(Stand, mind.Warning) || !mind.AIFinisheCD() || !mind.IsTargetWithin(Math.Min(range, mind.turret?.Range ?? range))
            || mind.Opening == null || mindsBarrels && mind.IsBarrelAhead)
            return true;
        if (stops || mind.AimsWithHull)
            mind.StandAndAim();
        if (lTime > mind.Warning || !mind.HasAimed)
            return true;
        mind.ShotIn = (mind.ShotIn ?? mind.Warning) - Time.Step;
        if (lTime > 0 || mind.ShotIn > 0)
            return true;
        mind.ShotIn = null;
        var isLate = mind.target is { } enemy && mind.turret?.SecondsTo(enemy.Center) > LongFlight;
        mind.RequestFireAtTarget(isLate ? lateLead ?? lead : lead, isFirst ? scatter * 2 : scatter);
        (lTime, isFirst) = (lockTime, false);
        return true;
    }
}
