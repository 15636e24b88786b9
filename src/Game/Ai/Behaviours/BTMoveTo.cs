/*
 * Plans its way once, at the start, and then follows it corner by corner, so a goal that moves
 * later is not chased.
 */
namespace Game.Ai.Behaviours;

/// <summary>Drives to a place, and is busy until it is there.</summary>
public sealed class BTMoveTo : BTPatrolBase
{
    public Destination targetType { get; init; }

    /// <summary>For <see cref="Destination.Target"/>.</summary>
    public SceneObject? target { get; init; }

    /// <summary>
    /// If Alive() yields nothing for the target, the last arm sends it to its start position.
    /// </summary>
    protected override void OnStartBehaviour() => GetNewPath(targetType switch
    {
        Destination.LastTargetPos => btTankController.lastTargetPosition,
        Destination.WhereTargetWent => btTankController.WhereTargetWent,
        Destination.HearFirePlace => btTankController.hearFirePos,
        Destination.Target when target.Alive() is { } place => place.Position,
        _ => btTankController.StartPosition,
    });

    /// <summary>
    /// Also true without a way: when Patrol gives up a blocked one it returns false, and true on
    /// the next step.
    /// </summary>
    protected override bool UpdateBehaviour() => Patrol();
}
