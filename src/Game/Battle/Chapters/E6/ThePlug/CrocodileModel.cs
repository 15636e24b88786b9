/*
 * Draws a crocodile whose head, jaw and waving arm are pieces of their own, so that each can be
 * moved. Draw puts the tail, the legs and the hand on the ball straight on the turned pen, and the
 * rest on a second pen that leans back. DrawHead calls DrawHalf twice, for the upper jaw on the
 * head itself and for the lower one in its piece.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A crocodile sits by the bath, has one hand on the ball of a chain, and waves goodbye with the other. It leans back, for one looks down on it.</summary>
sealed class CrocodileModel : Model
{
    /// <summary>
    /// The jaw is a piece within the head, so it follows when the head turns. The arm hangs on the
    /// body.
    /// </summary>
    public const string Head = "head", Jaw = "jaw", Arm = "arm";

    const float Lean = 44;

    static readonly Paint Skin = new(0x3FCB4A, 0.2f, glow: 0.12f), Belly = new(0xE8F78A, 0.1f, glow: 0.2f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f),
        Tooth = new(0xFFFFFF, 0.3f, glow: 0.4f), Dark = new(0x14532E, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.65f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Half a turn negates x and z: the hand drawn at (2.95, 1.4, -3) ends up at (-2.95, 1.4,
        // 3) in the model.
        var crocodile = pen.At(default, turn: new(0, 180, 0));
        crocodile.In(Skin).Bolster(18, (new(-1, 0.9f, -0.6f), 1), (new(-2.5f, 0.7f, 0), 0.75f), (new(-3.3f, 0.6f, 1.2f), 0.5f), (new(-3.1f, 0.55f, 2.3f), 0.2f)); // its tail
        crocodile.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(16, (new(0.9f, 0.75f, 0.1f), 0.8f), (new(1.5f, 0.68f, 1.2f), 0.66f));
            side.Along(new(1.65f, 0.85f, 1.75f), new(0.15f, 0.6f, 0.8f)).Paw(0.85f, Skin, Belly);
        });
        // This arm is not drawn on the leaning body, so a change of Lean leaves the hand where the
        // ball is.
        crocodile.In(Skin).Bolster(16, (new(1.1f, 2.2f, -1.4f), 0.6f), (new(2.2f, 2.2f, -2), 0.55f), (new(2.8f, 1.5f, -2.9f), 0.48f));
        crocodile.In(Skin).Egg(new(2.95f, 1.4f, -3), new(0.62f), segments: 22);
        foreach (var (up, ahead) in new[] { (1.9f, -3.3f), (1.5f, -2.85f), (1.1f, -2.45f) }) // fingers round the ball
            crocodile.In(Skin).Bolster(12, (new(3, up, ahead), 0.34f), (new(3.55f, up + 0.05f, ahead + 0.05f), 0.3f));
        var body = crocodile.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0));
        body.In(Skin).Egg(new(0, 1.1f, 0), new(1.75f, 1.8f, 1.4f), segments: 28);
        // It stands 0.22 out of the skin in front, but is narrower, so that skin frames it.
        body.In(Belly).Bump(new(0, 0.95f, 0.5f), new(1.25f, 1.5f, 1.12f), segments: 32);
        // The piece starts at the shoulder, so the arm swings from there and not from the middle
        // of the body.
        DrawArm(body.Piece(Arm, at: new(-1.1f, 2, 0.3f)));
        DrawHead(body.Piece(Head, at: new(0, 3.5f, 0.1f), turn: new(8, 42, 0)));
    }

    /// <param name="pen">In its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        // Both the end of the arm and the paw are placed by it, so they stay joined when it
        // changes.
        Vector3 wrist = new(-1.75f, 1.1f, 0.7f);
        pen.In(Skin).Bolster(16, (default, 0.58f), (new(-1.5f, -0.35f, 0.5f), 0.54f), (wrist, 0.46f));
        pen.At(wrist + new Vector3(-0.1f, 0.6f, 0.1f), turn: new(90, 0, 10)).Paw(0.78f, Skin, Belly);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 0.3f, 0), new(1.8f, 1.5f, 1.6f), segments: 32);
        DrawHalf(pen.At(0, 0.1f, 0.6f), Skin, up: 1);
        // The piece starts at the hinge, and its 30 degrees hold the mouth open.
        DrawHalf(pen.Piece(Jaw, at: new(0, -0.35f, 0.4f), turn: new(30, 0, 0)), Belly, up: -1);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Egg(new(0.85f, 1.45f, 0.35f), new(0.98f), segments: 24);
            side.Along(new(0.85f, 1.5f, 0.62f), new(0.1f, 0.2f, 1)).Eye(0.86f, pupil: 50);
            side.In(Skin).Egg(new(0.5f, 0.72f, 3.5f), new(0.42f, 0.36f, 0.42f), segments: 18);
            side.In(Dark).Egg(new(0.5f, 0.95f, 3.72f), new(0.16f, 0.14f, 0.16f), segments: 12);
        });
    }

    /// <summary>One of its jaws, which lies along z. It is soft inside, and has teeth at its rim.</summary>
    /// <param name="up">1 for the upper one, and -1 for the lower one.</param>
    static void DrawHalf(Pen pen, Paint skin, int up)
    {
        const float Flat = 0.5f;
        // The scale halves the offset as well as the radius: the upper jaw's first ball, 1.5 at
        // 0.5, becomes 0.75 thick either way around 0.25, and so reaches down to -0.5.
        pen.At(Matrix4x4.CreateScale(1, Flat, 1)).In(skin).Bolster(24, (new(0, up * 0.5f, 0.4f), 1.5f), (new(0, up * 0.5f, 1.7f), 1.2f), (new(0, up * 0.5f, 2.5f), 1.15f));
        // Narrower than the jaw, so a rim of skin remains, but moved towards the other jaw: at its
        // root it reaches -0.59 and covers the skin's -0.5.
        pen.At(0, -0.2f * up, 0).At(Matrix4x4.CreateScale(1, 0.3f, 1)).In(Mouth).Bolster(20, (new(0, 0, 0.4f), 1.3f), (new(0, 0, 1.7f), 1.02f), (new(0, 0, 2.5f), 0.96f));
        if (up < 0)
            pen.In(Tongue).Egg(new(0, 0.5f, 1.7f), new(0.7f, 0.22f, 1.3f), segments: 22);
        // Four pairs above and two below. Each tooth starts inside the jaw and points at the other
        // one, for its direction is -up.
        foreach (var (x, z) in up > 0 ? new[] { (1, 1.7f), (0.95f, 2.4f), (0.78f, 3.05f), (0.28f, 3.35f) } : [(0.85f, 2.5f), (0.4f, 3)])
            pen.OnBothSides(side => side.Along(new(x, up > 0 ? 0.12f : 0.25f, z), new(0, -up, 0)).In(Tooth).Lathe(14, (0.27f, 0), (0.17f, 0.36f), (0, 0.6f)));
    }
}
