using Game.Combat.Turrets;
using Game.Presentation.Effects;

namespace Game.Tanks.E2;

/// <summary>Two guns that fire one after the other at the same point.</summary>
public sealed class E2Turret : BaseTurret
{
    /// <summary>Seconds from the first shot to the second.</summary>
    const float Gap = 0.4f;

    public required SceneObject secondGunRoot { get; init; }
    public required SceneObject secondShellOriginRoot { get; init; }
    public BaseFX? secondFireFX { get; init; }

    public override float TurretHeight => 0.4769f;

    public override void RotateGunTowards(Vector3 targetPos)
    {
        base.RotateGunTowards(targetPos);
        secondGunRoot.Rotation = gunRoot!.Rotation;
    }

    public override void FireAt(Vector3 targetPos)
    {
        base.FireAt(targetPos);
        LaunchShellLater(Gap, secondGunRoot, secondShellOriginRoot, targetPos);
    }

    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        After(Gap, () => secondFireFX?.StartFX());
    }
}
