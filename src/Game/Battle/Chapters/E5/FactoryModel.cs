namespace Game.Battle.Chapters.E5;

/// <summary>
/// A factory of tanks that is as round and proud as a baker: it looks up from under a puffy white hat. Its press is its upper teeth, and a belt comes out of its laughing mouth. On the
/// hat is a lamp for each tank that is still to come. They come out towards the viewer.
/// </summary>
sealed class FactoryModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres: how high the press is at rest, how far behind the middle of the first belt tanks wait, and how far beside it the middle of a cheek is.</summary>
    public const float Press = 2.3f, Throat = 0.8f, Cheek = 3.1f;

    /// <summary>Metres from the middle of the first belt: half of its width, and where the middle of its head and the end of the timber under and behind it are. On the left that goes on to the edge of the bench.</summary>
    const float Half = 4.6f, Middle = 2.9f, End = 14.6f, Beam = 7.6f;

    /// <summary>Half as wide, high and deep as its head is, in metres.</summary>
    static readonly Vector3 Head = new(4.6f, 2.3f, 3.8f);

    static readonly Paint Skin = new(0xFFAC74, 0.15f, glow: 0.18f), Gum = new(0x8A1F3C, 0.1f, glow: 0.1f), Tongue = new(0xFF8A94, 0.15f, glow: 0.15f), Tooth = new(0xFFFDF4, 0.4f, glow: 0.5f),
        Nose = new(0xFF7E50, 0.3f, glow: 0.15f), Blush = new(0xFF7F7A, 0.1f, glow: 0.15f), Linen = new(0xFFFDF6, 0.05f, glow: 0.25f), Ribbon = new(0x2FB8C4, 0.2f, glow: 0.15f),
        Timber = new(0x8A6A4E, 0.08f), Black = new(0x2A1C2A, 0.6f), Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0x1C6A78, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(Skin).Egg(new(side * (Cheek + 0.1f), 1.5f, 1.8f), new(1.75f, 1.8f, 1.95f));
        pen.In(Timber).Box(0, 1.4f, (Middle + End) / 2, 2 * Half, 2.8f, End - Middle, 0.2f);
        pen.In(Timber).Box(-(Cheek + Beam) / 2, 1.4f, (1.5f + End) / 2, Beam - Cheek, 2.8f, End - 1.5f, 0.2f);
        DrawFace(pen.At(new(0.4f, 2.9f, Middle), turn: new(-10, 0, 0))); // whoever looks stands on the right: so it is seen above the mouth
        DrawTeeth(pen.Piece("press", at: new(0.35f, Press, -0.45f)));
        DrawMouth(pen.Piece("mouth", at: new(0, 0, 0.8f), baking: Baking with { Darkest = 1, Zenith = 0 }));
    }

    /// <param name="pen">In the middle of its head.</param>
    static void DrawFace(Pen pen)
    {
        pen.In(Skin).At(Matrix4x4.CreateScale(Head)).Dome(default, 1, latitude: -30, segments: 56);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(OnHead(side * 1.25f, -1) - new Vector3(0, 0.2f, 0), scale: 0.76f);
            eye.In(Linen).Egg(default, new(1.5f, 1.4f, 1.6f), segments: 34);
            eye.In(Black).Egg(new(0.16f, 0.82f, -0.42f), new(0.95f, 0.78f, 1.02f), segments: 36); // on whoever looks
            eye.In(Linen).Ball(new(0.42f, 1.5f, -0.12f), 0.3f, segments: 16);
            eye.In(Linen).Ball(new(-0.2f, 1.38f, -0.95f), 0.15f, segments: 12);
            var blush = OnHead(side * 2.8f, -1.7f);
            pen.Along(blush, blush / (Head * Head)).In(Blush).Egg(default, new(0.8f, 0.16f, 0.8f), segments: 28);
        }
        pen.In(Nose).Egg(OnHead(0, -2.3f), new(0.75f, 0.7f, 0.7f), segments: 32);
        DrawHat(pen.Along(new(0, 0.55f, 1.4f), new(0, 0.52f, 0.85f)).At(default, turn: new(0, -18, 0)));
    }

    /// <summary>Where its skin is.</summary>
    static Vector3 OnHead(float x, float z) => new(x, Head.Y * MathF.Sqrt(1 - x * x / (Head.X * Head.X) - z * z / (Head.Z * Head.Z)), z);

    /// <param name="pen">Where it sits, with its y up the hat.</param>
    static void DrawHat(Pen pen)
    {
        const float Radius = 2.3f, High = 1.1f;
        pen.In(Ribbon).Lathe(44, (Radius, -0.2f), (Radius + 0.1f, High), (Radius - 0.2f, High + 0.1f));
        pen.In(Linen).Ball(new(0, High + 1.3f, 0), 1.9f, segments: 32);
        for (var i = 0; i < 7; i++)
            if (MathF.SinCos(MathF.Tau * i / 7) is var way)
                pen.In(Linen).Ball(new(1.95f * way.Sin, High + 0.85f, -1.95f * way.Cos), 1.25f, segments: 22);
        for (var i = 0; i < Lamps; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(17.5f * (i - (Lamps - 1) / 2f)));
            var lamp = new Vector3(sine * Radius, 0.5f, -cosine * Radius);
            pen.Piece($"lit {i}", at: lamp).In(Lit).Ball(default, 0.33f, segments: 20);
            pen.Piece($"out {i}", at: lamp).In(Out).Ball(default, 0.29f, segments: 20);
        }
    }

    /// <summary>They stamp what is in the mouth.</summary>
    static void DrawTeeth(Pen pen) =>
        pen.In(Tooth).Bolster(20, (new(-3.1f, -0.5f, -0.1f), 0.25f), (new(-1.7f, -0.35f, -0.6f), 0.44f), (new(0, -0.3f, -0.75f), 0.48f), (new(1.7f, -0.35f, -0.6f), 0.44f), (new(3.1f, -0.5f, -0.1f), 0.25f));

    /// <summary>Its lower half lies on the bench, and one drives over it.</summary>
    /// <param name="pen">In the middle between its corners, on the bench.</param>
    static void DrawMouth(Pen pen)
    {
        const float Wide = 3.9f, Deep = 4.4f, Lip = 0.5f;
        pen.In(Skin).Plate(Bow(Wide + Lip, Deep + Lip), 0, 0.006f, 0);
        pen.In(Gum).Plate(Bow(Wide, Deep), 0, 0.012f, 0);
        pen.In(Tongue).Plate([.. Bow(2.7f, 1.8f).Select(static point => point - new Vector2(0, 2.45f))], 0, 0.018f, 0);
    }

    static Vector2[] Bow(float wide, float deep) => [.. Enumerable.Range(0, 25).Select(i => MathF.SinCos(MathF.PI * i / 24) is var way ? new Vector2(wide * way.Cos, -deep * way.Sin) : default)];
}
