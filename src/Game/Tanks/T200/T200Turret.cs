using Game.Combat.Turrets;

namespace Game.Tanks.T200;

/// <summary>A howitzer that lobs its shells over walls. In luck it lies level, looks where the tank looks, and fires clovers.</summary>
public sealed class T200Turret : ArtilleryTurret
{
    /// <summary>How many times the usual damage a clover does.</summary>
    const float Luck = 1.6f;

    /// <summary>Whether it fires straight ahead.</summary>
    public bool IsLucky => !ArtilleryGunLockUp;

    public override bool Separable => !IsLucky;
    public override float TurretHeight => 0.55f;

    /// <summary>In luck, only its skill and its shots move the gun.</summary>
    public override bool lockGunDirFlag => !IsLucky;

    protected override bool DontFixHitPosForArtillery => !IsLucky;

    /// <summary>Drops the gun and looks where the tank looks, or lobs again.</summary>
    /// <param name="seconds">In which it turns ahead.</param>
    public void SetLucky(bool isLucky, float seconds = 0)
    {
        ArtilleryGunLockUp = !isLucky;
        if (isLucky)
            LookAhead(seconds);
        else
            LookAbout();
    }

    public override void RotateTurretTowards(Vector3 dir)
    {
        if (lockTurretDirFlag)
            base.RotateTurretTowards(dir);
    }

    public override void FireAt(Vector3 targetPos)
    {
        shellDamage.damageMulti = IsLucky ? Luck : 1;
        if (!IsLucky)
        {
            base.FireAt(targetPos);
            return;
        }
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, ExplosionObjectType.FourLeafCloverShell);
    }
}
