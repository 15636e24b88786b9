using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>A pig in a golden tutu, on the tip of one foot. It leans back, for one looks down on it. Its arms and its free leg are pieces of their own.</summary>
sealed class DancingPigModel : Model
{
    const float Lean = 50;

    /// <summary>It dances to the right of those who look: it turns to them, and leans a little towards them, by so many degrees.</summary>
    const float Aside = 16, Upright = 12;

    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(2.1f, 1.8f, 1.7f);

    static readonly Paint Skin = new(0xFF9CBC, 0.1f, glow: 0.2f), Snout = new(0xFF6F9E, 0.2f, glow: 0.15f), Dark = new(0x8A2450, 0.2f),
        Tulle = new(0xFFCC30, 0.05f, glow: 0.38f), Lace = new(0xFFF8E0, 0.05f, glow: 0.3f),
        Satin = new(0x20C4CC, 0.3f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var pig = pen.At(new(-0.9f, 0, -1.6f), turn: new(0, 180 + Aside, 0), scale: 0.9f).At(default, turn: new(-Lean, 0, -Upright));
        pig.In(Skin).Bolster(18, (new(-0.4f, 2.6f, 0), 0.75f), (new(-0.2f, 0, 0), 0.5f));
        pig.In(Satin).Egg(new(-0.18f, -0.4f, 0.12f), new(0.52f, 0.5f, 0.62f), segments: 16);
        DrawLeg(pig.Piece("leg", at: new(0.8f, 2.5f, 0.2f)));
        pig.In(Tulle).Egg(new(0, 3.8f, 0), new(1.75f, 1.7f, 1.5f), segments: 26);
        DrawTutu(pig.At(new(0, 3.2f, 0), turn: new(4, 0, 4)));
        DrawArm(pig.Piece("left", at: new(1.35f, 4.6f, 0.3f)), new(1.5f, 0.1f, 0.4f), new(2.35f, 1.4f, 0.6f));
        DrawArm(pig.Piece("right", at: new(-1.35f, 4.6f, 0.3f)), new(-1.5f, 0.1f, 0.4f), new(-2.35f, 1.4f, 0.6f));
        DrawHead(pig.At(new(0, 6.5f, 0.5f), turn: new(-10, 0, 7)));
    }

    /// <param name="pen">In its hip.</param>
    static void DrawLeg(Pen pen)
    {
        pen.In(Skin).Bolster(18, (default, 0.7f), (new(2.3f, -1.1f, 0.5f), 0.48f));
        pen.At(new(2.7f, -1.3f, 0.6f), turn: new(0, 0, -25)).In(Satin).Egg(default, new(0.62f, 0.5f, 0.52f), segments: 16);
    }

    /// <param name="pen">In its shoulder.</param>
    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand)
    {
        pen.In(Skin).Bolster(16, (default, 0.55f), (elbow, 0.46f), (hand, 0.42f));
        pen.In(Snout).Ball(hand + (hand - elbow).Normalised() * 0.3f, 0.55f, segments: 16);
    }

    /// <summary>Two frills, one above the other.</summary>
    static void DrawTutu(Pen pen)
    {
        pen.In(Lace).Lathe(60, static (angle, _) => 1 + 0.05f * MathF.Cos(12 * angle), (1.2f, -0.5f), (2.75f, -0.45f), (2.8f, -0.3f), (1.2f, -0.05f));
        pen.In(Tulle).Lathe(60, static (angle, _) => 1 - 0.05f * MathF.Cos(12 * angle), (1.2f, -0.2f), (2.4f, -0.1f), (2.45f, 0.08f), (1.2f, 0.45f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 36);
        pen.Laugh(Head, half: 1.1f, height: -0.78f, deep: 0.7f);
        pen.In(Snout).Bump(new(0, -0.22f, 1.7f), new(0.95f, 0.66f, 0.5f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Dark).Bump(new(0.34f, -0.2f, 2.14f), new(0.17f, 0.26f, 0.1f), segments: 16);
            side.In(Snout).Bump(new(1.5f, -0.45f, 0.98f), new(0.42f, 0.3f, 0.2f));
            side.In(Skin).Bolster(16, (new(1.2f, 1.2f, 0), 0.6f), (new(1.75f, 2, 0.15f), 0.45f), (new(2.05f, 1.7f, 0.65f), 0.16f));
            side.In(Satin).Egg(new(0.6f, 1.95f, 0.7f), new(0.62f, 0.42f, 0.3f), segments: 16); // a bow
        });
        pen.In(Satin).Ball(new(0, 1.9f, 0.8f), 0.3f, segments: 16);
        foreach (var eye in new[] { -0.92f, 0.92f })
            pen.Along(new(eye, 0.55f, 1.1f), new(0.12f, 0.08f, 1)).Eye(0.72f);
    }
}
