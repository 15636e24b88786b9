using Game.Combat.Turrets;

namespace Game.Tanks.SpaceTank;

/// <summary>The disc of the Saucer, with its pilot.</summary>
public sealed class SpaceTankTurret : BaseTurret
{
    public override float TurretHeight => 0.3530002f;
}
