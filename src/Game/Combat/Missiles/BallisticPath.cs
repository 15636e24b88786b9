using static Game.Combat.Missiles.BallisticMissileState;

namespace Game.Combat.Missiles;

/// <summary>The way of a ballistic missile: straight up, over to its target, and down on it. All peers work it out from the same launch.</summary>
public readonly struct BallisticPath
{
    readonly Vector3 start, across;
    readonly float speed, acceleration, radius, height, distance;
    readonly float rising, climbing, turningOver, cruising, turningDown;

    /// <param name="height">Metres above the start at which it flies, if its target is not higher.</param>
    /// <param name="acceleration">With which it leaves, until it has its speed.</param>
    /// <param name="radius">Of its two turns.</param>
    /// <param name="ahead">Where it goes if the target is right above or below.</param>
    public BallisticPath(Vector3 start, Vector3 target, float speed, float height, float acceleration, float radius, Vector3 ahead)
    {
        (this.start, this.speed, this.acceleration, this.radius) = (start, speed, acceleration, radius);
        var way = (target - start) with { Y = 0 };
        across = way == default ? (ahead with { Y = 0 }).Normalised() : way.Normalised();
        if (across == default)
            across = Vector3.UnitZ;
        distance = Math.Max(way.Length(), 2 * radius); // nearer than two turns it cannot come down
        var run = speed * speed / 2 / acceleration;
        this.height = Math.Max(height, Math.Max(run, target.Y - start.Y) + radius);

        var quarter = radius * MathF.PI / 2 / speed;
        rising = speed / acceleration;
        climbing = rising + (this.height - run - radius) / speed;
        turningOver = climbing + quarter;
        cruising = turningOver + (distance - 2 * radius) / speed;
        turningDown = cruising + quarter;
    }

    /// <summary>Over the ground, with length 1.</summary>
    public Vector3 Direction => across;

    /// <summary>Where it begins to fall, straight down.</summary>
    public Vector3 Summit => start + across * distance + Vector3.UnitY * (height - radius);

    /// <summary>Seconds from the launch until then.</summary>
    public float Seconds => turningDown;

    public BallisticMissileState StateAt(float time) =>
        time < rising ? State1_AccelateUp : time < climbing ? State2_GoUp : time < turningOver ? State3_RotateToHorizontal
        : time < cruising ? State4_GoHorizontal : time < turningDown ? State5_RotateDown : State6_FreeDown;

    /// <summary>
    /// Where it is some seconds after the launch, and how fast it flies there, along its nose. From <see cref="Seconds"/> on it stays at the summit.
    /// </summary>
    public Vector3 At(float time, out Vector3 velocity)
    {
        switch (StateAt(time))
        {
            case State1_AccelateUp:
                velocity = Vector3.UnitY * (acceleration * time);
                return start + velocity * (time / 2);
            case State2_GoUp:
                velocity = Vector3.UnitY * speed;
                return start + velocity * (time - rising / 2);
            case State3_RotateToHorizontal:
                return Turn((time - climbing) * speed / radius, out velocity);
            case State4_GoHorizontal:
                velocity = across * speed;
                return Place(radius + (time - turningOver) * speed, height);
            case State5_RotateDown:
                return TurnDown((time - cruising) * speed / radius, out velocity);
            default:
                velocity = Vector3.UnitY * -speed;
                return Summit;
        }
    }

    Vector3 Turn(float angle, out Vector3 velocity)
    {
        var (sin, cos) = MathF.SinCos(angle);
        velocity = (across * sin + Vector3.UnitY * cos) * speed;
        return Place(radius * (1 - cos), height - radius * (1 - sin));
    }

    Vector3 TurnDown(float angle, out Vector3 velocity)
    {
        var (sin, cos) = MathF.SinCos(angle);
        velocity = (across * cos - Vector3.UnitY * sin) * speed;
        return Place(distance - radius * (1 - sin), height - radius * (1 - cos));
    }

    Vector3 Place(float along, float up) => start + across * along + Vector3.UnitY * up;
}
