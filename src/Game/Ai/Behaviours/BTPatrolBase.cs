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

    /// <summary>A stroll of fewer metres is none: on top of a tower it would only turn to and fro. Then it stands for so many steps.</summary>
    const float ShortestStroll = 1.5f;
    const int Rest = 25;

    readonly List<Vector3> pathPoints = [], found = [];
    int pointIndex = -1, failedMoveTime, detour, rest;
    float nearest;
    Vector2 view;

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

    /// <summary>Whether it is to choose where to stroll. Where there is no way to go it stands for a while, and who would have to turn for it looks there.</summary>
    protected bool WantsToStroll()
    {
        if (HasPath || --rest <= 0)
            return !HasPath;
        if (btTankController is { AimsWithHull: true, target: null } mind)
            mind.AITurnTo(view);
        return false;
    }

    protected void StrollTo(Vector3 place)
    {
        GetNewPath(place);
        if (!HasPath || NavGround.LengthOf(pathPoints) < ShortestStroll)
            (pointIndex, rest, view) = (-1, Rest, WayTo(place));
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
