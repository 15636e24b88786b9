using Game.Combat.Deaths;

namespace Game.Combat.Skills;

/// <summary>A part of a tank that works for a skill of it, such as a shield.</summary>
public abstract class SkillController : VComponent, IEndsWithTank
{
    public NetTankBody? TankBody => field ??= Object.FindAbove<NetTankBody>();

    /// <summary>Its tank has died, or the part is gone.</summary>
    public virtual void OnDead() => StopRoutines();

    protected override void OnDisable() => OnDead();
}
