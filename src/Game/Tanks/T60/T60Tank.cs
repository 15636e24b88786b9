using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Movement;
using Game.Combat.Skills;

namespace Game.Tanks.T60;

/// <summary>
/// The Pinwheel. Its player only chooses which end of the hull leads: what turns it is the recoil of its guns. Nothing makes it slower, or keeps it from
/// turning, and explosions do not move it.
/// </summary>
public sealed class T60Tank : SingleSkillTankBody
{
    /// <summary>Who steers across the hull goes on with the end that leads: the sine of 10 degrees.</summary>
    const float Across = 0.17f;

    /// <summary>Degrees to the left by which the guns turn it in the next step.</summary>
    float recoil;

    bool isBacking;

    public override TankType tankType => TankType.T60;
    public override string HasSpecialHPUI => "HealthStrip3D_T60";
    public override bool CanBeAddRangeExplosionForce => false;
    public override bool AllowReverse => true;
    public override Vector3 SpringJumpForward => (IsHeldObject ? HolderGoingForward : lastGoForward >= 0) ? Object.Forward : -Object.Forward;

    /// <summary>Each gun has its own pause, and the server asks for the one that is meant.</summary>
    public override bool AIFinishCD() => turret is { CanPullTrigger: true };

    /// <summary>A gun has fired. Whoever drives it feels that with the next step.</summary>
    /// <param name="rc">Degrees to the left.</param>
    public void SetRecoilRotation(float rc) => recoil += IsHeldObject ? rc : 0;

    /// <summary>Ahead or back, whichever is nearer.</summary>
    public override Vector2 CourseFor(Vector2 way)
    {
        var ahead = Object.Forward.XZ_To_Vector2().Normalised();
        var along = Vector2.Dot(way.Normalised(), ahead);
        return (Math.Abs(along) > Across ? along < 0 : isBacking) ? -ahead : ahead;
    }

    protected override void OnStart()
    {
        base.OnStart();
        BuffRotateThreshold.BuffAddLimit = BuffLimitType.CantAdd;
        BuffSpeed.BuffAddLimit = BuffLimitType.OnlyPositive;
    }

    protected override MoveInput Steer(in MoveInput wish)
    {
        var (ahead, way, turn) = (Object.Forward.XZ_To_Vector2().Normalised(), wish.Direction, recoil);
        recoil = 0;
        if (controledByPlayer && way != default)
        {
            way = CourseFor(way);
            isBacking = way != ahead;
        }
        if (turn == 0)
            return wish with { Direction = way };
        if (currentStandState != TankStandState.OnRoughGround)
        {
            Spin(turn);
            return wish with { Direction = way };
        }
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        way = way == default ? ahead : way;
        return wish with { IsSet = true, Direction = new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos) };
    }

    /// <summary>No track holds it: it spins until the air has stopped it, just as far.</summary>
    void Spin(float turn)
    {
        if (RigidBody is { } body)
            body.AngularVelocity -= Object.Up * (float.DegreesToRadians(turn) * body.AngularDrag);
    }
}
