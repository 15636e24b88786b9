/*
 * Gives the shared tank body its type, TankType.E2; E2Template pairs it with E2Model.
 */
using Game.Combat;

namespace Game.Tanks.E2;

public sealed class E2Tank : NetTankBody
{
    public override TankType tankType => TankType.E2;
}
