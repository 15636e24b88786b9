/*
 * Gives the shared tank body the type E10, nothing more.
 */
using Game.Combat;

namespace Game.Tanks.E10;

public sealed class E10Tank : NetTankBody
{
    public override TankType tankType => TankType.E10;
}
