using Game.Combat.Skills;

namespace Game.Tanks.T1500;

/// <summary>The Ice-Cream Van. A computer that drives it fires nothing but cones.</summary>
public sealed class T1500Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T1500;

    public override bool AIFinishCD() => firstSkillCD is { FinishedCD: true, Enable: true };

    public override void AIRequestFireAt(Vector3 targetPos) => ((ConeLaunch)Skills[0]).Use(targetPos);
}
