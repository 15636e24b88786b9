/*
 * Gives the shared tank body its type, TankType.E6; E6Template pairs it with E6Model.
 */
using Game.Combat;

namespace Game.Tanks.E6;

public sealed class E6Tank : NetTankBody
{
    public override TankType tankType => TankType.E6;
}
