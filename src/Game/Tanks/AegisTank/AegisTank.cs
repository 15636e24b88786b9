using Game.Combat.Skills;

namespace Game.Tanks.AegisTank;

/// <summary>The Hoplite.</summary>
public sealed class AegisTank : SkillTankBody
{
    public override TankType tankType => TankType.AegisTank;
}
