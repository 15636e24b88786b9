namespace Game.Combat.Melee;

/// <summary>Whom something of a tank hurts for as long as it touches him, such as tracks or flames: at once, and again every half second.</summary>
public sealed class LastingTouch
{
    const float Pause = 0.5f;

    readonly Dictionary<BaseLifeObject, double> hits = [];

    /// <summary>Tells it what is touched in this step. Answers who is hurt now, if anybody is.</summary>
    /// <param name="own">The tank whose touch it is.</param>
    public BaseLifeObject? Meet(Collider other, Body own)
    {
        if (other.IsTrigger || other.Body is not { } body || body == own || body.Object.Find<BaseLifeObject>() is not { hp: > 0 } victim
            || hits.TryGetValue(victim, out var last) && Time.Now - last < Pause)
            return null;
        foreach (var (gone, _) in hits)
            if (gone.IsDestroyed)
                hits.Remove(gone);
        hits[victim] = Time.Now;
        return victim;
    }
}
