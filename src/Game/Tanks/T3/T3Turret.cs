using Game.Combat;
using Game.Combat.Lasers;
using Game.Combat.Skills;

namespace Game.Tanks.T3;

/// <summary>
/// The two beams of the Surveyor. While they burn by way of its own mirror, the tank hardly moves, so that its driver can hold them where he wants.
/// </summary>
public sealed class T3Turret : LaserTurret
{
    /// <summary>Metres from the mirror within which a shot is meant for it.</summary>
    const float NearMirror = 2.5f;

    static readonly TankForm Steady = new() { Speed = 0.1f };

    public required T3ReflectPillarCtrl Pillar { get; init; }

    public override float TurretHeight => 0.7f;

    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        if (Pillar.IsOut && Vector3.Distance(targetPos, Pillar.TargetPos) < NearMirror && TankBody is { } tank)
            Run(HoldSteady(tank));
    }

    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        CloseLasers();
        Pillar.Mast.Set(false);
    }

    IEnumerator<Wait> HoldSteady(NetTankBody tank)
    {
        tank.Form = Steady;
        try
        {
            yield return Wait.Until(() => laser is not { IsOpen: true } || !Pillar.IsOut);
        }
        finally
        {
            tank.Form = TankForm.Usual;
        }
    }
}
