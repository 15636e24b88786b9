using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;

namespace Game.Combat.Turrets;

/// <summary>
/// A gun that lobs its shells over whatever stands in the way. Its barrel always stands at the same angle; how fast the shell leaves decides how far it flies.
/// </summary>
public class ArtilleryTurret : BaseTurret
{
    /// <summary>The least speed of shells that burst into others on their way, on Earth.</summary>
    const float ClusterSpeed = 6;

    public override WeaponType MyWeaponType => WeaponType.ArtilleryShellType;

    /// <summary>The most metres per second at which a shell leaves.</summary>
    public virtual float maxShellSpeed => 18;

    /// <summary>The least.</summary>
    public virtual float minShellSpeed =>
        ShellType == ExplosionObjectType.CLUSTER_AS ? ClusterSpeed * MathF.Sqrt(World.Gravity.Y / World.EarthGravity.Y) : 0.1f;

    /// <summary>Whether the barrel is raised to lob. Else it points at the target.</summary>
    public bool ArtilleryGunLockUp { get; set; } = true;

    /// <summary>How steep the barrel stands: it rises by so much for each metre ahead.</summary>
    public float YFixedMulti => World.Gravity == World.MoonGravity ? 0.5f : 1;

    /// <summary>Whether shells fall on the very point that the player touches, and not on one above it.</summary>
    protected virtual bool DontFixHitPosForArtillery => true;

    public override Vector3 GetPropertyFirePosition(Hit hit) => DontFixHitPosForArtillery ? hit.Point : base.GetPropertyFirePosition(hit);

    public override void RotateGunTowards(Vector3 targetPos)
    {
        if (ArtilleryGunLockUp)
            targetPos.Y = Object.Position.Y + DistanceOverGround(targetPos) * YFixedMulti;
        base.RotateGunTowards(targetPos);
    }

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        var muzzle = shellOriginRoot ?? Object;
        LobShell(muzzle, SpeedTo(targetPos - muzzle.Position, muzzle.Forward));
    }

    /// <summary>How fast a shell must leave to come down there, as far as the gun can throw. What is too high above it gets all it has, or the shell would fall on itself.</summary>
    /// <param name="way">From the muzzle to the target.</param>
    /// <param name="barrel">Where that points.</param>
    protected float SpeedTo(Vector3 way, Vector3 barrel) =>
        Math.Max(minShellSpeed, Pointing.LobSpeed(way, barrel, maxShellSpeed));

    /// <summary>Server: throws a shell along a muzzle's forward.</summary>
    protected void LobShell(SceneObject muzzle, float speed) =>
        SetExplosionObjectCommand(ShellType, Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, muzzle.Position, muzzle.Forward * speed)), shellDamage);

    /// <summary>It needs not see its target.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => target is { IsDestroyed: false } && TankBody is { } tank
        && Vector3.Distance(tank.Center, target.Center) < ViewFieldDistance;

    /// <summary>A player has to know what stands too near to be lobbed over: the shell would burst beside him. The computer's lob all the same.</summary>
    public override Collider? Obstructing(Vector3 place, Vector3? from)
    {
        if (!ArtilleryGunLockUp)
            return base.Obstructing(place, from);
        return TankBody is { controledByPlayer: true } tank && Sight == null ? UnderArc(place, (from ?? tank.Object.Position) - tank.Object.Position) : null;
    }

    /// <summary>What a shell meets before it comes down at a place.</summary>
    /// <param name="aside">From where the tank is to where it would stand.</param>
    Collider? UnderArc(Vector3 place, Vector3 aside)
    {
        const float Beside = 1;
        var start = (shellOriginRoot ?? Object).Position + aside;
        var flat = (place - start) with { Y = 0 };
        var barrel = (flat.Normalised() + new Vector3(0, YFixedMulti, 0)).Normalised();
        var velocity = barrel * SpeedTo(place - start, barrel);
        var seconds = flat.Length() / velocity.XZ_To_Vector2().Length();
        return VTool_Tank.FollowFlight(start, velocity, CommonValue.TankShellGravity, seconds, Stopping, TankBody?.RigidBody, out var hit)
            && Vector3.Distance(hit.Point, place) > Beside ? hit.Collider : null;
    }
}
