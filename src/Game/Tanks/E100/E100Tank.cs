/*
 * Gives the shared tank body the type E100, nothing more.
 */
using Game.Combat;

namespace Game.Tanks.E100;

public sealed class E100Tank : NetTankBody
{
    public override TankType tankType => TankType.E100;
}
