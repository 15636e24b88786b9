/*
 * Gives the single-skill tank body its type, T1.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T1;

public sealed class T1Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T1;
}
