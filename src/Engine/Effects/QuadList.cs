/*
 * Collects vertices in one growing array, four to a quad; Clear only resets the count, so the
 * array keeps its size for the next round.
 */
namespace Engine.Effects;

/// <summary>Four corners after four corners. What it once held it need not ask for again.</summary>
sealed class QuadList
{
    EffectVertex[] vertices = new EffectVertex[1024];
    int used;

    public int Count => used / 4;
    public ReadOnlySpan<EffectVertex> Vertices => vertices.AsSpan(0, used);
    public ReadOnlySpan<EffectVertex> this[int quad] => vertices.AsSpan(quad * 4, 4);

    public void Clear() => used = 0;

    public void Add(in EffectVertex first, in EffectVertex second, in EffectVertex third, in EffectVertex fourth)
    {
        var corners = Take(4);
        (corners[0], corners[1], corners[2], corners[3]) = (first, second, third, fourth);
    }

    public void Add(ReadOnlySpan<EffectVertex> corners) => corners.CopyTo(Take(corners.Length));

    Span<EffectVertex> Take(int count)
    {
        // A long span may need several doublings. Resizing moves to a new array, so spans handed
        // out before no longer see what is added.
        while (used + count > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        used += count;
        return vertices.AsSpan(used - count, count);
    }
}
