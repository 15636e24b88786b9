/*
 * Ties the tank type T30 to a body with a single skill.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T30;

public sealed class T30Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T30;
}
