namespace Game.Workshop.Online.Landmarks;

/// <summary>A heap ahead, and four trails that end at the huts.</summary>
sealed class SpiltCoinsModel : Model
{
    const float Radius = 0.8f, Thickness = 0.12f;

    static readonly Paint Gold = new(0xFFC72E, 0.6f), Face = new(0xFFDC6A, 0.5f);

    /// <summary>Where a trail begins and ends, to the right and ahead; the others are its mirror images.</summary>
    static readonly Vector2 From = new(4.4f, 4.4f), To = new(11, 7);

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 9; i++)
            Coin(pen, new Vector2(5.2f * Noise.Pick(i, 1) - 2.6f, 5.2f + 1.9f * Noise.Pick(i, 2)), height: i / 3 * Thickness, i);
        for (var trail = 0; trail < 4; trail++)
            for (var i = 0; i < 6; i++)
                Coin(pen, (Vector2.Lerp(From, To, i / 5f) + new Vector2(Noise.Pick(i, trail, 3), Noise.Pick(i, trail, 4)) * 0.8f) * new Vector2(trail % 2 * 2 - 1, trail / 2 * 2 - 1), height: 0, i);
    }

    static void Coin(Pen pen, Vector2 place, float height, int seed)
    {
        pen = pen.At(new(place.X, height, place.Y), turn: new(4 * Noise.Pick(seed, 8), 0, 4 * Noise.Pick(seed, 9)));
        pen.In(Gold).Lathe(20, (Radius, 0), (Radius, Thickness), (Radius * 0.74f, Thickness));
        pen.In(Face).Lathe(20, (Radius * 0.74f, Thickness), (0, Thickness + 0.01f));
    }
}
