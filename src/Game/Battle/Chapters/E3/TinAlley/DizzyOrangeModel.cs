/*
 * Draws the orange in its own upright space and lets one pen lean and scale the lot. Draw sets up
 * that pen, then passes on copies of it, moved and turned, for the head, the gloves, the leaf and
 * the stars. The stars are a piece of their own with a name, by which the clip in DizzyOrange
 * swings them while the rest keeps still.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A whole orange with boxing gloves, a black eye and a plaster on its forehead. It leans back, for one looks down on it.</summary>
sealed class DizzyOrangeModel : Model
{
    public const string Stars = "stars";

    /// <summary>
    /// Degrees, and a factor for all lengths drawn below. The peel is 6 wide, which makes 4.8
    /// metres at 0.8 and fits into the 5.2 of Size; Size does not follow when this changes.
    /// </summary>
    const float Lean = 60, Large = 0.8f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.2f, 3.2f, 4.4f);

    /// <summary>From its middle to its peel.</summary>
    static readonly Vector3 Peel = new(3, 2.85f, 2.5f);

    static readonly Paint Orange = new(0xFF8A10, 0.3f, glow: 0.3f), Leaf = new(0x3FC24A, 0.25f, glow: 0.3f), Stalk = new(0x2E8F3C, 0.1f, glow: 0.2f), Bruise = new(0x8A46D8, 0.1f, glow: 0.3f),
        Plaster = new(0xFFF0D8, 0.05f, glow: 0.4f), Pad = new(0xFFC8A0, 0.05f, glow: 0.3f), Gold = new(0xFFE02E, 0.2f, glow: 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.55f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        // Two steps, so that the lean is made within the space that has already been turned round
        // and scaled.
        pen = pen.At(new(0, 1.8f, 0), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        DrawHead(pen.At(default, turn: new(-9, 25, 5)));
        pen.OnBothSides(static side =>
        {
            side.At(new(2.5f, -1.1f, 1), turn: new(25, 0, -125), scale: 0.62f).BoxingGlove();
            side.In(Orange).Bolster(14, (new(1.1f, -2.5f, 0.3f), 0.6f), (new(1.35f, -3.1f, 0.9f), 0.72f));
        });
        DrawLeaf(pen.At(new(0, 2.7f, 0), turn: new(0, 0, 6)));
        var stars = pen.Piece(Stars, baking: Baking.Flying).At(default, scale: Large).In(Gold);
        // Each star is outside the outline of the peel: its x is beyond 3 or its y above 2.85. The
        // tilt follows from x, so 3.3 gives 66 degrees and -2.9 gives -58.
        foreach (var (x, y, size) in new[] { (3.3f, 2.2f, 1.1f), (1.9f, 3.7f, 1.4f), (-2.9f, 3.6f, 1.4f), (-3.9f, 2, 1.1f) })
            DrawStar(stars.At(new(x, y, 0.6f), turn: new(0, 0, 20 * x), scale: size));
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Orange).Egg(default, Peel, segments: 40);
        pen.Laugh(Peel, half: 1.5f, height: -0.85f, deep: 1.15f);
        pen.OnFront(Peel, -1.12f, 0.56f).In(Bruise).Egg(default, new(1.1f, 0.25f, 1.1f), segments: 28);
        // The peel's front is at about z = 2.27 here, so an eye that is set at 1.85 is rooted
        // inside it.
        pen.Along(new(-1.1f, 0.6f, 1.85f), new(-0.25f, -0.2f, 1)).Eye(0.9f, pupil: 54); // each looks somewhere else
        pen.Along(new(1.1f, 0.6f, 1.8f), new(0.35f, 0.4f, 1)).Eye(1, pupil: 54);
        foreach (var turn in new[] { 45, -45 })
            DrawPlaster(pen.OnFront(Peel, 0.05f, 1.9f).At(default, turn: new(0, turn, 0)));
    }

    /// <summary>A strip along x.</summary>
    static void DrawPlaster(Pen pen)
    {
        // Flattens what follows: the strip's top comes to 0.3 * 0.45 = 0.135, and the pad's to
        // 0.39 * 0.45 = 0.176, so the pad still stands out.
        pen = pen.At(Matrix4x4.CreateScale(1, 0.45f, 1));
        pen.In(Plaster).Bolster(16, (new(-0.7f, -0.15f, 0), 0.3f), (new(0, 0, 0), 0.3f), (new(0.7f, -0.15f, 0), 0.3f));
        pen.In(Pad).Ball(new(0, 0.1f, 0), 0.29f);
    }

    static void DrawLeaf(Pen pen)
    {
        pen.In(Stalk).Bolster(12, (default, 0.26f), (new(0.05f, 0.7f, 0), 0.22f));
        pen.At(new(-1.05f, 0.75f, 0.2f), turn: new(0, 0, -16)).In(Leaf).Egg(default, new(1.25f, 0.62f, 0.2f), segments: 24);
    }

    /// <summary>It looks along z, and is as thick as a cushion.</summary>
    static void DrawStar(Pen pen)
    {
        const float Tip = 0.56f, Notch = 0.28f, Thick = 0.16f;
        // Neighbouring rays meet without a gap, for the notch at 36 degrees of one is that at -36
        // of the next, 72 degrees on.
        for (var ray = 0; ray < 5; ray++)
            pen.At(default, turn: new(0, 0, 72 * ray)).Convex(0, new(0, 0, -Thick), new(0, 0, Thick), new(0, Tip, 0), At(36), At(-36));

        static Vector3 At(float angle) => MathF.SinCos(float.DegreesToRadians(angle)) is var way ? new(Notch * way.Sin, Notch * way.Cos, 0) : default;
    }
}
