/*
 * Gives the shared turret code this tank's turret height, 0.558.
 */
using Game.Combat.Turrets;

namespace Game.Tanks.PuppetTank;

public sealed class PuppetTankTurret : BaseTurret
{
    public override float TurretHeight => 0.558f;
}
