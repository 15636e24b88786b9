using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A shark of rubber that is afraid of water. It wears all that floats, and has seen the drain on its right: so it stands on a stool, knee to knee. It leans back,
/// for one looks down on it.
/// </summary>
sealed class TimidSharkModel : Model
{
    /// <summary>The piece that stands on the stool.</summary>
    public const string Body = "body";

    /// <summary>Degrees by which the stool leans back, and the shark on it.</summary>
    const float Tilt = 34, Lean = 48;

    /// <summary>Of the top of the stool, in metres.</summary>
    const float Seat = 2;

    /// <summary>From the middle of its head to its skin, in metres; and the same of its pale jaw, and where that is.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.85f, 1.7f), Jaw = new(1.85f, 1.3f, 1.6f), Chin = new(0, -0.62f, 0.34f);

    static readonly Paint Skin = new(0x2F86F0, 0.25f, glow: 0.12f), Belly = new(0xFFFFFF, 0.12f, glow: 0.2f), Mouth = new(0x7A1638, 0.1f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.35f),
        Brow = new(0x1C3C86, 0.2f), Blush = new(0xFF8FB4, 0.1f, glow: 0.1f), Wood = new(0x12BFB0, 0.3f, glow: 0.2f),
        Wing = new(0xFF8A1E, 0.35f, glow: 0.25f), Duck = new(0xFFD21E, 0.35f, glow: 0.25f), Beak = new(0xFF7A1E, 0.3f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.7f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var stool = pen.At(default, turn: new(0, 180, 0)).At(default, turn: new(-Tilt, 0, -5));
        DrawStool(stool);
        var shark = stool.Piece(Body, at: new(0, Seat, 0.1f), turn: new(Tilt - Lean, 0, 2)).At(default, scale: 0.86f);
        shark.OnBothSides(DrawLeg);
        DrawBody(shark.At(0, 3.35f, 0));
    }

    /// <summary>Its knees touch.</summary>
    /// <param name="pen">Between its feet.</param>
    static void DrawLeg(Pen pen)
    {
        pen.In(Skin).Bolster(16, (new(0.75f, 2.5f, 0), 0.62f), (new(0.42f, 1.4f, 0.5f), 0.48f), (new(0.75f, 0.35f, 0.2f), 0.42f));
        pen.At(new(0.75f, 0.25f, 0.65f), turn: new(0, -18, 0)).In(Skin).Egg(default, new(0.58f, 0.36f, 0.95f), segments: 20);
    }

