/*
 * Builds a seated lion from eggs, balls and bolsters, placed by pens that hand their position,
 * turn and scale on to what is drawn through them. Draw sets tail, legs and feet on the floor,
 * then gives a tilted pen to DrawBody, which adds the arms and calls DrawHead, which ends with
 * DrawScarf. Numbers therefore count in the frame of the nearest pen, and a part follows the one
 * it hangs on. Head is shared, so that the scarf keeps fitting the skull.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>A lion of plush who is it in blind man's buff: a scarf over his eyes, he sits and gropes for somebody with both arms. He leans back, for one looks down on him.</summary>
sealed class GropingLionModel : Model
{
    /// <summary>Without his arms, in metres: nobody vanishes behind his mane.</summary>
    public static readonly Vector3 Size = new(6.5f, 4, 8.4f);

    /// <summary>
    /// Degrees. It tips only what DrawBody draws; tail and legs use the upright pen and stay on the
    /// floor.
    /// </summary>
    const float Lean = 40;

    /// <summary>Of his head, in metres.</summary>
    static readonly Vector3 Head = new(1.6f, 1.45f, 1.35f);

    static readonly Paint Plush = new(0xFFC23A, 0.02f, glow: 0.2f), Light = new(0xFFF0C4, 0.02f, glow: 0.2f), Mane = new(0xE9652A, 0.02f, glow: 0.06f), Tips = new(0xF78E2E, 0.02f, glow: 0.08f),
        Dark = new(0x4A2420, 0.4f), Tongue = new(0xF0607A, 0.2f), Scarf = new(0x2F80D0, 0.02f, glow: 0.25f), Dots = new(0xFFFFFF, 0.02f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var lion = pen.At(new(0, 0, -2.1f), turn: new(0, 180, 0), scale: 1.15f);
        lion.In(Plush).Bolster(12, (new(1, 0.4f, -0.6f), 0.2f), (new(2.5f, 0.35f, 0), 0.2f), (new(3.1f, 0.4f, 1), 0.2f));
        lion.In(Mane).Egg(new(3.1f, 0.5f, 1.4f), new(0.55f, 0.5f, 0.7f), segments: 20);
        lion.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(16, (new(0.85f, 0.62f, 0.2f), 0.75f), (new(1.15f, 0.62f, 1.3f), 0.68f));
            DrawPaw(side.At(new(1.2f, 0.9f, 1.85f), turn: new(-32, 10, 0), scale: 1.1f));
        });
        // The roll of 12 degrees is a step of its own, so that it turns about the axis of the body
        // that leans already.
        DrawBody(lion.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, 12)));
    }

    /// <summary>It shows its pads ahead, and its toes are up.</summary>
    static void DrawPaw(Pen pen)
    {
        pen.In(Plush).Egg(default, new(0.74f, 0.7f, 0.4f), segments: 20);
        pen.In(Tongue).Egg(new(0, -0.14f, 0.3f), new(0.36f, 0.3f, 0.16f), segments: 12);
        for (var toe = -1; toe <= 1; toe++)
        {
            // The square lowers the outer toes alike: heights are 0.42, 0.56 and 0.42.
            var place = new Vector3(toe * 0.46f, 0.56f - 0.14f * toe * toe, 0.05f);
            pen.In(Plush).Ball(place, 0.3f, segments: 12);
            pen.In(Tongue).Ball(place + new Vector3(0, -0.03f, 0.2f), 0.15f, segments: 10);
        }
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1, 0), new(1.5f, 1.6f, 1.25f));
        // Scaling after the shift stretches the ball about its own middle. It reaches 0.42 + 0.98
        // = 1.4 ahead, past the 1.25 of the trunk, so the belly shows in front only.
        pen.In(Light).At(0, 0.85f, 0.42f).At(Matrix4x4.CreateScale(1.02f, 1.1f, 0.98f)).Ball(default, 1, segments: 32);
        // Both arms reach to the same side, so they are written out and not mirrored. Nothing ties
        // a paw to its arm but the numbers: move the last point of a bolster, and its paw must
        // move too.
        pen.In(Plush).Bolster(16, (new(1.1f, 1.7f, 0.3f), 0.52f), (new(0.2f, 1.2f, 1.9f), 0.54f), (new(-2, 1.9f, 2.4f), 0.5f));
        DrawPaw(pen.At(new(-2.55f, 2.2f, 2.55f), turn: new(0, -10, 44), scale: 1.15f));
        pen.In(Plush).Bolster(16, (new(-1, 1.8f, 0.2f), 0.52f), (new(-2.3f, 2, 0.9f), 0.54f), (new(-3.5f, 3, 1.3f), 0.5f));
        DrawPaw(pen.At(new(-3.85f, 3.45f, 1.5f), turn: new(0, 0, 38), scale: 1.2f));
        DrawHead(pen.At(new(0, 2.4f, 0.2f), turn: new(0, 0, 8)));
    }

    static void DrawHead(Pen pen)
    {
        const int Locks = 13;
        for (var i = 0; i < Locks; i++)
        {
            var hair = pen.At(new(0, 1, -0.3f), turn: new(0, 0, 360f / Locks * i));
            hair.In(Mane).Egg(new(0, 2.05f, -0.1f), new(0.62f, 0.85f, 0.5f), segments: 14);
            // Half a step further round, about 14 of 28 degrees, so that the lighter locks fill
            // the gaps between the darker ones.
            hair.At(default, turn: new(0, 0, 180f / Locks)).In(Tips).Egg(new(0, 1.6f, 0.25f), new(0.52f, 0.72f, 0.42f), segments: 14);
        }
        pen.In(Plush).Egg(new(0, 1, 0.1f), Head);
        pen.In(Dark).Egg(new(0, 0.14f, 1.06f), new(0.72f, 0.56f, 0.36f), segments: 20);
        pen.In(Tongue).Egg(new(0, -0.1f, 1.24f), new(0.46f, 0.28f, 0.22f), segments: 16);
        pen.In(Dark).Egg(new(0, 0.86f, 1.66f), new(0.42f, 0.28f, 0.22f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Light).Egg(new(0.44f, 0.58f, 1.3f), new(0.54f, 0.36f, 0.36f), segments: 16);
            side.In(Plush).Egg(new(1.25f, 2.25f, 0.1f), new(0.52f, 0.52f, 0.3f), segments: 16);
            side.In(Tongue).Egg(new(1.25f, 2.25f, 0.32f), new(0.3f, 0.3f, 0.14f), segments: 12);
        });
        DrawScarf(pen.At(0, 1.36f, 0.1f));
    }

    /// <param name="pen">Between his eyes.</param>
    static void DrawScarf(Pen pen)
    {
        const float Half = 0.46f, Loose = 1.06f;
        // Only x and z are stretched: the profile below has radii as shares of the head, but
        // heights in metres. The lower rim, at 0.9 × 1.06 = 0.95 of the head, sinks into the fur,
        // while the rest stands clear of it.
        var wound = pen.At(Matrix4x4.CreateScale(Head.X * Loose, 1, Head.Z * Loose));
        wound.In(Scarf).Lathe(40, (0.9f, -Half), (1, -Half + 0.06f), (1, 0), (0.93f, Half - 0.06f), (0.84f, Half));
        for (var i = -4; i <= 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 0.36f);
            var place = new Vector3(Head.X * sine, 0, Head.Z * cosine) * Loose + new Vector3(0, i % 2 == 0 ? 0.13f : -0.15f, 0);
            // Drawn with the unstretched pen, or the dots would be distorted. An ellipse faces
            // along sine / X and cosine / Z, not straight away from its middle, so this lays them
            // flat on the cloth.
            pen.In(Dots).Along(place, new(sine / Head.X, 0, cosine / Head.Z)).Dome(default, 0.21f, squash: 0.25f);
        }
        var knot = pen.At(new(Head.X * Loose, 0.1f, 0.5f), turn: new(0, 20, 0));
        knot.In(Scarf).Ball(default, 0.34f, segments: 16);
        // Middle and half length are both 0.55 of the length, so each end starts in the knot; the
        // longest reaches 1.1 × 1.9 = 2.1.
        foreach (var (turn, length) in new[] { (62f, 1.6f), (15f, 1.9f), (-32f, 1.7f) })
            knot.At(default, turn: new(0, 0, turn)).In(Scarf).Egg(new(length * 0.55f, 0, 0.1f), new(length * 0.55f, 0.34f, 0.14f), segments: 20);
    }
}
