/*
 * Tells the tank's type; the rest comes from the base class.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T70;

public sealed class T70Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T70;
}
