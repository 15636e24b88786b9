using Game.Combat.Turrets;

namespace Game.Tanks.E2;

/// <summary>Two guns that fire one after the other at the same point.</summary>
public sealed class E2Turret : BaseTurret
{
    public override float TurretHeight => 0.4769f;
}
