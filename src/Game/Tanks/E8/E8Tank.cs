/*
 * Gives the shared tank body its type, TankType.E8; E8Template pairs it with E8Model.
 */
using Game.Combat;

namespace Game.Tanks.E8;

public sealed class E8Tank : NetTankBody
{
    public override TankType tankType => TankType.E8;
}
