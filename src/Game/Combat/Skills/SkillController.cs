namespace Game.Combat.Skills;

/// <summary>A part of a tank that does a skill of it.</summary>
public abstract class SkillController : VComponent
{
    public NetTankBody? TankBody => field ??= Object.FindAbove<NetTankBody>();

    /// <summary>Its tank has died.</summary>
    public virtual void OnDead() => StopRoutines();
}
