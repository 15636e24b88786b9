using Game.Combat.Turrets;

namespace Game.Tanks.E10;

/// <summary>A gun for heavy shells, which is raised only to fire.</summary>
public sealed class E10Turret : BaseTurret
{
    public override WeaponType MyWeaponType => WeaponType.HeavyShellType;
    public override float TurretHeight => 0.5098f;
    public override bool lockGunDirFlag => false;
}
