namespace Game.Battle.Chapters.E5;

/// <summary>
/// A factory of tanks that is as proud as a baker: it looks up from under a tall white hat. Its press is the moustache, and a belt comes out of its laughing mouth. On the
/// hat is a lamp for each tank that is still to come. They come out towards the viewer.
/// </summary>
sealed class FactoryModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres: how high the moustache is at rest, how far behind the middle of the first belt tanks wait, and how far beside it the middle of a cheek is.</summary>
    public const float Press = 2.3f, Throat = 0.8f, Cheek = 3.1f;

    /// <summary>Metres from the middle of the first belt: half of its width, and where its front, the back of its head and the end of the timber behind it are. On the left that goes on to the edge of the bench.</summary>
    const float Half = 4.6f, Front = 0, Back = 5.8f, End = 14.6f, Beam = 7.6f;

    /// <summary>Half as wide as the belt is the gap between its cheeks.</summary>
    const float Gap = 1.6f;

    static readonly Paint Skin = new(0xFFB02E, 0.3f, glow: 0.12f), Hair = new(0x6B3420, 0.25f, glow: 0.05f), Gum = new(0x8A1F3C, 0.1f, glow: 0.1f), Tongue = new(0xFF8A94, 0.15f, glow: 0.15f), Tooth = new(0xFFFDF4, 0.4f, glow: 0.5f),
        Nose = new(0xFF7A3C, 0.4f, glow: 0.15f), Blush = new(0xFF7F7A, 0.1f, glow: 0.15f), Linen = new(0xFFFDF6, 0.05f, glow: 0.25f), Ribbon = new(0x2FB8C4, 0.2f, glow: 0.15f),
        Timber = new(0x8A6A4E, 0.08f), Black = new(0x2A1C2A, 0.6f), Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0x1C6A78, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(Skin).Box(side * (Half + Gap) / 2, 1.2f, (Front + Back) / 2, Half - Gap, 2.4f, Back - Front, 0.3f);
        pen.In(Skin).Convex(0.3f, from x in new[] { -Half, Half } from corner in new Vector2[] { new(Front, 2), new(Front, 2.6f), new(Back, 3.2f), new(Back, 2) } select new Vector3(x, corner.Y, corner.X));
        pen.In(Timber).Box(0, 1.4f, (Back + End) / 2, 2 * Half, 2.8f, End - Back, 0.2f);
        pen.In(Timber).Box(-(Half + Beam) / 2, 1.4f, (1.5f + End) / 2, Beam - Half, 2.8f, End - 1.5f, 0.2f);
        DrawFace(pen.At(new(0, 2.9f, (Front + Back) / 2), turn: new(-10, 0, 0)));
        DrawMoustache(pen.Piece("press", at: new(0, Press, Front - 0.6f)));
        DrawMouth(pen.Piece("mouth", at: new(0, 0, Front), baking: Baking with { Darkest = 1, Zenith = 0 }));
    }

    /// <param name="pen">In the middle of its roof.</param>
    static void DrawFace(Pen pen)
    {
        const float Top = 1.5f;
        pen.In(Skin).At(Matrix4x4.CreateScale(Half + 0.3f, Top, (Back - Front) / 2 + 0.3f))
            .Lathe(56, static (angle, _) => Corners(angle), (0.93f, 0), (1, 0.2f), (1, 0.5f), (0.96f, 0.75f), (0.87f, 0.92f), (0.72f, 1), (0, 1.08f));
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 1.7f, Top, -0.5f);
            eye.In(Linen).Egg(default, new(1.5f, 1.4f, 1.6f), segments: 40);
            eye.In(Black).Egg(new(0.16f, 0.82f, -0.42f), new(0.95f, 0.78f, 1.02f), segments: 44); // on whoever looks
            eye.In(Linen).Ball(new(0.42f, 1.5f, -0.12f), 0.3f, segments: 16);
            eye.In(Linen).Ball(new(-0.2f, 1.38f, -0.95f), 0.15f, segments: 12);
            pen.In(Blush).Egg(new(side * 3.65f, Top - 0.15f, -1.6f), new(0.9f, 0.35f, 0.75f), segments: 28);
        }
        pen.In(Nose).Egg(new(0, Top + 0.2f, -2.1f), new(1.05f, 1, 0.95f), segments: 32);
        DrawHat(pen.Along(new(0, Top - 0.5f, 1.9f), new(0, 0.52f, 0.85f)).At(default, turn: new(0, -18, 0)));
    }

    /// <param name="pen">Where it sits, with its y up the hat.</param>
    static void DrawHat(Pen pen)
    {
        const float Radius = 2.9f, High = 1.15f;
        pen.In(Ribbon).Lathe(44, (Radius, -0.6f), (Radius + 0.1f, High), (Radius - 0.2f, High + 0.1f));
        pen.In(Linen).Egg(new(0, High + 0.7f, 0), new(3.2f, 1.3f, 3.2f), segments: 36);
        for (var i = 0; i < 8; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 8) is var way)
                pen.In(Linen).Egg(new(2.7f * way.Cos, High + 0.75f, 2.7f * way.Sin), new(1.4f, 1, 1.4f), segments: 24);
        for (var i = 0; i < Lamps; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(19 * (i - (Lamps - 1) / 2f)));
            var lamp = new Vector3(sine * Radius, 0.55f, -cosine * Radius);
            pen.Piece($"lit {i}", at: lamp).In(Lit).Ball(default, 0.4f, segments: 20);
            pen.Piece($"out {i}", at: lamp).In(Out).Ball(default, 0.34f, segments: 20);
        }
    }

    /// <summary>It stamps what is in the mouth. Below it are the upper teeth.</summary>
    static void DrawMoustache(Pen pen)
    {
        pen.In(Tooth).Box(0, -0.2f, -1, 4.6f, 0.7f, 0.9f, 0.3f);
        pen.OnBothSides(static side => side.In(Hair).Bolster(24, (new(0.3f, 0.8f, -0.3f), 0.6f), (new(1.6f, 0.4f, -0.6f), 0.82f), (new(3, 0.7f, -0.5f), 0.62f), (new(4.1f, 1.7f, -0.4f), 0.42f), (new(4.3f, 2.9f, -0.35f), 0.3f), (new(3.5f, 3.4f, -0.35f), 0.2f)));
    }

    /// <summary>Its lower half lies on the bench, and one drives over it.</summary>
    /// <param name="pen">In the middle of the upper one, on the bench.</param>
    static void DrawMouth(Pen pen)
    {
        const float Wide = 3.9f, Deep = 3.7f, Lip = 0.5f;
        pen.In(Skin).Plate(Bow(Wide + Lip, Deep + Lip), 0, 0.006f, 0);
        pen.In(Gum).Plate(Bow(Wide, Deep), 0, 0.012f, 0);
        pen.In(Tongue).Plate([.. Bow(2.7f, 1.8f).Select(static point => point - new Vector2(0, 1.75f))], 0, 0.018f, 0);
    }

    /// <summary>Makes a square with round corners of a circle.</summary>
    static float Corners(float angle) => MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(angle)), 4) + MathF.Pow(MathF.Abs(MathF.Sin(angle)), 4), -0.25f);

    static Vector2[] Bow(float wide, float deep) => [.. Enumerable.Range(0, 25).Select(i => MathF.SinCos(MathF.PI * i / 24) is var way ? new Vector2(wide * way.Cos, -deep * way.Sin) : default)];
}