    /// <param name="pen">In the middle of its belly.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(default, new(1.5f, 1.4f, 1.25f), segments: 18);
        pen.In(Belly).Bump(new(0, 0, 0.4f), new(1.15f, 1.2f, 1.02f), segments: 22);
        pen.OnBothSides(DrawArm);
        DrawDuck(pen.At(new(0, -0.4f, 0.1f), turn: new(8, 0, 0)));
        DrawHead(pen.At(new(0, 2.3f, 0.25f), turn: new(0, 15, -3), scale: 1.1f));
    }

    /// <summary>It is in a water wing, and holds its hand up.</summary>
    static void DrawArm(Pen pen)
    {
        Vector3 shoulder = new(1.2f, 0.4f, 0.3f), elbow = new(2.45f, 0.6f, 0.7f), wrist = new(2.75f, 2.1f, 1);
        pen.In(Skin).Bolster(16, (shoulder, 0.5f), (elbow, 0.48f), (wrist, 0.4f));
        pen.Along(Vector3.Lerp(elbow, wrist, 0.35f), wrist - elbow).In(Wing).Ring(0.46f, 0.42f, high: 0.5f, segments: 26, steps: 8);
        var hand = pen.At(wrist + new Vector3(0.05f, 0.35f, 0)).In(Skin);
        hand.At(default, turn: new(0, 0, -15)).Egg(default, new(0.72f, 0.62f, 0.36f), segments: 20);
        foreach (var (aside, up) in new[] { (-0.55f, 0.65f), (0.05f, 0.95f), (0.65f, 0.75f) })
            hand.Bolster(10, (new(0.6f * aside, 0.1f, 0), 0.27f), (new(aside, up, 0), 0.24f));
    }

    /// <summary>A swim ring that looks where the shark does.</summary>
    /// <param name="pen">In its middle. It lies around y.</param>
    static void DrawDuck(Pen pen)
    {
        pen.In(Duck).Ring(1.7f, 0.62f, segments: 32, steps: 10);
        var head = pen.At(new(1.65f, 0.6f, 1.5f), turn: new(-8, 25, 0), scale: 1.1f);
        head.In(Duck).Egg(default, new(0.8f, 0.76f, 0.74f), segments: 26);
        head.In(Beak).Egg(new(0, -0.18f, 0.78f), new(0.42f, 0.17f, 0.36f), segments: 18);
        head.OnBothSides(static side => side.In(Brow).Egg(new(0.34f, 0.2f, 0.62f), new(0.13f, 0.17f, 0.1f), segments: 12));
    }

    /// <summary>It is round, on four legs.</summary>
    static void DrawStool(Pen pen)
    {
        pen.At(0, Seat, 0).In(Belly).Lathe(48, (0, -0.5f), (1.85f, -0.5f), (2, -0.25f), (1.85f, 0), (0, 0));
        pen.At(0, Seat - 0.25f, 0).In(Wood).Ring(1.95f, 0.12f, high: 0.16f, segments: 48, steps: 6);
        pen.OnBothSides(static side =>
        {
            foreach (var ahead in new[] { -1.1f, 1.1f })
                side.In(Wood).Bolster(11, (new(0.9f + 0.2f * ahead, Seat - 0.5f, 0.8f * ahead), 0.27f), (new(1.25f + 0.32f * ahead, -ahead * MathF.Tan(float.DegreesToRadians(Tilt)) + 0.2f, ahead), 0.3f));
        });
    }

    /// <param name="pen">In the middle of its head, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Skull, segments: 36);
        pen.At(Matrix4x4.CreateScale(1, 1, 0.42f) * Matrix4x4.CreateTranslation(0, 0, -0.25f)).In(Skin)
            .Bolster(18, (new(0.1f, 1.3f, 0), 0.95f), (new(-0.2f, 2.2f, 0), 0.62f), (new(-0.85f, 2.95f, 0), 0.16f));
        DrawJaw(pen.At(Chin));
        pen.In(Skin).Bump(new(0, 0.28f, 1.45f), new(0.98f, 0.5f, 0.85f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Brow).Egg(new(0.34f, 0.5f, 2.1f), new(0.1f, 0.08f, 0.08f), segments: 12);
            side.In(Blush).OnFront(Skull, 1.62f, 0.05f).Dome(default, 0.3f, squash: 0.25f, segments: 20);
            side.In(Brow).Bolster(10, (new(0.34f, 2.2f, 1.25f), 0.12f), (new(0.9f, 2, 1.3f), 0.14f), (new(1.5f, 1.5f, 1.2f), 0.12f));
        });
        foreach (var eye in new[] { -0.78f, 0.78f }) // both on the drain
            pen.Along(new(eye, 1.02f, 1.08f), new(0.85f, 0.36f, 1)).Eye(0.9f, pupil: 67, segments: 26);
    }

    /// <summary>Its mouth is wide open, with its corners down, and full of teeth.</summary>
    static void DrawJaw(Pen pen)
    {
        const int Columns = 10, Rows = 4, Teeth = 7;
        const float Half = 1.22f;
        pen.In(Belly).Bump(default, Jaw, segments: 38);
        var mouth = pen.In(Mouth);
        int[] last = [];
        for (var i = -Columns; i <= Columns; i++)
        {
            int[] next = [.. from row in Enumerable.Range(0, Rows + 1) select Corner(mouth, (float)i / Columns, (float)row / Rows, 0.05f)];
            for (var row = 0; last.Length > 0 && row < Rows; row++)
                mouth.Quad(last[row], next[row], next[row + 1], last[row + 1]);
            last = next;
        }
        var tooth = pen.In(Tooth);
        for (var i = 0; i < Teeth; i++)
        {
            var (from, to) = (Share(i), Share(i + 1));
            tooth.Triangle(Corner(tooth, from, 0.07f, 0.08f), Corner(tooth, to, 0.07f, 0.08f), Corner(tooth, (from + to) / 2, 0.42f, 0.12f));
            tooth.Triangle(Corner(tooth, from, 0.95f, 0.08f), Corner(tooth, (from + to) / 2, 0.64f, 0.12f), Corner(tooth, to, 0.95f, 0.08f));
        }

        static float Share(int tooth) => 0.94f * (2f * tooth / Teeth - 1);

        // From one corner of the mouth to the other, which are at -1 and 1, and from the upper lip to the lower, which are at 0 and 1.
        static int Corner(Pen pen, float share, float down, float away)
        {
            var arch = 1 - share * share;
            var place = Jaw.Front(Half * share, float.Lerp(-0.62f + 0.8f * arch, -0.68f - 0.34f * arch, down));
            var up = (place / Jaw / Jaw).Normalised();
            return pen.Corner(place + away * up, up);
        }
    }
}
