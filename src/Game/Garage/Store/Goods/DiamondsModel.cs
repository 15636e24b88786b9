namespace Game.Garage.Store.Goods;

/// <summary>A heap of diamonds. The more there are, the more lie there, if not all of them.</summary>
sealed class DiamondsModel(int count) : Model
{
    const int Facets = 8;

    static readonly Paint Pink = new(0xFF5DA8, gloss: 0.85f, glow: 0.12f), Rose = new(0xFF86C0, gloss: 0.85f, glow: 0.12f);

    protected override void Draw(Pen pen)
    {
        var pieces = (int)MathF.Round(2.4f * MathF.Pow(count, 0.5f));
        var size = 0.3f - 0.0036f * pieces;
        foreach (var (place, i) in Heap.Places(pieces, size * 0.86f).Select(static (place, i) => (place, i)))
            Gem(pen.In(i % 3 == 0 ? Rose : Pink).At(place, new(104 + i * 37 % 40, i * 137.5f, 0), size));
    }

    /// <summary>Cut as a brilliant, with its tip at the bottom.</summary>
    static void Gem(Pen pen) => pen.Convex(0.02f, Ring(0.34f, 0.32f, 0).Concat(Ring(0.58f, 0.1f, 0.5f)).Append(new(0, -0.5f, 0)));

    static IEnumerable<Vector3> Ring(float radius, float height, float turn) => Enumerable.Range(0, Facets).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos((i + turn) / Facets * MathF.Tau);
        return new Vector3(cosine * radius, height, sine * radius);
    });
}
