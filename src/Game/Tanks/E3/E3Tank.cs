/*
 * Gives the shared tank body its type, TankType.E3; E3Template pairs it with E3Model.
 */
using Game.Combat;

namespace Game.Tanks.E3;

public sealed class E3Tank : NetTankBody
{
    public override TankType tankType => TankType.E3;
}
