namespace Game.Combat.Turrets;

// Where it looks.
public partial class BaseTurret
{
    /// <summary>Metres in front of the turret at which it aims to look in a direction: there the place of its gun makes no difference.</summary>
    const float FarAhead = 100;

    /// <summary>How far the gun can be raised, in degrees.</summary>
    public float elevationDeg { get; set; } = 60;

    /// <summary>How far it can be lowered, in the same way.</summary>
    public float depressionDeg { get; set; } = 5;

    /// <summary>Where it looks, in the world, whatever its tank does. Setting it ends a swing to elsewhere.</summary>
    public Vector3 LockDir { get; set => (field, aiGaze) = (value, null); }

    /// <summary>Whether it looks there at all.</summary>
    public bool lockTurretDirFlag { get; set; } = true;

    /// <summary>Whether the gun is raised and lowered too while it looks there.</summary>
    public virtual bool lockGunDirFlag => true;

    /// <summary>Whether the gun stands in the hull, and the whole tank has to turn.</summary>
    public virtual bool AimsWithHull => false;

    /// <summary>Whether the hull turns by itself as it fires: whom its player means need not be ahead.</summary>
    public virtual bool TurnsToFire => false;

    /// <summary>Whether the hull has to point at whom its player means before it fires.</summary>
    public virtual bool IsLaidByHull => AimsWithHull && !TurnsToFire;

    /// <summary>Where a shot would hit now, if its player aims with the barrel. Null if he points with the mouse.</summary>
    public virtual Vector3? Sight => null;

    /// <summary>So far beside a place a gun in the hull may point when it is laid on it, in degrees.</summary>
    const float Sharp = 2;

    /// <summary>So many steps after a turn of the hull, the server's tank has turned as well, and shots go there.</summary>
    const int StepsToServer = 5;

    /// <summary>Degrees.</summary>
    const float MostSquint = 20;

    /// <summary>From where it aims.</summary>
    protected virtual Vector3 Eye => (gunRoot ?? Object).Position;

    /// <summary>How far away a place is, however high it lies, in metres.</summary>
    public float DistanceOverGround(Vector3 place) => (place - Object.Position).XZ_To_Vector2().Length();

    /// <summary>Whether a skill aims it now: then neither its player nor the computer can tell it where to look.</summary>
    protected virtual bool IsAimedBySkill => false;

    /// <summary>Its player points there. The others see it turn too, and can guess whom he means.</summary>
    public virtual void LookAt(Vector3 place)
    {
        if (IsAimedBySkill)
            return;
        LockDir = place - Eye;
        TankBody?.TellGaze(LockDir);
    }

    /// <summary>
    /// Has the tank aim what stands in its hull, if that is loaded: its player cannot, for four keys steer in eight directions only. Ask each frame.
    /// </summary>
    /// <returns>Whether he can fire: it points there, as the server knows, or it is none of these guns, or nothing can turn it now.</returns>
    public virtual bool Lay(Vector3 place)
    {
        if (!IsLaidByHull || !CanPullTrigger || TankBody is not { CanMove: true } tank)
            return true;
        tank.TurnTo(place);
        return tank.SteadySteps >= StepsToServer && Space.Angle(tank.Object.Forward with { Y = 0 }, (place - tank.Object.Position) with { Y = 0 }) < Sharp;
    }

    /// <summary>Turns the turret, as far as a turret can.</summary>
    public virtual void RotateTurretTowards(Vector3 dir)
    {
        var up = Object.Up;
        var flat = dir.OnPlane(up);
        if (flat != default)
            Object.Rotation = Space.Look(flat, up);
    }

    /// <summary>Turns the turret to a point, and raises the gun to it.</summary>
    public virtual void RotateGunTowards(Vector3 targetPos)
    {
        RotateTurretTowards(targetPos - Object.Position);
        if (gunRoot == null)
            return;
        var rise = RiseOf(gunRoot, targetPos);
        gunRoot.LocalRotation = moreBarrels.Length == 0 ? rise : SquintOf(gunRoot, targetPos) * rise;
        foreach (var barrel in moreBarrels)
            barrel.Root.Rotation = Object.Rotation * SquintOf(barrel.Root, targetPos) * rise;
    }

    /// <summary>Guns beside each other look to the same point: parallel shells would pass a slim tank on both sides.</summary>
    protected virtual Quaternion SquintOf(SceneObject gun, Vector3 targetPos)
    {
        var way = Object.PointToLocal(targetPos) - Object.PointToLocal(gun.Position);
        return Space.Turn(0, way.Z > 0 ? Math.Clamp(float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), -MostSquint, MostSquint) : 0);
    }

    /// <summary>How a gun has to stand in the turret to hit a point ahead, as far as it can be raised and lowered.</summary>
    /// <param name="mount">What it stands on; the turret, unless given.</param>
    protected Quaternion RiseOf(SceneObject gun, Vector3 targetPos, SceneObject? mount = null)
    {
        mount ??= Object;
        var way = mount.DirectionToLocal(targetPos - gun.Position).Normalised();
        var rise = Degrees(new Vector3(0, way.Y, Math.Abs(way.Z)).Normalised().Y);
        var lean = Degrees(mount.Forward.Y); // on a slope the gun makes up for it, or it would fire over everybody ahead
        return Space.Turn(-Math.Clamp(rise, -depressionDeg - Math.Max(0, lean), elevationDeg + Math.Max(0, -lean)), 0);

        static float Degrees(float sine) => float.RadiansToDegrees(MathF.Asin(Math.Clamp(sine, -1, 1)));
    }

    public override void MLateUpdate() => MLateUpdate_CheckAndLockTarget();

    /// <summary>Keeps it looking where it should.</summary>
    public virtual void MLateUpdate_CheckAndLockTarget()
    {
        CheckAILockTarget();
        var isTurned = SetLockDir_ByAnimateRotateTurret();
        if (lockTurretDirFlag && lockGunDirFlag && gunRoot != null)
            RotateGunTowards(Object.Position + LockDir * FarAhead);
        else if (lockTurretDirFlag)
            RotateTurretTowards(LockDir);
        if (isTurretRotating)
            tempStartForward = Object.Forward;
        else if (isTurned)
            OnRotateTurretFinished();
    }
}
