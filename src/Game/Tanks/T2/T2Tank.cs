/*
 * Names the tank's type; SingleSkillTankBody does the rest.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T2;

public sealed class T2Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T2;
}
