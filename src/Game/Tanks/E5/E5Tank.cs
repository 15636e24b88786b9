/*
 * Gives the shared tank body its type, TankType.E5; E5Template pairs it with E5Model.
 */
using Game.Combat;

namespace Game.Tanks.E5;

public sealed class E5Tank : NetTankBody
{
    public override TankType tankType => TankType.E5;
}
