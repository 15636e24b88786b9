using Game.Combat.Skills;

namespace Game.Tanks.FireTank;

/// <summary>The Dragon. Water puts its fire out.</summary>
public sealed class FireTank : SkillTankBody
{
    public override TankType tankType => TankType.FireTank;

    public override void OnGetInWater()
    {
        base.OnGetInWater();
        (turret as FireTankTurret)?.fireSystemController.OnGetInWater();
    }
}
