namespace Game.Battle.Chapters.E5;

/// <summary>
/// A factory of tanks that looks like a monster from above: its roof is a face, its press the upper jaw, and a belt comes out of its mouth as a tongue. On its forehead is
/// a lamp for each tank that is still to come. They come out towards the viewer.
/// </summary>
sealed class FactoryModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres: how high the jaw is at rest, how far behind the middle of the first belt it bites, and how high the mouths of the chimneys are.</summary>
    public const float Press = 2.3f, Bite = 0.8f, Chimney = 5.8f;

    /// <summary>Metres from the middle of the first belt: half of its width, and where its front and its back are.</summary>
    const float Half = 4.6f, Front = 1.4f, Back = 10.2f;

    /// <summary>Half as wide as the belt is the gap between its cheeks.</summary>
    const float Gap = 1.6f;

    /// <summary>Where they stand, in metres.</summary>
    public static readonly Vector3[] Chimneys = [new(-3.4f, 0, 9.2f), new(3.4f, 0, 9.2f)];

    static readonly Paint Skin = new(0x9B62C4, 0.3f), Body = new(0xF0A03C, 0.35f), Dark = new(0x3A2C44, 0.15f), Gum = new(0x6A2440, 0.1f), Tongue = new(0xF08A8C, 0.15f), Tooth = new(0xFFF6E0, 0.35f, glow: 0.15f),
        White = new(0xFFFBEA, 0.35f, glow: 0.25f), Black = new(0x2A2230, 0.6f), Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0x5A5048, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(Skin).Box(side * (Half + Gap) / 2, 1.2f, (Front + Back) / 2, Half - Gap, 2.4f, Back - Front, 0.3f);
        pen.In(Skin).Convex(0.7f, from x in new[] { -Half, Half } from corner in new Vector2[] { new(Front, 2), new(Front, 3.1f), new(Back - 0.8f, 4.6f), new(Back, 4), new(Back, 2) } select new Vector3(x, corner.Y, corner.X));
        DrawFace(pen.At(new(0, 3.1f, Front), turn: new(-10, 0, 0)));
        foreach (var foot in Chimneys)
        {
            pen.In(Skin).At(foot).Lathe(18, (1, 4), (0.8f, Chimney - 0.5f));
            pen.In(Body).At(foot).Lathe(18, (0.8f, Chimney - 0.6f), (1, Chimney - 0.5f), (1, Chimney), (0.65f, Chimney), (0.65f, Chimney - 0.6f), (0, Chimney - 0.6f));
        }
        DrawJaw(pen.Piece("press", at: new(0, Press, Bite)));
        DrawMouth(pen.Piece("mouth", at: new(0, 0, Front), baking: Baking with { Darkest = 1, Zenith = 0 }));
    }

    /// <param name="pen">On its roof, above the mouth.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 2, -0.1f, 3);
            eye.In(White).Dome(default, 1.85f, squash: 0.45f, segments: 40);
            eye.In(Black).Dome(new(0.35f, 0.38f, -0.5f), 0.95f, squash: 0.55f, segments: 28); // on what rides out
            eye.In(White).Dome(new(0.05f, 0.82f, -0.15f), 0.25f, squash: 0.5f, segments: 12);
            pen.At(new(side * 2, 0.45f, 4.95f), turn: new(0, side * -10, 0)).In(Dark).Box(0, 0, 0, 2.8f, 0.5f, 0.55f, 0.18f);
        }
        for (var i = 0; i < Lamps; i++)
        {
            var place = new Vector3(1.1f * (i - (Lamps - 1) / 2f), 0, 6.75f);
            pen.In(Dark).Disc(place, Vector3.UnitY, 0.54f, 0.1f, segments: 28);
            pen.Piece($"lit {i}", at: place + new Vector3(0, 0.08f, 0)).In(Lit).Dome(default, 0.42f, segments: 24);
            pen.Piece($"out {i}", at: place + new Vector3(0, 0.08f, 0)).In(Out).Dome(default, 0.42f, segments: 24);
        }
    }

    /// <summary>It stamps what is in the mouth.</summary>
    static void DrawJaw(Pen pen)
    {
        pen.In(Body).Box(0, 0.5f, 0.2f, 8.6f, 1, 1.7f, 0.4f);
        for (var i = 0; i < 6; i++)
            pen.At(new(1.35f * (i - 2.5f), 0.1f, -0.6f), turn: new(40, 0, 0)).In(Tooth).Box(0, -0.4f, 0, 1.15f, 1.1f, 0.4f, 0.15f);
    }

    /// <summary>Its lower half lies on the bench, and one drives over it.</summary>
    /// <param name="pen">In the middle of the upper one, on the bench.</param>
    static void DrawMouth(Pen pen)
    {
        const float Wide = 4.2f, Deep = 5.5f, Lip = 0.55f;
        pen.In(Skin).Plate(Bow(Wide + Lip, Deep + Lip), 0, 0.006f, 0);
        pen.In(Gum).Plate(Bow(Wide, Deep), 0, 0.012f, 0);
        pen.In(Tongue).Plate(Bow(2.3f, Deep), 0, 0.018f, 0);
        foreach (var degrees in new[] { 10, 28, 46, 134, 152, 170 })
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
            pen.At(new(0.9f * Wide * cosine, 0.03f, -0.9f * Deep * sine), turn: new(0, degrees - 90, 0)).In(Tooth).Box(0, 0, 0, 1, 0.06f, 0.9f, 0);
        }
    }

    static Vector2[] Bow(float wide, float deep) => [.. Enumerable.Range(0, 17).Select(i => MathF.SinCos(MathF.PI * i / 16) is var way ? new Vector2(wide * way.Cos, -deep * way.Sin) : default)];
}
