using Game.Combat.Skills;

namespace Game.Tanks.TigerTank;

/// <summary>The Circus Tiger: what goes in at one of its hoops comes out of the other.</summary>
public sealed class TigerTank : SkillTankBody
{
    public override TankType tankType => TankType.TigerTank;
}
