namespace Engine.Animation;

/// <summary>What one value of a part is at certain times, and how it gets from one to the next.</summary>
/// <param name="keys">In the order of their times, in seconds.</param>
sealed class Keys<T>((float Time, T Value)[] keys, Func<float, float> ease, Func<T, T, float, T> mix)
{
    public float End => keys[^1].Time;

    public T At(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Length)
            return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        return mix(from.Value, to.Value, ease((time - from.Time) / (to.Time - from.Time)));
    }
}
