using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Drives to and fro without looking where to.</summary>
public sealed class BTRectPatrol_Simple : BTBehaviour
{
    double lastRandomMoveTime;
    Vector2 currentMoveVec;
    Vector3? origionPos;

    /// <summary>Seconds until it changes its mind.</summary>
    public float randomMoveTimeInterval { get; init; } = 2;

    /// <summary>Whether it turns back when it is too far from where it began, and how far that is to each side, in metres.</summary>
    public bool keepInRegion { get; init; } = true;

    /// <inheritdoc cref="keepInRegion"/>
    public Vector2 inRegion { get; init; } = new(2, 2);

    protected override bool UpdateBehaviour()
    {
        var place = btTankController.Object.Position;
        if (origionPos == null || Time.Now - lastRandomMoveTime > randomMoveTimeInterval)
            (lastRandomMoveTime, currentMoveVec) = (Time.Now, VTool_Tank.GetRandomVector2());
        origionPos ??= place;
        if (keepInRegion)
            currentMoveVec = new(Back(currentMoveVec.X, place.X - origionPos.Value.X, inRegion.X),
                Back(currentMoveVec.Y, place.Z - origionPos.Value.Z, inRegion.Y));
        if (currentMoveVec != default)
            btTankController.AIMoveTowards(currentMoveVec);
        return true;
    }

    static float Back(float way, float offset, float limit) => offset > limit ? -Math.Abs(way) : offset < -limit ? Math.Abs(way) : way;
}
