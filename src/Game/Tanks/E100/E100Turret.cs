using Game.Combat.Turrets;
using Game.Presentation.Effects;

namespace Game.Tanks.E100;

/// <summary>Three guns for heavy shells, which fire in quick succession.</summary>
public sealed class E100Turret : HeavyTurret
{
    /// <summary>Seconds from shot to shot.</summary>
    const float Gap = 0.2f;

    /// <summary>It stands so high that it must not aim as high as its guns are: the share of that height.</summary>
    const float AimHeight = 0.2f;

    public required SceneObject secondGunRoot { get; init; }
    public required SceneObject secondShellOriginRoot { get; init; }
    public BaseFX? secondFireFX { get; init; }
    public required SceneObject thirdGunRoot { get; init; }
    public required SceneObject thirdShellOriginRoot { get; init; }
    public BaseFX? thirdFireFX { get; init; }

    public override float TurretHeight => 1.96f;

    public override float GunRootHeight() => base.GunRootHeight() * AimHeight;

    public override void RotateGunTowards(Vector3 targetPos)
    {
        base.RotateGunTowards(targetPos);
        secondGunRoot.Rotation = thirdGunRoot.Rotation = gunRoot!.Rotation;
    }

    public override void FireAt(Vector3 targetPos)
    {
        base.FireAt(targetPos);
        var ahead = Time.Step * Config.TurretFrameDelay;
        LaunchShellLater(Gap - ahead, secondGunRoot, secondShellOriginRoot, targetPos);
        LaunchShellLater(2 * Gap - ahead, thirdGunRoot, thirdShellOriginRoot, targetPos);
    }

    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        After(Gap, () => secondFireFX?.StartFX());
        After(2 * Gap, () => thirdFireFX?.StartFX());
    }
}
