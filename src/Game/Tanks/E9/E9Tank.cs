/*
 * Gives the shared tank body its type, TankType.E9; E9Template pairs it with E9Model.
 */
using Game.Combat;

namespace Game.Tanks.E9;

public sealed class E9Tank : NetTankBody
{
    public override TankType tankType => TankType.E9;
}
