/*
 * Gives the shared tank body the type E11, nothing more.
 */
using Game.Combat;

namespace Game.Tanks.E11;

public sealed class E11Tank : NetTankBody
{
    public override TankType tankType => TankType.E11;
}
