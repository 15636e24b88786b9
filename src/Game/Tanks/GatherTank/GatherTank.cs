using Game.Combat.Skills;

namespace Game.Tanks.GatherTank;

/// <summary>The Gramophone. Nothing on it turns to an enemy, so its hull does, just before it fires.</summary>
public sealed class GatherTank : SkillTankBody
{
    public override TankType tankType => TankType.GatherTank;
}
