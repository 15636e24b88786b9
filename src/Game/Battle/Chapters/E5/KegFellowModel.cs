using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A keg with iron hoops, a face and a burning fuse. A magnet on the left pulls it by its feet, and it enjoys the ride. It leans back, for one looks down on it.</summary>
sealed class KegFellowModel : Model
{
    /// <summary>All of it.</summary>
    public const string Flying = "flying";

    /// <summary>On the end of its fuse.</summary>
    public const string Spark = "spark";

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 2.6f);

    const float Lean = 51, Tilt = 20, Turn = 14, Large = 0.9f;

    /// <summary>Metres: half as high as it is, and half as broad, at its middle and at its ends.</summary>
    const float Half = 2.6f, Belly = 2.5f, End = 1.85f;

    const int Staves = 18;

    /// <summary>The outline of a stave, in metres.</summary>
    static readonly (float Radius, float Height)[] Bulge = [(End, -Half + 0.15f), (Belly - 0.12f, -Half / 2), (Belly, 0), (Belly - 0.12f, Half / 2), (End, Half - 0.15f)];

    static readonly Paint Lacquer = new(0xFF962A, 0.4f, glow: 0.2f), Iron = new(0x7288B4, 0.6f, glow: 0.12f), Rivet = new(0xE4EEFA, 0.6f, glow: 0.2f), Gap = new(0x9A4A10, 0.1f), Lid = new(0xFFE08A, 0.3f, glow: 0.15f), Shoe = new(0x6A48D0, 0.35f, glow: 0.15f), Glove = new(0xFFFFFF, 0.25f, glow: 0.3f), Cord = new(0xFFF8EC, 0, glow: 0.3f), Blush = new(0xFF6FA0, 0.1f, glow: 0.2f),
        Core = new(0xFFFBE0, 0, glow: 1), Flame = new(0xFFD52E, 0, glow: 1), Heat = new(0xFF7A1E, 0, glow: 0.9f);

    /// <summary>From the middle of its face to the surface, in metres.</summary>
    static readonly Vector3 Face = new(1.75f, 1.6f, 0.8f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var keg = pen.Piece(Flying).At(default, turn: new(0, 180, 0), scale: Large); // for whom it faces, x is to the left
        DrawKeg(keg.At(new(-0.6f, 3.1f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Tilt)).At(default, turn: new(0, Turn, 0)));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawKeg(Pen pen)
    {
        pen.In(Lacquer).Lathe(40, [(0, -Half), (End - 0.15f, -Half), .. Bulge, (End - 0.15f, Half), (End - 0.3f, Half), (End - 0.35f, Half - 0.2f)]);
        pen.In(Lid).Lathe(32, (End - 0.33f, Half - 0.2f), (0, Half - 0.2f));
        foreach (var at in new[] { -Half + 0.55f, Half - 0.55f })
            DrawHoop(pen.At(0, at, 0));
        for (var i = 0; i < Staves; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / Staves) is var way)
                pen.In(Gap).Tube(0.06f, [.. from point in Bulge select new Vector3(point.Radius * way.Cos, point.Height, point.Radius * way.Sin)]);
        foreach (var side in new[] { -1, 1 })
        {
            DrawLeg(pen, new(0.8f * side, -Half + 0.2f, 0.3f), new(2.3f + 1.05f * side, -Half - 0.8f - 0.3f * side, 0.9f));
            DrawArm(pen, new(2.1f * side, 0.5f, 0.4f), new(3.2f * side, 1.3f, 0.8f), new(3 * side, 2.9f, 1));
        }
        DrawFace(pen.At(new(0.1f, 0.2f, 1.75f), turn: new(0, 0, -10), scale: 1.12f));
        pen.In(Cord).Tube(0.17f, new(0, Half - 0.3f, 0), new(-0.1f, Half + 0.3f, 0), new(-0.2f, Half + 0.8f, 0.1f));
        DrawSpark(pen.Piece(Spark, at: new(-0.2f, Half + 1, 0.3f)));
    }

    /// <summary>Of iron, with rivets.</summary>
    static void DrawHoop(Pen pen)
    {
        const int Rivets = 10;
        const float Radius = End + 0.34f, Breadth = 0.32f;
        pen.In(Iron).Lathe(40, (Radius - 0.3f, -Breadth - 0.08f), (Radius, -Breadth), (Radius, Breadth), (Radius - 0.3f, Breadth + 0.08f));
        for (var i = 0; i < Rivets; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / Rivets) is var way)
                pen.In(Rivet).Ball(new(Radius * way.Cos, 0, Radius * way.Sin), 0.16f, segments: 12);
    }

    static void DrawFace(Pen pen)
    {
        pen.In(Lid).Bump(default, Face, segments: 32);
        pen.Laugh(Face, half: 0.85f, height: -0.45f, deep: 0.75f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(side * 0.8f, 0.5f, 0.3f), new(0.45f, 0.05f, 1)).Eye(0.84f, pupil: 48);
            pen.In(Blush).OnFront(Face, 1.35f * side, -0.45f).Dome(default, 0.28f, squash: 0.3f);
        }
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 foot)
    {
        pen.In(Glove).Bolster(14, (hip, 0.5f), (foot, 0.46f));
        pen.Along(foot, new(0, -1, 0.35f)).In(Shoe).Lathe(26, (0, -0.6f), (0.7f, -0.55f), (0.95f, -0.3f), (1, 0.2f), (0.9f, 0.45f), (0.7f, 0.55f), (0, 0.55f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Glove).Bolster(14, (shoulder, 0.44f), (elbow, 0.42f), (hand, 0.38f));
        pen.In(Glove).Egg(hand, new(0.72f, 0.72f, 0.6f), segments: 20);
    }

    /// <summary>A star of flames in a larger one.</summary>
    static void DrawSpark(Pen pen)
    {
        const int Rays = 8;
        for (var i = 0; i < Rays; i++)
            if (MathF.SinCos(MathF.Tau * i / Rays) is var way && new Vector3(way.Cos, way.Sin, 0) * (i % 2 == 0 ? 1.2f : 0.9f) is var ray)
            {
                pen.In(Heat).Taper(0.5f, 0.03f, 8, default, ray);
                pen.At(0, 0, 0.3f).In(Flame).Taper(0.36f, 0.02f, 8, default, ray * 0.68f);
            }
        pen.In(Core).Egg(new(0, 0, 0.35f), new(0.42f, 0.42f, 0.4f), segments: 20);
    }
}
