using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A shark of rubber that cannot swim: it wears water wings, and has seen the drain on its right. So it holds the hand of whoever sits there. It leans back, for one looks down on it.</summary>
sealed class TimidSharkModel : Model
{
    const float Lean = 40;

    /// <summary>From the middle of its head to its skin, in metres; and the same of its pale jaw, and where that is.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.85f, 1.7f), Jaw = new(1.85f, 1.3f, 1.6f), Chin = new(0, -0.62f, 0.34f);

    static readonly Paint Skin = new(0x3C96F0, 0.25f, glow: 0.15f), Belly = new(0xFFFFFF, 0.12f, glow: 0.2f), Mouth = new(0x7A1638, 0.1f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.35f),
        Brow = new(0x1C3C86, 0.2f), Blush = new(0xFF8FB4, 0.1f, glow: 0.1f), Yellow = new(0xFFD02E, 0.3f, glow: 0.25f), Sweat = new(0x2FB4FF, 0.6f, glow: 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.7f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var shark = pen.At(new(0, 0.5f, 0.7f), turn: new(0, 180, 0), scale: 1.05f).At(default, turn: new(-Lean, 0, 0));
        shark.In(Skin).Egg(new(0, 1, 0), new(1.7f, 1.75f, 1.35f), segments: 28);
        shark.In(Belly).Egg(new(0, 0.95f, 0.45f), new(1.3f, 1.45f, 1.1f), segments: 28);
        DrawTail(shark.At(1, -0.1f, 0.2f).Mirrored());
        DrawArm(shark, new(-1.3f, 1.3f, 0.9f), new(-1.9f, 0.7f, 1.5f), new(-2.8f, 0.35f, 1.7f));
        DrawArm(shark, new(1.35f, 1.5f, 0.3f), new(2.3f, 1.7f, 0.9f), new(2.7f, 2.6f, 1.2f));
        DrawHead(shark.At(new(0, 3.35f, 0.25f), turn: new(0, -22, 7)));
    }

    /// <summary>It comes out from below, and shows both its fins.</summary>
    static void DrawTail(Pen pen)
    {
        pen.In(Skin).Bolster(18, (default, 0.95f), (new(-1.15f, -0.35f, 0.3f), 0.7f), (new(-1.95f, 0.1f, 0.5f), 0.4f));
        var fins = pen.At(new(-2, 0.15f, 0.5f), turn: new(0, 0, 52));
        foreach (var side in new[] { -1, 1 })
            fins.At(new(0.62f * side, 0.5f, 0), turn: new(0, 0, -42 * side)).In(Skin).Egg(default, new(0.46f, 1, 0.28f), segments: 18);
    }

    /// <summary>Each is in a water wing.</summary>
    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 tip)
    {
        pen.In(Skin).Bolster(16, (shoulder, 0.55f), (elbow, 0.56f), (tip, 0.34f));
        var wing = pen.Along(Vector3.Lerp(shoulder, elbow, 0.85f), elbow - shoulder + 0.35f * (tip - elbow));
        wing.In(Yellow).Ring(0.56f, 0.44f, high: 0.6f, segments: 28, steps: 12);
        wing.In(Belly).Ring(0.59f, 0.46f, high: 0.16f, segments: 28);
    }

    /// <param name="pen">In the middle of its head, which looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Skull, segments: 40);
        pen.At(Matrix4x4.CreateScale(1, 1, 0.42f) * Matrix4x4.CreateTranslation(0, 0, -0.25f)).In(Skin)
            .Bolster(18, (new(0.1f, 1.3f, 0), 0.95f), (new(-0.2f, 2.2f, 0), 0.62f), (new(-0.85f, 2.95f, 0), 0.16f));
        DrawJaw(pen.At(Chin));
        pen.In(Skin).Egg(new(0, 0.28f, 1.45f), new(0.98f, 0.5f, 0.85f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Brow).Egg(new(0.34f, 0.5f, 2.1f), new(0.1f, 0.08f, 0.08f), segments: 12);
            side.In(Blush).OnFront(Skull, 1.62f, 0.05f).Dome(default, 0.3f, squash: 0.25f, segments: 20);
            side.In(Brow).Bolster(10, (new(0.34f, 2.2f, 1.25f), 0.12f), (new(0.9f, 2, 1.3f), 0.14f), (new(1.5f, 1.5f, 1.2f), 0.12f));
        });
        foreach (var eye in new[] { -0.78f, 0.78f }) // both on the drain
            pen.At(new(eye, 1.02f, 1.08f), turn: new(-34, -42, 0)).Along(default, Vector3.UnitZ).Eye(0.8f, pupil: 65, segments: 26);
        pen.At(new(1.9f, 1.6f, 1), turn: new(0, 0, 14), scale: 1.1f).In(Sweat).Lathe(14, (0, -0.34f), (0.2f, -0.27f), (0.3f, -0.05f), (0.26f, 0.14f), (0.12f, 0.45f), (0, 0.75f));
    }

    /// <summary>Its mouth is wide open, with its corners down, and full of teeth.</summary>
    static void DrawJaw(Pen pen)
    {
        const int Columns = 10, Rows = 4, Teeth = 7;
        const float Half = 1.22f;
        pen.In(Belly).Egg(default, Jaw, segments: 40);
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
