/*
 * Marks a single-skill tank body as T4, for T4Template to build.
 */
using Game.Combat.Skills;

namespace Game.Tanks.T4;

public sealed class T4Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T4;
}
