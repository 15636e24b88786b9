/*
 * Gives the shared tank body its type, TankType.E7; E7Template pairs it with E7Model.
 */
using Game.Combat;

namespace Game.Tanks.E7;

public sealed class E7Tank : NetTankBody
{
    public override TankType tankType => TankType.E7;
}
