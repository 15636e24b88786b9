/*
 * Builds a seated panda out of overlapping rounded solids. Draw turns him to face -z and sets his
 * legs on the floor, then hands a raised and tilted pen to DrawBody. DrawBody places the heart,
 * arm, brush and head on that pen, so they lean with the trunk. The helpers draw around the origin
 * of the pen they get, so a part is moved or turned where its helper is called.
 */
using Game.Battlefield.Belongings;
using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>He has painted a heart on his belly, and whoever sees it likes him. He sits, leans back to be seen from above, and holds a brush.</summary>
sealed class PainterPandaModel : Model
{
    /// <summary>
    /// Lean is in degrees and tips the trunk but not the legs. Large multiplies the lengths in the
    /// drawing, so 1 there is 1.18 metres; Size does not follow it and has to be kept in step by
    /// hand.
    /// </summary>
    const float Lean = 42, Large = 1.18f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.4f, 4, 5);

    static readonly Paint Fur = new(0xFFFBF0, 0.03f, glow: 0.24f), Black = new(0x3A3444, 0.05f, glow: 0.05f), Pads = new(0xFF9AA8, 0.1f),
        Eye = new(0x1E1A26, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.3f),
        Mouth = new(0x8A2A34, 0.1f), Tongue = new(0xFF7F94, 0.25f), Felt = new(0xFFC21F, 0.03f, glow: 0.15f), Wood = new(0xFFB43A, 0.35f, glow: 0.1f),
        Steel = new(0xE4EAF0, 0.55f), Wet = new(TeamColors.Own, 0.5f, Glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var panda = pen.At(default, turn: new(0, 180, 0), scale: Large);
        panda.OnBothSides(static side =>
        {
            // Drawn on the level pen, so the legs stay on the floor however far he leans: 0.75 -
            // 0.78 and 0.68 - 0.64 both end close to zero.
            side.In(Black).Bolster(24, (new(0.85f, 0.75f, 0.1f), 0.78f), (new(1.5f, 0.68f, 1.35f), 0.64f));
            side.Along(new(1.65f, 0.85f, 1.85f), new(0.2f, 0.6f, 0.8f)).Paw(0.8f, Black, Pads);
        });
        // The tilt turns about a point 0.5 above the floor. The lower ball of the trunk then has
        // its middle at 0.5 + 0.9 * cos 42° = 1.17, and with its radius of 1.55 sinks 0.38 into
        // the floor, so he sits and does not hover.
        DrawBody(panda.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(40, (new(0, 0.9f, 0), 1.55f), (new(0, 2, 0), 1.25f));
        pen.In(Black).Bolster(32, (new(-0.7f, 2.3f, 0), 0.85f), (new(0.7f, 2.3f, 0), 0.85f));
        // At height 1.3 the trunk has narrowed to a radius of about 1.44, so 1.42 puts the heart
        // right on the fur. If the trunk changes, this has to move too.
        DrawHeart(pen.Along(new(0, 1.3f, 1.42f), new(0, 0.1f, 1)));
        pen.In(Black).Bolster(20, (new(1, 2.2f, 0.2f), 0.55f), (new(1.75f, 1.5f, 0.6f), 0.5f), (new(1.95f, 0.9f, 1), 0.48f));
        pen.Along(new(1.95f, 0.8f, 1.15f), new(0.3f, 0.1f, 1)).Paw(0.6f, Black, Wet); // he has tried it
        // The origin of the piece is the shoulder, so turning the piece swings arm, paw and brush
        // together about that joint.
        var arm = pen.Piece("arm", at: new(-1, 2.2f, 0)).At(default, scale: Large);
        arm.In(Black).Bolster(20, (default, 0.55f), (new(-1.1f, -0.2f, 0.5f), 0.5f), (new(-1.75f, 0.5f, 0.7f), 0.48f));
        arm.In(Black).Egg(new(-1.9f, 0.85f, 0.8f), new(0.62f), segments: 24);
        // Both fingers cross in front of the handle, which stands at x = -1.95, midway between
        // their ends.
        foreach (var finger in new[] { 0.62f, 1 })
            arm.In(Black).Bolster(14, (new(-2.3f, finger, 1.35f), 0.2f), (new(-1.6f, finger - 0.08f, 1.4f), 0.2f));
        DrawBrush(arm.At(new(-1.95f, 0.9f, 1.1f), turn: new(0, 0, 12)));
        DrawHead(pen.At(new(0, 3.9f, 0.15f), turn: new(0, -6, 7)));
    }

    /// <summary>It lies on the plane of the pen, with its tip towards -z.</summary>
    static void DrawHeart(Pen pen)
    {
        pen = pen.At(Matrix4x4.CreateScale(1, 0.5f, 1));
        // Both halves end in the same small ball at z = -0.62, which closes the tip; the lobes
        // overlap in the middle, as 0.4 is less than their radius of 0.47.
        foreach (var side in new[] { -1, 1 })
            pen.In(Wet).Bolster(24, (new(side * 0.4f, 0, 0.34f), 0.47f), (new(side * 0.2f, 0, -0.12f), 0.36f), (new(0, 0, -0.62f), 0.1f));
    }

    /// <summary>Upright in a paw, with its wet tip up.</summary>
    static void DrawBrush(Pen pen)
    {
        pen.In(Wood).Bolster(20, (new(0, -2, 0), 0.16f), (new(0, -0.8f, 0), 0.32f), (new(0, 1.3f, 0), 0.26f));
        pen.In(Steel).Lathe(24, (0.26f, 1.2f), (0.36f, 1.3f), (0.36f, 1.5f), (0.42f, 1.55f), (0.46f, 1.95f), (0, 1.95f));
        // Starts at 1.9, inside the steel that ends at 1.95, so no gap shows; the last radius of 0
        // closes the tip.
        pen.In(Wet).Lathe(44, (0.42f, 1.9f), (0.6f, 2.05f), (0.72f, 2.25f), (0.78f, 2.5f), (0.78f, 2.75f), (0.72f, 3), (0.61f, 3.25f), (0.46f, 3.5f), (0.3f, 3.72f), (0.16f, 3.9f), (0, 4.05f));
        // Each drip ends at 2.2 - length: the middle one at 1.35, hanging in front of the steel,
        // the others at 1.9 and 2.05.
        foreach (var (x, length) in new[] { (-0.3f, 0.3f), (0.02f, 0.85f), (0.32f, 0.15f) })
            pen.In(Wet).Bolster(10, (new(x, 2.4f, 0.55f), 0.17f), (new(x, 2.2f - length, 0.52f), 0.14f));
    }

    /// <summary>It looks along z, with a beret over one ear.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.2f, 0), new(1.75f, 1.45f, 1.35f), segments: 44);
        pen.In(Mouth).Egg(new(0, -0.68f, 1.1f), new(0.42f, 0.36f, 0.4f), segments: 24);
        pen.In(Tongue).Egg(new(0, -0.84f, 1.28f), new(0.26f, 0.17f, 0.22f), segments: 20);
        pen.In(Eye).Egg(new(0, 0.02f, 1.72f), new(0.36f, 0.25f, 0.24f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(0.32f, -0.3f, 1.15f), new(0.55f, 0.42f, 0.52f));
            side.In(Black).Egg(new(1.3f, 1.45f, -0.1f), new(0.62f, 0.62f, 0.4f), segments: 28);
            side.At(new(0.74f, 0.36f, 0.95f), turn: new(0, 12, -28)).In(Black).Egg(default, new(0.5f, 0.66f, 0.42f));
            // White, pupil and gleam reach z = 1.54, 1.61 and 1.64. Each must stand out beyond the
            // one before, or it vanishes inside it.
            side.In(White).Egg(new(0.68f, 0.42f, 1.2f), new(0.34f), segments: 28);
            side.In(Eye).Egg(new(0.64f, 0.42f, 1.33f), new(0.28f), segments: 28);
            side.In(White).Ball(new(0.72f, 0.56f, 1.54f), 0.1f, segments: 12);
        });
        var beret = pen.At(new(0.25f, 1.55f, 0.15f), turn: new(10, 0, -14));
        beret.In(Felt).Egg(new(0.1f, 0.12f, 0), new(1.08f, 0.4f, 1), segments: 40);
        beret.In(Felt).Bolster(10, (new(0.1f, 0.4f, 0), 0.13f), (new(0.2f, 0.8f, 0), 0.1f));
    }
}
