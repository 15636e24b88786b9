using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Tanks.E3;

/// <summary>A launcher that rises before its missile leaves it, tail first, and comes down for the next.</summary>
public class E3Turret : BaseTurret
{
    /// <summary>How upright it must stand to fire: up to 25 degrees off.</summary>
    const float LeastUpright = 0.9f;

    /// <summary>The most seconds for which the launcher stays up.</summary>
    const float MostRest = 2;

    /// <summary>How much farther from its driver than its blast reaches a missile comes down, in metres: he may still roll on a little.</summary>
    const float Safety = 0.5f;

    readonly NegativeCDBuffer tilt = new();
    Vector3 cacheTargetPos;
    Routine? lowering;

    public required AnimationCtrl aniController { get; init; }

    public override WeaponType MyWeaponType => WeaponType.BallisticMissileType;
    public override float TurretHeight => 0.6838f;
    public override bool Overlapable => false;
    public override bool lockGunDirFlag => false;

    /// <summary>It is down again before the next shot.</summary>
    float Rest => Math.Clamp(fireCD.totalCDTime - 2 * aniController.Length - 0.1f, 0, MostRest);

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (Object.Up.Y > LeastUpright)
            fireCD.RemoveBuffer(tilt);
        else
            fireCD.AddBuffer(tilt);
    }

    /// <summary>The missile finds its own way up: only the turret turns.</summary>
    public override void RotateGunTowards(Vector3 targetPos)
    {
        var way = targetPos - Object.Position;
        RotateTurretTowards(way);
        LockDir = way.Normalised();
    }

    public override float SecondsTo(Vector3 place) => aniController.Length + BallisticMissile.SecondsOver(Vector3.Distance(place, Object.Position));

    /// <summary>Nobody means to blow himself up: at whom is beside him, the missile comes down on the far side.</summary>
    public override void PullTrigger(Vector3 targetPos)
    {
        if (TankBody is { } tank)
        {
            var (way, least) = ((targetPos - tank.Object.Position) with { Y = 0 }, TableReader.ShellPropertiesTable[(int)ShellType].range + Safety);
            if (way.Length() < least)
                targetPos += (way == default ? tank.Object.Forward with { Y = 0 } : way).Normalised() * (least - way.Length());
        }
        base.PullTrigger(targetPos);
    }

    public override void TurretFX(Vector3 targetPos)
    {
        cacheTargetPos = targetPos;
        RotateGunTowards(targetPos);
        lowering?.Stop();
        aniController.PlayForward();
        After(aniController.Length, () => baseFX?.StartFX());
        lowering = After(aniController.Length + Rest, aniController.PlayBack);
    }

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        After(aniController.Length - NetFrame.TurretDelay, Launch);
    }

    /// <summary>It sees in all directions, and over walls.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => target.Alive() != null && TankBody is { } tank
        && Vector3.DistanceSquared(tank.Center, target!.Center) < ViewFieldDistance * ViewFieldDistance;

    public override Collider? Obstructing(Vector3 place, Vector3? from) => null;

    public override void OnDead()
    {
        base.OnDead();
        aniController.Pause();
    }

    void Launch() => SetExplosionObjectCommand(ShellType,
        Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, shellOriginRoot!.Position, -Object.Forward, cacheTargetPos)), shellDamage);
}
