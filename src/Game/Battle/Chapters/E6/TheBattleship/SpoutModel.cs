namespace Game.Battle.Chapters.E6;

/// <summary>What a whale spouts, as picture books draw it: it rises along y, and falls to both sides from a crown of foam, in four streams.</summary>
sealed class SpoutModel : Model
{
    /// <summary>Of its crown, in metres.</summary>
    const float Height = 2.1f;

    static readonly Color Spray = Color.Hex(0xE8FAFF);
    static readonly Paint Water = new(0x2C90FF, 0.3f, glow: 0.3f), Streak = new(Spray, 0.3f, Glow: 0.4f), Foam = new(0xC8F0FF, 0.1f, glow: 0.3f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.In(Water).Lathe(24, (0.8f, -0.3f), (0.58f, 0.5f), (0.62f, 1.2f), (0.95f, 1.8f));
        foreach (var aside in new[] { -0.3f, 0.22f })
            pen.In(Streak).Taper(0.1f, 0.17f, 8, new(aside, 0.2f, -0.6f), new(aside, 1, -0.58f), new(1.7f * aside, 1.8f, -0.88f));
        pen.OnBothSides(static side =>
        {
            DrawStream(side, (new(0.6f, 1.8f, -0.1f), 0.45f), (new(1.8f, 2.4f, -0.2f), 0.52f), (new(2.8f, 1.9f, -0.3f), 0.46f), (new(3.2f, 1, -0.3f), 0.34f), (new(3.3f, 0.5f, -0.3f), 0.2f));
            DrawStream(side, (new(0.3f, 2, -0.2f), 0.45f), (new(0.55f, 3.4f, -0.3f), 0.46f), (new(1.15f, 4.1f, -0.3f), 0.44f), (new(1.75f, 3.7f, -0.3f), 0.34f), (new(1.95f, 3, -0.3f), 0.2f));
        });
        for (var i = -2; i < 3; i++)
            pen.In(Foam).Ball(new(0.68f * i, Height + 0.08f * i * i, 0.16f * i * i - 0.75f), 0.66f - 0.05f * MathF.Abs(i), segments: 16);
    }

    /// <summary>Its end is spray.</summary>
    static void DrawStream(Pen pen, params (Vector3 Place, float Radius)[] way) =>
        pen.In(Water).Shaded((place, water) => Color.Lerp(water, Spray, Ease.Between(1.5f, 0.5f, Vector3.Distance(place, way[^1].Place)))).Bolster(12, way);
}
