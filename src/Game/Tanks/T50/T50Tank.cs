using Game.Combat.Skills;

namespace Game.Tanks.T50;

/// <summary>Explosions do not move it. As long as it has stolen no turret, a computer that drives it fires its sides.</summary>
public sealed class T50Tank : SingleSkillTankBody
{
    public override TankType tankType => TankType.T50;
    public override bool CanBeAddRangeExplosionForce => false;

    /// <summary>The level of its sides.</summary>
    public int Skill1PropertyLevel => Sides.Level;

    internal Broadsides Sides => (Broadsides)Skills[0];

    bool HasTurrets => turret is T50Turret { turrets.Count: > 0 };

    public override bool AIFinishCD() => HasTurrets ? base.AIFinishCD() : Sides.Cooldown is { FinishedCD: true, Enable: true };

    public override void AIRequestFireAt(Vector3 targetPos)
    {
        if (HasTurrets)
            base.AIRequestFireAt(targetPos);
        else if (turret?.IsAimedAt(targetPos) == true)
            Sides.Use(default);
    }
}
