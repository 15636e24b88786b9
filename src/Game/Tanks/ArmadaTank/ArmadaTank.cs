using Game.Combat.Skills;

namespace Game.Tanks.ArmadaTank;

/// <summary>The Galleon. Explosions do not move it.</summary>
public sealed class ArmadaTank : SkillTankBody
{
    public override TankType tankType => TankType.ArmadaTank;
    public override bool CanBeAddRangeExplosionForce => false;
}
