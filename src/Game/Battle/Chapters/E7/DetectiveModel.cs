/*
 * Draws a dog in a coat and cap, lying with a magnifying glass before its face. Draw sets up one
 * tilted frame for the whole figure, lays out the body, and hands each helper a pen that is
 * already in place. Head and lens are placed separately in that frame, yet belong together: the
 * head has only one eye, and the other is drawn in the lens, so moving one means moving both.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A hound lies in wait for the mouse that steals cheese. It looks through a magnifying glass, so that one of its eyes is enormous.</summary>
sealed class DetectiveModel : Model
{
    const float Large = 1.1f, Lean = 40;

    static readonly Paint Fur = new(0xFFF4E2, 0.05f, glow: 0.1f), Brown = new(0x9A5630, 0.05f), Pink = new(0xFF9DA8, 0.1f, glow: 0.1f), Ink = new(0x2C2230, 0.5f), Coat = new(0x2A9C8E, 0.05f, glow: 0.05f),
        Dark = new(0x17655E, 0.05f), Gold = new(0xFFC533, 0.4f, glow: 0.1f), Glass = new(0xBFEFFF, 0.6f, glow: 0.25f), Iris = new(0x3F8AE8, 0.5f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Applied from left to right: enlarge, lean back, raise, then half a turn about y. The 1.6
        // is therefore not enlarged, and what is drawn towards z ends up facing the other way.
        pen = pen.At(Matrix4x4.CreateScale(Large) * Matrix4x4.CreateFromQuaternion(Space.Turn(-Lean, 0, 0)) * Matrix4x4.CreateTranslation(0, 1.6f, 0) * Matrix4x4.CreateRotationY(MathF.PI));
        pen.In(Coat).Bolster(26, (new(0.6f, 0, 0), 1.15f), (new(-1.4f, 0.1f, -0.1f), 1.35f), (new(-2.8f, 0, 0), 1.25f));
        pen.In(Fur).Egg(new(-2.9f, -0.3f, 0.6f), new(1.15f, 1.1f, 0.95f), segments: 28);
        pen.In(Brown).Bolster(14, (new(-3.8f, 0.3f, 0), 0.4f), (new(-4.6f, 1, 0.1f), 0.34f), (new(-4.5f, 2, 0.2f), 0.2f)); // its tail
        pen.Along(new(-2.3f, -1.2f, 1.4f), new(0.1f, 0.1f, 1)).Paw(0.7f, Fur, Pink);
        Vector3 hand = new(2.7f, -0.9f, 1.7f), lens = new(2.55f, 2.45f, 2.3f);
        DrawArm(pen, new(-0.1f, -0.4f, 0.7f), new(-0.3f, -1.1f, 1.6f));
        DrawArm(pen, new(1.4f, -0.3f, 0.6f), hand);
        DrawHead(pen.At(new(1.1f, 1.3f, 0.7f), turn: new(-30, 4, 0)));
        DrawLens(pen.At(lens), hand - lens);
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 hand)
    {
        // The sleeve stops at three quarters of the way, and the paw has to bridge the rest: on
        // the longer arm, about 1.81, that leaves 0.45, less than the paw's radius of 0.56.
        pen.In(Coat).Bolster(16, (shoulder, 0.55f), (Vector3.Lerp(shoulder, hand, 0.75f), 0.5f));
        pen.In(Fur).Ball(hand, 0.56f, segments: 20);
    }

    /// <summary>What one sees in it is the eye behind.</summary>
    /// <param name="hand">Where its handle ends, from its middle.</param>
    static void DrawLens(Pen pen, Vector3 hand)
    {
        const float Radius = 1.05f;
        // The handle points at the middle of the lens but ends on its rim, so that it does not
        // cross the glass.
        pen.In(Brown).Rod(hand, hand.Normalised() * Radius, 0.17f, segments: 12);
        pen.In(Gold).Hoop(default, Vector3.UnitZ, Radius, 0.16f, segments: 36);
        pen.In(Glass).Disc(new(0, 0, -0.05f), Vector3.UnitZ, Radius, 0.04f, segments: 36);
        // Flattened along z to lie in the lens like a picture, and smaller than the radius, so
        // that a ring of glass stays visible around it.
        pen.At(Matrix4x4.CreateScale(1, 1, 0.35f)).Along(default, Vector3.UnitZ).Eye(0.86f, Iris);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(1.5f, 1.3f, 1.2f), segments: 36);
        pen.In(Brown).Egg(new(-0.7f, 0.3f, 0.6f), new(0.72f, 0.75f, 0.66f), segments: 24);
        pen.Along(new(-0.62f, 0.25f, 1.02f), new(0.2f, 0, 1)).Eye(0.42f);
        pen.In(Pink).Egg(new(0, -0.88f, 1.2f), new(0.3f, 0.34f, 0.24f), segments: 18); // its tongue
        pen.In(Ink).Egg(new(0, -0.18f, 1.78f), new(0.42f, 0.3f, 0.26f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(0.36f, -0.5f, 1.2f), new(0.52f, 0.42f, 0.5f), segments: 24);
            side.In(Brown).Bolster(16, (new(1.25f, 0.7f, 0), 0.42f), (new(1.85f, -0.1f, 0.25f), 0.5f), (new(1.9f, -1, 0.45f), 0.46f));
        });
        DrawCap(pen.At(0, 0.72f, -0.3f));
    }

    /// <summary>With a peak in front, and flaps that are tied up on top.</summary>
    static void DrawCap(Pen pen)
    {
        pen.In(Coat).Dome(default, 1.3f, squash: 0.8f, segments: 32);
        pen.At(new(0, 0.3f, 1.2f), turn: new(-24, 0, 0)).In(Dark).Egg(default, new(0.9f, 0.13f, 0.5f), segments: 24);
        pen.OnBothSides(static side =>
        {
            // Tilted so that its inner end is the higher one, at about x 0.24 and y 1.14, where
            // the golden knot below covers it; move both together.
            side.At(new(0.78f, 0.72f, 0.1f), turn: new(0, 0, -38)).In(Dark).Egg(default, new(0.68f, 0.14f, 0.55f), segments: 20);
            side.In(Gold).Egg(new(0.26f, 1.12f, 0.1f), new(0.28f, 0.14f, 0.18f), segments: 14);
        });
    }
}
