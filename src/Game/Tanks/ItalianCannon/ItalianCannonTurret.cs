using Game.Combat.Damages;
using Game.Combat.Turrets;

namespace Game.Tanks.ItalianCannon;

/// <summary>
/// The guns of the Bombard. The great one looks where the tank does. On wheels it lobs, and fires heavy shells at who is near; folded, it fires stone balls
/// along its barrel, wherever its player points.
/// </summary>
public sealed partial class ItalianCannonTurret : ArtilleryTurret
{
    /// <summary>What the great gun does with an order. The server decides, and all are told by these numbers.</summary>
    const int Lob = 0, Blow = 1, Ball = 2;

    /// <summary>Who is nearer than this gets a heavy shell. In metres over the ground.</summary>
    const float fireSASDistance = 8;

    /// <summary>Metres per second.</summary>
    const float cannonShellSpeed = 30;

    /// <summary>What a stone ball does.</summary>
    public DamageInfo cannonMainShellDamage { get; } = new() { ap = 50 };

    public override bool ComplexTurret => true;
    public override bool Separable => false;
    public override bool Overlapable => false;
    public override bool AimsWithHull => true;
    public override bool lockGunDirFlag => false;
    protected override bool DontFixHitPosForArtillery => false;

    ItalianCannon? Cannon => TankBody as ItalianCannon;
    /// <summary>Folded, only the stick aims it.</summary>
    protected override bool IsAimedBySkill => IsFolded;

    bool IsFolded => Cannon is { State: not ItalianCannonState.NormalState };

    /// <summary>What it fires at who is near.</summary>
    ExplosionObjectType HeavyShell => Heavy(SecondShellType);

    public override void RotateTurretTowards(Vector3 dir) { }

    public override void RequestFireAt(Vector3 targetPos) => base.RequestFireAt(IsFolded ? AlongBarrel : targetPos);

    public override void FireAt(Vector3 targetPos)
    {
        var shot = IsFolded ? Ball : DistanceOverGround(targetPos) < fireSASDistance ? Blow : Lob;
        if (shot == Lob)
        {
            base.FireAt(targetPos);
            return;
        }
        SetTurretFXCommand(targetPos, gun: shot);
        Aim(targetPos, shot);
        if (shot == Ball)
            LaunchShell(gunRoot, shellOriginRoot, cannonShellSpeed, ExplosionObjectType.IC_MainShell, cannonMainShellDamage);
        else
            LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, HeavyShell);
    }

    protected override void TurretFX(Vector3 targetPos, int shot)
    {
        Aim(targetPos, shot);
        baseFX.Alive()?.StartFX();
    }

    /// <summary>Raises the gun as it has to be for a shot.</summary>
    void Aim(Vector3 targetPos, int shot)
    {
        ArtilleryGunLockUp = shot == Lob;
        RotateGunTowards(shot == Blow ? HeavyTurret.AimAbove(targetPos, gunRoot!.Position, HeavyShell) : targetPos);
        ArtilleryGunLockUp = true;
    }

    /// <summary>The standard one, if it is no heavy shell.</summary>
    static ExplosionObjectType Heavy(ExplosionObjectType shell) =>
        Enum.IsDefined(shell) && shell.ToWeaponType() == WeaponType.HeavyShellType ? shell : ExplosionObjectType.HSS;
}
