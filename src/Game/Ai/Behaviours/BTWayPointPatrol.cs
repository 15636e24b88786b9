/*
 * Steers towards one way point per update and returns true each time, so it never holds up the
 * tree while driving.
 */
using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Drives from point to point, round and round.</summary>
public sealed class BTWayPointPatrol : BTBehaviour
{
    const float REACH_POINT_RANGE = 0.5f, Speed = 2;

    /// <summary>
    /// Not reset on start, so an interrupted round resumes at the same point.
    /// </summary>
    int wayIndex;

    /// <summary>Those of the <see cref="EnemyTankReviveController"/> above, unless given.</summary>
    public SceneObject[] wayPoints { get; set; } = [];

    protected override void OnStartBehaviour() => btTankController.TankBody!.BuffSpeed.BaseV = Speed;

    protected override bool UpdateBehaviour()
    {
        if (wayPoints.Length == 0)
            wayPoints = Object.FindAbove<EnemyTankReviveController>()?.patrolPoints ?? [];
        if (wayPoints.Length == 0)
            return true;
        var way = (wayPoints[wayIndex].Position - btTankController.Object.Position).XZ_To_Vector2();
        btTankController.AIMoveTowards(way);
        // Height is left out of this distance; with three points the index runs 0, 1, 2, 0.
        if (way.Length() < REACH_POINT_RANGE)
            wayIndex = (wayIndex + 1) % wayPoints.Length;
        return true;
    }
}
