using Game.Combat.Skills;

namespace Game.Tanks.T40;

/// <summary>Its dish catches the wind, so it is moored well: no blast pushes it.</summary>
public sealed class T40Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T40;
    public override bool CanBeAddRangeExplosionForce => false;
}
