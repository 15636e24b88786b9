using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Tanks.T61;

/// <summary>
/// Two guns in the hull, which look a little to the sides. A boat has two missiles in their place, and taps beside it are strokes of its oars.
/// </summary>
public sealed class T61Turret : BaseTankDestroyerTurret, IHoldTapTurretControl
{
    /// <summary>Seconds from the first shot to the second.</summary>
    const float SECOND_FIRE_DELAY = 0.2f, SECOND_MISSILE_DELAY = 0.5f;

    /// <summary>Metres: so near to a boat a tap is a stroke, and so far away the guns aim at least.</summary>
    const float PADDLE_RADIUS = 5, NearestAim = 1.5f;

    /// <summary>With which a missile leaves, in metres per second, and how it rolls the boat, in radians per second.</summary>
    const float MissileSpeed = 3, MISSILE_RECOIL_FORCE = 0.5f;

    /// <summary>The left one fires first. Each turns by itself.</summary>
    public required Barrel[] Guns { get; init; }

    /// <inheritdoc cref="Guns"/>
    public required Barrel[] Missiles { get; init; }

    /// <summary>How far a gun looks to each side, in degrees.</summary>
    public float leftRightDeg { get; init; } = 45;

    public ExplosionObjectType missileType => OrStandard(SecondShellType);

    public bool GoesOn => true;

    /// <summary>The guns follow their player's look, as far as they can.</summary>
    public override bool lockGunDirFlag => State == T61State.Tank;

    T61Tank? Tank => TankBody as T61Tank;
    T61State State => Tank?.State ?? T61State.Tank;
    float Gap => State == T61State.Boat ? SECOND_MISSILE_DELAY : SECOND_FIRE_DELAY;

    public override Vector3 GetPropertyFirePosition(Hit hit) => State == T61State.Tank ? base.GetPropertyFirePosition(hit) : hit.Point;

    public void HoldTapControl(Vector2 touchPos)
    {
        if (State == T61State.Boat && VTool_Tank.GetMainCameraRay(touchPos).AtHeight(Object.Position.Y) is { } place
            && Vector3.Distance(place, TankBody!.Object.Position) <= PADDLE_RADIUS)
            TankBody.Object.Get<Rowing>().Use(place);
        else
            RequestFireAt(TapTurretController.GetTurretFirePos(this, touchPos));
    }

    public override void FireAt(Vector3 targetPos)
    {
        var way = targetPos - Object.Position;
        if (State == T61State.Tank && way.Length() < NearestAim)
            targetPos = Object.Position + (way == default ? Object.Forward : way.Normalised()) * NearestAim;
        SetTurretFXCommand(targetPos);
        Launch(0, targetPos);
        After(Gap, () => ActionInTankMovePredict(() => Launch(1, targetPos)));
    }

    public override void TurretFX(Vector3 targetPos)
    {
        Show(0, targetPos);
        After(Gap, () => Show(1, targetPos));
    }

    public override void RotateGunTowards(Vector3 targetPos)
    {
        foreach (var gun in Guns)
            RotateTargetGunTowards(gun.Root, targetPos);
    }

    /// <summary>Turns one of the guns to a point, as far as it can. It never looks back.</summary>
    public void RotateTargetGunTowards(SceneObject gun, Vector3 targetPos)
    {
        var way = Object.DirectionToLocal(targetPos - gun.Position);
        var side = float.RadiansToDegrees(MathF.Atan2(way.X, Math.Abs(way.Z)));
        var ahead = new Vector3(0, way.Y, new Vector2(way.X, way.Z).Length()); // as if the target were straight before it
        gun.LocalRotation = Space.Turn(0, Math.Clamp(side, -leftRightDeg, leftRightDeg)) * RiseOf(gun, gun.Position + Object.DirectionToWorld(ahead));
    }

    /// <summary>Both guns look ahead again.</summary>
    public void LevelGuns()
    {
        foreach (var gun in Guns)
            gun.Root.LocalRotation = Quaternion.Identity;
    }

    static ExplosionObjectType OrStandard(ExplosionObjectType type) => type.ToWeaponType() == WeaponType.GuidedMissileType ? type : ExplosionObjectType.SGM;

    /// <summary>Server: what comes out depends on what the tank is in this moment.</summary>
    void Launch(int place, Vector3 targetPos)
    {
        if (State == T61State.Tank)
        {
            RotateTargetGunTowards(Guns[place].Root, targetPos);
            LaunchShell(Guns[place].Root, Guns[place].Muzzle, Config.ShellSpeed, ShellType);
        }
        else if (State == T61State.Boat)
            SetExplosionObjectCommand(missileType, Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame,
                ExchangeToTankOriginSpace(Missiles[place].Muzzle.Position), Missiles[place].Muzzle.Forward * MissileSpeed, targetPos)), shellDamage);
    }

    /// <summary>The same, as all see it. A missile rolls the boat of who drives it, the next one rolls it back.</summary>
    void Show(int place, Vector3 targetPos)
    {
        if (State == T61State.Tank)
        {
            RotateTargetGunTowards(Guns[place].Root, targetPos);
            Guns[place].Fire?.StartFX();
        }
        else if (State == T61State.Boat)
        {
            Missiles[place].Fire?.StartFX();
            if (Tank is { IsHeldObject: true, RigidBody: { } body })
                body.AngularVelocity += Tank.Object.Forward * (place == 0 ? MISSILE_RECOIL_FORCE : -MISSILE_RECOIL_FORCE);
        }
    }
}
