using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Tanks.T100;

// The big guns: the turret turns, the barrels rise, and the middle one fires before the others.
public partial class T100Turret
{
    /// <summary>Their number: they have a pause of their own.</summary>
    const int Battery = 1;

    /// <summary>Seconds.</summary>
    const float SalvoPause = 5;

    /// <summary>Metres over the ground. What is nearer is left to the guns in the bow.</summary>
    const float battleShipGunRange = 10;

    /// <summary>How fast the turret turns to their target, in degrees per second, and the least seconds that it takes.</summary>
    const float battleShipTurretRotateSpeed = 90, minRotateTime = 0.6f;

    /// <summary>Seconds from the end of the turn until the middle one fires, and from then until the others do.</summary>
    const float Breath = 0.2f, Gap = 0.3f;

    /// <summary>They aim so many metres above their target, at least.</summary>
    const float LeastRise = 4;

    /// <summary>How fast their shells leave, in metres per second.</summary>
    const float minSpeed = 0.1f, maxSpeed = 50;

    /// <summary>What the middle one fires, and the others: one salvo after the other, and then all over again.</summary>
    static readonly (ExplosionObjectType Middle, ExplosionObjectType Outer)[] Salvos =
    [
        (ExplosionObjectType.Type3AntiAircraftShell, ExplosionObjectType.Type3AntiAircraftShell),
        (ExplosionObjectType.Type3AntiAircraftShell, ExplosionObjectType.Type91APShell),
        (ExplosionObjectType.Type91APShell, ExplosionObjectType.Type3AntiAircraftShell),
        (ExplosionObjectType.Type91APShell, ExplosionObjectType.Type91APShell),
    ];

    int fireIndex;
    Vector3? salvoTarget;

    /// <summary>The middle one first. Each root has a <see cref="T100Gun"/>.</summary>
    public required Barrel[] BigGuns { get; init; }

    public MagTimeCD battleShipGunFireCD { get; } = new();

    /// <summary>Goes with each of their shells.</summary>
    public DamageInfo battleShipCannonDamage { get; } = new();

    /// <summary>All peers.</summary>
    protected override void OnTurnToFire(Vector3 targetPos, float seconds) => Run(Salvo(targetPos, seconds));

    /// <summary>Its flames are a part of the <see cref="Salvo"/>.</summary>
    protected override void TurretFX(Vector3 targetPos, int gun)
    {
        if (gun != Battery)
            TurretFX(targetPos);
    }

    protected override void Launch(Vector3 targetPos, int gun)
    {
        var (middle, outer) = Salvos[fireIndex];
        fireIndex = (fireIndex + 1) % Salvos.Length;
        After(Breath - NetFrame.TurretDelay, () => // each shell meets its flame
        {
            var speed = SpeedTo(targetPos);
            LaunchShell(BigGuns[0].Root, BigGuns[0].Muzzle, speed, middle, battleShipCannonDamage);
            After(Gap, () =>
            {
                LaunchShell(BigGuns[1].Root, BigGuns[1].Muzzle, speed, outer, battleShipCannonDamage);
                LaunchShell(BigGuns[2].Root, BigGuns[2].Muzzle, speed, outer, battleShipCannonDamage);
            });
        });
    }

    IEnumerator<Wait> Salvo(Vector3 targetPos, float turn)
    {
        using var busy = TankBody?.SkillAt(0)?.Cooldown.Hold(); // no ship is folded up with shells in its guns
        salvoTarget = targetPos;
        foreach (var gun in BigGuns)
            gun.Root.Get<T100Gun>().LookTo(WayUp(targetPos), turn);
        yield return Wait.Seconds(turn + Breath);
        BigGuns[0].Fire?.StartFX();
        yield return Wait.Seconds(Gap);
        BigGuns[1].Fire?.StartFX();
        BigGuns[2].Fire?.StartFX();
        salvoTarget = null;
    }

    float TimeToTurn(Vector3 targetPos) =>
        MathF.Max(minRotateTime, Space.Angle(Object.Forward, (targetPos - Object.Position).OnPlane(Object.Up)) / battleShipTurretRotateSpeed);

    /// <summary>Where the barrels point, for a target so far away: over the ground as x, and up as y.</summary>
    Vector2 WayUp(Vector3 targetPos)
    {
        var above = targetPos with { Y = MathF.Max(Object.Position.Y + DistanceOverGround(targetPos), targetPos.Y + LeastRise) };
        var way = Object.PointToLocal(above);
        return new(way.XZ_To_Vector2().Length(), way.Y - BigGuns[0].Root.LocalPosition.Y);
    }

    /// <summary>At which speed a shell comes down there. What none reaches gets the fastest one.</summary>
    float SpeedTo(Vector3 targetPos)
    {
        var muzzle = BigGuns[0].Muzzle;
        var sqrSpeed = VTool_Tank.GetSqrSpeedOfParabolaTrajectory(targetPos - muzzle.Position, muzzle.Forward, CommonValue.TankShellGravity);
        return sqrSpeed > 0 ? Math.Clamp(MathF.Sqrt(sqrSpeed), minSpeed, maxSpeed) : maxSpeed;
    }
}
