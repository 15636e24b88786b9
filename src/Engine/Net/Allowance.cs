namespace Engine.Net;

/// <summary>How much of something may be done in a short time: used up by doing it, given back by and by.</summary>
struct Allowance(double perSecond, double most)
{
    double used, countedAt;

    /// <summary>Takes nothing, and answers false, if that would be too much.</summary>
    public bool Take(double amount = 1)
    {
        used = Math.Max(0, used - (Time.RealNow - countedAt) * perSecond);
        countedAt = Time.RealNow;
        if (used + amount > most)
            return false;
        used += amount;
        return true;
    }
}
