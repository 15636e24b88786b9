using Game.Combat.Cooldowns;
using Game.Combat.Turrets;

namespace Game.Tanks.T100;

/// <summary>
/// Two guns in the bow, which fire where the tank looks; and a turret with three big ones. Those fire over everything at what is far away, but only from a
/// ship: on a tank, the turret rides backwards.
/// </summary>
public sealed partial class T100Turret : BaseTurret
{
    /// <summary>Seconds in which the turret turns back to how it rides.</summary>
    const float Homing = 1.66f;

    /// <summary>Metres before the bow at which a player sees where his guns point, if nothing is nearer. Farther ahead he might not.</summary>
    const float SightReach = 6.5f;

    /// <summary>What stops a shell.</summary>
    static readonly Layers Targets = [Layer.Default, Layer.Tank, Layer.TankBig];

    /// <summary>Whether it is on a ship.</summary>
    public bool IsTransState
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (value)
                LookAbout();
            else
                Rest();
        }
    }

    public override int GunCount => 2;
    public override bool Separable => false;
    public override bool ComplexTurret => true;
    public override bool AimsWithHull => true;
    public override bool lockGunDirFlag => false;

    /// <summary>On a ship he points with the mouse.</summary>
    public override Vector3? Sight
    {
        get
        {
            if (IsTransState || TankBody is not { } tank)
                return null;
            var bow = (shellOriginRoot!.Position + moreBarrels[0].Muzzle.Position) / 2;
            return World.Ray(bow, tank.Object.Forward, out var hit, Targets, SightReach, triggers: false, tank.RigidBody)
                ? hit.Point : bow + tank.Object.Forward * SightReach;
        }
    }

    /// <summary>Whether the guns are loaded that the computer would fire now: the battery, or those in the bow if its enemy is too near for that.</summary>
    public bool IsLoaded => PauseOf(aiLockTarget is { } enemy ? GunFor(enemy.Object.Position) : Battery).FinishedCD;

    public override MagTimeCD PauseOf(int gun) => gun == Battery ? battleShipGunFireCD : fireCD;

    public override bool MayFire(int gun) => base.MayFire(gun) && (IsTransState || gun != Battery);

    /// <summary>The battery turns by itself.</summary>
    public override bool Lay(Vector3 place) => GunFor(place) == Battery || base.Lay(place);

    public override void LookAt(Vector3 place)
    {
        LockDir = place - Object.Position;
        TankBody?.TellGaze(LockDir);
    }

    public override void RotateTurretTowards(Vector3 dir)
    {
        if (lockTurretDirFlag)
            base.RotateTurretTowards(dir);
    }

    /// <summary>The guns in the bow follow nobody. They only stay level while the hull rocks.</summary>
    public override void RotateGunTowards(Vector3 targetPos)
    {
        if (TankBody is not { } tank)
            return;
        gunRoot!.Rotation = tank.Object.Rotation;
        foreach (var barrel in moreBarrels)
            barrel.Root.Rotation = tank.Object.Rotation;
    }

    public override void MLateUpdate()
    {
        if (salvoTarget is { } target && !isTurretRotating)
            LockDir = target - Object.Position; // until all shells are out, its player can look where he likes
        base.MLateUpdate();
    }

    public override void FireAt(Vector3 targetPos, int gun)
    {
        if (gun == Battery)
            FireAfterTurn(targetPos, gun, TimeToTurn(targetPos));
        else
            FireAt(targetPos);
    }

    protected override int GunFor(Vector3 targetPos) => IsTransState && DistanceOverGround(targetPos) >= battleShipGunRange ? Battery : 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        battleShipGunFireCD.SetTotalCDTime(SalvoPause);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (!IsTransState)
            LookAhead();
    }

    /// <summary>Seen from what it stands on, it looks ahead: that turns with the form.</summary>
    void Rest()
    {
        LookAhead(Homing);
        foreach (var gun in BigGuns)
            gun.Root.Get<T100Gun>().TransformBack();
    }
}
