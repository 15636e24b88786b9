using Game.Combat.Turrets;

namespace Game.Tanks.FireTank;

/// <summary>The head of the Dragon: it fires, and breathes fire.</summary>
public sealed class FireTankTurret : BaseTurret
{
    public required FireTankFireSystemController fireSystemController { get; init; }

    public override float TurretHeight => 0.4628f;

    public void ActivateFlameSystem() => fireSystemController.OpenFireSystem();

    public override void OnDead()
    {
        base.OnDead();
        fireSystemController.OnDead();
    }
}
