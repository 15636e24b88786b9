using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.Presentation.Effects;

namespace Game.Tanks.E7;

/// <summary>
/// Two tubes that are fixed to the hull. Their missiles steer to the target by themselves, and the tank stands still for a moment to let them go.
/// </summary>
public class E7Turret : BaseTurret
{
    /// <summary>Seconds from the first missile to the second.</summary>
    protected const float Gap = 0.5f;

    /// <summary>Seconds for which the tank stands still.</summary>
    const float Halt = 1;

    /// <summary>With which a missile leaves its tube, in metres per second.</summary>
    const float LaunchSpeed = 3;

    public required SceneObject secondShellRoot { get; init; }
    public BaseFX? secondFireFX { get; init; }

    public override WeaponType MyWeaponType => WeaponType.GuidedMissileType;
    public override float TurretHeight => 0.5218f;
    public override bool ComplexTurret => true;

    /// <summary>Missiles that have to turn round first dive into the ground if that falls away behind the tank.</summary>
    public override bool IsLaidByHull => true;

    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    /// <summary>It looks in all directions: its missiles turn wherever they must.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => IsWithinSight(target) && CanSee(target);

    /// <summary>Always: there is nothing to aim.</summary>
    public override bool IsAimedAt(Vector3 place) => true;

    public override float SecondsTo(Vector3 place) => HomingMissile.SecondsOver(Vector3.Distance(place, Object.Position), LaunchSpeed);

    public override void RequestFireAt(Vector3 targetPos)
    {
        if (netTurret == null || !CanFireAndFinishedCD())
            return;
        base.RequestFireAt(targetPos);
        Run(Stop());
    }

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        Launch(shellOriginRoot!, targetPos);
        After(Gap, () => Launch(secondShellRoot, targetPos));
    }

    /// <summary>Only what comes out of the tubes: there is nothing to aim.</summary>
    public override void TurretFX(Vector3 targetPos)
    {
        baseFX?.StartFX();
        After(Gap, () => secondFireFX?.StartFX());
    }

    IEnumerator<Wait> Stop()
    {
        using var still = TankBody?.HoldStill();
        yield return Wait.Seconds(Halt);
    }

    void Launch(SceneObject tube, Vector3 targetPos) => SetExplosionObjectCommand(ShellType, Payload.Of(new MissileCommand(
        NetFrame.TurretDelayedFrame, ExchangeToTankOriginSpace(tube.Position), TankBody!.Object.Forward * LaunchSpeed, targetPos)), shellDamage);
}
