using Game.Combat.Cooldowns;
using Game.Combat.RunningGear;
using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.T101;

/// <summary>
/// The mouse of the Mouse and Giant. On the giant's deck it turns to each target: with the large gun to those far away, with the small one to all others, or
/// while the large one is loaded. Alone it has only the large gun, sawn off, and aims with its nose.
/// </summary>
public sealed class T101Turret : HeavyTurret
{
    /// <summary>The number of the large gun.</summary>
    public const int MainGun = 1;

    /// <summary>Metres over the ground from which on the large gun fires.</summary>
    public const float MAIN_GUN_RANGE = 6;

    /// <summary>Metres per second.</summary>
    const float MainSpeed = 20, SmallSpeed = 12;

    /// <summary>Degrees per second, and the seconds that a turn takes at least.</summary>
    const float turretRotSpeed = 90, minRotateTime = 0.2f;

    /// <summary>Seconds after a shot of the mouse until its gun comes down, and in which it does.</summary>
    const float LevelDelay = 0.2f, LevelTime = 0.5f;

    /// <summary>It stands so high that it must not aim over the ground as high as its guns are: the share of that height.</summary>
    const float AimHeight = 0.6f;

    Routine? levelling;
    bool isMouse, isHard;

    public required Barrel Main { get; init; }

    /// <summary>Throws off whoever stands on the deck. Nobody can aim meanwhile.</summary>
    public required Folding Kick { get; init; }

    public MagTimeCD mainGunFireCD { get; } = new();

    public override bool Separable => false;
    public override bool Overlapable => false;
    public override bool ComplexTurret => true;
    public override bool UseSmoothTurretRotate => false;
    public override bool AimsWithHull => isMouse;
    public override int GunCount => 2;

    public override MagTimeCD PauseOf(int gun) => gun == MainGun ? mainGunFireCD : fireCD;

    public override bool MayFire(int gun) => base.MayFire(gun) && !(isMouse && gun == MainGun);

    public override float GunRootHeight() => base.GunRootHeight() * (isMouse ? 1 : AimHeight);

    /// <summary>The nearer something is, the lower it aims above the ground.</summary>
    public override Vector3 GetPropertyFirePosition(Hit hit)
    {
        var place = base.GetPropertyFirePosition(hit);
        var share = Math.Clamp(Vector3.Distance(Object.Position, hit.Point) / (2 * MAIN_GUN_RANGE), 0.5f, 1);
        return isMouse || hit.Body != null ? place : Vector3.Lerp(hit.Point, place, share);
    }

    public override void RotateTurretTowards(Vector3 dir)
    {
        if (!isMouse)
            base.RotateTurretTowards(dir);
    }

    public override void FireAt(Vector3 targetPos, int gun)
    {
        if (!isMouse && (gun == MainGun || !IsAiming))
        {
            var angle = Space.Angle(Object.Forward, targetPos - Object.Position);
            FireAfterTurn(targetPos, gun, Math.Max(minRotateTime, angle / turretRotSpeed));
            return;
        }
        SetTurretFXCommand(targetPos, gun: gun);
        Launch(targetPos, gun);
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (AimedAt is { } target && !isMouse)
            Raise(target, TurretRotatePercent);
    }

    /// <summary>The mouse is on its own.</summary>
    public void SetIntoMouseMode()
    {
        isMouse = true;
        Kick.Set(false);
        (gunRoot, shellOriginRoot, baseFX) = (Main.Root, Main.Muzzle, Main.Fire);
        gunRoot.LocalRotation = Quaternion.Identity;
        (elevationDeg, depressionDeg) = (89, 89);
        foreach (var track in Object.FindAllBelow<TankTrack>())
            track.EnableTrack = true;
    }

    protected override int GunFor(Vector3 targetPos) =>
        IsReady(MainGun) && DistanceOverGround(targetPos) > MAIN_GUN_RANGE ? MainGun : 0;

    protected override void Launch(Vector3 targetPos, int gun)
    {
        if (IsLost(gun))
            return;
        Raise(targetPos);
        if (isMouse)
            LaunchShell(gunRoot, shellOriginRoot, SmallSpeed, ExplosionObjectType.MausTank_RICE_SHELL);
        else if (gun != MainGun)
            LaunchShell(gunRoot, shellOriginRoot, SmallSpeed, ShellType);
        else
        {
            LaunchShell(Main.Root, Main.Muzzle, MainSpeed, isHard ? ExplosionObjectType.MausTank_AP_SHELL : ExplosionObjectType.MausTank_HE_SHELL);
            isHard = !isHard;
        }
    }

    protected override void TurretFX(Vector3 targetPos, int gun)
    {
        if (IsLost(gun))
            return;
        Raise(targetPos);
        (gun == MainGun ? Main.Fire : baseFX).Alive()?.StartFX();
        if (!isMouse)
            return;
        levelling?.Stop();
        levelling = Run(Level());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        mainGunFireCD.SetTotalCDTime(TableReader.TankConfigTable[0].maus_tank_main_gun_cd);
    }

    /// <summary>Who is about to fire the large gun when the deck leaps up has lost his shot.</summary>
    bool IsLost(int gun) => gun == MainGun && !isMouse && Kick.IsPlaying;

    /// <summary>Lifts or lowers the guns to a target.</summary>
    /// <param name="share">Of the way there.</param>
    void Raise(Vector3 targetPos, float share = 1)
    {
        Raise(gunRoot!, SmallSpeed);
        if (!isMouse)
            Raise(Main.Root, MainSpeed);

        void Raise(SceneObject gun, float speed) =>
            gun.LocalRotation = Quaternion.Slerp(gun.LocalRotation, RiseOf(gun, AimAbove(targetPos, gun.Position, ShellType, speed)), share);
    }

    IEnumerator<Wait> Level()
    {
        yield return Wait.Seconds(LevelDelay);
        var from = gunRoot!.LocalRotation;
        for (var time = 0f; time < LevelTime; time += Time.Delta)
        {
            gunRoot.LocalRotation = Quaternion.Slerp(from, Quaternion.Identity, time / LevelTime);
            yield return Wait.Frame;
        }
        gunRoot.LocalRotation = Quaternion.Identity;
    }
}
