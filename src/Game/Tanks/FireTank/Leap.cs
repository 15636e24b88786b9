using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.FireTank;

/// <summary>The Dragon leaps over whatever is in its way to where its player points, and lands on its tracks. On the moon it would never come down.</summary>
public sealed class Leap : Skill<Place>
{
    /// <summary>Metres above its start, and metres per second over the ground at most: what is too far away is not reached.</summary>
    const float h = 6, maxV = 10.6f;

    /// <summary>Seconds until it takes off, until it is down again if the ground is level, and until it folds its wings.</summary>
    const float TakeOff = 0.2f, Landing = 1.4f, Fold = 2;

    /// <summary>Seconds in the air until it is upright.</summary>
    const float Righting = 0.857f;

    /// <summary>How its wings spread.</summary>
    public required Folding Wings { get; init; }

    /// <summary>How it looks round when it is down.</summary>
    public required Folding Look { get; init; }

    protected override bool IsPossible => World.Gravity != World.MoonGravity;

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override Place Aim(Vector2 touch) => new(VTool_Tank.GetWorldPointByScreenPoint(touch, Tank.Object, includeTankLayer: true));

    protected override void Do(in Place order) => Run(FlyTo(order.at));

    IEnumerator<Wait> FlyTo(Vector3 point)
    {
        Wings.Play(true);
        yield return Wait.Seconds(TakeOff);
        JumpTo(point);
        if (Tank is { IsHeldObject: true, RigidBody: { } body })
            Run(KeepBalance(body));
        yield return Wait.Seconds(Landing - TakeOff);
        Look.Play(true);
        yield return Wait.Seconds(Fold - Landing);
        Wings.Play(false);
    }

    void JumpTo(Vector3 targetPos)
    {
        var (tank, way) = (Tank.Object, targetPos - Tank.Object.Position);
        if (Tank.IsHeldObject && way.OnPlane(tank.Up) is var ahead && ahead != default)
            tank.Rotation = Space.Look(ahead, tank.Up); // nose first, even if its player likes to back out
        Tank.ThrowBySkill(VTool_Tank.GetVelocityOfFixHeightParabola(way, h, maxV, World.Gravity.Y), freezeRotate: true);
    }

    /// <summary>Half a swing about the middle between its own up and the world's: so it ends upright, and at rest.</summary>
    IEnumerator<Wait> KeepBalance(Body body)
    {
        const float Pull = MathF.PI / Righting * (MathF.PI / Righting);
        var (middle, steadiness, start) = ((Tank.Object.Up + Vector3.UnitY).Normalised(), body.AngularDrag, Time.Now);
        try
        {
            body.AngularDrag = 0;
            while (Time.Now - start < Righting)
            {
                body.AccelerateTurn(Vector3.Cross(Tank.Object.Up, middle) * Pull);
                yield return Wait.Step;
            }
        }
        finally
        {
            body.AngularDrag = steadiness;
        }
    }
}
