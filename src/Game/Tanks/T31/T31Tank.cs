/*
 * Ties the tank type T31 to a body with a single skill.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T31;

public sealed class T31Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T31;
}
