using Game.Combat.Turrets;

namespace Game.Tanks.E6;

/// <summary>A long barrel, and the fastest of all plain shells.</summary>
public sealed class E6Turret : BaseTurret
{
    /// <summary>Metres per second.</summary>
    const float FastShell = 20;

    public override float TurretHeight => 0.5249f;

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        LaunchShell(gunRoot, shellOriginRoot, FastShell, ShellType);
    }
}
