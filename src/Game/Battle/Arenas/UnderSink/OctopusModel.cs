namespace Game.Battle.Arenas.UnderSink;

/// <summary>Eight metres wide. He sits in a heap of foam with some arms over its rim, scrubs his head with a brush, and can look about.</summary>
sealed class OctopusModel : Model
{
    public const string Head = "head";

    static readonly Paint Coral = new(0xFF5F78, 0.3f), Spot = new(0xFF94A0, 0.3f), Sucker = new(0xFFD3CF, 0.2f), White = new(0xFFFFFF, 0.5f, glow: 0.3f),
        Dark = new(0x2A2030, 0.6f), Cheek = new(0xFF3F62, 0.1f), Throat = new(0x8A1B35, 0.2f), Tongue = new(0xFF9A8E, 0.3f), Foam = new(0xF6FCFF, 0.2f, glow: 0.42f),
        Wood = new(0xFFCE4A, 0.3f), Bristle = new(0xFFFFFF, 0, glow: 0.2f), Blue = new(0x3A8FE0, 0);

    /// <summary>Where his arms lie, in degrees from the right on towards ahead, how long they are, and which way their tips curl.</summary>
    static readonly (float Angle, float Length, int Curl)[] Arms = [(-60, 3, 1), (-112, 2.9f, -1), (-158, 3.3f, -1)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawFoam(pen.In(Foam));
        foreach (var (angle, length, curl) in Arms)
            DrawArm(pen.At(new(0, 1.4f, 0), turn: new(0, -angle, 0)), length, curl);
        DrawHead(pen.Piece(Head, at: new(0, 1.5f, 0.3f), turn: new(-70, 180, 0)));
    }

    /// <summary>Two rings of large and small balls, higher behind him than before him, and open to his right: a pipe lies there.</summary>
    static void DrawFoam(Pen pen)
    {
        foreach (var (count, reach, height) in new[] { (13, 3.2f, 0.25f), (9, 2.3f, 0.7f) })
            for (var i = 1; i < count; i++)
                if (MathF.SinCos(MathF.Tau * i / count) is var way)
                    pen.Dome(new(reach * way.Cos, height + 0.5f * MathF.Max(0, way.Sin), 0.5f + 0.9f * reach * way.Sin), 0.8f + 0.2f * (i * 2 % 3), latitude: -30, segments: 26);
    }

    /// <param name="pen">The arm leads to its right.</param>
    static void DrawArm(Pen pen, float length, int curl)
    {
        (Vector3 Place, float Radius)[] spine = [(At(0.25f, 0, 0.2f), 0.62f), (At(0.55f, -0.22f, 0), 0.5f), (At(0.85f, -0.1f, -0.1f), 0.38f), (At(1, 0.28f, -0.15f), 0.27f),
            (At(0.86f, 0.5f, -0.1f), 0.19f), (At(0.74f, 0.36f, 0), 0.13f)];
        pen.In(Coral).Bolster(18, spine);
        for (var i = 0; i < 5; i++)
        {
            var (from, to) = (spine[i / 2 + 1], spine[i / 2 + 2]);
            var (place, radius) = (Vector3.Lerp(from.Place, to.Place, i % 2 / 2f), float.Lerp(from.Radius, to.Radius, i % 2 / 2f));
            var aside = Vector3.Normalize(Vector3.Cross(to.Place - from.Place, Vector3.UnitY) * -curl + new Vector3(0, 0.9f, 0));
            pen.In(Sucker).Along(place + aside * radius * 0.92f, aside).Dome(default, radius * 0.4f);
        }

        Vector3 At(float along, float aside, float up) => new(along * length, up, aside * curl * length * 0.6f);
    }

    /// <param name="pen">In the middle of his face, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Coral).Bolster(40, (new(0, -0.1f, 0), 1.5f), (new(0, 1, -0.15f), 1.9f), (new(0, 1.9f, -0.3f), 1.8f));
        foreach (var side in new[] { -1, 1 })
        {
            Egg(pen.In(White), new(side * 0.72f, 0.6f, 1.4f), new(0.66f, 0.78f, 0.5f));
            Egg(pen.In(Dark), new(side * 0.64f, 0.54f, 1.76f), new(0.4f, 0.5f, 0.22f));
            Egg(pen.In(White), new(side * 0.64f + 0.15f, 0.76f, 1.94f), new(0.15f, 0.17f, 0.1f));
            Egg(pen.In(Cheek), new(side * 1.22f, -0.3f, 1.05f), new(0.3f, 0.24f, 0.14f));
        }
        Egg(pen.In(Throat), new(0, -0.6f, 1.3f), new(0.56f, 0.42f, 0.2f));
        Egg(pen.In(Tongue), new(0, -0.82f, 1.36f), new(0.36f, 0.2f, 0.18f));
        foreach (var (x, y, radius) in new[] { (-1.15f, 1.75f, 0.26f), (-0.7f, 2.3f, 0.17f), (1.35f, 1.6f, 0.18f), (1, 2.1f, 0.28f) })
            Egg(pen.In(Spot), new(x, y, MathF.Sqrt(1.85f * 1.85f - x * x - MathF.Pow(y - 1.5f, 2)) - 0.3f), new(radius, radius, 0.12f));
        foreach (var (x, y, z, radius) in new[]
        {
            (0, 3.65f, 0.1f, 0.85f), (-0.9f, 3.35f, 0.2f, 0.68f), (0.9f, 3.4f, 0.15f, 0.66f), (0.4f, 3.15f, 0.85f, 0.6f), (-0.4f, 3.1f, 0.9f, 0.56f),
            (0.2f, 4.35f, 0.1f, 0.52f), (-1.5f, 2.9f, 0.25f, 0.42f), (1.5f, 2.95f, 0.2f, 0.46f),
        })
            pen.In(Foam).Ball(new(x, y, z), radius, segments: 22);
        DrawBrush(pen);
    }

    static void Egg(Pen pen, Vector3 middle, Vector3 radius) =>
        pen.At(Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(middle)).Ball(default, 1, segments: 18 + (int)(20 * radius.X));

    /// <summary>One arm waves, and another one scrubs.</summary>
    static void DrawBrush(Pen pen)
    {
        pen.In(Coral).Bolster(16, (new(1.1f, -0.5f, 0), 0.55f), (new(2.2f, -0.1f, 0.3f), 0.42f), (new(2.75f, 0.9f, 0.5f), 0.32f), (new(2.4f, 1.6f, 0.6f), 0.22f), (new(2, 1.4f, 0.6f), 0.15f));
        pen.In(Coral).Bolster(16, (new(-1.1f, -0.5f, 0), 0.55f), (new(-2.2f, -0.1f, 0.3f), 0.42f), (new(-2.6f, 0.8f, 0.5f), 0.36f), (new(-2.35f, 1.3f, 0.6f), 0.3f));
        var brush = pen.At(new(-2.5f, 1.2f, 0.75f), turn: new(0, 0, -12));
        brush.In(Wood).Bolster(14, (new(0, -1, 0), 0.18f), (new(0, 1.2f, 0), 0.18f), (new(0, 1.6f, 0), 0.4f), (new(0, 2.5f, 0), 0.4f));
        foreach (var row in Enumerable.Range(0, 5))
            brush.In(row % 2 == 0 ? Bristle : Blue).Box(0.6f, 1.35f + 0.35f * row, 0, 0.7f, 0.31f, 0.5f, 0.06f);
    }
}
