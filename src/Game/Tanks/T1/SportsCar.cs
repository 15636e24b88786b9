using Game.Combat.RunningGear;
using Game.Combat.Skills;

namespace Game.Tanks.T1;

/// <summary>The Roadster folds its turret away, and is a fast car without a gun.</summary>
public sealed class SportsCar : FormSkill
{
    /// <summary>Seconds by which the turret is down before the car leaves.</summary>
    const float Early = 0.2f;

    protected override TankForm Other { get; } = new() { Speed = 1.5f, HasGun = false };

    protected override IEnumerator<Wait> Change(bool on)
    {
        if (on)
            Tank.turret?.LookAhead(Folding.Length - Early);
        return base.Change(on);
    }

    /// <summary>Its nose goes up as it leaves, and down as it brakes.</summary>
    protected override void Stand(bool on)
    {
        base.Stand(on);
        Tank.DumperBodyTrans?.Get<DamperBody>().HeadUp(on);
    }
}
