using Game.Ai.Navigation;
using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Drives along a way, from corner to corner.</summary>
public abstract class BTPatrolBase : BTBehaviour
{
    /// <summary>So near to a corner it counts as reached, in square metres.</summary>
    const float SQR_RANGE = 0.25f;

    /// <summary>How many steps the way may be blocked until it looks for another one.</summary>
    const int Patience = 20;

    /// <summary>How many steps it may take until it is half a metre nearer to the next corner.</summary>
    const int LongestDetour = 150;

    readonly List<Vector3> pathPoints = [], found = [];
    int pointIndex = -1, failedMoveTime, detour;
    float nearest;

    /// <summary>Whether it has a way to go.</summary>
    protected bool HasPath => pointIndex >= 0;

    protected void DropPath() => pointIndex = -1;

    protected void GetNewPath(Vector3 targetPos)
    {
        if (NavGround.instance?.FindPath(btTankController.Object.Position, targetPos, found, btTankController.IsSlim) != true)
            return;
        pathPoints.Clear();
        pathPoints.AddRange(found);
        Head(pathPoints.Count > 1 ? 1 : -1);
    }

    /// <summary>Drives on for a step. True if there is no way, or it has arrived.</summary>
    protected bool Patrol()
    {
        if (!HasPath)
            return true;
        var isFree = btTankController.AIMoveTowards(WayTo(pathPoints[pointIndex]));
        if (btTankController.IsEscaping || !isFree && ++failedMoveTime > Patience || IsLost())
        {
            (failedMoveTime, pointIndex) = (0, -1);
            return false;
        }
        if (!isFree || WayTo(pathPoints[pointIndex]).LengthSquared() >= SQR_RANGE)
            return false;
        Head(pointIndex + 1 < pathPoints.Count ? pointIndex + 1 : -1);
        return !HasPath;
    }

    void Head(int corner) => (pointIndex, nearest, detour) = (corner, float.MaxValue, 0);

    /// <summary>Whether it goes to and fro before something that it cannot get past.</summary>
    bool IsLost()
    {
        var way = WayTo(pathPoints[pointIndex]).Length();
        if (way < nearest - 0.5f)
            (nearest, detour) = (way, 0);
        return !btTankController.HoldsStill && ++detour > LongestDetour;
    }

    protected Vector2 WayTo(Vector3 place) => (place - btTankController.Object.Position).XZ_To_Vector2();
}
