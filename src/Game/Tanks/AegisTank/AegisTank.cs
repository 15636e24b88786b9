using Game.Combat.Skills;

namespace Game.Tanks.AegisTank;

/// <summary>The Hoplite: a shield wall in front, and mortars behind.</summary>
public sealed class AegisTank : SkillTankBody
{
    public override TankType tankType => TankType.AegisTank;
}
