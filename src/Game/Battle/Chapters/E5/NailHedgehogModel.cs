using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A hedgehog with nails for spines: a magnet on the left pulls at them, and it slides after them, however it braces its feet. It laughs, and leans back, for one looks down on it.</summary>
sealed class NailHedgehogModel : Model
{
    /// <summary>All of it.</summary>
    public const string Slipping = "slipping";

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 2.6f);

    const float Lean = 44, Large = 0.87f;

    static readonly Paint Skin = new(0x8A4C34, 0, glow: 0.12f), Steel = new(0x7C94CC, 0.6f, glow: 0.15f), Bright = new(0xF2F7FF, 0.6f, glow: 0.3f);

    /// <summary>Metres from the middle of its head to its sides, its crown and its front.</summary>
    static readonly Vector3 Crown = new(2.35f, 2.05f, 1.6f);

    /// <summary>On its head, from the middle of that.</summary>
    static readonly Vector3 Ear = new(1.7f, 1.35f, 0.7f);

    /// <summary>Where it looks: towards the magnet.</summary>
    static readonly Vector3 Gaze = new(-0.7f, 0.25f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var hedgehog = pen.Piece(Slipping).At(Matrix4x4.CreateScale(Large, Large, -Large)); // as one sees it: x to the right, z to whoever looks
        foreach (var (x, z) in new[] { (-2.9f, 1.1f), (-1.6f, 2.2f) })
            hedgehog.HedgehogLeg(new(-0.4f, 0.7f, 0.4f), new(x, 0.95f, z), turn: new(34, 30, 10));
        DrawBody(hedgehog.At(new(0, 0.4f, 0), turn: new(-Lean, 0, -16)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, -0.2f), new(1.9f, 1.7f, 1.3f), segments: 22);
        pen.HedgehogBelly(new(-0.1f, 1, 0.3f), new(1.4f, 1.35f, 1.2f));
        pen.HedgehogArm(new(1, 1.9f, 0.5f), new(2.1f, 2.1f, 1), new(3, 2.9f, 1.2f), turn: new(80, 0, -30));
        pen.HedgehogArm(new(-1, 1.8f, 0.5f), new(-1.7f, 1, 1.2f), new(-0.5f, 0.9f, 1.9f), turn: new(-100, 0, 0));
        DrawHead(pen.At(new(0.1f, 3.6f, 0), turn: new(-14, 14, 10)));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Crown, segments: 26);
        DrawNails(pen);
        pen.HedgehogEars(Ear);
        pen.At(new(-0.3f, -0.05f, 0.4f), turn: new(0, -24, 0)).HedgehogFace(Gaze);
    }

    /// <summary>A few thick ones, which all stretch to the magnet.</summary>
    /// <param name="pen">In the middle of the head.</param>
    static void DrawNails(Pen pen)
    {
        const float Thick = 0.3f, Broad = 0.68f;
        foreach (var (angle, x, y) in new[] { (196, -4.9f, -1.5f), (174, -5.5f, -0.25f), (151, -5.6f, 1.05f), (128, -5.1f, 2.3f), (104, -3.9f, 3.1f) })
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
            var root = 0.85f * Crown * new Vector3(cosine, sine, 0);
            var way = new Vector3(x, y, 0.2f) - root;
            var (nail, length) = (pen.Along(root, way), way.Length());
            nail.In(Steel).Lathe(12, (Thick, 0), (Thick, length));
            nail.In(Bright).Lathe(20, (Thick, length - 0.06f), (Broad, length), (Broad - 0.02f, length + 0.22f), (0, length + 0.25f));
        }
    }
}
