using Game.Combat.Skills;
using Game.Tanks.T100;

namespace Game.Tanks.SpaceTank;

/// <summary>The Saucer: it is where you were.</summary>
public sealed class SpaceTank : SkillTankBody
{
    /// <summary>Seconds of its life in which it stays where it is.</summary>
    float startLimitSkillTime = 5;

    public override TankType tankType => TankType.SpaceTank;

    /// <summary>Whether it can change places now: not at once, not in water, and not with a battleship at its side.</summary>
    public bool CanExchange => startLimitSkillTime <= 0 && !inWater && !Touches<T100Tank>();

    public override void MUpdate()
    {
        base.MUpdate();
        startLimitSkillTime -= Time.Delta;
    }
}
