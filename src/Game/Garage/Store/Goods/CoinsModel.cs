namespace Game.Garage.Store.Goods;

/// <summary>Coins in stacks, as a till counts them, and some that have rolled away.</summary>
sealed class CoinsModel(int stacks) : Model
{
    /// <summary>Of a coin, in metres. Where there are many, they are smaller.</summary>
    readonly float radius = stacks < 6 ? 0.14f : stacks < 12 ? 0.105f : 0.088f;

    const float Thickness = 0.036f;

    static readonly Paint Gold = new(0xFFC232, gloss: 0.55f), Rim = new(0xE8920F, gloss: 0.5f);

    protected override void Draw(Pen pen)
    {
        var places = Enumerable.Range(0, stacks).Select(PlaceOf).ToArray();
        for (var i = 0; i < stacks; i++)
        {
            var height = 3 + (int)(9 * MathF.Exp(-places[i].LengthSquared() * 5)) + i * 7 % 3;
            for (var coin = 0; coin < height; coin++)
                Coin(pen.At(places[i] + new Vector3(Wobble(i + coin * 3), coin * Thickness, Wobble(i * 5 + coin)), new(0, coin * 40, 0)));
        }
        foreach (var side in new[] { -1, 1 })
            Coin(pen.At(new(side * (places.Max(static place => place.X) + radius * 1.5f), 0.1f, -0.2f), new(0, side * 24, side * 62)));
    }

    void Coin(Pen pen)
    {
        pen.In(Rim).Disc(default, Vector3.UnitY, radius, Thickness - 0.006f, segments: 22);
        pen.In(Gold).Disc(new(0, Thickness - 0.01f, 0), Vector3.UnitY, radius * 0.8f, 0.01f, segments: 22);
    }

    /// <summary>Rows that stand in the gaps of one another, the higher ones behind.</summary>
    Vector3 PlaceOf(int stack)
    {
        var most = stacks <= 4 ? 3 : stacks <= 10 ? 5 : 6;
        var (row, column) = (stack / most, stack % most);
        var inRow = Math.Min(most, stacks - row * most);
        return new((column - (inRow - 1) / 2f) * radius * 2.06f, 0, row * radius * 1.85f - 0.16f);
    }

    static float Wobble(int seed) => (seed * 7919 % 13 - 6) * 0.0018f;
}
