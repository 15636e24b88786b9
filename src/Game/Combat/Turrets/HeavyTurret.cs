using Game.Combat.Projectiles;

namespace Game.Combat.Turrets;

/// <summary>A gun for heavy shells. They fall on their way, so it aims above the target; and it is raised only to fire.</summary>
public abstract class HeavyTurret : BaseTurret
{
    public override WeaponType MyWeaponType => WeaponType.HeavyShellType;
    public override bool lockGunDirFlag => false;

    /// <summary>Where a gun must point for a heavy shell to come down on a target.</summary>
    /// <param name="gun">Where the shell begins.</param>
    /// <param name="speed">With which it leaves, in metres per second.</param>
    public static Vector3 AimAbove(Vector3 targetPos, Vector3 gun, ExplosionObjectType shell, float speed = Config.ShellSpeed)
    {
        var seconds = Vector3.Distance(targetPos, gun) / speed;
        var fall = shell == ExplosionObjectType.LITE_HS ? CommonValue.LiteHeavyShellGravity : CommonValue.HeavyShellGravity;
        return targetPos - new Vector3(0, fall * seconds * seconds / 2, 0);
    }

    public override void RotateGunTowards(Vector3 targetPos) =>
        base.RotateGunTowards(gunRoot == null ? targetPos : AimAbove(targetPos, gunRoot.Position, ShellType));
}
