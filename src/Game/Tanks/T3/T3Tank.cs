/*
 * Gives the single-skill tank body the type T3, and changes nothing else.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T3;

public sealed class T3Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T3;
}
