using Game.Combat.Skills;

namespace Game.Tanks.T50;

/// <summary>Explosions do not move it. As long as it has stolen no turret, whoever drives it fires its sides.</summary>
public sealed class T50Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T50;
    public override bool CanBeAddRangeExplosionForce => false;

    /// <summary>The level of its sides.</summary>
    public int Skill1PropertyLevel => Sides.Level;

    internal Broadsides Sides => (Broadsides)Skills[0];

    public override bool AIFinishCD() => turret is { CanPullTrigger: true };

    public override void AIRequestFireAt(Vector3 targetPos)
    {
        if (turret is not { AimsWithHull: true } || turret.IsAimedAt(targetPos))
            turret?.PullTrigger(targetPos);
    }
}
