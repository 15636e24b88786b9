using Game.Combat.Skills;

namespace Game.Tanks.T40;

/// <summary>The Big Ear. Its dish catches the wind, so the tank is moored well: no blast pushes it.</summary>
public sealed class T40Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T40;
    public override bool CanBeAddRangeExplosionForce => false;
}
