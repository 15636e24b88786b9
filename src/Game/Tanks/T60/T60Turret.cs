using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Turrets;

namespace Game.Tanks.T60;

/// <summary>
/// Four guns, each with its own pause. The one whose quarter holds the mouse looks there, and fires there. Its recoil turns the hull: so it brings the enemy
/// before the next gun.
/// </summary>
public sealed class T60Turret : BaseTurret
{
    /// <summary>Degrees by which the hull would turn if a gun fired straight along its side of the tank.</summary>
    const float RMulti = 60;

    /// <summary>Metres from the foot of the turret up to its guns.</summary>
    const float GunHeight = 0.31f;

    /// <summary>How far off the gun may point when a computer fires, in degrees.</summary>
    const float GoodEnough = 20;

    /// <summary>Metres ahead of the tank at which a gun aims that only looks.</summary>
    const float FarAhead = 100;

    /// <summary>By their numbers.</summary>
    public required T60SubTurret[] subTurrets { get; init; }

    public required Pinwheel Wheel { get; init; }

    public MagTimeCD fire1CD { get; } = new();
    public MagTimeCD fire2CD { get; } = new();
    public MagTimeCD fire3CD { get; } = new();

    public override bool Separable => false;
    public override bool Overlapable => false;
    public override bool ComplexTurret => true;
    public override int GunCount => 4;
    protected override Vector3 Eye => Object.Position + Object.Up * GunHeight;

    public override MagTimeCD PauseOf(int gun) => gun switch { 1 => fire1CD, 2 => fire2CD, 3 => fire3CD, _ => fireCD };

    public override void SetFireCD(float seconds)
    {
        for (var gun = 0; gun < GunCount; gun++)
            PauseOf(gun).SetTotalCDTime(seconds);
    }

    /// <summary>It looks to all sides.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => IsWithinSight(target) && CanSee(target);

    public override bool IsAimedAt(Vector3 place) => Space.Angle(LockDir with { Y = 0 }, (place - Object.Position) with { Y = 0 }) < GoodEnough;

    public override void FireAt(Vector3 targetPos, int gun)
    {
        SetTurretFXCommand(targetPos, gun: gun);
        var barrel = Aim(gun, targetPos);
        LaunchShell(barrel.Root, barrel.Muzzle, Config.ShellSpeed, ShellType);
    }

    /// <summary>One gun looks, the others rest.</summary>
    public override void MLateUpdate_CheckAndLockTarget()
    {
        CheckAILockTarget();
        var place = Eye + LockDir.Normalised() * FarAhead;
        var looking = GunFor(place);
        foreach (var corner in subTurrets)
            if (corner.turretID == looking)
                Aim(looking, place);
            else
                corner.Relax();
    }

    protected override int GunFor(Vector3 targetPos)
    {
        var place = (TankBody?.Object ?? Object).PointToLocal(targetPos);
        return place.Z >= 0 ? place.X >= 0 ? 0 : 1 : place.X < 0 ? 2 : 3;
    }

    protected override void TurretFX(Vector3 targetPos, int gun)
    {
        Aim(gun, targetPos).Fire.Alive()?.StartFX();
        var turn = RMulti * MathF.Sin(float.DegreesToRadians(subTurrets[gun].Aside));
        Wheel.Spin(turn);
        (TankBody as T60Tank)?.SetRecoilRotation(turn);
    }

    /// <summary>Points a gun at a place, as far as it can.</summary>
    Barrel Aim(int gun, Vector3 place)
    {
        var corner = subTurrets[gun];
        corner.TurnTo(place, TankBody?.Object ?? Object);
        corner.Gun.Root.LocalRotation = RiseOf(corner.Gun.Root, place, corner.Object);
        return corner.Gun;
    }
}
