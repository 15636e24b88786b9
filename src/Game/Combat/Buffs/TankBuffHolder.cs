namespace Game.Combat.Buffs;

/// <summary>Counts quick hits on its tank.</summary>
public sealed class TankBuffHolder : Component
{
    readonly Dictionary<string, Queue<double>> hits = [];

    /// <summary>Counts a hit, and answers whether it was the last one of a series. A new one begins after that.</summary>
    /// <param name="comboCount">How many hits a series takes.</param>
    /// <param name="t">Seconds in which they must come.</param>
    public bool TryHitCombo(string key, int comboCount, float t)
    {
        if (!hits.TryGetValue(key, out var times))
            hits.Add(key, times = new(comboCount));
        while (times.TryPeek(out var first) && Time.Now - first > t)
            times.Dequeue();
        if (times.Count + 1 < comboCount)
        {
            times.Enqueue(Time.Now);
            return false;
        }
        times.Clear();
        return true;
    }
}
