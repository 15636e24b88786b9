namespace Game.Combat.Cooldowns;

/// <summary>Lies on a cooldown and can switch off what waits for it, as long as it is there.</summary>
public abstract class BaseCDBuffer
{
    /// <summary>The cooldown it was last put on.</summary>
    public TimeCD? owner { get; internal set; }

    /// <summary>Whether the cooldown may be used. One refusal is enough.</summary>
    public virtual bool Activate => false;

    public virtual void UpdateBuff(float dt) { }
}
