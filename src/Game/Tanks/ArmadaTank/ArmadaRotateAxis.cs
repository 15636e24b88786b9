using Game.Combat;
using Game.Combat.Deaths;

namespace Game.Tanks.ArmadaTank;

/// <summary>Turns paddle wheels: faster and faster while their tank drives, and ever more slowly when it stands.</summary>
public sealed class ArmadaRotateAxis : VComponent, IEndsWithTank
{
    /// <summary>Metres per second at rest, and what is added and taken in each step.</summary>
    const float minSpeed = 1, upDeltaSpeed = 0.5f, downDeltaSpeed = 0.1f;

    /// <summary>Degrees for each metre.</summary>
    const float multiply = 140;

    BaseTankBody? tank;
    float speed = minSpeed, way = 1;
    bool moved;

    public required SceneObject[] axises { get; init; }

    protected override void OnStart()
    {
        tank = Object.FindAbove<BaseTankBody>();
        tank?.onMove += OnMove;
    }

    protected override void OnDestroy() => tank?.onMove -= OnMove;

    protected override void OnFixedUpdate()
    {
        speed = moved && tank != null ? Math.Min(tank.speed, speed + upDeltaSpeed) : Math.Max(minSpeed, speed - downDeltaSpeed);
        moved = false;
    }

    protected override void OnUpdate()
    {
        if (!Config.activateFX)
            return;
        foreach (var axis in axises)
            axis.LocalRotation *= Space.Turn(way * speed * Time.Delta * multiply, 0);
    }

    void OnMove(Vector2 direction, bool isForward) => (moved, way) = (true, isForward ? 1 : -1);
}
