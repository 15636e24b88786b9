/*
 * Gives the shared tank body its type, TankType.E4; E4Template pairs it with E4Model.
 */
using Game.Combat;

namespace Game.Tanks.E4;

public sealed class E4Tank : NetTankBody
{
    public override TankType tankType => TankType.E4;
}
