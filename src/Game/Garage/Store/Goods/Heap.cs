namespace Game.Garage.Store.Goods;

/// <summary>Says where things lie that were poured onto a shelf.</summary>
static class Heap
{
    /// <summary>Wider than deep: so it stands on a shelf.</summary>
    const float Depth = 0.55f;

    /// <summary>The middle of each thing, those in the middle of the heap first.</summary>
    /// <param name="size">How far two of them keep apart, in metres.</param>
    public static IEnumerable<Vector3> Places(int count, float size)
    {
        var reach = size * MathF.Sqrt(count) * 0.62f;
        for (var i = 0; i < count; i++)
        {
            var part = MathF.Sqrt((i + 0.35f) / count);
            var (sine, cosine) = MathF.SinCos(i * 2.39996f);
            yield return new(cosine * part * reach, size * 0.42f + (1 - part) * reach * 0.95f, sine * part * reach * Depth);
        }
    }
}
