/*
 * Names the tank's type and the health strip that shows its charge.
 */
using Game.Combat;

namespace Game.Tanks.E101;

public sealed class E101Tank : NetTankBody
{
    public override TankType tankType => TankType.E101;
    public override string HasSpecialHPUI => "HealthStrip3D_E101";
}
