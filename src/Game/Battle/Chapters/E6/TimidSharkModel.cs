using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A shark of rubber that cannot swim: it wears water wings, and has seen the drain on its right. So it has jumped onto a stool. It leans back, for one looks down on it.</summary>
sealed class TimidSharkModel : Model
{
    /// <summary>Of the stool, in metres.</summary>
    public static readonly Vector3 Size = new(4, 3, 4);

    /// <summary>Between the legs of that, in metres.</summary>
    public static readonly Vector2 Foot = new(2.6f);

    /// <summary>Degrees by which the stool leans back, and the shark on it.</summary>
    const float Tilt = 34, Lean = 48;

    /// <summary>Of the top of the stool, in metres.</summary>
    const float Seat = 2.4f;

    /// <summary>From the middle of its head to its skin, in metres; and the same of its pale jaw, and where that is.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.85f, 1.7f), Jaw = new(1.85f, 1.3f, 1.6f), Chin = new(0, -0.62f, 0.34f);

    static readonly Paint Skin = new(0x3C96F0, 0.25f, glow: 0.15f), Belly = new(0xFFFFFF, 0.12f, glow: 0.2f), Mouth = new(0x7A1638, 0.1f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.35f),
        Brow = new(0x1C3C86, 0.2f), Blush = new(0xFF8FB4, 0.1f, glow: 0.1f), Yellow = new(0xFFD02E, 0.3f, glow: 0.25f), Sweat = new(0x2FB4FF, 0.6f, glow: 0.3f), Wood = new(0x12BFB0, 0.3f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.7f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var stool = pen.At(default, turn: new(0, 180, 0)).At(default, turn: new(-Tilt, 0, -5));
        DrawStool(stool);
        var shark = stool.At(new(0, Seat, 0.1f), turn: new(Tilt - Lean, 0, -4), scale: 0.94f);
        shark.In(Skin).Egg(new(0, 1.7f, 0), new(1.6f, 1.6f, 1.3f), segments: 24);
        shark.In(Belly).Bump(new(0, 1.65f, 0.42f), new(1.22f, 1.32f, 1.05f), segments: 28);
        shark.OnBothSides(static side =>
        {
            side.At(new(0.85f, 0.2f, 0.75f), turn: new(0, 25, 0)).In(Skin).Egg(default, new(0.62f, 0.32f, 0.95f), segments: 20); // it stands on the fins of its tail
            DrawArm(side, new(1.3f, 2.3f, 0.3f), new(2.2f, 2.35f, 0.85f), new(2.6f, 3.2f, 1.15f));
        });
        DrawHead(shark.At(new(0, 4, 0.25f), turn: new(0, 15, -5), scale: 1.1f));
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

    /// <summary>Each is in a water wing.</summary>
    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 tip)
    {
        pen.In(Skin).Bolster(16, (shoulder, 0.55f), (elbow, 0.56f), (tip, 0.34f));
        pen.Along(Vector3.Lerp(shoulder, elbow, 0.85f), elbow - shoulder + 0.35f * (tip - elbow)).In(Yellow).Ring(0.56f, 0.44f, high: 0.6f, segments: 28, steps: 9);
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
            pen.Along(new(eye, 1.02f, 1.08f), new(0.62f, 0.3f, 1)).Eye(0.84f, pupil: 65, segments: 26);
        foreach (var (place, size) in new[] { (new Vector3(-2.35f, 0.95f, 0.8f), 1.1f), (new(-1.85f, 2.2f, 0.8f), 0.75f) })
            pen.At(place, turn: new(0, 0, 16), size).In(Sweat).Drop();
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
